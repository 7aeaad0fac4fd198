namespace Sixfold;

/// <summary>What the model raises, and what the parts of the screen tell each other.</summary>
[ForScripts]
public static class BoxActivityEventType
{
    /// <summary>With the <see cref="BoxActivityVO"/>.</summary>
    public const string GET_BOXKEYLIST_RESULT = "GetBoxKeyListResult";
    public const string BUY_BOX_RESULT = "BuyBoxResult";
    public const string BUY_BOX_RESULT_FALSE = "BuyBoxResultFalse";

    /// <summary>With what was in the boxes.</summary>
    public const string USE_BOX_RESULT = "UseBoxResult";

    /// <summary>A box was touched. With its <see cref="BoxActivityItemValue"/>.</summary>
    public const string CLICK_BOX = "ClickBox";

    /// <summary>Boxes, keys and openings are wanted. With the fields of the request.</summary>
    public const string BUY_BOX = "BuyBox";
    public const string BUY_BOX_TEN = "BuyBoxTen";
    public const string BUY_KEY = "BuyKey";
    public const string USE_BOX = "UseBox";

    /// <summary>The player has seen what was in the boxes.</summary>
    public const string CLOSE_POPUP = "ClosePopup";
}
