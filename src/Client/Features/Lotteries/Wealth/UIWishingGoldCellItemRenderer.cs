namespace Sixfold;

/// <summary>One reel of the god's machine: a strip of digits behind a window.</summary>
[ForScripts]
[OnTemplate("Wishing/WishingGoldCellItemRenderer")]
public sealed class UIWishingGoldCellItemRenderer : Component
{
    public const float RollTime = 1;

    const char none = '-';

    [Child("Strip")] SceneObject mStrip;
    [Children("Strip")] Sprite[] mNumbers = [];

    /// <summary>1 for digits in the other colour.</summary>
    [NotForScripts]
    public int Type { get; set; }

    /// <summary>The digit in the window.</summary>
    char mShown = none;

    public void Show(char digit)
    {
        mShown = digit;
        foreach (var number in mNumbers)
            Write(number, digit);
        mStrip.Get<Move>()?.Stop();
        mStrip.Position = Vector2.Zero;
    }

    /// <summary>The present digit leaves the window downwards, and others pass until the new one stands in it.</summary>
    public void Roll(char digit, float delay)
    {
        Write(mNumbers[0], mShown);
        foreach (var number in mNumbers.AsSpan(1))
            Write(number, (char)('0' + Random.Shared.Next(10)));
        Write(mNumbers[^1], digit);
        mShown = digit;
        var roll = Move.Begin(mStrip, RollTime, -mNumbers[^1].Object.Position, Vector2.Zero);
        (roll.Delay, roll.Ease) = (delay, Easing.InOut);
        roll.Restart();
    }

    void Write(Sprite number, char digit) => number.Picture = new string(digit, Type + 1);
}
