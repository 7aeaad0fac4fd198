namespace Sixfold;

/// <summary>What can be snatched now.</summary>
[ForScripts]
public sealed class SnatchTreasureValue
{
    public List<SnatchTreasureItemValue> fragment = [];

    /// <summary>Seconds for which nobody may take anything from the player.</summary>
    public int times;

    /// <summary>Truce tablets that he owns.</summary>
    public int num;

    /// <summary>1 when he may fight for all pieces at one click.</summary>
    public int quick;
}
