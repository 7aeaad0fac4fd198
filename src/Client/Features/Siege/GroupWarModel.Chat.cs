/*
 * Asks for the chat's lines with command 22 and sends one with 23, whose accepted reply changes
 * nothing here. A refused line goes back to observers with its text.
 */
namespace Sixfold;

/// <summary>Where those talk who take part in the siege.</summary>
public sealed partial class GroupWarModel
{
    public void DoOpenChat() => Ask(22);

    public void DoSendChat(string msg) => Send(23, new ASObject { ["msg"] = msg });

    void AnswerChat()
    {
        Answer<ASObject>(22, reply =>
        {
            ChatCost = ObjectHelper.Get<ActionResult>(reply["actionResult"]).gold;
            var lines = ObjectHelper.Get<List<GroupWarChatMessageValue>>(reply["listvo"]);
            // Turned round in place, so observers get the lines in the opposite order to the
            // reply.
            lines.Reverse();
            NotifyAnObserver(GroupWarEventType.GET_CHAT_LIST_SUCCEED, lines);
        });
        Answer<ASObject>(23, static (_, _) => { }, refused: request => NotifyAnObserver(GroupWarEventType.SEND_CHAT_FAILED, request["msg"]));
        Hear<ASObject>(3, OnNews, of: 130);
    }

    /// <summary>Others have written. Nobody needs to know who doesn't read.</summary>
    void OnNews(ASObject news)
    {
        // Without an observer of the list the news is dropped, so a view must call DoOpenChat
        // itself.
        if (news["type"] is "cf" && news.Int("value") == 1 && HasObserver(GroupWarEventType.GET_CHAT_LIST_SUCCEED))
            Questions.AskAgain(DoOpenChat);
    }
}
