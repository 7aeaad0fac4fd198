/*
 * Stages the guild war evening by evening, from the preliminary to the banquet after the palace is
 * decided. Open lets SiegeWindow bring the world to a given day and time and then taps one stage
 * in the siege's window. Many samples continue from another one, so that Two runs Duels, which
 * runs Bracket, which runs OfTowns; a change to an early step reaches those that follow. Helpers
 * pick components by their position among those found below the root, so they need the right
 * screen to be open already.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>What players watch in the war of the guilds, each evening at its own time.</summary>
static class SiegeEvenings
{
    const string Finals = "GroupWar/GroupWarFinal";
    const string Towns = "Final1";
    const string Strongholds = "Final2";
    const string Palace = "Final3";

    /// <summary>From the siege's window, as a player would.</summary>
    static void Open(ClientHost host, string evening, string time)
    {
        SiegeWindow.Open(host, time);
        // SiegeWindow.Open returns only after a single siege window has been found, which is why
        // taking the first controller works here.
        host.Tap(host.Root.GetBelow<GroupWarController>(false)[0].Object.Find("Center/" + evening)!);
        host.Run(1);
    }

    static void Preliminary(ClientHost host, string time) => Open(host, "Preliminary1", time);

    [Sample("GroupWar/GroupWarPreliminary", "fighting")]
    static void Fighting(ClientHost host)
    {
        Preliminary(host, "Mon 20:00");
        // Heroes appear some time after the view opens, so the sample waits for the first of them
        // instead of a fixed time.
        host.RunUntil(() => host.Root.GetBelow<UIGroupWarHeroRender>(false).Count > 0);
    }

    /// <summary>
    /// One minute before the time used for the fighting, so the same view is seen while it still
    /// waits.
    /// </summary>
    [Sample("GroupWar/GroupWarPreliminary", "soon")]
    static void Soon(ClientHost host) => Preliminary(host, "Mon 19:59");

    [Sample("GroupWar/GroupWarPreliminary", "over")]
    static void Over(ClientHost host) => Preliminary(host, "Mon 21:30");

    [Sample("GroupWar/GroupWarMessager", "all against all")]
    static void Standings(ClientHost host)
    {
        Preliminary(host, "Mon 20:04");
        DrawIn(host);
    }

    [Sample("GroupWar/GroupWarChat")]
    static void Chat(ClientHost host)
    {
        Preliminary(host, "Tue 12:00");
        host.Tap(host.Root.GetBelow<GroupWarNavigation>(false)[0].Object.Find("GroupWarChat")!);
        host.Run(1);
    }

    static void TapBuilding(ClientHost host, int number)
    {
        // The number is the building's place among those found below the root, counted from 0, and
        // not an id; a different order in the screen's layout would change what is tapped.
        host.Tap(host.Root.GetBelow<UIGroupWarFinalBuildingRender>(false)[number].Object);
        host.Run(1);
    }

    static void DrawIn(ClientHost host)
    {
        // More than one messager can be present; the last one found is taken, which in Two is
        // sought after the duel view has opened.
        host.Tap(host.Root.GetBelow<GroupWarMessager>(false)[^1].Object.Find("Message/Show")!);
        host.Run(1);
    }

    [Sample(Finals, "towns")]
    static void OfTowns(ClientHost host) => Open(host, Towns, "Thu 20:00");

    [Sample("GroupWar/GroupWarCityInfo", "semi-finals")]
    static void Bracket(ClientHost host)
    {
        OfTowns(host);
        TapBuilding(host, 0);
    }

    [Sample("GroupWar/GroupWarCityInfo", "over")]
    static void Champion(ClientHost host)
    {
        // The same towns an hour and a half after the fighting sample, and the second building
        // instead of the first.
        Open(host, Towns, "Thu 21:30");
        TapBuilding(host, 1);
    }

    [Sample("GroupWar/GroupWarFinalFighting")]
    static void Duels(ClientHost host)
    {
        Bracket(host);
        host.Tap(host.Root.GetBelow<GroupWarCityInfo>(false)[0].Object.Find("Fight/Checks/Check1")!);
        host.Run(1);
    }

    /// <summary>The winner has stayed.</summary>
    [Sample("GroupWar/GroupWarFinalFighting", "the next one")]
    static void Next(ClientHost host)
    {
        Duels(host);
        var view = host.Root.GetBelow<GroupWarFinalFighting>(false)[0];
        // The first duel arrives after the view does. Without this wait, the null would be
        // remembered as the first duel and the next wait would end on the first real one.
        host.RunUntil(() => view.Data is not null);
        var first = view.Data;
        // Ends when the view holds a different duel from the one remembered, so this takes as long
        // as the first duel lasts.
        host.RunUntil(() => view.Data != first);
    }

    [Sample("GroupWar/GroupWarMessager", "two guilds")]
    static void Two(ClientHost host)
    {
        Duels(host);
        DrawIn(host);
    }

    [Sample(Finals, "strongholds, in the morning")]
    static void Morning(ClientHost host) => Open(host, Strongholds, "Fri 9:00");

    /// <summary>The player leads a guild that holds no town.</summary>
    [Sample("GroupWar/GroupWarStrongholdInfo")]
    static void Signing(ClientHost host)
    {
        // Opens the siege early on Friday so that the player is in a guild and the earlier
        // evenings are over before the guilds are compared.
        SiegeWindow.Open(host, "Fri 6:00");
        host.Do(static player =>
        {
            var world = player.World;
            // Looks for another guild whose signing status is 1 at the siege's present time; First
            // throws if there is none.
            var guild = Guilds.All(world).First(guild => guild.Id != player.User.family_id && SiegeSigning.StatusOf(world, Siege.Now(world), guild.Id) == 1);
            // Leadership passes to another member before the player leaves, so the old guild keeps
            // a leader. This needs at least one other member.
            Guilds.Appoint(world, Guilds.Of(world, player.Id)!, Guilds.Of(world, player.Id)!.Members.First(member => member.Id != player.Id).Id, GuildMember.Leader);
            Guilds.Leave(world, player.Id);
            Guilds.Join(world, guild, player.Id);
            Guilds.Appoint(world, guild, player.Id, GuildMember.Leader);
        });
        // The window is opened a second time for the new guild. The player is a member by now, so
        // SiegeWindow.Open leaves the guild as it is and only moves the time on to 9:00.
        Open(host, Strongholds, "Fri 9:00");
        TapBuilding(host, 4);
    }

    [Sample(Finals, "strongholds, in the evening")]
    static void Evening(ClientHost host) => Open(host, Strongholds, "Fri 20:00");

    [Sample("GroupWar/GroupWarStrongholdMaster")]
    static void Holder(ClientHost host)
    {
        Open(host, Strongholds, "Fri 21:30");
        TapBuilding(host, 4);
    }

    [Sample(Finals, "palace, semi-finals")]
    static void OfPalace(ClientHost host) => Open(host, Palace, "Sat 20:00");

    [Sample("GroupWar/GroupWarFinalFighting", "for the palace")]
    static void ForPalace(ClientHost host)
    {
        OfPalace(host);
        // The button for the first fight has to be shown before it is tapped, and that may come
        // later than the opening of the view.
        host.RunUntil(() => host.Root.GetBelow<GroupWarFinal>(false)[0].Object.Find("Center/Fighting1")!.IsShown);
        host.Tap(host.Root.GetBelow<GroupWarFinal>(false)[0].Object.Find("Center/Fighting1")!);
        host.RunUntil(() => host.Root.GetBelow<UIGroupWarHeroRender>(false).Count > 0);
    }

    [Sample(Finals, "palace, before the final")]
    static void BeforeFinal(ClientHost host) => Open(host, Palace, "Sat 20:50");

    [Sample(Finals, "palace, decided")]
    static void Decided(ClientHost host) => Open(host, Palace, "Sat 22:01");

    [Sample("GroupWar/GroupWarPalaceInfo")]
    static void OfWinner(ClientHost host)
    {
        // The palace has to be decided before the ninth building, number 8, is tapped for its
        // winner.
        Decided(host);
        TapBuilding(host, 8);
    }

    [Sample("GroupWar/GroupWarFinalWinner")]
    static void Banquet(ClientHost host)
    {
        Decided(host);
        host.Tap(host.Root.GetBelow<GroupWarFinal>(false)[0].Object.Find("Center/Party")!);
        host.Run(1);
    }
}
