namespace Sixfold;

/// <summary>
/// Leads the player's finger: a hole in the darkness around one control, the only one that can be touched. It is there while the control can be touched;
/// when something else lies over it, the tutorial steps aside until that is gone.
/// </summary>
public sealed partial class GuideController
{
    /// <summary>What moves more between two looks is still on its way.</summary>
    const float stillness = 4;

    /// <summary>What moves further than that takes the hole along.</summary>
    const float tolerance = 20;

    /// <summary>Anything as large as this is the whole picture, and needs no hole.</summary>
    const float wholePicture = 900;

    Func<SceneObject?>? mTarget;
    Action? mThen;

    /// <summary>The button that is there only as long as it is pointed at.</summary>
    SceneObject? mWayHome;

    /// <summary>Added to the hole's place and size.</summary>
    Area mOffset;

    /// <summary>What will tell of the touch; none while the target can't be touched.</summary>
    SceneObject? mHeard;

    /// <summary>What is shown only leads to the target.</summary>
    bool mIsOnTheWay;

    /// <summary>Somebody else goes on with the touch.</summary>
    bool mIsOnlyShown;

    /// <summary>The target only closes what was shown.</summary>
    bool mIsWayOut;
    bool mWasThere;

    /// <summary>The player may have had it for today.</summary>
    bool mMayBeDone;

    Area mLastSeen;
    Area? mHole;

    /// <summary>The object at a path below the open module.</summary>
    public static SceneObject? GetModuleObject(string path) => ModuleManager.Parent.Live()?.Find(path);

    /// <summary>The object at a path below the root of all screens.</summary>
    public static SceneObject? GetRootObject(string path) => PopupManager.Root?.Find(path);

    static SceneObject? Find(string path) => GetModuleObject(path) ?? GetRootObject(path);

    /// <summary>Lets the player touch this and nothing else. Who calls it adds <see cref="NextAction"/> to the button, or <see cref="ClickRender"/> to what is touched.</summary>
    public void ShowGuideObject(SceneObject? target, float xOffset = 0, float yOffset = 0, float widthOffset = 0, float heightOffset = 0)
    {
        Point(() => target, new Area(new Vector2(xOffset, yOffset), new Vector2(widthOffset, heightOffset)));
        mIsOnlyShown = true;
    }

    /// <summary>The target was touched.</summary>
    public void ClickRender(SceneObject? target)
    {
        if (target is not null)
            GoOnAfterTouch();
    }

    void GoOnAfterTouch()
    {
        var then = mThen ?? NextAction;
        StopPointing();
        // Until it is seen what the touch has brought.
        mTouch.Enabled = true;
        then();
    }

    /// <summary>A point of the world in the space of this screen.</summary>
    public Vector2 GetLocalPosition(Vector2 point) => Object.FromWorld(point);

    /// <summary>The same for a point in the space of something shown.</summary>
    public Vector2 GetLocalPosition(SceneObject place, Vector2 point) => place.PointIn(Object, point);

    /// <summary>Where a control can be touched, in the space of this screen.</summary>
    public Area CalculateBounds(SceneObject target)
    {
        if (TouchedPart(target) is not { } touched)
            return Widget.Measure(target, Object);
        var (one, other) = (GetLocalPosition(touched.Object, touched.Area.Low), GetLocalPosition(touched.Object, touched.Area.High));
        return Area.Between(Vector2.Min(one, other), Vector2.Max(one, other));
    }

    static TouchArea? TouchedPart(SceneObject target) => target.Get<TouchArea>() ?? target.GetBelow<TouchArea>(hidden: false).FirstOrDefault();

    /// <param name="find">Asked again and again: it may not be there yet, or be made anew.</param>
    /// <param name="then">Instead of the next step.</param>
    void Point(Func<SceneObject?> find, Area offset = default, Action? then = null)
    {
        HideTalker();
        // Whoever skips a talk quickly still means it with the next touch, until he sees the hand.
        mTouch.Enabled = mIsClicking;
        (mTarget, mThen, mOffset, mIsOnTheWay, mIsOnlyShown, mIsWayOut, mMayBeDone, mWaited) = (find, then, offset, false, false, false, false, 0);
        // The next frame looks: whatever was opened just now has started by then.
        mSinceLook = lookEvery;
    }

    void Point(string path) => Point(() => Find(path));

    /// <summary>What isn't there for who has had it for today: he soon hears the rest all the same.</summary>
    void PointUnlessDone(Func<SceneObject?> find)
    {
        Point(find);
        mMayBeDone = true;
    }

    /// <summary>The button under something that the player gets, which he sees in full light.</summary>
    void PointInLight(string path)
    {
        Point(path);
        mOverlay.IsLight = true;
    }

    /// <summary>The same for a button that closes what he got. Whoever has closed that in another way, quicker than the hand, goes on, too.</summary>
    void PointAtWayOut(string path)
    {
        PointInLight(path);
        (mIsWayOut, mWasThere) = (true, Find(path) is { IsShown: true });
    }

    /// <summary>Something behind a tab or in a menu: as long as it isn't shown, the player is led to what opens it.</summary>
    void PointThrough(Func<SceneObject?> way, Func<SceneObject?> find) => Point(() =>
    {
        var target = find();
        mIsOnTheWay = target is not { IsShown: true };
        return mIsOnTheWay ? way() : target;
    });

    /// <summary>A child by its place.</summary>
    void Point(string path, int index, string below = "") => Point(() => Find(path)?.Children.ElementAtOrDefault(index)?.Find(below));

