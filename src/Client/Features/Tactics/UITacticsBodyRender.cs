/*
 * Paints a tactic's emblem, grey and still until combine is 1, then white and turning. Show sets
 * the whole state anew for its record, and mIsRotate lets Rotate start the turning only once until
 * the next Show. Animate plays the change to the composed state with two spreading rings.
 */
namespace Sixfold;

/// <summary>A tactic as a large emblem, which turns once it is composed.</summary>
[ForScripts]
[OnTemplate("Tactics/TacticsBodyRender")]
public sealed class UITacticsBodyRender : Cell<TacticsValue>
{
    const float turnTime = 20;
    const float turnRate = 15;
    const float growTime = 1;
    const float fadeTime = 0.5f;

    static readonly Colour grey = new(128, 128, 128);

    [Children] Sprite[] mParts;

    bool mIsRotate;

    protected override void Show(TacticsValue tactics)
    {
        if (XmlModel.Get<XmlFormation>(tactics.fid) is not { } row)
            return;
        TacticsEmblem.Paint(mParts, row);
        foreach (var part in mParts)
        {
            // A cell may have shown another tactic before, so its turning is stopped and its angle
            // set back.
            part.Object.Get<Turn>()?.Stop();
            part.Object.Turn = 0;
            part.Tint = tactics.combine == 1 ? Colour.White : grey;
        }

        // Must come before Rotate, which returns at once while the flag is set.
        mIsRotate = false;
        if (tactics.combine == 1)
            Rotate();
    }

    public void Rotate()
    {
        if (mIsRotate || Record is not { } tactics || XmlModel.Get<XmlFormation>(tactics.fid) is not { } row)
            return;
        mIsRotate = true;
        TacticsEmblem.Rotate(mParts, row, turnTime, turnRate);
    }

    /// <summary>It has just been composed.</summary>
    public void Animate()
    {
        foreach (var part in mParts)
            part.Tint = Colour.White;
        // Both rings grow for the same time, and only the second is given Rotate, so the turning
        // starts as they reach full size.
        Radiate(0.8f, 1.3f, null);
        Radiate(0.6f, 1.6f, Rotate);
    }

    /// <summary>
    /// Copies the first part and grows the copy from nothing to the given size in 1 second while it
    /// fades to alpha. Then it runs the follow-up, fades the copy out in 0.5 seconds and destroys
    /// it, so that copies don't pile up.
    /// </summary>
    void Radiate(float alpha, float size, Action? then)
    {
        var ring = mParts[0].Object;
        var ghost = ring.CopyImage(ring.Parent!);
        ghost.Parent = ring;
        Fade.Begin(ghost, growTime, alpha, from: 1);
        var grow = Grow.Begin(ghost, growTime, new Vector2(size), Vector2.Zero);
        grow.Ease = Easing.Out;
        grow.Ended.AddOnce(() =>
        {
            then?.Invoke();
            Fade.Begin(ghost, fadeTime, 0).Ended.AddOnce(ghost.Destroy);
        });
    }

    protected override void OnClick() => eventHandler?.Invoke("Click", Record);
}
