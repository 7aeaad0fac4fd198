/*
 * Runs the feeding screen around one hero, whom CommitData reads from HeroFeeding.Guest and draws.
 * OnStart and OnChosen write the htid of the hero to the model's HeroTid before they call
 * CommitData. The picker reports its choice through the model's HERO_CHOSEN, not to this class
 * directly. HeroFeeding calls back through Fed and Confirm, and OnFed then changes only the card.
 */
namespace Sixfold;

/// <summary>The screen where all heroes can be fed, one after the other.</summary>
[ForScripts]
[OnTemplate("DaoHeng/DaoHengModule")]
public sealed class DaoHengController : Controller
{
    const float slideTime = 0.3f;
    const float slideWay = 314;

    [Child("DaoHengHeroPanel")] DaoHengHeroPanelController mHeroes;
    [Child("DaoHengCanvas/HeroBody/HeroList")] DaoHengBodyItemRendererController mBody;
    [Child("DaoHengCanvas/Nobody")] SceneObject mNobody;
    [Child("DaoHengCanvas/Baoji/ImgBaoji")] Sprite mLucky;
    [Child("DaoHengCanvas/Bottom")] HeroFeeding mFeeding;
    [Child("DaoHengCanvas/NatureCanvas")] SceneObject mNature;
    [Child("DaoHengCanvas/NatureCanvas/LabelDesc")] Label mTitle;
    [Child("DaoHengCanvas/NatureCanvas/Btn")] Button mSlide;

    float mClosedPlace;

    /// <summary>
    /// Any place left of the start counts as open, also midway through a slide.
    /// </summary>
    bool IsNatureClosed => mNature.X >= mClosedPlace;

    static DaoHengModel Model => ModelManager.GetModel<DaoHengModel>();

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    protected override void OnStart()
    {
        this.Observe(Model, DaoHengModel.HERO_CHOSEN, OnChosen);
        this.Observe(Player, GlobalEventType.ANSWER_LOST, _ => mBody.Data = HeroFeeding.Guest);
        // The template's own place is the closed one, so it has to be read before CommitData,
        // which may slide the panel open.
        mClosedPlace = mNature.X;
        mFeeding.Fed = OnFed;
        mFeeding.Confirm = Ask;
        // When the present guest is missing or has no AffectionTable, the first in GetHaveHero's
        // order who can be fed takes over; 0 stands for nobody.
        if (!CanBeFed(HeroFeeding.Guest))
            Model.HeroTid = Model.GetHaveHero().Select(FriendOf).FirstOrDefault(CanBeFed)?.htid ?? 0;
        CommitData();
    }

    public void OnClose() => ModuleManager.Back(Object);

    /// <summary>For scripts that have changed the card.</summary>
    public void OnMoveFinish(SceneObject? card) => CommitData();

    /// <summary>
    /// A hero at the top, such as level 10 in a table of 10 needs, has the panel slid open. It
    /// isn't slid shut here for the next hero, and a hero without a table doesn't open it, as a
    /// comparison with null is false.
    /// </summary>
    public void CommitData()
    {
        var guest = HeroFeeding.Guest;
        mBody.Object.Active = mFeeding.Object.Active = mNature.Active = guest is not null;
        mNobody.Active = guest is null;
        mBody.Data = guest;
        mTitle.Text = XmlModel.Get<XmlHero>(guest?.hero_id ?? 0)?.name + "的属性加成";
        mFeeding.Show();
        // Whoever can't become fonder shows what all of it has brought.
        if (IsNatureClosed && guest is not null && AffectionTable.Of(guest.hero_id, XmlModel.GetInstance())?.Top <= guest.daoheng_lv)
            SlideNature();
    }

    static bool CanBeFed(HeroValue? hero) => hero is not null && AffectionTable.Of(hero.hero_id, XmlModel.GetInstance()) is not null;

    /// <summary>Of several heroes of one name the one who knows the player best; where nobody does, the one who stands in the line-up.</summary>
    static HeroValue? FriendOf(DaoHengHeroValue affection) =>
        Player.Heroes.Where(hero => hero.hero_id == affection.hero_id).MaxBy(static hero => (hero.daoheng_lv, hero.now_exp, hero.hpos > 0));

    public void OnClickChoose()
    {
        mHeroes.Object.Active = true;
        mHeroes.Data = Model.DaoHengHeroVO.FindAll(static affection => AffectionTable.Of(affection.hero_id, XmlModel.GetInstance()) is not null);
    }

    void OnChosen(object? data)
    {
        // The picker knows only a hero_id, so FriendOf finds the hero itself; if none is left, the
        // picker stays open.
        if (data is not DaoHengHeroValue affection || FriendOf(affection) is not { } hero)
            return;
        Model.HeroTid = hero.htid;
        mHeroes.Object.Active = false;
        CommitData();
    }

    void OnFed(HeroValue before, DaoHengHeroValue after)
    {
        if (after.is_bj == 1)
            ShowLuck();
        else
            HeroFeeding.Toast(before, after);
        // The card shows the level but no experience, so it needs no change until the level rises.
        if (after.daoheng_lv == before.daoheng_lv)
            return;
        // The level goes into a copy, so that the hero handed in keeps its old one.
        var risen = ObjectHelper.Copy(before);
        risen.daoheng_lv = after.daoheng_lv;
        mBody.Data = risen;
    }

    /// <summary>A gift that filled the level at once.</summary>
    void ShowLuck()
    {
        mLucky.Object.Active = true;
        // The last run faded it to 0.
        mLucky.Alpha = 1;
        var grow = Grow.Begin(mLucky.Object, 0.2f, Vector2.One, new Vector2(2));
        // Drops a callback left by a run that was cut short, which would otherwise start a second
        // fade.
        grow.Ended.Clear();
        grow.Ended.AddOnce(() =>
        {
            var fade = Fade.Begin(mLucky.Object, 1, 0);
            fade.Ended.Clear();
            fade.Ended.AddOnce(() => mLucky.Object.Active = false);
        });
    }

    public void SlideNature()
    {
        var opens = IsNatureClosed;
        // Both ends are reckoned from mClosedPlace and not from the present X, so clicks midway
        // add up to no drift: with 500 as the closed place, the panel goes to 186 and back to 500.
        Move.Begin(mNature, slideTime, mNature.Position with { X = opens ? mClosedPlace - slideWay : mClosedPlace }).Ease = Easing.Out;
        mSlide.Normal = opens ? "Common/Heroes:BtnNature_2" : "Common/Heroes:BtnNature_1";
    }

    void Ask(Action goOn) => Alert.Ask("系统将会自动赠送所有食物，赠送完或升级则会停止，是否确定一键赠送？", () =>
    {
        // The screen may have gone while the question stood open.
        if (!IsDestroyed)
            goOn();
    });
}
