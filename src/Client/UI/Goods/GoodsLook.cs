/*
 * Turns a record of something a player can own, win or pay into the atlas, picture, quality, name
 * and marks that a cell draws. `Of` chooses the table by the runtime type of the record, finds the
 * row by the record's id and builds the look from both: appearance from the row, number from the
 * record. A thing whose row is missing gives null, so callers test the result before they draw.
 * `Paint` then writes the common part to the sprites and the label, while number, marks and icon
 * size are left to the caller.
 */
namespace Sixfold;

/// <summary>How a thing is drawn, from its row in the tables.</summary>
sealed record GoodsLook(Atlas? Atlas, string Icon, int Quality, string Name)
{
    /// <summary>
    /// The number that the cell compares with `CountedFrom`. It stays 0 for badges and titles,
    /// which is below the default of 2, so nothing is written for them.
    /// </summary>
    public long Count { get; init; }

    /// <summary>Its number is written from this one on.</summary>
    public int CountedFrom { get; init; } = 2;

    /// <summary>Picture of the mark for pieces and the like.</summary>
    public string Mark { get; init; } = "";

    /// <summary>Of heroes: 1 is a saint, above is a god.</summary>
    public int God { get; init; }

    /// <summary>Its picture keeps its own size.</summary>
    public bool IsNatural { get; init; }

    /// <summary>Null when the tables do not know the thing.</summary>
    public static GoodsLook? Of(object thing)
    {
        // The cases go by runtime type, and a row that is not found ends in null without a log
        // line. `thing` must not be null, because the default case asks it for its type.
        switch (thing)
        {
            // `CountedFrom = 1` makes even a single one show its number, where equipment, with the
            // default of 2, shows none for one piece.
            case DirectValue direct:
                return Row<XmlItemDirect>(direct.item_id) is { } item ? new(Common("DirectIcon"), item.head_icon, item.quality, item.name) { Count = direct.num, CountedFrom = 1 } : null;
            case EquipValue equip:
                return Row<XmlItemArm>(equip.item_id) is { } arm ? new(Common("EquipIcon"), arm.head_icon, arm.quality, arm.name) { Count = equip.num } : null;
            // Two lookups: the row of the piece names in `compose` the equipment it becomes, and
            // that row gives picture, quality and name. If either is missing the result is null.
            case EquipFragmentValue piece:
                return Row<XmlItemFragment>(piece.item_id) is { } part && Row<XmlItemArm>(part.compose) is { } whole
                    ? new(Common("EquipIcon"), whole.head_icon, whole.quality, whole.name) { Count = piece.num, CountedFrom = 1, Mark = "fragment_flag" } : null;
            case EquipDressValue costume:
                return Row<XmlDress>(costume.item_id) is { } dress ? new(Common("EquipIcon"), dress.head_icon, dress.quality, dress.name) { Count = costume.num } : null;
            case TreasureValue owned:
                return Row<XmlItemTreasure>(owned.item_id) is { } treasure ? new(Common("TreasureIcon"), treasure.head_icon, treasure.quality, treasure.name) { Count = owned.num } : null;
            // Unlike pieces of equipment, these have picture, quality and name in their own row,
            // so one lookup is enough.
            case TreasureFragmentValue piece:
                return Row<XmlItemTreasureFragment>(piece.item_id) is { } shard
                    ? new(Common("TreasureFragIcon"), shard.head_icon, shard.quality, shard.name) { Count = piece.num, CountedFrom = 1, Mark = "fragment_flag" } : null;
            case HeroValue owned:
                return Row<XmlHero>(owned.hero_id) is { } hero ? OfHero(hero) with { Count = owned.num } : null;
            // Debris looks like the hero it makes up, found through `compose_hero_id`, and so
            // carries the hero's god mark as well as the fragment flag.
            case HeroDebrisValue piece:
                return Row<XmlHerosDebris>(piece.id) is { } debris && Row<XmlHero>(debris.compose_hero_id) is { } composed
                    ? OfHero(composed) with { Count = piece.num, CountedFrom = 1, Mark = "fragment_flag" } : null;
            // Has to stand before the general `ResourceValue` case, which would match it too. Here
            // `num` is no amount but the grade of the title, so it goes to `OfRank` and not into
            // `Count`.
            case ResourceValue { id: RankTitle } title:
                return OfRank(title.num);
            case ResourceValue owned:
                return Row<XmlResourceBaseCell>(owned.id) is { } resource ? new(Common("DirectIcon"), resource.head_icon, resource.quality, resource.name) { Count = owned.num } : null;
            // Each of these has an atlas of its own, whose path is made from `head_icon`; the
            // picture in it is the same name with "_01" behind it.
            case GenuineValue owned:
                return Row<XmlZhenqi>(owned.item_id) is { } orb
                    ? new(AssetManager.Instace.LoadUIAtlas(AssetURI.GetUIEffectsPath(orb.head_icon)), orb.head_icon + "_01", orb.quality, orb.name) { Count = owned.num } : null;
            case TacticsFragmentValue piece:
                return Row<XmlFormationFragment>(piece.item_id) is { } scroll ? new(Common("TacticsIcon"), scroll.fargment_pic, scroll.quality, scroll.name) { Count = piece.num, Mark = "incomplete" } : null;
            case AwakeBagValue owned:
                return Row<XmlHeroAwakenDirect>(owned.item_id) is { } awaken ? new(Common("AwakenEquipIcon"), awaken.icon, awaken.quality, awaken.name) { Count = owned.num, Mark = "awakenFlag" } : null;
            // The level travels as the count, so level 1 shows no number and level 2 shows 2.
            case AwakenSkillVO owned:
                return Row<XmlHeroAwakenSkill>(owned.id) is { } skill ? new(Common("AwakenSkillIcon"), skill.awaken_skill_icon, skill.quality, skill.name) { Count = owned.level, IsNatural = true } : null;
            case XmlGVGZuHui badge:
                return new(Common("Controls"), badge.logo_pic, badge.lv, badge.name) { IsNatural = true };
            case StoneValue owned:
                return Row<XmlFushi>(owned.item_id) is { } rune ? new(Common("StoneIcon"), rune.head_icon, rune.quality, rune.name) { Count = owned.num } : null;
            case TreasureStoneValue owned:
                // The quality is raised by one for colour and name, and `BorderOf` in the cells
                // takes it off again: a row with quality 3 gives frame_color_4 but item_frame_3.
                // Change both sides together.
                return Row<XmlItemTreasureGem>(owned.item_id) is { } gem ? new(Common("TreasureStoneIcon"), gem.icon, gem.quality + 1, gem.name) { Count = owned.num } : null;
            default:
                Logger.Log(thing.GetType().FullName + " is not match!!");
                return null;
        }
    }

