/*
 * Measure first writes the table as XML text, outside the timing, and then compares two ways
 * through that same text. Load has TableReader turn it into records, while ReadOnly walks it with
 * a plain XmlReader and keeps nothing but a sum of lengths.
 */
using System.Text;
using System.Xml;

namespace Sixfold.Bench;

/// <summary>50,000 rows of a wide table into records, against a reader that only looks at every attribute.</summary>
sealed class TableRows : IBenchLine
{
    const int rowCount = 50_000;

    string text = "";

    public string Name => "table rows into records";

    public double Measure()
    {
        text = Write();
        return Timing.Ratio(Load, ReadOnly);
    }

    void Load()
    {
        if (TableReader.Read(text, nameof(XmlItemArm)).Count != rowCount)
            throw new InvalidDataException("Rows are missing.");
    }

    void ReadOnly()
    {
        using var reader = XmlReader.Create(new StringReader(text));
        var length = 0;
        while (reader.Read())
            while (reader.MoveToNextAttribute())
                length += reader.Value.Length;
        // Uses the sum, so that the reading cannot be dropped as work without a result.
        GC.KeepAlive(length);
    }

    static string Write()
    {
        var text = new StringBuilder("<root>");
        for (var row = 1; row <= rowCount; row++)
        {
            text.Append("<data");
            // The id is the row's number and thus unique; other fields repeat within 0 to 999, as
            // row 143 gets 1001 % 1000 = 1.
            foreach (var field in Helper.GetFields(typeof(XmlItemArm)))
                text.Append(' ').Append(field.Name).Append("=\"").Append(field.Name == "id" ? row : row * 7 % 1000).Append('"');
            text.Append("/>");
        }

        return text.Append("</root>").ToString();
    }
}
