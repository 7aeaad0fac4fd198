/*
 * Checks how feeding a hero raises his affection, from the price of a level up to the screens that
 * show it. One test asks AffectionTable alone, one lets a TestClient talk to a Server and reads
 * the raw reply, and the others drive a ClientHost and wait until the client's models or screens
 * show the result. The tests lean on two ids: hero_id names the kind of hero, while htid names one
 * hero of the player's, so two copies share the first and differ in the second.
 */
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class AffectionTests
{
    const int template = 11001;
    const int plain = 12031;
    const int good = 12033;

    /// <summary>
    /// With 100 to a level, 25 missing points cost 20, and a single missing point costs 20 as well.
    /// A price of 0 is right only when nothing is missing.
    /// </summary>
    [Theory]
    [InlineData(0, 80)]
    [InlineData(75, 20)]
    [InlineData(99, 20)]
    [InlineData(100, 0)]
    public void NoPartOfALevelIsFree(int experience, int gold) => Assert.Equal(gold, new AffectionTable([100]).PriceOfRest(0, experience));

    /// <summary>A hero whose affection is 1, and who has 100 of 150, meets what the player owns: 3 plain portions of 10 and 4 good ones of 200.</summary>
    [Theory]
    [InlineData("good", 2, 150, "")]
    [InlineData("all", 2, 180, "")]
    [InlineData("gold", 2, 0, "")]
    [InlineData("stranger", 1, 100, "该武将不能使用情义值功能")]
    [InlineData("stone", 1, 100, "您没有这种食物")]
    [InlineData("top", 20, 0, "情义值已到达上限")]
    public void AHeroGrowsFondOfWhoFeedsHim(string gift, int level, int experience, string refusal)
    {
        // Affection 1 needs 150. One good portion makes 100 + 200 = 300, which leaves 150 at
        // affection 2. Feeding all takes the 3 plain portions first, which makes 130, then one
        // good one, 330, which leaves 180, and stops at that level. Gold fills exactly what was
        // missing, so 0 is left.
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "begin", Random = new NoLuck() });
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        HeroValue hero = new();
        DirectValue[] stacks = [];
        server.Do(player =>
        {
            player.User.level = 30;
            // New things are appended, so the hero is the last one, and the last three stacks are
            // the plain food, the good food and 12061, in this order. The indexes below depend on
            // it.
            player.Add($"7,{template},1|6,{plain},3|6,{good},4|6,12061,1");
            hero = player.Things.Heroes[^1];
            (hero.daoheng_lv, hero.now_exp) = gift == "top" ? (20, 0) : (1, 100);
            stacks = [.. player.Things.Directs[^3..]];
        });

        // Food 0 means gold with command 3 and everything with command 4; other numbers are the
        // etid of a stack. The stranger's case sends 11004 with the tid of a hero who is 11001, so
        // the two ids contradict each other.
        var (food, command) = gift switch { "gold" => (0, 3), "stone" => (stacks[2].etid, 3), "all" => (0, 4), _ => (stacks[1].etid, 3) };
        var reply = client.Ask(27, command, new { hero_id = gift == "stranger" ? 11004 : template, food_id = food, tid = hero.htid });
        Assert.Equal(refusal, reply["msg"] ?? "");
        // The server's own hero is read as well, because a refusal must leave him exactly as he
        // was.
        server.Do(_ => Assert.Equal((level, experience), (hero.daoheng_lv, hero.now_exp)));
        if (refusal.Length > 0)
            return;
        // After a gift the reply has to agree with the server's hero. 200 is what affection 2
        // needs, against the 150 before.
        var friend = (ASObject)reply["afterEatFoodList"]!;
        Assert.Equal((level, experience, 200), (friend["daoheng_lv"], friend["now_exp"], friend["need_exp"]));
    }

    [Fact]
    public void TwoHeroesAreFedOneAfterTheOtherAndKeepWhatTheyAre()
    {
        using var host = new ClientHost();
        host.OpenModule(ModuleName.DaoHeng);
        var player = ModelManager.GetModel<GlobalModel>();
        var model = ModelManager.GetModel<DaoHengModel>();
        // Both stacks must have arrived before a cell is tapped.
        host.WaitFor(() => model.DaoHengFood.Count == 2);
        host.Run(0.5f);
        var first = player.GetHeroByTID(model.HeroTid)!;
        var (level, count) = (first.daoheng_lv, model.DaoHengFood[0].num);

        const string screen = "Modules/DaoHeng/";
        var food = host.Find(screen + "DaoHengCanvas/Bottom/Scrollview/ItemList").Children[0];
        host.Tap(food.Find("Item")!);
        host.RunUntil(() => model.DaoHengFood[0].num == count - 1);
        host.Tap(screen + "DaoHengCanvas/Bottom/BtnEatAll");
        host.Run(0.5f);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.RunUntil(() => first.daoheng_lv > level);
        // The first hero's values are noted only after this pause, when feeding has come to rest,
        // since the last check compares them.
        host.Run(2);
        (level, var experience) = (first.daoheng_lv, first.now_exp);

        host.Tap(screen + "BtnPnl/BtnShenmo");
        host.Run(0.5f);
        host.Picture("affection/heroes");
        // The cell must belong to another hero and have its Black object switched off.
        var other = host.Find(screen + "DaoHengHeroPanel/HeroPanel/Grid").GetBelow<DaoHengItemRendererController>()
            .First(cell => cell.Data is DaoHengHeroValue friend && friend.hero_id != first.hero_id && !cell.Object.Find("Black")!.Active);
        host.Tap(other.Object.Find("Item")!);
        var second = player.GetHeroByTID(model.HeroTid)!;
        Assert.NotEqual(first.hero_id, second.hero_id);
        // Feeding all may have used up the first stack, so from here on the sum of all stacks is
        // counted.
        count = model.DaoHengFood.Sum(static left => left.num);
        host.Run(0.5f);
        host.Tap(host.Find(screen + "DaoHengCanvas/Bottom/Scrollview/ItemList").Children[0].Find("Item")!);
        host.RunUntil(() => model.DaoHengFood.Sum(static left => left.num) == count - 1);
        Assert.True(second.now_exp > 0 || second.daoheng_lv > 0);
        Assert.Equal((level, experience), (first.daoheng_lv, first.now_exp));
    }

    /// <summary>No hero of this world costs gold there.</summary>
    [Fact]
    public void WhoLacksGoldForTheCollectionIsLedToIt()
    {
        using var host = new ClientHost();
        host.Enter();
        host.Do(static player => player.User.level = 60);
        // All servers of this process share their tables.
        var hero = host.See(static player => player.World.Tables.Get<XmlHero>(player.Things.Heroes.Find(static one => one.hpos == 2)!.hero_id));
        var price = hero.list_attribute;
        hero.list_attribute = "1,60:9,99902,999999999";
        ModelManager.GetModel<DaoHengModel>().DoActivateHeroRequest(new ASObject { ["hero_id"] = hero.id });
        host.RunUntil(() => host.Root.Find("MoneyAlert(Clone)") is not null);
        // The row was changed in place, so the former price has to return before another test
        // reads this hero.
        hero.list_attribute = price;
    }

    /// <summary>Once it was drawn beside its window for good.</summary>
    [Fact]
    public void TheListStandsWhereItStoodAfterAGiftThatWasMadeBesideTheSum()
    {
        using var host = new ClientHost();
        host.Enter();
        HeroPromotePopup.Show(FormationPromoteType.Friendship, ModelManager.GetModel<GlobalModel>().GetHeroByHPos(2), host.ModulePlace, null, false);
        host.Run(2);
        const string page = "Modules/HeroPromotePopup(Clone)/HeroFriendship/";
        var list = host.Find(page + "Center/NatureCanvas/NaturePanel").Get<Panel>()!;
        // Scrolling moves the panel one way and its clip offset the other, so their sum is the
        // place of the window, however far the list has moved.
        var window = list.Object.Position + list.ClipOffset;
        host.Tap(page + "Center/NatureCanvas/RArrow");
        host.Run(1);
        // Nobody taps Yes after BtnEatAll here, so the question that would hold up the gift is
        // switched off first.
        Services.Preferences.Set("IsHideFriendshipEatAlert", $"{TimeHelper.ServerTime}");
        var level = host.Find(page + "Bottom/LabelExp/Level").Get<Label>()!;
        var before = level.Text;
        host.Tap(page + "Bottom/BtnEatAll");
        host.RunUntil(() => level.Text != before);
        host.Run(1);
        host.Tap(page + "Center/NatureCanvas/LArrow");
        host.Run(3);
        Assert.True(Vector2.Distance(window, list.Object.Position + list.ClipOffset) < 1);
    }

    /// <summary>The line-up earns some for who leaves the game open overnight.</summary>
    [Fact]
    public void FoodThatHasComeMeanwhileIsOnTheTable()
    {
        using var host = new ClientHost();
        host.Enter();
        HeroPromotePopup.Show(FormationPromoteType.Friendship, ModelManager.GetModel<GlobalModel>().GetHeroByHPos(2), host.ModulePlace, null, false);
        host.Run(1);
        host.Do(static player => player.Add($"6,{good},4"));
        // The page is already open when the food is added, so it has to take up the change after
        // this news and not while it opens.
        News.Tell(new HalfHourBegan());
        var table = host.Find("Modules/HeroPromotePopup(Clone)/HeroFriendship/Bottom/Scrollview/ItemList");
        host.RunUntil(() => table.GetBelow<DaoHengFoodItemRendererController>(hidden: false).Any(static cell => cell.Data is DaoHengFood { num: 4 }));
    }

    /// <summary>The other one has come first.</summary>
    [Fact]
    public void OfTwoWhoDontKnowThePlayerTheOneWhoFightsIsFed()
    {
        const int musician = 12002;
        using var host = new ClientHost();
        host.Enter();
        host.Do(static player =>
        {
            // Copies the player already owns would be further candidates, so they go first.
            player.Things.Heroes.RemoveAll(static hero => hero.hero_id == musician);
            player.Add(ResourceType.HeroBid, musician, 2);
            (player.Things.Heroes[^1].is_on, player.Things.Heroes[^1].hpos) = (4, 8);
            player.Things.Heroes[^2..].ForEach(player.Tell);
        });
        host.WaitFor(static () => ModelManager.GetModel<GlobalModel>().Heroes.Exists(static hero => hero is { hpos: 8, hero_id: musician }));
        host.OpenModule(ModuleName.DaoHeng);
        var model = ModelManager.GetModel<DaoHengModel>();
        host.WaitFor(() => model.DaoHengHeroVO.Count > 0);
        host.Run(0.5f);
        // The chosen entry is found by hero_id, which both copies share, so the model itself has
        // to settle on one htid. It must be the copy at place 8, though the other stands before it
        // in the list.
        model.NotifyAnObserver(DaoHengModel.HERO_CHOSEN, model.DaoHengHeroVO.Find(static friend => friend.hero_id == musician));
        Assert.Equal(8, ModelManager.GetModel<GlobalModel>().GetHeroByTID(model.HeroTid)!.hpos);
    }

    [Fact]
    public void ANamesakeWhoIsFedTakesNothingFromTheFondest()
    {
        using var host = new ClientHost();
        host.Enter();
        var player = ModelManager.GetModel<GlobalModel>();
        var fondest = player.GetHeroByHPos(2)!;
        host.Do(player => player.Add($"7,{fondest.hero_id},1"));
        host.WaitFor(() => player.Heroes.Exists(hero => hero.hero_id == fondest.hero_id && hero != fondest));
        var namesake = player.Heroes.First(hero => hero.hero_id == fondest.hero_id && hero != fondest);
        // Both heroes have the same hero_id, so tid alone says who eats.
        ModelManager.GetModel<DaoHengModel>().DoEatFoodRequest(new ASObject { ["hero_id"] = namesake.hero_id, ["food_id"] = 0, ["tid"] = namesake.htid });
        host.RunUntil(() => namesake.daoheng_lv == 1);
        // The lookup by hero_id must still give the level of the fondest, not the 1 that the
        // namesake has just reached.
        Assert.Equal(fondest.daoheng_lv, player.GetDaohengHeroByID(fondest.hero_id)!.daoheng_lv);
    }

    /// <summary>Nothing is ever so good that it fills a level.</summary>
    sealed class NoLuck : Random
    {
        /// <summary>
        /// NextDouble stays below 1, so this is close to its upper end, and a chance that is won by
        /// a low draw is lost unless it is almost certain.
        /// </summary>
        public override double NextDouble() => 0.999;
    }
}
