/*
 * Turns one AttributeRouteVO and its table row into a picture, an effect, flames and a label. The
 * state comes from type, flag and next as the map canvas filled them in, and a click hands the
 * whole record back through eventHandler.
 */
namespace Sixfold;

/// <summary>A place of the map: a fight, a box or an altar with a flame for each blessing that is left.</summary>
[ForScripts]
[OnTemplate("AttributeGame/AtrributeGameItemRenderer")]
public sealed class AttributeGameItemRenderer : Cell<AttributeRouteVO>
{
    /// <summary>The kind of fight that ends the way.</summary>
    const string last = "106";

    /// <summary>
    /// Indexed by level_style, which starts at 1, so the first entry is only there to fill index 0.
    /// </summary>
    static readonly string[] kinds = ["", "battle_", "treasure_", "nature_"];

    [Child("Effect")] SceneObject mEffect;
    [Child("Sprite")] Sprite mSprite;
    [Child("Sprite")] FrameAnimation mMotion;
    [Child("Fires")] Grid mFires;
    [Child("Label")] Label mLabel;

    protected override void OnClick() => eventHandler?.Invoke(AttributeGameEventType.ON_CLICK_ATTRIBUTE_ITEM, Record);

    protected override void Show(AttributeRouteVO node)
    {
        if (XmlModel.Get<XmlAttributegameRoute>(node.id) is not { } row)
            return;
        // Type 0 is tested first, so a finished place shows "win" even while its flag is set. An
        // open fight of kind 106 ends up as "battle_normal_1".
        var state = node.type == 0 ? "win" : node.flag > 0 ? "normal" : "disabled";
        ShowPicture(kinds[row.level_style] + state + (row.level_style_01 == last ? "_1" : ""), isMoving: row.level_style == XmlAttributegameRoute.Box && node.type != 0);
        // An altar that was visited has next 0 and loses the effect, though it may keep flames for
        // what is left.
        mEffect.Active = node.flag > 0 && node.type != 0 && node.next != 0;
        var flames = row.level_style == XmlAttributegameRoute.Altar && node.flag > 0 ? node.type : 0;
        foreach (var (index, fire) in mFires.Object.Children.Index())
            fire.Active = index < flames;
        mFires.Place();
        mLabel.Text = row.level_style == XmlAttributegameRoute.Battle && int.TryParse(row.level_style_01, out var level) ? $"[00ff00]{XmlModel.Get<XmlAttributeGameLevel>(level)?.level_num}鉴识点" : "";
        mLabel.Object.Active = mLabel.Text.Length > 0;
    }

    /// <summary>What is still in a box wants out.</summary>
    void ShowPicture(string picture, bool isMoving)
    {
        // For "treasure_normal" the still frame is "treasure_normal_01" and the animation's prefix
        // "treasure_normal_".
        mSprite.Picture = isMoving ? picture + "_01" : picture;
        mSprite.UseNaturalSize();
        mMotion.Enabled = isMoving;
        if (isMoving)
            mMotion.Prefix = picture + "_";
    }
}
