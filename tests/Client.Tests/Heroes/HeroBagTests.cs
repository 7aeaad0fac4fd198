/*
 * Works the hero bag by taps: heroes are put together from pieces, locked and sold, and the marks
 * and places on the screen are watched meanwhile. Each test gets its own host, on which the
 * constructor opens the module and lets it settle. Tab 0 of the menu lists heroes and tab 1
 * pieces, both in the same list object, so the client has to run for a while after a change of
 * tabs before a row is used. Results are read from the client's store and from what is shown.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The hero bag as a player uses it.</summary>
public sealed class HeroBagTests : IDisposable
{
    const string list = "Modules/Hero/ListPanel/ListContent";

    readonly ClientHost host = new();

    public HeroBagTests()
    {
        host.OpenModule(ModuleName.Hero);
        host.Run(1.5f);
    }

    public void Dispose() => host.Dispose();

    static GlobalModel Store => ModelManager.GetModel<GlobalModel>();

    [Fact]
    public void PiecesBecomeAHeroOneIsLockedAndOthersAreSold()
    {
        var before = Store.Heroes.Count;
        host.Tap(host.Find("Modules/Hero/Menu/Tab").Children[1]);
        host.Run(1.5f);
        host.Tap(host.Find(list).Children[0].Find("Combine")!);
        host.Run(1);
        Assert.Equal(before + 1, Store.Heroes.Count);

        // Kept as an array from before the lock and the sale, so that the same records can be
        // asked afterwards who stayed and who went.
        var offered = ModelManager.GetModel<HeroModel>().GetAllHeroForSell().Cast<HeroCheckValue>().Select(static entry => entry.hero).ToArray();
        HeroLocks.Set(offered[0], true);
        host.Tap(host.Find("Modules/Hero/Menu/Tab").Children[0]);
        host.Run(1.5f);
        host.Tap("Modules/Hero/Menu/ButtonSell");
        host.Run(0.5f);
        var silver = Store.User.silver;
        foreach (var row in host.Find("SellItemPopup(Clone)/ScrollView").GetBelow<UIHeroSellItemRenderer>().Take(2))
            host.Tap(row.Object.Find("CheckBox")!);
        host.Tap("SellItemPopup(Clone)/Bottom/Sell");
        host.Run(1);
        // The first was locked, so the two rows ticked are the second and the third. A sold record
        // ends with num 0.
        Assert.Equal([1L, 0L, 0L], offered.Take(3).Select(static hero => hero.num));
        Assert.True(Store.User.silver > silver);
        // One hero was put together and two were sold: before + 1 - 2.
        Assert.Contains($"{before - 1}/", host.Find("Modules/Hero/Bottom/LabelCapacity").Get<Label>()!.Text);
    }

    [Fact]
    public void TheListStaysWhereAHeroWasPutTogether()
    {
        host.Do(static player =>
        {
            // Pieces for twelve heroes make the list long enough to scroll.
            foreach (var row in player.World.Tables.All<XmlHerosDebris>().Take(12))
                player.Add(ResourceType.HeroDebrisBid, row.id, row.compose_num);
        });
        host.Tap(host.Find("Modules/Hero/Menu/Tab").Children[1]);
        host.Run(1.5f);
        var panel = host.Find("Modules/Hero/ListPanel");
        panel.Get<ScrollView>()!.ScrollBy(new Vector2(0, 300));
        var (place, before) = (panel.Position, Store.Heroes.Count);
        host.Tap(host.Find(list).Children[3].Find("Combine")!);
        host.Run(1);
        Assert.Equal((before + 1, place), (Store.Heroes.Count, panel.Position));
    }

    [Fact]
    public void TheTabOfPiecesCallsWhileAHeroCanBePutTogether()
    {
        var tab = host.Find("Modules/Hero/Menu/Tab").Children[1];
        host.Tap(tab);
        host.Run(1.5f);
        List<bool> dots = [];
        // Puts heroes together until no row shows its button. The rows are looked up anew each
        // round, since the list changes with each hero made.
        while (host.Find(list).Children.FirstOrDefault(static row => row.Find("Combine") is { IsShown: true })?.Find("Combine") is { } combine)
        {
            host.Tap(combine);
            host.Run(1);
            // Noted after the client has run for a second, so that the dot belongs to the pieces
            // that are left now.
            dots.Add(tab.Find("Flag") is { Active: true });
        }

        // The dot must stand while one more hero can be made and go out with the last one. This
        // needs at least two rounds; a single one would fail here.
        Assert.Equal([true, false], dots.TakeLast(2));
    }

    [Fact]
    public void WhoSellsAHeroStaysWhereHeReads()
    {
        var plain = ModelManager.GetModel<HeroModel>().GetAllHeroForSell().Cast<HeroCheckValue>().First().hero.hero_id;
        // Twenty copies of a hero who can be sold lengthen both the bag and the sale list, so that
        // both can be scrolled.
        host.Do(player => player.Add(ResourceType.HeroBid, plain, 20));
        host.Run(1);
        ModelManager.GetModel<HeroModel>().Clear();
        host.Tap(host.Find("Modules/Hero/Menu/Tab").Children[1]);
        host.Tap(host.Find("Modules/Hero/Menu/Tab").Children[0]);
        host.Run(1.5f);
        var bag = host.Find("Modules/Hero/ListPanel");
        bag.Get<ScrollView>()!.ScrollBy(new Vector2(0, 300));
        var placeInBag = bag.Position;
        host.Tap("Modules/Hero/Menu/ButtonSell");
        host.Run(0.5f);
        var panel = host.Find("SellItemPopup(Clone)/ScrollView");
        panel.Get<ScrollView>()!.ScrollBy(new Vector2(0, 500));
        var (place, owned) = (panel.Position, Store.Heroes.Count);
        host.Tap(panel.GetBelow<UIHeroSellItemRenderer>()[5].Object.Find("CheckBox")!);
        host.Tap("SellItemPopup(Clone)/Bottom/Sell");
        host.Run(1);
        // One sale must move neither the popup's list nor the bag behind it.
        Assert.Equal((owned - 1, place, placeInBag), (Store.Heroes.Count, panel.Position, bag.Position));
    }

    [Fact]
    public void TheLordsRowShowsHisNewLevel()
    {
        // The label is looked up once and asked again after the rise, so the row must change in
        // place.
        var level = host.Find(list).Children[0].Find<Label>("Level")!;
        Assert.Equal($"Lv.{Store.User.level}", level.Text);
        var next = $"Lv.{Store.User.level + 1}";
        // Gives exactly what is missing to the next level.
        host.Do(static player => player.Learn(player.User.max_exp - player.User.exp));
        host.WaitFor(() => level.Text == next);
    }

    /// <summary>One whom the server keeps would keep all others from being sold.</summary>
    [Fact]
    public void NobodyWhoIsFondOfThePlayerIsForSale()
    {
        static HeroValue[] Offered() => [.. ModelManager.GetModel<HeroModel>().GetAllHeroForSell().Cast<HeroCheckValue>().Select(static entry => entry.hero)];
        var friend = Offered()[0];
        // Set on the client's record alone. The next call of Offered draws up the list anew and so
        // sees it.
        friend.now_exp = 10;
        Assert.DoesNotContain(friend, Offered());
    }

    [Fact]
    public void OnlyWhoCanStillBeRebornHasARedDot()
    {
        var row = host.Find(list).GetBelow<UIHeroItemRenderer>()[2];
        var hero = (HeroValue)row.Data!;
        hero.isRevivable = true;
        row.Data = hero;
        Assert.True(row.Object.Find("Flag")!.Active);
        // isRevivable stays true, but without silver the dot must go all the same. Assigning Data
        // draws the row again even though the record is the same object.
        Store.User.silver = 0;
        row.Data = hero;
        Assert.False(row.Object.Find("Flag")!.Active);
    }

    /// <summary>
    /// Entries are compared whole, so taking out 12 leaves 123 alone. A new number goes to the end,
    /// and the others keep their order.
    /// </summary>
    [Theory]
    [InlineData("5|123|12", 12, false, "5|123")]
    [InlineData("5|123|12", 5, false, "123|12")]
    [InlineData("12", 12, false, "")]
    [InlineData("", 12, true, "12")]
    [InlineData("5", 12, true, "5|12")]
    public void LocksAreKeptAsAList(string before, int htid, bool isLocked, string after) => Assert.Equal(after, HeroLocks.With(before, htid, isLocked));
}
