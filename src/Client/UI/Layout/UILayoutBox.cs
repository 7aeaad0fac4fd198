/*
 * Places the children in a row or column, each from the position and scaled size of the one
 * before. Setting layoutNow marks the work and enables the component; OnLate then runs Layout once
 * and disables it again, so several requests before that cost one stacking. Layout can pass a
 * request on to a UIAutoSize above, which in turn can ask a box above itself.
 */
namespace Sixfold;

/// <summary>Stacks its children by their measured sizes, late in the frame in which it was asked.</summary>
[ForScripts]
public class UILayoutBox : Component
{
    public enum Direction
    {
        Horizontal,
        Vertical,
    }

    public enum Sorting
    {
        None,
        Alphabetic,
        Horizontal,
        Vertical,
        Custom,
    }

    public Direction style = Direction.Vertical;
    public Sorting sorting;

    /// <summary>Has the frame around it fit its size afterwards.</summary>
    public bool autoSize;
    public bool hideInactive = true;
    public int gap;

    /// <summary>Where the first child goes.</summary>
    public int padding;
    public VoidEventHandler? onFinished;

    List<SceneObject> mChildren = [];
    Area? mBounds;
    bool mRelayout;

    public bool layoutNow
    {
        set
        {
            if (!value)
                return;
            mRelayout = true;
            Enabled = true;
        }
    }

    /// <summary>Measured once after each stacking.</summary>
    public Area bounds => mBounds ??= Widget.Measure(Object, Object);

    /// <summary>
    /// An empty list isn't kept; the next read collects again.
    /// </summary>
    public List<SceneObject> children => mChildren.Count > 0 ? mChildren : mChildren = Collect();

    protected override void OnLate(float elapsed)
    {
        if (mRelayout)
            Layout();
        Enabled = false;
    }

    public virtual void Layout()
    {
        // Emptied so that the next read of children collects anew and sees what was added, hidden
        // or renamed since.
        mChildren = [];
        Stack(children);
        mRelayout = false;
        mBounds = null;
        if (autoSize)
        {
            if (Object.GetAbove<UIAutoSize>() is not { } frame)
            {
                // Later layouts then don't search for a frame again.
                autoSize = false;
                return;
            }

            frame.resizeNow = true;
        }

        onFinished?.Invoke();
    }

    /// <summary>Size of a child by which the next one is placed; none leaves the next where it is.</summary>
    protected virtual Vector2? SizeOf(SceneObject child) => ContentSize.Of(child);

    void Stack(List<SceneObject> stacked)
    {
        for (var i = 0; i < stacked.Count; i++)
        {
            if (i == 0)
                Put(stacked[0], padding);
            else if (SizeOf(stacked[i - 1]) is { } size)
                Put(stacked[i], After(stacked[i - 1], size));
        }
    }

    /// <summary>
    /// Down is negative: from Y -10 with height 40, scale 0.5 and gap 5, the next child goes to -10
    /// - 20 - 5 = -35.
    /// </summary>
    float After(SceneObject previous, Vector2 size) => style == Direction.Vertical
        ? previous.Y - size.Y * previous.Scale.Y - gap
        : previous.X + size.X * previous.Scale.X + gap;

    void Put(SceneObject child, float place) =>
        child.Position = style == Direction.Vertical ? child.Position with { Y = place } : child.Position with { X = place };

    List<SceneObject> Collect()
    {
        var found = Object.Children.Where(child => !hideInactive || child.Active);
        // Custom sorts by name as Alphabetic does, and ordinal order puts "Item10" before "Item2".
        // Vertical begins with the highest Y.
        return sorting switch
        {
            Sorting.Alphabetic or Sorting.Custom => [.. found.OrderBy(static child => child.Name, StringComparer.Ordinal)],
            Sorting.Horizontal => [.. found.OrderBy(static child => child.X)],
            Sorting.Vertical => [.. found.OrderByDescending(static child => child.Y)],
            _ => [.. found],
        };
    }
}
