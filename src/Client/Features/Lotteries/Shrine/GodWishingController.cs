/*
 * Switches between the wishing view and four reward lists, all drawn from one OpenGodWisherValue.
 * Choosing a tab sets mType and asks the model again; the answer reaches Show, which fills either
 * the main view or the rows. A tap on a row sends a claim, and its success changes that row in
 * place instead of fetching the shrine anew. Rows share their state objects with the model's
 * lists, so the red dots can be worked out from the model after a claim.
 */
namespace Sixfold;

/// <summary>The shrine on the hill: wishes, and four lists with what gathering, paying and spending bring.</summary>
[ForScripts]
[OnTemplate("GodWishing/GodWishingModule")]
public sealed class GodWishingController : EventController
{
    /// <summary>In the order of the tabs.</summary>
    static readonly GodWishType[] types = [GodWishType.GodWishing, GodWishType.DayPay, GodWishType.DayConsume, GodWishType.DayScore, GodWishType.Exchange];

    /// <summary>
    /// Paired with types by index, so the toggles must stand in the same order as that array.
    /// </summary>
    [Children("Toggles")] Toggle[] mToggles = [];
    [Child("Canvas")] SceneObject mCanvas;
    [Child("ScrollView")] SceneObject mOthers;
    [Child("MainView")] GodWishingMainController mMain;
    [Child("Item1/Label")] Label mLblItem1;
    [Child("Item2/Label")] Label mLblItem2;

    GodWishingModel mModel;
    GodWishType mType = GodWishType.GodWishing;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<GodWishingModel>();
        mPage.About = "神社许愿随机获得奖励，有机会获得神像和许愿灵，神像和许愿灵可以兑换奖励。拥有许愿币可抵消一次许愿消耗。";
        this.Observe(mModel, GodWishingEventType.GET_GOD_LIST_SUCCEED, data => Show((OpenGodWisherValue)data!));
        this.Observe(mModel, GodWishingEventType.PROC_WISH_SUCCEED, _ => ShowDots());
        HearClaim(GodWishingEventType.DAY_WISH_PROC_SUCCEED, GodWishType.DayScore);
        HearClaim(GodWishingEventType.REPLACE_WISH_SHOP_SUCCEED, GodWishType.Exchange);
        HearClaim(GodWishingEventType.DAY_WISH_PAY_SUCCEED, GodWishType.DayPay);
        HearClaim(GodWishingEventType.DAY_WISH_CONSUME_SUCCEED, GodWishType.DayConsume);
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_DIRECT, _ => ShowOwned());
        ShowOwned();
    }

    protected override void Ask() => mModel.DoGetGodList((int)mType);

    public void OnTab(Toggle tab)
    {
        // A tab that is being switched off is ignored, and so is one that reports before Hear has
        // set the model.
        if (!tab.IsOn || mModel is null)
            return;
        // The second toggle, for example, gives DayPay, and Ask then sends its number, 4.
        mType = types[mToggles.IndexOf(tab)];
        Ask();
    }

    protected override void OnRow(string type, object? data)
    {
        if (data is not GodWishingRow { State: var row } shown)
            return;
        switch (shown.List)
        {
            case GodWishType.DayScore:
                mModel.DoDayWishProc(row.id);
                break;
            case GodWishType.Exchange:
                mModel.DoReplaceWishShop(row.id);
                break;
            // Nothing can be claimed before a payment, so a row at 0 leads to the recharge popup.
            // The order matters: the plain DayPay case below takes the other states.
            case GodWishType.DayPay when row.ged == 0:
                RechargePopup.Show(1);
                break;
            case GodWishType.DayPay:
                mModel.DoDayWishPayShop(row.id);
                break;
            default:
                mModel.DoDayWishConsumeShop(row.id);
                break;
        }
    }

    void Show(OpenGodWisherValue shrine)
    {
        mPage.Begin(shrine.remainingTime, Ask);
        var isMain = mType == GodWishType.GodWishing;
        mMain.Object.Active = isMain;
        // The canvas and the scroll view belong to the lists, so they are shown just when the main
        // view is not.
        mCanvas.Active = mOthers.Active = !isMain;
        if (isMain)
            mMain.Data = shrine;
        else
            Fill(ListOf(shrine, mType).Select(row => new GodWishingRow(mType, row)));
        ShowDots();
        ShowOwned();
    }

    /// <summary>
    /// The id is taken from the request that the model passes along, as it tells which row was
    /// claimed.
    /// </summary>
    void HearClaim(string happened, GodWishType list) => this.Observe(mModel, happened, request => OnClaimed(list, ((ASObject)request!).Int("id")));

    void OnClaimed(GodWishType list, int id)
    {
        // The player may have changed tabs before the answer came. The list is compared as well as
        // the id, so a row of another list with the same id is left alone.
        if (mRows.Cast<GodWishingRow>().FirstOrDefault(row => row.List == list && row.State.id == id) is not { } row)
            return;
        // Comes before the redraw and the dots, since both read the state that this changes.
        row.Claim();
        // Other exchanges may ask for the same things.
        foreach (var other in mRows.ToArray())
            mRows.UpdateItem(other);
        ShowDots();
        ShowGains(ResourceValue.ParseAll(row.Reward));
    }

    /// <summary>Each answer brings all lists.</summary>
    void ShowDots()
    {
        if (mModel.OpenGodWisherListValue is not { } shrine)
            return;
        // In an exchange ged counts what is left, so a 1 there would pass for a reward that is
        // ready. The wishing tab has an empty list and so gets no dot.
        foreach (var (type, tab) in types.Zip(mToggles))
            RedDot.Show(tab.Object, type != GodWishType.Exchange && ListOf(shrine, type).Exists(static row => row.ged == 1));
    }

    /// <summary>
    /// Runs on each UPDATE_DIRECT as well as after a new shrine, so the two counts follow purchases
    /// and claims made while the page is open.
    /// </summary>
    void ShowOwned()
    {
        var player = ModelManager.GetModel<GlobalModel>();
        mLblItem1.Text = $"{player.GetDirectCountByID(GodWishingItems.Idol)}";
        mLblItem2.Text = $"{player.GetDirectCountByID(GodWishingItems.Lamp)}";
    }

    static List<GodWisherListTwoValue> ListOf(OpenGodWisherValue shrine, GodWishType type) => type switch
    {
        GodWishType.DayScore => shrine.list2,
        GodWishType.Exchange => shrine.list3,
        GodWishType.DayPay => shrine.list4,
        GodWishType.DayConsume => shrine.list5,
        _ => [],
    };
}
