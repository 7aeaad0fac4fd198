namespace Sixfold;

[ForScripts]
public sealed class ItemValue
{
    public int type;
    public int id;
    public long count;

    [NotForScripts]
    public static ItemValue Of(ResourceValue thing) => new() { type = thing.bid, id = thing.id, count = thing.num };
}
