/*
 * Ties a star number to its rewards, as an entry of BattleHellRewardValue.
 */
using ProtoBuf;

namespace Sixfold;

[ProtoContract]
[ForScripts]
public sealed class BattleHellRewardInfoValue
{
    [ProtoMember(1)] public int star;
    [ProtoMember(2)] public ResourceValue[]? reward;
}
