/*
 * Turns the elements of an XML file into letters, either all those meant for a starting player or
 * one picked for an occasion. It stores nothing: Mailbox gives a letter its id when it keeps it,
 * and the present time where Time is still 0, as Write leaves it.
 */
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>What the town writes to players, as content/players/letters.xml has it.</summary>
sealed class Correspondence(World world)
{
    /// <summary>
    /// The state depends on the kind: for a report the place of the fight, for a request or
    /// invitation that it waits. A type that isn't listed here throws when the letter is read.
    /// </summary>
    static readonly Dictionary<string, (int Kind, int State)> kinds = new()
    {
        ["town"] = (Letter.FromTown, 0),
        ["arena"] = (Letter.Report, MailInfoValue.Arena),
        ["snatching"] = (Letter.Report, MailInfoValue.Snatching),
        ["message"] = (Letter.FromFriend, 0),
        ["request"] = (Letter.FromFriend, Letter.Waiting),
        ["guild"] = (Letter.FromGuild, Letter.Waiting),
    };

    readonly XElement root = world.Tables.Read("players/letters.xml");

    /// <summary>In the order of the file, the newest first.</summary>
    public IEnumerable<Letter> ForNewcomers(string startingPlayer) => root.Elements("letter")
        .Where(letter => letter.Words("for").Contains(startingPlayer)).Select(Read);

    /// <summary>What people answer or write of themselves; none without the file.</summary>
    public Letter? Write(string occasion, Person from)
    {
        // The occasion is the name of the elements, and several of one name are variants to pick
        // from.
        var texts = root.Elements(occasion).ToArray();
        if (texts.Length == 0)
            return null;
        var chosen = world.Pick(texts);
        return new Letter
        {
            Kind = Letter.FromFriend,
            From = from.Id,
            Sender = from.Name,
            Title = chosen.Text("title") is { Length: > 0 } title ? title : "好友留言",
            Text = chosen.Value,
        };
    }

    /// <summary>
    /// A sender who isn't in town gets 0 and can't be answered. A written \n becomes a line break,
    /// and hours="1.5" dates the letter 5,400 seconds back.
    /// </summary>
    Letter Read(XElement element)
    {
        var (kind, state) = kinds[element.Text("type")];
        return new Letter
        {
            Kind = kind,
            State = state,
            Sender = element.Text("from"),
            From = Town.Find(world, element.Text("from"))?.Id ?? 0,
            Title = element.Text("title"),
            Text = element.Text("text").Replace("\\n", "\n"),
            Reward = element.Text("reward"),
            Time = world.Now - (int)TimeSpan.FromHours((double?)element.Attribute("hours") ?? 0).TotalSeconds,
        };
    }
}
