namespace Sixfold;

/// <summary>The limited heroes, and who has recruited most.</summary>
[ForScripts]
public sealed class LimitHeroValue
{
    public List<LimitRewardValue> newHeroVO = [];
    public List<LimitGiftValue> rankGiftVO = [];
    public List<LimitRankValue> rankListVO = [];
    public int remainingTime;
    public int my_rank;
    public int my_core;

    /// <summary>Recruits before a hero of five stars is certain.</summary>
    public int next_num;

    /// <summary>Seconds until the next free recruit.</summary>
    public int free_time;
    public int gold_cost;
    public string time_str;

    /// <summary>Whom a recruit has brought.</summary>
    public int heroid;

    [NotForScripts]
    public string Promise => next_num < 1 ? "[00ffff]下次招募必得[ff6600]五星武将[-]！[-]" : $"[00ffff]再购买[00ff00]{next_num}[-]次后，下次招募必得[ff6600]五星武将[-]！[-]";

    [NotForScripts]
    public string Rank => $"[ff9a4a]排名:[-] [00ff00]{(my_core < 1 ? "未上榜" : my_rank <= 100 ? $"{my_rank}" : "100+")}[-]";

    [NotForScripts]
    public string Points => $"[ff9a4a]积分:[-] {my_core}";

    /// <summary>Whom a place of the ranking brings in the end.</summary>
    [NotForScripts]
    public string PrizeOf(int rank) => string.Join('、', rankGiftVO.Where(gift => gift.rank == rank)
        .SelectMany(static gift => gift.awardVO).Select(static hero => XmlModel.Get<XmlHero>(hero.heroid)?.name).OfType<string>());
}
