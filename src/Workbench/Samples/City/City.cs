/*
 * Sets up scenes of the city module, its power alert and its invitation list. Town enters, shows
 * the module and lets it run; More, Dragged and Invitations build on that state before they send
 * input or server messages.
 */
namespace Sixfold.Workbench.Samples;

static class City
{
    [Sample("City/CityModule", "plain")]
    static void Town(ClientHost host)
    {
        host.Enter();
        ModuleManager.Show(ModuleName.City);
        host.Run(1);
    }

    [Sample("City/CityModule", "more")]
    static void More(ClientHost host)
    {
        Town(host);
        host.Tap("City/AnchorBottom/SubNavigations/More/Other");
        host.Run(0.5f);
    }

    [Sample("City/CityModule", "dragged")]
    static void Dragged(ClientHost host)
    {
        Town(host);
        host.Drag("City/PocketCity", -200, 0);
        host.Run(1);
    }

    [Sample("City/CityGetPowerAlert", "gain")]
    static void Gain(ClientHost host) => CityGetPowerAlert.Show(12340);

    [Sample("City/CityGetPowerAlert", "loss")]
    static void Loss(ClientHost host) => CityGetPowerAlert.Show(-1520);

    [Sample("City/CityInvitePopup")]
    static void Invitations(ClientHost host)
    {
        Town(host);
        // Index() counts from 0, so the six names get user ids 900001 to 900006, wealth ids 1 to 6
        // and teams t0 to t5.
        foreach (var (place, name) in new[] { "阿梨不吃梨", "老王修灯", "[00ff00]半盏茶", "铁锅炖自己", "云深不知处", "北岸" }.Index())
            host.Do(player => player.Push(100, 120, new { user_id = 900001 + place, nickname = name, wealth_id = place + 1, team_id = $"t{place}" }));
        // Gives the pushed invitations time to arrive before the button that lists them is tapped.
        host.Run(0.5f);
        host.Tap("City/AnchorBottom/InviteButton");
    }
}
