/*
 * Fills one row of the mail list from a MailInfoValue and reports taps through eventHandler. Show
 * decides between a mail and the row that loads more; for a mail, ShowButtons then derives from
 * status and ctype which buttons appear and how wide the text may be. The button handlers read the
 * same Record again to choose their event, so both sides have to agree on what a pair of status
 * and ctype means.
 */
namespace Sixfold;

/// <summary>A mail with what can be done about it, or the row that loads more of them.</summary>
[ForScripts]
[OnTemplate("Mail/MailItemRenderer")]
public sealed class UIMailItemRenderer : Cell<MailInfoValue>
{
    const int SecondsOfDay = 86_400;
    const int TextWidth = 564;
    const int TextWidthBesideButtons = 406;

    [Child("MailType")] SceneObject mMailType;
    [Child("MailType/DayLabel")] Label mDay;
    [Child("MailType/DesLabel")] Label mTitle;
    [Child("MailType/InfoLabel")] Label mText;
    [Child("MailType/CenterBtn")] Button mCenter;
    [Child("MailType/TopBtn")] Button mTop;
    [Child("MailType/BomBtn")] Button mBottom;
    [Child("MailType/LookBtn")] Button mLook;
    [Child("MoreType")] SceneObject mMoreType;
    [Child] TouchArea mArea;

    protected override void Show(MailInfoValue mail)
    {
        var isMore = mail.status == MailInfoValue.More;
        mArea.Enabled = !isMore;
        mMailType.Active = !isMore;
        mMoreType.Active = isMore;
        if (isMore)
            return;
        // Counts full spans of 86,400 seconds, not calendar days: 86,399 seconds give 0 and read
        // as today, 172,800 give 2. A mail time ahead of the server clock counts as today too.
        var days = ((long)TimeHelper.ServerTime - mail.mtime) / SecondsOfDay;
        mDay.Text = days <= 0 ? "[00FF00]今天[-]" : $"[00FF00]{days}天前[-]";
        mTitle.Text = Label.LiteralLine(mail.mtitle);
        mText.Text = Label.Literal(mail.text);
        ShowButtons(mail);
    }

    public void OnAccept() => OnAnswer(MailInfoValue.Accepted);

    public void OnRefuse() => OnAnswer(MailInfoValue.Refused);

    public void OnMore() => eventHandler?.Invoke(MailEventType.GET_MORE_MAIL, null);

    void ShowButtons(MailInfoValue mail)
    {
        var center = (mail.status, mail.ctype) switch
        {
            (MailInfoValue.Report, MailInfoValue.Arena) => "竞技",
            (MailInfoValue.Report, MailInfoValue.Snatching) => "夺宝",
            (MailInfoValue.FromFriend, MailInfoValue.Message) => "回复",
            (MailInfoValue.FromFriend or MailInfoValue.FromGuild, MailInfoValue.Refused) => "已拒绝",
            (MailInfoValue.FromFriend or MailInfoValue.FromGuild, MailInfoValue.Accepted) => "已同意",
            _ => "",
        };
        var isWaiting = mail is { status: MailInfoValue.FromFriend or MailInfoValue.FromGuild, ctype: MailInfoValue.Waiting };
        mCenter.Object.Active = center.Length > 0;
        mCenter.Text = center;
        // An accepted or refused request shows its outcome on this button as plain text, so it
        // can't be pressed then.
        mCenter.Usable = mail.status == MailInfoValue.Report || mail.ctype == MailInfoValue.Message;
        mTop.Object.Active = mBottom.Object.Active = isWaiting;
        // The text gives way as soon as a button stands beside it, be it the centre one or the
        // pair for accepting and refusing.
        mText.Width = center.Length > 0 || isWaiting ? TextWidthBesideButtons : TextWidth;
        // The pattern fails for a null battle_key as well as an empty one, so the button appears
        // only when there is a key for OnLook to pass on.
        mLook.Object.Active = mail is { status: MailInfoValue.Report, ctype: MailInfoValue.Arena or MailInfoValue.Snatching, battle_key: { Length: > 0 } };
    }

    public void OnCenter()
    {
        var mail = Record!;
        if (mail.status == MailInfoValue.Report)
            eventHandler?.Invoke(mail.ctype == MailInfoValue.Arena ? MailEventType.CLICK_GO_TO_ARENA : MailEventType.CLICK_GO_TO_INDIANA, null);
        else
            eventHandler?.Invoke(MailEventType.CLICK_FRIEND_REPLY, mail);
    }

    void OnAnswer(int answer)
    {
        var mail = Record!;
        // A guild's invitation is answered with the keys tid and agree, any other mail with id and
        // ctype; the answer value is the same in both.
        if (mail.status == MailInfoValue.FromGuild)
            eventHandler?.Invoke(MailEventType.GANG_INVITE, new ASObject { ["tid"] = mail.id, ["agree"] = answer });
        else
            eventHandler?.Invoke(MailEventType.FRIENDS, new ASObject { ["id"] = mail.id, ["ctype"] = answer });
    }

    public void OnLook() => ModelManager.GetModel<ReportModel>().DoReport(Record!.battle_key);
}
