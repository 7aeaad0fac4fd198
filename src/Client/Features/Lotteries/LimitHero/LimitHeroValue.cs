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

    /// <summary>Whom the best places of the ranking bring in the end.</summary>
    [NotForScripts]
    public string Prizes => string.Join("   ", rankGiftVO.Select(static gift =>
        $"第{gift.rank}名 [ffd502]{string.Join('、', gift.awardVO.Select(static hero => XmlModel.Get<XmlHero>(hero.heroid)?.name).OfType<string>())}[-]"));

    [NotForScripts]
    public string Standing => $"排名 [00ff00]{(my_core < 1 ? "未上榜" : my_rank <= 100 ? $"{my_rank}" : "100+")}[-]   积分 [ffd502]{my_core}[-]";
}
