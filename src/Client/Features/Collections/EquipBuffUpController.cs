/*
 * Shows an entry at its present and its next level with the price between them, and asks for the
 * raise. Show opens the popup, and OnClickYes sends the request to the model that keeps this kind
 * of entry. The models answer through observers: a success plays the effect and draws the next
 * pair of levels, a refusal frees the button. At the top level the popup stays until the effect is
 * over.
 */
namespace Sixfold;

/// <summary>Raises an entry of a collection: what it gives now and next, and what that costs.</summary>
[ForScripts]
[OnTemplate("EquipBuff/EquipBuffUp")]
public sealed class EquipBuffUpController : SinglePopup<EquipBuffUpController>
{
    [Child("Card/Now")] EquipBuffUpItemRenderer mNow;
    [Child("Card/Next")] EquipBuffUpItemRenderer mNext;
    [Child("Card/Effect")] UIAnimation mEffect;
    [Child("Costs")] Grid mCosts;
    [Child("BtnYes")] Button mYes;

    readonly EquipBuffModel mModel = ModelManager.GetModel<EquipBuffModel>();
    readonly DressModel mDresses = ModelManager.GetModel<DressModel>();
    CollectionEntry mEntry;

    /// <param name="record">One of the player's collections; its type says which.</param>
    public static void Show(object record)
    {
        if (CollectionEntry.Of(record) is not { } entry || OpenOne() is not { } popup)
            return;
        // CommitData and ShowCosts read the entry, so it is set before the popup is told to draw.
        popup.mEntry = entry;
        popup.InvalidNow();
    }

    public void OnClickYes()
    {
        // Checked before the button is locked, so that a lack of silver leaves it usable.
        if (!CollectionCost.HasSilver(mEntry.NextPrice))
            return;
        // Locked while the answer is out, so that a second touch does not send the request twice.
        mYes.Usable = false;
        var request = new ASObject { ["itemid"] = mEntry.Id };
        if (mEntry.Kind == ResourceType.EquipBid)
            mModel.DoGetUpItemRequest(request);
        else if (mEntry.Kind == ResourceType.TreasureBid)
            mModel.DoGetUpItemTreasrueRequest(request);
        else
            mDresses.DoGetUpItemRequest(request);
    }

    public void OnClickNo() => Close();

    void ShowCosts() => CollectionCost.Show(mCosts, mYes, mEntry.NextPrice);

    protected override void OnStart()
    {
        mEffect.onFinished = OnEffectOver;
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => ShowCosts());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_DIRECT, _ => ShowCosts());
        // GROWN comes after the new level is stored; EquipBuffModel.RAISED comes before it and
        // would be too early to draw from.
        this.Observe(mModel, EquipBuffModel.GROWN, _ => OnGrown());
        this.Observe(mModel, EquipBuffModel.NOT_RAISED, _ => mYes.Usable = true);
        this.Observe(mDresses, DressModel.RAISED, _ => OnGrown());
        this.Observe(mDresses, DressModel.NOT_RAISED, _ => mYes.Usable = true);
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => OnAnswerLost());
        base.OnStart();
    }

    protected override void CommitData()
    {
        mNow.Data = new CollectionLevel(mEntry, mEntry.Level);
        // An entry at level 3 shows 3 beside 4. OnGrown does not come here at the top, where there
        // is no next level.
        mNext.Data = new CollectionLevel(mEntry, mEntry.Level + 1);
        ShowCosts();
        if (mEntry.IsOwned)
            mYes.Offer("升级");
        else
            mYes.Refuse("尚未收集");
    }

    /// <summary>Who lacks silver may be led to another screen.</summary>
    [Hears]
    static void OnModule(ModuleEntered module) => Hide();

    /// <summary>It may have risen without a word.</summary>
    void OnAnswerLost()
    {
        if (mEntry.Level >= mEntry.Top)
            Close();
        else
            CommitData();
    }

    void OnGrown()
    {
        LabelAlert.Show("升级成功");
        mEffect.ShowAnew();
        if (mEntry.Level < mEntry.Top)
            CommitData();
    }

    /// <summary>The last level is celebrated like all others before it closes.</summary>
    void OnEffectOver()
    {
        mEffect.Object.Active = false;
        if (mEntry.Level < mEntry.Top)
            return;
        LabelAlert.Show(mEntry.Kind == ResourceType.DressBid ? "该皮肤已升至满级" : "升级成功，该装备已升至满级");
        Close();
    }
}
