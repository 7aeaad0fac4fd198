namespace Sixfold;

/// <summary>A page of the hub: steps to be reached while the event runs. The other ladders derive from it.</summary>
[ForScripts]
[OnTemplate("AccPay/AccPayModule")]
public class AccPayController : Controller
{
    [Child] EventPage page;
    [Child("Background")] Picture mBackground;

    LadderModel mModel;

    private protected virtual LadderModel Model => ModelManager.GetModel<AccPayModel>();

    protected virtual string Title => Event is >= 64 and <= 68 ? "累充有奖" : "充值回馈";

    protected virtual string About => "活动期间，累计充值元宝\n达到一定数额后即可领取\n对应奖励";

    /// <summary>The picture behind the page.</summary>
    protected virtual string Scene => Event is >= 64 and <= 68 ? "background640" : "background11";

    protected static int Event => ModelManager.GetModel<MoreActivityModel>().selectID;

    protected override void OnStart()
    {
        mModel = Model;
        (page.Title, page.About) = (Title, About);
        mBackground.Image = AssetManager.Instace.LoadTexture(AssetURI.GetBackgroundPath(Scene));
        page.Handler = (_, row) => mModel.DoClaim((ASObject)row!);
        this.Observe(mModel, mModel.Listed, _ =>
        {
            page.Begin(mModel.Left);
            page.Fill(mModel.Rows);
        });
        this.KeepAsking(mModel.DoList);
    }
}
