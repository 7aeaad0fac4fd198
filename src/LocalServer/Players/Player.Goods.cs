using Sixfold.LocalServer.Features;

namespace Sixfold.LocalServer;

public sealed partial class Player
{
    const int MaxSingleThings = 1000;

    /// <summary>How many the player has: of a resource, of a stack, or of single things alike.</summary>
    public long Count(int bid, int id)
    {
        if (bid == ResourceType.ResourceBid)
            return Resource(id);
        return Kind.Find(bid) is { } kind
            ? kind.In(Things).Cast<object>().Where(thing => kind.Id(thing) == id).Sum(kind.Count)
            : 0;
    }

    /// <summary>Rewards as tables write them: kind,id,count, several joined by |.</summary>
    public List<ResourceValue> Add(string rewards, long times = 1) => Add(Goods.Read(rewards), times);

    public List<ResourceValue> Add(IEnumerable<ResourceValue> rewards, long times = 1) => [.. rewards.Select(reward => Add(reward.bid, reward.id, reward.num * times))];

    /// <param name="resource">Silver, gold or another <see cref="MajorType"/>.</param>
    public ResourceValue Add(int resource, long count) => Add(ResourceType.ResourceBid, resource, count);

    public ResourceValue Add(int bid, int id, long count)
    {
        if (count < 0)
            throw new Refusal("数量不正确");
        var number = 0;
        if (bid == ResourceType.ResourceBid)
            SetResource(id, Resource(id) + count);
        else if (Kind.Find(bid) is { } kind)
            number = AddThings(kind, id, count);
        else
            throw new InvalidOperationException($"Players cannot own things of kind {bid}");
        return Goods.Make(bid, id, count, number);
    }

    /// <returns>The number of the thing; 0 for several, of which one would say nothing of the others.</returns>
    int AddThings(Kind kind, int id, long count)
    {
        if (count == 0)
            return 0;
        var most = kind.MostIn(id, World.Tables);
        var isOne = count <= most;
        if (count / most > MaxSingleThings)
            throw new Refusal("数量不正确");
        var last = 0;
        while (count > 0)
        {
            var thing = kind.In(Things).Cast<object>().FirstOrDefault(thing => kind.Id(thing) == id && kind.Count(thing) < most && !kind.IsInUse(thing)) ?? AddThing(kind, id);
            var more = Math.Min(count, most - kind.Count(thing));
            kind.SetCount(thing, kind.Count(thing) + more);
            Tell(thing);
            (count, last) = (count - more, kind.Number(thing));
        }

        return isOne ? last : 0;
    }

    /// <summary>A new single thing that the reply itself hands to the client, which would otherwise have it twice.</summary>
    public T Create<T>(int id) where T : class
    {
        var kind = Kind.Of(typeof(T));
        var thing = AddThing(kind, id);
        kind.SetCount(thing, 1);
        return (T)thing;
    }

    internal object AddThing(Kind kind, int id)
    {
        var thing = kind.Make(++Things.LastNumber, id);
        NewThings.Complete(thing, World.Tables);
        kind.In(Things).Add(thing);
        Remember(kind.Bid, id);
        return thing;
    }

    /// <summary>For the collections, also of what a thing has turned into.</summary>
    internal void Remember(int bid, int id)
    {
        if (!Things.EverOwned.TryGetValue(bid, out var ids))
            Things.EverOwned[bid] = ids = [];
        ids.Add(id);
    }

    /// <summary>Costs as tables write them; all of it or a refusal.</summary>
    public void Pay(string costs, long times = 1) => Pay(Goods.Read(costs), times);

    public void Pay(IEnumerable<ResourceValue> costs, long times = 1)
    {
        foreach (var cost in costs)
            Pay(cost.bid, cost.id, cost.num * times);
    }

    /// <param name="resource">Silver, gold or another <see cref="MajorType"/>.</param>
    public void Pay(int resource, long count) => Pay(ResourceType.ResourceBid, resource, count);

