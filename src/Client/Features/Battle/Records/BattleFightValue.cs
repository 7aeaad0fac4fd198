using ProtoBuf;

namespace Sixfold;

/// <summary>The whole answer to a request for a fight: its record, and what it brought.</summary>
[ProtoContract]
[ForScripts]
public sealed class BattleFightValue
{
    [ProtoMember(1)] public ActionResult? actionResult;
    [ProtoMember(2)] public BattleInfoValue? battleInfo;
    [ProtoMember(3)] public string battle_key;
    [ProtoMember(4)] public ResourceValue[]? rewardInfo;
    [ProtoMember(5)] public ResourceValue[]? spoils;
    [ProtoMember(6)] public string battle_type;

    /// <summary>1 when the player has won a boss fight on the road.</summary>
    [ProtoMember(7)] public int win;

    [ProtoMember(8)] public int quick;
    [ProtoMember(9)] public BattleHeroValue[]? herolist;
    [ProtoMember(10)] public int cur;

    /// <summary>Damage dealt.</summary>
    [ProtoMember(11)] public long kill_hp;

    [ProtoMember(12)] public int get_prestige;
    [ProtoMember(13)] public int silver;
    [ProtoMember(14)] public int getexp;
    [ProtoMember(15)] public int get_frag;
    [ProtoMember(16)] public int hero_soul;
    [ProtoMember(17)] public ResourceValue[]? luckyinfo;
    [ProtoMember(18)] public BattleHellRewardValue? hellreward;
}
