namespace Sixfold;

/// <summary>Whom the player can fight in a race.</summary>
[ForScripts]
public sealed class OpenEnterArenaListValue
{
    public ActionResult? actionResult;
    public OpenEnterArenaValue selfinfo = new();
    public List<OpenEnterArenaValue> arenalistvo = [];
    public OpenEnterOtherValue otherinfo = new();
}
