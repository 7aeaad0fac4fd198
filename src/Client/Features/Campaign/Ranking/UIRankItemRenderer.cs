namespace Sixfold;

/// <summary>A line of the campaign's or the tower's ranking.</summary>
[ForScripts]
[OnTemplate("Dungeon/RankItemRenderer")]
public sealed class UIRankItemRenderer : UIItemRenderer
{
    const int best = 3;

    /// <summary>Names of the highest on the tower: orange, magenta and cyan, as light as their rows need them.</summary>
    static readonly string[] colours = ["[ffc08a]", "[ffb0ff]", "[8affff]"];

    [Child("Background")] Sprite background;
    [Child("RankNumLabel")] Label rankNumLabel;
    [Child("Head/Border")] Sprite headBorder;
    [Child("Head/Icon")] Sprite headIcon;
    [Child("Name")] Label rankName;
    [Child("Level")] Label level;
    [Child("FightNum")] Label fightNum;
    [Child("Star")] Sprite star;
    [Child("Logo")] FamilyWarLogo mLogoSprite;
    [Child("Progress")] Label progressValueLabel;
    [Child("Chapter")] Label progressDescLabel;

    protected override void CommitData()
    {
        if (Data is FubenOrderListVO row)
        {
            Show(row.order, row.hero_id, row.level, row.battle_num, $"{row.star}", XmlModel.Get<XmlDungeon>(row.max_fuben_id)?.name ?? "");
            mLogoSprite.Data = row.huid;
            rankName.Text = (row.order == 1 ? colours[0] : "") + Label.LiteralLine(row.name);
        }
        else if (Data is TowerOrderVO floor)
        {
            Show(floor.order, floor.hero_id, floor.level, floor.battle_num, $"{floor.floor}关", "");
            mLogoSprite.Data = floor.huid;
            rankName.Text = colours.ElementAtOrDefault(floor.order - 1) + Label.LiteralLine(floor.nickname);
        }
    }

    void Show(int order, int heroId, int heroLevel, long power, string progress, string chapter)
    {
        background.Picture = "rank_item_bg" + (order <= best ? $"{order}" : "");
        rankNumLabel.Text = $"{order}";
        var hero = XmlModel.Get<XmlHero>(heroId);
        headBorder.Picture = $"hero_frame_{hero?.quality ?? 0}";
        headIcon.Picture = hero?.head_icon ?? "";
        level.Text = $"Lv.{heroLevel}";
        fightNum.Text = StringHelper.FormatNumber(power);
        progressValueLabel.Text = progress;
        progressDescLabel.Text = chapter;
        star.Object.Y = progressValueLabel.Object.Y = chapter.Length > 0 ? -36 : -53;
        star.Object.Active = Data is FubenOrderListVO;
    }

    public void OnHead()
    {
        var player = Data switch
        {
            FubenOrderListVO row => row.cuser_id,
            TowerOrderVO floor => floor.cuser_id,
            _ => 0,
        };
        if (player > 0)
            CheckFormationPopup.Show(player, "", "", null);
    }
}
