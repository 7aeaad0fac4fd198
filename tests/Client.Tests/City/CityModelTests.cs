using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The marks that the city's model raises, without a city to draw them.</summary>
public sealed class CityModelTests : IDisposable
{
    readonly ClientHost host = new();
    readonly CityModel city = ModelManager.GetModel<CityModel>();
    readonly List<string> raised = [];
    int number;

    public CityModelTests()
    {
        city.AddObserver(CityEventType.UPDATE_FLAG, data => Note((CityNavigationValue)data!, "dot"));
        city.AddObserver(CityEventType.UPDATE_VISIBLE, data => Note((CityNavigationValue)data!, "seen"));
    }

    public void Dispose() => host.Dispose();

    /// <summary>As the screen does, which tells the model what it draws.</summary>
    void Note(CityNavigationValue mark, string what)
    {
        raised.Add($"{mark.name} {what} {(mark.value ? "on" : "off")}");
        if (what == "dot")
            city.SetFlag(mark.name, mark.value);
    }

    void Reply(int command, int[] flags)
    {
        SocketManager.GetInstance().PushMessage(24, command, new ASObject { ["type"] = 1 }, ++number);
        var gifts = flags.Select((flag, index) => new ASObject { ["flag"] = flag, ["day"] = index + 1 }).ToArray();
        ((ISocketListener)SocketManager.GetInstance()).OnReceive(new SocketProtocol
        {
            Sn = number,
            Dest = 24,
            Cmd = command,
            Response = new ASObject { ["actionResult"] = new ASObject { ["result"] = 1 }, ["dayAwardList"] = gifts },
        });
    }

    /// <summary>Two lists of gifts, and what the last reply leaves of the button: 1 is taken, 2 ready, 3 not yet.</summary>
    [Theory]
    [InlineData("112", "", "dot on")]
    [InlineData("111", "12", "dot on")]
    [InlineData("111", "13", "dot off")]
    [InlineData("111", "11", "seen off")]
    public void TheButtonOfTheGiftsFollowsBothLists(string days, string luxury, string last)
    {
        // Whoever asks twice must not be told of twice as many.
        foreach (var _ in (ReadOnlySpan<int>)[1, 2])
        {
            city.SetFlag(ModuleName.ServiceGift, last == "dot off");
            Reply(5, [.. days.Select(flag => flag - '0')]);
            if (luxury.Length > 0)
            {
                city.SetFlag(ModuleName.ServiceGift, last == "dot off");
                Reply(27, [.. luxury.Select(flag => flag - '0')]);
            }
        }

        Assert.Equal("ServiceGift " + last, raised[^1]);
    }

    /// <summary>It is Wednesday, four in the morning, when the world begins.</summary>
    [Theory]
    [InlineData(0, 8, "MoreActivity dot on")]
    [InlineData(9.5, 4.5, "MoreActivity dot on")]
    [InlineData(15, 5, "ServiceGift dot on, Sign dot on, MoreActivity seen on")]
    [InlineData(63, 5, "ServiceGift dot on, Sign dot on, Activity dot on, MoreActivity seen on")]
    public void TheDaysHoursBringSomethingNew(double enteredAfter, double hours, string expected)
    {
        var timers = UpdateManager.GetInstance();
        host.Clock.Advance(TimeSpan.FromHours(enteredAfter));
        city.CheckRedDot();
        host.Clock.Advance(TimeSpan.FromHours(hours));
        // In steps as small as those of the game the way there would take minutes.
        for (var second = 1; second < hours * 3600; second++)
            timers.Update(1);
        Assert.Empty(raised);
        timers.Update(1);
        timers.Update(0);
        Assert.Equal(expected, string.Join(", ", raised));
    }

    [Fact]
    public void InvitationsWaitInALineThatKeepsOnlyTheLast()
    {
        var shown = 0;
        city.AddObserver(CityEventType.SHOW_INVITE, _ => shown++);
        foreach (var user in Enumerable.Range(1, 12).Append(12))
            ModelManager.GetModel<GlobalModel>().NotifyAnObserver(GlobalEventType.INVITE_TEAM, new CityInviteValue { user_id = user, nickname = "北岸", team_id = "t" });
        Assert.Equal(12, shown);
        Assert.Equal([.. Enumerable.Range(3, 10)], city.Invites!.Cast<CityInviteValue>().Select(invite => invite.user_id));
    }
}
