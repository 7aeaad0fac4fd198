/*
 * Walks through the screens of the war between guilds. Open makes the player a guild leader if he
 * has no guild, waits until the client knows it and opens the module. Dojo goes on into the first
 * dojo, where Opponent, Rivals and Rewards begin, while Go leads from Open to the pages behind the
 * control buttons. Refreshed and Records change the player on the server before they take these
 * shared ways.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>A week in the dojos.</summary>
static class DojoWeek
{
    const string Module = "WarFamily/WarFamilyModule";
    const string Place = "Modules/WarFamily/";

    [Sample(Module)]
    static void Open(ClientHost host)
    {
        host.Enter();
        host.Do(static player =>
        {
            var world = player.World;
            // The level is raised before the check for a guild, so a player who already has one
            // gets it too. Max keeps a higher level.
            player.User.level = Math.Max(player.User.level, 47);
            // Guild and place stay as they are for a member, so he must already hold place 1 for
            // the wait below to end.
            if (player.User.family_id != 0)
                return;
            var guild = Guilds.Find(world, "半山茶社")!;
            // Joining comes first, so that he belongs to the guild when he is made its leader.
            Guilds.Join(world, guild, player.Id);
            Guilds.Appoint(world, guild, player.Id, GuildMember.Leader);
        });
        // Waits for the client's own user, not the server's. The pattern does not match null
        // either, so the wait also covers the time before there is a user.
        host.RunUntil(static () => GlobalModel.GetUser() is { family_place: 1, level: >= 47 });
        host.OpenModule(ModuleName.WarFamily);
        host.RunUntil(() => host.Root.GetBelow<UIWarFamilyBattleItemRenderer>(false).Count > 0);
        host.Run(1);
        host.Tap(host.Root.GetBelow<UIWarFamilyBattleItemRenderer>(false)[2].Object.Find("Converge")!);
        host.Run(1);
    }

    [Sample("WarFamily/WarFamilyBattleSelectView")]
    static void Dojo(ClientHost host)
    {
        Open(host);
        host.Tap(host.Root.GetBelow<UIWarFamilyBattleItemRenderer>(false)[0].Object);
        // The opponents come some time after the tap, so the wait is for the first of their rows
        // and not for a fixed time.
        host.RunUntil(() => host.Root.GetBelow<UIWarFamilyBattleSelectItemRenderer>(false).Count > 0);
        host.Run(1);
    }

    /// <summary>From the seventh on others cost gold.</summary>
    [Sample("WarFamily/WarFamilyBattleSelectView", "refreshed often")]
    static void Refreshed(ClientHost host)
    {
        host.Enter();
        // With six behind him, the next refresh is the seventh and the first to cost gold. It is
        // written before Dojo opens the view, so that the view starts with it.
        host.Do(static player => player.Part<DojoFights.Today>().Refreshed = 6);
        Dojo(host);
    }

    [Sample("WarFamily/WarFamilyBattleSelectDetailPopup")]
    static void Opponent(ClientHost host)
    {
        Dojo(host);
        host.Tap(host.Root.GetBelow<UIWarFamilyBattleSelectItemRenderer>(false)[0].Object);
        host.Run(1);
    }

    [Sample("WarFamily/WarFamilyBattleDetailPopup")]
    static void Rivals(ClientHost host)
    {
        Dojo(host);
        // The popup is shown directly, with the WarHeroInfo that the model holds once a dojo is
        // open; hence the call to Dojo first.
        WarFamilyBattleDetailPopup.Show(ModelManager.GetModel<WarFamilyModel>().WarHeroInfo!, null);
        host.Run(1);
    }

    [Sample("WarFamily/WarFamilyBattleRankRewardPopup")]
    static void Rewards(ClientHost host)
    {
        Dojo(host);
        Tap(host, "Select/RankReward");
    }

    [Sample("WarFamily/WarFamilyBattleRecordView")]
    static void Records(ClientHost host)
    {
        // The creation time counts in seconds, so a week is 7 * 24 * 3600 = 604800. It is moved
        // back before Go opens the module, so that the page is built for a player of that age.
        host.Enter();
        // He has been in town all week.
        host.Do(static player => player.User.createTime -= 7 * 24 * 3600);
        Go(host, "BattleRecord");
    }

    [Sample("WarFamily/WarFamilyRankView")]
    static void Standings(ClientHost host) => Go(host, "FamilyRank");

    [Sample("WarFamily/WarFamilySelfRankView")]
    static void People(ClientHost host) => Go(host, "SelfRank");

    [Sample("WarFamily/WarFamilyWinRewardView")]
    static void Gifts(ClientHost host) => Go(host, "WinReward");

    static void Go(ClientHost host, string button)
    {
        Open(host);
        Tap(host, "Control/" + button);
    }

    static void Tap(ClientHost host, string button)
    {
        host.Tap(Place + button);
        host.Run(1.5f);
    }
}
