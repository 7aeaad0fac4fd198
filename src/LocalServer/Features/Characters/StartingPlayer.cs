using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Xml.Linq;
using Sixfold.ContentBuilder.Tables;

namespace Sixfold.LocalServer.Features;

/// <summary>
/// What a new character begins with: a file in content/players, whose root's attributes fill the player's record and whose
/// elements are things, named after their lists. Without the file, the least that the game can be entered with.
/// </summary>
static class StartingPlayer
{
    const int SwordsMan = 15032;
    const int SwordsWoman = 15033;

    /// <summary>Places in the player's marks whose buttons the city shows unless they are below 0: month card, wishing, festival.</summary>
    static readonly int[] hiddenButtons = [28, 29, 31];

    public static void Fill(Player player, int sex)
    {
        player.User.sex = sex;
        player.User.ext_icon = new int[35];
        foreach (var button in hiddenButtons)
            player.User.ext_icon[button] = -1;
        if (TableSet.ReadPlayer(player.World.Options.ContentFolder, player.World.Options.StartingPlayer, sex) is { } described)
        {
            Read(player, described);
            return;
        }

        Log.Warning($"Nothing describes the player '{player.World.Options.StartingPlayer}'; new characters begin with the least there is");
        FillLeast(player);
    }

    static void FillLeast(Player player)
    {
        var user = player.User;
        user.level = 1;
        user.max_exp = 100;
        user.is_newer = 1;
        user.hero_id = user.sex == 1 ? SwordsMan : SwordsWoman;
        user.orders = user.orders_max = 100;
        user.endurace = user.endu_max = 30;
        player.Add(ResourceType.HeroBid, user.hero_id, 1);
        var lord = player.Things.Heroes[0];
        lord.is_on = lord.hpos = lord.form_id = 1;
        lord.hero_level = 1;
    }

    static void Read(Player player, XElement root)
    {
        FillFields(player.User, root.Attributes());
        foreach (var element in root.Elements())
            if (element.Name == "Resources")
                player.Things.Resources[(int)element.Attribute("id")!] = (long)element.Attribute("num")!;
            else
                Add(player, element, (IList?)typeof(Things).GetField(element.Name.LocalName)?.GetValue(player.Things)
                    ?? throw new FormatException($"{element.Name} is no list of things"));
    }

    /// <summary>A thing as it comes to every player, and then as it is described.</summary>
    static void Add(Player player, XElement element, IList list)
    {
        var described = Make(element, list.GetType().GetGenericArguments()[0]);
        if (described is TacticsValue)
        {
            list.Add(described);
            return;
        }

        var kind = Kind.Of(described);
        var thing = player.AddThing(kind, kind.Id(described));
        kind.SetCount(thing, 1);
        Fill(thing, element);
        player.Things.LastNumber = Math.Max(player.Things.LastNumber, kind.Number(thing));
    }

    static object Make(XElement element, Type type)
    {
        var record = Activator.CreateInstance(type)!;
        Fill(record, element);
        return record;
    }

    static void Fill(object record, XElement element)
    {
        FillFields(record, element.Attributes());
        foreach (var part in element.Elements())
            FillPart(record, part);
    }

    /// <summary>A record within the record, or one more of its list.</summary>
    static void FillPart(object record, XElement part)
    {
        var field = Field(record, part.Name.LocalName);
        if (!field.FieldType.IsArray)
        {
            field.SetValue(record, Make(part, field.FieldType));
            return;
        }

        var before = (Array?)field.GetValue(record);
        var longer = Array.CreateInstance(field.FieldType.GetElementType()!, (before?.Length ?? 0) + 1);
        before?.CopyTo(longer, 0);
        longer.SetValue(Make(part, field.FieldType.GetElementType()!), longer.Length - 1);
        field.SetValue(record, longer);
    }

    static void FillFields(object record, IEnumerable<XAttribute> attributes)
    {
        foreach (var attribute in attributes)
        {
            var field = Field(record, attribute.Name.LocalName);
            field.SetValue(record, field.FieldType == typeof(int[])
                ? attribute.Value.Split(',').Select(int.Parse).ToArray()
                : Convert.ChangeType(attribute.Value, field.FieldType, CultureInfo.InvariantCulture));
        }
    }

    static FieldInfo Field(object record, string name) =>
        record.GetType().GetField(name) ?? throw new FormatException($"{record.GetType().Name} has no field {name}");
}
