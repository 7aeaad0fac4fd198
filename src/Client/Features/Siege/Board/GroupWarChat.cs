/*
 * Shows the siege's chat and sends what the player writes. The input is emptied as soon as a line
 * is sent; if sending fails, GiveBack puts the text back and remembers it in mGivenBack. The next
 * list of lines then decides in OnLines whether that text had arrived after all, and brings the
 * current price too.
 */
namespace Sixfold;

/// <summary>Where those talk who take part in the siege. Every line has its price.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarChat")]
public sealed class GroupWarChat : SiegePopup
{
    [Child("Form/ScrollView")] ScrollView mScrollView;
    [Child("Form/ScrollView/Layout")] UILayoutBox mLayout;
    [Child("Form/Quiet")] SceneObject mQuiet;
    [Child("Form/ChatInput")] Input mInput;
    [Child("Form/Cost")] PriceTag mCost;

    string? mGivenBack;

    static GroupWarModel Model => ModelManager.GetModel<GroupWarModel>();

    public void OnClickSend()
    {
        if (mInput.Text.Length == 0)
        {
            LabelAlert.Show("请说点什么");
            return;
        }

        Model.DoSendChat(mInput.Text);
        mInput.Text = "";
        mInput.HasFocus = false;
    }

    protected override void OnStart()
    {
        mInput.Submitted.Add(OnClickSend);
        // Both listeners are in place before KeepAsking starts, so that no answer is missed.
        this.Observe(Model, GroupWarEventType.GET_CHAT_LIST_SUCCEED, lines => OnLines((List<GroupWarChatMessageValue>)lines!));
        this.Observe(Model, GroupWarEventType.SEND_CHAT_FAILED, GiveBack);
        mCost.Show(ResourceValue.Gold(Model.ChatCost));
        this.KeepAsking(Model.DoOpenChat);
    }

    /// <summary>Nothing that somebody wrote gets lost, unless he goes on writing.</summary>
    void GiveBack(object? text)
    {
        if (mInput.Text.Length == 0)
            mInput.Text = mGivenBack = (string)text!;
    }

    /// <summary>
    /// A returned "hi " is removed if the player's last line in the list is "hi"; text that he has
    /// changed since stays.
    /// </summary>
    void OnLines(List<GroupWarChatMessageValue> lines)
    {
        // Nobody shall pay twice for what was said without an answer.
        if (mInput.Text == mGivenBack && lines.FindLast(static line => line.nickname == GlobalModel.GetUser().nickname)?.msg == mGivenBack.Trim())
            mInput.Text = "";
        // Only the first list after a failure is compared with the returned text.
        mGivenBack = null;
        mCost.Show(ResourceValue.Gold(Model.ChatCost));
        mQuiet.Active = lines.Count == 0;
        mLayout.Object.ShowEach<UIGroupWarChatMessageRender>(lines);
        // The lines need their places before the view can scroll to the end.
        mLayout.Layout();
        mScrollView.ShowEnd();
    }
}
