/*
 * Shows the lord's plain and rage skills in two places, and swaps that view for a list of
 * replacements. Redraw fills the places from the tree in SkillTreeModel. Change, given the entry
 * of a place, has Choices build the list; given a backup entry from that list, it sends the
 * replace request. Success comes back to OnReplaced, which updates the user's record, returns to
 * the two places and asks for the tree again, and that tree's event runs Redraw.
 */
namespace Sixfold;

/// <summary>The lord with his two skills, and a list of those that can take their places.</summary>
[ForScripts]
[OnTemplate("SkillTree/SkillTreeSkillView")]
public sealed class SkillTreeSkillController : Controller
{
    const int plainKind = 1;
    const int rageKind = 2;

    [Child("NowSkills")] SceneObject mGoNowSkills;
    [Child("NowSkills/Center")] HeroPicture mPicture;
    [Child("NowSkills/Center/HeroInfo")] FormationHeroInfoController mInfo;
    [Child("NowSkills/Bottom/NormalSkill")] UISkillTreeSkillItemRenderer mNormalSkill;
    [Child("NowSkills/Bottom/SpecialSkill")] UISkillTreeSkillItemRenderer mSpecialSkill;
    [Child("BackupSkills")] SceneObject mGoBackupSkills;
    [Child("BackupSkills/ScrollView/ListContent")] UIListContent mList;

    readonly SkillTreeModel mModel = ModelManager.GetModel<SkillTreeModel>();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();

    /// <summary>To be set before it starts.</summary>
    public TypeEventHandler? eventHandler;

    public SceneObject GoNowSkills => mGoNowSkills;

    public SceneObject GoBackupSkills => mGoBackupSkills;

    public bool IsInit { get; private set; }

    /// <summary>What can take a place. Setting it shows the list.</summary>
    public ListCollection? ListSkill
    {
        get => mList.DataProvider;
        set
        {
            // The value isn't checked, so setting null opens the list view as well.
            mList.DataProvider = value;
            ShowList(true);
        }
    }

    protected override void OnStart()
    {
        this.Observe(mModel, SkillTreeTypeEvent.REPLACE_NATURE_TREE_SUCCEED, OnReplaced);
        this.Observe(mModel, SkillTreeTypeEvent.OPEN_NATURE_TREE_SUCCEED, _ => Redraw());
        // When an answer is lost the two places come back, and the choice can be started again
        // from there.
        this.Observe(mGlobalModel, GlobalEventType.ANSWER_LOST, _ => ShowList(false));
        // The handler is copied once, here; one assigned later would not reach the list or the
        // places.
        mList.eventHandler = mNormalSkill.eventHandler = mSpecialSkill.eventHandler = eventHandler;
        IsInit = true;
        Redraw();
    }

    public void ShowList(bool shown)
    {
        mGoBackupSkills.Active = shown;
        mGoNowSkills.Active = !shown;
    }

    public void Redraw()
    {
        // Without a main hero everything stays as it was. The tree can still be missing when
        // OnStart calls this; then only the picture and info are drawn, and the tree event calls
        // again.
        if (mGlobalModel.GetMainHero() is not { } lord)
            return;
        mPicture.Show(lord);
        mInfo.Type = FormationPromoteType.Others;
        mInfo.Data = new FormationItemValue { hero = lord, hpos = lord.hpos };
        if (mModel.Tree is null)
            return;
        mNormalSkill.Data = InUse(plainKind);
        mSpecialSkill.Data = InUse(rageKind);
    }

    SkillTreeSkillItemValue InUse(int kind)
    {
        // TalentInUse reads the third number of the tree's entry for this kind; a missing entry, a
        // shorter one or a 0 there gives null.
        var talent = TalentInUse(kind);
        // baseSkills is filled only when no talent is in use. isBackup stays false, which is how
        // Change knows that this entry is a place and not a choice.
        return new SkillTreeSkillItemValue { type = kind, isActive = true, skills = talent, baseSkills = talent is null ? OwnSkill(kind) : null };
    }

    /// <summary>None while the lord uses his own.</summary>
    SkillTreeItemValue? TalentInUse(int kind) =>
        (kind == plainKind ? mModel.Tree?.normalskill_id : mModel.Tree?.rageskill_id)?.ElementAtOrDefault(2) is > 0 and var row ? mModel.GetSkillTreeItemByID(row) : null;

    XmlBaseSkill? OwnSkill(int kind) => XmlModel.Get<XmlHero>(mGlobalModel.User.hero_id) is { } row
        ? XmlModel.Get<XmlBaseSkill>(kind == plainKind ? row.normalskill_id : row.rageskill_id) : null;

    /// <summary>The player has pressed the button of a skill: in a place it opens the list, in the list it takes the place.</summary>
    public void Change(SkillTreeSkillItemValue entry, ListCollection? talents)
    {
        // The own skill has no talent, so it sends 0 for both the skill type and the id. Nothing
        // changes on this side until the success event arrives.
        if (entry.isBackup)
            mModel.DoReplaceNatureTree(entry.type, entry.skills?.skill_type ?? 0, entry.skills?.Row.id ?? 0);
        else if (talents is not null)
            ListSkill = Choices(entry.type, talents);
    }

    /// <summary>
    /// Keeps the talents whose first skill is of this kind and puts the lord's own skill in front
    /// as the way back. If a rage talent is in use, its entry has isBackup false and the own skill
    /// has it true.
    /// </summary>
    ListCollection Choices(int kind, ListCollection talents)
    {
        var used = TalentInUse(kind);
        return new ListCollection(talents.Cast<SkillTreeItemValue>().Where(talent => talent.skills[0].nororrage == kind)
            .Select(talent => new SkillTreeSkillItemValue { type = kind, skills = talent, isActive = talent.nowLevel > 0, isBackup = talent != used })
            .Prepend(new SkillTreeSkillItemValue { type = kind, baseSkills = OwnSkill(kind), isActive = true, isBackup = used is not null }).ToArray());
    }

    /// <summary>The player's record says it, too, for whoever shows the lord's skills elsewhere.</summary>
    void OnReplaced(object? data)
    {
        if (data is not ASObject request)
            return;
        LabelAlert.Show("替换成功");
        var kind = request.Int("type");
        // An id that finds no talent means the own skill. SkillOf chooses the talent's skill by
        // the user's sex.
        var skill = mModel.GetSkillTreeItemByID(request.Int("id"))?.SkillOf(mGlobalModel.User.sex) ?? OwnSkill(kind);
        if (kind == plainKind)
            mGlobalModel.User.normalskill_id = skill?.id ?? 0;
        else
            mGlobalModel.User.rageskill_id = skill?.id ?? 0;
        ShowList(false);
        // The model's tree isn't touched here, so the places show the new skill only once the tree
        // has come again.
        mModel.DoOpenNatureTree();
    }
}
