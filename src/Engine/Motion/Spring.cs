namespace Sixfold.Engine;

/// <summary>
/// Draws an object to a position, each tick by a share of the rest; the clip window of its panel stands still.
/// Starting another one replaces it and its handler.
/// </summary>
public sealed class Spring : Motion
{
    const float near = 0.01f;

    public Vector2 Target;
    public float Strength = 10;

    /// <summary>Called once, after the exact target was set; it may begin the next spring.</summary>
    public Action? Ended;

    protected internal override MotionOrder Order => MotionOrder.Spring;

    public static Spring Begin(SceneObject target, Vector2 position, float strength = 10, Action? ended = null)
    {
        var spring = target.GetOrAdd<Spring>();
        spring.Target = position;
        spring.Strength = strength;
        spring.Ended = ended;
        spring.Run();
        return spring;
    }

    public void Stop() => Halt();

    protected override void Advance(float elapsed)
    {
        var rest = Target - Object.Position;
        if (rest.Length() >= near)
        {
            Shift(rest * (1 - MathF.Exp(-Strength * elapsed)));
            return;
        }

        Shift(rest);
        Object.Position = Target;
        Halt();
        var handler = Ended;
        Ended = null;
        handler?.Invoke();
    }

    void Shift(Vector2 step)
    {
        if (Object.Get<Panel>() is { } panel)
            panel.Scroll(step);
        else
            Object.Position += step;
    }
}
