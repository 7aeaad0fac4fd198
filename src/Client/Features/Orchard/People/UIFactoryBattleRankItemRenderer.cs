/*
 * Fills a row of the reputation list; a tap on its location goes out as Locate with the record, on
 * which FactoryBattleRankPopup closes and passes it on.
 */
namespace Sixfold;

/// <summary>Somebody's reputation, and the way to his tree.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryBattleRankItemRenderer")]
public sealed class UIFactoryBattleRankItemRenderer : Cell<FactoryTopListValue>
{
    public const string Locate = "OnClickLocation";

    [Child("Place")] RankPlace mPlace;
    [Child("Person")] Person mPerson;
    [Child("PublicPraise")] Label mPublicPraise;
    [Child("Location")] SceneObject mLocation;

    protected override void Show(FactoryTopListValue row)
    {
        row.kb = Reputation.Clamp(row.kb);
        mPlace.Show(row.order);
        mPerson.Show(row.hero_id, row.nickname, row.level, guild: row.family_name);
        mPublicPraise.Text = Reputation.Write(row.kb);
        // GrowersPopup stamps checkRegion with the tab's region, so a player of level 85 gets this
        // button in region 2 alone.
        mLocation.Active = OrchardRegion.Of(GlobalModel.GetUser().level) == row.checkRegion;
    }

    public void OnClickLocation() => eventHandler?.Invoke(Locate, Record);
}
