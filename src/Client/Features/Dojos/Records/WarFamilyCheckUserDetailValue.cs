namespace Sixfold;

/// <summary>An opponent, and in the status the points that he has.</summary>
[ForScripts]
public sealed class WarFamilyCheckUserDetailValue
{
    public ActionResult? actionResult;
    public HeroInfoValue heroInfo = new();
}
