namespace Sixfold;

/// <summary>
/// All that lives in the city moves in every other tick, and in the same one, so an idle city is drawn half as often as a busy one.
/// </summary>
static class CityPace
{
    /// <param name="waited">Grows by the tick; who moves sets it back to 0.</param>
    public static bool IsDue(Component who, float elapsed, ref float waited)
    {
        waited += elapsed;
        return (who.Object.Stage!.Ticks & 1) == 0;
    }
}
