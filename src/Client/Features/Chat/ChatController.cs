/*
 * Runs the chat window: three tabs choose the channel, and the input sends to it. OnStart builds
 * the tabs, hooks up the events and the model, loads the line template and only then switches a
 * tab on, which leads through Open to RebuildMessage. Sending goes to ChatModel and adds no line;
 * that happens when the model reports RECV_SUCCEED. mChannel decides both where a text goes and
 * which arrivals are drawn.
 */
namespace Sixfold;

/// <summary>The chat: one channel at a time, with a line to write in.</summary>
[ForScripts]
[OnTemplate("Chat/ChatModule")]
public sealed partial class ChatController : Component
{
    /// <summary>
    /// No channel constant has this value, so the check in OnRecvSucceed fits none of them before a
    /// tab is opened.
    /// </summary>
    const int none = -1;

    [Child("Form/TabMenu/Tab")] Grid mTabs;
    [Child("Bottom/ChatInput")] Input mInput;
    [Child("Bottom/ChatTip")] Label mTip;
    [Child("Bottom/ChatTarget")] SceneObject mTarget;
    [Child("Bottom/ChatTarget/InputTarget")] Input mInputTarget;

    Toggle? mWorld;
    Toggle? mPrivate;
    Toggle? mFamily;
    ChatModel mModel;
    ChatUserController? mUserCard;
    int mChannel = none;
    Action? mShowOthers;

    protected override void OnStart()
    {
        // The guild, or a party, from which it was opened.
        mShowOthers = PopupManager.HideBefore(Object);
        InitializeView();
        // Has to follow InitializeView, whose tabs it listens to, and sets mModel, which is read
        // just below.
        InitializeEvent();
        mLine = AssetManager.Instace.LoadAtModule("ChatMessageRenderer", ModuleName.Chat);
        var opened = mModel.DefaultChannel switch
        {
            ChatChannelType.PRIVATE => mPrivate,
            ChatChannelType.FAMILY => mFamily,
            _ => mWorld,
        };
        // Comes last, because Open needs the model and, as soon as there are messages, the line
        // template.
        opened?.IsOn = true;
    }

    protected override void OnDestroyed()
    {
        mShowOthers?.Invoke();
        // Still null when the object goes before InitializeEvent has run.
        if (mModel is null)
            return;
        // Both values hold for one opening; left standing, they would shape the next one too.
        mModel.IsTreasureMap = false;
        mModel.DefaultChannel = ChatChannelType.WORLD;
    }

    public void InitializeView()
    {
        mWorld = ToggleTabControllerTwo.Show(mTabs.Object, "世界", 1, 1, 148, 50, 22);
        mPrivate = ToggleTabControllerTwo.Show(mTabs.Object, "私聊", 2, 1, 148, 50, 22);
        mFamily = ToggleTabControllerTwo.Show(mTabs.Object, "军团", 3, 1, 148, 50, 22);
        mTabs.Place();
    }

    public void InitializeEvent()
    {
        mWorld?.Changed.Add(OnChangeWorld);
        mPrivate?.Changed.Add(OnChangePrivate);
        mFamily?.Changed.Add(OnChangeFamily);
        mInput.Submitted.Add(OnSend);
        mModel = ModelManager.GetModel<ChatModel>();
        if (mModel.IsTreasureMap)
            mTip.Text = "点一下名字，邀请他同行";
        this.Observe(mModel, ChatEventType.RECV_SUCCEED, OnRecvSucceed);
        this.Observe(mModel, ChatEventType.SHOW_PRIVATE, OnShowPrivate);
        this.Observe(mModel, ChatEventType.SEND_FAILED, OnSendFailed);
    }

    public void OnChangeWorld() => Open(mWorld, ChatChannelType.WORLD);

    public void OnChangePrivate() => Open(mPrivate, ChatChannelType.PRIVATE);

    public void OnChangeFamily() => Open(mFamily, ChatChannelType.FAMILY);

    public void OnSend()
    {
        if (mChannel == ChatChannelType.PRIVATE)
        {
            if (mInputTarget.Text.Length == 0)
            {
                LabelAlert.Show("请输入私聊对象!");
                return;
            }

            // DoSend takes the partner from the model and not from the input, so the name must be
            // stored before sending.
            mModel.TargetName = mInputTarget.Text;
        }

        if (mInput.Text.Length == 0)
        {
            LabelAlert.Show("请说点什么");
            return;
        }

        mModel.DoSend(mInput.Text, mChannel);
        // Cleared without waiting for an answer; OnSendFailed brings the text back after a
        // refusal.
        mInput.Text = "";
        mInput.HasFocus = false;
    }

    /// <summary>The faces below the input are named after their codes.</summary>
    public void OnFace(SceneObject face)
    {
        // A face named 05 appends {05}. When that would pass the limit the code is dropped whole,
        // not cut; a limit of 0 means none.
        var text = $"{mInput.Text}{{{face.Name}}}";
        if (mInput.Limit == 0 || text.Length <= mInput.Limit)
            mInput.Text = text;
        mInput.HasFocus = true;
    }

    public void OnClose() => ModuleManager.Hide(Object, true);

    void Open(Toggle? tab, int channel)
    {
        // Acts only for a tab that is on, so a change to off opens nothing.
        if (tab is not { IsOn: true })
            return;
        mTarget.Active = channel == ChatChannelType.PRIVATE;
        if (mTarget.Active)
            mInputTarget.Text = mModel.TargetName ?? "";
        // Set before the rebuild, because UpdateScroll reads it to choose the text for an empty
        // column.
        mChannel = channel;
        RebuildMessage(mModel.GetMessages(channel));
    }

    /// <summary>So that nobody has to write it again.</summary>
    void OnSendFailed(object? text)
    {
        // Text that the player has begun in the meantime wins; the refused message is then not
        // restored.
        if (mInput.Text.Length == 0)
            mInput.Text = text as string ?? "";
    }

    void OnShowPrivate(object? data)
    {
        // When the private tab is already on, only the name needs an update; otherwise switching
        // it on lets Open fill in the name.
        if (mPrivate is { IsOn: true })
            mInputTarget.Text = mModel.TargetName ?? "";
        else
            mPrivate?.IsOn = true;
    }
}
