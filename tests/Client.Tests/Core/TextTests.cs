/*
 * Compares the texts that players read, and the dates, countdowns and sorting behind them, with
 * fixed results. The texts are one table of finished strings, so a new case is a new row and needs
 * no test of its own. The other tests stand alone; the one for dates puts its own clock into the
 * services first.
 */
namespace Sixfold.Tests;

public class TextTests
{
    /// <summary>
    /// An int is shortened to one decimal and a long to two, with halves going up: 10500 gives 1.1万
    /// and 10050L gives 1.01万. The unit is chosen before rounding, so 99,999,999 reads 10000.0万 and
    /// not 1.0亿. Of a suit's steps the highest one reached counts: 6 pieces pass 2 and 5 but not 9,
    /// which gives B.
    /// </summary>
    public static TheoryData<string, string> Texts => new()
    {
        { StringHelper.FormatNumber(9999), "9999" },
        { StringHelper.FormatNumber(-20000), "-20000" },
        { StringHelper.FormatNumber(10500), "1.1万" },
        { StringHelper.FormatNumber(99_999_999), "10000.0万" },
        { StringHelper.FormatNumber(2_147_483_647), "21.5亿" },
        { StringHelper.FormatNumber(56789L), "5.68万" },
        { StringHelper.FormatNumber(10050L), "1.01万" },
        { TimeHelper.GetString(360000), "100:00:00" },
        { TimeHelper.GetStringToChinese(90061), "1天1时1分1秒" },
        { TimeHelper.GetWeekString("1,3,0"), "一，三，日" },
        { TimeHelper.GetWeekString("7"), "" },
        { RemainTime.SetDayLeftTime(90061), "1天01时01分01秒" },
        { RemainTime.SetHourLeftTimeStr(3725), "1:02:05" },
        { TimeValue.FormatPrint(125, false), "2:05" },
        { TimeValue.FormatPrint(125, true), "0:02:05" },
        { TimeValue.FormatPrint(86400, false), "1d:0:00:00" },
        { TimeValue.FormatSimpleTime(3599), "59m" },
        { new TimeValue(2, 75, 30).ToString(), "2:00:30" },
        { Util.GetFileNameWithoutMD5("icon-1a2b3c.png"), "icon.png" },
        { Util.GetFileNameWithoutMD5("icon.png"), "icon.png" },
        { Util.GetFileNameWithoutMD5("icon-1a2b3c"), "icon" },
        { Util.Float("0.125").ToString(), "0.12" },
        { MD5.GetMd5String("message digest"), "f96b697d7cb7938d525a2f31aaf161d0" },
        { Base64.Base64Decoede(Base64.Base64Encode("六")), "六" },
        { Base64.Base64Decoede("no base64!"), "no base64!" },
        { ColorConfig.GetColorStr(0) + ColorConfig.GetColorStr(12) + ColorConfig.GetColorStr(3), "[FFD502][FFD502][3EACE6]" },
        { XmlZhenqiSuit.GetSuitEffect("2#A;5#B;9#C", 6) + XmlZhenqiSuit.GetSuitEffect("2#A;5#B;9#C", 1), "B" },
    };

    /// <summary>Eight hours ahead today, three in the last century.</summary>
    [Fact]
    public void DatesAreThoseOfTheZoneAtTheirTime()
    {
        // Until the end of 1999 the rule takes five hours from the base offset of eight, which
        // leaves three. The daylight part is only required by the call and adds zero.
        var before = TimeZoneInfo.AdjustmentRule.CreateAdjustmentRule(DateTime.MinValue.Date, new DateTime(1999, 12, 31), TimeSpan.Zero,
            TimeZoneInfo.TransitionTime.CreateFixedDateRule(DateTime.MinValue, 1, 1), TimeZoneInfo.TransitionTime.CreateFixedDateRule(DateTime.MinValue, 1, 2), TimeSpan.FromHours(-5));
        Services.Clock = new Workbench.FakeClock { Zone = TimeZoneInfo.CreateCustomTimeZone("here", TimeSpan.FromHours(8), "here", "here", "here", [before]) };
        // This is 04:00 UTC, so noon at eight hours ahead. Using the offset that held in 1970
        // would give 07:00.
        const int noon = 1_779_249_600;
        Assert.Equal(new DateTime(2026, 5, 20, 12, 0, 0), TimeHelper.GetTime(noon));
        Assert.Equal(noon, TimeHelper.ConvertDateTimeInt(new DateTime(2026, 5, 20, 12, 0, 0)));
    }

    [Theory]
    [MemberData(nameof(Texts))]
    public void PlayersReadWhatTheyShould(string text, string expected) => Assert.Equal(expected, text);

    [Fact]
    public void ACountdownEndsAtZero()
    {
        var time = new TimeValue(1, 0, 0);
        time--;
        Assert.Equal(("0:59:59", 3599), (time.ToString(), time.AllSecond));
        time.SetTime(1);
        time--;
        // One step more than there are seconds: the countdown has to stay at zero and not go
        // negative.
        time--;
        Assert.True(time.IsEqualZero());
    }

    /// <summary>Comparers may answer just 0 and 1, and equal elements stay as they stood.</summary>
    [Fact]
    public void ListsSortWithAnyComparer()
    {
        // Each key from 0 to 9 occurs ten times, and Order remembers where an element stood, so a
        // sort that swaps equals is noticed.
        var list = new ListCollection(Enumerable.Range(0, 100).Select(i => (Key: i * 37 % 10, Order: i)).ToArray());
        list.Sort((left, right) => (((int Key, int))left!).Key > (((int Key, int))right!).Key ? 1 : 0);
        Assert.Equal(list.Cast<(int Key, int Order)>().OrderBy(item => item.Key).ThenBy(item => item.Order), list.Cast<(int, int)>());
    }
}
