/*
 * Lists the guilds that want a stronghold and lets the own guild sign up. CommitData draws the
 * title and rewards and asks for the list, which Show fills in when it comes. OnConfirm signs up,
 * and success leads to a new question, so the list and the button follow the answer. The window is
 * hidden when closed and reused for another stronghold.
 */
namespace Sixfold;

/// <summary>A stronghold that nobody holds yet: what it would bring, who wants it, and the way to sign up.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarStrongholdInfo")]
public sealed class GroupWarStrongholdInfo : UIScriptBehaviour
{
    [Child("Title")] Label mTitle;
    [Child("Reward/Grid")] Grid mGrid;
    [Child("ScrollView/ListContent")] UIListContent mLayout;
    [Child("Empty")] SceneObject mEmpty;
    [Child("Confirm")] SceneObject mConfirm;

    static GroupWarModel Model => ModelManager.GetModel<GroupWarModel>();

    int City => (mData as GroupWarBuildingInfoValue)?.cityid ?? 0;

    public void OnClose() => Object.Active = false;

    public void OnConfirm() => Model.DoSignFinal2(City);

    protected override void OnStart()
    {
        this.Observe(Model, GroupWarEventType.GET_STRONGHOLD_SIGN_SUCCEED, signed => Show((GroupWarSigndataValue)signed!));
        this.Observe(Model, GroupWarEventType.STRONGHOLD_SIGN_SUCCEED, _ => Ask());
        // The window outlives its closing, so the repeated question is dropped while it is hidden.
        // The first one is left to CommitData, which knows the stronghold.
        this.KeepAsking(() =>
        {
            if (Object.Active)
                Ask();
        }, atOnce: false);
        base.OnStart();
    }

    protected override void CommitData()
    {
        mTitle.Text = XmlModel.Get<XmlGvGCity>(City)?.name ?? "";
        SiegeRewards.Fill(mGrid, City);
        // A first guess from the model, until Show sets the button by the answer's own signf.
        mConfirm.Active = Model.FinalSignStatus == 1;
        Ask();
    }

    void Ask() => Model.DoGetFinal2(City, 3, 1, "");

    void Show(GroupWarSigndataValue signed)
    {
        mConfirm.Active = signed.signf == 1;
        mLayout.DataProvider = new ListCollection(signed.signInfo);
        mEmpty.Active = signed.signInfo.Length == 0;
    }
}
