/*
 * Keeps the column of lines in step with the open channel. RebuildMessage refills it when a
 * channel opens, OnRecvSucceed adds a single arrival, and both end in a layout and UpdateScroll.
 * mLines holds the renderers from the oldest message to the newest. The template mLine must be
 * loaded before the first line is made.
 */
namespace Sixfold;

/// <summary>The column of lines. Their objects are used again, whatever comes.</summary>
public sealed partial class ChatController
{
    [Child("Background/ScrollView")] ScrollView mScroll;
    [Child("Background/ScrollView/Layout")] UIRenderLayoutBox mLayout;
    [Child("Background/Quiet")] Label mQuiet;

    readonly List<UIChatMessageRender> mLines = [];
    Template? mLine;

    public UIChatMessageRender CreateRender()
    {
        var line = mLine!.Make(mLayout.Object).Get<UIChatMessageRender>()!;
        line.eventHandler = RenderHandler;
        return line;
    }

    [NotForScripts]
    public void RebuildMessage(List<ChatMessageValue>? messages)
    {
        // A null list leaves the old column standing; an empty one clears it.
        if (messages is null)
            return;
        for (var i = 0; i < messages.Count; i++)
        {
            // Lines are refilled before new ones are made: 5 lines and 8 messages make three more,
            // 8 lines and 5 messages destroy the last three below.
            if (i == mLines.Count)
                mLines.Add(CreateRender());
            mLines[i].Data = messages[i];
        }

        foreach (var surplus in mLines[messages.Count..])
            surplus.Object.Destroy();
        mLines.RemoveRange(messages.Count, mLines.Count - messages.Count);
        mLayout.Layout();
        UpdateScroll(true);
    }

    /// <summary>Shows the newest line; a column that fits begins at the top.</summary>
    public void UpdateScroll(bool isRebuild)
    {
        mQuiet.Object.Active = mLines.Count == 0;
        mQuiet.Text = mChannel == ChatChannelType.FAMILY && GlobalModel.GetUser().family_id == 0 ? "加入军团之后，就能在这里说话" : "这里还很安静，说句话吧";
        mScroll.MeasureAgain();
        if (isRebuild || mLayout.bounds.Size.Y > mScroll.Panel.Window!.Value.Size.Y)
            mScroll.ShowEnd();
    }

    void OnRecvSucceed(object? data)
    {
        // Messages of other channels aren't drawn now; those that ChatModel keeps appear when
        // their tab is opened.
        if (data is not ChatMessageValue message || message.channelId != mChannel)
            return;
        UIChatMessageRender line;
        // Below 30 lines each arrival gets a new renderer; from then on the oldest leaves the
        // front and is used for the newest.
        if (mLines.Count < ChatModel.MessageHistory)
        {
            line = CreateRender();
        }
        else
        {
            line = mLines[0];
            mLines.RemoveAt(0);
            line.Object.Parent = mLayout.Object;
        }

        mLines.Add(line);
        line.Data = message;
        mLayout.Layout();
        UpdateScroll(false);
    }

    void RenderHandler(string type, object? data)
    {
        if (type != ChatEventType.CLICK_NAME || data is not ChatMessageValue { data.playerId: not 0 } message)
            return;
        // Made at the first touch and kept. If the template can't be loaded the field stays null,
        // and the next touch tries again.
        mUserCard ??= AssetManager.Instace.LoadAtModule("ChatUserPanel", ModuleName.Chat)?.Make(Object).Get<ChatUserController>();
        if (mUserCard is null)
            return;
        mUserCard.Object.Active = true;
        mUserCard.Data = message;
    }
}
