using System.Collections;
using System.Globalization;
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>
/// What a new character begins with: a file in content/players, whose root's attributes fill the player's record and whose
/// elements are things, named after their lists. Without the file, the least that the game can be entered with.
/// </summary>
static class StartingPlayer
{
    const int SwordsMan = 1;
    const int SwordsWoman = 2;

    public static void Fill(Player player, int sex)
    {
        player.User.sex = sex;
        player.User.ext_icon = new int[35];
        var path = Path.Combine(player.World.Options.ContentFolder, "players", player.World.Options.StartingPlayer + ".xml");
        if (File.Exists(path))
        {
            Read(player, XElement.Load(path));
            return;
        }

        Log.Warning($"{path} is missing; new characters begin with the least there is");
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
        FillFields(player.User, root);
        foreach (var element in root.Elements())
        {
            var list = (IList?)typeof(Things).GetField(element.Name.LocalName)?.GetValue(player.Things)
                ?? throw new FormatException($"{element.Name} is no list of things");
            var thing = Activator.CreateInstance(list.GetType().GetGenericArguments()[0])!;
            FillFields(thing, element);
            list.Add(thing);
        }
    }

    static void FillFields(object record, XElement element)
    {
        foreach (var attribute in element.Attributes())
        {
            var field = record.GetType().GetField(attribute.Name.LocalName)
                ?? throw new FormatException($"{element.Name} has no field {attribute.Name}");
            field.SetValue(record, field.FieldType == typeof(int[])
                ? attribute.Value.Split(',').Select(int.Parse).ToArray()
                : Convert.ChangeType(attribute.Value, field.FieldType, CultureInfo.InvariantCulture));
        }
    }
}
