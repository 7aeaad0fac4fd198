/*
 * Shows page templates that features share, filled from plain numbers. Gifts and Sale give their
 * lists the integers 0 to 8, and the row classes tied to templates by OnTemplate, GiftRow and
 * SaleGoods, turn each number into texts, goods and a button state. People fills its heads
 * directly, with no list between.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>The kinds of pages that many features share, with the data of none.</summary>
static class Pages
{
    [Sample("Workbench/GiftPage")]
    static void Gifts(ClientHost host)
    {
        host.Enter();
        var page = Page(host, "GiftPage").Get<EventPage>()!;
        (page.Title, page.About) = ("有福同享", "全服达到目标的人数越多，大家得到的就越多。\\n每一档都可以领取一次。");
        // Three days, two hours, five minutes and nine seconds, counted in seconds, so each part
        // of the time left has a value.
        page.Begin(3 * 86400 + 7509);
        page.Fill(new ListCollection(Enumerable.Range(0, 9).ToArray()));
    }

    [Sample("Workbench/SalePage")]
    static void Sale(ClientHost host)
    {
        host.Enter();
        Page(host, "SalePage").Find<UIListContent>("ScrollView/ListContent")!.DataProvider = new ListCollection(Enumerable.Range(0, 9).ToArray());
    }

    /// <summary>
    /// The object gets the template's name as well. The ! checks nothing at run time, so a wrong
    /// name fails at Make.
    /// </summary>
    static SceneObject Page(ClientHost host, string name) => AssetManager.Instace.LoadAtModule(name, "Workbench")!.Make(host.ModulePlace, name);

    [Sample("Workbench/People")]
    static void People(ClientHost host)
    {
        host.LoadTables();
        var page = host.Put("Workbench/People");
        page.Find<Person>("Person1")!.Show(15036, "阿梨不吃梨", 152, 48_868_100, "长明殿");
        // Later calls leave out trailing arguments that the first one gives, so the display
        // without them is seen too.
        page.Find<Person>("Person2")!.Show(15037, "老王修灯", 8);
        page.Find<Person>("Person3")!.Show(11001, "半盏茶", 46, 145_400);
        page.Find<HeroHead>("Head")!.Show(11001);
    }
}

[OnTemplate("Workbench/GiftRow")]
sealed class GiftRow : RewardRow<int>
{
    /// <summary>
    /// Rows pick by remainder, so with five entries row 5 repeats row 0. ParseAll reads each entry
    /// as comma-separated groups parted by bars.
    /// </summary>
    static readonly string[] rewards = ["9,99902,50", "6,12020,2|9,99901,20000", "6,12071,5|6,12023,1|9,99901,50000", "7,11001,1|6,12020,2|9,99901,200000|9,99902,100", "6,12020,2|9,99901,20000|6,12071,5|6,12023,1|9,99901,1234567|9,99902,100"];

    protected override void Show(int number)
    {
        // Calls the inherited overload with four arguments, not itself. Number 1 gives 20 people,
        // level 25, state 2 and 7/10; from number 2 on, Min holds the progress at 10/10.
        Show($"全服{number * 10 + 10}人达到{number * 5 + 20}级", RewardCells.ByKind(ResourceValue.ParseAll(rewards[number % rewards.Length])), (number + 1) % 3, $"{Math.Min(number * 7, 10)}/10");
    }
}

[OnTemplate("Workbench/SalePage")]
sealed class SalePage : Component
{
    public void OnClose() => Object.Destroy();
}

/// <summary>
/// The wares are read from the tables once, when the class is first used, so the tables must be
/// loaded by then; Sale calls Enter before it makes the page.
/// </summary>
[OnTemplate("Workbench/SaleGoods")]
sealed class SaleGoods : SaleRow<int>
{
    static readonly string[] prices = ["9,99902,50", "9,99901,123456", "9,99902,500000", "9,99906,100", "6,12071,3"];

    /// <summary>Those that take most words to describe.</summary>
    static readonly List<ResourceValue> wares = [.. XmlModel.GetAll<XmlItemDirect>().Select(static row => new ResourceValue { bid = ResourceType.DirectBid, id = row.id, num = 5 })
        .Concat(XmlModel.GetAll<XmlHerosDebris>().Select(static row => new ResourceValue { bid = ResourceType.HeroDebrisBid, id = row.id, num = 10 }))
        .OrderByDescending(static thing => GoodsText.InfoOf(thing).Length)];

    protected override void Show(int number)
    {
        var thing = wares[number];
        // Only the first parsed price is used. The remaining count runs from 5 down to 1 and
        // starts again, never reaching 0: number 4 leaves 1, number 5 leaves 5. Number 5 is sold
        // out, number 6 opens later, and the others pass null for the state.
        Show(thing, ResourceValue.ParseAll(prices[number % prices.Length])[0], $"{GoodsText.InfoOf(thing)}\n今日剩余 {5 - number % 5} 次", number == 5 ? ButtonState.SoldOut : number == 6 ? ButtonState.OpensAt(60) : null);
    }
}
