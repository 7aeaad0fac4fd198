using System.Globalization;

namespace Sixfold;

/// <summary>Somebody on the arena's ladder.</summary>
[ForScripts]
public sealed class ArenaDefianterInfoValue
{
    public int userid;
    public int user_level;
    public int order_num;
    public int order_level;
    public string nickname = "";
    public int score;
    public int medal;
    public string defeated = "";

    /// <summary>The lord and the five who stand with him, with commas between them.</summary>
    public string hero = "";

    /// <summary>What the rank brings every evening.</summary>
    public List<ResourceValue> reward = [];
    public string rewards_level = "";
    public string family_name = "";

    /// <summary>The badge that the guild has won in the wars.</summary>
    public string huid = "";
    public long btscore;
    public int image;

    /// <summary>All that lists have in common.</summary>
    public void Copy(ArenaDefianterInfoValue other)
    {
        (userid, user_level, order_num, order_level, nickname) = (other.userid, other.user_level, other.order_num, other.order_level, other.nickname);
        (score, medal, defeated, hero) = (other.score, other.medal, other.defeated, other.hero);
        (reward, rewards_level, family_name) = (other.reward, other.rewards_level, other.family_name);
    }

    internal string DailyReward(int resource) => StringHelper.Short(ResourceValue.SumOf(reward, resource));

    /// <summary>The lord first. Who isn't known to the tables is left out.</summary>
    internal List<int> Heroes =>
        [.. hero.Split(',').Select(static id => int.TryParse(id, CultureInfo.InvariantCulture, out var number) ? number : 0).Where(static id => XmlModel.Get<XmlHero>(id) is not null)];
}
