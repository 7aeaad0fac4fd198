/*
 * Shows the gifts of the first recharge, taken from the row of VIP level 0, with a hero as their
 * picture. Gifts and hero are set once at the start; afterwards only the button changes, when
 * haspay is updated.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("FirstCharge/FirstChargeModule")]
public sealed class FirstChargeController : Component
{
    [Child] EventPage mPage;
    [Child("Hero")] Picture mHero;
    [Child("Name")] Label mName;
    [Child("Rewards")] Grid mRewards;
    [Child("Charge")] Button mCharge;

    public void OnCharge() => RechargePopup.Show(1);

    protected override void OnStart()
    {
        (mPage.Title, mPage.About) = ("首充好礼", "第一回总要客气些。\n不论充多少，下面这些都归你。");
        // Without that row the page keeps its title and text, and nothing is observed or drawn.
        if (XmlModel.Get<XmlVipLevel>(0) is not { } row)
            return;
        var (gifts, shown) = (ResourceValue.ParseAll(row.rewards_desc), ResourceValue.ParseAll(row.first_show));
        // The tid serves as a mark here: 1 makes FirstChargeItemRenderer light its effect. It must
        // be set before ShowEach.
        foreach (var gift in gifts)
            gift.tid = shown.Exists(best => best.id == gift.id) ? 1 : 0;
        mRewards.Object.ShowEach<FirstChargeItemRenderer>(gifts);
        mRewards.Place();
        // The first entry of first_show gives the hero; if no hero has that id, picture and name
        // are left alone.
        if (shown is [{ } best, ..] && XmlModel.Get<XmlHero>(best.id) is { } hero)
        {
            mHero.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));
            mName.WriteName(hero.name, hero.quality);
        }

        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_HASPAY, _ => Draw());
        Draw();
    }

    void Draw()
    {
        if (GlobalModel.GetUser().haspay == 1)
            mCharge.Refuse(ButtonState.Claimed);
        else
            mCharge.Offer("去充值");
    }
}
