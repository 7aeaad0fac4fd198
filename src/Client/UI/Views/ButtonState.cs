namespace Sixfold;

/// <summary>What cannot be had looks the same everywhere: a grey button, on which a few words say why.</summary>
public static class ButtonState
{
    public const string Claimed = "已领取";
    public const string SoldOut = "已售罄";
    public const string TopReached = "已满级";
    public const string NotReached = "未达到";
    public const string NotBought = "未购买";
    public const string Over = "已结束";

    public static string OpensAt(int level) => $"{level}级开启";

    public static void Offer(this Button button, string text) => (button.Usable, button.Text) = (true, text);

    public static void Refuse(this Button button, string why) => (button.Usable, button.Text) = (false, why);

    /// <summary>For what grows, up to its last level.</summary>
    public static void OfferUntilTop(this Button button, string text, bool isTop)
    {
        if (isTop)
            button.Refuse(TopReached);
        else
            button.Offer(text);
    }

    /// <summary>What players want next is orange, all else blue. For buttons that change their turn.</summary>
    public static void ShowAsMain(this Button button, bool isMain)
    {
        var picture = button.Normal[..^1] + (isMain ? '5' : '6');
        (button.Normal, button.Hover, button.Pressed) = (picture, picture + "_hover", picture + "_pressed");
    }

    /// <param name="state">As servers tell it: 0 is not reached yet, 1 can be claimed, everything else has been.</param>
    public static void ShowClaim(this Button button, int state, string offer = "领取")
    {
        if (state == 1)
            button.Offer(offer);
        else
            button.Refuse(state == 0 ? NotReached : Claimed);
    }
}
