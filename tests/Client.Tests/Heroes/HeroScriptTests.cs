/*
 * Runs Lua scripts against the client's windows and records: they hook into windows, open them,
 * fill records and add a tab. Each test makes the host first and the ScriptState after it, so the
 * scripts are disposed before the host they reach into. A hook is called while its window is being
 * shown, so it must be set before Show.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class HeroScriptTests
{
    /// <summary>With a record, with numbers, and heard by their hooks.</summary>
    [Fact]
    public void ScriptsOpenWhateverTellsOfHeroes()
    {
        using var host = new ClientHost();
        host.Enter();
        using var scripts = new ScriptState();
        // The words stand in the order of the calls. HeroPopup is opened with a record and then
        // with an id, and 44 is the hero's level. The hooks for equipment and skills get text,
        // from which the script picks the ids; the last 7 comes from the skill opened by numbers.
        // The attribute popup has no hook here and adds nothing.
        Assert.Equal("Back Replace 44 15011 7 7", scripts.DoString("""
            local told = {}
            local function tell(text) told[#told + 1] = text end
            HeroPopup.onShow = function(popup, hero, flags) tell(flags) end
            HeroPromotePopup.HeroPromotePopupShow = function(popup, hero) tell(hero.hero_level) end
            AwakeEquipPopup.onShow = function(popup, item) tell(item:match('"item_id":(%d+)')) end
            AwakeHeroSkillPopup.onShow = function(popup, skill) tell(skill:match('"id":(%d+)')) end

            local hero = ModelManager.GetModel("GlobalModel"):GetHeroByHPos(2)
            HeroPopup.Show(hero, "Back", nil, 0, nil, nil)
            HeroPopup.Show(hero.hero_id, "Replace", function() end, 0, nil, nil)
            HeroPromotePopup.Show(0, hero, nil, nil, false)
            FormationHeroAttributeDetailPopup.Show(hero, nil)
            local item = AwakeBagValue()
            item.item_id = 15011
            AwakeEquipPopup.Show(item, nil)
            local skill = AwakenSkillVO()
            skill.id = 7
            AwakeHeroSkillPopup.Show(skill)
            AwakeHeroSkillPopup.Show(7, 1)
            return table.concat(told, " ")
            """));
    }

    [Fact]
    public void ScriptsKeepWhatMastersGiveInRecords()
    {
        using var host = new ClientHost();
        using var scripts = new ScriptState();
        // 3 + 0.5 + 2: the enum value takes part in Lua arithmetic as a number.
        Assert.Equal(5.5, scripts.DoString("""
            local sum, row = IntensifyMasterAttributeValue(), FormationIntensifyMasterItemValue()
            sum.life, sum.lifePercent = 3, 0.5
            row.data, row.type = sum, IntensifyMasterType.EquipRefine
            return row.data.life + row.data.lifePercent + row.type
            """));
    }

    /// <summary>The fifth tab leads to a page that only its script knows.</summary>
    [Fact]
    public void ScriptsAddATabAndHearOfIt()
    {
        using var host = new ClientHost();
        host.Enter();
        // The template must be known before the hook below loads it by name.
        host.AddTemplate("Hero/SkillTab", """
            <Toggle name="Skill" look="heroTab"><FormationToggleTabController index="2"/><Label name="LabelNormal" text="技能"/><Label name="LabelSelect" text="技能"/></Toggle>
            """);
        using var scripts = new ScriptState();
        scripts.DoString("""
            HeroPromotePopup.HeroPromotePopupShow = function(popup) AssetManager.Instace:LoadAtModule("SkillTab", "Hero"):Make(popup:Find("TabPanel/Grid")) end
            """);
        object? chosen = null;
        ModelManager.GetModel<FormationModel>().AddObserver("OnChangePromoteHeadToggle", tab => chosen = tab);
        HeroPromotePopup.Show(FormationPromoteType.Strengthen, ModelManager.GetModel<GlobalModel>().GetHeroByHPos(2), host.ModulePlace, null, false);
        host.Run(0.5f);
        var tabs = host.Find("Modules/HeroPromotePopup(Clone)/TabPanel/Grid").Children;
        host.Tap(tabs[4]);
        // The observer hears 4, the tab's place in the grid, although the template gives index 2.
        Assert.Equal((4, 999), (chosen, HeroPromotePopup.FormationOpenType));
        // The page that was open has to give way, even though the client has none of its own for
        // this tab.
        Assert.False(host.Find("Modules/HeroPromotePopup(Clone)/HeroStrengthen").Active);
    }
}
