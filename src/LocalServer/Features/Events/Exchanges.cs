/*
 * Lets a player swap sets of things for others while an exchange event runs, each row a limited
 * number of times. List shows the rows and Exchange carries one out; both take the remaining count
 * from Left, which subtracts the saved Made from the row's times.
 */
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>Trades several things for a better one: lists/exchanges.xml.</summary>
static class Exchanges
{
    public sealed class State : EventState
    {
        /// <summary>
        /// By row id, how often the trade was made in this run; a row not traded yet has no entry
        /// and counts as 0.
        /// </summary>
        public SortedDictionary<int, int> Made = [];

        protected override void BeginRun() => Made = [];
    }

    [Answers(24, 60)]
    static object List(Player player, int activity_id)
    {
        var run = Calendar.Get(player, activity_id, ModuleName.ItemChange);
        return new
        {
            listInfo = player.World.Tables.List("exchanges").Select(row => new
            {
                id = row.Number("id"),
                pnum = row.Number("times"),
                hnum = Left(player, run, row),
                list = Goods.Read(row.Text("take")),
                give = Goods.Read(row.Text("give")).First(),
            }),
            time_str = "",
            remainingTime = run.Left(player.World),
        };
    }

    [Answers(24, 61)]
    static void Exchange(Player player, int activity_id, int id)
    {
        var run = Calendar.Get(player, activity_id, ModuleName.ItemChange);
        var row = player.World.Tables.List("exchanges").FirstOrDefault(row => row.Number("id") == id) ?? throw new Refusal("没有这个奖励");
        if (Left(player, run, row) < 1)
            throw new Refusal("剩余次数不足");
        player.Pay(row.Text("take"));
        player.Add(row.Text("give"));
        // Counted last, so an exception from Pay or Add leaves the limit untouched.
        var made = run.Of<State>(player).Made;
        made[id] = made.GetValueOrDefault(id) + 1;
    }

    static int Left(Player player, EventRun run, XElement row) => row.Number("times") - run.Of<State>(player).Made.GetValueOrDefault(row.Number("id"));
}
