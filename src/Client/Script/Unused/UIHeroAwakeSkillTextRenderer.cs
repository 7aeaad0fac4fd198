namespace Sixfold;

/// <summary>One talent as a line of text, for templates and scripts.</summary>
[ForScripts]
public sealed class UIHeroAwakeSkillTextRenderer : Cell<AwakeSkillValue>
{
    public Label title;
    public Label description;

    protected override void Show(AwakeSkillValue talent)
    {
        if (XmlModel.Get<XmlAwakeSkill>(talent.id) is { } row)
            UIHeroUnionTextRenderer.Write(title, description, row.name, row.info, talent.isActive, ColorConfig.Red);
    }
}
