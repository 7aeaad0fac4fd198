namespace Sixfold;

/// <summary>The byte that stands before every value.</summary>
public enum AMF3TypeCode : byte
{
    Undefined,
    Null,
    BooleanFalse,
    BooleanTrue,
    Integer,
    Number,
    String,
    Xml2,
    DateTime,
    Array,
    Object,
    Xml,
    ByteArray,
}
