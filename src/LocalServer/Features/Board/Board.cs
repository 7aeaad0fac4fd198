/*
 * Answers a request with the announcements of the tables, leaving out those whose feature has an
 * opening point not below the curve "later".
 */
namespace Sixfold.LocalServer.Features;

/// <summary>What hangs on the bulletin board, as content/tables/lists/announcements.xml has it.</summary>
static class Board
{
    [Answers(28, 1)]
    static object List(World world) => new
    {
        listVO = world.Tables.List("announcements").Where(kind => Stands(world, kind.Text("feature"))).Select(kind =>
        {
            // Colons must become commas before bars become colons: 1:2:3|4:5:6 gives 1,2,3:4,5,6,
            // while the other order would leave nothing but commas.
            var reward = kind.Text("reward");
            return new BoardsNewsInfoValue
            {
                seri_id = kind.Number("id"),
                title = kind.Text("title"),
                content = kind.Text("text"),
                time_str = kind.Text("time"),
                reward = reward,
                detail_str = reward.Length == 0 ? [] : [new BoardsRewardInfoValue { od = "奖励", ow = reward.Replace(':', ',').Replace('|', ':') }],
            };
        }),
    };

    static bool Stands(World world, string feature) => world.Tables.Find<XmlOpenConditions>(feature) is not { } row || row.open_point < world.Tables.Curve("later");
}
