/*
 * Turns results of the weekly tournament into rewards sent through RewardCenter. PayGroups takes
 * the finished ranking of the group stage, Pay the wins in a knockout stage; both look up a row in
 * the reward table and hand it to Give. Since the first fitting row wins, the table must list
 * stricter rows before looser ones.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>What players get for how far they have come. Of several rows that fit, the first one counts.</summary>
static class TopFightRewards
{
    const string Sender = "巅峰赛";

    public static void PayGroups(World world, List<GroupFights.Standing> order)
    {
        var rows = RowsOf(world, 1);
        // A row with mingci above 0 goes by rank: mingci 8 fits indexes 0 to 7, places 1 to 8.
        // Other rows go by points.
        foreach (var player in world.Players)
            if (order.FindIndex(one => one.Id == player.Id) is >= 0 and var index && order[index].Points is var points)
                Give(player, rows.Find(row => row.mingci > 0 ? index < row.mingci : points >= row.jifen), $"你在预选赛里得了{points}分，排在第{index + 1}名。");
    }

    /// <param name="winsOf">Below 0 for who wasn't in it.</param>
    public static void Pay(World world, int stage, Func<int, int> winsOf)
    {
        var isLast = stage == TopFightStage.Last;
        var (rows, name) = (RowsOf(world, isLast ? 3 : 2), isLast ? "巅峰赛" : "精英赛");
        foreach (var player in world.Players)
            if (winsOf(player.Id) is >= 0 and var wins)
                Give(player, rows.Find(row => wins >= row.turn), wins > 0 ? $"你在{name}里赢了{wins}轮。" : $"你打进了{name}，止步第一轮。");
    }

    public static void Give(Player player, string text, string reward) => RewardCenter.Give(player, Sender, text, reward);

    /// <summary>
    /// No fitting row means no reward and no message.
    /// </summary>
    static void Give(Player player, XmlTopFightReward? row, string text)
    {
        if (row is not null)
            Give(player, text, row.reward);
    }

    static List<XmlTopFightReward> RowsOf(World world, int type) => [.. world.Tables.All<XmlTopFightReward>().Where(row => row.type == type)];
}
