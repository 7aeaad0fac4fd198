/*
 * Fills its list with three fixed tiers, hands Ask to the page's countdown, and names a tapped
 * tier.
 */
namespace Sixfold.Tests.Docs;

[OnTemplate("Sample/HarvestPage")]
public sealed class HarvestPage : EventController
{
    protected override void Hear() => mPage.About = "收成越多，礼物越多。";

    protected override void Ask()
    {
        mPage.Begin(3600, Ask);
        Fill([1, 2, 3]);
    }

    protected override void OnRow(string type, object? gift) => LabelAlert.Show($"领取第{gift}档");
}