    /// <summary>A row by its place among those that the player sees whole, wherever the list stands.</summary>
    SceneObject? FindSeen(string list, int index)
    {
        if (Find(list) is not { } rows || rows.GetAbove<ScrollView>() is not { Panel.Window: { } window } view)
            return null;
        return rows.Children.Where(row => row.Active && Along(view, row, static area => area.Low) > window.Low.Y - stillness && Along(view, row, static area => area.High) < window.High.Y + stillness)
            .OrderByDescending(static row => row.Position.Y).ElementAtOrDefault(index);
    }

    /// <summary>One of several of a kind, in the order of the tree.</summary>
    void Point<T>(string path, int index = 0, string below = "") where T : Component =>
        Point(() => Find(path)?.GetBelow<T>(hidden: false).ElementAtOrDefault(index)?.Object.Find(below));

    /// <summary>What opens only sometimes is passed over when it hasn't.</summary>
    void PointIfThere(string path)
    {
        if (Find(path) is null)
            NextAction();
        else
            Point(path);
    }

    void Look()
    {
        if (mIsWayOut && IsClosed())
        {
            GoOnAfterTouch();
            return;
        }

        if (FindTouched(out var place) is not { } touched)
        {
            StopListening();
            HideHole();
            return;
        }

        ListenTo(touched);
        if (place.Size == Vector2.Zero)
        {
            HideHole();
            return;
        }

        var isStill = Distance(place, mLastSeen) < stillness;
        mLastSeen = place;
        if (!isStill || (mHole is { } hole && Distance(place, hole) < tolerance))
            return;
        mHole = place;
        mTouch.Enabled = false;
        if (place.Size.Y > wholePicture)
            return;
        mOverlay.Show(place);
        mArrow.Show(place);
    }

    bool IsClosed()
    {
        var wasThere = mWasThere;
        mWasThere = mTarget!().Live() is { IsShown: true };
        return wasThere && !mWasThere;
    }

    static float Distance(Area one, Area other) => Math.Max(Vector2.Distance(one.Centre, other.Centre), Vector2.Distance(one.Size, other.Size));

    /// <summary>What a finger in the middle of the target would hit, as long as that belongs to it and works. It has no place before its list has come to it, but a finger may be quicker.</summary>
    SceneObject? FindTouched(out Area place)
    {
        place = default;
        if (mTarget!().Live() is not { IsShown: true } target)
            return null;
        if (BringIntoView(target))
            return TouchedPart(target)?.Object;
        place = CalculateBounds(target);
        place = new Area(place.Centre + mOffset.Centre, place.Size + mOffset.Size);
        var isLocked = mTouch.Enabled;
        mTouch.Enabled = false;
        var hit = Object.Stage!.Input.TargetAt(Vector2.Transform(place.Centre, Object.ToWorld));
        mTouch.Enabled = isLocked;
        return hit is not null && (hit == target || hit.IsBelow(target)) && hit.Get<Button>() is null or { Usable: true, Enabled: true } ? hit : null;
    }

    /// <summary>Scrolls to what lies outside of its list's window. True while there is still some way to go.</summary>
    bool BringIntoView(SceneObject target)
    {
        if (target.Parent?.GetAbove<ScrollView>() is not { } view || view.Panel.Window is not { } window)
            return false;
        var (low, high) = (Along(view, target, static area => area.Low), Along(view, target, static area => area.High));
        var (windowLow, windowHigh) = view.IsAcross ? (window.Low.X, window.High.X) : (window.Low.Y, window.High.Y);
        var (firstLow, lastHigh) = view.IsAcross ? (view.Bounds.Low.X, view.Bounds.High.X) : (view.Bounds.Low.Y, view.Bounds.High.Y);
        var way = low < windowLow ? windowLow - low : high > windowHigh ? windowHigh - high : 0;
        // No further than there is something to see.
        way = Math.Clamp(way, Math.Min(windowHigh - lastHigh, 0), Math.Max(windowLow - firstLow, 0));
        // What swells under the pointer is still in view.
        if (MathF.Abs(way) < tolerance)
            return false;
        Spring.Begin(view.Object, view.Object.Position + (view.IsAcross ? new Vector2(way, 0) : new Vector2(0, way)));
        return true;
    }

    float Along(ScrollView view, SceneObject target, Func<Area, Vector2> corner)
    {
        var point = Object.PointIn(view.Object, corner(CalculateBounds(target)));
        return view.IsAcross ? point.X : point.Y;
    }

    void ListenTo(SceneObject touched)
    {
        if (ReferenceEquals(touched, mHeard))
            return;
        StopListening();
        mHeard = touched;
        if (mIsOnlyShown)
            return;
        // A button's own handler may close everything, and then nobody else would hear of the touch.
        if (touched.Get<Button>() is { } button)
            button.Clicked.AddOnce(OnTouched);
        else
            touched.Clicked.AddOnce(OnTouched);
    }

    void OnTouched()
    {
        if (!mIsOnTheWay)
            ClickRender(mHeard);
        else
            StopListening();
    }

    void StopListening()
    {
        if (mHeard.Live() is { } heard)
        {
            heard.Get<Button>()?.Clicked.Remove(OnTouched);
            heard.Clicked.Remove(OnTouched);
        }

        mHeard = null;
    }

    /// <summary>Frames something that is only to be looked at.</summary>
    void Show(string path)
    {
        if (Find(path) is not { IsShown: true } place)
            return;
        mOverlay.Show(CalculateBounds(place));
        mArrow.Show(CalculateBounds(place));
    }

    void StopPointing()
    {
        (mTarget, mThen) = (null, null);
        mWayHome.Live()?.Active = false;
        mWayHome = null;
        mOverlay.IsLight = false;
        StopListening();
        HideHole();
    }

    void HideHole()
    {
        mHole = null;
        mOverlay.Live()?.Hide();
        mArrow.Live()?.Hide();
    }
}
