namespace Sixfold;

/// <summary>One of the ways to recruit.</summary>
[ForScripts]
public sealed class ShopValue
{
    /// <summary>For recruit coins. The other way costs gold.</summary>
    public const int Ordinary = 3101;

    const int coin = 12082;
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
        !IsForGold ? new ResourceValue { bid = ResourceType.DirectBid, id = coin, num = draws }
        : draws == 1 && Letters > 0 ? new ResourceValue { bid = ResourceType.DirectBid, id = goldenCoin, num = 1 }
        : ResourceValue.Gold(draws == 1 ? gold_cost : gold_cost_ten);

    /// <summary>"招募币：5", of what pays for this way.</summary>
    internal string Owned()
    {
        var id = IsForGold ? goldenCoin : coin;
        return $"当前拥有{XmlModel.Get<XmlItemDirect>(id)?.name}：[00ff00]{Count(id)}[-]";
    }

    /// <summary>When the next hero of five stars is certain.</summary>
    internal string Promise() => !IsForGold ? "" : (next_count < 1 ? "本次招募必得[FF9900]五星武将[-]" : $"再购买[00ff00]{next_count}[-]次后，下次招募必得[FF9900]五星武将[-]") + (Config.IsShowVip ? "" : "(100%概率获得)");

    static long Letters => Count(goldenCoin);

    static long Count(int id) => ModelManager.GetModel<GlobalModel>().GetDirectByID(id)?.num ?? 0;
}
