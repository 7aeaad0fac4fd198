/*
 * Draws one row of the list: damage, level, name with guild, and the rank that
 * BossBattleTopListVO.Read has counted from 1. OnFormation passes the record up as CLICK, which
 * DangerPopupController answers by showing that player's formation.
 */
namespace Sixfold;

/// <summary>One of the ten.</summary>
[ForScripts]
[OnTemplate("BossBattle/BossDangerItemRenderer")]
public sealed class BossDangerItemRenderer : Cell<BossBattleTopListVO>
{
    public const string CLICK = "clickItem";

    [Child("Danger")] Label lblDanger;
    [Child("Level")] Label lblLevel;
    [Child("Name")] Label lblName;
    [Child("Rank")] Label lblRank;

    protected override void Show(BossBattleTopListVO row)
    {
        lblDanger.Text = $"[ff6600]造成伤害总量：[-][3cfd00]{row.hurt_hp}";
        lblLevel.Text = $"Lv.{row.level}";
        lblName.Text = Label.LiteralLine(row.nickname) + UserText.Guild(row.family_name, "[ff6600]", " ");
        lblRank.Text = $"{row.rank}";
    }

    public void OnFormation() => eventHandler?.Invoke(CLICK, Record);
}
