/*
 * Asks whether to pay gold for one more attempt and tells the caller the answer. Show builds the
 * window, keeps the handler and sets the data, from which CommitData writes the texts. Either
 * button goes through Answer, which removes the window and then calls the handler. Nothing is
 * bought here; that is left to whoever gets YES.
 */
namespace Sixfold;

/// <summary>Asks whether to buy one more attempt of the day.</summary>
[ForScripts]
[OnTemplate("LockDemonTower/GoldBuyWin")]
public sealed class GoldBuyWin : DataView<VipPreBuyData>
{
    public const int YES = 1;
    public const int NO = 2;

    const int depth = 888;
    const int fortuneCat = 1;
    const int towerReset = 5;

    static readonly Vector2 blocker = new(640, 1280);

    [Child("DescBackground/DescLabel")] Label mWhat;
    [Child("DescBackground/PayGoldDescLabel")] Label mQuestion;
    [Child("DescBackground/PayGoldDescLabel")] UIAddSpriteAtLabel mSigns;
    [Child("DescBackground/BuyCountLabel")] Label mBought;
    [Child("DescBackground/VipDescLabel")] Label mVip;

    CloseEventHandler? mCloseHandler;

    /// <param name="flags">Only <see cref="Alert.NONMODAL"/> counts.</param>
    /// <param name="closeHandler">Hears 1 when the player pays, else 2.</param>
    public static GoldBuyWin? Show(VipPreBuyData data, uint flags, SceneObject? parent, CloseEventHandler? closeHandler)
    {
        // Without a live parent the window goes under the popup root. If it can't be made the
        // result is null and closeHandler is never called.
        if (AssetManager.Instace.LoadAtModule("GoldBuyWin", ModuleName.LockDemonTower)?.Make(parent.Live() ?? PopupManager.Root!).Get<GoldBuyWin>() is not { } window)
            return null;
        window.Object.Get<Panel>()!.Depth = depth;
        window.mCloseHandler = closeHandler;
        window.Data = data;
        // Unless NONMODAL is set, the window gets a touch area of 640 by 1280.
        if ((flags & Alert.NONMODAL) == 0)
            window.Object.GetOrAdd<TouchArea>().Size = blocker;
        return window;
    }

    public void OnYes() => Answer(YES);

    public void OnNo() => Answer(NO);

    protected override void CommitData()
    {
        if (mData is not { } terms)
            return;
        // The feature's name is looked up under this key, so type 3 reads "ActivityDungeon3" and
        // speaks of "挑战". The tower has a module name as its key and no word before "次数".
        var (feature, used, what) = terms.type switch
        {
            fortuneCat => ($"ActivityDungeon{fortuneCat}", "约会", "约会"),
            towerReset => (ModuleName.LockDemonTower, "", "重置"),
            _ => ($"ActivityDungeon{terms.type}", "挑战", "挑战"),
        };
        mWhat.Text = $"今天的{XmlModel.Get<XmlOpenConditions>(feature)?.name}{used}次数已用完，";
        mQuestion.Text = $"是否花费 {{daoju_05}}{terms.gold} 购买一次{what}次数？";
        // Must follow the new text, which holds the sign {daoju_05} in single braces.
        mSigns.Refresh();
        mBought.Text = $"您今日已经购买：{terms.has_buy}次";
        mVip.Object.Active = Config.IsShowVip;
        mVip.Text = $"您是{UserText.Vip(terms.vip_lv)}的玩家，今日共可购买[00ff00]{terms.max_buy}[-]次";
    }

    void Answer(int answer)
    {
        // The handler is read first and called last, so it runs after the window has been told to
        // go and may open another one.
        var closed = mCloseHandler;
        Object.Destroy();
        closed?.Invoke(answer);
    }
}
