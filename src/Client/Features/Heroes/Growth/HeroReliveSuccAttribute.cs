using System.Globalization;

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
        hp.Text = Whole(value.hp);
        damage.Text = Whole(value.damage);
        phyDefend.Text = Whole(value.phyDefend);
        magDefend.Text = Whole(value.magDefend);
    }

    static string Whole(float value) => value.ToString("0", CultureInfo.InvariantCulture);
}
