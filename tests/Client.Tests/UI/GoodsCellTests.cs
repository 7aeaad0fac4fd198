/*
 * Checks what a goods cell draws for each kind of value, and what follows when a cell or popup is
 * opened from it. The constructor puts one row with id 1 into each table and one stone into the
 * player's bag, so values in the tests need little more than an id of 1. Each test then puts a
 * cell or popup on the host, sets its data, lets the host run and reads labels and sprites back
 * from the scene. The tables and models are reached through singletons, so the host has to exist
 * before they are filled.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class GoodsCellTests : IDisposable
{
    /// <summary>One row for each table, named and drawn after it.</summary>
    static readonly Dictionary<string, string> rows = new()
    {
        ["XmlItemDirect"] = "name='铜钱袋子' head_icon='direct' quality='2' info='打开看看' minor_type='1'",
        ["XmlItemArm"] = "name='燎原方天画戟' head_icon='arm' quality='5' info='长'",
        ["XmlItemFragment"] = "name='画戟碎片' head_icon='part' quality='5' compose='1' info='集齐'",
        ["XmlDress"] = "name='青衿' head_icon='dress' quality='3'",
        ["XmlItemTreasure"] = "name='净水瓶' head_icon='treasure' quality='6' info='净水'",
        ["XmlItemTreasureFragment"] = "name='瓶底' head_icon='shard' quality='6' treasure_id='1' info='一片'",
        ["XmlHero"] = "name='傅云旗' head_icon='hero' quality='5' if_god='2' info='掌旗使'",
        ["XmlHerosDebris"] = "name='傅云旗碎片' compose_hero_id='1'",
        ["XmlResourceBaseCell"] = "name='铜币' head_icon='silver' quality='2' desc='叮当'",
        ["XmlZhenqi"] = "name='破锋真气' head_icon='orb' quality='4'",
        ["XmlFushi"] = "name='磐石' quality='3' minor_type='2' suit='21' star='3'",
        ["XmlFormationFragment"] = "name='一字残卷' fargment_pic='scroll' quality='2' fargment_dec='一字排开'",
        ["XmlHeroAwakenDirect"] = "name='紫霞印' icon='seal' quality='4'",
        ["XmlHeroAwakenSkill"] = "name='烈火' awaken_skill_icon='fire' quality='4'",
        ["XmlItemTreasureGem"] = "name='粗糙赤晶' icon='gem' quality='1' type='1'",
    };

    /// <summary>
    /// Field initializers run before the constructor body, so the client is up by the time the rows
    /// and the stone are added to its models.
    /// </summary>
    readonly ClientHost host = new();

    public GoodsCellTests()
    {
        // The id is added here, so a row names only its other attributes. An attribute that the
        // renderer reads must be written exactly as in the table, odd spellings such as
        // fargment_pic included.
        foreach (var (table, row) in rows)
            XmlModel.GetInstance().AddXml(table, TableReader.Read($"<table><data id='1' {row}/></table>", table));
        // The player's own stone with etid 7. A StoneValue carrying that etid is drawn from this
        // one, which is why its case expects 9 although the value itself says num 1.
        ModelManager.GetModel<GlobalModel>().Stones.Add(new StoneValue { etid = 7, item_id = 1, level = 100, num = 9 });
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Each expected string lists the pictures of Color, Border and Icon, the name, the number if
    /// it is visible, and then the other visible sprites as name:picture. A name of six characters
    /// is cut to five and two dots, so 燎原方天画戟 becomes 燎原方天画.. in the cell. 2,000,000,000 is written
    /// in units of 100,000,000, as 20亿. Fragments of equipment and heroes take their name from the
    /// whole thing they compose, while the treasure fragment keeps its own.
    /// </summary>
    public static TheoryData<object?, string> Things => new()
    {
        { null, "frame_color_1 Ring_1" },
        { new DirectValue { item_id = 1, num = 1 }, "frame_color_2 item_frame_2 direct 铜钱袋子 1" },
        { new DirectValue { item_id = 1 }, "frame_color_2 item_frame_2 direct 铜钱袋子" },
        { new EquipValue { item_id = 1, num = 1, evolve_lv = 7 }, "frame_color_5 item_frame_5 arm 燎原方天画.. ForgeFlag:forge_quality_7" },
        { new EquipFragmentValue { item_id = 1, num = 1 }, "frame_color_5 item_frame_5 arm 燎原方天画.. 1 Flag:fragment_flag" },
        { new EquipDressValue { item_id = 1, num = 1 }, "frame_color_3 item_frame_3 dress 青衿" },
        { new TreasureValue { item_id = 1, num = 2, listStone = [new() { item_id = 1 }] }, "frame_color_6 item_frame_6 treasure 净水瓶 2 Stone:stone_1" },
        { new TreasureFragmentValue { item_id = 1, num = 3 }, "frame_color_6 item_frame_6 shard 瓶底 3 Flag:fragment_flag" },
        { new HeroValue { hero_id = 1, num = 1 }, "frame_color_5 hero_frame_5 hero 傅云旗 God:god" },
        { new HeroDebrisValue { id = 1, num = 1 }, "frame_color_5 item_frame_5 hero 傅云旗 1 Flag:fragment_flag God:god" },
        { new ResourceValue { id = 1, num = 2_000_000_000 }, "frame_color_2 item_frame_2 silver 铜币 20亿" },
        { new ResourceValue { id = 99900, num = 2 }, "frame_color_6 item_frame_6 flag_a A级称号" },
        { new GenuineValue { item_id = 1, num = 1 }, "frame_color_4 item_frame_4 orb_01 破锋真气" },
        { new StoneValue { item_id = 1, num = 1, level = 1 }, "frame_color_3 item_frame_3 fushi_2_14 磐石 Sprite1:star_on Sprite2:star_on Sprite3:star_on" },
        { new StoneValue { etid = 7, item_id = 1, num = 1, level = 1 }, "frame_color_6 item_frame_6 fushi_2_32 磐石 9 Sprite1:star_on Sprite2:star_on Sprite3:star_on" },
        { new StoneValue(), "frame_color_7 item_frame_1" },
        { new TacticsFragmentValue { item_id = 1, num = 1 }, "frame_color_2 item_frame_2 scroll 一字残卷 Flag:incomplete" },
        { new AwakeBagValue { item_id = 1, num = 2 }, "frame_color_4 item_frame_4 seal 紫霞印 2 Flag:awakenFlag" },
        { new AwakenSkillVO { id = 1, level = 3 }, "frame_color_4 item_frame_4 fire 烈火 3" },
        { new XmlGVGZuHui { name = "共主", logo_pic = "badge", lv = 8 }, "frame_color_8 item_frame_8 badge 共主" },
        { new TreasureStoneValue { item_id = 1, num = 1 }, "frame_color_2 item_frame_1 gem 粗糙赤晶" },
    };

    /// <summary>Whatever the cell showed before, since lists use it again for other things.</summary>
    [Theory]
    [MemberData(nameof(Things), DisableDiscoveryEnumeration = true)]
    public void ACellShowsEveryKindOfThing(object? thing, string expected)
    {
        // The real template is used, so the names of its children, such as Color or Number, are
        // part of what is checked.
        var cell = host.Put("Controls/GoodsItemRenderer").Get<UIGoodsItemRenderer>()!;
        // These three leave behind a number, three stars, a fragment flag and a god mark. Anything
        // the cell fails to clear would turn up as an extra word in the result.
        foreach (var before in new object[] { new AwakenSkillVO { id = 1, level = 9 }, new StoneValue { item_id = 1, num = 5 }, new HeroDebrisValue { id = 1, num = 5 } })
            cell.Data = before;
        cell.Data = thing;
        host.Tick();

        var place = cell.Object;
        // These four are read whether or not they are visible, so the cell has to empty the icon
        // and name it doesn't use, as the null case with only two words shows.
        var words = new List<string> { PictureOf("Color"), PictureOf("Border"), PictureOf("Icon"), place.Find<Label>("Name")!.Text };
        // For null neither the number nor the extra sprites are looked at, only the four words
        // above.
        if (thing is not null && place.Find("Number")!.Active)
            words.Add(place.Find<Label>("Number")!.Text);
        // Color, Border and Icon are already listed, and Shine is left out, so what remains are
        // marks such as Flag, God, Stone and the stars. Hidden sprites don't count, which lets a
        // cell switch a mark off without clearing its picture.
        if (thing is not null)
            words.AddRange(place.GetBelow<Sprite>(hidden: false).Where(static sprite => sprite.Object.Name is not ("Color" or "Border" or "Icon" or "Shine")).Select(static sprite => $"{sprite.Object.Name}:{sprite.Picture}"));
        // Empty words are dropped, so a missing icon or name leaves no double space. An empty
        // StoneValue comes out as just its two frame pictures.
        Assert.Equal(expected, string.Join(' ', words.Where(static word => word.Length > 0)));

        string PictureOf(string child) => place.Find<Sprite>(child)!.Picture;
    }

    /// <summary>Cells of materials say how many there are of how many.</summary>
    [Fact]
    public void AHiddenNumberStaysHidden()
    {
        var cell = host.Put("Controls/GoodsItemRenderer").Get<UIGoodsItemRenderer>()!;
        // Hidden before the data arrives. A count of 5 would otherwise be shown, so a cell that
        // simply switched the label on would fail here.
        cell.Object.Find("Number")!.Active = false;
        cell.Data = new DirectValue { item_id = 1, num = 5 };
        host.Tick();
        Assert.False(cell.Object.Find("Number")!.Active);
    }

    /// <summary>What the detail needs beyond the record is no business of the player's own thing.</summary>
    [Fact]
    public void LookingAtAnOwnedThingLeavesItAsItIs()
    {
        // Kept in a variable so that the last line can compare references: equal contents in a new
        // object would not be enough.
        var worn = new AttributeAddValue { hp_area = 30 };
        var equip = new EquipValue { item_id = 1, num = 1, property_add = worn };
        var awaken = new AwakeBagValue { item_id = 1 };
        var cell = host.Put("Controls/GoodsItemRenderer").Get<UIGoodsItemRenderer>()!;
        // The equipment goes the way of a player's tap, through the handler, while the other two
        // are handed to ShowItem directly.
        cell.eventHandler = (_, data) => UIGoodsItemRenderer.ShowItem(data);
        cell.Data = equip;
        host.Tap(cell.Object);
        UIGoodsItemRenderer.ShowItem(awaken);
        // Nothing is asserted about the stone; ShowItem only has to get through it without an
        // exception.
        UIGoodsItemRenderer.ShowItem(new StoneValue { item_id = 1 });
        // level and isShow were never set, so they must still be 0 after the detail has been
        // opened.
        Assert.Equal((0, true, 0), (equip.level, ReferenceEquals(worn, equip.property_add), awaken.isShow));
    }

    /// <summary>
    /// Having exactly as many as needed counts as enough: 5 of 5 takes the second colour, 3 of 5
    /// the first.
    /// </summary>
    [Theory]
    [InlineData(3, "[ff6a52]3/5")]
    [InlineData(5, "[3CFD00]5/5")]
    public void ANeededThingTellsWhetherThereIsEnough(int owned, string expected)
    {
        host.AddTemplate("Sample/Needed", """<Object name="Needed"><UIGoodsNumItemRenderer/><Label name="Number"/></Object>""");
        var needed = host.Put("Sample/Needed");
        // The num inside info is what is needed, the outer num what the player owns. The label
        // shows them as owned/needed.
        needed.Get<UIGoodsNumItemRenderer>()!.Data = new ResourceNumValue { info = new ResourceValue { bid = 6, id = 1, num = 5 }, num = owned };
        host.Tick();
        Assert.Equal(expected, needed.Find<Label>("Number")!.Text);
        // So many are there when he asks what it is.
        Assert.Equal(owned, ((DirectValue)needed.GetBelow<UIGoodsItemRenderer>().Single().Data!).num);
    }

    [Fact]
    public void AGiftShowsWhatCanBeChosen()
    {
        // This changes the row itself, so it must be done before the popup reads it. The preview
        // holds five entries divided by bars, each of three numbers.
        var gift = XmlModel.Get<XmlItemDirect>(1)!;
        (gift.minor_type, gift.preview) = (7, "6,1,1|9,1,5|7,1,1|1,1,1|2,1,1");
        DirectPopup.Show(new DirectValue { item_id = 1, num = 3 });
        host.Run(1);
        // The object is kept and read again after the second Show, which proves that the same
        // popup is filled anew and no other is opened over it.
        var popup = host.Find("DirectPopup(Clone)");
        Assert.Equal(("数量: 3", "打开看看"), (popup.Find<Label>("Main/Form/Number")!.Text, popup.Find<Label>("Main/Form/Description")!.Text));
        Assert.Equal((160, 537, 465), (popup.Find("Main")!.Position.Y, popup.Find<Sprite>("Main/Background")!.Size.Y, popup.Find<Sprite>("Main/Form")!.Size.Y));
        host.Tap("DirectPopup(Clone)/Main/Form/SelectReward/ScrollView/ListContent/GoodsItemRenderer(Clone)");
        // With 1, 9 and 5 this overload shows five of the resource with id 1. A resource offers no
        // choice, so the list of rewards from the gift must be gone.
        DirectPopup.Show(1, 9, 0, 5, 0, 0);
        host.Run(1);
        Assert.Equal(("铜币", "数量: 5"), (popup.Find<Label>("Main/Form/Name")!.Text, popup.Find<Label>("Main/Form/Number")!.Text));
        Assert.False(popup.Find("Main/Form/SelectReward")!.Active);
        host.TapAt(new Vector2(320, 20));
        Assert.Null(host.Root.Find("DirectPopup(Clone)"));
    }
}
