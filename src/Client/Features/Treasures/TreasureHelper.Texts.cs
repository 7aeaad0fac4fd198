/*
 * Turns the numbers of TreasureCalculator into text for the screens. Totals are first summed by
 * attribute in a dictionary, where a rate is a fraction, and then written by BuildString or
 * BuildAttributeString. The texts about awakening and growth go through the table rows instead,
 * where a rate is still in thousandths. So a stored 50 is 0.05 in a dictionary and is multiplied
 * by 100, but is divided by 10 when it comes straight from a row; both print 5%.
 */
namespace Sixfold;

public static partial class TreasureHelper
{
    /// <summary>A line for each attribute, in the order in which they came.</summary>
    public static string BuildString(Dictionary<int, float> attribute) => string.Join('\n', attribute.Select(static entry => Cell(entry.Key) switch
    {
        { IsAmount: true } cell => $"{cell.display} +{(entry.Value % 1 > 0 ? TypeHelper.ToString(entry.Value) : ((long)entry.Value).ToString())}",
        { IsRate: true } cell => $"{cell.display} +{TypeHelper.ToString(entry.Value * 100)}%",
        _ => "",
    }));

    /// <summary>The same as "1,生命,200|2,攻击加成,5", for screens that lay them out.</summary>
    public static string BuildAttributeString(Dictionary<int, float> attribute) => string.Join('|', attribute.Select(static entry => Cell(entry.Key) switch
    {
        { IsAmount: true } cell => $"1,{cell.display},{TypeHelper.ToString(entry.Value)}",
        { IsRate: true } cell => $"2,{cell.display},{TypeHelper.ToString(entry.Value * 100)}",
        _ => "",
    }));

    /// <summary>
    /// Null for an attribute without a row; the texts then show an empty entry in its place.
    /// </summary>
    static XmlNumericBaseCell? Cell(int attribute) => XmlModel.Get<XmlNumericBaseCell>(attribute);

    static string Build(Action<TreasureValue, Dictionary<int, float>> calculate, TreasureValue treasure)
    {
        // The calculate methods add to what the dictionary already holds, so each text starts from
        // an empty one and shows its own part only.
        var sum = new Dictionary<int, float>();
        calculate(treasure, sum);
        return BuildString(sum);
    }

    public static string GetBaseAttributeString(TreasureValue treasure) => Build(CalculateBaseAttribute, treasure);

    /// <summary>
    /// At refinement 0 no table rows are counted, which leaves only what scripts add.
    /// </summary>
    public static string GetRefineAttributeString(TreasureValue treasure) => Build(CalculateRefineAttribute, treasure);

    /// <summary>
    /// This is the whole bonus after the next refining, not the gain: with 30 for each step and
    /// refine at 2, it says 90 where the current text says 60.
    /// </summary>
    public static string GetNextRefineAttributeString(TreasureValue treasure) => Build(CalculateNextRefineAttribute, treasure);

    /// <summary>
    /// Base, awakened, refined and crystal values are merged, so an attribute that comes from
    /// several of them has one line.
    /// </summary>
    public static string GetAttributeString(TreasureValue treasure) => BuildString(CalculateAttribute(treasure));

    public static string GetAttribute(TreasureValue treasure) => BuildAttributeString(CalculateAttribute(treasure));

    /// <summary>Everything that levels awaken, what is still asleep in grey.</summary>
    public static string GetAwawkeAttributeString(TreasureValue treasure)
    {
        var lines = new List<string>();
        // The rows are read directly because the calculator skips those still asleep. Each row
        // keeps its own line, even when two raise the same attribute, and additions by scripts
        // don't appear.
        foreach (var item in TableText.Rows(XmlModel.Get<XmlItemTreasure>(treasure.item_id)?.active_skill))
            if (item is [var level, var attribute, var value, ..])
            {
                // The same test as in CalculateAwakeAttribute decides what is awake: at level 8 a
                // row for level 10 turns grey and ends in "(10级解锁)", while one for level 8 already
                // counts.
                var (colour, ending) = level <= treasure.level ? (ColorConfig.MiniumString, "") : (ColorConfig.GrayString, $"({level}级解锁)");
                lines.Add(Cell((int)attribute) switch
                {
                    { IsAmount: true } cell => $"{colour}{cell.display} +{TypeHelper.ToString((float)value)}{ending}",
                    { IsRate: true } cell => $"{colour}{cell.display} +{TypeHelper.ToString((float)value / 10)}%{ending}",
                    _ => "",
                });
            }

        return string.Join('\n', lines);
    }

    /// <summary>What so many more levels add, numbers only.</summary>
    public static string GetLevelupAttributeString(TreasureValue treasure, int levelChange) => GainsOf(treasure, levelChange, static _ => "");

    /// <summary>The same with the names of the attributes.</summary>
    public static string GetLevelupAttributeLabel(TreasureValue treasure, int levelChange) => GainsOf(treasure, levelChange, static cell => cell.display + " ");

    /// <summary>
    /// For an amount with growth 20, a sublimation bonus of 3, evolve_lv 1 and evolve_exp 2,
    /// EvolutionOf gives 3 * 12 = 36, so two levels print +112.
    /// </summary>
    static string GainsOf(TreasureValue treasure, int levels, Func<XmlNumericBaseCell, string> name) => string.Join('\n', Growing(treasure).Select(item =>
        Cell(item.Attribute) is not { } cell ? ""
        : $"{name(cell)}+{TypeHelper.ToString(levels * (Calculator.EvolutionOf(treasure, item.Attribute) + (cell.IsAmount ? item.Growth : item.Growth / 10)))}{(cell.IsRate ? "%" : "")}"));

    /// <summary>What each level adds to the attributes that sublimation raises, with or without their names.</summary>
    public static string GetGrowthString(TreasureValue treasure, bool isNamed = true) => string.Join('\n', Growing(treasure)
        .Where(item => Calculator.IsSublimated(treasure, item.Attribute))
        .Select(item => Cell(item.Attribute) is { } cell ? $"{(isNamed ? cell.display + " " : "")}+{cell.WriteStored(item.Growth + Calculator.EvolutionOf(treasure, item.Attribute))}" : ""));

    /// <summary>
    /// Attributes that levels don't change are dropped here, before any line is written, so they
    /// leave no "+0" behind.
    /// </summary>
    static IEnumerable<(int Attribute, float Start, float Growth)> Growing(TreasureValue treasure) =>
        Calculator.BaseAttributes(treasure).Where(static item => item.Growth != 0);

    // By number; no text for a treasure that the player does not own.

    public static string GetBaseAttributeString(int tid) => GetBaseAttributeString(Find(tid));
    /// <summary>
    /// Find answers an unknown number with a blank TreasureValue, so the overloads for treasures
    /// are not handed null.
    /// </summary>
    public static string GetAttributeString(int tid) => GetAttributeString(Find(tid));
    public static string GetAttribute(int tid) => GetAttribute(Find(tid));
    public static string GetRefineAttributeString(int tid) => GetRefineAttributeString(Find(tid));
    public static string GetNextRefineAttributeString(int tid) => GetNextRefineAttributeString(Find(tid));
    public static string GetAwawkeAttributeString(int tid) => GetAwawkeAttributeString(Find(tid));
    public static string GetLevelupAttributeString(int tid, int levelChange) => GetLevelupAttributeString(Find(tid), levelChange);
    public static string GetLevelupAttributeLabel(int tid, int levelChange) => GetLevelupAttributeLabel(Find(tid), levelChange);
}
