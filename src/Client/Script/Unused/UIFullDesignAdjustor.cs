namespace Sixfold;

/// <summary>Scales a picture drawn for the design so that it covers any screen.</summary>
[ForScripts]
public class UIFullDesignAdjustor : Component
{
    protected override void OnStart() => UpdateBackground();

    public void UpdateBackground()
    {
        var ratio = DesignScreen.Present / DesignScreen.Aspect;
        Object.Scale *= MathF.Max(ratio, 1 / ratio);
    }
}
