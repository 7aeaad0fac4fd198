/*
 * Takes the cup game through three states, each continuing the last: Table opens it, Running taps
 * start and stops shortly after, and After lets the same round run on.
 */
namespace Sixfold.Workbench.Samples;

static class Cups
{
    [Sample("CupPlay/CupPlayModule", "before")]
    static void Table(ClientHost host)
    {
        host.Enter();
        CupPlayController.Show();
        host.Run(1);
    }

    [Sample("CupPlay/CupPlayModule", "running")]
    static void Running(ClientHost host)
    {
        Table(host);
        host.Tap("CupPlayModule(Clone)/Background/Canvas/BtnStart");
        host.Run(0.3f);
    }

    [Sample("CupPlay/CupPlayModule", "after")]
    static void After(ClientHost host)
    {
        Running(host);
        host.Run(3);
    }
}
