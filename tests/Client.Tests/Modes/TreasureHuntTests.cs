/*
 * Plays the treasure map mode from the client's screen down to the state of a local server. A
 * party test opens a party, with DoUseTreasureMap as its captain or with DoJoin as a guest, and
 * waits for IsOpen; the module closing again is the sign that the hunt is over. Taps and model
 * calls act on the client, while host.Do and host.See reach the server's player, so a test runs
 * the host in between until one side has heard of the other.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>After treasures, with a friend: as the one who has the map, and as the one who is asked.</summary>
public sealed class TreasureHuntTests : IDisposable
{
    const string Place = "Modules/TreasureMap/";
    const int Map = 12401;

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    readonly int friend;

    public TreasureHuntTests()
    {
        host.WaitUntil("20:00");
        host.Enter();
        // Read for what the getter does; the value itself is dropped.
        _ = host.ModulePlace;
        // Citizens without a Person compare as null and are passed over; First throws if the town
        // has nobody friendly.
        friend = Town.Around(host.Server.World).First(static citizen => citizen.Person?.IsFriendly == true).Id;
        host.Do(player =>
        {
            // Comes on top of what the player already owns, so the tests compare counts before and
            // after instead of expecting fixed ones.
            player.Add(ResourceType.DirectBid, Map, 1);
            Friends.Of(player).Friends.Add(friend);
            // Guards are as strong as this says.
            player.User.battle_num /= 20;
        });
    }

    Sixfold.LocalServer.Player Player => host.See(static player => player);

    static TreasureMapModel Party => ModelManager.GetModel<TreasureMapModel>();

    public void Dispose() => host.Dispose();

    static bool IsOpen => ModuleManager.Current.Live()?.Name == ModuleName.TreasureMap;

    [Fact]
    public void AFriendComesAlongAndTheMapIsUsedUpWhenTheyGo()
    {
        var maps = Player.Count(ResourceType.DirectBid, Map);
        // Put into the chat before the module opens, so the party's screen has to show messages
        // that were already there.
        ModelManager.GetModel<ChatModel>().GetMessages(ChatChannelType.WORLD)!.Add(new ChatMessageValue { playerName = "半盏茶", msg = "同去" });
        ModelManager.GetModel<BagModel>().DoUseTreasureMap(Map);
        host.RunUntil(static () => IsOpen);
        host.Run(0.5f);
        Assert.Contains("同去", host.Find(Place + "Center/Chat/MessageRender/Label").Get<Label>()!.Text, StringComparison.Ordinal);
        host.Tap(Place + "Center/Invite");
        host.Run(1);
        Party.DoInvite(friend);
        host.WaitFor(() => Party.RightUserValue?.userid == friend);
        host.Run(0.5f);
        // Opening the party and inviting cost nothing yet: the map is spent by Start, as the count
        // of maps - 1 below shows.
        Assert.Equal(maps, Player.Count(ResourceType.DirectBid, Map));
        var stones = Player.Count(ResourceType.DirectBid, 12071);
        host.Tap(Place + "Center/Start");
        host.WaitFor(static () => !IsOpen);
        Assert.Equal(maps - 1, Player.Count(ResourceType.DirectBid, Map));
        Assert.Equal(stones + 3, Player.Count(ResourceType.DirectBid, 12071));
        // Each duel can be seen again, and then everybody has a name.
        var duels = host.See(static player => player.World.Part<Replays.State>().Fights.ConvertAll(Replays.Unpack<BattleFightValue>));
        Assert.All(duels, static duel => Assert.False(string.IsNullOrEmpty(duel.battleInfo!.dfObj!.nickName)));
        // A strong friend is as strong as the party's screen says.
        var power = host.See(player => Town.Find(player.World, friend)!.Power);
        Assert.Contains(duels, duel => duel.battleInfo!.akObj!.power == power);
    }

    [Fact]
    public void AMateFromTheGuildComesAtOnceAndOnceADay()
    {
        host.Do(static player =>
        {
            Guilds.Join(player.World, Guilds.Find(player.World, "半山茶社")!, player.Id);
            // Replaces the twentieth left by the constructor. Beside so strong a player the mate
            // is the weak one, which gives him a strength in the party other than his own in town.
            player.User.battle_num = 100_000_000;
        });
        host.RunUntil(static () => GlobalModel.GetUser().family_id > 0);
        ModelManager.GetModel<BagModel>().DoUseTreasureMap(Map);
        host.RunUntil(static () => IsOpen);
        host.Run(0.5f);
        host.Tap(Place + "Center/Invite");
        host.Run(0.5f);
        host.Tap("TreasureMapInvite(Clone)/ToggleFamily");
        host.Run(0.5f);
        // Whoever stands in the row that this path finds is taken, so his id is read from the
        // party afterwards.
        host.Tap("TreasureMapInvite(Clone)/ScrollView/ListContent/TreasureMapFriendRender(Clone)/Invite");
        host.RunUntil(static () => Party.RightUserValue is not null);
        var (mate, power) = (Party.RightUserValue!.userid, Party.RightUserValue.battle_num);
        host.Run(0.5f);
        host.Tap(Place + "Center/Start");
        host.WaitFor(static () => !IsOpen);
        Assert.False(PearlGrab.CanCall(Player, mate));
        // A weak one does what he can beside the player, and the party's screen says how much that is.
        Assert.Contains(host.See(static player => player.World.Part<Replays.State>().Fights.ConvertAll(Replays.Unpack<BattleFightValue>)), duel => duel.battleInfo!.akObj!.power == power);
        // Shows that the match above was made by the party's figure and not by the mate's strength
        // in town.
        Assert.NotEqual(host.See(player => Town.Find(player.World, mate)!.Power), power);
    }

    [Fact]
    public void WhoIsAskedGoesWithWhomHeLikesAndGetsHisPartOfTheCoins()
    {
        // Needs a second friendly citizen: with only one, both keys below would be the same and
        // the later entry would replace the first.
        var later = Town.Around(host.Server.World).Last(static citizen => citizen.Person?.IsFriendly == true).Id;
        // Maps the id of an inviter to the place he goes to: the friend to 1, which DoJoin names,
        // the other to 2.
        host.Do(player => player.Part<TreasureHunts.State>().Inviters = new() { [friend] = 1, [later] = 2 });
        var silver = Player.User.silver;
        Party.DoJoin(1, $"{friend}", 0);
        host.RunUntil(static () => IsOpen);
        Assert.Equal((friend, false), (Party.LeftUserValue!.userid, Party.IsCaptain));
        // Nothing is tapped here: the player is a guest, and the captain's hunt runs to its end by
        // itself.
        host.WaitFor(static () => !IsOpen);
        Assert.Equal(silver + 2000, Player.User.silver);
        Assert.Equal(1, Player.Part<TreasureHunts.State>().Invitations);
    }

    [Fact]
    public void AnotherPlayerIsAskedAndBothHaveTheFightAndTheirPart()
    {
        using var other = new TestClient(host.Server);
        other.Enter(host.Server, "青禾");
        Sixfold.LocalServer.Player Other() => host.See(static player => player.World.Players.Single(static one => one.User.nickname == "青禾"));
        bool HasHeard(int push) => other.Received.Exists(heard => heard.Dest == 100 && heard.Cmd == push);
        host.Do(player => Friends.Of(player).Friends.Add(Other().Id));
        ModelManager.GetModel<BagModel>().DoUseTreasureMap(Map);
        host.RunUntil(static () => IsOpen);
        host.Run(0.5f);
        host.Tap(Place + "Center/Invite");
        host.Run(0.5f);
        // Found by id, because the constructor's friend is on the player's list as well and the
        // order of rows is not relied on.
        var row = host.Root.GetBelow<TreasureMapFriendRender>(false).Find(row => (row.Data as MyFriendValue)?.user_id == Other().Id)!;
        host.Tap(row.Object.Find("Invite")!);
        other.WaitFor(() => HasHeard(120));
        var place = Party.FubenID;
        object Invitation() => new { fuben_id = place, team_id = $"{Player.Id}", invite_id = 0 };
        // A player is only asked; he takes the seat when his own request 38-4 is accepted.
        Assert.Null(Party.RightUserValue);
        Assert.Equal(1, other.Ask(38, 4, Invitation())["result"]);
        host.RunUntil(() => Party.RightUserValue?.userid == Other().Id);

        // Who is sent away hears it, and may come again when he is asked again.
        Party.DoKick(Other().Id);
        host.RunUntil(static () => Party.RightUserValue is null);
        Assert.Empty((object?[])other.Ask(38, 2, new { fuben_id = place })["small_team"]!);
        // Being sent away uses up the invitation: the same request that gave 1 before now gives 0.
        Assert.Equal(0, other.Ask(38, 4, Invitation())["result"]);
        Assert.Equal(0, other.Ask(38, 10)["curnum"]);
        Party.DoInvite(Other().Id);
        // Waits until the new invitation stands, or the other's request could be refused as
        // before.
        host.RunUntil(() => Party.IsInvitedUser(Other().Id));
        Assert.Equal(1, other.Ask(38, 4, Invitation())["result"]);
        host.RunUntil(static () => Party.RightUserValue is not null);

        var silver = Other().User.silver;
        host.Run(0.5f);
        host.Tap(Place + "Center/Start");
        host.WaitFor(static () => !IsOpen);
        other.WaitFor(() => HasHeard(122));
        Assert.Equal(silver + XmlModel.Get<XmlWealth>(place)!.coins, Other().User.silver);
        Assert.Equal(1, other.Ask(38, 10)["curnum"]);
    }

    [Fact]
    public void NobodyGoesAlongWithSomebodyWhoHasLeftTheGame()
    {
        // No using here, since leaving the game halfway through is what the test is about.
        var other = new TestClient(host.Server);
        other.Enter(host.Server, "青禾");
        var leader = host.See(static player => player.World.Players.Single(static one => one.User.nickname == "青禾"));
        other.Dispose();
        host.WaitFor(() => !leader.IsOnline);
        host.Do(player =>
        {
            // Party and invitation are both in place, which leaves the leader's absence as the
            // reason for the refusal.
            leader.Part<TreasureHunts.State>().Place = 1;
            player.Part<TreasureHunts.State>().Inviters = new() { [leader.Id] = 1 };
        });
        Assert.Throws<InvalidOperationException>(() => host.Ask(38, 4, new ASObject { ["fuben_id"] = 1, ["team_id"] = leader.Id, ["invite_id"] = 0 }));
    }

    [Fact]
    public void AfterALostAnswerTheInvitationsAreCountedAgain()
    {
        ClientHost.LogInAgain();
        var city = ModelManager.GetModel<CityModel>();
        host.Do(player =>
        {
            // State and push go together: the first is the server's own record of the invitation,
            // the second makes the client list it.
            player.Part<TreasureHunts.State>().Inviters = new() { [friend] = 1 };
            player.Push(100, 120, new { user_id = friend, wealth_id = 1, team_id = $"{friend}" });
        });
        host.WaitFor(() => city.Invites?.Count == 1);
        var popup = host.Put("City/CityInvitePopup");
        var times = popup.Find<Label>("Label")!;
        host.RunUntil(() => times.Text == "受邀次数：5/5");
        host.Server.Switches.CutNext = true;
        // Changed behind the client's back: it can show 4/5, that is 5 - 1, only after asking the
        // server again.
        host.Do(static player => player.Part<TreasureHunts.State>().Invitations = 1);
        host.Tap(popup.GetBelow<UICityInviteRender>()[0].Object.Find("Confirm")!);
        host.WaitFor(() => times.Text == "受邀次数：4/5");
    }

    [Fact]
    public void WhoLeavesTheGameFindsNoPartyWhenHeComesBack()
    {
        ModelManager.GetModel<BagModel>().DoUseTreasureMap(Map);
        host.RunUntil(static () => IsOpen);
        var party = Player.Part<TreasureHunts.State>();
        // The control: running the entry work while the player is still connected leaves the party
        // alone.
        host.Do(Sixfold.LocalServer.Handlers.RunAtEntry);
        Assert.NotEqual(0, party.Place);
        SocketManager.GetInstance().Stop(false);
        // The server has to notice the end of the connection first, or the entry work would again
        // leave the party alone.
        host.WaitFor(() => !Player.IsOnline);
        host.Do(Sixfold.LocalServer.Handlers.RunAtEntry);
        Assert.Equal(0, party.Place);
    }

    /// <summary>Some skills take both with them.</summary>
    [Fact]
    public void AWinnerWhoseLastHeroFellWithHisFoeGoesNoFurther()
    {
        var contender = Contender.Of(Player);
        var side = contender.Rise();
        // Each loses exactly the hit points he has, so nobody on the side is left standing when it
        // is settled as a win.
        foreach (var fighter in side.Fighters)
            fighter.Suffer(fighter.Hp);
        contender.Settle(side, hasWon: true);
        Assert.True(contender.IsBeaten);
    }
}
