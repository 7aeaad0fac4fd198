/*
 * Lists the famous heroes by race and opens the fight view for the one chosen. The tabs come from
 * the races found in XmlHeroFight, and choosing one gives the grid its rows. HeroChallanceModel's
 * two events make the grid bind them again, so that the counts of pieces are current.
 */
namespace Sixfold;

/// <summary>Famous heroes, country by country, who give a lesson for a token.</summary>
[ForScripts]
[OnTemplate("HeroChallance/HeroChallanceModule")]
public sealed class HeroChallanceController : Controller
{
    const string rules = "1.凭武将令向名将讨教，胜了就得到他的碎片，败了不费武将令。\n2.每次单场获胜点亮一颗心。五颗心都亮着时再胜一场，碎片是平时的五倍。\n3.武将令来自每日切磋。";

    [Child("HeroPanel/Grid")] UIListLayout mGrid;
    [Child("Kinds")] KindTabs mRaces;
    [Child("HeroChallanceFightView")] UIHeroChallanceFightView mFightView;

    protected override void OnStart()
    {
        mGrid.EventHandler = (_, row) => OnHero((XmlHeroFight)row!);
        var model = ModelManager.GetModel<HeroChallanceModel>();
        var heroes = XmlModel.GetAll<XmlHeroFight>();
        // Rows of the races 2, 1, 2 give the tabs 1 and 2; the last argument is the sought hero's
        // race, or 0 if no row has him.
        mRaces.Show(ResourceType.HeroBid, [.. heroes.Select(static row => row.race).Distinct().Order()], race => mGrid.DataProvider = new ListCollection(heroes.FindAll(row => row.race == race)),
            heroes.Find(row => row.hero_id == model.SoughtHero)?.race ?? 0);
        // Used up once the tabs are made, so that a later visit doesn't look for him again.
        model.SoughtHero = 0;
        // Pieces have come, also with an answer that was lost.
        this.Observe(model, HeroChallanceModel.OPEN_SUCCESS, _ => mGrid.BindAnew());
        this.Observe(model, HeroChallanceModel.CHALLENGE_SUCCESS, _ => mGrid.BindAnew());
        this.KeepAsking(model.DoOpenHeroFight);
    }

    public void OnClose() => ModuleManager.Back(Object, ModuleName.Activity);

    public void OnDescription() => ExplainPopup.Show(rules);

    void OnHero(XmlHeroFight row)
    {
        if (GlobalModel.GetUser().level < row.open_lv)
            LabelAlert.Show($"需要{row.open_lv}级才能进行挑战");
        else
            mFightView.Show(row);
    }
}
