namespace Sixfold;

/// <summary>
/// All that lives in the city moves in every other tick, and in the same one, so an idle city is drawn half as often as a busy one.
/// Behind a popup or another screen it rests, and goes on from there afterwards.
/// </summary>
static class CityPace
{
    static long asked = -1;
    static bool isBehindPopup;

    /// <param name="waited">Grows by the tick; who moves sets it back to 0.</param>
    public static bool IsDue(Component who, float elapsed, ref float waited)
    {
        waited += elapsed;
        var tick = who.Object.Stage!.Ticks;
        if ((tick & 1) != 0)
            return false;
        if (asked != tick)
            (asked, isBehindPopup) = (tick, HasPopupBefore(who.Object));
        if (!isBehindPopup && (ModuleManager.Current.Live() is not { Name: not ModuleName.City } screen || who.Object.IsBelow(screen)))
            return true;
        waited = 0;
        return false;
    }

    /// <summary>What is open takes all touches, also beside its controls.</summary>
    static bool HasPopupBefore(SceneObject place)
    {
        foreach (var popup in PopupManager.Root!.Children)
            if (popup.Active && !place.IsBelow(popup) && popup.Get<TouchArea>() is not null)
                return true;
        return false;
    }
}
