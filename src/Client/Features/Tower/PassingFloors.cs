namespace Sixfold;

/// <summary>The tower as one picture above the other, as high as it is; the storeys pass by while somebody climbs.</summary>
public sealed class PassingFloors : Component
{
    public const float Time = 1.3f;

    [Child("Background")] Picture present;
    [Child("BackgroundTween")] Picture next;

    int direction;
    float passed;

    /// <param name="to">1 up, −1 down.</param>
    public void Pass(int to)
    {
        (direction, passed) = (to, 0);
        Enabled = true;
    }

    protected override void OnStart() => Enabled = direction != 0;

    protected override void OnFrame(float elapsed)
    {
        passed = Math.Min(passed + elapsed / Time, 1);
        Enabled = passed < 1;
        // A whole picture further it looks as before.
        var height = Enabled ? Easing.InOut.At(passed) * direction : 0;
        present.Region = next.Region = new Area(new Vector2(0.5f, 0.5f + height), Vector2.One);
    }
}
