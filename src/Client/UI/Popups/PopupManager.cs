namespace Sixfold;

/// <summary>Puts popups on the screen and takes them off.</summary>
[ForScripts]
public static class PopupManager
{
    const float leaveTime = 0.1f;

    /// <summary>From here on lie message boxes, toasts and waiting overlays, over every popup.</summary>
    const int overAll = 800;

    /// <summary>The object under which all screens and popups hang.</summary>
    [NotForScripts]
    public static SceneObject? Root => Stage.Current.Find("Index/UI Root");

    /// <summary>Popups take the touches of the whole picture, up to its corners, and unlike screens they fade in. An answer that is awaited may open one.</summary>
    internal static bool IsAnyOpen => Root is { } root
        && Stage.Current.Input.TargetAt(Vector2.Transform(new Vector2(1 - Config.RealWidth / 2, 1 - Config.RealHeight / 2), root.ToWorld)) is { } touched
        && (touched.GetAbove<Fade>() is not null || touched.GetAbove<WaitingOverlay>() is not null);

    /// <summary>In the middle of the screen, over everything that is open. A modal popup swallows every touch that none of its controls takes.</summary>
    public static void AddPopup(SceneObject? popup, bool isModal = true, bool isOverlay = false, SceneObject? parent = null)
    {
        if (Raise(popup, parent, 0) is { } placed && isModal)
            Block(placed);
    }

    public static void AddPopup(SceneObject? popup, SceneObject? parent, bool isOverlay = true) => AddPopup(popup, true, false, parent);

    /// <summary>One that fills the picture and hangs from the middle of its top edge, as modules do; over everything that is open.</summary>
    [NotForScripts]
    public static void AddScreen(SceneObject? popup, SceneObject? parent = null)
    {
        if (Raise(popup, parent, Config.RealHeight / 2f) is { } placed)
            Block(placed);
    }

    /// <summary>A module, where its parent is and at its own depth.</summary>
    [NotForScripts]
    public static void AddModule(SceneObject module, SceneObject? parent)
    {
        if (Place(module, parent) is { } placed)
            Block(placed);
    }

    public static void RemovePopup(SceneObject? popup, bool isDestroy = true)
    {
        if (popup.Live() is not { } shown)
            return;
        if (!isDestroy)
        {
            shown.Active = false;
            return;
        }

        if (shown.IsShown && shown.Get<Fade>() is not null && Root is { } root && shown.Parent == root)
            Leave(shown, root);
        shown.Destroy();
    }

    /// <summary>Hides whatever lies in front of a screen that fills the picture. What is returned shows it again.</summary>
    internal static Action HideBefore(SceneObject screen)
    {
        var depth = screen.Get<Panel>()?.Depth ?? 0;
        var popups = Root?.GetBelow<Panel>(hidden: false).Except(screen.GetBelow<Panel>()).Where(panel => panel.Depth > depth && panel.Depth < overAll).Select(static panel => panel.Object).ToList() ?? [];
        popups.ForEach(static popup => popup.Active = false);
        return () => popups.ForEach(static popup => popup.Live()?.Active = true);
    }

    /// <summary>For one that belongs to a screen. While its answer was awaited, another may have opened over all screens: between the two, neither could be closed.</summary>
    internal static void BringBeforeOthers(SceneObject popup)
    {
        if (Root is { } root && root.Children.Any(static other => other.Active && other.Get<Fade>() is not null && other.Get<Panel>() is { Depth: < overAll }))
            BringToFront(popup, root);
    }

    static SceneObject? Raise(SceneObject? popup, SceneObject? parent, float height)
    {
        if (Place(popup, parent) is not { } placed || Root is not { } root)
            return null;
        placed.WorldPosition = Vector2.Transform(new Vector2(0, height), root.ToWorld);
        BringToFront(placed, root);
        return placed;
    }

    /// <summary>What opens while the scene goes, goes with it: nobody could close it any more.</summary>
    static SceneObject? Place(SceneObject? popup, SceneObject? parent)
    {
        parent = parent.Live() ?? Root;
        if (popup.Live() is not { } placed)
            return null;
        if (parent is null)
        {
            placed.Destroy();
            return null;
        }

        placed.Parent = parent;
        placed.Scale = Vector2.One;
        placed.Position = Vector2.Zero;
        placed.Turn = 0;
        placed.IsMirrored = false;
        placed.Active = true;
        return placed;
    }

    /// <summary>Whatever depth a popup brings, the one opened last is seen. Its own panels keep their steps.</summary>
    internal static void BringToFront(SceneObject popup, SceneObject root)
    {
        if (popup.Get<Panel>() is not { Depth: < overAll } ground)
            return;
        var own = popup.GetBelow<Panel>();
        var highest = root.GetBelow<Panel>(hidden: false).Except(own).Select(static panel => panel.Depth).Where(static depth => depth < overAll).DefaultIfEmpty().Max();
        var step = highest + 1 - ground.Depth;
        if (step <= 0)
            return;
        foreach (var panel in own)
            panel.Depth += step;
    }

    /// <summary>One that faded in fades out. Only its image does: the popup itself is gone at once.</summary>
    static void Leave(SceneObject popup, SceneObject root)
    {
        var place = new SceneObject("Leaving", root.Parent) { Position = root.Position, Scale = root.Scale };
        var image = popup.CopyImage(place);
        Grow.Begin(image, leaveTime, popup.Scale * 0.92f).Ease = Easing.In;
        Fade.Begin(image, leaveTime, 0).Ended.AddOnce(place.Destroy);
    }

    /// <summary>Popups hang from the middle of the screen or from that of its top edge; the blocker covers the screen either way.</summary>
    static void Block(SceneObject popup)
    {
        var area = popup.GetOrAdd<TouchArea>();
        area.Size = new Vector2(Config.RealWidth, Config.RealHeight);
        if (MathF.Abs(popup.WorldPosition.Y) > 0.001f)
            area.Centre = new Vector2(0, -0.5f * Config.RealHeight);
    }
}
