/*
 * Checks the texts and figures that EquipHelper, TreasureHelper and FormationModel derive from a
 * few hand-made table rows. xUnit builds a new instance for each test, so the stage and then the
 * constructor's tables are in place before a test body runs, and Dispose drops the shared models
 * afterwards. The tests pass plain EquipValue and TreasureValue objects to the helpers; where a
 * result depends on what is owned or selected, they fill GlobalModel or FormationModel first. The
 * expected numbers follow from the rows, so changing a row means recalculating them.
 */
namespace Sixfold.Tests;

/// <summary>What equipment, treasures and orbs give, as screens write it.</summary>
public sealed class ThingTextTests : IDisposable
{
    readonly Stage stage = new();

    /// <summary>
    /// num_type picks the format: 1 is a plain number, 2 a percentage, and the 5 of id 99 yields no
    /// line. The lv row prices the levels: 30 leads from level 2 to 3, so 5 + 20 gains nothing, 5 +
    /// 25 gains one, and 5 + 200 stops at level_max after three.
    /// </summary>
    public ThingTextTests() => new HandMadeTables(
        new XmlNumericBaseCell { id = 1, display = "生命", num_type = 1 },
        new XmlNumericBaseCell { id = 2, display = "攻击", num_type = 1 },
        new XmlNumericBaseCell { id = 12, display = "攻击加成", num_type = 2 },
        new XmlNumericBaseCell { id = 99, display = "其他", num_type = 5 },
        new XmlHeroLevelUp { id = 2, lv = [10, 20, 30, 40, 50] },
        new XmlItemArm { id = 21, base_hp = 100, grow_hp = 150, grow_physical_defend = 40, evolve_id = 1, refine_effect = "1,20|2,10|12,15" },
        new XmlItemEvolve { id = 1, add_attribute = "1_2,1|2_6,2.5" },
        new XmlItemTreasure
        {
            id = 31, base_attr1 = "2,100,10|12,50,5|1,9,0", distillation_upgrade = "2,2", active_skill = "0,2,30|5,12,40", refine_attr = "2,7|12,10", value_exp = 100, level_exp = 2, level_max = 5,
            refine_cost = "1,500|2,700|3,900", refine_item = "3,31:2", refine_item2 = "0,12093", refine_newitem = "3,6:12133:4",
        }).Load();

    public void Dispose()
    {
        // Models outlive the test instance; the treasures and the selected hero stored here would
        // otherwise reach the next test.
        ModelManager.DisposeInstance();
        SocketManager.DisposeInstance();
        stage.Tick(0);
    }

    [Fact]
    public void EquipmentTellsWhatItGives()
    {
        var equip = new EquipValue { item_id = 21, level = 10, refine = 3, evolve_lv = 2 };
        // Growth counts in hundredths per level: 100 + 150 × 10 / 100 = 115 and 40 × 10 / 100 = 4.
        // Three refinements at 20 add 60, hence 175.
        Assert.Equal((115, 175, 4), (EquipHelper.CalculateEquipAttribute(equip).hp, EquipHelper.CalculateAttribute(equip).hp, EquipHelper.CalculateAttribute(equip).phyDefend));
        // 29 is the 4 from growth plus 10 levels at the evolve row's 2.5.
        Assert.Equal((115, 29), (EquipHelper.CalculateCurrentAttribute(equip).hp, EquipHelper.CalculateCurrentAttribute(equip).phyDefend));
        Assert.Equal((175, 30, 29), (EquipHelper.CalculateCurrentSumAttribute(equip).hp, EquipHelper.CalculateCurrentSumAttribute(equip).damage, EquipHelper.CalculateCurrentSumAttribute(equip).phyDefend));
        Assert.Equal("生命: +1\n物防: +2.5", EquipHelper.GetGrowAttributeString(equip));
        // Percentages are stored in tenths: 15 × 3 = 45 is written as 4.5%.
        Assert.Equal("生命: +60\n攻击: +30\n攻击加成: +4.5%", EquipHelper.GetForgeAttributeString(equip));
        // Halves go to the even neighbour, 2.5 to 2 but 3.5 to 4, and a negative value gets no
        // line.
        Assert.Equal("生命: +2\n物防: +4", EquipHelper.GetBaseAttributeString(new AttributeValue { hp = 2.5f, phyDefend = 3.5f, magDefend = -1 }));
        Assert.Equal(("", ""), (EquipHelper.GetForgeAttributeString(7), EquipHelper.GetGrowAttributeString(7)));
    }

