namespace Sixfold;

/// <summary>People by what they have won in the dojos.</summary>
[ForScripts]
public sealed class WarPeopleValue
{
    public ActionResult? actionResult;
    public List<RankUserAllValue> info = [];
}
