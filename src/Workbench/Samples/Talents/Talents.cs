/*
 * Stages the skill tree's tabs. Open opens the module, updates the player's power and taps the
 * wanted tab, and Choices goes one tap further from the second tab.
 */
namespace Sixfold.Workbench.Samples;

static class Talents
{
    const string Screen = "Modules/SkillTree/";

    [Sample("SkillTree/SkillTreeModule", "tree")]
    static void Tree(ClientHost host) => Open(host, 1);

    [Sample("SkillTree/SkillTreeModule", "the lord's skills")]
    static void Skills(ClientHost host) => Open(host, 2);

    [Sample("SkillTree/SkillTreeModule", "skills to choose")]
    static void Choices(ClientHost host)
    {
        Open(host, 2);
        host.Tap(Screen + "SkillTreeSkillView(Clone)/NowSkills/Bottom/SpecialSkill/Change");
        host.Run(0.5f);
    }

    [Sample("SkillTree/SkillTreeModule", "points")]
    static void Points(ClientHost host) => Open(host, 3);

    static void Open(ClientHost host, int tab)
    {
        host.OpenModule(ModuleName.SkillTree);
        // The city does.
        ModelManager.GetModel<GlobalModel>().DoUpdatePower();
        host.Run(1);
        // The first tab is shown without a tap; 2 and 3 are tapped as ToggleTab2 and ToggleTab3.
        if (tab > 1)
            host.Tap($"{Screen}Top/Tab/ToggleTab{tab}");
        host.Run(1);
    }
}
