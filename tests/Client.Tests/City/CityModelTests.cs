/*
 * Feeds the city's model with server replies and events and reads its flags and its line of
 * invitations. Replies pass through the socket manager as real ones do, matched to a request by a
 * number that the test counts up itself.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What the city's model knows, without a city to draw it.</summary>
public sealed class CityModelTests : IDisposable
{
    readonly ClientHost host = new();
    readonly CityModel city = ModelManager.GetModel<CityModel>();
    int number;

    public void Dispose() => host.Dispose();

    /// <summary>
    /// One digit stands for one day's gift, so "112" means two taken and the third ready. The
    /// request is entered first under the same number that the reply carries.
    /// </summary>
    void Reply(int command, string flags)
    {
        SocketManager.GetInstance().PushMessage(24, command, new ASObject { ["type"] = 1 }, ++number);
        var gifts = flags.Select((flag, index) => new ASObject { ["flag"] = flag - '0', ["day"] = index + 1 }).ToArray();
        ((ISocketListener)SocketManager.GetInstance()).OnReceive(new SocketProtocol
        {
            Sn = number,
            Dest = 24,
            Cmd = command,
            Response = new ASObject { ["actionResult"] = new ASObject { ["result"] = 1 }, ["dayAwardList"] = gifts },
        });
    }

    /// <summary>Two lists of gifts: 1 is taken, 2 ready, 3 not yet. With the last one the button goes, too.</summary>
    [Theory]
    [InlineData("112", "", true, true)]
    [InlineData("111", "12", true, true)]
    [InlineData("111", "13", false, true)]
    [InlineData("111", "11", false, false)]
    public void TheButtonOfTheGiftsFollowsBothLists(string days, string luxury, bool isMarked, bool isShown)
    {
        var isSeen = false;
        city.AddObserver(CityEventType.UPDATE_VISIBLE, button => isSeen = ((CityNavigationValue)button!).value);
        // The marks must exist before the replies come, and nothing else here asks for them.
        Assert.NotNull(ModelManager.GetModel<DailyRewardMarks>());
        // Whoever asks twice must not be told of twice as many.
        foreach (var _ in (ReadOnlySpan<int>)[1, 2])
        {
            Reply(5, days);
            if (luxury.Length > 0)
                Reply(27, luxury);
        }

        Assert.Equal((isMarked, isShown), (city.GetFlag(ModuleName.ServiceGift), isSeen));
    }

    [Fact]
    public void InvitationsWaitInALineThatKeepsOnlyTheLast()
    {
        var shown = 0;
        city.AddObserver(CityEventType.SHOW_INVITE, _ => shown++);
        // Users 1 to 12 invite, and 12 does so twice. That makes 13 events but 12 showings, as the
        // repeated one is passed over; the last ten, 3 to 12, stay in the line.
        foreach (var user in Enumerable.Range(1, 12).Append(12))
            ModelManager.GetModel<GlobalModel>().NotifyAnObserver(GlobalEventType.INVITE_TEAM, new CityInviteValue { user_id = user, nickname = "北岸", team_id = "t" });
        Assert.Equal(12, shown);
        Assert.Equal([.. Enumerable.Range(3, 10)], city.Invites!.Cast<CityInviteValue>().Select(invite => invite.user_id));
    }
}
