using ProtoBuf;

namespace Sixfold;

/// <summary>What the stars of a gauntlet stage bring.</summary>
[ProtoContract]
[ForScripts]
public sealed class BattleHellRewardValue
{
    [ProtoMember(1)] public int section_star;
    [ProtoMember(2)] public BattleHellRewardInfoValue[]? reward;
}
