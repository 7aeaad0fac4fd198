namespace Sixfold.Tests.Docs;

[OnTemplate("Sample/HarvestRow")]
public sealed class HarvestRow : RewardRow
{
    protected override void CommitData() => Show($"收成{mData}担", RewardCells.ByKind(ResourceValue.ParseAll("6,12020,2|9,99901,20000")), state: 1, "5/10");
}
