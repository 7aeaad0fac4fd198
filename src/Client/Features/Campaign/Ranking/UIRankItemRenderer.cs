namespace Sixfold;

[ForScripts]
[OnTemplate("Dungeon/RankItemRenderer")]
public sealed class UIRankItemRenderer : UIItemRenderer
{
    const int best = 3;

    [Child("Background")] Sprite background;
    [Child("RankNumLabel")] Label rankNumLabel;
    [Child("Head/Border")] Sprite headBorder;
    [Child("Head/Icon")] Sprite headIcon;
    [Child("Name")] Label rankName;
    [Child("Level")] Label level;
    [Child("FightNum")] Label fightNum;
    [Child("Star/Label")] Label progressValueLabel;

    protected override void CommitData()
    {
        if (Data is not FubenOrderListVO row)
            return;
        background.Picture = "rank_item_bg" + (row.order <= best ? $"{row.order}" : "");
        rankNumLabel.Text = $"{row.order}";
        var hero = XmlModel.Get<XmlHero>(row.hero_id);
        headBorder.Picture = $"hero_frame_{hero?.quality ?? 0}";
        headIcon.Picture = hero?.head_icon ?? "";
        rankName.Text = Label.LiteralLine(row.name);
        level.Text = $"Lv.{row.level}";
        fightNum.Text = StringHelper.FormatNumber(row.battle_num);
        progressValueLabel.Text = $"{row.star}";
    }

    public void OnHead()
    {
        if (Data is FubenOrderListVO row)
            CheckFormationPopup.Show(row.cuser_id, "", "", null);
    }
}
