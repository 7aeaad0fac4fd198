namespace Sixfold;

/// <summary>Scales an object with the width of the screen.</summary>
[ForScripts]
public class UIFullWidthAdjustor : Component
{
    protected override void OnStart() => ReStart();

    /// <summary>Scales once more by the same factor.</summary>
    public void ReStart() => Object.Scale *= DesignScreen.Present / DesignScreen.Aspect + DesignScreen.Rim;
}
