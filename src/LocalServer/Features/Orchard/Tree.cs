namespace Sixfold.LocalServer.Features;

/// <summary>A peach tree, as it is kept.</summary>
public sealed class Tree
{
    /// <summary>What it may bear for a while: half, or twice as much.</summary>
    public const int Lean = 1;
    public const int Rich = 2;

    /// <summary>From 1, like the next ones.</summary>
    public int Region;
    public int Page;
    public int Place;

    /// <summary>The row of <see cref="XmlFactory"/>.</summary>
    public int Kind;

    /// <summary>0 for nobody.</summary>
    public int Holder;
    public int Since;

    /// <summary>0 as usual.</summary>
    public int Weather;
    public int WeatherFrom;
    public int WeatherUntil;

    /// <summary>Seconds by which earlier weather has changed the harvest.</summary>
    public int Gained;

    /// <summary>Without end: bad weather can't take more than half.</summary>
    public int GainedBy(int now, int longest)
    {
        if (Weather == 0)
            return Gained;
        var seconds = Math.Max(0, Math.Min(Math.Min(now, WeatherUntil), Since + longest) - Math.Max(Since, WeatherFrom));
        return Gained + (Weather == Lean ? -seconds / 2 : seconds);
    }

    public void Begin(int weather, int from, int until, int longest)
    {
        Gained = GainedBy(from, longest);
        (Weather, WeatherFrom, WeatherUntil) = (weather, from, until);
    }

    /// <param name="holder">0 for nobody.</param>
    public void PassTo(int holder, int now) => (Holder, Since, Gained) = (holder, holder == 0 ? 0 : now, 0);
}
