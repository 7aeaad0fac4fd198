/*
 * Writes a hero's figures and bonds into labels and lets changes float up. The host hands over
 * finished values through the setters; only the difference between two sets of attributes is
 * worked out here. Figures and bonds are emptied separately: Clear takes the figures, an empty
 * list given to SetUnion takes the bonds.
 */
namespace Sixfold;

/// <summary>What a hero is with everything he wears: level, the four main attributes and his bonds.</summary>
[ForScripts]
[OnTemplate("Formation/HeroEquip", "Center/HeroAttribute")]
public sealed class FormationAttributeController : Component
{
    const float lift = 1.5f;
    const float vanish = 0.5f;
    static readonly Vector2 changeStart = new(0, 160);
    static readonly Vector2 changeEnd = new(0, 300);

    [Child("Level")] public Label level;
    [Child("Hp")] public Label hp;
    [Child("Damage")] public Label damage;
    [Child("PhyDefend")] public Label phyDefend;
    [Child("MagDefend")] public Label magDefend;
    [Child("ChangeAttribute")] public Label changeAttribute;
    [Child("UnionNull")] public Label unionNull;
    [Children("Union")] Label[] union = [];

    public void SetLevel(string text) => level.Text = text;

    public void SetHP(float value) => hp.Text = HeroHelper.GetAttributeShowText(value);

    public void SetDamage(float value) => damage.Text = HeroHelper.GetAttributeShowText(value);

    public void SetPhyDefend(float value) => phyDefend.Text = HeroHelper.GetAttributeShowText(value);

    public void SetMagDefend(float value) => magDefend.Text = HeroHelper.GetAttributeShowText(value);

    public void SetUnion(List<UnionValue> bonds)
    {
        unionNull.Object.Active = bonds.Count == 0;
        unionNull.Text = "该武将没有缘分";
        // The labels set the limit: bonds beyond the last label aren't shown. A label without a
        // bond, or whose bond has no row in the table, is emptied, so nothing of the hero shown
        // before stays. Active bonds are green, the others grey.
        for (var i = 0; i < union.Length; i++)
            union[i].Text = i < bonds.Count && XmlModel.Get<XmlUnion>(bonds[i].id) is { } row ? (bonds[i].isActive ? "[00FF00]" : "[888888]") + row.name + "[-]" : "";
    }

    /// <summary>Lets what has changed float up, a line for each attribute.</summary>
    public void GetAttributeChange(AttributeByHtidValue before, AttributeByHtidValue after) => LabelPopup.Show(new AttributeValue
    {
        hp = after.hp - before.hp,
        damage = after.damage - before.damage,
        phyDefend = after.phyDefend - before.phyDefend,
        magDefend = after.magDefend - before.magDefend,
    });

    /// <summary>Lets a text rise from the hero and vanish.</summary>
    public void ChangeAttribute(string text)
    {
        changeAttribute.Text = text;
        changeAttribute.Object.Active = true;
        // An earlier run ended by fading the text to 0, so it has to be made visible again before
        // it rises.
        Fade.Begin(changeAttribute.Object, 0, 1);
        Move.Begin(changeAttribute.Object, lift, changeEnd, changeStart).Ended.AddOnce(() => Fade.Begin(changeAttribute.Object, vanish, 0));
    }

    /// <summary>The bonds stay.</summary>
    public void Clear() => level.Text = hp.Text = damage.Text = phyDefend.Text = magDefend.Text = "";

    public void OnClickDress() => ModuleGate.Open(ModuleName.Dress);
}
