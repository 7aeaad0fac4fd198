/*
 * Sends requests straight to a local server, past the screens, and checks the refusals. xUnit
 * builds the class anew for each case, so each gets its own server and a client that has entered.
 * The theory turns a short text into a request; the other test empties the tactics and enters
 * again to see them restored.
 */
using System.Globalization;
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What the server says to wishes that a screen wouldn't offer: about tactics, the skills of a side, and talents.</summary>
public sealed class GrowthRefusalTests : IDisposable
{
    readonly Server server = new(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", Clock = new FakeClock(), Random = new Random(1) });
    readonly TestClient client;

    public GrowthRefusalTests()
    {
        client = new TestClient(server);
        client.Enter(server, "小满满");
    }

    public void Dispose()
    {
        client.Dispose();
        server.Dispose();
    }

    Player Player => server.See(static player => player);

    /// <param name="wish">"tid=3,num=1"; a scroll that the next tactic needs is called "scroll".</param>
    [Theory]
    [InlineData(31, 2, "form_id=3", "锥形阵达到20级后才能激活")]
    [InlineData(31, 3, "tid=3", "请先激活该阵法")]
    [InlineData(31, 10, "tid=2,fargment_tid=scroll,num=1", "这种残卷还要用来激活阵法")]
    [InlineData(37, 2, "id=2,pos=1", "您还没有习得该技能")]
    [InlineData(37, 2, "id=1,pos=2", "该技能栏尚未开启")]
    [InlineData(37, 3, "id=1", "鼓谱不足")]
    [InlineData(2, 28, "id=7041", "尚未满足激活条件")]
    [InlineData(2, 28, "id=7012", "已达上限")]
    [InlineData(2, 30, "type=1,id=7041", "该技能尚未激活")]
    [InlineData(2, 31, "istr=0", "您没有这个物品")]
    public void ImpossibleWishesChangeNothing(int module, int command, string wish, string refusal)
    {
        var silver = Player.User.silver;
        // This id is known only once the server runs, so the cases write "scroll" and it is put in
        // here.
        var scroll = Player.Things.TacticsFragments[0].etid.ToString(CultureInfo.InvariantCulture);
        // "id=2,pos=1" becomes two fields whose values stay strings; a field named twice would
        // throw in ToDictionary.
        var request = new ASObject(wish.Replace("scroll", scroll).Split(',').Select(static field => field.Split('=')).ToDictionary(static field => field[0], static field => (object?)field[1]));
        var answer = client.Ask(module, command, request);
        Assert.Equal((0, refusal, silver), (answer["result"], answer["msg"], Player.User.silver));
    }

    [Fact]
    public void CharactersFromBeforeTacticsFindTheFirstOneInUse()
    {
        server.Do(static player => player.Things.Tactics.Clear());
        // Entering is what fills the emptied list: one tactic for each formation row, in table
        // order, with only number 1 composed and in use.
        client.Enter(server, "小满满");
        var tactics = Player.Things.Tactics;
        Assert.Equal(server.World.Tables.All<XmlFormation>().Select(static row => row.id), tactics.Select(static tactic => tactic.fid));
        Assert.Equal([(1, 1)], tactics.Where(static tactic => tactic.combine == 1).Select(static tactic => (tactic.fid, tactic.is_on)));
    }
}
