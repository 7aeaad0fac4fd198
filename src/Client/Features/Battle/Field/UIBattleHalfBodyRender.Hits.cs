namespace Sixfold;

public partial class UIBattleHalfBodyRender
{
    static readonly Colour red = new(255, 0, 0);

    bool mIsShaking;
    bool mIsReset;

    /// <summary>Set by a skip: what still runs on the card stops.</summary>
    public void SetStatus(bool isReset) => mIsReset = isReset;

    /// <summary>One blow. While it is still felt, another one isn't seen.</summary>
    public void InjureOnce(float speed, Action? onFinish = null)
    {
        if (mIsShaking)
            return;
        mIsShaking = true;
        image.Tint = red;
        image.Object.Turn = 35;
        After(0.3f / speed, () =>
        {
            mIsShaking = false;
            image.Tint = Colour.White;
            image.Object.Turn = 0;
            onFinish?.Invoke();
        });
    }

    /// <summary>One blow of several, each of which pushes it back a little.</summary>
    /// <param name="times">How many are still to come.</param>
    /// <param name="speed">Of the fight.</param>
    /// <param name="onFinish">Not called when the card dies or is reset meanwhile.</param>
    public void InjureMore(int times, float speed, Action? onFinish = null)
    {
        image.Tint = red;
        var height = root.Y + (mDirection == BattleDirection.Owner ? -5 : 5);
        for (var i = 1; i <= 4; i++)
        {
            var side = i % 2 == 0 ? -1 : 1;
            Jolt(0.03f * i / speed, () => root.Position = new Vector2(side * (5 + Services.Random.NextSingle() * 5), height));
        }

        Jolt(0.135f / speed, () =>
        {
            root.Position = new Vector2(0, times < 1 ? mSaveYPosition : height);
            image.Tint = Colour.White;
            onFinish?.Invoke();
        });
    }

    public void Shake(float speed, Action? onFinish = null)
    {
        if (mIsShaking)
            return;
        mIsShaking = true;
        image.Tint = red;
        var place = root.Position;
        var back = place + new Vector2(0, mDirection == BattleDirection.Owner ? -10 : 10);
        Glide(root, 0.04f / speed, back, null, () => Glide(root, 0.03f / speed, back - new Vector2(5, 0), null, () => Glide(root, 0.06f / speed, back + new Vector2(5, 0), null, () =>
        {
            onFinish?.Invoke();
            root.Position = place;
            image.Tint = mSaveColor;
            mIsShaking = false;
        })));
    }

    /// <summary>Steps aside and leaves two pale pictures behind for a moment.</summary>
    public void Dodge(float speed, Action? onFinish = null)
    {
        var step = 0.03f / speed;
        var picture = image.Object;
        MakeGhost(1, step);
        MakeGhost(2, step);
        Glide(picture, step * 3, picture.Position with { X = 30 }, null, () => Glide(picture, 0.1f / speed, picture.Position with { X = 0 }, null, onFinish));
    }

    /// <summary>For a skip: back to its place, upright, with nothing left of what it was doing.</summary>
    public void ResetStatus()
    {
        mIsReset = true;
        mIsShaking = false;
        Object.Position = mSavePosition;
        Object.Scale = root.Scale = Vector2.One;
        Object.Turn = root.Turn = 0;
        mainAnimation.Stop();
        rootAnimation.Stop();
        Rest();
        ResetDepth();
        var (body, picture) = (Body, image.Object);
        foreach (var moved in new[] { Object, root, body, picture })
        {
            moved.Get<Move>()?.Destroy();
            moved.Get<Turn>()?.Destroy();
        }

        root.Position = new Vector2(0, mSaveYPosition);
        (body.Position, body.Turn) = (bodyPlace, 0);
        (picture.Position, picture.Turn) = (Vector2.Zero, 0);
        image.Tint = mSaveColor;
    }

    void Jolt(float delay, Action step) => After(delay, () =>
    {
        if (!mIsReset && !mIsDied)
            step();
    });

    /// <summary>Both arrive together, and are gone then, even if a skip has stopped the figure.</summary>
    void MakeGhost(int number, float step)
    {
        var picture = image.Object;
        var ghost = picture.CopyImage(Body);
        if (ghost.Get<Picture>() is { } shown)
        {
            shown.Alpha = 1 - 0.35f * number;
            shown.Depth = number + 2;
        }

        var move = Engine.Move.Begin(ghost, step * number, picture.Position with { X = 10 * number });
        move.Delay = step * (3 - number);
        move.Ended.AddOnce(ghost.Destroy);
    }
}