    [Fact]
    public void ATreasureTellsWhatItGivesAndCosts()
    {
        var treasure = new TreasureValue { item_id = 31, level = 3, exp = 5, refine = 2, evolve_lv = 1, evolve_exp = 3 };
        // 攻击 gains 36 a level here, of which base_attr1 gives 10: 100 + 3 × 36 = 208, and two
        // further levels bring the 72 expected below.
        Assert.Equal("攻击 +208\n攻击加成 +6.5%\n生命 +9", TreasureHelper.GetBaseAttributeString(treasure));
        Assert.Equal("攻击 +14\n攻击加成 +2%", TreasureHelper.GetRefineAttributeString(treasure));
        Assert.Equal("攻击 +21\n攻击加成 +3%", TreasureHelper.GetNextRefineAttributeString(treasure));
        // Level 3 has reached the step at 0 but not the one at 5, which is greyed and names its
        // level.
        Assert.Equal($"{ColorConfig.MiniumString}攻击 +30\n{ColorConfig.GrayString}攻击加成 +4%(5级解锁)", TreasureHelper.GetAwawkeAttributeString(treasure));
        Assert.Equal(("+72\n+1%", "攻击 +72\n攻击加成 +1%"), (TreasureHelper.GetLevelupAttributeString(treasure, 2), TreasureHelper.GetLevelupAttributeLabel(treasure, 2)));
        Assert.Equal("生命 +1250\n攻击加成 +5%\n", TreasureHelper.BuildString(new() { [1] = 1250, [12] = 0.05f, [99] = 3 }));
        Assert.Equal("1,攻击,1.5|2,攻击加成,5", TreasureHelper.BuildAttributeString(new() { [2] = 1.5f, [12] = 0.05f }));
        // 100 from value_exp, 10 + 20 + 30 for three levels and 5 left over make 165. With two
        // refinements done, the third price applies.
        Assert.Equal((165, 900), (TreasureHelper.CalculateExperience(treasure), TreasureHelper.CalculateRefineSilverCost(treasure)));

        var store = ModelManager.GetModel<GlobalModel>();
        store.Treasures.AddRange([treasure, new TreasureValue { etid = 2, item_id = 31 }]);
        store.Direct.AddRange([new DirectValue { item_id = 12093, num = 5 }, new DirectValue { item_id = 12133, num = 3 }]);
        // The 6 in hand are the second treasure and five of 12093; the treasure being refined is
        // not its own material.
        Assert.Equal([(3, 31, 2, 6), (6, 12133, 4, 3)], TreasureHelper.CalculateRefineItemCost(treasure).Select(static cost => (cost.info.bid, cost.info.id, cost.info.num, cost.num)));
    }

    [Fact]
    public void AChangeOfThingsTellsWhatGrowsAndWhatShrinks()
    {
        var lineup = ModelManager.GetModel<FormationModel>();
        lineup.selectHero = new FormationItemValue { hpos = 2 };
        var equip = new EquipValue { item_id = 21, level = 10, refine = 3, hpos = 2 };
        var treasure = new TreasureValue { item_id = 31, level = 3 };
        // Gains minus losses: 175 - 9 = 166 for 生命, while the treasure takes away 100 + 3 × 10 =
        // 130 of 攻击.
        Assert.Equal("[00FF00]生命: + 166[-]\n[FF0000]攻击: -130[-]\n[00FF00]物防: + 4[-]\n[FF0000]攻击: -6.5%[-]\n", lineup.GetChangeAttributeByEquip([equip], [treasure]));
        // A piece worn in slot 3 changes nothing for the selected slot 2.
        Assert.Equal("", lineup.GetChangeAttributeByEquip([new EquipValue { item_id = 21, hpos = 3 }], []));
    }

    /// <summary>The fifth level is the highest.</summary>
    [Theory]
    [InlineData(2, 5, 20, 0)]
    [InlineData(2, 5, 25, 1)]
    [InlineData(2, 5, 200, 3)]
    [InlineData(5, 0, 9999, 0)]
    public void ATreasureGainsLevelsUpToItsHighest(int level, int has, int more, int gained) =>
        Assert.Equal(gained, TreasureHelper.CalculateLevelIncrease(new TreasureValue { item_id = 31, level = level, exp = has }, more));
}
