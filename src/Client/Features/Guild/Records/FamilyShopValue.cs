namespace Sixfold;

/// <summary>A page of the guild's shop.</summary>
[ForScripts]
public sealed class FamilyShopValue
{
    public ListCollection shopListVO = new();
    public FamilyTeachInfoValue? teachInfo;

    /// <summary>The player's contribution.</summary>
    public int devote;

    /// <summary>Seconds until there is something new.</summary>
    public int ctime;
}
