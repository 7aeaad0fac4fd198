namespace Sixfold;

/// <summary>Makes a widget as large as the screen, more or less something.</summary>
[ForScripts]
public class UISizeAdjustor : DisableBehaviour
{
    public Vector2 positionOffset;
    public Vector2 sizeOffset;

    protected override void OnStart()
    {
        Resize();
        base.OnStart();
    }

    public void Resize()
    {
        if (Object.Get<Widget>() is not { } widget)
            return;
        widget.Size = new Vector2(Config.RealWidth, Config.RealHeight) + sizeOffset;
        Object.Position = positionOffset;
    }
}
