namespace Sixfold;

/// <summary>A figure in a fight that is hit hard: it reels back, red, and comes to itself again.</summary>
[ForScripts]
public sealed class UIBattleGuideHeroBody : Component
{
    const float lean = 35;

    static readonly Vector2 thrown = new(0, 150);
    static readonly Vector2 landed = new(0, 50);

    public void Action()
    {
        Show(lean, Colour.White with { G = 0, B = 0 });
        foreach (var figure in Object.GetBelow<Picture>())
            figure.Object.Get<GuideShaker>()?.Shake(0, 1);
        Move.Begin(Object, 1, thrown).Ended.AddOnce(() => Move.Begin(Object, 0.2f, landed).Ended.AddOnce(() => Show(0, Colour.White)));
    }

    void Show(float turn, Colour tint)
    {
        foreach (var figure in Object.GetBelow<Picture>())
        {
            figure.Object.Turn = turn;
            figure.Tint = tint;
        }
    }
}
