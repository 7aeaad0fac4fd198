/*
 * Works out what a person in town owns and how strong it makes him, in the same User and Things
 * that a player has. Of has Describe read the description for his level, hero and team; Read and
 * Make turn its elements into things, and the power of his heroes is summed. Grow searches through
 * Of for the level that fits a given power.
 */
using System.Collections;
using System.Runtime.CompilerServices;
using System.Xml.Linq;
using Sixfold.ContentBuilder.Tables;

namespace Sixfold.LocalServer.Features;

/// <summary>What somebody owns. People in town have what content/players/townsfolk.xml says of people like them.</summary>
public sealed class Estate(UserValue user, Things things)
{
    const string Description = "townsfolk";

    const int HighestLevel = 168;

    /// <summary>
    /// Both tables compare keys by reference, not by the record's values: a copy made with "with"
    /// is described anew, even if nothing in it differs.
    /// </summary>
    static readonly ConditionalWeakTable<Person, Estate> known = [];
    static readonly ConditionalWeakTable<Person, GrownPerson> grown = [];

    public UserValue User => user;

    public Things Things => things;

    public long Power { get; private init; } = user.battle_num;

    public HeroAttributes Attributes(Tables tables) => new(new ThingsHoldings(user, things, tables), tables);

    public static Estate Of(Person person, Tables tables) => known.GetValue(person, person => Describe(person, tables));

    /// <summary>The same person, of the level at which he is as strong as that: what he owns then fits the number that a contest shows.</summary>
    public static Person Grow(Person person, Tables tables, long power)
    {
        if (grown.TryGetValue(person, out var last) && last.Power == power)
            return last.Person;
        // Halving finds the lowest level with at least the asked power, provided that power never
        // falls as the level rises. The first try is (1 + 168) / 2 = 84: too weak makes low 85,
        // otherwise high becomes 84. If even 168 is too weak, 168 is the result.
        var (low, high) = (1, HighestLevel);
        while (low < high)
            if ((low + high) / 2 is var level && Of(person with { Level = level }, tables).Power < power)
                low = level + 1;
            else
                high = level;
        last = new GrownPerson(person with { Level = low }, power);
        grown.AddOrUpdate(person, last);
        return last.Person;
    }

    sealed record GrownPerson(Person Person, long Power);

    static Estate Describe(Person person, Tables tables)
    {
        var estate = new Estate(new UserValue { id = person.Id, nickname = person.Name, level = person.Level, hero_id = person.Hero, vip_lv = person.Vip }, new Things());
        var described = TableSet.ReadPlayer(tables.ContentFolder, Description,
            ("level", (double)person.Level), ("lord", (double)person.Hero), ("team", string.Join(' ', person.Team)));
        if (described is null)
            Log.Warning($"Nothing describes what people in town own: players/{Description}.xml is missing");
        else
            estate.Read(described, tables);
        // Like every player's own figure.
        estate.Things.Heroes.Find(static hero => hero.is_on == 1)?.hero_name = person.Name;
        var attributes = estate.Attributes(tables);
        // The sum needs the things in place, so a second Estate takes over the same User and
        // Things with the finished power.
        return new Estate(estate.User, estate.Things) { Power = estate.Things.Heroes.Where(hero => hero.is_on is 1 or 2).Sum(hero => Features.Power.Of(attributes.Sum(hero))) };
    }

    void Read(XElement described, Tables tables)
    {
        Features.Description.FillFields(User, described.Attributes());
        // An element must be named like a list field of Things; another name ends in an exception.
        foreach (var element in described.Elements())
            ((IList)typeof(Things).GetField(element.Name.LocalName)!.GetValue(Things)!).Add(Make(element, tables));
    }

    /// <summary>A thing as it comes to every player, and then as it is described.</summary>
    object Make(XElement element, Tables tables)
    {
        var described = Features.Description.Make(element, typeof(Things).GetField(element.Name.LocalName)!.FieldType.GetGenericArguments()[0]);
        if (described is TacticsValue or DaoHengHeroValue or CollectInfoVO)
            return described;
        var kind = Kind.Of(described);
        var thing = kind.Make(++Things.LastNumber, kind.Id(described));
        kind.SetCount(thing, 1);
        NewThings.Complete(thing, tables);
        // After Complete, so that described values replace the ones set there.
        Features.Description.Fill(thing, element);
        if (!Things.EverOwned.TryGetValue(kind.Bid, out var ids))
            Things.EverOwned[kind.Bid] = ids = [];
        ids.Add(kind.Id(thing));
        return thing;
    }
}
