namespace Sixfold.Tests.Docs;

[OnTemplate("Sample/StallRow")]
public sealed class StallRow : SaleRow
{
    protected override void CommitData() => Show(ResourceValue.ParseAll("6,12020,5")[0], ResourceValue.ParseAll("9,99902,50")[0], $"今日剩余 {mData} 次", refusal: mData is 0 ? ButtonState.SoldOut : null);
}
