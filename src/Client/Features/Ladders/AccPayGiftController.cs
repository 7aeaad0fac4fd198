/*
 * Serves two kinds of event with one page, while the base class lists and claims. The selected
 * event number decides title, background and hero together: 70 gives the daily set, 74 the gift
 * set.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("AccPayGift/AccPayGiftModule")]
public sealed class AccPayGiftController : AccPayController
{
    const string dailyHero = "body_14014";
    const string giftHero = "body_12006";

    [Child("Hero")] Picture mHero;

    private protected override LadderModel Model => ModelManager.GetModel<AccPayGiftModel>();

    protected override string Title => IsDaily ? "每日累充" : "充值有礼";

    protected override string About => "活动期间，累计充值元宝\n达到一定数额后即可领取\n对应奖励(活动次日零点重置)";

    protected override string Scene => IsDaily ? "background670" : "background11";

    static bool IsDaily => Event is >= 69 and <= 73;

    protected override void OnStart()
    {
        mHero.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(IsDaily ? dailyHero : giftHero));
        base.OnStart();
    }
}
