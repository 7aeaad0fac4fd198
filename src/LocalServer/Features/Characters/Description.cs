/*
 * Turns XML into objects by reflection, with names in the XML matched to public fields. Make
 * creates a record and hands it to Fill, which sets the attributes first and then each child
 * element; FillPart calls Make again for what is nested, so the depth follows the XML. A name
 * without a field throws a FormatException instead of being passed over.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>Fills records with what an element says: its attributes are their fields, its elements are records within, or more of a list.</summary>
static class Description
{
    public static object Make(XElement element, Type type)
    {
        var record = Activator.CreateInstance(type)!;
        Fill(record, element);
        return record;
    }

    /// <summary>
    /// Works on top of what the record already holds: fields that the element doesn't name keep
    /// their values, and lists grow.
    /// </summary>
    public static void Fill(object record, XElement element)
    {
        FillFields(record, element.Attributes());
        foreach (var part in element.Elements())
            FillPart(record, part);
    }

    /// <summary>A record within the record, or one more of its list.</summary>
    static void FillPart(object record, XElement part)
    {
        var field = Field(record, part.Name.LocalName);
        var before = field.GetValue(record);
        // The result is set back in each case, since an array is replaced by a longer one and a
        // list may have just been created. A plain nested record replaces the earlier one, so of
        // two elements with the same name the last wins.
        field.SetValue(record, field.FieldType switch
        {
            { IsArray: true } type => Longer((Array?)before, Make(part, type.GetElementType()!), type),
            { IsGenericType: true } type when typeof(IDictionary).IsAssignableFrom(type) => WithEntry((IDictionary)(before ?? Activator.CreateInstance(type)!), part, type.GetGenericArguments()),
            { IsGenericType: true } type when typeof(IList).IsAssignableFrom(type) => WithItem((IList)(before ?? Activator.CreateInstance(type)!), Make(part, type.GetGenericArguments()[0])),
            var type => Make(part, type),
        });
    }

    static Array Longer(Array? before, object item, Type type)
    {
        // Arrays can't grow, so each further element copies the earlier ones; without an array
        // before, the length is 1.
        var longer = Array.CreateInstance(type.GetElementType()!, (before?.Length ?? 0) + 1);
        before?.CopyTo(longer, 0);
        longer.SetValue(item, longer.Length - 1);
        return longer;
    }

    static IList WithItem(IList list, object item)
    {
        list.Add(item);
        return list;
    }

    /// <summary>Numbers by number: &lt;Levels key="3" value="5" /&gt;.</summary>
    static IDictionary WithEntry(IDictionary entries, XElement part, Type[] types)
    {
        // The indexer lets a repeated key replace its earlier value, where Add would throw.
        entries[Convert((string?)part.Attribute("key"), types[0])] = Convert((string?)part.Attribute("value"), types[1]);
        return entries;
    }

    /// <summary>
    /// A missing attribute counts as empty text, which stays empty for a string but throws for a
    /// number. The invariant culture keeps decimals independent of the machine's settings.
    /// </summary>
    static object Convert(string? text, Type type) => System.Convert.ChangeType(text ?? "", type, CultureInfo.InvariantCulture);

    public static void FillFields(object record, IEnumerable<XAttribute> attributes)
    {
        foreach (var attribute in attributes)
        {
            // Text such as "3,5,8" becomes an array of three numbers; an empty value throws, as
            // int.Parse gets the empty text.
            var field = Field(record, attribute.Name.LocalName);
            field.SetValue(record, field.FieldType == typeof(int[])
                ? attribute.Value.Split(',').Select(int.Parse).ToArray()
                : Convert(attribute.Value, field.FieldType));
        }
    }

    static FieldInfo Field(object record, string name) =>
        record.GetType().GetField(name) ?? throw new FormatException($"{record.GetType().Name} has no field {name}");
}
