namespace Sixfold;

/// <summary>Scales a background so that it covers the screen.</summary>
[ForScripts]
public class UIFullAdjustor : Component
{
    /// <summary>On wide screens, too.</summary>
    public bool forceFull;

    protected override void OnStart() => ReStart();

    /// <summary>Scales once more by the same factor.</summary>
    public void ReStart()
    {
        if (Config.Aspect >= 0.7f && !forceFull)
            return;
        var scale = 1 / DesignScreen.Present / DesignScreen.Tallness + DesignScreen.Rim;
        if (scale < 1)
            scale = DesignScreen.Present / DesignScreen.Aspect + DesignScreen.Rim;
        Object.Scale *= scale;
    }
}
