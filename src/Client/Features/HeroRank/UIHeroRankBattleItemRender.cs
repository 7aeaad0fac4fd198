/*
 * Fills one opponent's row for either race and passes a press of its fight button, with the row's
 * Record, to eventHandler.
 */
namespace Sixfold;

/// <summary>An opponent of a race.</summary>
[ForScripts]
[OnTemplate("HeroRank/HeroRankBattleItemRender")]
public sealed class UIHeroRankBattleItemRender : HeroRankPersonRow<HeroRankBattleItemValue>
{
    [Child("Status")] SceneObject mStatus;
    [Child("Panel/Overlay")] SceneObject mOverlay;
    [Child("Battle")] Button mBattle;

    protected override void Show(HeroRankBattleItemValue row)
    {
        var enemy = row.enemy;
        var isRankRace = row.battleType == HeroRankModel.RankRace;
        // The player's own row takes battle_num from the user, because pnum holds his money there
        // and not his power.
        Show(enemy.nickname, enemy.fname, $"Lv.{enemy.level}", row.isMySelf ? GlobalModel.GetUser().battle_num : enemy.pnum, enemy.herolist,
            isRankRace ? $"排名: {enemy.rank}" : $"击败获得: {enemy.score}积分", row.isMySelf);
        mOverlay.Active = mStatus.Active = enemy.isf == 1;
        // Nobody can fight himself, somebody already beaten, or anybody once OverTime has run out.
        mBattle.Object.Active = enemy.isf == 0 && !row.isMySelf && ModelManager.GetModel<HeroRankModel>().OverTime > 0;
    }

    public void OnBattle() => eventHandler?.Invoke("OnClickBattle", Record);
}
