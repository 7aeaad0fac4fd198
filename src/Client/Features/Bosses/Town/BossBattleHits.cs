namespace Sixfold;

/// <summary>Lets the blows of others float over the boss.</summary>
public sealed class BossBattleHits : Component
{
    const int depth = 56;
    const float time = 0.5f;

    public void Add(string name, long damage, float delay) => StartRoutine(Float(Label.LiteralLine(name), damage, delay));

    IEnumerator<Wait?> Float(string name, long damage, float delay)
    {
        yield return Wait.Seconds(delay);
        // Those of a whole fight would burst out at its end.
        if (!Object.IsShown)
            yield break;
        var (x, y) = (Services.Random.Next(-200, 200), Services.Random.Next(-100, 300));
        FloatText.show(StringHelper.Short(damage), 60, "[ff0000]", x, y, x, y + 100, time, depth, IsCorss: true, FloatText.SCALE, Object);
        FloatText.show(name, 30, "[ffffff]", x, y - 60, x, y + 23, time, depth, IsCorss: true, FloatText.SCALE, Object);
    }
}
