/*
 * Runs the game client against a server that loses, cuts or damages answers, and checks what the
 * player sees once the client has recovered. Lost withholds the answers to a module and command,
 * CutNext ends the connection in place of the next answer, and Damaged spoils an answer. A typical
 * test opens a page, sets a switch, acts and waits. The server has carried out the request by
 * then, so the client must learn the result without repeating the deed. Tests hold on to records
 * from the models and see the result in them, as a reconnected client updates these in place.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What players notice when a lost connection takes answers along.</summary>
public sealed class LostAnswerTests : IDisposable
{
    readonly ClientHost host = new();

    /// <summary>
    /// xUnit builds the class anew for each test and each row of InlineData, so a test begins with
    /// a fresh host and a player who is already in the game.
    /// </summary>
    public LostAnswerTests()
    {
        host.Enter("墨白");
        ClientHost.LogInAgain();
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Lets the server carry out a request whose answer doesn't come back. The short run gives the
    /// request time to arrive before the connection is dropped. The switch is cleared at the end,
    /// as otherwise the answer would be withheld again when the client repeats its question.
    /// </summary>
    void LoseAnswer(int module, int command, Action ask)
    {
        host.Server.Switches.Lost.Add((module, command));
        ask();
        host.Run(0.2f);
        host.Server.DropConnections();
        host.Server.Switches.Lost.Clear();
    }

    /// <summary>
    /// Counts lines of the client's log, which is how tests see how often something was sent or
    /// tried.
    /// </summary>
    int Count(string line) => host.Lines.Count(each => each.Contains(line));

    [Theory]
    [InlineData(ModuleName.Mail, 12, 1)]
    [InlineData(ModuleName.Friend, 13, 1)]
    [InlineData(ModuleName.BulletinBoard, 28, 1)]
    public void AListThatWasAwaitedComesByItself(string screen, int module, int command)
    {
        LoseAnswer(module, command, () => host.OpenModule(screen));
        var list = host.Find("Modules/" + screen).GetBelow<UIListContent>()[0];
        // Holds for a list without data as well as for an empty one, since a comparison with null
        // gives false.
        Assert.False(list.DataProvider?.Count > 0);
        // Nothing is tapped in between: the client has to ask again of its own accord.
        host.WaitFor(() => list.DataProvider?.Count > 0);
    }

    /// <summary>The player waits until all of it is there; the server is given up for what never comes, and then asked again.</summary>
    [Fact]
    public void AnotherAnswerDoesNotEndTheWaiting()
    {
        var road = ModelManager.GetModel<HandUpModel>();
        host.Server.Switches.Lost.Add((42, 1));
        road.DoHandUpBattleList();
        // The connection stays up here, and the mail list gets through on it. A client that took
        // just any answer for the awaited one would stop waiting now.
        host.Ask(12, 1, new ASObject { ["mtype"] = 1, ["page_id"] = 1 });
        host.Server.Switches.Lost.Clear();
        Assert.Null(road.HandUpBattleListValue);
        // The switch is off, so the next time the client asks for the battle list, it gets it. The
        // longer limit leaves room for the first request to time out.
        host.RunUntil(() => road.HandUpBattleListValue is not null, 60);
    }

    [Fact]
    public void APurchaseIsMadeOnceAndThePlayerSeesWhatCameOfIt()
    {
        host.OpenModule(ModuleName.SecretStore);
        host.Run(1);
        var cell = host.Find("Modules/SecretStore").GetBelow<UISecretStoreItemRenderer>()[0].Object;
        var (gold, jade) = (GlobalModel.GetUser().gold, GlobalModel.GetUser().seyen);
        LoseAnswer(22, 6, () => host.Tap(cell.Find("Buy")!));
        host.WaitFor(() => host.Root.Find("Alert(Clone)") is not null);
        // The cell must show the sale although the answer that would have said so is gone.
        host.RunUntil(() => cell.Find("SoldOut")!.Active);
        Assert.Contains("没有收到答复", host.Find("Alert(Clone)").Get<Alert>()!.uiText!.Text);
        // A list may be asked for twice, but a purchase would be paid twice, so it is sent once.
        // The space at the end keeps commands such as 60 out of the count.
        Assert.Equal(1, Count("发送数据: 22 - 6 "));
        // Either purse may have paid, depending on what the shop offers in its first cell.
        Assert.True(GlobalModel.GetUser().gold < gold || GlobalModel.GetUser().seyen < jade);
    }

    /// <summary>What the server tells besides the answer is lost with it. The player hears of it once, though the line-up waits for the answer, too.</summary>
    [Fact]
    public void APieceThatHasGrownUnseenIsShownAsItIs()
    {
        host.OpenModule(ModuleName.Formation);
        var piece = ModelManager.GetModel<GlobalModel>().GetEquipsByHPos(1)[0];
        EquipPromotePopup.Show(EquipPromoteType.Strengthen, piece, null, null, 0);
        host.Run(1);
        var (level, page) = (piece.level, host.Find("EquipPromotePopup(Clone)/EquipStrengthenView"));
        // Set after the page has had its second to load. Earlier, the switch could be used up by
        // an answer to one of the page's own requests.
        host.Server.Switches.CutNext = true;
        host.Tap(page.Find("Bottom/Once")!);
        // This is the record that the popup was opened with, and it has to grow itself; a new
        // record in its place would leave the popup with the old level.
        host.WaitFor(() => piece.level > level);
        Assert.Single(host.Root.GetBelow<LabelAlert>());
        // The space before the number keeps level 5 from being found in 15.
        host.RunUntil(() => page.Find<Label>("Bottom/NowAttribute/Level")!.Text.Contains($" {piece.level}/"));
    }

    /// <summary>Of a stack there is more, and it would be eaten as well.</summary>
    [Fact]
    public void ATreasureThatWasFedUnseenIsOfferedNoMoreFood()
    {
        var mount = ModelManager.GetModel<GlobalModel>().GetTreasuresByHPos(1)[0];
        // Gives far more than one feeding takes, so places that empty themselves later do so
        // because of the feeding and not because the material has run out.
        host.Do(static player => player.Add("3,33002,40|3,34002,40"));
        EquipPromotePopup.Show(EquipPromoteType.TreasureStrengthen, mount, null, null, 0);
        host.Run(1);
        var (level, page) = (mount.level, host.Find("EquipPromotePopup(Clone)/TreasureStrengthenView"));
        host.Tap(page.Find("Border/Bottom/AutoAdd")!);
        host.Server.Switches.CutNext = true;
        host.Tap(page.Find("Border/Bottom/Strengthen")!);
        host.WaitFor(() => mount.level > level);
        // The level is right before the places are looked at. Food left in them would go with the
        // next tap.
        host.RunUntil(() => !page.GetBelow<TreasureStrengthenMaterial>().Any(static place => place.IsFilled));
    }

    [Theory]
    [InlineData(FormationPromoteType.Strengthen, "HeroStrengthen/Bottom/Once", "HeroStrengthen/Bottom/Level", "等级: [FFFF00]45/")]
    [InlineData(FormationPromoteType.Friendship, "HeroFriendship/Bottom/BtnEatAll", "HeroFriendship/Bottom/LabelExp/Level", "Lv.6")]
    public void AHeroWhoHasGrownUnseenIsShownAsHeIs(FormationPromoteType type, string button, string place, string text)
    {
        HeroPromotePopup.Show(type, ModelManager.GetModel<GlobalModel>().GetHeroByHPos(2), host.ModulePlace, null, false);
        host.Run(1);
        const string popup = "Modules/HeroPromotePopup(Clone)/";
        // With the present server time under this key, eating isn't held up by a question, and the
        // tap leads straight to the request.
        Services.Preferences.Set("IsHideFriendshipEatAlert", $"{TimeHelper.ServerTime}");
        host.Server.Switches.CutNext = true;
        host.Tap(popup + button);
        host.RunUntil(() => host.Find(popup + place).Get<Label>()!.Text.StartsWith(text, StringComparison.Ordinal));
    }

    [Fact]
    public void AWashThatWasKeptUnseenIsShown()
    {
        var piece = ModelManager.GetModel<GlobalModel>().GetEquipsByHPos(1)[0];
        // A wash may take everything that there was.
        host.Do(player => player.Own<EquipValue>(piece.etid).property_add = new AttributeAddValue { attack_area = 100 });
        // The window gets a copy, so an update of the player's record doesn't reach it by itself.
        // The label can be right at the end just because the window has fetched the new values.
        EquipSuccinctWin.Open(ObjectHelper.Copy(piece), null);
        host.Run(1);
        host.Tap("EquipSuccinctWin(Clone)/BottomPanel/GeneralPanel/Toggle");
        host.Tap("EquipSuccinctWin(Clone)/SuccinctGroup/SuccinctOneBtn");
        host.Run(1);
        host.Server.Switches.CutNext = true;
        host.Tap("EquipSuccinctWin(Clone)/ReplaceGroup/ReplaceBtn");
        // The group for washing comes back when the window no longer waits for a decision about
        // the result.
        host.RunUntil(() => host.Find("EquipSuccinctWin(Clone)/SuccinctGroup").Active);
        Assert.Contains($"+{piece.property_add!.attack_area})", host.Find("EquipSuccinctWin(Clone)/TopPanel/WhitePanel/LifeBonuses/AddLabel").Get<Label>()!.Text);
        Assert.NotEqual(0, piece.property_add.attack_area);
    }

    [Fact]
    public void APartnerWhoHasLeftUnseenIsGone()
    {
        host.OpenModule(ModuleName.Formation);
        host.Run(1);
        host.Tap("Modules/Formation/Lineup/HeadPanel/Partner");
        host.Run(1);
        var place = host.Find("Modules/Formation/Lineup/FormationPartner").GetBelow<UIPartnerHeadItemRenderer>()[0];
        host.Server.Switches.CutNext = true;
        ModelManager.GetModel<FormationModel>().DoLineDownParner(7, ((FormationItemValue)place.Data!).hero!.htid);
        // The pattern asks for a place that is still there but has no hero. A place without data
        // would not pass.
        host.WaitFor(() => place.Data is FormationItemValue { hero: null });
    }

    [Fact]
    public void HeroesWhoWereSoldUnseenAreOfferedNoMore()
    {
        host.OpenModule(ModuleName.Hero);
        host.Run(1);
        host.Tap("Modules/Hero/Menu/ButtonSell");
        host.Run(0.5f);
        var rows = host.Find("SellItemPopup(Clone)/ScrollView/ListContent").GetBelow<UIHeroSellItemRenderer>();
        var sold = ((HeroCheckValue)rows[0].Data!).hero;
        host.Tap(rows[0].Object.Find("CheckBox")!);
        host.Server.Switches.CutNext = true;
        host.Tap("SellItemPopup(Clone)/Bottom/Sell");
        // The record of the sold hero drops to 0, and the first row must have passed to another
        // hero, of whom there is 1.
        host.WaitFor(() => sold.num == 0 && rows[0].Data is HeroCheckValue { hero.num: 1 });
        // The tick belonged to the hero who is gone. If it stayed, the next sale would take
        // whoever has moved into the row.
        Assert.Equal("0", host.Find("SellItemPopup(Clone)/Bottom/Select/Label").Get<Label>()!.Text);
    }

    [Theory]
    [InlineData("Equip/EquipModule", "Modules/Equip/SellItemWin/ScrollView/ListContent", "Modules/Equip/SellItemWin/Bottom/SellBtn")]
    [InlineData("Stone/StoneModule", "Modules/Stone/Seller/ScrollView/Layout", "Modules/Stone/Seller/Bottom/Sell")]
    public void ThingsThatWereSoldUnseenAreOfferedNoMore(string template, string list, string sell)
    {
        Sample.Of(template).Single(static sample => sample.Form == "selling").Show(host);
        host.Run(0.5f);
        // Finds the list anew at each call and joins the texts of its labels, so a row that has
        // gone or changed shows as another string.
        string Offers() => string.Join('|', host.Find(list).GetBelow<Label>().Select(static label => label.Text));
        var before = Offers();
        host.Server.Switches.CutNext = true;
        host.Tap(sell);
        host.WaitFor(() => Offers() != before);
    }

    /// <summary>A request doesn't name the thing: who buys again would pay for one that he doesn't see.</summary>
    [Fact]
    public void TheFairGoesOnAfterAPurchaseThatWasLost()
    {
        Sample.Of("Popup/NightFairPopup").Single(static sample => sample.Form == "sale").Show(host);
        host.Run(0.5f);
        var left = host.Find("NightFairPopup(Clone)/Left").Get<Label>()!;
        var before = left.Text;
        host.Server.Switches.CutNext = true;
        host.Tap("NightFairPopup(Clone)/btnGet");
        // Nobody taps again, so the label can change just because the client has fetched the state
        // of the fair after the loss.
        host.WaitFor(() => left.Text != before);
    }

    /// <summary>Smelted, sold or taken apart: what the server no longer has cannot be chosen again.</summary>
    [Theory]
    [InlineData("Menu/TabForge", "Forge/AutoPut", "Forge/Forge", "Forge/Stones")]
    [InlineData("Insert/Top/BtnDecompose", "StoneDecomRender(Clone)/StoneListMutiSelectRender/AllSelect", "StoneDecomRender(Clone)/StoneDecomDesc/Decom", "StoneDecomRender(Clone)/StoneListMutiSelectRender/ScrollView/Layout")]
    public void StonesThatWereUsedUnseenAreGone(string page, string choose, string use, string place)
    {
        const string screen = "Modules/Stone/";
        host.OpenModule(ModuleName.Stone);
        host.Run(1);
        host.Tap(screen + page);
        host.Run(1);
        host.Tap(screen + choose);
        host.Run(0.5f);
        var player = ModelManager.GetModel<GlobalModel>();
        var before = player.Stones.Count;
        host.Server.Switches.CutNext = true;
        host.Tap(screen + use);
        // First the player's stones must shrink, then the page must follow. Looking at the page
        // alone could succeed before anything was used up.
        host.WaitFor(() => player.Stones.Count < before);
        // Passes when no cell and no part shows a stone that the player has lost. Cells with other
        // data or none don't count against it.
        host.WaitFor(() => host.Find(screen + place).GetBelow<UIItemRenderer>(false).All(cell => cell.Data is not StoneValue stone || player.GetStoneByTID(stone.etid) is not null)
            && host.Find(screen + place).GetBelow<UIStonePart>(false).All(part => part.value is null || player.GetStoneByTID(part.value.etid) is not null));
    }

    /// <summary>From the bag, where others like the new one lie.</summary>
    [Fact]
    public void APieceThatTurnedIntoAnotherUnseenIsForgedOn()
    {
        host.Do(static player =>
        {
            player.User.level = 50;
            // The 21005 is added first and the 21004 last, so the last equip is the one to be
            // forged, and the bag already holds a piece like the one it will become.
            player.Add("1,21005,1|1,21004,1|6,12071,500|9,99901,9000000");
            var piece = player.Things.Equips[^1];
            (piece.level, piece.evolve_lv) = (5, 2);
            player.Part<Forging.State>().Values[piece.etid] = 99;
            // The fields were changed directly on the server, so the client is sent the piece; the
            // wait below looks for its evolve_lv of 2.
            player.Tell(piece);
        });
        var player = ModelManager.GetModel<GlobalModel>();
        host.WaitFor(() => player.Equips.Exists(static piece => piece.evolve_lv == 2));
        var model = ModelManager.GetModel<ForgeEquipModel>();
        var old = player.Equips.Find(static piece => piece.evolve_lv == 2)!;
        EquipPromotePopup.Show(EquipPromoteType.Forge, old, null, null, 0);
        host.Run(1);
        LoseAnswer(3, 34, () => model.DoForgeEquip(old.etid, 0));
        // The item id alone would also fit the 21005 from the bag. That one was added before the
        // old piece and has a lower etid, so the comparison singles out the new one.
        host.WaitFor(() => model.SelectedEquip is { item_id: 21005 } next && next.etid > old.etid);
    }

    /// <summary>When nothing was under way, no page begins anew.</summary>
    [Fact]
    public void WhatThePlayerHasPickedOutlastsALostConnection()
    {
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        host.Find("Modules/Dragon/DragonSmelt").Get<DragonSmeltController>()!.OnEquips();
        LoseConnection();
        // The button is usable as long as pieces are picked, so it shows whether the choice has
        // survived.
        Assert.True(host.Find("Modules/Dragon/DragonSmelt/Smelt").Get<Button>()!.Usable);
    }

    [Fact]
    public void ALostConnectionLeavesThePlayerWhereHeReadsInHisBag()
    {
        host.OpenModule(ModuleName.Bag);
        host.Run(1);
        var list = host.Find("Modules/Bag/ListPanel");
        list.Get<ScrollView>()!.ScrollBy(new Vector2(0, 300));
        // Read back after scrolling instead of worked out, as the list may stop short of the 300.
        var place = list.Position;
        LoseConnection();
        Assert.Equal(place, list.Position);
    }

    /// <summary>
    /// Drops the connection while no request is under way, unlike LoseAnswer. The power event is
    /// raised when the client has the player's data again, so it marks the way back. The observer
    /// has to be there before the drop, and the half second after it lets open pages react.
    /// </summary>
    void LoseConnection()
    {
        var powers = 0;
        ModelManager.GetModel<GlobalModel>().AddObserver(GlobalEventType.UPDATE_POWER_CHANGE, _ => powers++);
        host.Server.DropConnections();
        host.WaitFor(() => powers > 0);
        host.Run(0.5f);
    }

    [Fact]
    public void AWashThatWasDroppedUnseenIsNotAskedAboutAgain()
    {
        const string page = "Modules/Stone/StoneUpgradeRender(Clone)/Wash/StoneDescWashRender/";
        const string result = page + "StoneWashReplacePopup(Clone)/StoneWash1ReplacePopup(Clone)";
        host.OpenModule(ModuleName.Stone);
        host.Run(1);
        // The way to a wash: the stone in its place, its popup, the attribute and the wash itself.
        // What one tap opens holds the target of the next, hence the pause after each.
        foreach (var place in (string[])["Modules/Stone/Insert/Top/Stone/Parts/Part1", "StonePopup(Clone)/Wash", page + "WashBackground/Grid/Attr2", page + "WashBackground/Wash1"])
        {
            host.Tap(place);
            host.Run(0.5f);
        }

        LoseAnswer(31, 21, () => host.Tap(result + "/Background/Cancel"));
        // The server has dropped the result already, so the popup must close without a second tap.
        host.WaitFor(() => host.Root.Find(result) is null);
    }

    [Fact]
    public void AChatLineIsThereToBeSentAgain()
    {
        host.OpenModule(ModuleName.Chat);
        host.Tap("Modules/Chat/Bottom/ChatInput");
        host.Type("大家好");
        LoseAnswer(15, 1, () => host.Tap("Modules/Chat/Bottom/ButtonSend"));
        var input = host.Find("Modules/Chat/Bottom/ChatInput").Get<Engine.Input>()!;
        // Sending empties the field at once, so the text that returns below was put back by the
        // client after the loss.
        Assert.Equal("", input.Text);
        host.WaitFor(() => input.Text == "大家好");
    }

    [Fact]
    public void ALetterThatMayBeLostSaysSo()
    {
        LoseAnswer(12, 3, static () => ModelManager.GetModel<MailModel>().DoSendNewMail(new ASObject { ["name"] = "断桥不断雪", ["title"] = "", ["content"] = "今晚看灯？" }));
        WaitForWord();
    }

    [Fact]
    public void AFightThatNobodySawSaysSo()
    {
        LoseAnswer(2, 24, static () => ModelManager.GetModel<HeroChallanceModel>().DoHeroFightProcRequest(XmlModel.GetAll<XmlHeroFight>()[0].hero_id, 1));
        WaitForWord();
        // The first notice has to be gone. Otherwise the second wait would find it and succeed
        // without a new one.
        host.RunUntil(() => host.Root.Find("LabelAlert(Clone)") is null);
        LoseAnswer(9, 68, static () => ModelManager.GetModel<ArmyGroupModel>().DoBeginFamilyFubenFight(1));
        WaitForWord();
    }

    void WaitForWord() => host.WaitFor(() => host.Root.Find("LabelAlert(Clone)") is { } word && word.GetBelow<Label>().Exists(static label => label.Text.Contains("没有收到答复")));

    /// <summary>Neither on one screen nor on the way back into the game.</summary>
    [Theory]
    [InlineData(12, 1, "LabelAlert(Clone)")]
    [InlineData(99, 1, "Alert(Clone)")]
    public void ASilentServerIsNotAskedForEver(int module, int command, string word)
    {
        host.Server.Switches.Lost.Add((module, command));
        host.OpenModule(ModuleName.Mail);
        // Logging in happens just on the way into the game, so that row makes the client believe
        // that its connection has ended.
        if (module == 99)
            SocketManager.GetInstance().OnDisconnected();
        host.RunUntil(() => host.Root.Find(word) is not null, 60);
        var timeouts = Count("request timeout");
        // The switch is still on. If the client went on asking, 40 seconds would bring further
        // timeouts into the log.
        host.Run(40);
        Assert.Equal(timeouts, Count("request timeout"));
    }

    [Fact]
    public void WhatThePlayerOwnsIsBroughtUpToDateInTheSameRecords()
    {
        var player = ModelManager.GetModel<GlobalModel>();
        // Notes what must come back and makes up a thing with etid -1 that the server doesn't
        // know. The next lines change client records alone, so the reload has something to set
        // right.
        var (hero, sold, rows) = (player.Heroes[0], new DirectValue { etid = -1, num = 3 }, player.DaohengHeroes.ConvertAll(Json.Write));
        var level = hero.hero_level;
        (hero.hero_level, hero.isLock) = (level + 1, 1);
        player.DaohengHeroes[0].activate++;
        player.AddDirect(sold);
        var powers = new List<object?>();
        player.AddObserver(GlobalEventType.UPDATE_POWER_CHANGE, powers.Add);

        host.Server.DropConnections();
        host.WaitFor(() => powers.Count > 0);
        Assert.Same(hero, player.Heroes[0]);
        // The level returns to the server's, the lock stays as it was set, and the made-up thing
        // drops to 0, which tells pages that still hold it that it is gone.
        Assert.Equal((level, 1, 0), (hero.hero_level, hero.isLock, sold.num));
        Assert.DoesNotContain(sold, player.Direct);
        Assert.Equal(rows, player.DaohengHeroes.ConvertAll(Json.Write));
        // The event comes although nothing was gained, so old and new power must be equal; a
        // difference would look like a change of strength.
        Assert.All(powers.Cast<ASObject>(), power => Assert.Equal(power["old"], power["new"]));
    }

    [Theory]
    [InlineData(12, 1)]
    [InlineData(99, 1)]
    public void AnAnswerThatArrivesDamagedComesAgain(int module, int command)
    {
        host.Server.Switches.Damaged.Add((module, command));
        // Mail is asked for by opening its page, but a login needs a lost connection to happen
        // again.
        if (module == 99)
            host.Server.DropConnections();
        host.OpenModule(ModuleName.Mail);
        var list = host.Find("Modules/Mail").GetBelow<UIListContent>()[0];
        host.WaitFor(() => list.DataProvider?.Count > 0);
        // The entry has been used up, which proves that a damaged answer was really sent and the
        // list came from a later one.
        Assert.Empty(host.Server.Switches.Damaged);
    }

    [Fact]
    public void AServerThatStartsAnewFindsItsPlayersAgain()
    {
        var isBack = false;
        ModelManager.GetModel<LoginModel>().AddObserver(LoginEventType.EnterSucceed, _ => isBack = true);
        var server = ModelManager.GetModel<LoginModel>().ChannelValue;
        SocketManager.GetInstance().OnDisconnected();
        // Nobody listens there.
        SocketManager.GetInstance().Start(server.host!, 1);
        host.WaitFor(() => isBack);
        // The one failure is the attempt made above; after it the client must have found the real
        // server.
        Assert.Equal(1, Count("连接失败!!"));
        Assert.Null(host.Root.Find("Alert(Clone)"));
    }

    [Fact]
    public void AnAwardThatWasClaimedUnseenIsOfferedNoMore()
    {
        // Puts the player's return on today, so that there is an award to claim.
        host.Do(static player => player.Part<Absence.State>().Returned = player.World.Today);
        host.OpenModule(ModuleName.DayOfflineAward);
        var get = host.Find("Modules/DayOfflineAward/View/Get").Get<Button>()!;
        host.RunUntil(() => get.Usable && get.Text == "领取");
        host.Server.Switches.CutNext = true;
        host.Tap(get.Object);
        host.WaitFor(() => !get.Usable && get.Text == ButtonState.Claimed);
    }

    [Fact]
    public void ABoxThatWasOpenedUnseenIsSpokenOf()
    {
        host.Do(static player => player.Part<HeroShow.State>().Next = 1);
        host.OpenModule(ModuleName.HeroShowActivity);
        var box = host.Find("Modules/HeroShowActivity/RewardPanel");
        host.RunUntil(() => box.Active);
        host.Run(1);
        host.Server.Switches.CutNext = true;
        host.Tap(box.Find("Bg/Box")!);
        // What the box held was told in the lost answer, so the player must at least get a word
        // about it.
        host.WaitFor(() => host.Root.GetBelow<LabelAlert>().Count > 0);
    }

    /// <summary>So does a gateway whose server starts anew.</summary>
    [Fact]
    public void AServerThatEndsConnectionsForAWhileIsWaitedForInSight()
    {
        host.Server.DropConnections();
        host.WaitFor(() =>
        {
            // One cut uses the switch up, so the condition sets it again whenever it is checked.
            // New connections are cut in turn until the box is in sight.
            host.Server.Switches.CutNext = true;
            return host.Root.Find("ConnectAlert(Clone)/Box") is { IsShown: true };
        });
        host.Server.Switches.CutNext = false;
        host.OpenModule(ModuleName.Mail);
        var list = host.Find("Modules/Mail").GetBelow<UIListContent>()[0];
        host.WaitFor(() => list.DataProvider?.Count > 0);
    }

    [Fact]
    public void AServerThatEndsEveryConnectionIsGivenUp()
    {
        host.Server.DropConnections();
        host.WaitFor(() =>
        {
            host.Server.Switches.CutNext = true;
            return host.Root.Find("Alert(Clone)") is not null;
        });
        var attempts = Count("Connecting...");
        host.Run(5);
        // Once the alert is there, five more seconds must bring no further attempt to connect.
        Assert.Equal(attempts, Count("Connecting..."));
    }
}
