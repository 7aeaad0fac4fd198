using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Seven days of gifts, tasks and bargains, by taps, and what is left of them afterwards.</summary>
public sealed class FeastTests : IDisposable
{
    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public FeastTests() => host.Enter();

    public void Dispose() => host.Dispose();

    /// <summary>Taps the first button that can be used in the list, and closes what comes of it.</summary>
    void TakeFirst(string module)
    {
        host.Run(0.5f);
        host.Tap(host.Find($"Modules/{module}/Canvas/ScrollView/ListContent").GetBelow<Button>().First(static button => button.Object.Name == "Get" && button is { Usable: true, IsDim: false }).Object);
        host.RunUntil(static () => PopupManager.Root!.Find("RewardPopup(Clone)") is not null);
        RewardPopup.Hide();
        host.Run(0.5f);
    }

    [Theory]
    [InlineData(7)]
    [InlineData(6)]
    public void TheCarnivalOpensDayByDayAndPaysWhatWasForgotten(int daysThere)
    {
        host.OpenModule(ModuleName.SevenDay);
        host.Run(1);
        var gold = GlobalModel.GetUser().gold;
        TakeFirst(ModuleName.SevenDay);
        Assert.Equal(gold + 20, GlobalModel.GetUser().gold);
        Assert.Throws<InvalidOperationException>(() => host.Ask(32, 8, new ASObject { ["id"] = 10, ["type"] = 1, ["day"] = 1 }));
        Assert.Throws<InvalidOperationException>(() => host.Ask(32, 8, new ASObject { ["id"] = 20, ["type"] = 1, ["day"] = 2 }));

        host.Clock.Advance(TimeSpan.FromDays(daysThere - 1));
        host.Run(2);
        host.Clock.Advance(TimeSpan.FromDays(11 - daysThere));
        host.Run(2);
        var grants = host.See(player => player.Part<RewardCenter.State>().Grants);
        // Who has stayed away isn't thanked for coming on the last day.
        Assert.Equal(daysThere == 7, grants.Exists(static grant => grant.Title == "七日盛典" && grant.Reward.Contains("6,12304,1")));
        Assert.Equal(host.Server.World.Last("0:00"), grants.Find(static grant => grant.Title == "七日盛典")!.Time);
    }

    /// <summary>Nobody pays for what no longer counts, and what was reached can be claimed.</summary>
    [Theory]
    [InlineData("TabAward", "已结束")]
    [InlineData("TabDay2", "领取")]
    public void AfterItsSevenDaysItSaysWhatCanNoLongerBeReached(string tab, string said)
    {
        host.Clock.Advance(TimeSpan.FromDays(7));
        host.OpenModule(ModuleName.SevenDay);
        host.Run(1);
        host.Find($"Modules/SevenDay/Tab/{tab}").Get<Toggle>()!.IsOn = true;
        host.Run(1);
        Assert.Equal(said, host.Find("Modules/SevenDay/Canvas/ScrollView/ListContent").GetBelow<Button>(false).Last(static button => button.Object.Name == "Get").Text);
    }

    /// <summary>Everything that counts as a deed asks the carnival, also one that hasn't begun any more.</summary>
    [Fact]
    public void WhoseClockHasGoneBackPlaysOn()
    {
        host.Do(static player => player.Part<Carnival.State>().Begun = player.World.Today.AddDays(30));
        host.Ask(32, 9, []);
        host.OpenModule(ModuleName.SevenDay);
        host.Run(1);
    }

    [Fact]
    public void ALostAnswerDoesNotEndIt()
    {
        ClientHost.LogInAgain();
        host.OpenModule(ModuleName.SevenDay);
        host.Run(1);
        var isGivenUp = false;
        ModelManager.GetModel<SevenDayModel>().AddObserver(SevenDayEventType.ENDED, _ => isGivenUp = true);
        host.Server.Switches.Lost.Add((32, 7));
        host.Tap("Modules/SevenDay/Tab/TabDay1");
        host.RunUntil(() => isGivenUp, 3 * Config.Timeout);
        host.Run(0.5f);
        Assert.True(host.Find("Modules/SevenDay").IsShown);
        Assert.True(ModelManager.GetModel<CityModel>().IsHasSevenDay);
        // A gift of the tab before would be claimed as one of the new tab's tasks.
        Assert.Empty(host.Find("Modules/SevenDay/Canvas").GetBelow<UIItemRenderer>(false));
    }

    [Fact]
    public void TheLastDayBringsWhatIsPromised()
    {
        Check(XmlModel.Get<XmlSeven>(7)!, XmlModel.Get<XmlLoginGift>(70)!);
        Check(XmlModel.Get<XmlSevenA>(7)!, XmlModel.Get<XmlLoginGift_A>(70)!);

        static void Check(XmlSeven day, XmlLoginGift gift) =>
            Assert.Equal(day.id6, XmlModel.Get<XmlItemDirect>(ResourceValue.ParseAll(gift.up_rewards.Replace("#", "0"))[0].id)?.preview);
    }

    [Fact]
    public void TheFestivalsOwnMoneyBuysInItsShop()
    {
        host.OpenModule(ModuleName.FestivalActivity);
        host.Run(1);
        TakeFirst(ModuleName.FestivalActivity);
        var player = ModelManager.GetModel<GlobalModel>();
        var currency = ModelManager.GetModel<FestivalActivityModel>().InfoVo!.rewardId;
        Assert.Equal(10, player.GetDirectCountByID(currency));
        host.Tap("Modules/FestivalActivity/Tab/TabDay2");
        host.Run(0.5f);
        TakeFirst(ModuleName.FestivalActivity);
        Assert.Equal(5, player.GetDirectCountByID(currency));

        // He has come on the third day: the first one has no thanks for coming, only for payments.
        Assert.Equal([13, 12, 11], ((object?[])host.Ask(24, 42, new ASObject { ["type"] = 1, ["day"] = 1 })["info"]!).Cast<ASObject>().Select(static gift => gift.Int("id")));
    }
}
