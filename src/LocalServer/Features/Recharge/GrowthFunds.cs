/*
 * Sells funds for gold and pays gold back as the player's level rises. The "funds" table holds
 * price, VIP rank and payments; State.Paid holds which funds were bought and which levels were
 * paid. Change leads to Buy, which creates the fund's set, or to Claim, which needs that set and
 * adds the level to it. Show and Waiting work out from both what is open.
 */
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>Funds whose gold comes back with the levels.</summary>
static class GrowthFunds
{
    const int First = 3;
    const int Second = 79;
    const int Third = 80;
    const int Buying = 1;

    public sealed class State
    {
        /// <summary>Levels that were paid, by the fund's event. Only bought ones are there.</summary>
        public SortedDictionary<int, SortedSet<int>> Paid = [];
    }

    [Answers(24, 7)]
    static object Show(Player player, int activity_id)
    {
        var fund = Find(player, activity_id);
        var paid = player.Part<State>().Paid.GetValueOrDefault(activity_id);
        // 0 is not bought or not reached, 1 can be claimed, 2 was paid. At level 35 with 30 paid,
        // levels 30, 35 and 40 give 2, 1 and 0.
        int StateOf(int level) => paid is null || player.User.level < level ? 0 : paid.Contains(level) ? 2 : 1;
        return new
        {
            get = paid is null ? 0 : 1, buy = fund.Number("price"), vip = fund.Number("vip"),
            list = string.Join(',', Pays(fund).Select(pay => $"{pay.Level}|{pay.Gold}|{StateOf(pay.Level)}")),
        };
    }

    [Answers(24, 8)]
    static void Change(Player player, int type, int activity_id, int level = 0)
    {
        var (fund, funds) = (Find(player, activity_id), player.Part<State>().Paid);
        // Any type but Buying is a claim. A level that the fund does not list becomes the default
        // pair (0, 0), which Claim counts as not reached because its gold is 0.
        if (type == Buying)
            Buy(player, fund, funds);
        else
            Claim(player, funds.GetValueOrDefault(activity_id) ?? throw new Refusal("请先购买"), Pays(fund).FirstOrDefault(pay => pay.Level == level));
    }

    /// <summary>
    /// Looks the row up by the run's id without asking the Calendar. A fund that was bought must
    /// keep its row in the table.
    /// </summary>
    [Unclaimed(First), Unclaimed(Second), Unclaimed(Third)]
    static IEnumerable<string> Waiting(Player player, EventRun run) => player.Part<State>().Paid.GetValueOrDefault(run.Id) is { } paid
        ? Pays(Row(player, run.Id)!).Where(pay => player.User.level >= pay.Level && !paid.Contains(pay.Level)).Select(static pay => $"9,{MajorType.Gold},{pay.Gold}")
        : [];

    static void Buy(Player player, XElement fund, SortedDictionary<int, SortedSet<int>> funds)
    {
        if (funds.ContainsKey(fund.Number("event")))
            throw new Refusal("您已经购买过了");
        if (player.User.vip_lv < fund.Number("vip"))
            throw new Refusal($"需要VIP{fund.Number("vip")}才能购买");
        player.Pay(MajorType.Gold, fund.Number("price"));
        // The empty set is what marks the fund as bought, so it is stored after the payment has
        // gone through.
        funds[fund.Number("event")] = [];
    }

    static void Claim(Player player, SortedSet<int> paid, (int Level, int Gold) pay)
    {
        Features.Claim.Check(Features.Claim.Of(paid.Contains(pay.Level), pay.Gold > 0 && player.User.level >= pay.Level));
        paid.Add(pay.Level);
        player.Add(MajorType.Gold, pay.Gold);
    }

    /// <summary>
    /// The row is looked up by the id of the run that the Calendar returns, not by the number that
    /// was asked for.
    /// </summary>
    static XElement Find(Player player, int id) => Row(player, Calendar.Get(player, id).Id) ?? throw new Refusal("活动已结束");

    static XElement? Row(Player player, int id) => player.World.Tables.List("funds").FirstOrDefault(fund => fund.Number("event") == id);

    /// <summary>
    /// A word such as "30:500" becomes level 30 and 500 gold.
    /// </summary>
    static IEnumerable<(int Level, int Gold)> Pays(XElement fund) => fund.Words("pays").Select(static pay => pay.Split(':')).Select(static pay => (int.Parse(pay[0]), int.Parse(pay[1])));
}
