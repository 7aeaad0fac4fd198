/*
 * Shows its tons beside sample rewards and progress that are always the same.
 */
namespace Sixfold.Tests.Docs;

[OnTemplate("Sample/HarvestRow")]
public sealed class HarvestRow : RewardRow<int>
{
    protected override void Show(int tons) => Show($"收成{tons}担", RewardCells.ByKind(ResourceValue.ParseAll("6,12020,2|9,99901,20000")), state: 1, "5/10");
}
