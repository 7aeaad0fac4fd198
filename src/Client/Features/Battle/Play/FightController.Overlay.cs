/*
 * Dims the stage with one panel that is made on first use and then kept, faded in by CreateOverlay
 * and switched off by CloseOverlay after a fade or by HideOverlay at once.
 */
namespace Sixfold;

public abstract partial class FightController
{
    Panel? mOverlay;

    /// <summary>Dims everything below a depth.</summary>
    public virtual void CreateOverlay(int depth, float duration)
    {
        if (mOverlay == null)
            mOverlay = Make("BattleOverlay", Object)?.Get<Panel>();
        if (mOverlay is not { } overlay)
            return;
        overlay.Alpha = 0;
        overlay.Depth = depth;
        overlay.Object.Active = true;
        // Drops the handler of an unfinished CloseOverlay, which would switch the freshly dimmed
        // panel off.
        Fade.Begin(overlay.Object, duration, 0.7f).Ended.Clear();
    }

    public void CloseOverlay(float duration)
    {
        if (mOverlay.Live() is not { Alpha: > 0 } overlay)
            return;
        Fade.Begin(overlay.Object, duration, 0).Ended.AddOnce(() => overlay.Object.Active = false);
    }

    void HideOverlay()
    {
        if (mOverlay.Live() is { } overlay)
            overlay.Object.Active = false;
    }
}
