using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>What the carnival and the festival have in common: seven days, and on each of them gifts, tasks and something at half price.</summary>
/// <param name="begin">The first of the days.</param>
/// <param name="list">Its days in tables/lists.</param>
sealed class Feast(Player player, FeastClaims claims, DateOnly begin, string list, IEnumerable<XmlLoginGift> gifts, IEnumerable<XmlTarget> targets, IEnumerable<XmlSell> sales)
{
    public const int Days = 7;

    /// <summary>Of those who may buy something in time.</summary>
    const double Buying = 0.8;

    /// <summary>From 1 on; later ones are for claims only.</summary>
    public int Day => player.World.Today.DayNumber - begin.DayNumber + 1;

    bool IsOver => Day > Days;

    /// <summary>Tables write # for the feast's own currency.</summary>
    public int Currency { get; init; }

    /// <summary>Clients turn them round.</summary>
    public IEnumerable<object> Gifts(int day) => GiftsOf(day).Where(IsForPlayer).Reverse().Select(gift => new { id = gift.day_id, num = Recharged, finish = StateOf(gift), over = IsOver ? 1 : 0 });

    public IEnumerable<object> Tasks(int day, int tasks) => TasksOf(day, tasks).Select(task => new { id = task.ac_id_a, num = Done(task), finish = StateOf(task), over = IsOver && Progress.IsDeed(GoalOf(task)) ? 1 : 0 });

    public IEnumerable<object> Sales(int day) => sales.Where(sale => sale.sell_id == day).Select(sale => new { id = sale.sell_id, num = Sold(sale), finish = Claim.Of(claims.Sales.Contains(sale.sell_id), CanBuy(sale)) });

    public void TakeGift(int id)
    {
        var gift = gifts.FirstOrDefault(gift => gift.day_id == id) ?? throw new Refusal("没有这个奖励");
        Claim.Check(StateOf(gift));
        claims.Gifts.Add(id);
        player.Add(RewardOf(gift));
    }

    public void TakeTask(int id)
    {
        var task = targets.FirstOrDefault(task => task.ac_id_a == id) ?? throw new Refusal("没有这个奖励");
        Claim.Check(StateOf(task));
        claims.Tasks.Add(id);
        player.Add(Name(task.reach_ac_rewards));
    }

    public void Buy(int id)
    {
        var sale = sales.FirstOrDefault(sale => sale.sell_id == id) ?? throw new Refusal("没有这个商品");
        if (!CanBuy(sale))
            throw new Refusal(claims.Sales.Contains(id) ? "已经买过了" : "现在不能购买");
        claims.Sales.Add(id);
        player.Pay(MajorType.Gold, sale.half_price);
        player.Add(sale.sell_rewards);
    }

    public bool HasGift(int day) => GiftsOf(day).Any(gift => StateOf(gift) == Claim.Ready);

    public bool HasTask(int day, int tasks) => TasksOf(day, tasks).Any(task => StateOf(task) == Claim.Ready);

    /// <summary>All that is ready and was not claimed.</summary>
    public IEnumerable<string> Unclaimed() =>
        gifts.Where(gift => StateOf(gift) == Claim.Ready).Select(RewardOf).Concat(targets.Where(task => StateOf(task) == Claim.Ready).Select(task => Name(task.reach_ac_rewards)));

    /// <summary>With the currency in place of its sign.</summary>
    public string Name(string things) => things.Replace("#", $"{Currency}");

    long Recharged => Ledger.Recharged(player, begin, begin.AddDays(Days - 1));

    IEnumerable<XmlLoginGift> GiftsOf(int day) => gifts.Where(gift => gift.day_id / 10 == day);

    IEnumerable<XmlTarget> TasksOf(int day, int tasks) => targets.Where(task => task.ac_id_a / 100 == day && task.ac_id_a / 10 % 10 == tasks);

    string RewardOf(XmlLoginGift gift) => Name(gift.total_recharge > 0 ? gift.recharge_rewards : gift.up_rewards);

    int StateOf(XmlLoginGift gift) => Claim.Of(claims.Gifts.Contains(gift.day_id), Has(gift) && Recharged >= gift.total_recharge);

    /// <summary>Its day has come, and the player since then: an absent one isn't thanked for coming.</summary>
    bool Has(XmlLoginGift gift) => gift.day_id / 10 <= Day && IsForPlayer(gift) && (gift.total_recharge > 0 || DayOf(gift) <= player.Part<NewDay.State>().Day);

    /// <summary>Nobody is thanked for coming before he was there.</summary>
    bool IsForPlayer(XmlLoginGift gift) => gift.total_recharge > 0 || DayOf(gift) >= player.FirstDay;

    DateOnly DayOf(XmlLoginGift gift) => begin.AddDays(gift.day_id / 10 - 1);

    int StateOf(XmlTarget task) => Claim.Of(claims.Tasks.Contains(task.ac_id_a), task.ac_id_a / 100 <= Day && Done(task) >= task.reach_times);

    long Done(XmlTarget task) => Progress.Since(player, GoalOf(task), begin, begin.AddDays(Days - 1));

    string GoalOf(XmlTarget task) => player.World.Tables.List(list).Elements("tasks")
        .FirstOrDefault(tasks => tasks.Number("day") == task.ac_id_a / 100 && tasks.Number("list") == task.ac_id_a / 10 % 10)?.Text("goal") ?? "";

    bool CanBuy(XmlSell sale) => sale.sell_id <= Day && !IsOver && !claims.Sales.Contains(sale.sell_id) && Sold(sale) < sale.sell_sum;

    /// <summary>People in town like to save, too.</summary>
    long Sold(XmlSell sale)
    {
        var passed = Math.Clamp((Day - sale.sell_id + 1 - player.World.UntilEndOf(player.World.Today) / 86_400.0) / (Days + 1 - sale.sell_id), 0, 1);
        return Crowd.Joined(player.World, begin.DayNumber * 10 + sale.sell_id, passed, Buying).Count() + (claims.Sales.Contains(sale.sell_id) ? 1 : 0);
    }
}
