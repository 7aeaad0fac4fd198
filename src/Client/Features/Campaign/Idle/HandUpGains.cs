namespace Sixfold;

/// <summary>What the line-up has earned by itself, as the home screen counts it.</summary>
public sealed class HandUpGains
{
    public long Silver { get; private set; }

    public long Exp { get; private set; }

    /// <summary>All things that are neither silver nor experience.</summary>
    public long Spoils { get; private set; }

    public void Add(HandUpLeaveValue report) => Add(report.silver, report.uexp, ResourceValue.ParseAll(report.reward));

    public void Add(IReadOnlyCollection<ResourceValue> won) => Add(SumOf(won, MajorType.Silver), SumOf(won, MajorType.Experience), won);

    void Add(long silver, long exp, IEnumerable<ResourceValue> won)
    {
        Silver += silver;
        Exp += exp;
        Spoils += won.Count(static thing => !Is(thing, MajorType.Silver) && !Is(thing, MajorType.Experience));
    }

    static long SumOf(IEnumerable<ResourceValue> won, int resource) => won.Where(thing => Is(thing, resource)).Sum(static thing => thing.num);

    static bool Is(ResourceValue thing, int resource) => thing.bid == ResourceType.ResourceBid && thing.id == resource;
}
