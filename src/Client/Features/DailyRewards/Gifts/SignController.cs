/*
 * Runs the sign-in page on the rows inherited from LevelGiftController, with SignModel for its
 * questions. The answer fills the rows and the page's title, text and countdown; a claim marks its
 * row and removes the hub's flag once no day is ready.
 */
namespace Sixfold;

/// <summary>A page of the hub of events: one gift a day. After a missed day the count begins anew.</summary>
[ForScripts]
[OnTemplate("Sign/SignModule")]
public sealed class SignController : LevelGiftController
{
    [Child] EventPage mPage;

    SignModel mSignModel;

    /// <summary>
    /// The base's OnStart is left out, as it would observe and ask LevelGiftModel. InitList alone
    /// supplies the cell and the click handler.
    /// </summary>
    protected override void OnStart()
    {
        InitList();
        mSignModel = ModelManager.GetModel<SignModel>();
        this.Observe(mSignModel, SignModel.INFO_RESULT, gifts => OnSinginInfoResult((SignGiftVO)gifts!));
        this.Observe(mSignModel, SignModel.AWARD_RESULT, day => OnSigninAwardResult((int)day!));
        this.KeepAsking(mSignModel.DoSinginInfoRequest);
    }

    /// <summary>
    /// Only this page is destroyed; the base would go back a whole module.
    /// </summary>
    public override void OnClickClose() => Object.Destroy();

    public override void OnClickReward(string type, object? data) => mSignModel.DoSigninAwardRequest(new ASObject { ["day"] = ((ASObject)data!).Int("val") });

    void OnSinginInfoResult(SignGiftVO gifts)
    {
        mSignModel.Rewards = gifts.dayAwardList.ConvertAll(static gift => gift.award);
        mPage.Title = "签到奖励";
        mPage.About = "连续签到中断后，将从第一天重新计算！";
        mPage.Begin(gifts.ctime, mSignModel.DoSinginInfoRequest);
        Fill(gifts.dayAwardList.Select(static gift => Row(gift.day, $"签到第{gift.day}天", gift.flag, gift.award)));
    }

    void OnSigninAwardResult(int day)
    {
        Take(day);
        if (!Rows.Any(static row => row.Int("flag") == Ready))
            NavigationHelper.RemoveFlag(ModuleName.Sign);
    }
}
