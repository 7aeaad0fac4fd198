namespace Sixfold;

/// <summary>Whoever comes back to a hub finds its list where he left it.</summary>
sealed class HubPlace
{
    const int fromBelow = 2;
    const float strength = 30;

    Vector2? mPlace;

    public void Leave(UIListContent list, string module)
    {
        mPlace = list.Object.Parent!.Position;
        if (!ModuleGate.Open(module))
            mPlace = null;
    }

    /// <summary>For a list that has just got its rows: they come in from below, or are there at once for who comes back.</summary>
    public void Enter(UIListContent list)
    {
        // The rows bring the list to its beginning.
        if (mPlace is { } place)
            UIDelayCall.Begin(list.Object, 0, () => Spring.Begin(list.Object.Parent!, place, strength));
        else
            list.InvalidAnimateNow(fromBelow);
        mPlace = null;
    }
}
