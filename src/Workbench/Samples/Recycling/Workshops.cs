/*
 * Shows the workshop where heroes and gear are smelted, recast or exchanged.
 * DragonController.OPEN_FLAG decides which page the module opens on, and being static it must be
 * set before OpenModule. Choose puts a hero into the recast slot, Exchange does the same on the
 * exchange page, and Show stops at the selection list on a given tab. Heroes and gear are prepared
 * on the server and need a short run to reach the client before the module opens.
 */
namespace Sixfold.Workbench.Samples;

static class Workshops
{
    [Sample("Dragon/DragonModule")]
    static void Apart(ClientHost host)
    {
        host.Enter();
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        // Calls the handler itself on the first smelting controller; an empty result would throw.
        host.Root.GetBelow<DragonSmeltController>()[0].OnEquips();
        host.Run(1);
    }

    [Sample("Dragon/DragonModule", "recast")]
    static void Recast(ClientHost host)
    {
        host.Enter();
        Choose(host);
    }

    [Sample("Dragon/DragonModule", "who has come far")]
    static void RecastGreatHero(ClientHost host)
    {
        host.Enter();
        host.Do(static player =>
        {
            player.Add(ResourceType.HeroBid, 11017, 1);
            // The hero just added is taken to be the last in the list. Its levels are set
            // afterwards, so Tell has to send it again, or the client would keep the hero as it
            // was first added.
            var hero = player.Things.Heroes[^1];
            (hero.hero_level, hero.relive_level, hero.daoheng_lv, hero.awaken_lv) = (99, 8, 12, 6);
            player.Tell(hero);
        });
        host.Run(0.5f);
        Choose(host);
    }

    static void Choose(ClientHost host)
    {
        // With 4 the module opens on the recast page, where the slot tapped below is found.
        DragonController.OPEN_FLAG = 4;
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        host.Tap("Modules/Dragon/DragonRecast/Slot");
        host.Run(1);
        host.Tap("DragonSelect(Clone)/ScrollView/ListContent/DragonHeroSellItemRenderer(Clone)/CheckBox");
        // The selection list closes with this, and the hero chosen by the check box lands in the
        // slot that Preview and LongPreview rely on.
        host.Tap("DragonSelect(Clone)/Confirm");
        host.Run(1);
    }

    [Sample("Dragon/DragonModule", "ceilings")]
    static void Ceilings(ClientHost host)
    {
        Apart(host);
        host.Tap("Modules/Dragon/DragonSmelt/Quality");
        host.Run(1);
    }

    [Sample("Dragon/DragonModule", "question")]
    static void Question(ClientHost host)
    {
        host.Enter();
        host.Do(static player =>
        {
            // FindAll gives a list of its own, so Use may take heroes out of the player's list
            // while the loop runs.
            foreach (var hero in player.Things.Heroes.FindAll(static hero => hero.is_on == 8))
                player.Use(hero);
            // One string adds several things: entries are parted by a bar, and each has three
            // numbers parted by commas.
            player.Add("7,11017,8|7,11010,6");
        });
        host.Run(0.5f);
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        host.Tap("Modules/Dragon/DragonSmelt/Quality");
        // The quality menu must be open before a level can be picked, and the level is picked
        // before BtnHero fills the furnace. The last tap then raises the question instead of
        // smelting at once.
        host.Tap("Modules/Dragon/DragonSmelt/Menu/Grid/lv0");
        host.Tap("Modules/Dragon/DragonSmelt/BtnHero");
        host.Tap("Modules/Dragon/DragonSmelt/Smelt");
        host.Run(1);
    }

    [Sample("Dragon/DragonRewardPopup")]
    static void Preview(ClientHost host)
    {
        Recast(host);
        host.Tap("Modules/Dragon/DragonRecast/BtnPreview");
        host.Run(1);
    }

    [Sample("Dragon/DragonRewardPopup", "much")]
    static void LongPreview(ClientHost host)
    {
        RecastGreatHero(host);
        host.Tap("Modules/Dragon/DragonRecast/BtnPreview");
        host.Run(1);
    }

    /// <summary>
    /// Prepares one of each kind of gear so that no tab is empty, then opens the selection list.
    /// The tab is a number from 0 to 4 and goes into the button's name, so 3 taps Tab3, the
    /// treasures.
    /// </summary>
    static void Show(ClientHost host, int tab)
    {
        host.Enter();
        host.Do(static player =>
        {
            player.Add("3,31005,1|5,5001,1|5,5003,1|14,14151,2|1,21005,1");
            // Each kind's newest piece is reached as the last of its list, so the line above must
            // have added one of each. Every change of level is followed by a Tell for that piece.
            player.Things.Treasures[^1].level = 3;
            player.Tell(player.Things.Treasures[^1]);
            player.Things.Equips[^1].level = 9;
            player.Tell(player.Things.Equips[^1]);
            player.Things.Stones[^1].level = 9;
            player.Tell(player.Things.Stones[^1]);
            player.Things.Dresses[^1].level = 2;
            player.Tell(player.Things.Dresses[^1]);
        });
        host.Run(0.5f);
        DragonController.OPEN_FLAG = 4;
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        host.Tap("Modules/Dragon/DragonRecast/Slot");
        host.Run(0.5f);
        host.Tap($"DragonSelect(Clone)/Tabs/Tab{tab}");
        host.Run(0.5f);
    }

    [Sample("Dragon/DragonSelect")]
    static void Heroes(ClientHost host) => Show(host, 0);

    [Sample("Dragon/DragonSelect", "equipment")]
    static void Equips(ClientHost host) => Show(host, 1);

    [Sample("Dragon/DragonSelect", "runes")]
    static void Runes(ClientHost host) => Show(host, 2);

    [Sample("Dragon/DragonSelect", "treasures")]
    static void Treasures(ClientHost host) => Show(host, 3);

    [Sample("Dragon/DragonSelect", "costumes")]
    static void Costumes(ClientHost host) => Show(host, 4);

    [Sample("HeroExchange/HeroExchangeListPopup")]
    static void Candidates(ClientHost host)
    {
        Exchange(host);
        host.Tap("Modules/Dragon/HeroExchange/All");
        host.Run(1);
    }

    /// <summary>The best heroes are few.</summary>
    [Sample("HeroExchange/HeroExchangeListPopup", "few")]
    static void Best(ClientHost host)
    {
        host.Enter();
        HeroExchangeListPopup.Show(15, null);
    }

    [Sample("Dragon/DragonSelect", "exchange")]
    static void WhoIsGivenAway(ClientHost host)
    {
        Exchange(host);
        // Exchange has already filled this slot; tapping it again opens the list once more.
        host.Tap("Modules/Dragon/HeroExchange/Slot");
        host.Run(1);
    }

    [Sample("HeroExchange/HeroExchangeModule")]
    static void Exchange(ClientHost host)
    {
        host.Enter();
        // The level is set twice, here for the client's user and below for the server's, so that
        // both sides agree before the page opens.
        GlobalModel.GetUser().level = 60;
        host.Do(static player =>
        {
            player.User.level = 60;
            player.Add(ResourceType.HeroBid, 11017, 1);
        });
        host.Run(1);
        // Set right before opening, because other samples leave their own value in this static
        // field.
        DragonController.OPEN_FLAG = DragonController.Exchanging;
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        host.Tap("Modules/Dragon/HeroExchange/Slot");
        host.Run(1);
        host.Tap("DragonSelect(Clone)/ScrollView/ListContent/HeroExchangeSelectItemRenderer(Clone)/CheckBox");
        host.Tap("DragonSelect(Clone)/Confirm");
        host.Run(1);
    }
}
