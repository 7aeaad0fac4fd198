namespace Sixfold;

/// <summary>What all rows about equipment begin with: the thing in its frame, its name, and where it is worn.</summary>
public abstract class EquipRowRenderer : UIItemRenderer
{
    [Child("Item/Color")] protected Sprite mColor;
    [Child("Item/Border")] protected Sprite mBorder;
    [Child("Item/Icon")] protected Sprite mIcon;
    [Child("Name")] protected Label mName;

    protected void Paint(object thing) => GoodsLook.Of(thing)?.Paint(mColor, mBorder, mIcon, mName);

    /// <summary>Hidden for what nobody wears, empty when the wearer is unknown.</summary>
    private protected static void ShowWearer(Label tips, int hpos, string before)
    {
        tips.Object.Active = hpos > 0;
        tips.Text = ModelManager.GetModel<GlobalModel>().GetHeroByHPos(hpos) is { } hero ? before + hero.hero_name : "";
    }

    /// <summary>The kind of piece that fragments make, too.</summary>
    private protected static string TypePicture(XmlItemArm? row) => row is null ? "" : $"equiptype_{row.minor_type}";
}
