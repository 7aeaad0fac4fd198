namespace Sixfold;

// The banner, put together from four layers.
public sealed partial class ArmyGroupModel
{
    const int layers = 4;

    public ListCollection armyPatternPartTypeListCollection1 = new();
    public ListCollection armyPatternPartTypeListCollection2 = new();
    public ListCollection armyPatternPartTypeListCollection3 = new();
    public ListCollection armyPatternPartTypeListCollection4 = new();

    /// <summary>The chosen part of each layer; 0 for none.</summary>
    readonly int[] mPatternPartPosition = new int[layers];

    ArmyPatternInitValue mArmyPatternInitValue = new();

    void HearBanner()
    {
        Answer<ArmyPatternInitValue>(59, OnBanner);
        Answer<ASObject>(60, _ => Tell("修改成功", DoGetArmyPatternInit));
    }

    public ArmyPatternInitValue ArmyPatternInitValue() => mArmyPatternInitValue;

    public void DoGetArmyPatternInit() => Ask(59);

    /// <param name="pattern">The ids of four parts, with commas between them.</param>
    public void DoArmyPatternBuild(string pattern)
    {
        if (pattern.Split(',') is [var pos1, var pos2, var pos3, var pos4, ..])
            Send(60, new ASObject { ["pos1"] = pos1, ["pos2"] = pos2, ["pos3"] = pos3, ["pos4"] = pos4 });
    }

    /// <param name="type">The layer, from 1.</param>
    public void RecordPatternPartChange(int type, int id)
    {
        if (type is >= 1 and <= layers)
            mPatternPartPosition[type - 1] = id;
    }

    /// <summary>What can be chosen for a layer, from 1.</summary>
    internal ListCollection PartsOf(int layer) => layer switch
    {
        1 => armyPatternPartTypeListCollection1,
        2 => armyPatternPartTypeListCollection2,
        3 => armyPatternPartTypeListCollection3,
        _ => armyPatternPartTypeListCollection4,
    };

    /// <summary>Lists the parts anew, with those chosen that are on the banner.</summary>
    public void InitPatternData()
    {
        for (var layer = 1; layer <= layers; layer++)
        {
            var parts = XmlModel.GetAll<XmlPattern>().FindAll(part => part.part_id == layer);
            // No banner without a cloth.
            if (layer == 1 && mPatternPartPosition[0] == 0 && parts.Count > 0)
                mPatternPartPosition[0] = parts[0].id;
            var chosen = mPatternPartPosition[layer - 1];
            PartsOf(layer).Clear();
            foreach (var part in parts)
                PartsOf(layer).Add(new ArmyPatternPartItemValue { pattern = part, isSelected = part.id == chosen });
        }

        NotifyAnObserver(ArmyGroupEventType.INIT_ARMY_PATTERN_SUCCESS);
    }

    void OnBanner(ArmyPatternInitValue value)
    {
        mArmyPatternInitValue = value;
        if (value.pattern.Split(',') is { Length: layers } parts)
            for (var layer = 0; layer < layers; layer++)
                mPatternPartPosition[layer] = int.TryParse(parts[layer], out var part) ? part : 0;
        InitPatternData();
    }
}
