/*
 * Carries kind, id and count between ResourceValue and scripts; ToValue goes back through
 * ResourceValue to pick the record.
 */
namespace Sixfold;

[ForScripts]
public sealed class ItemValue
{
    public int type;
    public int id;
    public long count;

    /// <summary>
    /// Drops tid and ctype, so a rune stone shown from the result has etid 0.
    /// </summary>
    [NotForScripts]
    public static ItemValue Of(ResourceValue thing) => new() { type = thing.bid, id = thing.id, count = thing.num };

    /// <summary>An owned record that shows this thing.</summary>
    [NotForScripts]
    public object ToValue() => new ResourceValue { bid = type, id = id, num = count }.ToValueByBID();
}
