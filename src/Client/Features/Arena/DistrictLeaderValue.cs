namespace Sixfold;

[ForScripts]
public sealed class DistrictLeaderValue
{
    /// <summary>Nobody while its cuid is 0.</summary>
    public CandinfoValue? leader;
}
