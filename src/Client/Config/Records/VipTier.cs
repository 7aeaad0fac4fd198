namespace Sixfold;

/// <summary>Four boxes for everybody, as soon as enough people have a VIP level.</summary>
public abstract class VipTier : IXmlRecord
{
    public const int Boxes = 4;

    public int id;

    /// <summary>The level, and where the row asks for it how many people: "4_20".</summary>
    public string done_limit;

    /// <summary>The VIP level that each box asks of whom it is given to; 0 for no box.</summary>
    public int[] get_limit = new int[Boxes];
    public string?[] reward = new string[Boxes];

    [NotForScripts]
    public int Level => Part(0);

    [NotForScripts]
    public int People => Part(1);

    int Part(int index) => int.TryParse(done_limit.Split('_').ElementAtOrDefault(index), out var number) ? number : 1;
}
