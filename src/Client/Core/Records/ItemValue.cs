namespace Sixfold;

[ForScripts]
public sealed class ItemValue
{
    public int type;
    public int id;
    public long count;
}
