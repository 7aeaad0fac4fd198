/*
 * Sends the requests for one practice, for thirty or for a call, and puts the orbs of each reply
 * into the list on show. A request locks the three buttons; BTN_RESULT, which the model raises
 * when nothing was drawn, frees them, and so does CommitData while no show is running. The rung in
 * cur_star settles the ball and the price of one practice, and so what a click compares the silver
 * with. Changes of the user or of the counted items only redraw the prices.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>Practice: a girl throws balls of energy into the air, and what comes down flies into the store. The higher the rung, the better the orbs.</summary>
[ForScripts]
public sealed partial class GenuineGetController : UIAutoCommitBehaviour
{
    const int manyPractices = 30;

    /// <summary>What so many practices can cost at most.</summary>
    const long silverForMany = 360000;

    /// <summary>The item that pays for a call.</summary>
    const int bell = 12085;

    [Child("GenuineCtrl/BtnGenuine")] public Button btnSatrt;
    [Child("GenuineCtrl/BtnGenuine10")] Button mBtn10;
    [Child("GenuineCtrl/BtnCall")] public Button btnCall;
    [Child("GenuineCtrl/PracticePrice")] public Label lblGenuinePrice;
    [Child("GenuineCtrl/CallPrice")] public Label lblCallPrice;
    [Child("GenuineCtrl/Bells")] Label mLblCall;
    [Child("GenuineList")] public Panel pnlGernuine;
    [Child("GenuineList/Content")] UIListLayoutTiled mGernuineContent;
    [Child("Empty")] SceneObject mEmpty;

    readonly GenuineModel mGenuineModel = ModelManager.GetModel<GenuineModel>();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    ListCollection mGenuineCollection = new();
    GenuineVO? mData;
    /// <summary>
    /// Silver for one practice on the rung last shown; 0 until ShowRung has found a row.
    /// </summary>
    int mPrice;

    public GenuineVO? Data
    {
        set => mData = value;
    }

    long Bells => mGlobalModel.GetDirectCountByID(bell);

    protected override void OnStart()
    {
        this.Observe(mGenuineModel, GenuineEventType.START_GENUINE_RESULT, OnStartGenuineResult);
        this.Observe(mGenuineModel, GenuineEventType.CALL_GENUINE_RESULT, OnCallGenuineResult);
        this.Observe(mGenuineModel, GenuineEventType.BTN_RESULT, OnBtnResult);
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_DIRECT, _ => ShowPrices());
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_USER_AFTER, _ => ShowPrices());
        StartShow();
        ShowPrices();
        base.OnStart();
    }

    public void OnGetGenuineListResult()
    {
        mData = mGenuineModel.GenuineVO;
        InvalidNow();
    }

    protected override void CommitData()
    {
        if (mData is null)
            return;
        // The growth screen marks the orbs that it lists with item_type 1, and offers carry shop
        // 1. With both at 0 a GenuineItemRenderer opens the window that offers growth, instead of
        // ticking the orb.
        mData.listvo.ForEach(static orb => (orb.item_type, orb.check, orb.shop) = (0, false, 0));
        mGernuineContent.DataProvider = mGenuineCollection = new ListCollection(mData.listvo);
        mEmpty.Active = mGenuineCollection.Count == 0;
        ShowRung(mData.cur_star);
        lblCallPrice.Text = $"{mData.gold}";
        if (!IsShowing)
            SetBtn(true);
    }

    void ShowRung(int rung)
    {
        // A rung without a row leaves ball and price as they were.
        if (XmlModel.Get<XmlZhenqiChoose>(rung) is not { } row)
            return;
        CreateBall(row.quality - 1);
        lblGenuinePrice.Text = row.zhenqi_cost;
        mPrice = TypeHelper.ToInt32(row.zhenqi_cost);
        ShowPrices();
    }

    void ShowPrices()
    {
        mLblCall.Text = string.Create(CultureInfo.InvariantCulture, $"[ffff00]1[00ff00](拥有{Bells})");
        btnSatrt.IsDim = mGlobalModel.User.silver < mPrice;
        mBtn10.IsDim = mGlobalModel.User.silver < silverForMany;
        // Gold is compared only when no bell is left: with 1 bell and 0 gold the button is not
        // dimmed.
        btnCall.IsDim = Bells == 0 && mGlobalModel.User.gold < mGenuineModel.GenuineVO.gold;
    }

    void SetBtn(bool isUsable) => btnSatrt.Usable = mBtn10.Usable = btnCall.Usable = isUsable;

    public void OnClickStart() => Practise(1, mPrice);

    public void OnClickStart10() => Practise(manyPractices, silverForMany);

    void Practise(int times, long silver)
    {
        // Exactly the price is enough. For thirty the highest cost counts whatever the rung, so
        // 350000 silver is refused.
        if (mGlobalModel.User.silver < silver)
        {
            ItemAlert.Show(ItemAlert.SILVER, 0);
            return;
        }

        mGenuineModel.DoStartGenuineRequest(new ASObject { ["num"] = times });
        SetBtn(false);
    }

    public void OnClickCall()
    {
        // A bell, or a status other than 0, sends the call without a question. The model sets
        // status to 1 in OnQuickCall, so later clicks take this way.
        if (Bells > 0 || mGenuineModel.GenuineVO.status != 0)
        {
            OnCall(1);
            return;
        }

        if (Alert.Show($"是否花费{mGenuineModel.GenuineVO.gold}元宝特殊召唤橙色真气珠？", "", Alert.YES | Alert.NO, closeHandler: OnCall) is not { } question)
            return;
        question.LabelNo = "不再提示";
        // Both answers spend the gold.
        question.closeButton?.Active = true;
    }

    /// <param name="detail">1 calls, 2 also never asks again.</param>
    void OnCall(int detail)
    {
        // Any other number sends nothing, nor does an answer that comes after the page was
        // destroyed.
        if (detail is not (1 or 2) || IsDestroyed)
            return;
        // Answer 2 needs no call from here: once the server accepts the wish, OnQuickCall in the
        // model sends it.
        if (detail == 1)
            mGenuineModel.DoCallGenuineRequest();
        else
            mGenuineModel.DoQuickEnergyRequest();
        SetBtn(false);
    }

    void OnStartGenuineResult(object? data)
    {
        var drawn = (GenuineVO)data!;
        // The model has already stored these orbs. Pieces are listed here too, though the model
        // only counts them.
        foreach (var orb in drawn.listvo)
            mGenuineCollection.Add(orb);
        mEmpty.Active = mGenuineCollection.Count == 0;
        ShowRung(drawn.cur_star);
        GenuineController.ShowPieces(Object.Parent!);
        // Of thirty orbs only the last is shown singly; an empty draw passes null.
        ShowOrb(drawn.listvo.LastOrDefault());
    }

    void OnCallGenuineResult(object? data) => OnStartGenuineResult(data);

    void OnBtnResult(object? data) => SetBtn(true);
}
