/*
 * Sells each pack once per run at half its listed gold. List and Buy read the same State, whose
 * Taken set holds the ids bought and is emptied when a new run begins.
 */
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>Packs at half price, once each: lists/half-price.xml.</summary>
static class HalfPrice
{
    const int Percent = 50;
    const int CanBuy = 1;
    const int Bought = 2;

    public sealed class State : EventClaims;

    [Answers(24, 70)]
    static object List(Player player, int activity_id)
    {
        var bought = Calendar.Get(player, activity_id, ModuleName.WelfareGift).Of<State>(player).Taken;
        // gold is the full price, with the percentage beside it; Buy works out what is paid.
        return new
        {
            listInfo = player.World.Tables.List("half-price").Select(pack => new
            {
                id = IdOf(pack),
                discount = Percent,
                gold = pack.Number("gold"),
                buys = bought.Contains(IdOf(pack)) ? Bought : CanBuy,
                list = Goods.Read(pack.Text("what")),
            }),
        };
    }

    [Answers(24, 71)]
    static void Buy(Player player, int activity_id, int id)
    {
        var state = Calendar.Get(player, activity_id, ModuleName.WelfareGift).Of<State>(player);
        var pack = player.World.Tables.List("half-price").FirstOrDefault(pack => IdOf(pack) == id) ?? throw new Refusal("没有这个礼包");
        // Add returns false for an id already in the set, so this both tests and records.
        if (!state.Taken.Add(id))
            throw new Refusal("这个礼包已经买过了");
        // Whole-number division rounds down: 99 gold costs 4950 / 100 = 49.
        player.Pay(MajorType.Gold, pack.Number("gold") * Percent / 100);
        player.Add(pack.Text("what"));
    }

    static int IdOf(XElement pack) => pack.Number("id");
}
