namespace Sixfold;

[ForScripts]
public sealed class FubenEliteListVO
{
    public int elite_id;
    public int is_open;

    /// <summary>1 when it is shown as a place where something can be found.</summary>
    public int search;
}
