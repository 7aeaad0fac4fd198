/*
 * Offers the player's mates for his team. The crew list is asked for repeatedly from
 * GrabPearlModel, each answer is filtered against the team held by ArmyGroupModel, and a tapped
 * mate is sent as an invitation. A successful join closes the popup.
 */
namespace Sixfold;

/// <summary>Mates who could join the player's team.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyGroupCopyInvitePopup")]
public sealed class ArmyGroupCopyInvitePopup : SinglePopup<ArmyGroupCopyInvitePopup>
{
    [Child("ScrollView/ListContent")] UIListContent mLayout;
    [Child("Nobody")] SceneObject mLabel;

    readonly GrabPearlModel mGrabPearlModel = ModelManager.GetModel<GrabPearlModel>();
    readonly ArmyGroupModel mArmyGroupModel = ModelManager.GetModel<ArmyGroupModel>();

    public static void Show() => OpenOne();

    protected override void OnStart()
    {
        // A user_id other than 0 makes the request an invitation; with 0 the player himself would
        // join.
        mLayout.eventHandler = (_, mate) => mArmyGroupModel.OnTeamJoin(mArmyGroupModel.TeamID, ((MyCrewInfoValue)mate!).user_id);
        this.Observe(mGrabPearlModel, GrabPearlEventType.GET_GRAB_GRADON_INFO, info => ShowMates(((GrabPearlValue)info!).crew_list));
        this.Observe(mGrabPearlModel, GrabPearlEventType.GRABTEAM_BUY_RESULT, _ => Questions.AskAgain(AskForMates));
        this.Observe(mArmyGroupModel, ArmyGroupEventType.TEAM_JOIN_SUCCEED, _ => Close());
        this.KeepAsking(AskForMates);
        base.OnStart();
    }

    void AskForMates() => mGrabPearlModel.DoGetGrabGradonInfo(0);

    void ShowMates(List<MyCrewInfoValue> mates)
    {
        // Compares user ids, so with mates 5, 6 and 7 and a team of 5 and 9, the list shows 6 and
        // 7.
        var others = mates.FindAll(mate => !mArmyGroupModel.CopySmallTeamList.Exists(member => member.userid == mate.user_id));
        mLayout.DataProvider = new ListCollection(others);
        mLabel.Active = others.Count == 0;
    }

    public void OnClickClose() => Close();
}
