/*
 * Watches the siege at chosen moments of its week: preliminaries, fights for towns, strongholds,
 * the final, the banquet and the chat. Enter has to come first: it puts the player into a guild,
 * moves the clock to the wanted time and starts the model. Open and OpenMap then place a view
 * directly into the module, and Shown finds the components that are visible at that moment. Some
 * tests notify the model's observers themselves, to show answers that the server wouldn't give
 * just then.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The siege's evenings as a player watches them.</summary>
public sealed class SiegeEveningTests : IDisposable
{
    readonly ClientHost host = new(new HostOptions { Player = "top" });

    public void Dispose() => host.Dispose();

    static GroupWarModel Model => ModelManager.GetModel<GroupWarModel>();

    /// <summary>The player is a member of a guild in town, or leads it.</summary>
    void Enter(string guild, string time, int place = GuildMember.Plain)
    {
        host.Enter();
        host.Do(player =>
        {
            var world = player.World;
            Guilds.Join(world, Guilds.Find(world, guild)!, player.Id);
            // Joining alone makes a plain member, so only other places need an appointment.
            if (place != GuildMember.Plain)
                Guilds.Appoint(world, Guilds.Find(world, guild)!, player.Id, place);
        });
        host.WaitUntil(time);
        // Comes last, so that the model starts with the guild and the time that the test wants.
        Model.DoInitiliaze();
    }

    /// <summary>
    /// Makes the asset below the module's place without going through any menu. An unknown name or
    /// a missing component fails where the result is first used.
    /// </summary>
    T Open<T>(string name) where T : Component => AssetManager.Instace.LoadAtModule(name, ModuleName.GroupWar)!.Make(host.ModulePlace).Get<T>()!;

    void OpenMap(int type)
    {
        // The type is set before any time runs, so the map's first load already goes by it.
        // Buildings may appear before their data does, so one of them is awaited with it: the
        // fifth on the map of type 2, which the stronghold test taps, else the first.
        Open<GroupWarFinal>("GroupWarFinal").type = type;
        host.RunUntil(() => Shown<UIGroupWarFinalBuildingRender>() is { Count: > 0 } buildings && buildings[type == 2 ? 4 : 0].Data is not null);
        host.Run(1);
    }

    /// <summary>
    /// Searches anew at each call; a list that was kept would not follow views that come and go.
    /// </summary>
    IReadOnlyList<T> Shown<T>() where T : Component => host.Root.GetBelow<T>(false);

    [Fact]
    public void AnEveningOfPreliminariesGoesOnToItsEnd()
    {
        Enter("半山茶社", "Mon 20:00");
        var view = Open<GroupWarPreliminary>("GroupWarPreliminary");
        host.RunUntil(() => Shown<UIGroupWarHeroRender>().Count == 6);
        // ToList takes the heroes' data now. Read later, the components could already hold the
        // next fighters.
        var seen = Shown<UIGroupWarHeroRender>().Select(static hero => hero.Data).ToList();
        host.Tap(Shown<UIGroupWarPreliminaryArenaRender>()[1].Object.Find("Check")!);
        FinishedFight.Leave(host);
        // The next ones come by themselves.
        host.RunUntil(() => Shown<UIGroupWarHeroRender>() is { Count: 6 } next && !next.Any(hero => seen.Contains(hero.Data)), 40);
        // Goes close to the end of the evening; the rest of it passes while the view is open, so
        // the view has to notice the end itself.
        host.WaitUntil("21:59");
        host.RunUntil(static () => Model.PreliminaryFinish, 40);
        host.Run(1);
        Assert.Empty(Shown<UIGroupWarHeroRender>());
        Assert.True(view.Object.Find("Tips")!.Active);
    }

    [Fact]
    public void AFightThatWasClosedStaysClosed()
    {
        Enter("半山茶社", "Thu 19:59");
        OpenMap(1);
        host.Tap(Shown<UIGroupWarFinalBuildingRender>()[0].Object);
        host.Run(1);
        // Whoever waits there sees them begin.
        host.Clock.Advance(TimeSpan.FromMinutes(1));
        host.RunUntil(() => Shown<GroupWarCityInfo>() is [var town] && town.Object.Find("Fight/Checks/Check1")!.IsShown);
        host.Run(1);
        // While one waits for the next duel, and in the middle of one.
        foreach (var fighters in (int[])[0, 2])
        {
            host.Tap(Shown<GroupWarCityInfo>()[0].Object.Find("Fight/Checks/Check1")!);
            // The first pass finds the view empty between two duels, the second waits until both
            // fighters stand in it.
            host.RunUntil(() => Shown<GroupWarFinalFighting>().Count == 1 && Shown<UIGroupWarHeroRender>().Count == fighters);
            host.Run(1);
            host.Tap(Shown<GroupWarFinalFighting>()[0].Object.Find("Close")!);
            // Runs past the countdown to the next duel, which is when a closed view could come
            // back.
            host.Run(Model.CountTime + 5);
            Assert.Empty(host.Root.GetBelow<GroupWarFinalFighting>(true));
        }
    }

    /// <summary>However fast somebody goes from one to another.</summary>
    [Fact]
    public void OnlyTheFightThatIsWatchedIsSeen()
    {
        Enter("半山茶社", "Sat 20:00");
        List<string> seen = [];
        void Note(string answered) => Model.AddObserver(answered, _ => seen.Add(answered));
        Note(GroupWarEventType.GET_PRELIMINARY_THREE_SUCCEED);
        Note(GroupWarEventType.GET_PALACE_FIGHT_SUCCEED);
        // The three requests leave without any time between them. Only the last answer may be
        // told, so the list holds one palace event: neither the preliminary's nor a second one
        // from the first request.
        Model.DoGetFinal3(4, 1, 1, "");
        Model.DoGetPreliminary(3, 1, 1, "");
        Model.DoGetFinal3(4, 1, 2, "");
        host.Run(1);
        Assert.Equal([GroupWarEventType.GET_PALACE_FIGHT_SUCCEED], seen);
    }

    /// <summary>What the map asks by itself keeps nobody from tapping, however slow the connection is.</summary>
    [Fact]
    public void NobodyHasToWaitForNews()
    {
        Enter("半山茶社", "Thu 20:00");
        OpenMap(1);
        // Set only after the map is open, so that just its own later requests are slow.
        host.Server.Switches.Delay = TimeSpan.FromSeconds(1);
        // Eight looks, half a second apart, cover four seconds and so several slow answers.
        for (var time = 0; time < 8; time++)
        {
            host.Run(0.5f);
            Assert.Empty(Shown<ConnectAlert>());
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AStrongholdIsSignedUpFor(bool isTooLate)
    {
        Enter("半山茶社", "Fri 1:00");
        // Those who hold a town can't.
        var guild = "";
        host.Do(player =>
        {
            var world = player.World;
            // Enter has made the player a plain member elsewhere. Here he moves to the first guild
            // whose status for signing is 1 and becomes its leader, and its name is kept to find
            // its row later.
            var other = Guilds.All(world).First(one => SiegeSigning.StatusOf(world, Siege.Now(world), one.Id) == 1);
            Guilds.Join(world, other, player.Id);
            Guilds.Appoint(world, other, player.Id, GuildMember.Leader);
            guild = other.Name;
        });
        OpenMap(2);
        host.Tap(Shown<UIGroupWarFinalBuildingRender>()[4].Object);
        host.RunUntil(() => Shown<GroupWarStrongholdInfo>() is [var stronghold] && stronghold.Object.Find("Confirm")!.IsShown);
        host.Run(1);
        if (isTooLate)
        {
            host.WaitUntil("Fri 18:00");
            // The window stays open over the deadline, and its button has to disappear without a
            // tap.
            host.RunUntil(() => !Shown<GroupWarStrongholdInfo>()[0].Object.Find("Confirm")!.Active);
            return;
        }

        host.Tap(Shown<GroupWarStrongholdInfo>()[0].Object.Find("Confirm")!);
        host.RunUntil(() => Shown<UIGroupWarStrongholdSignRender>().Any(row => row.Data is GroupWarSigninfoValue signed && signed.family_name == guild));
        Assert.False(Shown<GroupWarStrongholdInfo>()[0].Object.Find("Confirm")!.Active);
        // The map behind the window has to follow as well, with the sign at one building and no
        // other.
        host.RunUntil(() => Shown<UIGroupWarFinalBuildingRender>().Count(static building => building.Object.Find("Sign")!.Active) == 1);
    }

    [Fact]
    public void OnlySwordsThatLeadToTheFinalAreSeenDuringIt()
    {
        Enter("半山茶社", "Sat 20:59");
        OpenMap(3);
        host.RunUntil(() => Shown<GroupWarFinal>()[0].Object.Find("Center/Encounter/Versus")!.IsShown);
        host.WaitUntil("21:00");
        host.RunUntil(() => Shown<GroupWarFinal>()[0].Object.Find("Center/Fighting")!.IsShown);
        // Looked at as soon as the fighting shows, so both signs can't be seen together even for a
        // moment.
        Assert.False(Shown<GroupWarFinal>()[0].Object.Find("Center/Encounter/Versus")!.IsShown);
    }

    [Fact]
    public void TheBanquetIsVisitedOnceADay()
    {
        Enter("半山茶社", "Sat 22:05");
        OpenMap(3);
        host.RunUntil(() => Shown<GroupWarFinal>()[0].Object.Find("Center/Party")!.IsShown);
        host.Tap(Shown<GroupWarFinal>()[0].Object.Find("Center/Party")!);
        host.RunUntil(() => Shown<GroupWarFinalWinner>().Count == 1);
        host.Run(1);
        host.Tap(Shown<GroupWarFinalWinner>()[0].Object.Find("Party")!);
        host.RunUntil(() => Shown<RewardPopup>().Count == 1);
        // Once the reward has come, the button has to be out of use and to say that the visit was
        // made.
        host.RunUntil(() => Shown<GroupWarFinal>()[0].Object.Find("Center/Party")!.Get<Button>() is { Usable: false, Text: "已赴宴" });

        // The bracket alone tells whose the palace is.
        Model.NotifyAnObserver(GroupWarEventType.GET_PALACE_INFO_SUCCEED, new List<GroupWarGroupInfoValue> { new() { family_name = "新主", cityid = Siege.Palace, pos = 1 } });
        // On this map the palace is the last building, hence the index from the end.
        Assert.Equal("新主", Shown<UIGroupWarFinalBuildingRender>()[^1].Object.Find<Label>("Master/Name")!.Text);
    }

    [Fact]
    public void ALineThatCouldNotBePaidIsGivenBack()
    {
        Enter("半山茶社", "Tue 12:00");
        host.Do(static player => player.User.gold = 0);
        var chat = Open<GroupWarChat>("GroupWarChat").Object;
        chat.Position = new Vector2(0, -569);
        // An alert for a running request would lie over the form, so it has to be gone before the
        // tap.
        host.RunUntil(() => Shown<ConnectAlert>().Count == 0);
        host.Run(1);
        host.Tap(chat.Find("Form/ChatInput")!);
        host.Type("今晚见");
        var isRefused = false;
        // Added before the line is sent, so that the refusal can't be missed.
        Model.AddObserver(GroupWarEventType.SEND_CHAT_FAILED, _ => isRefused = true);
        host.Tap(chat.Find("Form/ButtonSend")!);
        host.RunUntil(() => isRefused);
        Assert.Equal("今晚见", chat.Find<Input>("Form/ChatInput")!.Text);
    }

    [Fact]
    public void ALineThatWasPaidWithoutAnAnswerIsSeenAndNotOfferedAgain()
    {
        Enter("半山茶社", "Tue 12:00");
        ClientHost.LogInAgain();
        // What was said in the evening comes at the first look.
        host.Ask(40, 22, []);
        var chat = Open<GroupWarChat>("GroupWarChat");
        var input = chat.Object.Find<Input>("Form/ChatInput")!;
        host.RunUntil(() => Shown<UIGroupWarChatMessageRender>().Count > 0);
        var isLost = false;
        Model.AddObserver(GroupWarEventType.SEND_CHAT_FAILED, _ => isLost = true);
        // The next answer gets lost after the server has taken the line, so the client hears of a
        // failure although the line was paid.
        host.Server.Switches.CutNext = true;
        // The server leaves out the blank.
        input.Text = "今晚见 ";
        chat.OnClickSend();
        host.WaitFor(() => isLost);
        host.RunUntil(() => Shown<UIGroupWarChatMessageRender>().Any(static line => line.Data is GroupWarChatMessageValue { msg: "今晚见" }));
        // The line comes back as "今晚见" while "今晚见 " was typed. It still has to count as the same,
        // or the player would be offered a line that he has already paid for.
        Assert.Empty(input.Text);
    }

    /// <summary>A guild too few, and nothing yet to tell.</summary>
    [Fact]
    public void WhatIsMissingLeavesItsPlaceEmpty()
    {
        Enter("半山茶社", "Thu 12:00");
        OpenMap(1);
        host.Tap(Shown<UIGroupWarFinalBuildingRender>()[0].Object);
        host.Run(1);
        Model.NotifyAnObserver(GroupWarEventType.GET_CITY_INFO_SUCCEED, Enumerable.Range(0, 3)
            .Select(static i => new GroupWarGroupInfoValue { family_name = "[ff0000]红", unique = $"{i}", pos = 4, finish = 1 }).ToList());
        var places = Shown<UIGroupWarFinalGroupRender>();
        // The three guilds fill places 0 to 2 and the fourth is marked empty. The last two are for
        // a later round, where nobody is known yet, and so carry no such mark.
        Assert.Equal([false, false, false, true, false, false], places.Select(static place => place.Object.Find("Empty")!.Active));
        // The name looks like a colour tag. That Strip leaves it whole shows that the label treats
        // it as text, not as markup.
        Assert.Equal("[ff0000]红", Label.Strip(places[0].Object.Find<Label>("Name")!.Text));
        // The fourth place is the second one's opponent.
        host.Tap(Shown<GroupWarCityInfo>()[0].Object.Find("Fight/Checks/Check2")!);
        host.Run(1);
        Assert.Empty(host.Root.GetBelow<GroupWarFinalFighting>(true));
    }
}
