/*
 * Opens the hero popup for a hero from the tables or for one the player owns, and the popup of an
 * awakening skill. Show enters the game first, because an owned hero is looked up in the client's
 * model.
 */
namespace Sixfold.Workbench.Samples;

static class Heroes
{
    [Sample("Controls/HeroPopup", "nobody's")]
    static void Template(ClientHost host)
    {
        host.Enter();
        HeroPopup.Show(XmlModel.Get<XmlHero>(11010), "Back|DropSearch", null, HeroPopup.Type.Owner, null, null);
    }

    [Sample("Controls/HeroPopup", "own")]
    static void Own(ClientHost host) => Show(host, 2, "Replace|Setdown");

    [Sample("Controls/HeroPopup", "lord")]
    static void Lord(ClientHost host) => Show(host, 1, "Back");

    static void Show(ClientHost host, int slot, string buttons)
    {
        host.Enter();
        HeroPopup.Show(ModelManager.GetModel<GlobalModel>().GetHeroByHPos(slot), buttons, null, HeroPopup.Type.Owner, null, null);
    }

    [Sample("Awake/AwakeHeroSkillPopup")]
    static void Skill(ClientHost host)
    {
        // The popup needs the tables but no player, so the game is not entered.
        host.LoadTables();
        AwakeHeroSkillPopup.Show(XmlModel.GetAll<XmlHeroAwakenSkill>()[5].id, 1);
    }
}
