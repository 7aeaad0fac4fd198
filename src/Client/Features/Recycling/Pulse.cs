namespace Sixfold;

/// <summary>A button that swells as long as something waits for it.</summary>
static class Pulse
{
    const float time = 0.6f;
    const float largest = 1.2f;

    public static void Beat(this Button button, bool isOn)
    {
        if (isOn)
            Grow.Begin(button.Object, time, new Vector2(largest), Vector2.One).Repeat = Repeat.PingPong;
        else
            Grow.Begin(button.Object, 0, Vector2.One);
    }
}
