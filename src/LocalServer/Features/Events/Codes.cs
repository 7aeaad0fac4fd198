/*
 * Redeems gift words: Say looks the typed word up in the codes list and pays its reward once per
 * player, remembering it in State.Used.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Gifts for whoever knows the word: lists/codes.xml.</summary>
static class Codes
{
    public sealed class State
    {
        public SortedSet<string> Used = [];
    }

    [AtEntry]
    static void Begin(Player player) => player.Mark(Marks.GiftCodes, 1, "ActiveNum");

    [Answers(25, 11)]
    static object Say(Player player, string activeNum)
    {
        // The comparison is exact after this, so says must be in capitals without outer spaces.
        var said = activeNum.Trim().ToUpperInvariant();
        var code = player.World.Tables.List("codes").FirstOrDefault(code => code.Text("says") == said) ?? throw new Refusal("没有这个兑换码");
        if (!player.Part<State>().Used.Add(said))
            throw new Refusal("这个兑换码您已经用过了");
        player.Add(code.Text("reward"));
        return new { msg = "兑换成功，奖励已放入背包" };
    }
}
