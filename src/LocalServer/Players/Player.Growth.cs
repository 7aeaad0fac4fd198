namespace Sixfold.LocalServer;

public sealed partial class Player
{
    const int ExperienceTable = 1;

    /// <summary>Experience of the player. The lord's level is the player's.</summary>
    public void Learn(int experience)
    {
        var steps = World.Tables.Find<XmlHeroLevelUp>(ExperienceTable)?.lv ?? [];
        var user = User;
        user.exp += experience;
        while (user.exp >= user.max_exp && user.level < Math.Min(user.max_level, steps.Length))
        {
            user.exp -= user.max_exp;
            user.max_exp = steps[user.level++];
        }

        if (Things.Heroes.Find(hero => hero.is_on == 1) is { } lord)
            lord.hero_level = user.level;
    }
}
