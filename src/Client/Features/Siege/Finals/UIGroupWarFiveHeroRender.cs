namespace Sixfold;

/// <summary>One of the five whom a stronghold sends to the palace.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarFiveHeroRender")]
public sealed class UIGroupWarFiveHeroRender : Cell<GroupWarStrongholdHeroValue>
{
    [Child] HeroHead mHead;
    [Child("Name")] Label mName;

    protected override void Show(GroupWarStrongholdHeroValue hero)
    {
        if (XmlModel.Get<XmlHero>(hero.hero_id) is not { } row)
            return;
        mHead.Show(row);
        mName.WriteName(Label.LiteralLine(hero.name), row.quality);
    }
}
