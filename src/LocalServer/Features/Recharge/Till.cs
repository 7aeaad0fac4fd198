using System.Security.Cryptography;
using System.Text;

namespace Sixfold.LocalServer.Features;

/// <summary>Sells gold for money. Nobody pays on this machine: each order succeeds at once, and the player is told that it cost nothing.</summary>
static class Till
{
    public sealed class State
    {
        /// <summary>What was delivered; no order counts twice.</summary>
        public HashSet<string> Orders = [];
    }

    /// <param name="order_id">Buyer, server, time and goods, with "_" between them; the fifth part names a limited offer.</param>
    /// <param name="ticket">Only builds that share this world's key can write it.</param>
    [Posted("/api/centerpay/gs_pay_mol.php")]
    static string Sell(World world, int roleid, string order_id, double pay_money, string ptime, int product_id, string ticket)
    {
        if (BuildSettings.Current.PayTestKey.Length == 0 || !AreEqual(ticket, TestPayment.Ticket(roleid, ptime)))
            throw new Refusal("订单签名不正确");
        var player = world.Find(roleid) ?? throw new Refusal("角色不存在");
        if (world.Tables.Find<XmlCharge>(product_id) is not { } goods || pay_money != goods.price)
            throw new Refusal("该商品已下架");
        if (!player.Part<State>().Orders.Add(order_id))
            throw new Refusal("订单已处理");

        var offer = order_id.Split('_').ElementAtOrDefault(4) is { } last && int.TryParse(last, out var id) ? id : 0;
        Deliver(player, goods, offer);
        return "ok:充值成功";
    }

    static void Deliver(Player player, XmlCharge goods, int offer)
    {
        var (user, price) = (player.User, (int)goods.price);
        var isFirstAtPrice = goods.gave_num2 > 0 && user.pay_money?.Contains(price) != true;
        var bonus = isFirstAtPrice ? goods.gave_num2 : goods.gave_num;
        player.Add(MajorType.Gold, goods.coins_num + bonus);
        Ledger.Recharge(player, goods.coins_num);
        LuxuryGifts.Tell(player);

        List<string> gifts = [.. VipRank.Rise(player, goods.coins_num), .. LimitedOffers.Take(player, offer, price)];
        Calendar.Tell(player);
        user.money += price;
        // The client counts it by itself when it hears of the payment.
        player.Knows(nameof(UserValue.money));
        user.pay_money = [.. user.pay_money ?? [], price];

        var text = $"获得{goods.coins_num}元宝{(bonus > 0 ? $"，另赠{bonus}元宝" : "")}。{string.Concat(gifts.Select(static gift => $"\n{gift}已放入背包。"))}\n这里不收钱，这一笔没有花费。";
        player.Push(100, 113, new { type = "pay", msg = text, userId = player.Id, ret = price, payvalue = price });
    }

    static bool AreEqual(string left, string right) => CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(left), Encoding.UTF8.GetBytes(right));
}
