namespace Sixfold;

/// <summary>One button of a menu.</summary>
[ForScripts]
public sealed class ManageButtonValue
{
    /// <summary>What stands on it.</summary>
    public string name = "";

    /// <summary>What it does.</summary>
    public string ctype = "";
}
