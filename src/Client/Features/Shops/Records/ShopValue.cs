namespace Sixfold;

/// <summary>One of the ways to recruit.</summary>
[ForScripts]
public sealed class ShopValue
{
    /// <summary>For recruit coins. The other way costs gold.</summary>
    public const int Ordinary = 3101;

    /// <summary>The item that pays for it.</summary>
    internal const int Coin = 12082;

    const int goldenCoin = 12130;

    public int shopid;

    /// <summary>Seconds until it costs nothing once.</summary>
    public int downtime;
    public int cur_num;
    public int gold_cost;
    public int gold_cost_ten;
    public int dis;
    public int has;

    /// <summary>Draws until a hero of five stars is certain; below 1 the next one is.</summary>
    public int next_count;

    internal bool IsForGold => gold_cost > 0 || gold_cost_ten > 0;

    /// <summary>What the given number of draws costs, 1 or 10. A golden letter stands in for the gold of one.</summary>
    internal ResourceValue Price(int draws) =>
        !IsForGold ? new ResourceValue { bid = ResourceType.DirectBid, id = Coin, num = draws }
        : draws == 1 && Letters > 0 ? new ResourceValue { bid = ResourceType.DirectBid, id = goldenCoin, num = 1 }
        : ResourceValue.Gold(draws == 1 ? gold_cost : gold_cost_ten);

    /// <summary>"消耗: 招募币x1", for the player who pays with a thing.</summary>
    internal string? Cost(int draws) =>
        Price(draws) is { bid: ResourceType.DirectBid } price && XmlModel.Get<XmlItemDirect>(price.id) is { } thing ? $"消耗: {IconCode.OfItem(thing.id)} {CostText.Colour(CostText.CanPay(price))}{thing.name}x{draws}[-]" : null;

    /// <summary>What comes with so many heroes; in newer editions each hero for gold brings something more.</summary>
    internal ResourceValue? Gift(int heroes) => IsForGold && Config.NewHeroShop ? XmlModel.Get<XmlHerosShop>(shopid)?.Gift(heroes) : null;

    /// <summary>How many he has of it.</summary>
    internal long Owned => Count(IsForGold ? goldenCoin : Coin);

    /// <summary>Newer editions sell something that comes with heroes.</summary>
    internal string Verb => IsForGold && Config.NewHeroShop ? "购买" : "招募";

    /// <summary>When the next hero of five stars is certain.</summary>
    /// <param name="certain">What it says when he is.</param>
    internal string Promise(string certain, string verb) => !IsForGold ? ""
        : (next_count < 1 ? certain : $"再购买[00ff00]{next_count}[-]次后，\n下次{verb}") + $"必得[FF9900]五星武将[-]{Certainty}";

    /// <summary>Some editions have to name the odds.</summary>
    internal static string Certainty => Config.IsShowVip ? "" : "(100%概率获得)";

    static long Letters => Count(goldenCoin);

    static long Count(int id) => ModelManager.GetModel<GlobalModel>().GetDirectByID(id)?.num ?? 0;
}
