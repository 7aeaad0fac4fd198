/*
 * Shows the palace's rewards, its holder and the banquet button. CommitData draws what the map
 * hands over, which may be null; the window asks nothing itself but refreshes the button when an
 * answer about the palace comes in. Closing hides it for the next time.
 */
namespace Sixfold;

/// <summary>The palace: what it brings, whose it is, and the banquet.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarPalaceInfo")]
public sealed class GroupWarPalaceInfo : UIScriptBehaviour
{
    const int palace = 100009;

    [Child("Reward/Grid")] Grid mGrid;
    [Child("Master")] UIGroupWarFinalGroupRender mMaster;
    [Child("Party")] Button mParty;

    static GroupWarModel Model => ModelManager.GetModel<GroupWarModel>();

    public void OnClose() => Object.Active = false;

    protected override void OnStart()
    {
        this.Observe(Model, GroupWarEventType.GET_PALACE_INFO_SUCCEED, _ => mParty.ShowParty(Model.PartyStatus));
        base.OnStart();
    }

    public void OnParty() => Model.DoGetCelebration();

    protected override void CommitData()
    {
        SiegeRewards.Fill(mGrid, palace);
        mMaster.ShowHolder(mData as GroupWarBuildingInfoValue);
        mParty.ShowParty(Model.PartyStatus);
    }
}
