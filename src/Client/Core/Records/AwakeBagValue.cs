/*
 * Holds one awakening item; when ResourceValue builds it to show a reward, only item_id and num
 * are set.
 */
namespace Sixfold;

/// <summary>One awakening item.</summary>
[ForScripts]
public sealed class AwakeBagValue
{
    public int etid;
    public int bid;
    public string ctype;
    public int item_id;
    public long num;
    public int major_type;
    public int place;
    public int equip;
    public int isShow;
}
