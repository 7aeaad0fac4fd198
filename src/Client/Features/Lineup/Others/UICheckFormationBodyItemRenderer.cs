/*
 * Passes the entry's hero with picture and effect to UIFormationBodyRenderer; data of another type
 * arrives there as a null hero.
 */
namespace Sixfold;

/// <summary>The full figure of another player's hero.</summary>
[ForScripts]
[OnTemplate("CheckFormation/CheckFormationBodyItemRenderer")]
public sealed class UICheckFormationBodyItemRenderer : UIItemRenderer
{
    public Picture body;
    public UIAnimation awakeSkillEffect;

    protected override void CommitData() => UIFormationBodyRenderer.Show((mData as FormationItemValue)?.hero, body, awakeSkillEffect);
}
