namespace Sixfold.Engine;

/// <summary>A panel that lies some steps above the one around it. Its depth is fixed when it is put there.</summary>
public sealed class RelativeDepth : Component
{
    public int Above;

    protected internal override void OnCreated()
    {
        if (Object.Get<Panel>() is { } panel)
            panel.Depth = (Object.Parent?.GetAbove<Panel>()?.Depth ?? 0) + Above;
        Destroy();
    }
}
