/*
 * Lets the player bring a tactic to the centre of a list and put it to use or raise its level,
 * with scrolls or for gold. The centred body sets Data, and the actions then read that tactic
 * through Shown. A tap on a stack of scrolls only moves the selected mark; confirming opens a
 * popup for the count, whose answer comes back through OnUse and goes to the model. Results arrive
 * as model events, which OnStart subscribes to before it fills the two lists.
 */
namespace Sixfold;

/// <summary>Where tactics learn, all together: from scrolls or for gold.</summary>
[ForScripts]
[OnTemplate("Tactics/TacticsModule", "Strengthen")]
public sealed partial class TacticsStrengthenController : UIScriptBehaviour
{
    [Child("Top/Attribute/Name")] Label mName;
    [Child("Top/Attribute/Type")] Label mType;
    [Child("Top/Attribute/Level")] Label mLevel;
    [Child("Top/Attribute/ScrollView")] ScrollView mAttributeScroll;
    [Child("Top/Attribute/ScrollView/Label")] Label mAttribute;
    [Child("Top/Body/Active")] Button mActive;
    [Child("Top/Body/ActiveIcon")] SceneObject mActiveIcon;
    [Child("Top/Body/ScrollView/Content")] UIListContent mBodies;
    [Child("Top/Body/ScrollView/Content")] CentreOnChild mCentre;
    [Child("Top/Body/Pos")] SceneObject mEffectPlace;
    [Child("Center")] SceneObject mCenter;
    [Child("Bottom/Background/Sprite/Label")] Label mTitle;
    [Child("Bottom/Experience/Level/Label")] Label mSharedLevel;
    [Child("Bottom/Experience/ProgressBar")] Bar mBar;
    [Child("Bottom/Experience/ProgressBar/Label")] Label mBarLabel;
    [Child("Bottom/Fragment")] SceneObject mFragment;
    [Child("Bottom/Fragment/ScrollView/Layout")] UIListLayoutHorizontal mLayout;
    [Child("Bottom/Fragment/Confirm")] Button mConfirm;
    [Child("Bottom/Fragment/GoldStrengthen")] Button mGold;
    [Child("Bottom/Fragment/GoldStrengthen/Price")] Label mPrice;
    [Child("Bottom/Fragment/GoldToggle")] Toggle mGoldToggle;
    [Child("Bottom/Fragment/Label")] Label mHint;
    [Child("Bottom/Next")] SceneObject mNext;
    [Child("Bottom/Nothing")] SceneObject mNothing;
    [Child("Bottom/Nothing/GoldStrengthen")] SceneObject mOnlyGold;
    [Child("Bottom/Nothing/GoldStrengthen/Price")] Label mOnlyPrice;

    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    readonly TacticsModel mModel = ModelManager.GetModel<TacticsModel>();
    /// <summary>
    /// ShowBodies assigns this on each call. MoveToLast uses a position in it as the position in
    /// mBodies, so both must keep the same order.
    /// </summary>
    List<TacticsValue> mTactics = [];
    ListCollection mTacFragments = new();
    UITacticsAttributePopup? mAttributePopup;
    UITacticsUseFragmentPopup? mUsePopup;
    /// <summary>
    /// True until the first body is centred. That first pick comes from the list settling and not
    /// from a choice, so it is answered with a jump to the tactic in use.
    /// </summary>
    bool mIsFirst = true;

    /// <summary>
    /// Null while nothing, or something other than a tactic, is in Data. The actions check it and
    /// then send nothing.
    /// </summary>
    TacticsValue? Shown => mData as TacticsValue;

