/*
 * Shows the friend and mail screens through Open, which moves the clock on before the module asks
 * for its data. The friend samples pick a tab through the static FriendModel.ShowType. Tell raises
 * a list's event with given data, which reaches what follows a click without looking for a row to
 * tap.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>Friends, mails and announcements, as the local server has them for the chosen player, in the evening when people are about.</summary>
static class Letters
{
    [Sample("Friend/FriendModule", "friends")]
    static void Friends(ClientHost host) => Friends(host, 0);

    [Sample("Friend/FriendModule", "suggestions")]
    static void Suggestions(ClientHost host) => Friends(host, 1);

    [Sample("Friend/FriendModule", "received")]
    static void Received(ClientHost host) => Friends(host, 2);

    [Sample("Friend/FriendModule", "what to do")]
    static void Actions(ClientHost host)
    {
        Friends(host, 0);
        Tell(host, "Friend/ScrollView/ListContent", FriendEventType.INTERFLOW, new MyFriendValue { nickname = "阿梨不吃梨" });
    }

    [Sample("Friend/FriendModule", "request")]
    static void Request(ClientHost host)
    {
        Friends(host, 1);
        Tell(host, "Friend/ScrollView/ListContent", FriendEventType.FRIENDS, 900031);
    }

    [Sample("Mail/MailModule", "all")]
    static void Mails(ClientHost host) => Open(host, ModuleName.Mail);

    [Sample("Mail/MailModule", "guild")]
    static void GuildMails(ClientHost host)
    {
        Open(host, ModuleName.Mail);
        host.Tap("Modules/Mail/Menu/TabFamily");
    }

    [Sample("Mail/MailModule", "reply")]
    static void Reply(ClientHost host)
    {
        Open(host, ModuleName.Mail);
        Tell(host, "Mail/ScrollView/ListContent", MailEventType.CLICK_FRIEND_REPLY, new MailInfoValue { src_name = "半盏茶" });
    }

    [Sample("Mail/MailModule", "more")]
    static void MoreMails(ClientHost host)
    {
        Open(host, ModuleName.Mail);
        Tell(host, "Mail/ScrollView/ListContent", MailEventType.GET_MORE_MAIL, null);
    }

    [Sample("Friend/FriendModule", "more")]
    static void MoreFriends(ClientHost host)
    {
        Friends(host, 0);
        Tell(host, "Friend/ScrollView/ListContent", FriendEventType.MORE_FRIEND, null);
    }

    [Sample("Controls/ImagePopup")]
    static void PictureOfTheDay(ClientHost host)
    {
        // The flag is static and shared, so it is lowered just while Show runs and is true again
        // for whatever comes next.
        Config.IsHideNewModules = false;
        ImagePopup.Show("login_prompt_4.png");
        Config.IsHideNewModules = true;
    }

    static void Friends(ClientHost host, int tab)
    {
        // ShowType is read from outside this method, so it is set before the module opens and put
        // back to 0 after, or a later opening would start on this tab. Here 0 is friends, 1
        // suggestions and 2 received.
        FriendModel.ShowType = tab;
        Open(host, ModuleName.Friend);
        FriendModel.ShowType = 0;
    }

    static void Open(ClientHost host, string module)
    {
        host.Clock.Advance(TimeSpan.FromHours(16));
        host.OpenModule(module);
        // Besides letting the module load, this gives the reward popup time to appear, without
        // which there would be nothing to hide.
        host.Run(0.5f);
        // The evening's own.
        RewardPopup.Hide();
    }

    /// <summary>
    /// Calls the list's handler as a row would. The object, its UIListContent and the handler must
    /// all exist, so the module has to be open. The data must suit the event: INTERFLOW is given a
    /// MyFriendValue, FRIENDS a bare id, and the events for more entries null.
    /// </summary>
    static void Tell(ClientHost host, string list, string type, object? data) =>
        host.Find("Modules/" + list).Get<UIListContent>()!.eventHandler!(type, data);
}