    /// <summary>
    /// Sets no atlas for `field` and `border`, so these must already have one that holds the frame
    /// pictures. A caller that wants another border overwrites it afterwards.
    /// </summary>
    public void Paint(Sprite field, Sprite border, Sprite icon, Label name)
    {
        field.Picture = $"frame_color_{Quality}";
        border.Picture = $"item_frame_{Quality}";
        icon.Atlas = Atlas;
        icon.Picture = Icon;
        name.WriteName(Name, Quality);
    }

    /// <summary>Stands among the resources, and says with its number which title it is.</summary>
    internal const int RankTitle = 99900;

    /// <summary>
    /// Leaves the count at 0; the cases for heroes and debris add number and mark on a copy by
    /// `with`.
    /// </summary>
    static GoodsLook OfHero(XmlHero hero) => new(Common("HeadIcon"), hero.head_icon, hero.quality, hero.name) { God = hero.if_god };

    /// <summary>
    /// Grades other than 1 to 3 have no look and give null.
    /// </summary>
    static GoodsLook? OfRank(long grade) => grade switch
    {
        1 => new(Common("Controls"), "flag_s", 6, "S级称号") { IsNatural = true },
        2 => new(Common("Controls"), "flag_a", 6, "A级称号") { IsNatural = true },
        3 => new(Common("Controls"), "flag_b", 6, "B级称号") { IsNatural = true },
        _ => null,
    };

    static T? Row<T>(int key) where T : class => XmlModel.Get<T>(key);

    static Atlas? Common(string name) => AssetManager.Instace.LoadCommonAtlas(name);
}
