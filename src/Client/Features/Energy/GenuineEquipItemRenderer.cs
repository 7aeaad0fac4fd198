/*
 * Draws one orb either as an owned one, with its wearer and buttons for growing and refining, or
 * as an offer with its price in pieces. The orb's shop field decides which. The table row found in
 * Show is kept in mRow for the later touches, which open GenuineStrengController or ask
 * GenuineModel for the exchange.
 */
namespace Sixfold;

/// <summary>A row about an orb: what it gives and who wears it, or what it costs.</summary>
[ForScripts]
[OnTemplate("Genuine/GenuineEquipItemRenderer")]
public sealed class GenuineEquipItemRenderer : Cell<GenuineValue>
{
    [Child("Genuine")] GenuineItemRenderer mItemRender;
    [Child("Name")] Label mName;
    [Child("Attribute/Base")] Label mAttribute;
    [Child("Quality/Label")] Label mQuality;
    [Child("Qualification/Sprite")] Sprite mQualification;
    [Child("SetupTips")] WearerLabel mWearer;
    [Child("ButtonStrengthen")] Button mButtonStrengthen;
    [Child("ButtonSuccint")] Button mButtonSuccint;
    [Child("ButtonRefine")] Button mButtonRefine;
    [Child("PrestigeLabel/prestigeNum")] Label mLblPrestigeNum;

    XmlZhenqi? mRow;

    protected override void OnStart()
    {
        // The nested item would show its own name label beside the one this row writes.
        mItemRender.lblName.Object.Active = false;
        base.OnStart();
    }

    protected override void Show(GenuineValue orb)
    {
        // An item without a table row leaves the cell as it was.
        if ((mRow = XmlModel.Get<XmlZhenqi>(orb.item_id)) is not { } row)
            return;
        mName.WriteName(row.name, row.quality);
        mQuality.Text = $"{row.quality}";
        mQualification.Picture = $"qualification_{row.qualifications}";
        mQualification.UseNaturalSize();
        mAttribute.Text = row.minor_display + OrbLook.GainOf(row, orb.level);
        var isOffer = orb.shop == 1;
        mButtonRefine.Object.Active = isOffer;
        // Dimmed while the player has fewer pieces than the price: 40 pieces against a cost of 50
        // dims it, 50 does not.
        mButtonRefine.IsDim = ModelManager.GetModel<GenuineModel>().Piece < row.exchange_cost;
        mLblPrestigeNum.Text = isOffer ? $"需要: {row.exchange_cost}" : "";
        // Both buttons need an owned orb whose back is not 1 and which is not food.
        mButtonStrengthen.Object.Active = mButtonSuccint.Object.Active = !isOffer && orb.back != 1 && row.minor_type != OrbLook.Food;
        mWearer.Show(orb.hpos);
        // Cleared on the shared orb before the nested item gets it, so a value set by another
        // screen does not affect the drawing.
        orb.item_type = 0;
        mItemRender.Data = orb;
    }

    public void OnClickStreng()
    {
        if (Record is not { } orb)
            return;
        // Level 9 of a limit of 10 opens the screen; at level 10 the player is told that it is the
        // highest.
        if (orb.level < mRow?.level_limit)
            GenuineStrengController.Show(orb, null, 1);
        else
            LabelAlert.Show("该真气等级已经最高");
    }

    public void OnClickSuccint()
    {
        if (Record is not { } orb)
            return;
        // A quality_up of 0 means that there is nothing to advance to, and a message says so.
        if (mRow?.quality_up > 0)
            GenuineStrengController.Show(orb, null, 2);
        else
            LabelAlert.Show("该真气无法进阶");
    }

    /// <summary>Whether the pieces are enough says the server.</summary>
    public void OnClickSuc()
    {
        if (Record is { } orb)
            ModelManager.GetModel<GenuineModel>().DoChangeEnergyRequest(new ASObject { ["item_id"] = orb.item_id });
    }
}
