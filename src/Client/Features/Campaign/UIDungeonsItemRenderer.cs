/*
 * Draws one entry of the campaign's list and reports touches on it. CommitData chooses the kind by
 * the type of Data, lets Draw set the common parts and hide the optional ones, then shows what
 * that kind needs; Close greys the cover and gives the reason. OnClick and OnAddCount read the
 * same Data again and pass an event to eventHandler. Data whose table row is missing is not drawn,
 * so the view keeps what it showed before.
 */
namespace Sixfold;

/// <summary>A chapter, an elite stage or a kind of activity in the campaign's list.</summary>
[ForScripts]
[OnTemplate("Dungeon/DungeonsItemRenderer")]
public sealed class UIDungeonsItemRenderer : UIItemRenderer
{
    const int coins = 1;

    [Child("Cover")] Picture dungeonBackground;
    [Child("NameBackground")] Sprite nameBackground;
    [Child("NameBackground/Name")] Label dungeonName;
    [Child("Pass")] Sprite pass;
    [Child("Star")] SceneObject star;
    [Child("Star/Label")] Label starLabel;
    [Child("Condition")] SceneObject condition;
    [Child("Condition/Label")] Label enterCondition;
    [Child("Strength")] Label strength;
    [Child("SurplusCount")] Label surplusCount;
    [Child("Add")] Button addActivityCount;
    [Child("RedPoint")] Sprite redPoint;

    readonly DungeonModel mModel = ModelManager.GetModel<DungeonModel>();

    static int Level => GlobalModel.GetUser().level;

    /// <summary>What opens an elite stage: the chapter of the same name, and the stage before.</summary>
    /// <returns>Empty when the tables don't say.</returns>
    public static string Condition(DungeonModel model, FubenEliteListVO stage)
    {
        if (XmlModel.Get<XmlEliteDungeon>(stage.elite_id) is not { open_mission_id: > 0 } row)
            return "";
        // The required chapter is one below open_mission_id: 5 asks for chapter 4.
        var chapter = row.open_mission_id - 1;
        // Once that chapter is passed it no longer holds the stage back, so the stage before is
        // named instead. A chapter the model doesn't know counts as not passed.
        var name = model.GetDungeonData(chapter) is { } known && model.isNormalDungeonPass(known.npc_info)
            ? XmlModel.Get<XmlEliteDungeon>(row.before_eliteid)?.name
            : XmlModel.Get<XmlDungeon>(chapter)?.name;
        return name is null ? "" : "开启条件：通关" + name;
    }

    protected override void CommitData()
    {
        switch (Data)
        {
            case FubenDungeonListVO chapter when XmlModel.Get<XmlDungeon>(chapter.dungeon_id) is { } row:
                // Draw comes first for each kind: it hides the optional parts and resets the tint,
                // which would undo the later steps.
                Draw(row.name, row.mission_cover_image, "blue_namebg");
                DrawChapter(chapter, row);
                break;
            case FubenEliteListVO stage when XmlModel.Get<XmlEliteDungeon>(stage.elite_id) is { } row:
                Draw(row.name, row.cover_image, "purple_namebg");
                // Either flag at 1 keeps the stage from being greyed. An empty condition falls
                // back to a general text.
                if (stage.is_open != 1 && stage.search != 1)
                    Close(Condition(mModel, stage) is { Length: > 0 } reason ? reason : "该副本暂未开放！");
                break;
            case FubenActivityListVO group when GetDungeonXmlByType(group.dungeon_id) is { } row:
                Draw(row.name, row.cover_image, "blue_namebg");
                DrawActivity(group, row);
                break;
        }
    }

    /// <summary>
    /// Several rows can share a new_type, one for each difficulty; the first in table order lends
    /// its name, cover, level and days to the whole kind. Null when no row has it.
    /// </summary>
    public XmlActivityDungeon? GetDungeonXmlByType(int kind) => XmlModel.GetAll<XmlActivityDungeon>().FirstOrDefault(row => row.new_type == kind);

