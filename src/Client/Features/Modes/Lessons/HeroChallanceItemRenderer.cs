/*
 * Shows a famous hero with the player's pieces of him as a bar and a count. The goods item's event
 * is passed on as the cell's own, with its record, and HeroChallanceController then checks the
 * level.
 */
namespace Sixfold;

/// <summary>A famous hero, and how many of his pieces the player has.</summary>
[ForScripts]
[OnTemplate("HeroChallance/HeroChallanceItemRenderer")]
public sealed class HeroChallanceItemRenderer : Cell<XmlHeroFight>
{
    [Child("Item")] UIGoodsItemRenderer mItemRender;
    [Child("Black")] SceneObject mBlack;
    [Child("Black/Label")] Label mLimitLv;
    [Child("ProgressBgHero")] Bar mProgress;
    [Child("ProgressBgHero/Label")] Label mProgressLabel;

    protected override void OnStart()
    {
        mItemRender.eventHandler = (_, _) => eventHandler?.Invoke("OnClickHero", Record);
        base.OnStart();
    }

    protected override void Show(XmlHeroFight row)
    {
        mItemRender.Data = new HeroValue { hero_id = row.hero_id };
        mBlack.Active = GlobalModel.GetUser().level < row.open_lv;
        mLimitLv.Text = $"{row.open_lv}级开放";
        var owned = ModelManager.GetModel<GlobalModel>().GetHeroDebrisByID(row.hero_piece)?.num ?? 0;
        // The cast keeps the fraction: 15 of 60 give 0.25, where whole numbers would give 0.
        mProgress.Value = (float)owned / row.need_piece;
        mProgressLabel.Text = $"{owned}/{row.need_piece}";
    }
}
