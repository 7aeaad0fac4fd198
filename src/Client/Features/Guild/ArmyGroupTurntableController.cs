/*
 * Runs the wheel's screen, from the press on a button to the prize popup. A press is confirmed,
 * Press plays the centre's animation and sends the request, and the model answers with WON or
 * REFUSED. WON starts Roll, which redraws through UpdateReward when the pointer has stopped. The
 * blocker goes up in Press and comes down on a refusal or at the end of the turn, so both ways out
 * have to release it.
 */
namespace Sixfold;

/// <summary>Turns the guild's wheel, for a coin each time.</summary>
[ForScripts]
[OnTemplate("ArmyGroupTurntable/ArmyGroupTurntableModule")]
public sealed class ArmyGroupTurntableController : Controller
{
    const int coin = 12137;
    const int manyTurns = 20;
    /// <summary>
    /// Fixes both how many prizes are shown and the angle of one place, 360 / 10 = 36 degrees.
    /// </summary>
    const int places = 10;
    const int wholeTurns = 2;
    const float swellTime = 0.1f;
    const float shrinkTime = 0.05f;
    const float turnTime = 5;

    [Child("LuckPlate/Background")] SceneObject mGoods;
    [Child("LuckPlate/RollPlate")] SceneObject mCentre;
    [Child("LuckPlate/RollPlate/Times")] Label mTimes;
    [Child("LuckPlate/Pointer")] SceneObject mPointer;
    [Child("BoxColider")] SceneObject mBlocker;
    [Child("Description/ScrollView")] ScrollView mScroll;
    [Child("Description/ScrollView/Desc")] Label mWinners;
    [Child("Description/CoinNum")] Label mCoins;
    [Child("Description/Begin20")] Button mMany;

    ArmyGroupTurntableModel mModel;

    static long Coins => ModelManager.GetModel<GlobalModel>().GetDirectCountByID(coin);

    List<UIGoodsItemRenderer> Cells => mGoods.GetBelow<UIGoodsItemRenderer>(true);

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<ArmyGroupTurntableModel>();
        this.Observe(mModel, ArmyGroupTurntableModel.OPENED, _ => UpdateReward());
        this.Observe(mModel, ArmyGroupTurntableModel.WON, won => Roll((int[])won!));
        this.Observe(mModel, ArmyGroupTurntableModel.REFUSED, _ => mBlocker.Active = false);
        foreach (var cell in Cells)
            cell.eventHandler = UIGoodsItemRenderer.ShowTapped;
        this.KeepAsking(mModel.OpenBpDraw);
    }

    /// <summary>Back to the guild, in whose screen the wheel stands.</summary>
    public void OnClose() => ArmyGroupController.Close(Object);

    public void OnClickRollPlate() => StartRollPlate(1);

    public void OnClickBegin20() => StartRollPlate(manyTurns);

    /// <summary>Who has many coins is asked for many turns, whatever he pressed.</summary>
    void StartRollPlate(int count)
    {
        if (Coins < 1)
        {
            LabelAlert.Show("摇奖需要军团币");
            return;
        }

        // With 19 coins a press on the centre asks for one turn, with 20 it asks for twenty. The
        // question below names the final count.
        if (Coins >= manyTurns)
            count = manyTurns;
        Alert.Ask($"是否使用{count}个军团币抽奖{count}次？", () => StartRoutine(Press(count)));
    }

    /// <summary>The centre swells, gives way, and only then it is asked what was won.</summary>
    IEnumerator<Wait?> Press(int count)
    {
        Grow.Begin(mCentre, swellTime, new Vector2(1.2f)).Ease = Easing.Out;
        yield return Wait.Seconds(swellTime);
        mBlocker.Active = true;
        Grow.Begin(mCentre, shrinkTime, Vector2.One).Ease = Easing.In;
        yield return Wait.Seconds(shrinkTime);
        // Sent last, so that an answer cannot come before the blocker is up.
        mModel.DoRollLuckyPlate(count);
    }

    void UpdateReward()
    {
        // Cells follow the order of drawlist, and Roll takes its angle from an index in that list,
        // so the two have to stay in step.
        Cells.ShowEach(mModel.Data.drawlist.Take(places).Select(static prize => prize.gift.ToValueByBID()).ToList());
        mTimes.Text = $"次数:{Coins}";
        mCoins.Text = $"拥有军团币：[ffd36a]{Coins}[-]";
        mMany.Usable = Coins >= manyTurns;
        // The last entry goes on top. AsEnumerable picks the Reverse that yields a new sequence
        // and leaves listvo as it is.
        mWinners.Text = string.Join('\n', mModel.Data.listvo.AsEnumerable().Reverse().Select(static winner => $"{Label.LiteralLine(winner.nick)} 手气正佳获得 {Describe(winner.gift)}"));
        mScroll.MeasureAgain();
        mPointer.Turn = 0;
    }

    static string Describe(ResourceValue gift) =>
        gift.ToValueByBID() is { } thing && GoodsLook.Of(thing) is { } look ? $"{ColorConfig.GetColorStr(look.Quality)}{look.Name} *{StringHelper.Short(gift.num)}[-]" : "";

    /// <summary>The pointer stops at what was won last.</summary>
    void Roll(int[] won)
    {
        // Held for the callback as well: the places found below are indexes into this very list,
        // even if the model gets another one while the pointer turns.
        var prizes = mModel.Data.drawlist;
        // An id that is not among the prizes gives -1 and is dropped; a prize won twice stays in
        // twice.
        var places = won.Select(id => Array.FindIndex(prizes, prize => prize.id == id)).Where(static place => place >= 0).ToList();
        // A last win at index 3 gives -(36 * 3 + 720) = -828 degrees: two whole turns and three
        // places. With no known prize the index falls back to 0. The constant needs its class name
        // because the local list hides it.
        var turn = Turn.Begin(mPointer, turnTime, -(360f / ArmyGroupTurntableController.places * places.LastOrDefault() + 360 * wholeTurns), 0);
        turn.Ease = Easing.Out;
        turn.Ended.AddOnce(() =>
        {
            RewardPopup.Show(RewardCells.ByNumber(places.ConvertAll(place => prizes[place].gift)));
            mBlocker.Active = false;
            UpdateReward();
        });
    }
}
