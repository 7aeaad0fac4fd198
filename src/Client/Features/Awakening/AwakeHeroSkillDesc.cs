/*
 * Lists awakening skills under a fixed heading, clearing the form and making one line per skill
 * from a template at each commit.
 */
namespace Sixfold;

/// <summary>A hero's awakening skills.</summary>
[ForScripts]
public sealed class AwakeHeroSkillDesc : UIScriptBehaviour
{
    [Child("Form")] UILayoutBox mForm;
    [Child("Head/Label")] Label mHead;

    protected override void OnStart()
    {
        mHead.Text = "觉醒技";
        base.OnStart();
    }

    protected override void CommitData()
    {
        Util.ClearChild(mForm.Object);
        // Data of another type counts as an empty list, which leaves the form empty.
        foreach (var skill in Data as List<AwakenSkillVO> ?? [])
            AssetManager.Instace.LoadAtModule("AwakeHeroSkillDescItemRenderer", "Awake")?.Make(mForm.Object).Get<AwakeHeroSkillDescItemRenderer>()?.Data = skill;
        mForm.layoutNow = true;
    }
}
