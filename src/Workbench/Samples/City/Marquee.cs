/*
 * Shows the broadcast strip with no news, with two lines or with three, by queueing messages in
 * the chat model and then placing the strip. Show does the work, and the scenes differ only in
 * their lines and running time.
 */
namespace Sixfold.Workbench.Samples;

static class Marquee
{
    [Sample("City/Broadcast", "own line")]
    static void Own(ClientHost host) => Show(host, 8);

    [Sample("City/Broadcast", "news")]
    static void News(ClientHost host) => Show(host, 7, "[3eace6]半盏茶[-]在招募中请到了[FB893D]【长明君】[-]，全城的灯都亮了一下！", "第二条");

    [Sample("City/Broadcast", "the second of them, long")]
    static void Long(ClientHost host) => Show(host, 13, "一", "{\"result\":\"恭喜[FFD502]断桥不断雪[-]率领的军团[FF219D]〖灯下白〗[-]连续第[3CFD00]12[-]次攻下渡口，请[-]各位侠士今晚八点到城门口看[CB1708]烟火[-]，先到先得，喝完为止，不许打包带走！\"}", "三");

    static void Show(ClientHost host, float seconds, params string[] news)
    {
        host.LoadTables();
        // Queued before the strip exists, so it finds them from the start; with no news given,
        // nothing is added.
        foreach (var line in news)
            ModelManager.GetModel<ChatModel>().GetMessages(ChatChannelType.BROADCAST)!.Add(new ChatMessageValue { msg = line });
        var strip = host.Put("City/Broadcast");
        strip.Position = new Vector2(0, 300);
        host.Run(seconds);
    }
}
