namespace Sixfold;

// What a change of things means for the hero who is looked at.
public sealed partial class FormationModel
{
    /// <summary>Attributes that are told of, each with its share in the whole.</summary>
    static readonly (string Label, int Amount, int Rate)[] told = [("生命", 1, 11), ("攻击", 2, 12), ("物防", 6, 16), ("法防", 7, 17)];

    /// <summary>A green line for each attribute that has grown, a red one for each that has shrunk.</summary>
    /// <param name="equips">What was put on the selected hero, or taken off.</param>
    public string GetChangeAttributeByEquip(List<EquipValue> equips, List<TreasureValue> treasures)
    {
        var sums = new Dictionary<int, float>();
        foreach (var equip in equips)
        {
            var value = EquipHelper.CalculateCurrentSumAttribute(equip);
            foreach (var (attribute, amount) in ((int, float)[])[(1, value.hp), (2, value.damage), (6, value.phyDefend), (7, value.magDefend)])
                Add(attribute, amount, equip.hpos);
        }

        foreach (var treasure in treasures)
            foreach (var (attribute, amount) in TreasureHelper.CalculateAttribute(treasure))
                Add(attribute, amount, treasure.hpos);
        return string.Concat(told.Select(line => Tell(line.Label, sums.GetValueOrDefault(line.Amount), ""))
            .Concat(told.Select(line => Tell(line.Label, (float)Math.Round(sums.GetValueOrDefault(line.Rate) * 100, 1), "%"))));

        void Add(int attribute, float amount, int hpos)
        {
            if (hpos == 0 || hpos == selectHero?.hpos)
                sums[attribute] = sums.GetValueOrDefault(attribute) + (hpos == 0 ? -amount : amount);
        }
    }

    static string Tell(string label, float change, string unit) => change switch
    {
        > 0 => $"[00FF00]{label}: + {TypeHelper.ToString(change)}{unit}[-]\n",
        < 0 => $"[FF0000]{label}: {TypeHelper.ToString(change)}{unit}[-]\n",
        _ => "",
    };
}
