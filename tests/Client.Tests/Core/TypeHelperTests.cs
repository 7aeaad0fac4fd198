/*
 * Pins down how loosely typed reply values become typed fields. ChangeType converts one value or
 * throws, while ObjectHelper builds on such conversions to fill records and lists, and there a
 * failure costs only the entry concerned. The tests go from single values through arrays to whole
 * records, and end with many records of one kind in a row.
 */
namespace Sixfold.Tests;

public class TypeHelperTests
{
    /// <summary>
    /// One array serves as input and as expected result: for an object[] field the records inside
    /// stay as they are.
    /// </summary>
    static readonly object?[] objects = [new ASObject { ["type"] = 1, ["value"] = 2 }];

    /// <summary>What replies and tables hold, and what becomes of it in a field of each kind. A type stands for the failure.</summary>
    public static TheoryData<object?, Type, object?> Values => new()
    {
        { null, typeof(int), 0 },
        { null, typeof(string), "" },
        { null, typeof(HeroValue), null },
        { true, typeof(int), 1 },
        { 1, typeof(bool), typeof(InvalidCastException) },
        { 5, typeof(long), 5L },
        { 5, typeof(float), 5f },
        { 5, typeof(double), typeof(InvalidCastException) },
        { 5, typeof(string), "5" },
        { 2.5, typeof(int), 2 },
        { 3.5, typeof(int), 4 },
        { 3e9, typeof(int), typeof(OverflowException) },
        { 5e9, typeof(long), 5_000_000_000L },
        { 0.1 + 0.2, typeof(string), "0.3" },
        { " 12 ", typeof(int), 12 },
        { "1.5", typeof(int), typeof(FormatException) },
        { "1,000", typeof(int), typeof(FormatException) },
        { "99999999999", typeof(int), typeof(OverflowException) },
        { "1.5", typeof(float), 1.5f },
        { "1e99", typeof(float), typeof(OverflowException) },
        { " TRUE ", typeof(bool), true },
        { "1", typeof(bool), typeof(FormatException) },
        { new object?[] { 1, "2" }, typeof(int[]), new[] { 1, 2 } },
        { new object?[] { 1, "x" }, typeof(List<int>), typeof(FormatException) },
        { new object?[] { 1 }, typeof(int[][]), typeof(InvalidCastException) },
        { objects, typeof(object[]), objects },
        { new Dictionary<string, object?> { ["0"] = 1 }, typeof(HeroValue), typeof(InvalidCastException) },
        { new Dictionary<string, object?> { ["7"] = "1" }, typeof(Dictionary<int, long>), new Dictionary<int, long> { [7] = 1 } },
        { new ASObject { ["7"] = 1 }, typeof(List<int>), new List<int>() },
        { "text", typeof(HeroValue), typeof(InvalidCastException) },
    };

    /// <summary>
    /// The rows hold types and records that a test runner can't write down in advance, so they are
    /// enumerated only when the test runs. Worth knowing among them: halves go to the even
    /// neighbour, 2.5 to 2 and 3.5 to 4, and text for a whole number may have spaces around it but
    /// no decimals or separators.
    /// </summary>
    [Theory]
    [MemberData(nameof(Values), DisableDiscoveryEnumeration = true)]
    public void ValuesBecomeWhatTheFieldHolds(object? value, Type field, object? expected)
    {
        // Throws accepts just this exception type, not one derived from it.
        if (expected is Type failure)
            Assert.Throws(failure, () => TypeHelper.ChangeType(value, field));
        else
            Assert.Equal(expected, TypeHelper.ChangeType(value, field));
    }

    [Fact]
    public void NumbersThatAreKnownAsSuchAreCutOffAndChecked()
    {
        // Unlike ChangeType, which rounds, these cut towards zero: 2.9 gives 2 and -2.9 gives -2.
        Assert.Equal((2, -2, 'A'), (TypeHelper.ToInt32(2.9), TypeHelper.ToInt32(-2.9), TypeHelper.ToChar(65)));
        // -129 is one below the smallest sbyte. The message is the one the runtime gives for a
        // checked conversion.
        Assert.Equal("Arithmetic operation resulted in an overflow.", Assert.Throws<OverflowException>(() => TypeHelper.ToSByte((short)-129)).Message);
        Assert.Throws<OverflowException>(() => TypeHelper.ToInt32(double.NaN));
    }

