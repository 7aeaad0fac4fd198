namespace Sixfold;

/// <summary>The present banner and what another one costs.</summary>
[ForScripts]
public sealed class ArmyPatternInitValue
{
    public ActionResult? actionResult;
    public string pattern = "";
    public int can_build;
    public ResourceValue spend_list = new();
}
