/*
 * Sells fixed goods at a fixed price, and at 0 left refuses as sold out.
 */
namespace Sixfold.Tests.Docs;

[OnTemplate("Sample/StallRow")]
public sealed class StallRow : SaleRow<int>
{
    protected override void Show(int left) => Show(ResourceValue.ParseAll("6,12020,5")[0], ResourceValue.ParseAll("9,99902,50")[0], $"今日剩余 {left} 次", refusal: left == 0 ? ButtonState.SoldOut : null);
}
