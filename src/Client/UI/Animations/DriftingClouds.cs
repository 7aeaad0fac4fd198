namespace Sixfold;

/// <summary>Lets clouds drift behind the screen or popup on which it stands.</summary>
public sealed class DriftingClouds : Component
{
    /// <summary>None is the one below the screen's own panel.</summary>
    public int depth;

    /// <summary>Popups have their origin in the middle of the picture, screens hang from its top edge.</summary>
    public bool isCentred;

    protected override void OnStart() =>
        BackgroundAnimController.Show(Object, depth > 0 ? depth : Object.Get<Panel>()!.Depth - 1, isCentred ? 0 : -Config.RealHeight / 2, 0, 1);
}
