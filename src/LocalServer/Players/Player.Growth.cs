namespace Sixfold.LocalServer;

public sealed partial class Player
{
    const int ExperienceTable = 1;

    /// <summary>Experience of the player. The lord's level is the player's.</summary>
    public void Learn(long experience)
    {
        var steps = World.Tables.Find<XmlHeroLevelUp>(ExperienceTable)?.lv ?? [];
        var user = User;
        var highest = Math.Min(user.max_level, steps.Length);
        var total = user.exp + experience;
        while (total >= user.max_exp && user.level < highest)
        {
            total -= user.max_exp;
            user.max_exp = steps[user.level++];
        }

        // Nobody learns more than there is to know.
        user.exp = (int)Math.Min(total, user.max_exp);
        if (Things.Heroes.Find(hero => hero.is_on == 1) is { } lord)
            lord.hero_level = user.level;
    }
}
