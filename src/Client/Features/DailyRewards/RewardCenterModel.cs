namespace Sixfold;

[ForScripts]
public sealed class RewardCenterModel : Model
{
    /// <summary>The list is out of date.</summary>
    public bool invalidate;
}
