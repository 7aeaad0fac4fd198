using System.Globalization;

namespace Sixfold;

/// <summary>One pass of the gauntlet. Texts with "|" between their parts have one for each difficulty, the easiest first.</summary>
[ForScripts]
public sealed class XmlHellArmy : IXmlRecord
{
    /// <summary>Of the first pass; the others follow without gaps.</summary>
    public const int First = 252501;

    const string bonuses = "1";
    const string settlement = "2";

    public int id;

    /// <summary>Whose face waits there.</summary>
    public string hell_head;

    /// <summary>Each "name,stars".</summary>
    public string[] hell_difficulty_ = new string[3];

    public int boss_ID;

    /// <summary>1 where bonuses can be bought afterwards, 2 where the stars are paid for, both, or 0.</summary>
    public string hell_level;

    /// <summary>Silver for clearing it.</summary>
    public int worth_coin;

    /// <summary>Each "difficulty-kind,id,count"; empty where there is nothing besides silver.</summary>
    public string level_reward;

    public string reward_info;
    public string power_num;

    /// <summary>From which VIP level on one can skip ahead from here.</summary>
    public int need_vip;

    [NotForScripts] public int Floor => id - First + 1;

    [NotForScripts] public bool IsBonusFloor => hell_level.Split(',').Contains(bonuses);

    [NotForScripts] public bool IsRewardFloor => hell_level.Split(',').Contains(settlement);

    [NotForScripts] public string NameOf(int difficulty) => hell_difficulty_[difficulty - 1].Split(',')[0];

    [NotForScripts] public int StarsOf(int difficulty) => int.Parse(hell_difficulty_[difficulty - 1].Split(',')[1], CultureInfo.InvariantCulture);

    [NotForScripts] public long PowerOf(int difficulty) => long.Parse(power_num.Split('|')[difficulty - 1], CultureInfo.InvariantCulture);

    /// <summary>"kind,id,count", or empty.</summary>
    [NotForScripts] public string RewardOf(int difficulty) => level_reward.Split('|').ElementAtOrDefault(difficulty - 1)?.Split('-') is [_, var reward] ? reward : "";
}
