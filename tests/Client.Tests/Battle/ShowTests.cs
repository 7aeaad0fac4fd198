using Sixfold.Workbench;

namespace Sixfold.Tests;

public class ShowTests
{
    /// <summary>The pictures of digits are called after letters: w is 万, y 亿, p the point.</summary>
    [Theory]
    [InlineData(99_999, "99999")]
    [InlineData(958_000, "95p8w")]
    [InlineData(98_000_000, "9800w")]
    [InlineData(199_000_000, "1p9y")]
    [InlineData(2_500_000_000, "25y")]
    public void LargeHitsAreShortAndStillTellHowLarge(long hit, string digits) => Assert.Equal(digits, FightNumber.Short(hit));

    [Theory]
    [InlineData(1, "0,65")]
    [InlineData(2, "-85,45 85,85")]
    [InlineData(6, "-170,150 0,190 170,150 -190,-60 0,-20 190,-60")]
    public void VictimsStandWhereTheBlowsFall(int count, string expected)
    {
        using var host = new ClientHost();
        host.LoadTables();
        var show = host.Put("GuideAction/GuideAction1");
        show.Get<GuideAction>()!.Data = Enumerable.Repeat(new BattleActionValue { hero_id = 11003 }, count).ToArray();
        host.Tick();
        Assert.Equal(expected, string.Join(' ', show.Find("Monster")!.GetBelow<Picture>().Where(static victim => victim.Object.Active).Select(static victim => $"{victim.Object.X},{victim.Object.Y}")));
    }
}
