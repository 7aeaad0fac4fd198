/*
 * Shows the hero activity with or without a surprise; Surprise changes the server's state and then
 * shares Open.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

static class HeroStage
{
    [Sample("HeroShowActivity/HeroShowActivityModule", "a surprise")]
    static void Surprise(ClientHost host)
    {
        host.Enter();
        // Brings the next surprise forward to the server's present time, before the module opens.
        host.Do(static player => player.Part<HeroShow.State>().Next = player.World.Now);
        Open(host);
    }

    [Sample("HeroShowActivity/HeroShowActivityModule", "none")]
    static void Open(ClientHost host)
    {
        host.Enter();
        host.OpenModule(ModuleName.HeroShowActivity);
        host.Run(1.5f);
    }
}
