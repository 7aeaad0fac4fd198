/*
 * Writes one line of the summary of several fights: the pass, the outcome and the stars, where a
 * win counts three and anything else none.
 */
namespace Sixfold;

/// <summary>One of several fights: won with all stars, or lost.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleAutoIremRenderer")]
public sealed class HellBattleAtuoItemRenderer : Cell<HellBattleAutoValue>
{
    [Child("LabelName")] Label mLblName;
    [Child("LabelBattel")] Label mLblBattle;
    [Child("Star/Label")] Label mLblNum;

    protected override void Show(HellBattleAutoValue fight)
    {
        // Ids start at XmlHellArmy.First, so that id reads as pass 1 and the next one as pass 2.
        mLblName.Text = $"[ffff00]第{fight.hell_id - XmlHellArmy.First + 1}关";
        mLblBattle.Text = fight.win == 1 ? "[00ff00]战斗胜利！" : "[ff0000]战斗失败！";
        mLblNum.Text = fight.win == 1 ? "[00ff00]+3" : "[ff0000]+0";
    }
}
