/*
 * Covers two kinds of travel: short trips chosen from six cards, followed by a rest, and long
 * journeys of hours through an area with events, adventures and a reward at home. Trips are read
 * through State and journeys through the model's Area, Advs and Total. Most tests start something
 * by tap or request, move the clock and wait for the model to follow. Those about robbers and
 * fight reports work on the server's world directly, since chance decides there and they must
 * repeat until the wanted event comes up.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>A day's travels, by taps.</summary>
public sealed class TravelTests : IDisposable
{
    const string Place = "Modules/Explore/";
    const int Map = 12401;
    /// <summary>
    /// The card whose trip brings the Map item.
    /// </summary>
    const int CardWithMap = 10;

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    /// <summary>
    /// Null until the first reply, whatever the exclamation mark says, so a test waits for it
    /// before reading on.
    /// </summary>
    static ExploreSearchingListVO State => ModelManager.GetModel<ExploreModel>().GetExploreSearchingVO!;

    public void Dispose() => host.Dispose();

    [Fact]
    public void TheTeamBringsSomethingHomeAndRests()
    {
        host.Enter();
        // Fixed cards make the trip predictable: card 10 lies second, so it is child 1 in the
        // layout, and card 1 is child 0.
        host.Do(static player => player.Part<Travels.State>().Cards = [1, CardWithMap, 3, 4, 5, 6]);
        host.OpenModule(ModuleName.Explore);
        host.RunUntil(static () => State is not null);
        host.Run(0.5f);
        var before = ModelManager.GetModel<GlobalModel>().GetDirectCountByID(Map);
        host.Tap(host.Find(Place + "Content/ScrollView/Layout").Children[1]);
        host.RunUntil(static () => State.istick == CardWithMap);
        host.Run(0.5f);
        host.Tap(Place + "Reward/Desc/DoubleBtn");
        host.RunUntil(static () => State is { istick: 0, ctime: > 0 });
        // The doubled reward brings two maps.
        Assert.Equal(before + 2, ModelManager.GetModel<GlobalModel>().GetDirectCountByID(Map));
        Assert.Equal(9, State.getnum);
        // The rest lasts 600 seconds, and the range allows for those that have passed while the
        // host ran.
        Assert.InRange(State.ctime, 590, 600);
        host.Run(0.5f);
        RewardPopup.Hide();
        host.Run(0.5f);

        // Meanwhile nobody sets out.
        host.Tap(host.Find(Place + "Content/ScrollView/Layout").Children[0]);
        host.Run(1);
        // A tap during the rest must leave istick at 0, which means that no card is chosen.
        Assert.Equal(0, State.istick);
        host.Clock.Advance(TimeSpan.FromMinutes(10));
        host.RunUntil(static () => State.ctime == 0);
        host.Tap(host.Find(Place + "Content/ScrollView/Layout").Children[0]);
        host.RunUntil(static () => State.istick == 1);
    }

    [Fact]
    public void AJourneyThatBeganUnseenIsShown()
    {
        host.OpenModule(ModuleName.Explore);
        ClientHost.LogInAgain();
        host.Run(1);
        host.Tap(Place + "Journeys/Journey");
        host.Run(0.5f);
        host.Tap("ExploreAreas(Clone)/ScrollView/ListContent/ExploreNode(Clone)/Explore");
        host.Run(0.5f);
        // Set right before the tap that starts the journey, so that it meets this request and no
        // earlier one. The client must then find the running journey and show it in place of the
        // list of areas.
        host.Server.Switches.CutNext = true;
        host.Tap("ExploreTimeSelector(Clone)/Times/Time2");
        host.WaitFor(static () => UIExploreArea.IsOpen);
        Assert.False(UIExploreAreas.IsOpen);
    }

    [Fact]
    public void WhoSetOutOnAClockThatWasAheadIsBackOnceItIsRight()
    {
        host.Enter();
        host.Ask(35, 2, new ASObject { ["area_id"] = 1, ["cost_id"] = 3600 });
        // Puts the end forty days off, in seconds, far beyond the one hour that was asked for.
        host.Do(static player => player.Part<Journeys.State>().Ends += 40 * 24 * 3600);
        // A refusal comes out of Ask as an exception, so getting an answer is the whole check.
        host.Ask(35, 8, []);
    }

    [Fact]
    public void ScriptsHearEachSecondOfAJourney()
    {
        host.Enter();
        var (model, seconds) = (ModelManager.GetModel<ExploreModel>(), 0);
        model.AddObserver("Timer", _ => seconds++);
        model.DoStartExplore(1, 3600);
        host.RunUntil(() => model.Area.area_id == 1);
        var left = model.Area.ctime;
        using var scripts = new ScriptState();
        // The variable is global on purpose: the later script uses it to stop the timer.
        scripts.DoString("""
            travels = ModelManager.GetModel("ExploreModel")
            travels:Start()
            """);
        host.RunUntil(() => seconds == 2);
        // Two events must have taken exactly two seconds off the time that is left.
        Assert.Equal(left - 2, model.Area.ctime);
        Assert.Equal(true, scripts.DoString($"travels:Clear() return travels.Paper == {ModelManager.GetModel<GlobalModel>().GetDirectCountByID(StoneRules.Paper)}"));
        host.Run(2);
        // After Clear the seconds still pass but are no longer announced.
        Assert.Equal(2, seconds);
    }

    [Fact]
    public void NoFriendRobsAJourneyAndNobodyDoesItTwice()
    {
        host.Enter();
        var (friends, robbers) = host.See(static player =>
        {
            var (world, events) = (player.World, player.Part<Journeys.State>().Events);
            // The twenty people nearest in level become friends, so a choice of robbers by level
            // would soon hit one if friends were not left out.
            Friends.Of(player).Friends.AddRange(world.People.OrderBy(person => Math.Abs(person.Level - player.User.level)).Take(20).Select(static person => person.Id));
            // Goes on until nine events name a person; 0 stands for nobody. Events are added as
            // they happen, so that the next one can take earlier robbers into account.
            while (events.Count(static happened => happened.Person != 0) < 9)
                events.Add(Encounters.Happen(player, world.Tables.Get<XmlExploreArea>(1), 0));
            return (Friends.Of(player).Friends, events.FindAll(static happened => happened.Person != 0).ConvertAll(static happened => happened.Person));
        });
        Assert.Empty(robbers.Intersect(friends));
        Assert.Distinct(robbers);
    }

    [Fact]
    public void JourneysOfOthersPushNoFightOutOfTheReports()
    {
        host.Enter();
        using var other = new TestClient(host.Server);
        other.Enter(host.Server, "青衫");
        // Lets events happen to the named traveller until one carries a battle key, and returns
        // that key. Events without a fight are passed over.
        string Fight(string name) => host.See(player =>
        {
            var (world, traveller) = (player.World, player.World.Players.Single(one => one.User.nickname == name));
            while (true)
                if (Encounters.Happen(traveller, world.Tables.Get<XmlExploreArea>(1), 0).Key is { Length: > 0 } key)
                    return key;
        });
        var first = Fight("试玩者");
        // Twice as many fights as are kept would push the first one out if both travellers shared
        // one store.
        for (var i = 0; i < Journeys.KeptReports * 2; i++)
            Fight("青衫");
        Assert.NotNull(other.Ask<BattleFightValue>(20, 1, new { battle_key = first }).battleInfo);
    }

    [Fact]
    public void AJourneyTellsWhatHappensAndPaysOnceAtHome()
    {
        host.OpenModule(ModuleName.Explore);
        host.Run(1);
        host.Tap(Place + "Journeys/Journey");
        host.Run(0.5f);
        host.Tap("ExploreAreas(Clone)/ScrollView/ListContent/ExploreNode(Clone)/Explore");
        host.Run(0.5f);
        host.Tap("ExploreTimeSelector(Clone)/Times/Time2");
        var model = ModelManager.GetModel<ExploreModel>();
        host.RunUntil(() => model.Area.area_id == 1);
        // Nothing has happened yet at the start; events show up as the hours pass.
        Assert.Empty(model.Area.eventlist);

        // Whoever looks again later sees how far the team has come by then.
        host.Run(0.5f);
        host.Tap("ExploreArea(Clone)/Close");
        host.Run(0.5f);
        // Half of the journey, as two more hours below bring it to its end.
        host.Clock.Advance(TimeSpan.FromHours(2));
        host.Tap(Place + "Journeys/Journey");
        host.RunUntil(() => model.Area.eventlist.Count > 0);
        host.Run(0.5f);
        model.DoInitTotal();
        host.RunUntil(() => model.Total is { } total && total.commonlist.reward.Count + total.bosslist.proc > 0);
        var adventures = model.Area.adventurelist.Count;
        host.Tap("ExploreArea(Clone)/Buttons/Special");
        host.Run(0.5f);
        // With several adventures a list comes first and one must be picked from it; a single one
        // opens its choices directly.
        if (adventures > 1)
            host.Tap("ExploreMeeting(Clone)/ScrollView/ListContent/ExploreMeetRender(Clone)/Button");
        host.Run(0.5f);
        host.Tap("ExploreMeetSelector(Clone)/Select1");
        // Choosing settles one adventure and takes it off the list.
        host.RunUntil(() => model.Area.adventurelist.Count == adventures - 1);
        host.Run(0.5f);
        RewardPopup.Hide();
        // The others are still listed.
        Assert.Equal(adventures > 1, UIExploreMeeting.IsOpen);
        UIExploreMeeting.Hide();
        host.Run(0.5f);

        host.Clock.Advance(TimeSpan.FromHours(2));
        host.RunUntil(() => model.Area.dstatus == ExploreAreaValue.Over);
        host.Run(0.5f);
        // Who would go home without his last adventures is led to them first.
        host.Tap("ExploreArea(Clone)/Buttons/Finish");
        host.Run(0.5f);
        // The area is still 1, so the tap on Finish has not ended the journey.
        Assert.Equal(1, model.Area.area_id);
        // Which window opens depends on how many adventures are left: the list for several, the
        // choices for one.
        Assert.True(UIExploreMeeting.IsOpen || UIExploreMeetSelector.IsOpen);
        UIExploreMeeting.Hide();
        UIExploreMeetSelector.Hide();
        // Works on a copy, because the replies take adventures out of the list while they are
        // being settled.
        foreach (var adventure in model.Advs.ToList())
            model.DoMeeting(adventure.idx, 2);
        host.RunUntil(() => model.Advs.Count == 0);
        host.Run(0.5f);
        RewardPopup.Hide();
        host.Run(0.5f);
        host.Tap("ExploreArea(Clone)/Buttons/Finish");
        // An area of 0 means that no journey is under way.
        host.RunUntil(() => model.Area.area_id == 0);
        // Exactly one grant may carry this title, so a reward paid twice would fail here.
        Assert.Single(host.See(static player => player.Part<RewardCenter.State>()).Grants, static grant => grant.Title == "长途游历");
        model.DoInitTotal();
        host.RunUntil(() => model.Total.commonlist.proc == 1);
        Assert.NotEmpty(model.Total.commonlist.reward);
    }
}
