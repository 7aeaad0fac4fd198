namespace Sixfold;

/// <summary>What is left of a day in the races.</summary>
[ForScripts]
public sealed class OpenEnterOtherValue
{
    /// <summary>Refreshes.</summary>
    public int flash_num;
    public int fight_num;
    public int buy_flash_num;
    public int buy_fight_num;
    public int win_num;
}
