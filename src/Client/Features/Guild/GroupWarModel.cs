namespace Sixfold;

[ForScripts]
public sealed class GroupWarModel : Model
{
    /// <summary>1 opens the siege war with its finals.</summary>
    public static int OPEN_TYPE;
}
