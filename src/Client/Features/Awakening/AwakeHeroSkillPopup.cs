/*
 * Shows one awakening skill as a cell with its description in a single popup. Show opens the
 * popup, stores the skill, redraws and then tells scripts, while OnStart makes the cell that
 * CommitData fills.
 */
namespace Sixfold;

/// <summary>Tells about one awakening skill.</summary>
[ForScripts]
[OnTemplate("Awake/AwakeHeroSkillPopup")]
public sealed class AwakeHeroSkillPopup : SinglePopup<AwakeHeroSkillPopup>
{
    /// <summary>Set by scripts: the popup's object and the skill as JSON text.</summary>
    public static Action<SceneObject, string>? onShow;

    [Child("Main/Skill")] SceneObject mSkill;
    [Child("Main/Desc/Label")] Label mDescription;

    UIGoodsItemRenderer mCell;
    AwakenSkillVO? mData;

    public static AwakeHeroSkillPopup? Show(AwakenSkillVO data)
    {
        if (OpenOne() is not { } popup)
            return null;
        popup.mData = data;
        // Comes after mData is set, since CommitData reads the skill from there.
        popup.InvalidNow();
        onShow?.Invoke(popup.Object, Json.Write(data));
        return popup;
    }

    /// <summary>
    /// Describes a skill by id and level alone, with no hero owning it.
    /// </summary>
    public static AwakeHeroSkillPopup? Show(int id, int level) => Show(new AwakenSkillVO { id = id, level = level });

    public void OnClickClose() => Close();

    protected override void OnStart()
    {
        mCell = UIGoodsItemRenderer.Make(mSkill);
        mCell.Object.Position = new Vector2(-194, 2);
        base.OnStart();
    }

    protected override void CommitData()
    {
        mCell.Data = mData;
        mDescription.Describe(mData);
    }
}
