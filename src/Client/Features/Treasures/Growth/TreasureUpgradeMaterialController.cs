/*
 * Shows what the next sublimation costs and lets the player choose the treasure to give up. A new
 * treasure clears the choice and redraws the costs; ShowCosts can also be called alone and then
 * keeps the choice. OnAdd opens the chooser, whose answer goes through OnConfirm to Choose, the
 * one place that changes the piece and tells eventHandler.
 */
using System.Collections;

namespace Sixfold;

/// <summary>What the next sublimation of a treasure costs, and the one that is given up for it.</summary>
[ForScripts]
public sealed class TreasureUpgradeMaterialController : DataView<TreasureValue>
{
    [Child("MaterialRender")] UIHeroReliveMaterialItemRenderer mMaterial;
    [Child("Cost")] Label mLblCost;
    [Child("UpgradeMaterial/Add")] Button mAdd;
    [Child("UpgradeMaterial/Item")] UIGoodsItemRenderer mItem;

    /// <summary>Hears "OnConfirmMaterial" with the treasure that was chosen, or none.</summary>
    public TypeEventHandler? eventHandler;

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    /// <summary>The one that is given up.</summary>
    public TreasureValue? MaterialItem => mItem.Data as TreasureValue;

    /// <summary>
    /// Owned against needed: 1 of 2 is not enough, and neither is a missing piece or a cost that
    /// isn't shown.
    /// </summary>
    public bool IsCanUpgrade => MaterialItem is not null && mMaterial.Data is ResourceNumValue cost && cost.num >= cost.info.num;

    protected override void OnStart()
    {
        mItem.eventHandler = (_, _) => OnAdd();
        // What belongs there stands below.
        mItem.HasNumber = mItem.GoodName.Object.Active = false;
        base.OnStart();
    }

    protected override void CommitData()
    {
        Choose(null);
        ShowCosts();
    }

    [NotForScripts]
    public void ShowCosts()
    {
        // Emptied first, because a kind of cost that no longer occurs would otherwise stay from
        // the last treasure.
        mMaterial.Data = null;
        mMaterial.Object.Active = false;
        mLblCost.Text = "";
        if (mData is null)
            return;
        foreach (var cost in Sublimation.Cost(mData, XmlModel.GetInstance()))
            if (cost.bid == ResourceType.ResourceBid)
                mLblCost.Text = $"{{{XmlModel.Get<XmlResourceBaseCell>(cost.id)?.head_icon}}} {CostText.Price(cost)}";
            else
                ShowThing(cost);
        // The text names its icon in braces, so the sprites are refreshed after it is written.
        mLblCost.Object.Get<UIAddSpriteAtLabel>()?.Refresh();
    }

    void ShowThing(ResourceValue cost)
    {
        mMaterial.Object.Active = true;
        mMaterial.Data = new ResourceNumValue
        {
            info = cost,
            num = cost.bid == ResourceType.TreasureBid ? Player.GetBackupTreasuresByID(cost.id, 0).Count : Player.Owned(cost) ?? 0,
        };
    }

    public void OnAdd()
    {
        if (mData is { } treasure)
            StrengthenMaterialPopup.Show(treasure, MaterialItem is { } chosen ? new[] { chosen } : [], OnConfirm, true, true, false);
    }

    void OnConfirm(object? chosen)
    {
        // The answer may come when the view is already destroyed. No list, or an empty one, takes
        // the piece out.
        if (!IsDestroyed)
            Choose((chosen as IList ?? Array.Empty<object>()).OfType<TreasureValue>().FirstOrDefault());
    }

    void Choose(TreasureValue? treasure)
    {
        mItem.Data = treasure;
        mItem.Object.Active = treasure is not null;
        mAdd.Object.Active = treasure is null;
        // Raised last, since the listener reads MaterialItem, which comes from mItem.Data.
        eventHandler?.Invoke("OnConfirmMaterial", treasure);
    }
}
