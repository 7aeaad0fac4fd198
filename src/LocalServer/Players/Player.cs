namespace Sixfold.LocalServer;

/// <summary>
/// One character, whether online or not: a handle on its parts of the state. What changes in <see cref="User"/> reaches
/// the client by itself; things do through the operations here, or through <see cref="Tell(object)"/>.
/// </summary>
public sealed partial class Player(World world, int id)
{
    public int Id => id;

    public World World => world;

    /// <summary>The record that the client holds of its player.</summary>
    public UserValue User => Part<UserValue>();

    public Things Things => Part<Things>();

    /// <summary>What the rank that recharging has earned gives.</summary>
    public XmlVip Vip => world.Tables.Get<XmlVip>(User.vip_lv);

    /// <summary>How strong the heroes are as things stand. Ask anew after a change.</summary>
    public HeroAttributes Attributes => new(new ThingsHoldings(User, Things, World.Tables), World.Tables);

    /// <summary>On which the character was made.</summary>
    public DateOnly FirstDay => world.DayOf(User.createTime);

    public bool IsOnline => world.FindSession(id) is not null;

    /// <summary>A feature's own state of this player. Ask for it in each handler; do not hold on to it.</summary>
    public T Part<T>() where T : class, new() => world.Part<T>(id);

    /// <summary>Leaves before the reply, or not at all when the handler refuses. Nothing happens while the player is offline.</summary>
    public void Push(int module, int command, object content) => world.FindSession(id)?.Push(module, command, content);

    /// <summary>The reply itself tells the client of this field of its record, so no push does.</summary>
    public void Knows(string field) => world.FindSession(id)?.Knows(field);

    /// <summary>Something new behind a button: "mail", "award_center", "task_everyday" and so on.</summary>
    public void Notify(string type) => Push(100, 102, new { type, userId = id.ToString() });

    /// <summary>Whether a row of <see cref="XmlOpenConditions"/> is open to the player.</summary>
    public bool HasReached(string feature) => User.level >= (world.Tables.Find<XmlOpenConditions>(feature)?.open_point ?? 0);

    /// <summary>One of the marks that become red dots, at once for who is in the game; none for a feature that is still closed.</summary>
    public void Mark(int place, int value, string feature = "")
    {
        if (!HasReached(feature))
            value = 0;
        if (User.ext_icon is not { } marks || place >= marks.Length)
            return;
        var before = marks[place];
        marks[place] = value;
        // How many things wait can be seen at the next entry.
        if (Math.Sign(before) != Math.Sign(value))
            Push(100, 102, new { type = "mark", place, value });
    }

    /// <summary>The owned thing of that number, or a refusal.</summary>
    public T Own<T>(int number) where T : class
    {
        var kind = Kind.Of(typeof(T));
        return kind.In(Things).Cast<T>().FirstOrDefault(thing => kind.Number(thing) == number) ?? throw new Refusal("您没有这个物品");
    }

    /// <summary>The owned things whose numbers a request lists, each once.</summary>
    public List<T> OwnAll<T>(string numbers, char between = ',') where T : class =>
        [.. numbers.Split(between, StringSplitOptions.RemoveEmptyEntries).Select(static number => int.TryParse(number, out var known) ? known : 0).Distinct().Select(Own<T>)];

    /// <summary>Whether the player has such a thing, or once had.</summary>
    public bool HasOwned(int bid, int id) => Things.EverOwned.TryGetValue(bid, out var ids) && ids.Contains(id);

    /// <summary>Tells the client of a thing that a handler has changed.</summary>
    public void Tell(object thing) => Push(120, Kind.Of(thing).Push, thing);

    public override string ToString() => $"{User.nickname} ({id})";
}
