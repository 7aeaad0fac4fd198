/*
 * Shows the popups and pages about a single hero, mostly one of the player's own, found by
 * position in the client's model. The private Enter comes first in those samples: it enters the
 * game and asks for the battle powers. Show, Grow and Faction then cover the popups that differ by
 * hero, buttons or kind. Page puts a page that is normally hosted elsewhere into the promotion
 * popup. Samples that need no player load the tables and stop there.
 */
namespace Sixfold.Workbench.Samples;

static class Heroes
{
    [Sample("Controls/HeroPopup", "nobody's")]
    static void Template(ClientHost host)
    {
        Enter(host);
        HeroPopup.Show(XmlModel.Get<XmlHero>(11010), "Back|DropSearch", null, HeroPopup.Type.Owner, null, null);
    }

    /// <summary>
    /// The buttons are named in one string, parted by a bar, so this asks for two of them.
    /// </summary>
    [Sample("Controls/HeroPopup", "own")]
    static void Own(ClientHost host) => Show(host, 2, "Replace|Setdown");

    /// <summary>
    /// The lord stands at position 1; the other samples take heroes from 2 or 4.
    /// </summary>
    [Sample("Controls/HeroPopup", "lord")]
    static void Lord(ClientHost host) => Show(host, 1, "Back");

    [Sample("Hero/HeroPromotePopup", "levels")]
    static void Levels(ClientHost host) => Grow(host, 2, FormationPromoteType.Strengthen);

    [Sample("Hero/HeroPromotePopup", "lord")]
    static void LordGrows(ClientHost host) => Grow(host, 1, FormationPromoteType.Strengthen);

    [Sample("Hero/HeroPromotePopup", "lives")]
    static void Lives(ClientHost host) => Grow(host, 2, FormationPromoteType.Relive);

    /// <summary>
    /// The popup is put into the host's place for modules, which is why its path elsewhere begins
    /// with "Modules/".
    /// </summary>
    static void Grow(ClientHost host, int slot, FormationPromoteType type)
    {
        Enter(host);
        HeroPromotePopup.Show(type, ModelManager.GetModel<GlobalModel>().GetHeroByHPos(slot), host.ModulePlace, null, false);
    }

    [Sample("Controls/HeroReliveSuccPopup")]
    static void NewLife(ClientHost host)
    {
        Enter(host);
        HeroReliveSuccPopup.Show(ModelManager.GetModel<GlobalModel>().GetHeroByHPos(2)!, "Hero", false);
    }

    [Sample("Controls/HeroReliveMaterialPopup")]
    static void Costs(ClientHost host)
    {
        Enter(host);
        // Takes a hero's id from the tables, not a position as its neighbours do.
        HeroReliveMaterialPopup.Show(11010);
    }

    [Sample("Formation/FormationHeroAttributeDetailPopup")]
    static void Details(ClientHost host)
    {
        Enter(host);
        FormationHeroAttributeDetailPopup.Show(ModelManager.GetModel<GlobalModel>().GetHeroByHPos(2), null);
    }

    [Sample("Formation/HeroAssociation", "no side")]
    static void NoSide(ClientHost host) => Faction(host, 0);

    [Sample("Formation/HeroAssociation", "first side")]
    static void FirstSide(ClientHost host) => Faction(host, 12);

    /// <summary>
    /// Level 0 gives side 0 and level 0, a hero without a side; level 12 gives side 1 and level 12,
    /// as Min holds the side at 1. A negative level would make the side negative too.
    /// </summary>
    static void Faction(ClientHost host, int level)
    {
        Enter(host);
        // This is the client's own hero, changed without telling the server. It has to be changed
        // before Page, which shows the values as they are then.
        var hero = ModelManager.GetModel<GlobalModel>().GetHeroByHPos(2)!;
        (hero.race_type, hero.race_level) = (Math.Min(1, level), level);
        Page(host, "HeroAssociation", hero);
    }

