namespace Sixfold;

/// <summary>Makes widget and touch area as large as the screen.</summary>
[ForScripts]
public class UIFullScreenAdjustor : Component
{
    protected override void OnStart()
    {
        Resize();
        Enabled = false;
    }

    public void Resize()
    {
        var size = new Vector2(Config.RealWidth, Config.RealHeight);
        if (Object.Get<Widget>() is { } widget)
            widget.Size = size;
        if (Object.Get<TouchArea>() is { } area)
            area.Size = size;
    }
}
