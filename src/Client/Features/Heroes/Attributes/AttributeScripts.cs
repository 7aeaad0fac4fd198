using System.Globalization;

namespace Sixfold;

/// <summary>Lets scripts have a say in attributes while they are computed. Only the client has scripts.</summary>
public sealed class AttributeScripts
{
    public static readonly AttributeScripts Instance = new();

    /// <summary>What the function makes of it; the computed attributes where it returns nothing.</summary>
    public AttributeValue Replace(ScriptFunction? function, object subject, AttributeValue computed)
    {
        switch (function?.Call(subject))
        {
            case null:
                return computed;
            case AttributeValue other:
                return other;
            case var anything:
                Log.Error($"A script returned {anything} instead of attributes");
                return computed;
        }
    }

    /// <summary>Adds what the function returns, also for attributes that the map lacks.</summary>
    public void Add(ScriptFunction? function, object subject, Dictionary<int, float> map)
    {
        switch (function?.Call(subject))
        {
            case null:
                break;
            case ScriptTable table:
                Add(table, map);
                break;
            case var anything:
                Log.Error($"A script returned {anything} instead of a table");
                break;
        }
    }

    public static void Add(ScriptTable table, Dictionary<int, float> map)
    {
        foreach (var (key, value) in table.Entries)
        {
            var (id, amount) = (Convert.ToString(key, CultureInfo.InvariantCulture), Convert.ToString(value, CultureInfo.InvariantCulture));
            if (int.TryParse(id, CultureInfo.InvariantCulture, out var attribute) && float.TryParse(amount, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number))
                map.Raise(attribute, number);
            else
                Log.Error($"A script adds {amount} to the attribute {id}: both have to be numbers");
        }
    }
}
