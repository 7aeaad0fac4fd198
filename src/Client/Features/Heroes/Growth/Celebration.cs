namespace Sixfold;

/// <summary>The motions with which popups tell of a success.</summary>
static class Celebration
{
    /// <summary>The card falls onto its place, and the title onto it.</summary>
    public static void Fall(SceneObject? card, SceneObject title)
    {
        if (card is not null)
        {
            Move.Begin(card, 0.25f, Vector2.Zero, new Vector2(0, 100)).Ease = Easing.In;
            Grow.Begin(card, 0.3f, new Vector2(0.8f), new Vector2(3)).Ease = Easing.In;
        }

        var fall = Grow.Begin(title, 0.3f, new Vector2(0.8f), new Vector2(3));
        fall.Ease = Easing.In;
        fall.Ended.AddOnce(() => Grow.Begin(title, 0.1f, Vector2.One).Ease = Easing.Out);
    }
}
