namespace Sixfold;

/// <summary>One reel of the god's machine: a strip of digits behind a window.</summary>
[ForScripts]
[OnTemplate("Wishing/WishingGoldCellItemRenderer")]
public sealed class UIWishingGoldCellItemRenderer : Cell<WishingItemRendererValue>
{
    public const float RollTime = 1;

    [Child("Strip")] SceneObject mStrip;
    [Children("Strip")] Sprite[] mNumbers = [];

    /// <summary>1 for digits in the other colour.</summary>
    [NotForScripts]
    public int Type { get; set; }

    /// <summary>At rest the window shows the first of the strip, after a roll the last.</summary>
    protected override void Show(WishingItemRendererValue value)
    {
        foreach (var number in mNumbers)
            Write(number, value.gold == WishingItemRendererValue.None ? value.gold : $"{Random.Shared.Next(10)}");
        Write(mNumbers[0], value.isOld ? value.gold : WishingItemRendererValue.None);
        Write(mNumbers[^1], value.gold);
        mStrip.Get<Move>()?.Stop();
        mStrip.Position = Vector2.Zero;
    }

    public void Roll() => Move.Begin(mStrip, RollTime, -mNumbers[^1].Object.Position).Ease = Easing.InOut;

    void Write(Sprite number, string gold) => number.Picture = string.Concat(Enumerable.Repeat(gold, Type + 1));
}
