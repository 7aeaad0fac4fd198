namespace Sixfold.Engine;

/// <summary>
/// Collects the widgets below it, down to the next panel. Panels are drawn and touched by depth, then order, then place in the tree.
/// </summary>
[ForScripts]
public sealed class Panel : Component, IFading
{
    [Copied] int depth;
    [Copied] int order;
    [Copied] float alpha = 1;
    [Copied] Area? clip;
    [Copied] Vector2 clipOffset;
    [Copied] float fade;

    /// <summary>Absolute: it does not follow a panel around it.</summary>
    public int Depth
    {
        get => depth;
        set => Set(ref depth, value, isOrder: true);
    }

    public int Order
    {
        get => order;
        set => Set(ref order, value, isOrder: true);
    }

    public float Alpha
    {
        get => alpha;
        set => Set(ref alpha, value);
    }

    /// <summary>The root of a screen or popup; toggle groups end here.</summary>
    public bool IsRoot { get; set; }

    /// <summary>The window in the panel's own space, before the offset; none clips nothing.</summary>
    public Area? Clip
    {
        get => clip;
        set
        {
            if (Set(ref clip, value))
                Moved?.Invoke(this);
        }
    }

    public Vector2 ClipOffset
    {
        get => clipOffset;
        set
        {
            if (Set(ref clipOffset, value))
                Moved?.Invoke(this);
        }
    }

    /// <summary>Height over which what goes on beyond the window's upper or lower edge fades, so that no line of a text is cut through; 0 cuts.</summary>
    public float Fade
    {
        get => fade;
        set => Set(ref fade, value);
    }

    /// <summary>Moves what the panel holds; the window stands still.</summary>
    public void Scroll(Vector2 step)
    {
        Object.Position += step;
        ClipOffset -= step;
    }

    /// <summary>Makes the window so high, around this height; its width stays.</summary>
    public void ClipHeight(float height, float centre)
    {
        if (clip is { } region)
            Clip = new Area(region.Centre with { Y = centre }, region.Size with { Y = height });
    }

    /// <summary>What is seen of the panel's own space; none when it clips nothing.</summary>
    public Area? Window => clip is { } region ? region with { Centre = region.Centre + clipOffset } : null;

    /// <summary>At the upper and the lower edge; no more than lies hidden there, so that nothing fades at a text's end.</summary>
    internal (float Above, float Below) FadedHeights
    {
        get
        {
            if (fade <= 0 || Window is not { } window)
                return default;
            var content = Widget.Measure(Object, Object);
            return (Math.Clamp(content.High.Y - window.High.Y, 0, fade), Math.Clamp(window.Low.Y - content.Low.Y, 0, fade));
        }
    }

    /// <summary>Hears every move of the window over what the panel holds. There is one listener.</summary>
    public Action<Panel>? Moved { get; set; }

    bool Set<T>(ref T field, T value, bool isOrder = false)
    {
        if (IsDestroyed || EqualityComparer<T>.Default.Equals(field, value))
            return false;
        field = value;
        if (isOrder)
            Object?.Stage?.TreeChanged();
        else
            Object?.Stage?.Changed();
        return true;
    }
}
