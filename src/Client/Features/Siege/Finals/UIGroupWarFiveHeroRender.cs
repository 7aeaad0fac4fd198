namespace Sixfold;

/// <summary>One of the five whom a stronghold sends to the palace.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarFiveHeroRender")]
public sealed class UIGroupWarFiveHeroRender : UIItemRenderer
{
    [Child] HeroHead mHead;
    [Child("Name")] Label mName;

    protected override void CommitData()
    {
        if (mData is not GroupWarStrongholdHeroValue hero || XmlModel.Get<XmlHero>(hero.hero_id) is not { } row)
            return;
        mHead.Show(row);
        mName.WriteName(Label.LiteralLine(hero.name), row.quality);
    }
}
