namespace Sixfold;

/// <summary>How the payload of a reply is written; every other number is an unpacked message.</summary>
public enum PayloadType
{
    Object,
    PackedObject,
    Bytes,
    PackedMessage,
    MoreBytes,
}
