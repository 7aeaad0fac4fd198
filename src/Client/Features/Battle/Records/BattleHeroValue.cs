/*
 * Carries one entry of BattleFightValue.herolist; the member numbers are the wire format.
 */
using ProtoBuf;

namespace Sixfold;

[ProtoContract]
[ForScripts]
public sealed class BattleHeroValue
{
    [ProtoMember(1)] public int hero_id;
    [ProtoMember(2)] public int status;
    [ProtoMember(3)] public int pos;
}
