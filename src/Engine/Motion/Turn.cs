/*
 * Leads an object's turn in a straight line between two plain numbers: from 0 to 720, an eased
 * progress of 0.25 gives 180.
 */
namespace Sixfold.Engine;

/// <summary>Tweens the turn in plain degrees, so 720 is two turns.</summary>
public sealed class Turn : Tween
{
    public float From;
    public float To;

    public static Turn Begin(SceneObject target, float time, float to, float? from = null)
    {
        var turn = On<Turn>(target);
        turn.From = from ?? target.Turn;
        turn.To = to;
        // Set before Restart, which shows the end value at once when time and delay are both 0.
        turn.Time = time;
        turn.Restart();
        return turn;
    }

    protected override void Apply(float progress) => Object.Turn = From + (To - From) * progress;
}
