/*
 * Sells the bundles of the grocery list for gold, each up to its own number of times, with the
 * counts in a State that BeginRun clears. Both answers reach that State through the calendar's run
 * of the event, and both choose from Bundles, so what a player isn't shown can't be bought either.
 */
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>Bundles at a better price than usual, while the event runs.</summary>
static class Grocery
{
    const int Event = 29;

    public sealed class State : EventState
    {
        public SortedDictionary<int, int> Bought = [];

        protected override void BeginRun() => Bought = [];
    }

    [Answers(24, 30)]
    static object List(Player player)
    {
        var run = Calendar.Get(player, Event);
        var bought = run.Of<State>(player).Bought;
        return new
        {
            remainingTime = run.Left(player.World),
            listInfo = Bundles(player).Select(bundle => new
            {
                id = bundle.Number("id"), gold = bundle.Number("price"), hnum = Left(bundle, bought), pnum = bundle.Number("times"), oldold = bundle.Number("old"), list = Goods.Read(bundle.Text("what")),
            }),
        };
    }

    [Answers(24, 31)]
    static object Buy(Player player, int id, int num)
    {
        var bought = Calendar.Get(player, Event).Of<State>(player).Bought;
        var bundle = Bundles(player).FirstOrDefault(bundle => bundle.Number("id") == id) ?? throw new Refusal("商品已下架");
        // Zero and less are refused here, or the price and the count would turn negative.
        if (num < 1 || num > Left(bundle, bought))
            throw new Refusal("剩余次数不足");
        // Widened to long before multiplying, so that a large num can't overflow an int.
        player.Pay(MajorType.Gold, (long)bundle.Number("price") * num);
        bought[id] = bought.GetValueOrDefault(id) + num;
        return new { rewardinfo = player.Add(bundle.Text("what"), num) };
    }

    /// <summary>
    /// With times at 5 and 2 bought, 3 are left; a bundle without an entry counts as not bought
    /// yet.
    /// </summary>
    static int Left(XElement bundle, SortedDictionary<int, int> bought) => bundle.Number("times") - bought.GetValueOrDefault(bundle.Number("id"));

    /// <summary>Clothes are shown to those whom they fit and who lack them.</summary>
    static IEnumerable<XElement> Bundles(Player player) => player.World.Tables.List("grocery").Where(bundle => bundle.IsOfUseTo(player) && Costumes.IsNew(player, bundle.Text("what")));
}
