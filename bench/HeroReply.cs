/*
 * The constructor makes one set of 500 rows and encodes it twice, as AMF and as JSON, so that
 * encoding stays out of the timing. Measure then lets Fill decode the AMF into a list that is kept
 * between runs, and Parse read the JSON into a new list.
 */
using System.Text.Json;

namespace Sixfold.Bench;

/// <summary>A reply with 500 heroes from bytes to records, against a JSON reader that fills the same records.</summary>
sealed class HeroReply : IBenchLine
{
    readonly byte[] reply;
    readonly byte[] json;
    /// <summary>
    /// The serializer skips fields by default, both when writing and when reading.
    /// </summary>
    readonly JsonSerializerOptions options = new() { IncludeFields = true };
    readonly List<HeroValue> heroes = [];

    public HeroReply()
    {
        var fields = Helper.GetFields(typeof(HeroValue));
        // Only int, long and string fields get a value. In row 3 a number field with a five-letter
        // name holds 15, and a text field holds "hero 3".
        var rows = Enumerable.Range(1, 500).Select(row => new ASObject(fields
            .Where(field => field.FieldType == typeof(int) || field.FieldType == typeof(long) || field.FieldType == typeof(string))
            .ToDictionary(field => field.Name, field => field.FieldType == typeof(string) ? (object?)$"hero {row}" : row * field.Name.Length))).ToArray();
        reply = AMFCoder.Encode(new ASObject { ["herolist"] = rows })!;
        json = JsonSerializer.SerializeToUtf8Bytes(ObjectHelper.Get<List<HeroValue>>(rows.Cast<object>().ToArray()), options);
    }

    public string Name => "500 heroes from a reply";

    public double Measure() => Timing.Ratio(() => Repeat(Fill), () => Repeat(Parse));

    static void Repeat(Action action)
    {
        for (var i = 0; i < 20; i++)
            action();
    }

    void Fill()
    {
        ObjectHelper.SetValue(heroes, ((ASObject)AMFCoder.Decode(reply)!)["herolist"]);
        if (heroes.Count != 500)
            throw new InvalidDataException("Heroes are missing.");
    }

    void Parse() => JsonSerializer.Deserialize<List<HeroValue>>(json, options);
}
