/*
 * Draws the listed kinds of value side by side, so that one cell template can be checked against
 * all of them. EveryKind and InShops differ only in the template they hand to Lay, which loads the
 * tables, completes the shared kinds array from them and then makes one cell per entry.
 * LongestNames goes through RewardPopup instead.
 */
namespace Sixfold.Workbench.Samples;

static class Goods
{
    /// <summary>
    /// Lay reaches entries 3, 4, 5, 11 and 14 by index and casts four of them, so inserting or
    /// moving an entry means changing those indexes too. An entry added at the end needs no other
    /// change.
    /// </summary>
    static readonly object[] kinds =
    [
        new DirectValue { item_id = 12012, num = 1 },
        new EquipValue { item_id = 21005, num = 1, evolve_lv = 7 },
        new EquipFragmentValue { item_id = 26006, num = 12 },
        new EquipDressValue { item_id = 0, num = 1 },
        new TreasureValue { item_id = 0, num = 1, listStone = [new() { item_id = 16011 }, new() { item_id = 16025 }, new() { item_id = 16037 }] },
        new TreasureFragmentValue { item_id = 0, num = 3 },
        new HeroValue { hero_id = 11008, num = 1 },
        new HeroDebrisValue { id = 82002, num = 40 },
        new ResourceValue { id = 99901, num = 12345678 },
        new GenuineValue { item_id = 71114, num = 1 },
        new StoneValue { item_id = 14132, num = 2 },
        new TacticsFragmentValue { item_id = 13001, num = 8 },
        new AwakeBagValue { item_id = 15014, num = 99 },
        new AwakenSkillVO { id = 6, level = 3 },
        new XmlGVGZuHui(),
        new TreasureStoneValue { item_id = 16017, num = 5 },
        new ResourceValue { id = 99900, num = 1 },
        new StoneValue(),
    ];

    [Sample("Controls/GoodsItemRenderer", "every kind")]
    static void EveryKind(ClientHost host) => Lay(host, "GoodsItemRenderer");

    [Sample("Controls/GoodsItemRendererStore", "every kind")]
    static void InShops(ClientHost host) => Lay(host, "GoodsItemRendererStore");

    /// <summary>The longest names that the tables have, with numbers as long as they get.</summary>
    [Sample("Controls/GoodsItemRenderer", "longest names")]
    static void LongestNames(ClientHost host)
    {
        // The rows sorted below come from the tables, so these are loaded first.
        host.LoadTables();
        var things = XmlModel.GetAll<XmlItemDirect>().OrderByDescending(static row => row.name.Length).Take(12)
            .Select(static row => new ResourceValue { bid = ResourceType.DirectBid, id = row.id, num = 9_999_999_999 });
        RewardPopup.Show([.. things]);
    }

    static void Lay(ClientHost host, string template)
    {
        host.LoadTables();
        var window = new SceneObject("Window", host.Root).Add<Sprite>();
        window.Show("Common/Controls:window");
        window.IsSliced = true;
        window.Size = new Vector2(620, 860);
        // Ids that the tables make from lists are taken from there.
        ((EquipDressValue)kinds[3]).item_id = XmlModel.GetAll<XmlDress>()[0].id;
        ((TreasureValue)kinds[4]).item_id = XmlModel.GetAll<XmlItemTreasure>()[^1].id;
        ((TreasureFragmentValue)kinds[5]).item_id = XmlModel.GetAll<XmlItemTreasureFragment>()[0].id;
        ((TacticsFragmentValue)kinds[11]).item_id = XmlModel.GetAll<XmlFormationFragment>()[0].id;
        // Puts the sixth row in place of the blank one, so the table must have at least six.
        kinds[14] = XmlModel.GetAll<XmlGVGZuHui>()[5];
        for (var i = 0; i < kinds.Length; i++)
        {
            var cell = AssetManager.Instace.LoadAtControls(template)!.Make(host.Root);
            // Four columns and as many rows as needed, 145 apart. Entry 5 is in column 1, row 1: x
            // = 145 - 217 = -72 and y = 260 - 145 = 115. The division is done before the
            // multiplication, so it drops the remainder and gives the row.
            cell.Position = new Vector2(i % 4 * 145 - 217, 260 - i / 4 * 145);
            cell.Get<UIGoodsItemRenderer>()!.Data = kinds[i];
        }
    }
}
