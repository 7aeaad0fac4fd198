/*
 * Shows one text panel in two modes and passes on what was written. The owner sets Type and Data
 * and activates the object; the next OnFrame then has CommitData write the captions for that mode.
 * OnOK sends the text through eventHandler, as a request with an id or as mail with a nickname,
 * and closes the panel. Data must fit Type, since it is converted or cast only at that point.
 */
namespace Sixfold;

/// <summary>Where the player writes to somebody: a request of friendship, or a message to a friend.</summary>
[ForScripts]
[OnTemplate("Friend/FriendModule", "FriendsCanvas")]
public sealed class FriendsCanvas : Component
{
    internal const string Greeting = "我对你一见如故，请加我好友吧！";

    [Child("Title")] Label mTitle;
    [Child("Input")] Input mInput;
    [Child("OKBtn")] Button mOK;
    [Child("CancelBtn")] Button mCancel;

    public TypeEventHandler? eventHandler;

    string mType = "";
    bool mInvalidate;

    /// <summary>SHOW_FRIENDS or SHOW_FRIENDS_REPLY of <see cref="FriendEventType"/>.</summary>
    public string Type
    {
        get => mType;
        set
        {
            mType = value;
            // Set even when the mode is the same as before, so each opening writes the captions
            // again.
            mInvalidate = true;
        }
    }

    /// <summary>An id to ask, or the friend to write to.</summary>
    public object? Data { get; set; }

    protected override void OnFrame(float elapsed)
    {
        if (!mInvalidate)
            return;
        mInvalidate = false;
        CommitData();
    }

    public void CommitData()
    {
        switch (mType)
        {
            case FriendEventType.SHOW_FRIENDS:
                // The greeting is only a placeholder here; the field itself stays empty until the
                // player types or confirms.
                Write("好友邀请", Greeting, "确定", "取消");
                break;
            case FriendEventType.SHOW_FRIENDS_REPLY:
                Write("好友留言", "请在这里输入留言内容!", "发送", "关闭");
                break;
        }
    }

    public void OnOK()
    {
        switch (mType)
        {
            case FriendEventType.SHOW_FRIENDS:
                // Confirming without typing sends the greeting, so a request always carries some
                // text.
                if (mInput.Text.Length == 0)
                    mInput.Text = Greeting;
                eventHandler?.Invoke(FriendEventType.FRIENDS_SEND, new ASObject { ["suser_id"] = Convert.ToInt32(Data), ["content"] = mInput.Text });
                break;
            // A message has no default text. This case stands before the general one and returns,
            // which leaves the panel open for another try.
            case FriendEventType.SHOW_FRIENDS_REPLY when mInput.Text.Length == 0:
                LabelAlert.Show("请填写回复内容！！");
                return;
            case FriendEventType.SHOW_FRIENDS_REPLY:
                eventHandler?.Invoke(MailEventType.SEND_NEW_MAIL, new ASObject { ["name"] = ((MyFriendValue)Data!).nickname, ["title"] = "好友留言", ["content"] = mInput.Text });
                break;
        }

        Close();
    }

    public void OnCancel() => OnClose();

    public void OnClose() => Close();

    public void Close()
    {
        Object.Active = false;
        // Emptied on every way out, so that a text meant for one player doesn't turn up when
        // writing to the next.
        mInput.Text = "";
    }

    void Write(string title, string placeholder, string ok, string cancel)
    {
        mTitle.Text = title;
        mInput.Placeholder = placeholder;
        mOK.Text = ok;
        mCancel.Text = cancel;
    }
}
