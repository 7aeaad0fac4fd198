/*
 * Names the god to be slain and lists the reward for each member, for the kind that
 * DragonBossBattleController has chosen.
 */
namespace Sixfold;

/// <summary>What every member gets when a god falls.</summary>
[ForScripts]
public sealed class DragonBossBattleMaxCanvas : Cell<XmlBoss>
{
    [Child("Label")] Label mLblTittle;
    [Child("Grid")] Grid mGrid;

    protected override void Show(XmlBoss kind)
    {
        // Without a hero, title and rewards stay as they were.
        if (XmlModel.Get<XmlHero>(kind.dragon_id) is not { } hero)
            return;
        mLblTittle.Text = $"[ffff00]击杀{ColorConfig.GetColorStr(hero.quality)}{hero.name}[-]每位成员可获得：";
        RewardCells.Fill(mGrid, RewardCells.ByNumber(ResourceValue.ParseAll(kind.kill_reward_each)));
    }
}
