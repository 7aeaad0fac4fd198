namespace Sixfold;

/// <summary>What all rows about equipment begin with: the thing in its frame, and its name.</summary>
public abstract class EquipRowRenderer<T> : Cell<T>
{
    [Child("Item/Color")] protected Sprite mColor;
    [Child("Item/Border")] protected Sprite mBorder;
    [Child("Item/Icon")] protected Sprite mIcon;
    [Child("Name")] protected Label mName;

    protected void Paint(object thing) => GoodsLook.Of(thing)?.Paint(mColor, mBorder, mIcon, mName);

    /// <summary>The kind of piece that fragments make, too.</summary>
    private protected static string TypePicture(XmlItemArm? row) => row is null ? "" : $"equiptype_{row.minor_type}";
}
