using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

static class HeroStage
{
    [Sample("HeroShowActivity/HeroShowActivityModule", "a surprise")]
    static void Surprise(ClientHost host)
    {
        host.Enter();
        host.Server.World.Do(() => host.Server.World.Players.First().Part<HeroShow.State>().Next = host.Server.World.Now);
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
