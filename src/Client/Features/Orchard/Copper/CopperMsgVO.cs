namespace Sixfold;

/// <summary>Who has taken which place.</summary>
[ForScripts]
public sealed class CopperMsgVO
{
    public string message = "";

    /// <summary>When, in words.</summary>
    public string time_str = "";
}
