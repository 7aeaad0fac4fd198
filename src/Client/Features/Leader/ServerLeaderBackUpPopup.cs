/*
 * Lists the candidates for the seat and lets the player sign up or challenge the leader. Show
 * stores the value and redraws, and each later answer with the leader's state does the same while
 * the popup lives. Whether the player has signed up decides nearly everything: which button is the
 * main one, what the timer says, and whether a price is shown.
 */
namespace Sixfold;

/// <summary>Who would like to sit there, too. Signing up grows dearer with each.</summary>
[ForScripts]
[OnTemplate("ServerLeader/ServerLeaderBackUpPopup")]
public sealed class ServerLeaderBackUpPopup : SinglePopup<ServerLeaderBackUpPopup>
{
    const string promise = "成功报名可获得巨额元宝奖励，并可以获得共主属性奖励\n参选费用会在之后的10天内持续每天发放5元宝。";

    [Child("ScrollView/ListContent")] UIListContent mList;
    [Child("Tips")] Countdown mTimer;
    [Child("Confirm")] Button mConfirm;
    [Child("Leader")] UIServerLeaderBackUpItemRenderer mLeader;
    [Child("Leader/Challenge")] Button mChallenge;
    [Child("Price")] PriceTag mPrice;
    [Child("Empty")] SceneObject mEmpty;

    readonly ServerLeaderModel mModel = ModelManager.GetModel<ServerLeaderModel>();
    DistrictLeaderValue mValue = new();

    string Way => mValue.IsLeader ? "" : "打赢共主，位子就是你的";

    /// <summary>
    /// The next candidate pays the row whose buy_num is one above the present count: with 2
    /// candidates, row 3. Without such a row the result is 0, which the popup treats as no place
    /// left.
    /// </summary>
    int Price => XmlModel.GetAll<XmlLeaderBuy>().FirstOrDefault(buy => buy.buy_num == mValue.candinfo.Count + 1)?.need_gold ?? 0;

    public static void Show(OpenDistrictLeaderValue? data, SceneObject? parent = null)
    {
        if (data?.listvo is not { } value || OpenOne(parent) is not { } popup)
            return;
        popup.mValue = value;
        popup.InvalidNow();
    }

    protected override void OnStart()
    {
        this.Observe(mModel, ServerLeaderTypeEvent.OPEN_SERVER_LEADER_SUCCEED, data =>
        {
            // An answer without a listvo keeps the value that is already shown.
            mValue = ((OpenDistrictLeaderValue)data!).listvo ?? mValue;
            InvalidNow();
        });
        base.OnStart();
    }

    protected override void CommitData()
    {
        mList.DataProvider = new ListCollection(mValue.candinfo.ToArray());
        mEmpty.Active = mValue.candinfo.Count == 0;
        mLeader.Data = mValue.leader;
        mConfirm.Text = mValue.HasSignedUp ? "确认" : "报名竞选";
        mChallenge.Object.Active = !mValue.IsLeader;
        mChallenge.IsDim = !mValue.HasSignedUp;
        mChallenge.ShowAsMain(mValue.HasSignedUp);
        mConfirm.ShowAsMain(!mValue.HasSignedUp);
        ShowPrice();
        if (!mValue.HasSignedUp)
            mTimer.Stop(promise);
        else if (mValue.Wait > 0)
            mTimer.Begin(mValue.Wait, "挑战冷却倒计时:{0}", () => mTimer.Stop(Way));
        else
            mTimer.Stop(Way);
    }

    void ShowPrice()
    {
        // Somebody who has signed up sees no price, and the button then merely closes the popup.
        mPrice.Object.Active = !mValue.HasSignedUp && Price > 0;
        mConfirm.IsDim = !mValue.HasSignedUp && Price == 0;
        if (mPrice.Object.Active)
            mPrice.Show(ResourceValue.Of(MajorType.LeaderCoin, Price), mValue.coins);
    }

    public void OnConfirm()
    {
        if (mValue.HasSignedUp)
            Close();
        else if (Price > 0)
            Alert.Ask($"您要花费{Price}共主币成为候选人吗？", () => mModel.DoBuildLeader(0), "购买候选人");
        else
            LabelAlert.Show("候选人已满");
    }

    public void OnChallenge()
    {
        if (!mValue.HasSignedUp)
        {
            // The button is only dimmed for those who haven't signed up, so a press is checked
            // here and explained.
            LabelAlert.Show("请先成为参选候选人才能挑战天下共主。");
            return;
        }

        Close();
        mModel.DoChallengeLeader();
    }
}
