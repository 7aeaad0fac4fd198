/*
 * Shows affection, stones and awakening, in their own module, in the promotion popup and in the
 * lineup. Grow opens the popup on one tab for a hero, and Page does the like in the lineup. Awake
 * first readies the hero at position 6 on the server, waits for the client to learn of it, and
 * then calls Grow; the awakening samples continue with taps under the page constant. Entering the
 * game is repeated along these chains, so it must bear being called again.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>Affection and awakening.</summary>
static class Bonds
{
    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    [Sample("DaoHeng/DaoHengModule", "a guest")]
    static void Guest(ClientHost host)
    {
        host.OpenModule(ModuleName.DaoHeng);
        host.Run(1);
    }

    [Sample("DaoHeng/DaoHengModule", "what affection gives")]
    static void Bonuses(ClientHost host)
    {
        Guest(host);
        host.Tap("Modules/DaoHeng/DaoHengCanvas/NatureCanvas/Btn");
        host.Run(0.5f);
    }

    [Sample("DaoHeng/DaoHengModule", "who comes next")]
    static void Heroes(ClientHost host)
    {
        Guest(host);
        host.Tap("Modules/DaoHeng/BtnPnl/BtnShenmo");
        host.Run(0.5f);
    }

    [Sample("Hero/HeroPromotePopup", "affection")]
    static void Affection(ClientHost host) => Grow(host, 2, FormationPromoteType.Friendship);

    [Sample("Hero/HeroPromotePopup", "sum of affection")]
    static void Sum(ClientHost host)
    {
        // Affection ends as soon as the popup is asked for, so the client runs on before anything
        // in it is tapped.
        Affection(host);
        host.Run(1);
        host.Tap("Modules/HeroPromotePopup(Clone)/HeroFriendship/Center/NatureCanvas/RArrow");
        host.Run(0.6f);
    }

    [Sample("Hero/HeroPromotePopup", "a gift of gold")]
    static void Gift(ClientHost host)
    {
        Affection(host);
        host.Run(1);
        host.Tap("Modules/HeroPromotePopup(Clone)/HeroFriendship/Bottom/BtnGold");
        host.Run(0.3f);
        // The gift asks first, and goes through when the alert is answered with yes.
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.Run(0.2f);
    }

    [Sample("Formation/FormationModule", "affection")]
    static void InLineup(ClientHost host) => Page(host, FormationPromoteType.Friendship);

    [Sample("Formation/FormationModule", "stones")]
    static void Stones(ClientHost host) => Page(host, FormationPromoteType.Stone);

    [Sample("Formation/FormationModule", "stones to put in")]
    static void Socket(ClientHost host)
    {
        Stones(host);
        host.Tap("Modules/Formation/Lineup/FormationOthersViewPopup/HeroStone/Stone/Insert/Top/Stone/Parts/Part1");
        host.Run(0.5f);
    }

    [Sample("Formation/FormationModule", "shop of stones")]
    static void StoneShop(ClientHost host)
    {
        Stones(host);
        host.Tap("Modules/Formation/Lineup/FormationOthersViewPopup/HeroStone/Stone/Insert/Top/BtnShop");
        host.Run(0.5f);
    }

    [Sample("CheckFormation/CheckFormationPopup", "his stones")]
    static void OthersStones(ClientHost host)
    {
        host.Enter();
        CheckFormationPopup.Show(900003, "", "", null);
        host.Run(1);
        // The tab is found by its index, which equals the number of the kind, so its place in the
        // row does not matter. If no tab has that index, the search gives null and the tap fails.
        host.Tap(host.Find("CheckFormationPopup(Clone)/Lineup/HeadPanel/TabPanel").GetBelow<FormationToggleTabController>().Find(static tab => tab.index == (int)FormationPromoteType.Stone)!.Object);
        host.Run(1);
    }

    /// <summary>
    /// Picks a hero's head and then sends the event that switches the view, with the kind as a
    /// number. The lineup must be open by then, or nobody would be there to hear it.
    /// </summary>
    static void Page(ClientHost host, FormationPromoteType type)
    {
        host.OpenModule(ModuleName.Formation);
        host.Run(1);
        host.Tap("Modules/Formation/Lineup/HeadPanel/ScrollView/ListContent/FormationHead2");
        ModelManager.GetModel<FormationModel>().NotifyAnObserver(FormationEventType.SHOW_VIEW, (int)type);
        host.Run(1);
    }

    [Sample("Formation/FormationFriendshipEatAlert")]
    static void Ask(ClientHost host) => FormationFriendshipEatAlert.Show(null);

    [Sample("Hero/HeroPromotePopup", "awakening")]
    static void Awakening(ClientHost host) => Awake(host);

    /// <summary>
    /// Unlike the awakening sample this takes the hero at position 2 as he is, with nothing
    /// prepared.
    /// </summary>
    [Sample("Hero/HeroPromotePopup", "awakened")]
    static void Awakened(ClientHost host) => Grow(host, 2, FormationPromoteType.Awake);

    [Sample("Hero/HeroPromotePopup", "a hero awakens")]
    static void Now(ClientHost host)
    {
        host.Enter();
        // Added before Awake, so that the popup opens with it already in the player's possession.
        host.Do(static player => player.Add("7,11004,1"));
        Awake(host);
        // Fills the four places one after another. Each tap opens the popup for that place, and
        // the button in it differs: places 1, 2 and 3 are confirmed with BtnOK, while place 4 is
        // bought with BtnBuy.
        for (var place = 1; place <= 4; place++)
        {
            host.Tap(page + $"AwakeCanvas/Bottom/ItemCanvas/ItemSelect/Bg/Grid/Item{place}");
            host.Run(0.3f);
            host.Tap("AwakeEquipPopup(Clone)/Background/Canvas/Grid/" + (place < 4 ? "BtnOK" : "BtnBuy"));
            host.Run(0.3f);
        }

        // A longer run than elsewhere, so that the last place is filled before the awakening
        // itself is pressed.
        host.Run(4);
        host.Tap(page + "AwakeCanvas/Bottom/ItemCanvas/BtnAwake");
    }

    [Sample("Hero/HeroPromotePopup", "awakening items")]
    static void Items(ClientHost host)
    {
        Awake(host);
        host.Tap(page + "AwakeCanvas/Border/BtnBag");
        host.Run(1.5f);
    }

    [Sample("Hero/HeroPromotePopup", "awakening skill")]
    static void Skill(ClientHost host)
    {
        Awake(host);
        // The skill's button opens a second canvas, and the wash is pressed in there.
        host.Tap(page + "AwakeCanvas/Border/AwakeSkillCanvas/Skill1/BtnAwakeWash");
        host.Run(0.5f);
        host.Tap(page + "AwakeSkillRandomCanvas/Background/Canvas/BtnWash");
        host.Run(0.5f);
    }

    [Sample("Awake/AwakeEquipPopup")]
    static void Item(ClientHost host)
    {
        host.Enter();
        // The item is made up here, so the player need not own it.
        AwakeEquipPopup.Show(new AwakeBagValue { item_id = 15013, num = 0, place = 1 }, null);
    }

    [Sample("GroupWar/GroupWarStore")]
    static void JadeStore(ClientHost host)
    {
        Awake(host);
        // The money is added before the store opens, so that it opens with the new sum.
        host.Do(static player => player.Add(MajorType.GodJade, 260));
        host.Tap(page + "AwakeCanvas/Border/BtnStore");
        host.Run(2);
    }

    /// <summary>
    /// The popup lies in the place for modules, hence the first part; the end slash lets the
    /// samples add the rest.
    /// </summary>
    const string page = "Modules/HeroPromotePopup(Clone)/HeroAwake/";

    /// <summary>Somebody who is on the way, with the items that come next.</summary>
    static void Awake(ClientHost host)
    {
        host.Enter();
        host.Do(static player =>
        {
            player.User.level = 80;
            // First throws if no hero stands at position 6.
            var hero = player.Things.Heroes.First(static hero => hero.hpos == 6);
            (hero.hero_level, hero.relive_level, hero.awaken_lv) = (80, 6, 4);
            // Entries are parted by a bar, so one call adds four kinds of things.
            player.Add("15,15014,2|15,15024,1|15,15034,12|6,12110,60");
            // The hero was changed in place on the server, and this sends him to the client; the
            // wait below ends when his awakening level 4 has arrived.
            player.Tell(hero);
        });
        // Without this wait, Grow could hand the popup the hero as he was before.
        host.WaitFor(static () => Player.GetHeroByHPos(6)!.awaken_lv == 4);
        Grow(host, 6, FormationPromoteType.Awake);
        host.Run(1);
    }

    /// <summary>
    /// The battle powers are asked for before the hero is looked up, as in the samples of single
    /// heroes.
    /// </summary>
    static void Grow(ClientHost host, int slot, FormationPromoteType type)
    {
        host.Enter();
        host.Ask(2, 12, []);
        HeroPromotePopup.Show(type, Player.GetHeroByHPos(slot), host.ModulePlace, null, false);
    }
}
