namespace Sixfold;

public partial class UIBattleHalfBodyRender
{
    const float radius = 100;

    int Way => mDirection == BattleDirection.Owner ? 1 : -1;

    /// <summary>Turns the body about a point below the middle of the picture.</summary>
    /// <param name="duration">Seconds.</param>
    /// <param name="offset">How far below.</param>
    /// <param name="angle">Degrees.</param>
    /// <param name="invert">Stands upright for as long again before it takes its old place.</param>
    /// <param name="onFinish">When the turn is over.</param>
    public void Rotation(float duration, float offset, float angle, bool invert, Action? onFinish)
    {
        var body = Body;
        body.Y = bodyPlace.Y - offset;
        image.Object.Y = offset;
        Engine.Turn.Begin(body, duration, angle, from: 0).Ended.AddOnce(() =>
        {
            if (invert)
                Engine.Turn.Begin(body, duration, 0, from: 0).Ended.AddOnce(Straighten);
            else
                Straighten();
            body.Turn = 0;
            onFinish?.Invoke();
        });

        void Straighten()
        {
            body.Y = bodyPlace.Y;
            image.Object.Y = 0;
        }
    }

    /// <summary>Leaps and turns once.</summary>
    public void LongAttack1(float speed, Action? onFinish = null)
    {
        Rotation(0.5f / speed, 0, 360 * Way, false, onFinish);
        var (body, half) = (Body, 0.25f / speed);
        var up = Engine.Move.Begin(body, half, body.Position with { Y = bodyPlace.Y + 100 });
        up.Ease = Easing.Out;
        up.Ended.AddOnce(() => Engine.Move.Begin(body, half, body.Position with { Y = bodyPlace.Y }).Ease = Easing.In);
    }

    /// <summary>Bends to one side and straightens.</summary>
    public void LongAttack2(float speed, Action? onFinish = null) => Rotation(0.5f / speed, 90, 50 * Way, true, onFinish);

    /// <summary>Swings round half a circle, towards its own side.</summary>
    public void LongAttack3(float speed, Action? onFinish = null)
    {
        var angle = mDirection == BattleDirection.Owner ? 0.5f * MathF.PI : 1.5f * MathF.PI;
        var (end, centre) = (angle + MathF.PI, Object.Position - new Vector2(0, radius * Way));
        UpdateManager.GetInstance().AddUpdateHandler(Swing);

        void Swing(float elapsed)
        {
            var isOver = IsDestroyed || mIsReset || mIsDied;
            if (!isOver)
            {
                angle = Math.Min(end, angle + 7 * elapsed * speed);
                Object.Position = centre + radius * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
            }

            if (!isOver && angle < end)
                return;
            UpdateManager.GetInstance().RemoveUpdateHandler(Swing);
            if (!isOver)
                onFinish?.Invoke();
        }
    }
}
