/*
 * Gathers a hero's attributes in a map from attribute id to amount and turns it into the four
 * final values. NewNumericMap sets the ids that Add accepts, a script's table may bring in others,
 * and Combine reads them all, so it has to come last.
 */
using System.Globalization;

namespace Sixfold;

public static partial class HeroHelper
{
    /// <summary>Adds what a script's table says, also for attributes that the map lacks.</summary>
    public static void AddLuaAttributeForNumericMap(ScriptTable table, Dictionary<int, float> numericMap)
    {
        foreach (var (key, value) in table.Entries)
        {
            // Going through text lets a script give ids and amounts as numbers or as numeric
            // strings.
            var (id, amount) = (Convert.ToString(key, CultureInfo.InvariantCulture), Convert.ToString(value, CultureInfo.InvariantCulture));
            // NaN and infinity are refused, since one of them would spoil every later sum; a bad
            // entry is logged and the rest still count.
            if (int.TryParse(id, CultureInfo.InvariantCulture, out var attribute) && float.TryParse(amount, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number))
                numericMap[attribute] = number + numericMap.GetValueOrDefault(attribute);
            else
                Log.Error($"A script adds {amount} to the attribute {id}: both have to be numbers");
        }
    }

    /// <summary>What sources may add to: anything else that tables name is left out.</summary>
    static Dictionary<int, float> NewNumericMap() => new()
    {
        [AttributeId.Hp] = 0,
        [AttributeId.Attack] = 0,
        [AttributeId.Defence] = 0,
        [AttributeId.PhysicalDefence] = 0,
        [AttributeId.MagicDefence] = 0,
        [AttributeId.HpRate] = 0,
        [AttributeId.AttackRate] = 0,
        [AttributeId.DefenceRate] = 0,
        [AttributeId.PhysicalDefenceRate] = 0,
        [AttributeId.MagicDefenceRate] = 0,
        [AttributeId.GuardRate] = 0,
    };

    static void Add(Dictionary<int, float> numericMap, int attribute, float amount)
    {
        // An id that the map lacks is dropped silently. ExtraHp, for one, isn't in NewNumericMap,
        // so it gets in through a script's table.
        if (numericMap.TryGetValue(attribute, out var old))
            numericMap[attribute] = old + amount;
    }

    static void AddScriptAttributes(HeroValue hero, Dictionary<int, float> numericMap)
    {
        // No callback and an empty answer both mean that nothing is added.
        var added = onCalculate?.Call(hero);
        if (added is ScriptTable table)
            AddLuaAttributeForNumericMap(table, numericMap);
        else if (added is not null)
            Log.Error($"herohelper.calculateattribute returned {added} instead of a table");
    }

    static AttributeValue Combine(Dictionary<int, float> numericMap)
    {
        float Sum(int attribute) => numericMap.GetValueOrDefault(attribute);
        // Rates are fractions that are summed before they multiply, and the extra comes on top
        // unscaled: defence 100 and own 300 with rates 0.1, 0.05 and 0.05 and extra 20 give 400 *
        // 1.2 + 20 = 500.
        float Defence(int own, int rate, int extra) =>
            (Sum(AttributeId.Defence) + Sum(own)) * (Sum(rate) + Sum(AttributeId.DefenceRate) + Sum(AttributeId.GuardRate) + 1) + Sum(extra);
        return new AttributeValue
        {
            hp = Sum(AttributeId.Hp) * (Sum(AttributeId.HpRate) + 1) + Sum(AttributeId.ExtraHp),
            damage = Sum(AttributeId.Attack) * (Sum(AttributeId.AttackRate) + 1) + Sum(AttributeId.ExtraAttack),
            phyDefend = Defence(AttributeId.PhysicalDefence, AttributeId.PhysicalDefenceRate, AttributeId.ExtraPhysicalDefence),
            magDefend = Defence(AttributeId.MagicDefence, AttributeId.MagicDefenceRate, AttributeId.ExtraMagicDefence),
        };
    }
}
