/*
 * Shows who holds a stronghold. OnStart fills title and rewards from cityID, then asks the model,
 * and Show draws the answer. The map sets cityID right after making it and makes a new one for
 * each click, so closing destroys it.
 */
namespace Sixfold;

/// <summary>A stronghold that somebody holds: what it brings, whose it is, and the five whom it sends to the palace.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarStrongholdMaster")]
public sealed class GroupWarFinalStrongholdMaster : UIItemRenderer
{
    /// <summary>Set before it starts.</summary>
    public int cityID;

    [Child("Title")] Label mTitle;
    [Child("Reward/Grid")] Grid mGrid1;
    [Child("Master")] UIGroupWarFinalGroupRender mMaster;
    [Child("FiveHero")] SceneObject mHeroes;
    [Child("FiveHero/Grid")] Grid mGrid2;

    static GroupWarModel Model => ModelManager.GetModel<GroupWarModel>();

    public void OnClose() => Object.Destroy();

    protected override void OnStart()
    {
        mTitle.Text = XmlModel.Get<XmlGvGCity>(cityID)?.name ?? "";
        SiegeRewards.Fill(mGrid1, cityID);
        // Observes before it asks, so that the answer finds somebody listening.
        this.Observe(Model, GroupWarEventType.GET_STRONGHOLD_INFO_SUCCEED, stronghold => Show((GroupWarStrongholdMasterValue)stronghold!));
        Model.DoGetFinal2(cityID, 0, 1, "");
        base.OnStart();
    }

    void Show(GroupWarStrongholdMasterValue stronghold)
    {
        // Holder and heroes are switched on here, when there is something to show in them.
        mMaster.Object.Active = mHeroes.Active = true;
        mMaster.ShowHolder(stronghold.building_info);
        mGrid2.Object.ShowEach<UIGroupWarFiveHeroRender>(stronghold.five_hero);
        mGrid2.Place();
    }
}
