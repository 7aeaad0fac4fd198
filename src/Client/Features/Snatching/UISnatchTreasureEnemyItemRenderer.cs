/*
 * Shows one rival with his chance and line-up, and hands him to the list's handler with an event
 * that tells a single fight from several.
 */
namespace Sixfold;

/// <summary>A <see cref="SnatchTreasureUserList"/>.</summary>
[ForScripts]
[OnTemplate("SnatchTreasure/SnatchTreasureEnemyItemRenderer")]
public sealed class UISnatchTreasureEnemyItemRenderer : Cell<SnatchTreasureUserList>
{
    [Child("Person")] Person mPerson;
    [Child("Chance")] Label mChance;
    [Child("Team")] SceneObject mTeam;
    [Child("Five")] SceneObject mFive;

    public void OnSnatch() => eventHandler?.Invoke(SnatchTreasureType.CLICK_SNATCH_ENEMY, Record);

    public void OnFive() => eventHandler?.Invoke(SnatchTreasureType.CLICK_SNATCH_FIVE_ENEMY, Record);

    protected override void Show(SnatchTreasureUserList rival)
    {
        // A place in which nobody stands stays empty.
        var heroes = rival.hero.Split(',').Select(static hero => int.TryParse(hero, out var id) ? id : 0).ToList();
        // "0,11002" becomes 0 and 11002: the portrait takes 11002, the first above 0, while the 0
        // stays in the list so that later heroes keep their places.
        mPerson.Show(heroes.Find(static hero => hero > 0), rival.name, rival.level, guild: rival.fn);
        // The colour hangs on the exact wording; any other text is shown without one.
        mChance.Text = rival.steal_chance_desc switch
        {
            "极高概率" => "[ff9900]",
            "高概率" => "[ff66ff]",
            "一般概率" => "[00ccff]",
            "低概率" => "[00ff00]",
            _ => "",
        } + rival.steal_chance_desc;
        mFive.Active = rival.steal_type == SnatchTreasureUserList.Stroller;
        foreach (var (index, head) in mTeam.GetBelow<HeroHead>(true).Index())
        {
            head.Object.Active = index < heroes.Count;
            if (head.Object.Active)
                head.Show(heroes[index]);
        }
    }
}
