/*
 * Shows one gift of strength with its sender and its age, and offers to claim it. Whether claiming
 * is possible depends on the player's remaining claims in FriendModel, not on the gift, and the
 * click passes the gift's tid to eventHandler.
 */
namespace Sixfold;

/// <summary>Strength that a friend has sent.</summary>
[ForScripts]
[OnTemplate("Friend/ReceiveEndeItemRenderer")]
public sealed class UIReceiveEndeItemRenderer : Cell<FriendEnduraceValue>
{
    /// <summary>
    /// Indexed by the gift's status: 0 is today and 7 is seven days ago.
    /// </summary>
    static readonly string[] days = ["今天", "一天前", "二天前", "三天前", "四天前", "五天前", "六天前", "七天前"];

    [Child("AtkLabel")] Label mPower;
    [Child("InfoCanvs/LvLabel")] Label mLevel;
    [Child("InfoCanvs/Name")] Label mName;
    [Child("DayLabel")] Label mDay;
    [Child("ReceiveBtn")] Button mReceive;

    protected override void Show(FriendEnduraceValue gift)
    {
        mPower.Text = StringHelper.FormatNumber(gift.btscore);
        mLevel.Text = gift.level.ToString();
        mName.Text = Label.LiteralLine(gift.nickname);
        // A status outside 0 to 7 has no text here, and indexing with it would throw.
        if (gift.status >= 0 && gift.status < days.Length)
            mDay.Text = $"[00FF33]{days[gift.status]}[-]";
        if (ModelManager.GetModel<FriendModel>().ClaimsLeft > 0)
            mReceive.Offer("领取");
        else
            mReceive.Refuse("明天再领");
    }

    public void OnReceive() => eventHandler?.Invoke(FriendEventType.RECEIVE_ENDURANCE, Record!.tid);
}
