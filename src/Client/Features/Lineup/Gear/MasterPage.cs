namespace Sixfold;

/// <summary>One ladder of masters as the panel shows it, for whatever the hero on a slot wears.</summary>
sealed class MasterPage(IntensifyMasterType type, string title, string pieces, string growth)
{
    /// <summary>In the order of the tabs.</summary>
    public static readonly MasterPage[] All =
    [
        new(IntensifyMasterType.EquipStrength, "装备强化大师", "四件装备", "强化"),
        new(IntensifyMasterType.EquipRefine, "装备精炼大师", "四件装备", "精炼"),
        new(IntensifyMasterType.TreasureStrength, "宝物强化大师", "两件宝物", "强化"),
        new(IntensifyMasterType.TreasureRefine, "宝物精炼大师", "两件宝物", "精炼"),
    ];

    public IntensifyMasterType Type => type;

    public string Title => title;

    public string Hint => $"点击{pieces[2..]}可直接{growth}";

    /// <summary>What a master asks for.</summary>
    public string Condition(XmlMaster master) => $"{pieces}{growth}到{master.reach_level}级";

    public bool IsOfTreasures => type is IntensifyMasterType.TreasureStrength or IntensifyMasterType.TreasureRefine;

    public Masters Ladder => new(XmlModel.GetInstance(), type switch
    {
        IntensifyMasterType.EquipStrength => Masters.EquipLevel,
        IntensifyMasterType.TreasureStrength => Masters.TreasureLevel,
        IntensifyMasterType.EquipRefine => Masters.EquipRefine,
        _ => Masters.TreasureRefine,
    });

    /// <summary>How far a piece has come on this ladder.</summary>
    public int LevelOf(object piece) => (type, piece) switch
    {
        (IntensifyMasterType.EquipStrength, EquipValue equip) => equip.level,
        (IntensifyMasterType.EquipRefine, EquipValue equip) => equip.refine,
        (IntensifyMasterType.TreasureStrength, TreasureValue treasure) => treasure.level,
        (IntensifyMasterType.TreasureRefine, TreasureValue treasure) => treasure.refine,
        _ => 0,
    };

    /// <summary>What the hero wears of it, in the order of the places.</summary>
    public List<object> PiecesOn(int hpos)
    {
        var player = ModelManager.GetModel<GlobalModel>();
        return IsOfTreasures
            ? [.. player.GetTreasuresByHPos(hpos).OrderBy(static item => XmlModel.Get<XmlItemTreasure>(item.item_id)?.minor_type)]
            : [.. player.GetEquipsByHPos(hpos).OrderBy(static item => XmlModel.Get<XmlItemArm>(item.item_id)?.minor_type)];
    }

    /// <summary>0 as long as a place is empty.</summary>
    public int MasterOn(int hpos)
    {
        var worn = PiecesOn(hpos);
        return worn.Count < (IsOfTreasures ? 2 : 4) ? 0 : Ladder.LevelFor(worn.Min(LevelOf));
    }
}
