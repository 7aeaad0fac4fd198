/*
 * Draws one box with its price and sends a purchase to the owner through eventHandler, whether it
 * comes from the button or from the popup that previews the contents.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("AttributeGame/AttributeGameBoxItemRenderer")]
public sealed class AttributeGameBoxItemRenderer : Cell<XmlAttributeGameReward>
{
    [Child("Box")] Sprite mBox;
    [Child("Label")] Label mLabel;
    [Child("Btn")] Button mBuy;

    /// <summary>What the player has earned.</summary>
    internal int Points { get; set; }

    public void OnBuy() => eventHandler?.Invoke(AttributeGameEventType.ON_CLICK_ATTRIBUTE_BOX, Record);

    public void OnBox()
    {
        if (Record is { } box)
            RewardPreviewPopup.Show(AttributeGameController.Contents(box.reward), info: $"使用挑战点兑换{box.name}有几率获得", handler: _ => OnBuy(), btnStr: "兑换");
    }

    protected override void Show(XmlAttributeGameReward box)
    {
        mBox.Picture = $"box_{box.id}";
        // At a price of 50, a player with 50 points sees it lit, one with 49 dimmed.
        mBuy.IsDim = Points < box.exchang_num;
        mLabel.Text = $"{box.name}\n{CostText.Colour(!mBuy.IsDim)}鉴识点：{box.exchang_num}";
    }
}
