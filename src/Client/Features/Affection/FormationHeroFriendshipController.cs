/*
 * Shows one hero's card, power, nature pages and gold price, and feeds it through HeroFeeding.
 * CommitData draws everything for the present Hero and does nothing without one. OnFed works from
 * the answer instead and changes only what a gift alters. The nature pages raise and lower
 * mOverlay through their Handler while they slide.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>Where one hero becomes a friend, by food or for gold.</summary>
[ForScripts]
[OnTemplate("Formation/HeroFriendship")]
public sealed class FormationHeroFriendshipController : HostedHeroView
{
    [Child("Center/HeroBody")] DaoHengBodyItemRendererController mBody;
    [Child("Center/HeroBody/Power")] HeroPowerLabel mPower;
    [Child("Center/HeroBody/Effect/Sprite")] UIAnimation mRisen;
    [Child("Center/NatureCanvas")] DaohengNatureCanvas mNature;
    [Child("Bottom")] HeroFeeding mFeeding;
    [Child("Bottom/BtnGold")] Button mGold;
    [Child("Bottom/BtnGold/Price")] Label mPrice;
    [Child("Overlay")] SceneObject mOverlay;

    protected override void OnStart()
    {
        mFeeding.Fed = OnFed;
        // Goes on without a question if the player has silenced it today.
        mFeeding.Confirm = FormationFriendshipEatAlert.Ask;
        mNature.Handler = (type, _) => mOverlay.Active = type == "OnStartTween";
        mRisen.onFinished = () => mRisen.Object.Active = false;
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_HERO_POWER, _ => ShowPower());
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Hero is not { } hero)
            return;
        // The line-up goes from one hero to the next without a word.
        ModelManager.GetModel<DaoHengModel>().HeroTid = hero.htid;
        mBody.Data = hero;
        mNature.Data = hero;
        mFeeding.Show();
        WritePrice(hero.hero_id, hero.daoheng_lv, hero.now_exp);
        ShowPower();
    }

    public void OnBody() => Tell("OnClickBody", Data);

    void ShowPower() => mPower.Slot = Hero?.hpos ?? 0;

    void WritePrice(int heroId, int level, int experience)
    {
        var table = AffectionTable.Of(heroId, XmlModel.GetInstance());
        // Off at the top, where Need is 0, and for a hero without a table, where the comparison
        // with null is false.
        mGold.Usable = table?.Need(level) > 0;
        // With a need of 100 and 30 gathered, 70 are missing; that rounds up to 3 gifts of 25, so
        // 60 gold.
        mPrice.Text = (table?.PriceOfRest(level, experience) ?? 0).ToString(CultureInfo.InvariantCulture);
    }

    public void OnClickGold() => Alert.Ask("是否确认使用元宝赠送?", () =>
    {
        if (!IsDestroyed)
            mFeeding.GiveGold();
    }, "提示");

    void OnFed(HeroValue before, DaoHengHeroValue after)
    {
        HeroFeeding.Toast(before, after);
        // Written before the level is compared, since experience alone already lowers the price.
        WritePrice(after.hero_id, after.daoheng_lv, after.now_exp);
        if (after.daoheng_lv == before.daoheng_lv)
            return;
        mRisen.ShowAnew();
        var risen = ObjectHelper.Copy(before);
        (risen.daoheng_lv, risen.now_exp) = (after.daoheng_lv, after.now_exp);
        mBody.Data = risen;
        // Setting Data instead would reset the pages to the list, even if the player is looking at
        // the sums.
        mNature.UpdateAttribute(risen);
    }
}
