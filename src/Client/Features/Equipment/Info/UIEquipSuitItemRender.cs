/*
 * Draws one piece of a suit through GoodsLook and tints it by HighLight. A piece GoodsLook doesn't
 * know keeps the cell's former look.
 */
namespace Sixfold;

/// <summary>One of the pieces of a suit, grey when it isn't worn.</summary>
[ForScripts]
public sealed class UIEquipSuitItemRender : Cell<EquipValue>
{
    static readonly Colour unworn = Colour.From(0.5f, 0.5f, 0.5f);

    [Child("Color")] Sprite mColor;
    [Child("Border")] Sprite mBorder;
    [Child("Icon")] Sprite mIcon;
    [Child("Name")] Label mName;
    [Child("Effect")] SceneObject mEffect;

    public bool HighLight
    {
        set
        {
            // Picture, border and colour are tinted together, the name is not. The effect goes off
            // for either value.
            mIcon.Tint = mBorder.Tint = mColor.Tint = value ? ColorConfig.White : unworn;
            mEffect.Active = false;
        }
    }

    protected override void Show(EquipValue piece) => GoodsLook.Of(piece)?.Paint(mColor, mBorder, mIcon, mName);
}
