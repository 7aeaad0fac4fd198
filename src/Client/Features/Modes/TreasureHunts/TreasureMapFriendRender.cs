/*
 * Draws one row of the invitation list for either a friend or a guild mate. CommitData picks the
 * fields by the runtime type of Data and hands them to Show, where a refusal text decides whether
 * the button offers or refuses. The invite click goes up through eventHandler together with the
 * record, while the refresh click opens its own popup.
 */
namespace Sixfold;

/// <summary>A friend, or somebody of the guild, who could come along.</summary>
[ForScripts]
[OnTemplate("TreasureMap/TreasureMapFriendRender")]
public sealed class TreasureMapFriendRender : UIItemRenderer
{
    [Child("Level")] Label mLevel;
    [Child("Nickname")] Label mNickname;
    [Child("Ability")] Label mAbility;
    [Child("Invite")] Button mInvite;
    [Child("Refresh")] SceneObject mRefresh;

    public void OnInvite() => eventHandler?.Invoke(TreasureMapEventType.CLICK_INVITE_FRIEND, Data);

    /// <summary>Whoever went along today comes once more for copper.</summary>
    public void OnRefresh() => GrabTeamBuyPopup.Show(Data!);

    protected override void CommitData()
    {
        if (Data is MyFriendValue friend)
            Show(friend.nickname, friend.level, friend.btscore, friend.status == TreasureMapModel.Invited ? "已邀请" : null);
        else if (Data is MyCrewInfoValue mate)
            Show(mate.nick_name, mate.level, mate.battle_num, mate.have_call ? "去过了" : null);
        // Set for both kinds of record, so a row bound to a friend after a mate hides the button
        // again.
        mRefresh.Active = Data is MyCrewInfoValue { have_call: true };
    }

    void Show(string name, int level, long power, string? refusal)
    {
        mLevel.Text = $"Lv.{level}";
        mNickname.Text = Label.LiteralLine(name);
        mAbility.Text = $"战力 {StringHelper.FormatNumber(power)}";
        if (refusal is null)
            mInvite.Offer("邀请");
        else
            mInvite.Refuse(refusal);
    }
}
