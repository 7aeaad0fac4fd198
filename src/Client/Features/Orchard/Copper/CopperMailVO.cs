namespace Sixfold;

/// <summary>A report of who came for a place, and how that ended.</summary>
[ForScripts]
public sealed class CopperMailVO
{
    public string text = "";
    public string mtitle = "";

    /// <summary>Shows the fight; empty without one.</summary>
    public string battle_key = "";

    /// <summary>When, in words.</summary>
    public string time_str = "";

    /// <summary>Not sent: 1 for the last row, which asks for more.</summary>
    public int moreType;
}
