using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>What the town writes to players, as content/players/letters.xml has it.</summary>
sealed class Correspondence
{
    static readonly Dictionary<string, (int Kind, int State)> kinds = new()
    {
        ["town"] = (Letter.FromTown, 0),
        ["arena"] = (Letter.Report, 1),
        ["snatching"] = (Letter.Report, 2),
        ["message"] = (Letter.FromFriend, 0),
        ["request"] = (Letter.FromFriend, Letter.Waiting),
        ["guild"] = (Letter.FromGuild, Letter.Waiting),
    };

    readonly World world;
    readonly XElement root;

    Correspondence(World world)
    {
        this.world = world;
        root = world.Tables.Read("players/letters.xml");
    }

    public static Correspondence Read(World world) => new(world);

    /// <summary>In the order of the file, the newest first.</summary>
    public IEnumerable<Letter> ForNewcomers(string startingPlayer) => root.Elements("letter")
        .Where(letter => ((string?)letter.Attribute("for") ?? "").Split(' ').Contains(startingPlayer)).Select(Read);

    /// <summary>What people answer or write of themselves; none without the file.</summary>
    public Letter? Write(string occasion, Person from)
    {
        var texts = root.Elements(occasion).Select(text => text.Value).ToArray();
        return texts.Length == 0 ? null : new Letter
        {
            Kind = Letter.FromFriend,
            From = from.Id,
            Sender = from.Name,
            Title = "好友留言",
            Text = texts[world.Random.Next(texts.Length)],
        };
    }

    Letter Read(XElement element)
    {
        string Attribute(string name) => (string?)element.Attribute(name) ?? "";
        var (kind, state) = kinds[Attribute("type")];
        return new Letter
        {
            Kind = kind,
            State = state,
            Sender = Attribute("from"),
            From = Town.Find(world, Attribute("from"))?.Id ?? 0,
            Title = Attribute("title"),
            Text = Attribute("text").Replace("\\n", "\n"),
            Reward = Attribute("reward"),
            Time = world.Now - (int)TimeSpan.FromHours((double?)element.Attribute("hours") ?? 0).TotalSeconds,
        };
    }
}