    /// <summary>A page about a hero, under the head of its host.</summary>
    static void Page(ClientHost host, string name, HeroValue hero)
    {
        // The popup comes first because the page is made inside it, and the next line looks it up
        // by its name.
        HeroPromotePopup.Show(FormationPromoteType.Others, hero, host.ModulePlace, null, false);
        // The page is loaded from the formation module although it is placed in this popup. A name
        // that module does not have leaves nothing to make.
        var page = AssetManager.Instace.LoadAtModule(name, ModuleName.Formation)!.Make(host.ModulePlace.Find("HeroPromotePopup(Clone)")!, name);
        // The page gets the hero wrapped as an item of the lineup, with the position copied from
        // the hero so that the two agree.
        page.Get<IHostedView>()!.ShowHosted(new FormationItemValue { hero = hero, hpos = hero.hpos }, FormationPromoteType.Others, null, false);
    }

    [Sample("Formation/FormationHeroAssociationResetPopup")]
    static void LeaveSide(ClientHost host)
    {
        // The materials are written out below and no hero is looked up, so the tables are enough.
        host.LoadTables();
        FormationHeroAssociationResetPopup.Show(ResourceValue.ParseAll("6,12134,120"), null, "重置势力后将会返回以下材料", 95, 0, "确 定");
    }

    [Sample("Controls/HeroRelivePopup")]
    static void OldLives(ClientHost host)
    {
        Enter(host);
        HeroRelivePopup.Show(ModelManager.GetModel<GlobalModel>().GetHeroByHPos(2)!, null);
    }

    [Sample("Controls/HeroStrengthenPopup", "soul")]
    static void OldLevels(ClientHost host)
    {
        Enter(host);
        // Takes position 4, so a hero must stand there; Learning goes on from this same popup.
        HeroStrengthenPopup.Show(ModelManager.GetModel<GlobalModel>().GetHeroByHPos(4)!, null);
    }

    [Sample("Controls/HeroStrengthenPopup", "learning")]
    static void Learning(ClientHost host)
    {
        OldLevels(host);
        host.Run(0.3f);
        // The toggle is made active and given a tick before it is switched on, and it is switched
        // by its value, not by a tap. The button pressed at the end comes after the switch, so
        // that it acts on the learning tab.
        host.Find("HeroStrengthenPopup(Clone)/Content/HeroInfo/ToggleTab1").Active = true;
        host.Tick();
        host.Find("HeroStrengthenPopup(Clone)/Content/HeroInfo/ToggleTab1").Get<Toggle>()!.IsOn = true;
        host.Tap("HeroStrengthenPopup(Clone)/Border/Bottom/HeroAutoAdd");
    }

    [Sample("Formation/HeroEvolution")]
    static void Evolution(ClientHost host)
    {
        Enter(host);
        Page(host, "HeroEvolution", ModelManager.GetModel<GlobalModel>().GetHeroByHPos(2)!);
    }

    /// <summary>With the battle power of each hero.</summary>
    static void Enter(ClientHost host)
    {
        host.Enter();
        // Asked after entering, since it needs the player's session, and before a popup reads the
        // heroes.
        host.Ask(2, 12, []);
    }

    /// <summary>
    /// A position without a hero is not caught here: whatever the lookup gives goes on to the
    /// popup.
    /// </summary>
    static void Show(ClientHost host, int slot, string buttons)
    {
        Enter(host);
        HeroPopup.Show(ModelManager.GetModel<GlobalModel>().GetHeroByHPos(slot), buttons, null, HeroPopup.Type.Owner, null, null);
    }

    [Sample("Awake/AwakeHeroSkillPopup")]
    static void Skill(ClientHost host)
    {
        host.LoadTables();
        AwakeHeroSkillPopup.Show(XmlModel.GetAll<XmlHeroAwakenSkill>()[5].id, 1);
    }
}
