/*
 * Climbs the ladder of fate one ball at a time. Wheel opens the module and waits for its data,
 * which Light needs; Risen repeats Light for as long as the main hero's qua is 4.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>The ladder of fate, as far as the chosen player has come.</summary>
static class FateWheel
{
    const string Balls = "Modules/Fate/FatePanel/FateMain/FateBall";

    static FateModel Model => ModelManager.GetModel<FateModel>();

    [Sample("Fate/FateModule")]
    static void Wheel(ClientHost host)
    {
        host.OpenModule(ModuleName.Fate);
        host.RunUntil(() => Model.fateValue is not null);
        host.Run(0.5f);
    }

    [Sample("Fate/FateModule", "a star is lit")]
    static void Lit(ClientHost host)
    {
        Wheel(host);
        Light(host);
        host.Run(0.4f);
    }

    [Sample("Fate/FateModule", "the lord rises")]
    static void Risen(ClientHost host)
    {
        Wheel(host);
        while (ModelManager.GetModel<GlobalModel>().GetMainHero()!.qua == 4)
        {
            Light(host);
            host.Run(2);
        }

        host.Run(3);
    }

    static void Light(ClientHost host)
    {
        // The level is noted before the tap, both to find the ball and to see the change. At level
        // 7 the ball with fate_level 7 is tapped, and the wait ends once the model says 8.
        var level = Model.fateValue!.fate_level;
        host.Tap(host.Find(Balls).Children.First(ball => ball.Get<UIFateBallItemRenderer>()!.XmlFate?.fate_level == level));
        host.RunUntil(() => Model.fateValue!.fate_level > level);
    }
}
