/*
 * Shows the state of both races and lets the player into one that runs. Setting Data redraws
 * everything; Draw treats the two races alike through Show, and the buttons go through Enter,
 * which asks the model for opponents or says why not. When a countdown calls back, the model asks
 * for the states again.
 */
namespace Sixfold;

/// <summary>Both races, with what runs and for how long.</summary>
[ForScripts]
public sealed class HeroRankReadyController : Controller
{
    const int running = 1;

    /// <summary>
    /// Indexed by the state: 0 for no race, 1 for running, 2 for being prepared. Show and Enter
    /// clamp it first, so 5 reads as 2 and -1 as 0.
    /// </summary>
    static readonly string[] states = ["休战中", "火热进行中", "准备中"];

    [Child("Top/Money")] Label mMoney;
    [Child("Center/PointRaceRender/Time")] Countdown mPointTime;
    [Child("Center/PointRaceRender/Label")] Label mPointState;
    [Child("Center/PointRaceRender/Status")] SceneObject mPointMark;
    [Child("Center/PointRaceRender/Background")] Button mPointRace;
    [Child("Center/ChampionRaceRender/Time")] Countdown mRankTime;
    [Child("Center/ChampionRaceRender/Label")] Label mRankState;
    [Child("Center/ChampionRaceRender/Status")] SceneObject mRankMark;
    [Child("Center/ChampionRaceRender/Background")] Button mRankRace;

    readonly HeroRankModel mModel = ModelManager.GetModel<HeroRankModel>();

    /// <summary>
    /// The initial value goes straight into the backing field without a Draw, so OnStart draws once
    /// itself.
    /// </summary>
    public OpenArenaValue Data
    {
        get;
        set
        {
            field = value;
            Draw();
        }
    } = new();

    protected override void OnStart()
    {
        this.Observe(mModel, HeroRankEventType.BUY_HERO_RANK_STORE_SUCCEED, _ => ShowMoney());
        Draw();
    }

    void Draw()
    {
        ShowMoney();
        mPointMark.Active = Data.pstat == running;
        mRankMark.Active = Data.ostat == running;
        Show(mPointState, mPointTime, mPointRace, Data.pstat, Data.pctime, "距离积分赛结束: {0}");
        Show(mRankState, mRankTime, mRankRace, Data.ostat, Data.octime, "距离争霸赛结束: {0}");
    }

    /// <summary>
    /// Taken from the model and not from Data.num, because a purchase in the store changes only the
    /// model.
    /// </summary>
    void ShowMoney() => mMoney.Text = StringHelper.Short(mModel.Money);

    void Show(Label label, Countdown time, Button way, int state, int left, string text)
    {
        label.Text = (state == running ? "[00ff00]" : "") + states[Math.Clamp(state, 0, states.Length - 1)];
        // The button is only dimmed here; Enter checks the state again and answers with a message.
        way.IsDim = state != running;
        time.Object.Active = state == running;
        // A race that does not run gets 0, whatever time the server sent.
        time.Begin(state == running ? left : 0, text, mModel.DoOpenHeroRank);
    }

    public void OnPointRace() => Enter(HeroRankModel.PointRace, Data.pstat, "积分赛");

    public void OnRankRace() => Enter(HeroRankModel.RankRace, Data.ostat, "排位赛");

    void Enter(int race, int state, string name)
    {
        if (state == running)
            mModel.DoOpenHeroRankBattle(race, 0);
        else
            LabelAlert.Show(name + states[Math.Clamp(state, 0, states.Length - 1)]);
    }
}
