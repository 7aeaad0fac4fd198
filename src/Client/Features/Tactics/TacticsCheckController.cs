/*
 * Shows the row of tactics through a few bodies that get other tactics as the row scrolls. OnStart
 * takes the sorted list from the model, makes the bodies and connects scrolling, centring and the
 * model's events. OnCenterBody makes the tactic in the middle the screen's Data, which the drawing
 * and the buttons work on. The buttons send requests; the answers come back as events that draw
 * again or scroll to the composed tactic. An index in mTactics is also a place in the row, so
 * OnInitBody and MoveToBody must use the same list.
 */
namespace Sixfold;

/// <summary>Browses all tactics in an endless row; composes the next one and puts a composed one to use.</summary>
[ForScripts]
[OnTemplate("Tactics/TacticsModule", "Check")]
public sealed partial class TacticsCheckController : UIScriptBehaviour
{
    /// <summary>
    /// Bodies made for the row, however many tactics there are; OnInitBody gives them other data as
    /// they move.
    /// </summary>
    const int bodies = 3;

    [Child("Top/ActiveIcon")] SceneObject mActiveIcon;
    [Child("Top/Active")] Button mActive;
    [Child("Top/ComposeTips")] Label mComposeTips;
    [Child("Top/ComposeTips/Sprite")] Sprite mComposeFlag;
    [Child("Top/FragmentTips")] Label mFragmentTips;
    [Child("Top/FragmentTips/Sprite")] Sprite mFragmentFlag;
    [Child("Top/FragmentTips/Icon")] Sprite mFragmentIcon;
    [Child("Top/Motto")] Label mMotto;
    [Child("Top/BtnCatalog")] SceneObject mCatalogAnchor;
    [Child("Center/ScrollView")] ScrollView mScroll;
    [Child("Center/ScrollView/Content")] WrapList mContent;
    [Child("Center/ScrollView/Content")] CentreOnChild mCentre;
    [Child("Bottom/Name/Label")] Label mName;
    [Child("Bottom/Tips")] Label mTips;
    [Child("Bottom/Tips2")] Label mTips2;
    [Child("Bottom/Compose")] SceneObject mCompose;
    [Child("Bottom/Compose/IconRender")] Sprite mComposeIcon;
    [Child("Bottom/Compose/FragIconRender")] UITacticsFragIconRender mComposeFragment;
    [Child("Bottom/Compose/FragmentNumber")] Label mFragmentNumber;
    [Child("Bottom/Compose/Confirm")] Button mConfirm;

    readonly List<UITacticsBodyRender> mRenders = [];
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    readonly TacticsModel mModel = ModelManager.GetModel<TacticsModel>();
    List<TacticsValue> mTactics = [];
    UITacticsCatalog? mCatalog;
    /// <summary>
    /// Stays true while no tactic is in use, so the first centring that finds one still moves to
    /// it.
    /// </summary>
    bool mIsFirst = true;

    /// <summary>Hears which tactic has come to the middle.</summary>
    public TypeEventHandler? eventHandler;

