namespace Sixfold.Engine;

/// <summary>What a routine waits for. A null in its place waits for the next tick.</summary>
public abstract class Wait
{
    /// <summary>Until the picture of this tick is drawn, or of the next one when it is drawn already.</summary>
    public static readonly Wait EndOfTick = new UntilEndOfTick();

    public static Wait Seconds(float seconds) => new ForSeconds(seconds);

    /// <summary>Asked once per tick.</summary>
    protected internal abstract bool IsOver(float elapsed);

    sealed class UntilEndOfTick : Wait
    {
        protected internal override bool IsOver(float elapsed) => true;
    }

    sealed class ForSeconds(float seconds) : Wait
    {
        float left = seconds;

        protected internal override bool IsOver(float elapsed) => (left -= elapsed) <= 1e-5f;
    }
}
