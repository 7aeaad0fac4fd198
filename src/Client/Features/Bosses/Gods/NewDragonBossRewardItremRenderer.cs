namespace Sixfold;

/// <summary>A god, and what its fall brings.</summary>
[ForScripts]
[OnTemplate("NewDragonBossBattle/NewDragonBossBattleRewardItemRenderer")]
public sealed class NewDragonBossRewardItremRenderer : UIItemRenderer
{
    [Child("Head")] HeroHead mIcon;
    [Child("Title")] Label mTitle;
    [Child("Rewards")] Grid mRewards;

    protected override void CommitData()
    {
        if (mData is not NewDragonBossData god || XmlBoss.Of(god.draid) is not { } row || XmlModel.Get<XmlHero>(god.draid) is not { } hero)
            return;
        mIcon.Show(hero);
        mTitle.Text = $"[ffff00]击杀{ColorConfig.GetColorStr(hero.quality)}{hero.name}[-]每位成员可获得：";
        RewardCells.Fill(mRewards, RewardCells.ByNumber(ResourceValue.ParseAll(row.kill_reward_each)));
    }
}
