namespace Sixfold;

/// <summary>A bracket of sixteen.</summary>
[ForScripts]
public sealed class OpenTopFightWedndayRetValue
{
    /// <summary>By round, as far as it is known who meets whom.</summary>
    public List<TopFightWedndayRetVO> listvo = [];

    /// <summary>The group whose bracket it is.</summary>
    public int gid;
}
