/*
 * Undresses the hero in slot 1, then dresses and strengthens him through the buttons of the gear
 * page. The client's GlobalModel shows what he wears, and the test waits on it because each step
 * needs the server's answer. The second half opens the panel of masters and checks that a level
 * the player has seen there is not announced again. The parts build on each other, so their order
 * matters.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What a hero wears, by taps.</summary>
public sealed class GearTests
{
    const string Page = "Modules/Formation/Lineup/FormationOthersViewPopup/HeroEquip/";

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    [Fact]
    public void ABareHeroIsDressedAndStrengthened()
    {
        using var host = new ClientHost();
        host.Enter();
        foreach (var equip in Player.GetEquipsByHPos(1))
            ModelManager.GetModel<FormationModel>().DoSetdownItem(1, equip.etid, XmlModel.Get<XmlItemArm>(equip.item_id)!.minor_type);
        host.RunUntil(static () => Player.GetEquipsByHPos(1).Count == 0);
        host.OpenModule(ModuleName.Formation);
        host.Run(1);
        host.Tap("Modules/Formation/Lineup/HeadPanel/TabPanel/Grid/Toggle3");
        host.Run(1);
        // Cleared so that a value found after strengthening must have come from the server.
        Player.User.heroPower = null;

        var bare = HeroHelper.CalculateAttribute(Player.GetMainHero()!).damage;
        host.Tap(Page + "Bottom/AutoEquip");
        // Four pieces count as equipment, yet the six places checked below must be filled: two of
        // them hold something that GetEquipsByHPos doesn't return.
        host.RunUntil(static () => Player.GetEquipsByHPos(1).Count == 4);
        Assert.True(HeroHelper.CalculateAttribute(Player.GetMainHero()!).damage > bare);
        Assert.All(Enumerable.Range(1, 6), type => Assert.NotNull(host.Find($"{Page}Center/HeroEquip/Equip{type}").Get<UIFormationBaseCellRenderer>()!.Data));
        host.Run(3);

        // Both are noted before the tap; strengthening has to raise the levels and cost silver.
        var (silver, levels) = (Player.User.silver, Player.GetEquipsByHPos(1).Sum(static equip => equip.level));
        var said = new HashSet<Label>();
        host.Tap(Page + "Bottom/OneKeyIntensify");
        host.RunUntil(() => Player.GetEquipsByHPos(1).Sum(static equip => equip.level) > levels && Player.User.silver < silver);
        // The new master is told of once, and the power that the server counts is there.
        for (var i = 0; i < 300; i++)
        {
            // Labels are gathered by identity over 300 frames: one message that stays for many
            // frames counts once, a second message would make two.
            host.Tick();
            said.UnionWith(host.Root.GetBelow<Label>().Where(static label => label.Text.Contains("强化大师等级提升")));
        }

        Assert.Single(said);
        Assert.NotNull(Player.User.heroPower);

        const string masters = "Modules/Formation/FormationIntensifyMasterPanel/";
        host.Tap(Page + "Bottom/IntensifyMaster");
        host.Run(0.5f);
        // The whole row leads on, also where the piece stands.
        var row = host.Find(masters + "Equip/Grid").Children[0];
        // The hit test at the middle of the item must return the row, not the item drawn over it.
        Assert.Same(row, host.Stage.Input.TargetAt(Vector2.Transform(Vector2.Zero, row.Find("Item")!.ToWorld)));
        host.Tap(masters + "Top/Toggle3");
        Assert.Equal("宝物强化大师0级", host.Find(masters + "Attribute/AttributeLeft/Title").Get<Label>()!.Text);
        host.Tap(masters + "Close");
        Assert.False(host.Find(masters.TrimEnd('/')).Active);

        // Who has seen his masters isn't told of them again.
        Player.GetEquipsByHPos(1).ForEach(static equip => equip.refine += 10);
        // refine was changed behind the helper's back, so the cached attributes have to go before
        // anything is calculated from them.
        HeroHelper.InvalidateCache();
        // Nor does the next change of gear count what has grown before it.
        FormationOthersViewPopup.FormationHeroEquipController!.UpdateAttribute();
        // The model's baseline now includes the ten refinements, so a later change of gear won't
        // report them as its own gain.
        Assert.Equal(HeroHelper.CalculateAttribute(Player.GetMainHero()!).damage, ModelManager.GetModel<FormationModel>().nowAttribute.damage);
        host.Tap(Page + "Bottom/IntensifyMaster");
        host.Run(0.5f);
        // Asks for the announcement outright; having opened the panel just before must keep it
        // silent for the 120 frames watched.
        ModelManager.GetModel<FormationModel>().NotifyAnObserver(FormationEventType.SHOW_INTENSIFYMASTER_LEVELUP, true);
        said.Clear();
        for (var i = 0; i < 120; i++)
        {
            host.Tick();
            said.UnionWith(host.Root.GetBelow<Label>().Where(static label => label.Text.Contains("强化大师等级提升")));
        }

        Assert.Empty(said);
    }
}
