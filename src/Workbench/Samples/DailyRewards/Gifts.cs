/*
 * Sets up scenes of the gift modules for levels, signing in, logins, payments, time online and
 * time away. Open enters and shows a module by name; where the page depends on earlier state, the
 * scene sets that first.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

static class Gifts
{
    [Sample("LevelGift/LevelGiftModule")]
    static void Levels(ClientHost host) => Open(host, ModuleName.LevelGift);

    [Sample("Sign/SignModule")]
    static void Days(ClientHost host)
    {
        host.Enter();
        // The sign-in page is opened through MoreActivity, which reads this to choose its page, so
        // it must be set before the module opens.
        ModelManager.GetModel<MoreActivityModel>().defaultModule = ModuleName.Sign;
        Open(host, ModuleName.MoreActivity);
    }

    [Sample("ServiceGift/ServiceGiftModule", "logins")]
    static void Logins(ClientHost host) => Open(host, ModuleName.ServiceGift);

    [Sample("ServiceGift/ServiceGiftModule", "payments")]
    static void Payments(ClientHost host)
    {
        Logins(host);
        host.Tap("Modules/ServiceGift/BtnSpecial");
        host.Run(0.5f);
    }

    [Sample("OnlineReward/OnlineRewardModule")]
    static void Staying(ClientHost host) => Open(host, ModuleName.OnlineReward);

    [Sample("DayOfflineAward/DayOfflineAwardModule")]
    static void Away(ClientHost host)
    {
        host.Enter();
        // Marks the player on the server as having returned today, before the module asks for the
        // award.
        host.Do(static player => player.Part<Absence.State>().Returned = player.World.Today);
        Open(host, ModuleName.DayOfflineAward);
    }

    static void Open(ClientHost host, string module)
    {
        host.Enter();
        host.OpenModule(module);
        host.Run(1);
    }
}
