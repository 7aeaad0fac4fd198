using System.Globalization;
using System.Xml;

namespace Sixfold;

/// <summary>Which attribute of a row fills which field of its record. One reader at a time.</summary>
sealed class TableLayout
{
    readonly RecordType type;
    readonly Column[] columns;
    readonly Dictionary<string, int> places = [];
    int placeCount;

    // The cells of the present row, by place.
    readonly string?[] cells;

    // Most cells say what others have said before: the records share one text for all of them.
    readonly string[] said = new string[4096];

    // Rows of one table name the same attributes in the same order, and the reader hands out one string for each name.
    readonly List<(string Name, int Place)> order = [];

    public TableLayout(Type recordClass)
    {
        type = RecordType.Of(recordClass);
        var sample = type.New();
        columns = Array.ConvertAll(type.Fields, field => AddColumn(field, sample));
        cells = new string?[columns.Sum(column => column.Count)];
    }

    /// <summary>A field and the places of its cells: one, or one for each element of an array of fixed length.</summary>
    readonly record struct Column(RecordField Field, int First, int Count)
    {
        public bool IsText { get; } = Field.Type == typeof(string);

        public bool IsArray { get; } = Field.Type.IsArray;
    }

    Column AddColumn(RecordField field, object sample)
    {
        var length = !field.Type.IsArray ? 1
            : field.Type == typeof(int[]) || field.Type == typeof(string[]) ? (field.Get(sample) as Array)?.Length ?? 0 : 0;
        var column = new Column(field, placeCount, length);
        for (var i = 1; i <= length; i++)
            places[field.Type.IsArray ? field.Name + i : field.Name] = placeCount++;
        return column;
    }

    /// <summary>The record of the row on which the reader stands. The key is empty for a row that has none.</summary>
    public (string Key, object Record) Read(XmlReader reader)
    {
        ReadCells(reader);
        var record = type.New();
        var key = cells[columns[0].First];
        if (string.IsNullOrEmpty(key))
            return ("", record);
        foreach (ref readonly var column in columns.AsSpan())
        {
            if (column.IsArray)
                FillArray(column, record);
            else
                Fill(column, record);
        }

        return (key, record);
    }

    void ReadCells(XmlReader reader)
    {
        Array.Clear(cells);
        for (var i = 0; reader.MoveToNextAttribute(); i++)
        {
            var name = reader.Name;
            if (i == order.Count)
                order.Add((name, Place(name)));
            else if (!ReferenceEquals(order[i].Name, name))
                order[i] = (name, Place(name));
            if (order[i].Place >= 0)
                cells[order[i].Place] = reader.Value;
        }
    }

    int Place(string name) => places.GetValueOrDefault(name, -1);

    void Fill(in Column column, object record)
    {
        var text = cells[column.First];
        if (column.IsText)
        {
            column.Field.Set(record, string.IsNullOrEmpty(text) ? "" : Share(text));
            return;
        }

        if (string.IsNullOrEmpty(text))
            return;
        try
        {
            column.Field.Set(record, text);
        }
        catch (Exception)
        {
            Logger.Log($"Set Value Failed!!  Type:{type.Type.Name}  Name:{column.Field.Name}");
        }
    }

    string Share(string text)
    {
        var hash = text.Length;
        foreach (var letter in text.AsSpan(0, Math.Min(text.Length, 16)))
            hash = hash * 31 + letter;
        ref var known = ref said[hash & (said.Length - 1)];
        return known == text ? known : known = text;
    }

    void FillArray(in Column column, object record)
    {
        var texts = cells.AsSpan(column.First, column.Count);
        if (column.Field.Get(record) is int[] numbers)
        {
            for (var i = 0; i < texts.Length; i++)
                if (!string.IsNullOrEmpty(texts[i]))
                    numbers[i] = int.Parse(texts[i]!, NumberStyles.Integer, CultureInfo.InvariantCulture);
        }
        else if (column.Field.Get(record) is string?[] elements)
        {
            texts.CopyTo(elements);
        }
    }
}
