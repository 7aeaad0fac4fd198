namespace Sixfold;

/// <summary>A gift for a number of victories on one day.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyWinRewardItemRender")]
public sealed class UIWarFamilyWinRewardItemRender : RewardRow<WarFamilyWinRewardItemValue>
{
    protected override void Show(WarFamilyWinRewardItemValue row)
    {
        var gift = row.info;
        Show($"胜场达到{gift.id}次", RewardCells.ByNumber(ResourceValue.ParseAll(gift.reward)), row.status, $"胜场: {(row.winNum < gift.id ? "[ff5040]" : "[60e070]")}{row.winNum} / {gift.id}");
    }
}
