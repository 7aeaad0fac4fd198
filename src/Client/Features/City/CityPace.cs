namespace Sixfold;

/// <summary>
/// All that lives in the city moves in every other tick, and in the same one, so an idle city is drawn half as often as a busy one.
/// Behind a popup or another screen it rests, and goes on from there afterwards.
/// </summary>
static class CityPace
{
    /// <param name="waited">Grows by the tick; who moves sets it back to 0.</param>
    public static bool IsDue(Component who, float elapsed, ref float waited)
    {
        if (IsBehind(who.Object))
            return false;
        waited += elapsed;
        return (who.Object.Stage!.Ticks & 1) == 0;
    }

    static bool IsBehind(SceneObject place)
    {
        if (ModuleManager.Current.Live() is { Name: not ModuleName.City } screen && !place.IsBelow(screen))
            return true;
        // What is open takes all touches, also beside its controls.
        foreach (var popup in PopupManager.Root!.Children)
            if (popup.Active && !place.IsBelow(popup) && popup.Get<TouchArea>() is not null)
                return true;
        return false;
    }
}
