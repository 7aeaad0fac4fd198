namespace Sixfold.Engine;

/// <summary>Tweens the position.</summary>
public sealed class Move : Tween
{
    public Vector2 From;
    public Vector2 To;

    /// <summary>Starts from the present position, or from the one given, with the delay, easing and curve that were last set.</summary>
    public static Move Begin(SceneObject target, float time, Vector2 to, Vector2? from = null)
    {
        var move = On<Move>(target);
        move.From = from ?? target.Position;
        move.To = to;
        move.Time = time;
        move.Restart();
        return move;
    }

    protected override void Apply(float progress) => Object.Position = From + (To - From) * progress;
}
