namespace Sixfold;

/// <summary>A god that has not been called yet.</summary>
[ForScripts]
[OnTemplate("NewDragonBossBattle/NewDragonBossBattleItemRenderer")]
public sealed class NewDragonBossInfoItemRenderer : Cell<NewDragonBossData>
{
    [Child("Name")] Label mLblName;
    [Child("Body")] Picture mBoss;
    [Child("Icon")] Sprite mIcon;
    [Child("Bar")] Bar mNeed;
    [Child("Bar/Label")] Label mLblNeed;
    [Child("Rewards")] Grid mRewards;

    protected override void Show(NewDragonBossData god)
    {
        if (XmlBoss.Of(god.draid) is not { } row || XmlModel.Get<XmlHero>(god.draid) is not { } hero)
            return;
        mLblName.Text = ColorConfig.GetColorStr(hero.quality) + hero.name;
        mBoss.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));
        var need = ResourceValue.ParseAll(row.ballneed)[0];
        mIcon.Picture = GrabPearlModel.PictureOf(need.id);
        mNeed.Value = Math.Min((float)god.num / need.num, 1);
        mLblNeed.Text = $"{god.num}/{need.num}";
        RewardCells.Fill(mRewards, RewardCells.ByNumber(ResourceValue.ParseAll(row.kill_reward_each)));
    }
}
