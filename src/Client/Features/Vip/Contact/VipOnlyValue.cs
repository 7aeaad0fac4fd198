namespace Sixfold;

/// <summary>Who looks after the best customers.</summary>
[ForScripts]
public sealed class VipOnlyValue
{
    public string id = "";
    public string appid = "";

    /// <summary>What must have been paid in all before the name is told, in money.</summary>
    public string money = "";
    public string content = "";

    /// <summary>The name.</summary>
    public string wx = "";
    public string message = "";

    /// <summary>Picture of the person.</summary>
    public string imageid = "";
}
