/*
 * Switches between the way in and the running day, according to the action in the model's last
 * answer. Look asks for the state with 0, OnFight sends 1, and the initial result leads to
 * ShowDay.
 */
namespace Sixfold;

/// <summary>The daily duels: first the way in, then how the day goes.</summary>
[ForScripts]
[OnTemplate("Fighting/FightingModule")]
public sealed class FightingController : Controller
{
    const string rules = "1.每天12点、18点、22点各有一场切磋，报名后自动出战。\n2.来得晚也不要紧，错过的场次报名时立刻补上。\n3.双方各押彩头，胜者全收。对手与你旗鼓相当，一场比一场强。\n4.每天可免费抽取一次额外加成，不满意可以花元宝再抽。\n5.打开自动切磋，人不在也会出战，战果写信告诉你。";

    [Child("BackgroundOne")] SceneObject backgroundOne;
    [Child("BackgroundTwo")] SceneObject backgroundTwo;

    FightingModel mModel;

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<FightingModel>();
        this.Observe(mModel, FightingEventType.FIGHTING_INIT_RESULT, _ => ShowDay());
        this.KeepAsking(Look);
    }

    public void OnFight() => mModel.DoInitializeFighting(1);

    public void OnDescription() => ExplainPopup.Show(rules);

    public void OnClose() => ModuleManager.Back(Object);

    void Look() => mModel.DoInitializeFighting(0);

    void ShowDay()
    {
        // Without an answer in the model the pattern fails, so the way in is shown; exactly one
        // background is active afterwards.
        backgroundTwo.Active = mModel.mFightingInfoVO is { action: > 0 };
        backgroundOne.Active = !backgroundTwo.Active;
    }
}
