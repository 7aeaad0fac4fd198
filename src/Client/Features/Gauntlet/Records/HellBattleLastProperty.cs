namespace Sixfold;

/// <summary>What yesterday's run is worth today.</summary>
[ForScripts]
public sealed class HellBattleLastProperty
{
    public int total_star;
    public string add_percent = "0";
}
