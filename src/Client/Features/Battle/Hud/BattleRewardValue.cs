namespace Sixfold;

/// <summary>How a fight went and what it brought, for the counters and the finish screens.</summary>
[ForScripts]
public sealed class BattleRewardValue
{
    public BattleType type;
    public string leftName;
    public string rightName;
    public long leftAbility;
    public long rightAbility;

    /// <summary>Who strikes first.</summary>
    public string firstName;
    public string leftServerid;
    public string rightServerid;
    public ResourceValue? leftReward;
    public ResourceValue? rightReward;
    public string enemyID;
    public string node;
    public int difficulty;
    public int silver;
    public long exp;
    public int soul;
    public int fragment;
    public int prestige;
    public long damage;
    public BattleResult result;
    public List<ResourceValue>? rewards;
    public List<ResourceValue>? otherRewards;

    /// <summary>Experience is summed up, things are listed.</summary>
    public void AddReward(ResourceValue? reward)
    {
        if (reward?.ctype == "exp")
            exp += reward.num;
        else if (reward is { id: not 0 })
            (rewards ??= []).Add(reward);
    }

    public void AddReward(ResourceValue[]? more)
    {
        foreach (var reward in more ?? [])
            AddReward(reward);
    }

    public ResourceValue? GetRewrd(int id) => rewards?.Find(reward => reward.id == id);
}
