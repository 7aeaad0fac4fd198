namespace Sixfold;

/// <summary>Arrows between what was and what has become of it: one after the other lights up.</summary>
public sealed class RunningArrows : Component
{
    /// <summary>Seconds from one to the next.</summary>
    public float step = 0.1f;

    [Children] Sprite[] arrows = [];

    int index;

    protected override void OnShown() => Light();

    void Light()
    {
        var lit = index++ % arrows.Length;
        for (var i = 0; i < arrows.Length; i++)
            arrows[i].Picture = i == lit ? "arrow_0" : "arrow_1";
        UIDelayCall.Begin(Object, step, Light);
    }
}
