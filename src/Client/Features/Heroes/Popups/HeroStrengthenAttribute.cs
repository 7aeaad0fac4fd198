/*
 * Shows a hero's level, experience and attributes together with a preview of growth.
 * HeroStrengthenPopup fills it from both of its pages: the plain setters write the present state,
 * while the light and the change labels show what would be added.
 */
namespace Sixfold;

/// <summary>Level, experience and attributes of a hero, with what a growth would add.</summary>
[ForScripts]
public sealed class HeroStrengthenAttribute : Component
{
    static readonly Colour grown = Colour.From(0, 0.5f, 0);

    public Label level;
    public Label hp;
    public Label damage;
    public Label phyDefend;
    public Label magDefend;
    public Bar expProgress;

    /// <summary>How far it would be.</summary>
    public Bar expLight;
    public Fade? levelTween;
    public SceneObject attributeChange;
    public Label changeHP;
    public Label changeDamage;
    public Label changePhyDefend;
    public Label changeMagDefend;

    public void SetLevel(int value) => level.Text = $"{value}";

    /// <summary>
    /// The share is cut to 0 to 1, so experience beyond the need shows a full bar.
    /// </summary>
    public void SetExpProgress(float share) => expProgress.Value = Math.Clamp(share, 0, 1);

    /// <summary>
    /// The light is hidden at 0 or below. Learning can earn several levels at once: 250 of 100 is a
    /// share of 2.5 and shows as full.
    /// </summary>
    public void SetExpLight(float share)
    {
        expLight.Object.Active = share > 0;
        expLight.Value = Math.Clamp(share, 0, 1);
    }

    public void SetAttribute(AttributeValue sum)
    {
        hp.Text = ColorConfig.GetAttribute("生命: ", StringHelper.Whole(sum.hp));
        damage.Text = ColorConfig.GetAttribute("攻击: ", StringHelper.Whole(sum.damage));
        phyDefend.Text = ColorConfig.GetAttribute("物防: ", StringHelper.Whole(sum.phyDefend));
        magDefend.Text = ColorConfig.GetAttribute("法防: ", StringHelper.Whole(sum.magDefend));
    }

    /// <summary>
    /// Switches the preview as a whole: the gains, the level's fade if the template has one, and
    /// green ink on the level, which then shows the level ahead.
    /// </summary>
    public void SetAttributeChangeActive(bool active)
    {
        attributeChange.Active = active;
        levelTween?.Enabled = active;
        level.Tint = active ? grown : ColorConfig.Minium;
    }

    public void SetAttributeChange(AttributeValue gain)
    {
        changeHP.Text = "+" + StringHelper.Whole(gain.hp);
        changeDamage.Text = "+" + StringHelper.Whole(gain.damage);
        changePhyDefend.Text = "+" + StringHelper.Whole(gain.phyDefend);
        changeMagDefend.Text = "+" + StringHelper.Whole(gain.magDefend);
    }
}
