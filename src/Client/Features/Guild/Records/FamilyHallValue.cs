namespace Sixfold;

/// <summary>What can be given in the hall today.</summary>
[ForScripts]
public sealed class FamilyHallValue
{
    public List<BuildInfoValue> buildInfo = [];

    /// <summary>What others have given, each with a "desc".</summary>
    public object?[] historyInfo = [];

    /// <summary>1 when the player has given today.</summary>
    public int status;
    public FamilyTeachInfoValue? teachInfo;
}