    /// <summary>What all kinds have; the rest is hidden until its kind shows it.</summary>
    void Draw(string name, string cover, string plate)
    {
        dungeonName.Text = name;
        nameBackground.Picture = plate;
        dungeonBackground.Image = AssetManager.Instace.LoadTexture(AssetURI.GetTexturePath(ModuleName.Dungeon, cover));
        dungeonBackground.Tint = Colour.White;
        // Parts switched on for earlier Data would otherwise stay visible when the renderer gets
        // another kind.
        foreach (var part in (SceneObject[])[pass.Object, star, condition, strength.Object, surplusCount.Object, addActivityCount.Object, redPoint.Object])
            part.Active = false;
    }

    void Close(string reason)
    {
        condition.Active = true;
        enterCondition.Text = reason;
        dungeonBackground.Tint = ColorConfig.Gray;
    }

    void DrawChapter(FubenDungeonListVO chapter, XmlDungeon row)
    {
        star.Active = chapter.all_stars > 0;
        starLabel.Text = $"{chapter.cur_star}/{chapter.all_stars}";
        redPoint.Object.Active = chapter.isRedPoint == 1;
        // The flag and the player's level must both allow entry. The pass mark also needs at least
        // one place, so a chapter with an empty list doesn't get it.
        if (chapter.is_open != 1 || Level < row.level_limit1)
            Close(row.mission_show_name);
        else
            pass.Object.Active = chapter.npc_info.Length > 0 && mModel.isNormalDungeonPass(chapter.npc_info);
    }

    void DrawActivity(FubenActivityListVO group, XmlActivityDungeon row)
    {
        // The level is checked before the day, so a player below open_lv reads about the level
        // even on a closed day.
        if (Level < row.open_lv)
        {
            Close($"需要{row.open_lv}级开放");
            return;
        }

        // The return leaves count, button and red point hidden, as Draw set them.
        if (group.cost_energy == 2)
        {
            Close(string.IsNullOrEmpty(row.open_day) ? "" : "周" + TimeHelper.GetWeekString(row.open_day) + "开启");
            return;
        }

        surplusCount.Object.Active = addActivityCount.Object.Active = true;
        surplusCount.Text = $"挑战次数：{group.proc}";
        redPoint.Object.Active = group is { cost_energy: 1, proc: > 0 };
        // The token line is for kind 1 alone; other kinds get the text too, but it stays hidden.
        strength.Object.Active = group.dungeon_id == coins;
        strength.Text = $"[00ff00]可使用[ff00ff]聚财牌[00ff00]强行挑战(拥有:{ModelManager.GetModel<GlobalModel>().GetDirectCountByID(DungeonController.coinToken)})";
    }

    protected override void OnClick()
    {
        // Chapters and elite stages send their event even when they are drawn closed, so the
        // listener has to judge entry. Activities are checked here, level before day as in
        // DrawActivity.
        switch (Data)
        {
            case FubenDungeonListVO:
                eventHandler?.Invoke(DungeonEventType.GENERAL_DUNGEON, Data);
                break;
            case FubenEliteListVO:
                eventHandler?.Invoke(DungeonEventType.ELITE_DUNGEON, Data);
                break;
            case FubenActivityListVO group when GetDungeonXmlByType(group.dungeon_id) is { } row:
                if (Level < row.open_lv)
                    LabelAlert.Show($"需{row.open_lv}级开放");
                else if (group.cost_energy == 2)
                    LabelAlert.Show("副本开放时间未到");
                else
                    eventHandler?.Invoke(DungeonEventType.ACTIVITY_DUNGEON, Data);
                break;
        }
    }

    public void OnAddCount()
    {
        if (Data is not FubenActivityListVO group)
            return;
        // Attempts can be bought only when none are left: proc 0 sends the kind, proc 1 shows the
        // alert.
        if (group.proc < 1)
            eventHandler?.Invoke(DungeonEventType.ACTIVITY_PRE_BUY_TYPE, group.dungeon_id);
        else
            Alert.Show("请使用完剩余次数再选择购买！");
    }
}
