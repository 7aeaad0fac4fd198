namespace Sixfold;

/// <summary>A button that swells as long as something waits for it.</summary>
static class BeatingButton
{
    const float time = 0.6f;
    const float largest = 1.2f;

    public static void Beat(this Button button, bool isOn)
    {
        var beat = Grow.Begin(button.Object, isOn ? time : 0, new Vector2(isOn ? largest : 1), Vector2.One);
        (beat.Repeat, beat.Rate) = (isOn ? Repeat.PingPong : Repeat.Once, 30);
    }
}
