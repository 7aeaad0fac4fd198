/*
 * Checks how heroes awaken and how their awakening skills are washed and chosen. Tests of the
 * screens start a ClientHost with the player "top", open the awakening page through
 * HeroPromotePopup or a popup's button, and wait for the client's models or objects to change.
 * Tests of the rules skip the screens and let a TestClient ask the Server directly. Some cut off
 * an answer through Switches.CutNext, to see that the client still ends up with what the server
 * holds.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class AwakeningTests
{
    const string page = "Modules/HeroPromotePopup(Clone)/HeroAwake/";

    /// <summary>Three of the four items are owned, one has to be bought. The third awakening opens the second place for a skill.</summary>
    [Fact]
    public void AHeroAwakensAndTriesForAnotherSkill()
    {
        using var host = new ClientHost(new HostOptions { Player = "top" });
        host.Enter();
        host.Ask(2, 12, []);
        var player = ModelManager.GetModel<GlobalModel>();
        var hero = player.GetHeroByHPos(6)!;
        // Both are noted before anything is spent: buying has to lower the gold, and awakening has
        // to raise the power.
        var (gold, power) = (player.User.gold, player.User.battle_num);
        HeroPromotePopup.Show(FormationPromoteType.Awake, hero, host.ModulePlace, null, false);
        host.Run(1);
        // Places 1 to 3 are filled from the bag and the fourth by buying, which fills the place in
        // the same step. The hero's own data is the sign that the server agreed; the short runs
        // give the popup time to open and close.
        for (var place = 1; place <= 4; place++)
        {
            host.Tap(page + $"AwakeCanvas/Bottom/ItemCanvas/ItemSelect/Bg/Grid/Item{place}");
            host.Run(0.4f);
            host.Tap("AwakeEquipPopup(Clone)/Background/Canvas/Grid/" + (place < 4 ? "BtnOK" : "BtnBuy"));
            host.RunUntil(() => hero.awaken_equip?.At(place) > 0);
            host.Run(0.4f);
        }

        // A place that is filled still tells what is in it.
        host.Tap(page + "AwakeCanvas/Bottom/ItemCanvas/ItemSelect/Bg/Grid/Item1");
        host.Run(0.4f);
        host.Tap("AwakeEquipPopup(Clone)/Background/Canvas/Grid/BtnClose");
        host.Run(0.4f);
        Assert.True(player.User.gold < gold);
        host.Tap(page + "AwakeCanvas/Bottom/ItemCanvas/BtnAwake");
        // The store knows before the picture is over.
        host.RunUntil(() => hero.awaken_lv == 3);
        host.RunUntil(() => host.Find(page + "AwakeSkillPopup").Active);
        // The power is waited for separately, since it need not arrive together with the new
        // level.
        host.RunUntil(() => player.User.battle_num > power);
        host.Run(0.5f);
        host.Picture("awakening/skill");
        host.Tap(page + "AwakeSkillPopup/Background/Canvas/BtnOK");
        host.Run(2);

        // The list counts from 0, so this is the skill that the page calls Skill2. It is noted
        // before the wash, to be compared at the end.
        var former = hero.awaken_skill![1].id;
        host.Tap(page + "AwakeCanvas/Border/AwakeSkillCanvas/Skill2/BtnAwakeWash");
        host.Run(0.5f);
        host.Tap(page + "AwakeSkillRandomCanvas/Background/Canvas/BtnWash");
        host.RunUntil(() => host.Find(page + "AwakeSkillRandomCanvas/Box").Active);
        // Nothing goes on behind a closed window, and what was won waits.
        host.Tap(page + "AwakeSkillRandomCanvas/Background/Canvas/Close");
        host.Run(0.5f);
        host.Tap(page + "AwakeCanvas/Border/AwakeSkillCanvas/Skill2/BtnAwakeWash");
        host.Run(0.5f);
        host.Picture("awakening/wash");
        host.Tap(page + "AwakeSkillRandomCanvas/Background/Canvas/BtnSkill");
        // Washing only offers a skill; the hero's own changes after BtnSkill.
        host.RunUntil(() => hero.awaken_skill![1].id != former);
    }

    /// <summary>One stack is used up, of another one an answer was lost.</summary>
    [Fact]
    public void TheBagTellsWhatIsLeftWhereThePlayerReads()
    {
        using var host = Open();
        host.Tap(page + "AwakeCanvas/Border/BtnBag");
        host.Run(1);
        var list = host.Find(page + "BagCanvas/ListPanel");
        list.Get<ScrollView>()!.ShowEnd();
        host.Run(1);
        var items = ModelManager.GetModel<GlobalModel>().AwakeEquips;
        // The objects are held from here on, because the indexes shift once a stack is gone. The
        // first one lies above what the player sees at the end of the list, so using it up could
        // make the list jump.
        var (place, usedUp, melted) = (list.Position, items[0], items[^2]);
        host.Do(player => player.Use(player.Own<AwakeBagValue>(usedUp.etid), (int)usedUp.num));
        host.WaitFor(() => usedUp.num == 0);
        host.Run(0.5f);
        // The list may give way by up to 170 when a row disappears, but it must not return to its
        // beginning.
        Assert.InRange(Vector2.Distance(place, list.Position), 0, 170);

        (place, var left) = (list.Position, melted.num - 1);
        host.Server.Switches.CutNext = true;
        ModelManager.GetModel<AwakeModel>().DoMeltingAwakenItemRequest(new ASObject { ["num"] = 1, ["etid"] = melted.etid });
        // The answer never came, so the row can show one less only if the client learns it in
        // another way.
        host.WaitFor(() => list.GetBelow<AwakeDirectRenderer>().Single(row => row.Data == melted).Object.Find<Label>("Number/Label")!.Text == $"数量: {left}");
        // This time no row disappears, so the list may not move at all.
        Assert.Equal(place, list.Position);
    }

    [Fact]
    public void AChoiceThatWasMadeUnseenIsOfferedNoMore()
    {
        using var host = Open();
        // A choice is refused below 20 points, so the server's count is filled up directly instead
        // of washing 20 times.
        host.Do(static player => player.Part<Awakening.State>().Points[player.Things.Heroes.Single(static hero => hero.hpos == 6).htid] = 20);
        host.Tap(page + "AwakeCanvas/Border/AwakeSkillCanvas/Skill1/BtnAwakeWash");
        host.Run(0.5f);
        host.Tap(page + "AwakeSkillRandomCanvas/Background/Canvas/BtnReturn");
        host.Run(0.5f);
        var choices = host.Find(page + "AwakeSkillChooseCanvas");
        var present = ((AwakenSkillVO)choices.Get<AwakeSkillChooseCanvas>()!.Data!).id;
        // The skill he already has would be refused, so another one is picked.
        host.Tap(choices.GetBelow<UIAwakeSkillChooseItemRenderer>().First(cell => ((AwakiSkillChooseItemValue)cell.Data!).res.id != present).Object.Find("Item")!);
        host.Server.Switches.CutNext = true;
        host.Tap(choices.Find("Background/Canvas/BtnWash")!);
        // The choice took effect on the server though its answer was lost, so the canvas has to
        // close without that answer.
        host.WaitFor(() => !choices.Active);
    }

    /// <summary>The page of a hero who has awakened twice.</summary>
    static ClientHost Open()
    {
        var host = new ClientHost(new HostOptions { Player = "top" });
        host.Enter();
        ClientHost.LogInAgain();
        HeroPromotePopup.Show(FormationPromoteType.Awake, ModelManager.GetModel<GlobalModel>().GetHeroByHPos(6), host.ModulePlace, null, false);
        host.Run(1);
        return host;
    }

    /// <summary>The line-up's own page is about the hero who fights.</summary>
    [Fact]
    public void APartnerAwakensOnAPageOfHisOwn()
    {
        using var host = new ClientHost(new HostOptions { Player = "top" });
        host.OpenModule(ModuleName.Formation);
        host.Run(1);
        // Partners are the heroes with is_on 4.
        var partner = ModelManager.GetModel<GlobalModel>().Heroes.First(static hero => hero.is_on == 4);
        HeroPopup.Show(partner, "Replace|Setdown", null, HeroPopup.Type.Owner, null, null);
        host.Run(0.5f);
        host.Tap("HeroPopup(Clone)/Panel/BtnAwake");
        host.Run(1);
        // The htid is compared, since it tells this one hero from a copy with the same hero_id.
        Assert.Equal(partner.htid, ((AwakeVO)host.Find(page + "AwakeCanvas").Get<AwakeCanvas>()!.Data!).heroinfo!.htid);
    }

    /// <summary>All others ask for a copy, and of him there is none.</summary>
    [Fact]
    public void TheLordAwakensAllTenTimes()
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "top" });
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        server.Do(static player => player.Things.Heroes[0].awaken_lv = 0);
        for (var times = 1; times <= 10; times++)
        {
            // The four places are filled anew in each round, straight on the server, so neither
            // bag nor gold matters here.
            server.Do(static player => player.Things.Heroes[0].awaken_equip = new AwakeEquipVO { awaken_equip1 = 1, awaken_equip2 = 1, awaken_equip3 = 1, awaken_equip4 = 1 });
            client.Ask(2, 16, new { etid = server.See(static player => player.Things.Heroes[0].htid) });
            // The reply isn't looked at; a refused awakening shows because the level stays behind
            // the number of rounds.
            Assert.Equal(times, server.See(static player => player.Things.Heroes[0].awaken_lv));
        }
    }

    /// <summary>The world ends and begins again in the middle of it.</summary>
    [Fact]
    public void AChoiceTakesManyTriesAndASkillOfItsPlace()
    {
        var folder = Directory.CreateTempSubdirectory("sixfold");
        var options = new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "top", StateFile = Path.Combine(folder.FullName, "world.db") };
        var number = 0;
        // Each day has a server of its own on the same StateFile. The first ends with 10 points,
        // and the second has to go on with 11, which proves that the points were saved.
        foreach (var day in (int[])[0, 1])
        {
            using var server = new Server(options);
            using var client = new TestClient(server);
            client.Enter(server, "墨白");
            server.Do(player => number = player.Things.Heroes.Single(static hero => hero.hpos == 2).htid);
            string Choose(int skill) => (string?)client.Ask(2, 18, new { place = 1, etid = number, skid = skill })["msg"] ?? "";
            for (var tries = day * 10 + 1; tries <= day * 10 + 10; tries++)
            {
                // Choosing is tried before each wash, so it is refused at every count from 0 to
                // 19.
                Assert.Equal("洗练值未满", Choose(3));
                Assert.Equal([tries, 20], ((object?[])client.Ask(2, 17, new { place = 1, etid = number, op = 1 })["val"]!).Cast<int>());
            }

            if (day == 0)
                continue;
            // With 20 points the other rules come into play: a skill of another place and the one
            // he already has are refused, and these refusals cost no points, since the choice of 3
            // still succeeds.
            Assert.Equal("这里不能觉醒该技能", Choose(20));
            Assert.Equal("该武将已有这个觉醒技", Choose(server.See(player => player.Own<HeroValue>(number).awaken_skill![0].id)));
            Assert.Equal("", Choose(3));
            // A choice that succeeds uses up the points, so the next one is refused, and the skill
            // stays 3.
            Assert.Equal("洗练值未满", Choose(4));
            server.Do(player => Assert.Equal(3, player.Own<HeroValue>(number).awaken_skill![0].id));
        }

        // Both servers are disposed of at the end of their round, so the state file is no longer
        // open here.
        folder.Delete(true);
    }
}
