/*
 * Lets the player pick one skill from the pool of a place. CommitData wraps each skill of ReadPool
 * in a choice, OnChoose marks the tapped one and redraws, and OnClickConfirm sends its id together
 * with the place.
 */
namespace Sixfold;

/// <summary>Who has tried often enough may choose a skill.</summary>
[ForScripts]
[OnTemplate("Awake/HeroAwake", "AwakeSkillChooseCanvas")]
public sealed class AwakeSkillChooseCanvas : AwakeSkillPool
{
    List<AwakiSkillChooseItemValue> mChoices = [];

    protected override void CommitData()
    {
        base.CommitData();
        // New choices at each commit mean that an earlier selection is gone.
        mChoices = ReadPool().ConvertAll(static skill => new AwakiSkillChooseItemValue { res = skill });
        Draw();
    }

    void Draw()
    {
        mPool.Object.ShowEach<UIAwakeSkillChooseItemRenderer>(mChoices);
        // Set after ShowEach, so that cells it has just made get the handler too.
        foreach (var cell in mPool.Object.GetBelow<UIAwakeSkillChooseItemRenderer>())
            cell.eventHandler = OnChoose;
        mPool.Place();
    }

    void OnChoose(string type, object? data)
    {
        // Compares references: the tapped cell's own choice is marked and the others are cleared,
        // so one at most is selected.
        foreach (var choice in mChoices)
            choice.isSelected = choice == data;
        Draw();
    }

    public void OnClickConfirm()
    {
        if (mChoices.Find(static choice => choice.isSelected) is not { } chosen)
            LabelAlert.Show("请先选择一个技能");
        else
            // The place itself goes on without a choice.
            onTrigger?.Invoke(AwakeEventType.ON_CLICK_CHOOSE_AWAKEN_SKILL, new AwakenSkillVO { place = Skill!.place, skid = chosen.res.id });
    }
}