    [Fact]
    public void ArraysKeepTheirShape()
    {
        // Three rows of two, each element converted on its own: text is parsed, true becomes 1 and
        // null becomes 0.
        var source = new object[,] { { 1, "2" }, { 3.0, 4 }, { true, null! } };
        Assert.Equal(new[,] { { 1, 2 }, { 3, 4 }, { 1, 0 } }, TypeHelper.ChangeType(source, typeof(int[,])));
    }

    [Fact]
    public void OneBadKeySpoilsNoOther()
    {
        using var log = new ClientLog();
        var item = new EquipValue { level = 3, property_add = new AttributeAddValue { hp_area = 7 } };
        // Held to see later whether the item still has this very object and whether it was written
        // to.
        var kept = item.property_add;
        // isNew fails because a number is no bool. phy_def fails too and costs the whole nested
        // record, so the 9 for hp_area never arrives. level and num come after these and are still
        // set.
        ObjectHelper.SetValue(item, new ASObject
        {
            ["isNew"] = 1,
            ["colour"] = 5,
            ["property_add"] = new ASObject { ["hp_area"] = 9, ["phy_def"] = "x" },
            ["level"] = 8,
            ["num"] = 5e9,
        });

        Assert.Equal((8, 5_000_000_000, false), (item.level, item.num, item.isNew));
        Assert.Same(kept, item.property_add);
        Assert.Equal(7, kept.hp_area);
        // A field that the record doesn't have is no fault.
        Assert.Equal(2, log.Lines.Count(line => line.Contains(" set value failed.")));
    }

    [Fact]
    public void AListHoldsWhatTheReplyHeldAndCouldBeRead()
    {
        var list = new List<ItemValue> { new(), new() };
        // The new content replaces the two old elements. The record with an unreadable id, the
        // text and the null are left out, so only the first and the last remain.
        ObjectHelper.SetValue(list, new object?[] { new ASObject { ["id"] = 1 }, new ASObject { ["id"] = "x" }, "text", null, new ASObject { ["count"] = 3 } });
        Assert.Equal([(1, 0), (0, 3)], list.Select(item => (item.id, item.count)));
        // Null in place of a list means no change, not an empty list.
        ObjectHelper.SetValue(list, null);
        Assert.Equal(2, list.Count);
    }

    /// <summary>Screens go through lists and read statuses without asking whether there are any.</summary>
    [Fact]
    public void NothingNeverTakesThePlaceOfSomething()
    {
        // A null for a list field leaves an empty list, so code that loops over it needs no check.
        var gift = ObjectHelper.Get<ServiceGiftVO>(new ASObject { ["award"] = null });
        Assert.Empty(gift.award);
        ObjectHelper.SetValue(gift, new ASObject { ["award"] = new object?[] { null, new ASObject { ["num"] = 3 } } });
        Assert.Equal(3, Assert.Single(gift.award).num);
        Assert.Single(ObjectHelper.Get<ExpeditionNodeValue>(new ASObject { ["maginfo"] = new object?[] { null, new ASObject() } }).maginfo);
        Assert.Equal(0, ObjectHelper.Get<ActionResult>(new object?[] { 1 }).result);
        // Int answers 0 for what isn't a number, doesn't fit, as 1e18, or isn't there.
        var reply = new ASObject { ["number"] = "7", ["text"] = "x", ["huge"] = 1e18, ["list"] = Array.Empty<object>() };
        Assert.Equal([7, 0, 0, 0, 0], new[] { "number", "text", "huge", "list", "missing" }.Select(reply.Int));
    }

    /// <summary>Fields that are set often take another way than those that are set now and then.</summary>
    [Fact]
    public void ManyRecordsAreFilledLikeOne()
    {
        // Checking each round and not just the last shows a difference at whatever point the way
        // of setting changes. Text for a number and null for one are among the fields, since both
        // need a conversion.
        for (var i = 0; i < 2000; i++)
        {
            var hero = ObjectHelper.Get<HeroValue>(new ASObject { ["htid"] = i, ["hero_name"] = $"{i}", ["num"] = "7", ["is_on"] = null });
            Assert.Equal((i, $"{i}", 7, 0), (hero.htid, hero.hero_name, hero.num, hero.is_on));
        }
    }
}
