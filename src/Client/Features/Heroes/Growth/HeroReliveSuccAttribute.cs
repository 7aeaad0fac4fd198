/*
 * Writes a level and four attributes into their labels, the attributes through StringHelper.Whole;
 * the success popup uses one of these for the old values and one for the new.
 */
namespace Sixfold;

/// <summary>A hero's level and attributes before or after a step.</summary>
[ForScripts]
public sealed class HeroReliveSuccAttribute : Component
{
    public Label level;
    public Label hp;
    public Label damage;
    public Label phyDefend;
    public Label magDefend;

    public void SetLevel(int value) => level.Text = $"{value}";

    public void SetAttribute(AttributeValue value)
    {
        hp.Text = StringHelper.Whole(value.hp);
        damage.Text = StringHelper.Whole(value.damage);
        phyDefend.Text = StringHelper.Whole(value.phyDefend);
        magDefend.Text = StringHelper.Whole(value.magDefend);
    }
}
