namespace Sixfold;

/// <summary>Lets clouds drift behind the screen on which it stands, which hangs from its top edge.</summary>
public sealed class DriftingClouds : Component
{
    /// <summary>None is the one below the screen's own panel.</summary>
    public int depth;

    protected override void OnStart() =>
        BackgroundAnimController.Show(Object, depth > 0 ? depth : Object.Get<Panel>()!.Depth - 1, -Config.RealHeight / 2, 0, 1);
}
