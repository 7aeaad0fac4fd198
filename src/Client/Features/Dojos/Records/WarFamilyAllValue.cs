namespace Sixfold;

/// <summary>The best guilds of all dojos.</summary>
[ForScripts]
public sealed class WarFamilyAllValue
{
    public ActionResult? actionResult;
    public List<RankFamilyAllValue> info = [];
}
