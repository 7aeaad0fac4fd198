/*
 * Plain data serialised with protobuf-net, where the member numbers, not the names, identify the
 * fields in the bytes, so a number must stay with its field. Text fields are null until filled.
 */
using ProtoBuf;

namespace Sixfold;

/// <summary>The login record of the present entry.</summary>
[ProtoContract]
[ForScripts]
public sealed class UdidValue
{
    [ProtoMember(1)] public string type;
    [ProtoMember(2)] public int status;
    [ProtoMember(3)] public int server_id;
    [ProtoMember(4)] public int user_id;
    [ProtoMember(5)] public string user_name;
    [ProtoMember(6)] public string p_name;
    [ProtoMember(7)] public string p_uid;
    [ProtoMember(8)] public int p_status;
    [ProtoMember(9)] public int is_ios_version;
    [ProtoMember(10)] public int is_ios_update;
    [ProtoMember(11)] public string is_ios_url;
    [ProtoMember(12)] public string check_key;
}