    protected override void OnStart()
    {
        mTactics = mModel.GetAllTactics();
        mComposeFragment.eventHandler = OnClickNeedFrag;
        for (var i = 0; i < bodies; i++)
            if (AssetManager.Instace.LoadAtModule("TacticsBodyRender", ModuleName.Tactics)?.Make(mContent.Object).Get<UITacticsBodyRender>() is { } body)
            {
                body.eventHandler = OnClickBody;
                mRenders.Add(body);
            }

        mContent.Placed = OnInitBody;
        mCentre.Picked.Add(OnCenterBody);
        this.Observe(mModel, TacticsEventType.MOVE_TO_BODY, OnMoveToBody);
        this.Observe(mModel, TacticsEventType.COMPOSE_SUCCEED, OnComposeSucceed);
        this.Observe(mModel, TacticsEventType.ACTIVE_SUCCEED, OnActiveSucceed);
        this.Observe(mModel, TacticsEventType.STRENGTHEN_SUCCEED, OnActiveSucceed);
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_TACTICS_FRAGMENT, OnActiveSucceed);
        this.Observe(mGlobalModel, GlobalEventType.ANSWER_LOST, OnAnswerLost);
        base.OnStart();
    }

    /// <summary>The row has no end: it goes round in both directions.</summary>
    public void OnInitBody(SceneObject go, int wrapIndex, int realIndex)
    {
        // A remainder can be negative in C#, hence the added count: with 5 tactics, -1 gives -1 +
        // 5 = 4, the last one, and 7 gives 2 + 5 = 7, then 2. With an empty list the remainder
        // would throw.
        if (mTactics.Count > 0)
            go.Get<UITacticsBodyRender>()?.Data = mTactics[(realIndex % mTactics.Count + mTactics.Count) % mTactics.Count];
    }

    /// <summary>
    /// Scrolls to the place that belongs to the tactic's index: index 3 with cells of 200 at scale
    /// 1 gives X = -600. For a tactic that is not in the list nothing moves, and onFinished is not
    /// called.
    /// </summary>
    public void MoveToBody(object? data, Action? onFinished)
    {
        var index = mTactics.IndexOf((data as TacticsValue)!);
        if (index >= 0)
            Spring.Begin(mScroll.Object, mScroll.Object.Position with { X = -index * mContent.Cell * mContent.Object.Scale.X }, ended: onFinished);
    }

    public void OnMoveToBody(object? data)
    {
        MoveToBody(data, null);
        Data = data;
    }

    /// <summary>The screen begins with the tactic in use.</summary>
    public void OnCenterBody(SceneObject go)
    {
        if (mIsFirst && mModel.GetActiveTactics() is { } active)
        {
            // Cleared before moving, because the move can centre a body again, which must then
            // take the ordinary path below.
            mIsFirst = false;
            OnMoveToBody(active);
            return;
        }

        Data = go.Get<UITacticsBodyRender>()?.Data;
        eventHandler?.Invoke("OnCenterBody", Data);
    }

    public void OnClickBody(string type, object? data)
    {
        if (data is TacticsValue tactics)
            TacticsPopup.Show(tactics);
    }

    public void OnClickDescription() => ExplainPopup.Show(
        "[000000]1.出战状态下的阵法能将自身所带属性提供给上阵的每一位伙伴，[2AB300]最多[-]只能有一个阵法处于出战状态。\n\n2.阵法可以通过吸收经验卷轴或阵法碎片来获得升级经验，或使用元宝直接升级。\n\n3.所有阵法共用一个阵法等级，需要激活[2AB300]更高级的[-]阵法才能提高阵法等级上限。");

    public void OnClickCatalog()
    {
        // Made at the first click and then kept. It starts hidden so that Toggle opens it.
        if (mCatalog == null)
        {
            mCatalog = AssetManager.Instace.LoadAtModule("TacticsCatalog", ModuleName.Tactics)?.Make(mCatalogAnchor).Get<UITacticsCatalog>();
            mCatalog?.Object.Active = false;
        }

        mCatalog?.Data = new ListCollection(mTactics);
        mCatalog?.Toggle();
    }

    public void OnClickActive()
    {
        AudioManager.GetInstance().PlaySound("start_fight");
        if (mData is TacticsValue tactics)
            mModel.DoActive(tactics.tid);
    }

    public void OnClickCompose()
    {
        if (mData is TacticsValue tactics && XmlModel.Get<XmlFormation>(tactics.fid) is { } row)
            mModel.DoCompose(row.fragment_id, tactics.fid);
    }

    public void OnClickConfirmCompose()
    {
        // Takes both numbers from the scroll that ShowCompose filled in, not from mData.
        if (mComposeFragment.Data is TacticsFragmentValue scroll)
            mModel.DoCompose(scroll.item_id, scroll.compose_id);
    }

    public void OnClickNeedFrag(string type, object? data) => UIGoodsItemRenderer.ShowItem(data);

    public void OnComposeSucceed(object? data)
    {
        Object.Parent!.Find<Toggle>("Menu/Tab/TabCheck")?.IsOn = true;
        // The bodies are searched only when the scrolling has ended, because they may have been
        // given other tactics on the way.
        MoveToBody(data, () => mRenders.FindAll(body => body.Data == data).ForEach(static body => body.Animate()));
        Data = data;
    }

    /// <summary>One may have been composed.</summary>
    void OnAnswerLost(object? data)
    {
        // The cached lists go first, so that the drawing that follows reads the global model
        // again.
        mModel.Clear();
        mRenders.ForEach(static body => body.InvalidNow());
        OnActiveSucceed(data);
    }

    /// <summary>The other tab puts tactics to use, too, and this one is not drawn again when it is shown.</summary>
    public void OnActiveSucceed(object? data) => InvalidNow();
}
