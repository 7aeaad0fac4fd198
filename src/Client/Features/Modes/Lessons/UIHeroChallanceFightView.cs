/*
 * Shows one famous hero before the fight and starts one fight or twelve. Show sets Data, from
 * which CommitData draws the cost, the buttons and the hearts; OnClickFight and OnClickMoreFight
 * end in Fight, which checks the tokens and sends the request through HeroChallanceModel. The
 * model's two events redraw the view, since hearts and tokens may have changed.
 */
namespace Sixfold;

/// <summary>Before the fight: who it is against, what it brings and costs, and how full the hearts are.</summary>
[ForScripts]
public sealed class UIHeroChallanceFightView : UIScriptBehaviour
{
    const int many = 12;

    [Child("Picture")] HeroPicture heroIcon;
    [Child("Name")] Label mName;
    [Child("GoodsItem")] UIGoodsItemRenderer goodsItem;
    [Child("NeedLabel")] Label mNeedLabel;
    [Child("Lucky")] SceneObject mLucky;
    [Child("NormalGetButton")] Button normalGetButton;
    [Child("MoreGetButton")] Button moreGetButton;

    /// <summary>
    /// Set in OnStart, which must have run before CommitData or Fight uses it.
    /// </summary>
    HeroChallanceModel mModel;

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    public void Show(XmlHeroFight row)
    {
        Object.Active = true;
        Data = row;
    }

    public void OnClose() => Object.Active = false;

    public void OnClickFight() => Fight(1);

    public void OnClickMoreFight()
    {
        if (Data is XmlHeroFight row && GlobalModel.GetUser().vip_lv < row.vip)
            LabelAlert.Show($"该功能需VIP{row.vip}开放！");
        else
            Fight(many);
    }

    protected override void OnStart()
    {
        goodsItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        mModel = ModelManager.GetModel<HeroChallanceModel>();
        this.Observe(mModel, HeroChallanceModel.OPEN_SUCCESS, _ => InvalidNow());
        this.Observe(mModel, HeroChallanceModel.CHALLENGE_SUCCESS, _ => InvalidNow());
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Data is not XmlHeroFight row)
            return;
        heroIcon.Show(new HeroValue { hero_id = row.hero_id });
        mName.WriteName(row.hero_name, XmlModel.Get<XmlHero>(row.hero_id)?.quality ?? 1);
        goodsItem.Data = new HeroDebrisValue { id = row.hero_piece, num = 1 };
        var tokens = Player.GetDirectCountByID(HeroChallanceModel.Token);
        mNeedLabel.Text = CostText.Of(tokens, row.cost);
        normalGetButton.IsDim = tokens < row.cost;
        // Repeats the conditions of OnClickMoreFight and Fight, so they must change together. With
        // a cost of 2, twelve fights need 24 tokens.
        moreGetButton.IsDim = tokens < row.cost * many || GlobalModel.GetUser().vip_lv < row.vip;
        var luck = mModel.GetLuckyById(row.hero_id);
        // Children count from 0: a luck of 3 lights the hearts 0, 1 and 2 and leaves the rest
        // dark.
        foreach (var (index, heart) in mLucky.Children.Index())
            heart.Get<Sprite>()!.Picture = index < luck ? "Heart" : "Heart_D";
    }

    void Fight(int count)
    {
        if (Data is not XmlHeroFight row)
            return;
        AudioManager.GetInstance().PlaySound("kaigao");
        // Checked before the request, because the model sends it without looking at the tokens.
        if (Player.GetDirectCountByID(HeroChallanceModel.Token) < row.cost * count)
            LabelAlert.Show("武将令不够，无法挑战！");
        else
            mModel.DoHeroFightProcRequest(row.hero_id, count);
    }
}
