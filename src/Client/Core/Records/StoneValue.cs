/*
 * Holds a rune stone's state, copies it and compares it for display. Copy sends property_add and
 * the three arrays through CopyAll, which makes a new record for each one present, so raising an
 * attribute of one stone leaves the other's alone. Equals goes by level, suit and wash_add, and
 * takes a null wash_add for an empty one.
 */
using ProtoBuf;

namespace Sixfold;

/// <summary>One rune stone; <see cref="suit"/> is the slot of the hero it is set in, 0 in the bag.</summary>
[ProtoContract]
[ForScripts]
public sealed class StoneValue
{
    [ProtoMember(1)] public int etid;
    [ProtoMember(2)] public int item_id;
    [ProtoMember(3)] public int major_type;
    [ProtoMember(4)] public long num;
    [ProtoMember(5)] public int level;
    [ProtoMember(6)] public int suit;
    [ProtoMember(7)] public StoneAttributeValue? property_add;
    [ProtoMember(8)] public StoneAttributeValue?[]? wash_add;
    [ProtoMember(9)] public int is_can;
    [ProtoMember(10)] public int exp;
    [ProtoMember(11)] public int quality;
    [ProtoMember(12)] public StoneWashValue?[]? stone_wash_data;
    [ProtoMember(13)] public StoneAddWashValue?[]? stone_add_data;
    public bool isSelect;
    public int color;
    public int minorType;

    /// <summary>Takes over another stone with new attribute records of its own.</summary>
    public void Copy(StoneValue other)
    {
        etid = other.etid;
        item_id = other.item_id;
        major_type = other.major_type;
        level = other.level;
        num = other.num;
        suit = other.suit;
        exp = other.exp;
        quality = other.quality;
        // A null array arrives here as an empty one, while null entries keep their positions.
        wash_add = CopyAll(other.wash_add, static (to, from) => to.Copy(from));
        stone_add_data = CopyAll(other.stone_add_data, static (to, from) => to.Copy(from));
        stone_wash_data = CopyAll(other.stone_wash_data, static (to, from) => to.Copy(from));
        // Wrapped in an array of one to share the null handling of CopyAll; the result has the
        // same length, so [0] exists.
        property_add = CopyAll([other.property_add], static (to, from) => to.Copy(from))[0];
    }

    /// <summary>
    /// The copy delegate is passed in because the record types share no interface for Copy; new()
    /// supplies the blank record that it fills.
    /// </summary>
    static T?[] CopyAll<T>(T?[]? source, Action<T, T> copy) where T : class, new() => Array.ConvertAll(source ?? [], from =>
    {
        if (from is null)
            return null;
        var to = new T();
        copy(to, from);
        return to;
    });

    /// <summary>Whether both show the same: level, place and washed attributes. Lists still tell such stones apart.</summary>
    public bool Equals(StoneValue? other) => other is not null && level == other.level && suit == other.suit
        && (wash_add ?? []).AsSpan().SequenceEqual(other.wash_add, SameAttribute.Instance);

    /// <summary>
    /// Compares value as text, so "1" and "1.0" differ, and leaves change out. Null equals only
    /// null: a blank record has type 0 and cu 1, not null.
    /// </summary>
    sealed class SameAttribute : IEqualityComparer<StoneAttributeValue?>
    {
        public static readonly SameAttribute Instance = new();

        public bool Equals(StoneAttributeValue? left, StoneAttributeValue? right) =>
            (left?.type, left?.value, left?.cu) == (right?.type, right?.value, right?.cu);

        /// <summary>
        /// A constant keeps the rule that equal records have equal hashes; SequenceEqual calls
        /// Equals alone.
        /// </summary>
        public int GetHashCode(StoneAttributeValue? attribute) => 0;
    }
}
