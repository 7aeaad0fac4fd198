namespace Sixfold;

/// <summary>What the line-up has earned by itself, as the home screen counts it.</summary>
public sealed class HandUpGains
{
    public long Silver { get; private set; }

    public long Exp { get; private set; }

    /// <summary>All things that are neither silver nor experience.</summary>
    public long Spoils { get; private set; }

    public void Add(HandUpLeaveValue report) => Add(report.silver, report.uexp, ResourceValue.ParseAll(report.reward));

    public void Add(IReadOnlyCollection<ResourceValue> won) => Add(ResourceValue.SumOf(won, MajorType.Silver), ResourceValue.SumOf(won, MajorType.Experience), won);

    void Add(long silver, long exp, IEnumerable<ResourceValue> won)
    {
        Silver += silver;
        Exp += exp;
        Spoils += won.Count(static thing => thing.bid != ResourceType.ResourceBid || thing.id is not (MajorType.Silver or MajorType.Experience));
    }
}