    protected override void OnStart()
    {
        mGoldToggle.Changed.Add(OnClickGoldToggle);
        mLayout.EventHandler = OnClickMaterial;
        mCentre.Picked.Add(OnCenterBody);
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_TACTICS_FRAGMENT, OnUpdateFragment);
        this.Observe(mModel, TacticsEventType.ACTIVE_SUCCEED, OnActiveSucceed);
        this.Observe(mModel, TacticsEventType.STRENGTHEN_SUCCEED, OnStrengthenSucceed);
        this.Observe(mModel, TacticsEventType.COMPOSE_SUCCEED, OnComposeSucceed);
        this.Observe(mGlobalModel, GlobalEventType.ANSWER_LOST, _ => ShowStored());
        ShowMaterials();
        ShowBodies();
        base.OnStart();
    }

    /// <summary>The tab opens on the tactic in use.</summary>
    public void ScrollToActive()
    {
        // Before the first pick there is nothing to do here, as OnCenterBody makes the same jump
        // itself.
        if (!mIsFirst)
            MoveToLast();
    }

    public void MoveToLast()
    {
        // Read afresh before the search, so that the index below fits the present list.
        ShowBodies();
        if (mTactics.Count == 0)
            return;
        // FindIndex gives -1 when no tactic is in use, and Max turns that into the first one. With
        // is_on of 0, 0, 1 the index is 2; with 0, 0, 0 it is 0.
        var index = Math.Max(mTactics.FindIndex(static tactics => tactics.is_on == 1), 0);
        // Set directly, so that the details don't depend on the move below raising a pick.
        Data = mTactics[index];
        mBodies.MoveTo(index);
    }

    /// <summary>
    /// Runs after an answer was lost. The model has to be cleared first, because both lists are
    /// then read from it again.
    /// </summary>
    void ShowStored()
    {
        mModel.Clear();
        ShowMaterials();
        ShowBodies();
        InvalidNow();
    }

    void ShowBodies()
    {
        mTactics = mModel.GetAllCombineTactics();
        // Only the counts are compared: four tactics shown and four read keep the provider, a
        // fifth replaces it. Without a provider the left side is null, which differs even from 0,
        // so the first call sets one.
        if (mBodies.DataProvider?.Count != mTactics.Count)
            mBodies.DataProvider = new ListCollection(mTactics);
    }

    /// <summary>
    /// The field and the layout get the same collection. Select relies on that: UpdateItem on the
    /// field has to reach the cells on the screen.
    /// </summary>
    void ShowMaterials() => mLayout.DataProvider = mTacFragments = mModel.GetAllFragments();

    /// <summary>
    /// The first pick jumps to the tactic in use. A later pick without a tactic behind it sets the
    /// flag again, so that the next pick makes that jump once more. Otherwise the centred tactic
    /// becomes Data.
    /// </summary>
    void OnCenterBody(SceneObject go)
    {
        var centred = go.Get<UITacticsBodyRender>()?.Data;
        if (mIsFirst)
        {
            // Cleared before the move, because the move can centre a body and so lead back here;
            // with the flag still set, it would start another jump.
            mIsFirst = false;
            MoveToLast();
        }
        else if (centred is null)
            mIsFirst = true;
        else
            Data = centred;
    }

    public void OnOpenAttribute()
    {
        // Made at the first opening and used again afterwards. If the template can't be loaded the
        // field stays null, the lines below do nothing, and the next opening tries again.
        mAttributePopup ??= AssetManager.Instace.LoadAtModule("TacticsAttributePopup", ModuleName.Tactics)?.Make(mCenter).Get<UITacticsAttributePopup>();
        mAttributePopup?.Object.Active = true;
        mAttributePopup?.Data = mData;
    }

    public void OnClickActive()
    {
        AudioManager.GetInstance().PlaySound("start_fight");
        if (Shown is { } tactics)
            mModel.DoActive(tactics.tid);
    }

    /// <summary>
    /// Only marks the stack; nothing is spent before the count has been confirmed.
    /// </summary>
    void OnClickMaterial(string type, object? data)
    {
        if (data is TacticsFragmentValue scrolls)
            Select(scrolls);
    }

    void Select(TacticsFragmentValue scrolls)
    {
        var selected = mModel.GetSelectFragment();
        // A second tap on the marked stack changes nothing, so it can't be unmarked this way.
        if (selected == scrolls)
            return;
        // The old mark goes before the new one is set, so that two stacks aren't marked at once.
        // Before the first choice there is no old one.
        selected?.selected = false;
        scrolls.selected = true;
        // Both cells must be updated, since each draws its frame from the selected flag of its own
        // value.
        mTacFragments.UpdateItem(selected);
        mTacFragments.UpdateItem(scrolls);
    }

    /// <summary>Asks how many of the stack: those that are too many would be lost.</summary>
    public void OnClickConfirmStrengthen()
    {
        if (mModel.GetSelectFragment() is not { } scrolls)
        {
            LabelAlert.Show("请选择一个阵法碎片!");
            return;
        }

        AudioManager.GetInstance().PlaySound("cupplay_open");
        if (mUsePopup == null)
        {
            mUsePopup = AssetManager.Instace.LoadAtModule("TacticsUseFragmentPopup", ModuleName.Tactics)?.Make(mCenter).Get<UITacticsUseFragmentPopup>();
            // Attached only when the popup is made; doing it at each opening would be needless, as
            // the popup is kept.
            mUsePopup?.onTrigger = OnUse;
        }

        mUsePopup?.Object.Active = true;
        // Need comes before Data because the popup takes the smaller of the stack and Need as its
        // limit: 40 scrolls and a need of 12 offer 12. Without a shown tactic or a table row Need
        // is 999.
        mUsePopup?.Need = CalculateNeedFragment(scrolls);
        mUsePopup?.Data = scrolls;
    }

    /// <summary>
    /// The stack is taken from the popup and not from the present selection, so the count belongs
    /// to the scrolls it was asked for. The tactic is the one shown at the time of the answer.
    /// </summary>
    void OnUse(string type, object? count)
    {
        if (Shown is { } tactics && mUsePopup?.Data is TacticsFragmentValue scrolls && count is int num)
            mModel.DoStrengthenOnce(tactics.tid, scrolls.etid, num);
    }

    void OnClickGoldToggle(Toggle toggle) => Updatelevel();

    public void OnClickGoldStrengthen()
    {
        AudioManager.GetInstance().PlaySound("cupplay_open");
        Alert.Ask("是否花费元宝来强化阵法？", () =>
        {
            // Shown is read when the player agrees, not when the question opens. Zero for both
            // scroll and count marks the request that uses no scrolls.
            if (Shown is { } tactics)
                mModel.DoStrengthenOnce(tactics.tid, 0, 0);
        });
    }

    /// <summary>How many of such scrolls bring the shown tactic to its last level.</summary>
    public int CalculateNeedFragment(TacticsFragmentValue fragment) => Shown is { } tactics && XmlModel.Get<XmlFormationFragment>(fragment.item_id) is { } row
        ? TacticsHelper.CalculateNeedFragment(tactics, row) : 999;
}
