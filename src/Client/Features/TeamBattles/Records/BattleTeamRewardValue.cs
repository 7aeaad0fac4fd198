namespace Sixfold;

/// <summary>How a team battle went and what it brought.</summary>
[ForScripts]
public sealed class BattleTeamRewardValue
{
    public BattleResult result;
    public List<ResourceValue> rewards = [];
    public long exp;
    public int silver;
    public int soul;

    /// <summary>Seven resources that have a popup of their own.</summary>
    [NotForScripts]
    public static bool IsPearl(ResourceValue reward) => reward is { bid: ResourceType.ResourceBid, id: >= 99913 and <= 99919 };

    public void AddReward(ResourceValue? reward)
    {
        if (reward is null or { id: 0 })
            return;
        if (reward.ctype == "exp")
            exp += reward.num;
        else if (!IsPearl(reward))
            rewards.Add(reward);
    }

    public void AddReward(ResourceValue[]? more)
    {
        foreach (var reward in more ?? [])
            AddReward(reward);
    }

    public ResourceValue? GetRewrd(int id) => rewards.Find(reward => reward.id == id);
}
