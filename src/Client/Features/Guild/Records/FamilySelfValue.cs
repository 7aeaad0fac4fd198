namespace Sixfold;

/// <summary>The player's guild with its buildings, and his part in it.</summary>
[ForScripts]
public sealed class FamilySelfValue
{
    public FamilyInfoValue familyInfo = new();
    public List<FamilyTeachInfoValue> teachInfo = [];

    /// <summary>What the player has left of his contribution.</summary>
    public int pcon;

    /// <summary>1 when he has worshipped today.</summary>
    public int temple;
    public int dball;
    public int dragon;
}
