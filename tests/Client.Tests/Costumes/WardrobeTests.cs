/*
 * Plays through the wardrobe on a running client with a local server: wearing a costume, raising
 * its collection entry and paying for levels. The constructor enters the game and outfits the
 * player on the server, then lets the client catch up before the model is read. The tests tap
 * scene objects by path or call the model, and wait with RunUntil for the server's answer. Several
 * compare both sides, since the client's numbers alone wouldn't show what the server holds.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class WardrobeTests : IDisposable
{
    /// <summary>
    /// The material that both the level of a costume and its collection entry are paid with; its id
    /// is used for the stock and for filtering costs.
    /// </summary>
    const int brocade = 12201;

    readonly ClientHost host = new();
    readonly DressModel model;

    public WardrobeTests()
    {
        host.Enter();
        // Runs against the server's player. The two costumes are the first two rows for the
        // player's sex, which the tests rely on when they take the last two owned or the first of
        // the house.
        host.See(static player =>
        {
            player.User.level = 60;
            player.Add(MajorType.Silver, 10_000_000);
            player.Add(ResourceType.DirectBid, brocade, 100);
            foreach (var costume in player.World.Tables.All<XmlDress>().Where(row => row.gender == player.User.sex).Take(2))
                player.Add(ResourceType.DressBid, costume.id, 1);
            return 0;
        });
        // Gives the client time to receive what the server has just added.
        host.Run(0.5f);
        model = ModelManager.GetModel<DressModel>();
    }

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    /// <summary>
    /// In table order, so index 0 is a costume given above and the last one has not been collected.
    /// </summary>
    static XmlDress[] House => [.. XmlModel.GetAll<XmlDress>().Where(static row => row.gender == GlobalModel.GetUser().sex)];

    /// <summary>
    /// Worked out anew at each reading from the hero with is_on 1, so readings before and after a
    /// change can be compared.
    /// </summary>
    static float Attack => HeroHelper.CalculateAllAttribute(Player.GetLineupHeroes().Find(static hero => hero.is_on == 1)!)[AttributeId.Attack];

    public void Dispose() => host.Dispose();

    [Fact]
    public void OneCostumeIsWornAndMakesItsWearerStronger()
    {
        host.OpenModule(ModuleName.Formation);
        host.Run(1);
        host.Tap("Modules/Formation/Lineup/FormationOthersViewPopup/HeroStrengthen/Center/HeroInfo/Dress");
        host.Run(1);
        // A costume already worn would raise the starting attack and spoil the comparisons.
        if (Player.GetSetupDress() is { } worn)
        {
            model.DoSetdown(worn.etid);
            host.RunUntil(() => worn.hpos == 0);
        }

        var (first, second) = (Player.EquipDresses[^2], Player.EquipDresses[^1]);
        // The better one was given last.
        Assert.Equal(second, model.GetBackupDresses()[0]);
        var before = Attack;
        Wear(first);
        Assert.True(Attack > before);
        var figure = XmlModel.Get<XmlHero>(DressRules.FigureOf(XmlModel.Get<XmlDress>(first.item_id)!))!.body_img;
        // The server's fighters must include the costume's figure exactly once: the wearer has it
        // and nobody else.
        Assert.Equal(figure, Assert.Single(host.See(static player => Sides.Of(player).Fighters.Select(static fighter => fighter.Card.body_img).ToList()), body => body == figure));
        Wear(second);
        // Putting on the second takes off the first without a request for it, as only one can be
        // worn.
        Assert.Equal(0, first.hpos);
        model.DoSetdown(second.etid);
        host.RunUntil(() => second.hpos == 0);
        // Exactly equal: nothing of either costume may remain once it is off.
        Assert.Equal(before, Attack);

        // One that comes now is there at once, and the way back leads to the line-up.
        host.Run(0.5f);
        host.Tap("Modules/Dress/DressForm/List");
        host.Run(1);
        // Given while the list is open, so its row has to appear without the screen being opened
        // again.
        host.Do(static player => player.Add(ResourceType.DressBid, player.World.Tables.All<XmlDress>().Last(row => row.gender == player.User.sex).id, 1));
        host.RunUntil(() => host.Find("Modules/Dress/DressList").GetBelow<DressBackupItemRenderer>().Exists(row => row.Data == Player.EquipDresses[^1] && row.Object.IsShown));
        host.Tap("Modules/Dress/DressList/Back");
        host.Run(0.5f);
        host.Tap("Modules/Dress/DressForm/Back");
        Assert.Equal(ModuleName.Formation, ModuleManager.Current!.Name);

        // Expects the costume form to be open, and leaves it open for the next call: it waits
        // until the server has confirmed the place and the form has come back.
        void Wear(EquipDressValue dress)
        {
            host.Tap("Modules/Dress/DressForm/List");
            host.Run(1);
            host.Tap(host.Find("Modules/Dress/DressList").GetBelow<DressBackupItemRenderer>().Find(row => row.Data == dress)!.Object.Find("Setup")!);
            host.RunUntil(() => dress.hpos > 0 && host.Find("Modules/Dress/DressForm").Active);
        }
    }

    [Fact]
    public void TheHouseRaisesWhatWasCollectedAndShowsTheRestOnTheLord()
    {
        host.OpenModule(ModuleName.Dress);
        host.Run(1);
        host.Tap("Modules/Dress/DressForm/House");
        host.Run(1);
        var (mine, missing) = (House[0], House[^1]);
        var before = Attack;
        host.Tap(Cell(mine).Find("Upgrade")!);
        host.Run(0.5f);
        host.Tap("EquipBuffUp(Clone)/BtnYes");
        host.RunUntil(() => Player.GetDressCollectByID(mine.id)?.level == 1);
        Assert.True(Attack > before);
        // The dialog stays open after a raise, so it has to be closed before the house can be
        // tapped.
        host.Tap("EquipBuffUp(Clone)/BtnNo");
        host.Run(0.5f);

        host.Tap(Cell(missing).Find("Output")!);
        host.Run(0.5f);
        Assert.Contains(missing.gain, host.Find("DressOutput(Clone)/Description").Get<Label>()!.Text, StringComparison.Ordinal);
        host.Tap("DressOutput(Clone)/Close");
        host.Run(0.5f);
        host.Tap(Cell(missing).Find("Try")!);
        host.Run(0.5f);
        Assert.NotNull(host.Find("DressTry(Clone)/Image").Get<Picture>()!.Image);
        Assert.Equal(GlobalModel.GetUser().sex, XmlModel.Get<XmlHero>(DressRules.FigureOf(missing))!.gender);

        // Looks the cell up again at each use, by its table row and not by its place in the list.
        SceneObject Cell(XmlDress dress) => host.Find("Modules/Dress/DressHouse").GetBelow<DressHouseRender>().Find(cell => cell.Data == dress)!.Object;
    }

    [Fact]
    public void LevelsCostWhatTheySayAndStay()
    {
        var dress = Player.EquipDresses[^1];
        var row = XmlModel.Get<XmlDress>(dress.item_id)!;
        // Plain numbers taken beforehand, because the answers change these records in place.
        // Without a collection entry the level counts as 0.
        var (level, collected, owned) = (dress.level, Player.GetDressCollectByID(row.id)?.level ?? 0, Player.GetDirectCountByID(brocade));
        // Both prices are texts that may name several resources; only the brocade in them is added
        // up and compared with the stock.
        var needed = new[] { DressRules.NextLevel(XmlModel.GetInstance(), dress)!, row.cost_attribute }
            .SelectMany(ResourceValue.ParseAll).Where(static cost => cost.id == brocade).Sum(static cost => cost.num);
        model.DoStrengthen(dress.etid);
        host.RunUntil(() => dress.level == level + 1);
        model.DoGetUpItemRequest(new ASObject { ["itemid"] = row.id });
        host.RunUntil(() => Player.GetDressCollectByID(row.id)?.level == collected + 1);
        Assert.Equal(owned - needed, Player.GetDirectCountByID(brocade));
        // The server has to hold the same two levels as the client, each exactly one higher.
        Assert.Equal((level + 1, collected + 1), host.See(player => (player.Things.Dresses.Find(own => own.etid == dress.etid)!.level,
            player.Things.DressCollect.Find(entry => entry.id == row.id)!.level)));
    }
}
