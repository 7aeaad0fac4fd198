using System.Collections;
using System.Xml.Linq;
using Sixfold.ContentBuilder.Tables;

namespace Sixfold.LocalServer.Features;

/// <summary>
/// What a new character begins with: a file in content/players, whose root's attributes fill the player's record. Its elements are things, named after their
/// lists, or a feature's state, named after its class. Without the file, the least that the game can be entered with.
/// </summary>
static class StartingPlayer
{
    const int SwordsMan = 15032;
    const int SwordsWoman = 15033;

    /// <summary>The city shows their buttons unless their marks are below 0.</summary>
    static readonly int[] hiddenButtons = [Marks.Wishing, Marks.Festival];

    public static void Fill(Player player, int sex)
    {
        player.User.sex = sex;
        player.User.ext_icon = new int[Marks.Count];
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

    /// <summary>No feature speaks of these marks. Characters that began with everything once had them for good.</summary>
    [AtEntry]
    static void DropEmptyMarks(Player player)
    {
        foreach (var mark in (ReadOnlySpan<int>)[Marks.OtherModes, Marks.SignIn, Marks.MonthCard])
            player.Mark(mark, Math.Min(player.User.GetMark(mark), 0));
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
        Description.FillFields(player.User, root.Attributes());
        foreach (var element in root.Elements())
            if (element.Name == "Resources")
                player.Things.Resources[element.Number("id")] = (long)element.Attribute("num")!;
            else if (typeof(Things).GetField(element.Name.LocalName)?.GetValue(player.Things) is IList things)
                Add(player, element, things);
            else
                Description.Fill(StateOf(player, element.Name.LocalName), element);
    }

    static object StateOf(Player player, string feature)
    {
        var type = typeof(StartingPlayer).Assembly.GetType($"{typeof(StartingPlayer).Namespace}.{feature}+State") ?? throw new FormatException($"{feature} is neither a list of things nor a feature with a state");
        return typeof(Player).GetMethod(nameof(Player.Part))!.MakeGenericMethod(type).Invoke(player, null)!;
    }

    /// <summary>A thing as it comes to every player, and then as it is described.</summary>
    static void Add(Player player, XElement element, IList list)
    {
        var described = Description.Make(element, list.GetType().GetGenericArguments()[0]);
        if (!Kind.IsOne(described))
        {
            list.Add(described);
            return;
        }

        var kind = Kind.Of(described);
        var thing = player.AddThing(kind, kind.Id(described));
        kind.SetCount(thing, 1);
        Description.Fill(thing, element);
        // As if the player had paid for the levels himself.
        if (thing is EquipValue piece)
            piece.sellPrice = new EquipCalculator(player.World.Tables).CostsOfLevels(new EquipValue { item_id = piece.item_id, level = 1 }).Take(piece.level - 1).Sum();
        player.Things.LastNumber = Math.Max(player.Things.LastNumber, kind.Number(thing));
    }
}
