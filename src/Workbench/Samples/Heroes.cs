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

    [Sample("Hero/HeroPromotePopup", "levels")]
    static void Levels(ClientHost host) => Grow(host, 2, FormationPromoteType.Strengthen);

    [Sample("Hero/HeroPromotePopup", "lord")]
    static void LordGrows(ClientHost host) => Grow(host, 1, FormationPromoteType.Strengthen);

    [Sample("Hero/HeroPromotePopup", "lives")]
    static void Lives(ClientHost host) => Grow(host, 2, FormationPromoteType.Relive);

    static void Grow(ClientHost host, int slot, FormationPromoteType type)
    {
        host.Enter();
        HeroPromotePopup.Show(type, ModelManager.GetModel<GlobalModel>().GetHeroByHPos(slot), host.ModulePlace, null, false);
    }

    [Sample("Controls/HeroReliveSuccPopup")]
    static void NewLife(ClientHost host)
    {
        host.Enter();
        HeroReliveSuccPopup.Show(ModelManager.GetModel<GlobalModel>().GetHeroByHPos(2)!, "Hero", false);
    }

    [Sample("Controls/HeroReliveMaterialPopup")]
    static void Costs(ClientHost host)
    {
        host.Enter();
        HeroReliveMaterialPopup.Show(11010);
    }

    [Sample("Formation/FormationHeroAttributeDetailPopup")]
    static void Details(ClientHost host)
    {
        host.Enter();
        FormationHeroAttributeDetailPopup.Show(ModelManager.GetModel<GlobalModel>().GetHeroByHPos(2), null);
    }

    static void Show(ClientHost host, int slot, string buttons)
    {
        host.Enter();
        HeroPopup.Show(ModelManager.GetModel<GlobalModel>().GetHeroByHPos(slot), buttons, null, HeroPopup.Type.Owner, null, null);
    }

    [Sample("Awake/AwakeHeroSkillPopup")]
    static void Skill(ClientHost host)
    {
        host.LoadTables();
        AwakeHeroSkillPopup.Show(XmlModel.GetAll<XmlHeroAwakenSkill>()[5].id, 1);
    }
}
