namespace Sixfold.LocalServer.Features;

/// <summary>The contest for red diamonds, which is still to come.</summary>
static class RedDiamonds
{
    const int Day = 24 * 60 * 60;

    /// <summary>Seconds until the shop opens. Forging and other screens ask, too, whether it sells what they need.</summary>
    [Answers(39, 1)]
    static object State() => new { ctime = Day };
}
