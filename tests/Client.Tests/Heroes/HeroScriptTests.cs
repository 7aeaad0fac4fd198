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
}