    /// <summary>Refuses as <see cref="Pay(int, long)"/> would, and takes nothing.</summary>
    public void Require(int resource, long count)
    {
        if (Resource(resource) < count)
            throw new Refusal(ShortageOf(ResourceType.ResourceBid, resource), Goods.HasPopup(resource) ? resource : 0);
    }

    /// <summary>Takes it away, or refuses with the status that opens the fitting shortage popup.</summary>
    public void Pay(int bid, int id, long count)
    {
        if (count < 0)
            throw new Refusal("数量不正确");
        if (bid == ResourceType.ResourceBid)
        {
            Require(id, count);
            SetResource(id, Resource(id) - count);
            if (id == MajorType.Gold)
                Ledger.Spend(this, count);
            return;
        }

        var kind = Kind.Find(bid) ?? throw new InvalidOperationException($"Players cannot pay with things of kind {bid}");
        var free = kind.In(Things).Cast<object>().Where(thing => kind.Id(thing) == id && !kind.IsInUse(thing)).ToList();
        if (free.Sum(kind.Count) < count)
            throw new Refusal(ShortageOf(bid, id));
        foreach (var thing in free.TakeWhile(_ => count > 0))
        {
            var taken = Math.Min(count, kind.Count(thing));
            Use(thing, taken);
            count -= taken;
        }
    }

    string ShortageOf(int bid, int id) =>
        bid is ResourceType.ResourceBid or ResourceType.DirectBid && Goods.NameOf(World.Tables, new ResourceValue { bid = bid, id = id }) is { Length: > 0 } name ? name + "不足" : "数量不足";

    /// <summary>Takes from this very thing; it is gone when nothing is left.</summary>
    public void Use(object thing, long count = 1)
    {
        var kind = Kind.Of(thing);
        if (count < 1 || kind.Count(thing) < count)
            throw new Refusal("数量不正确");
        kind.SetCount(thing, kind.Count(thing) - count);
        if (kind.Count(thing) == 0)
            kind.In(Things).Remove(thing);
        Tell(thing);
        if (thing is TreasureValue { num: 0 } treasure)
            Loosen(treasure);
    }

    /// <summary>The crystals of a treasure that is gone, or made as it came, stay with the player.</summary>
    internal void Loosen(TreasureValue treasure)
    {
        foreach (var crystal in Things.TreasureStones.Where(crystal => crystal.hpos == treasure.etid))
        {
            crystal.hpos = crystal.position = 0;
            Tell(crystal);
        }
    }

    /// <summary>How much of a <see cref="MajorType"/> the player has.</summary>
    public long Resource(int id) => id switch
    {
        MajorType.Silver => User.silver,
        MajorType.Gold => User.gold,
        MajorType.HeroSoul => User.hero_soul,
        MajorType.Order => User.orders,
        MajorType.Endurace => User.endurace,
        MajorType.SoulJade => User.seyen,
        MajorType.GodJade => User.godjade,
        MajorType.Experience => User.exp,
        _ => Things.Resources.GetValueOrDefault(id),
    };

    void SetResource(int id, long value)
    {
        switch (id)
        {
            case MajorType.Silver: User.silver = value; break;
            case MajorType.Gold: User.gold = value; break;
            case MajorType.HeroSoul: User.hero_soul = Fit(value); break;
            case MajorType.Order: User.orders = Fit(value); break;
            case MajorType.Endurace: User.endurace = Fit(value); break;
            case MajorType.SoulJade: User.seyen = Fit(value); break;
            case MajorType.GodJade: User.godjade = Fit(value); break;
            case MajorType.Experience: Learn(value - User.exp); break;
            default: Things.Resources[id] = value; break;
        }

        // The client hears of points and countdowns together.
        if (id is MajorType.Order or MajorType.Endurace)
            Stamina.Refresh(this);
    }

    /// <summary>What the client keeps in 32 bits stays full instead of turning over.</summary>
    static int Fit(long value) => (int)Math.Min(value, int.MaxValue);
}
