namespace Sixfold;

/// <summary>Who is offered for a hero.</summary>
[ForScripts]
public sealed class HeroExchangeValue
{
    internal const int Twelve = 12;

    /// <summary>For an aptitude of 12, and for any other.</summary>
    public List<int> quatw = [];
    public List<int> quath = [];

    /// <summary>How often others can still be asked for today.</summary>
    public int num;

    /// <summary>Prices of the exchange for the two, then those of asking for others.</summary>
    public List<int> gold = [];

    internal (List<int> Heroes, int Exchange, int Refresh) For(int aptitude) =>
        aptitude == Twelve ? (quatw, gold.ElementAtOrDefault(0), gold.ElementAtOrDefault(2)) : (quath, gold.ElementAtOrDefault(1), gold.ElementAtOrDefault(3));
}
