/*
 * Holds AMFCoder to the AMF3 format: exact bytes for what it writes, a round trip, hand-written
 * payloads that must be read, and broken or overgrown ones that must be refused. Payloads are
 * given as spaced hex, which Decode turns into bytes. In a length or reference the lowest bit is a
 * flag, so `05` before two values means 2 and `04` after a `09` means reference 2.
 */
namespace Sixfold.Tests;

public class Amf3Tests
{
    /// <summary>
    /// One instance in both objects below, so the second time it is written as `09 04`: reference
    /// 2, after the outer array (0) and the first object (1).
    /// </summary>
    static readonly List<object?> sharedList = [1];

    /// <summary>
    /// Integers fit from -268,435,456 to 268,435,455; the next one, 268,435,456, goes out as a
    /// double with marker 05. So do a float and a long, even 5L.
    /// </summary>
    public static readonly TheoryData<string, object?> Written = new()
    {
        { "01", null },
        { "02", false },
        { "04 7F", 127 },
        { "04 81 00", (short)128 },
        { "04 FF FF FF FF", -1 },
        { "04 C0 80 80 00", -268_435_456 },
        { "05 41 B0 00 00 00 00 00 00", 268_435_456 },
        { "05 3F F8 00 00 00 00 00 00", 1.5f },
        { "05 40 14 00 00 00 00 00 00", 5L },
        { "06 07 E5 AE 98", "官" },
        { "06 01", "" },
        { "0A 0B 01 01", new ASObject() },
        { "0A 0B 01 03 61 04 01 01", new ASObject { ["a"] = 1 } },
        // The second "a" is a reference to the first, and so is the list.
        { "09 05 01 0A 0B 01 03 61 09 03 01 04 01 01 0A 0B 01 00 09 04 01", new object[] { new ASObject { ["a"] = sharedList }, new ASObject { ["a"] = sharedList } } },
        { "0A 13 09 48 65 72 6F 05 69 64 04 05", new ASObject("Hero") { ["id"] = 5 } },
    };

    [Theory]
    [MemberData(nameof(Written))]
    public void ValuesHaveTheirPublishedBytes(string bytes, object? value) =>
        Assert.Equal(bytes, BitConverter.ToString(AMFCoder.Encode(value)).Replace('-', ' '));

    [Fact]
    public void EverythingComesBackAsItWent()
    {
        var sent = new ASObject
        {
            ["text"] = "帐号[ff0000]",
            ["numbers"] = new object?[] { 0, -1, 268_435_455, -268_435_456, 4e9, 0.1 },
            ["nested"] = new ASObject { ["flag"] = true, ["none"] = null },
        };
        Assert.Equivalent(sent, AMFCoder.Decode(AMFCoder.Encode(sent)), strict: true);
    }

    [Fact]
    public void NamedEntriesMakeADictionaryAndClassNamesAreDropped()
    {
        // One named entry, a = 1, then the empty name `01`, then one unnamed value 2, which gets
        // its position as the key "0".
        var named = Decode("09 03 03 61 04 01 01 04 02");
        Assert.IsNotType<ASObject>(named);
        Assert.Equal(new Dictionary<string, object?> { ["a"] = 1, ["0"] = 2 }, named);

        // Two objects of one class: the second refers to the description of the first.
        var heroes = (object?[])Decode("09 05 01 0A 13 09 48 65 72 6F 05 69 64 04 05 0A 01 04 06")!;
        Assert.Equal([5, 6], heroes.Select(hero => ((ASObject)hero!)["id"]));
        Assert.False(((ASObject)heroes[0]!).IsTypedObject);
    }

    [Theory]
    [InlineData("08 01 00 00 00 00 00 00 00 00", "a date")]
    [InlineData("0C 03 00", "a byte array")]
    [InlineData("06 02", "a text that was never read")]
    [InlineData("06 05 FF FF", "a text that is no UTF-8")]
    [InlineData("06 7F 61", "a text longer than the payload")]
    [InlineData("09 FF FF FF FF 01", "a quarter of a billion values")]
    [InlineData("09 09 01 09 09 01 09 09 01 04 01 04 01 04 01 04 01", "values promised more than once")]
    [InlineData("09 03 01 09 00", "an array that contains itself")]
    [InlineData("0A 0B 01 03 61 0A 00 01", "an object that contains itself")]
    [InlineData("04 81", "half a number")]
    public void BadPayloadsFail(string bytes, string what) => Assert.True(Record.Exception(() => Decode(bytes)) is not null, what);

    [Fact]
    public void NestingAndRepetitionHaveAnEnd()
    {
        // Each `09 03 01` opens an array of one value, 10,000 deep around a null. A stack overflow
        // would end the whole test process, so the reader has to stop by itself.
        var deep = Enumerable.Repeat<byte[]>([0x09, 0x03, 0x01], 10_000).SelectMany(bytes => bytes).Append((byte)0x01);
        Assert.Throws<InvalidDataException>(() => AMFCoder.Decode(deep.ToArray()));

        // Thirty lists, each holding the one before ten times, would take years to walk through.
        object?[] list = [1];
        // Makes 10^30 ones in a short payload, since each list is written once and then nine times
        // as a reference.
        for (var i = 0; i < 30; i++)
            list = [.. Enumerable.Repeat(list, 10)];
        Assert.Throws<InvalidDataException>(() => AMFCoder.Decode(AMFCoder.Encode(list)));
    }

    static object? Decode(string bytes) => AMFCoder.Decode(Convert.FromHexString(bytes.Replace(" ", "")));
}
