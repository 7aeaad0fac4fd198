namespace Sixfold;

public partial class UIGoodsItemRenderer
{
    /// <summary>Another cell below an object.</summary>
    public static UIGoodsItemRenderer Make(SceneObject parent) => AssetManager.Instace.LoadAtControls("GoodsItemRenderer")!.Make(parent).Get<UIGoodsItemRenderer>()!;

    /// <summary>For cells and their lists whose <c>eventHandler</c> has nothing else to do than to tell about what was tapped.</summary>
    public static void ShowTapped(string type, object? data)
    {
        if (type == ITEM_CLICK)
            ShowItem(data);
    }

    /// <summary>Opens the popup that tells about this kind of thing: features mark it with <see cref="TellsAboutAttribute"/>.</summary>
    public static void ShowItem(object? data)
    {
        // There is nothing more to tell about a title than what the cell says.
        if (data is ResourceValue { bid: ResourceType.ResourceBid, id: GoodsLook.RankTitle })
            return;
        if (data is DirectValue or TacticsFragmentValue or ResourceValue)
            DirectPopup.Show(data);
        else if (data is not null)
            TellsAboutAttribute.Tell(data);
    }
}
