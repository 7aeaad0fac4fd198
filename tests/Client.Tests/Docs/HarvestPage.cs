namespace Sixfold.Tests.Docs;

[OnTemplate("Sample/HarvestPage")]
public sealed class HarvestPage : Controller
{
    [Child] EventPage page;

    protected override void OnStart()
    {
        page.About = "收成越多，礼物越多。";
        page.Handler = (_, gift) => LabelAlert.Show($"领取第{gift}档");
        page.Begin(3600, AskAgain);
        page.Fill(new ListCollection(new[] { 1, 2, 3 }));
    }

    void AskAgain() => page.Begin(3600, AskAgain);
}
