/*
 * Lists a hero's attributes in lines that the template has laid out. Show opens the popup, stores
 * the hero and asks for a drawing. CommitData then has the attributes calculated and fills each
 * line whose name is a known attribute id; other children stay untouched.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>Every attribute of one hero: the four main ones as they are, the others as what they add.</summary>
[ForScripts]
[OnTemplate("Formation/FormationHeroAttributeDetailPopup")]
public sealed class FormationHeroAttributeDetailPopup : SinglePopup<FormationHeroAttributeDetailPopup>
{
    [Child("Label")] SceneObject mAttributes;
    [Child("Power")] Label mPower;

    HeroValue? mHero;

    public static void Show(HeroValue? hero, SceneObject? parent)
    {
        if (OpenOne() is not { } popup)
            return;
        if (parent.Live() is { } place)
            PopupManager.AddPopup(popup.Object, place);
        popup.mHero = hero;
        popup.InvalidNow();
    }

    public static void Show(int htid) => Show(ModelManager.GetModel<GlobalModel>().GetHeroByTID(htid), null);

    protected override void CommitData()
    {
        if (mHero is not { } hero)
            return;
        var power = HeroPowerLabel.Of(hero.hpos);
        // Power is 0 for a hero in no slot or one with nothing told yet, and the label is then
        // left empty.
        mPower.Text = power > 0 ? power.ToString(CultureInfo.InvariantCulture) : "";
        var all = HeroHelper.CalculateAllAttribute(hero);
        // Value prints the main four from this sum and the others from the raw map.
        var sum = AttributeMap.Combine(all);
        // A line is named after its attribute.
        foreach (var line in mAttributes.Children)
            if (int.TryParse(line.Name, CultureInfo.InvariantCulture, out var id) && XmlModel.Get<XmlNumericBaseCell>(id) is { } cell)
            {
                line.Get<Label>()!.Text = cell.display + ":";
                // An attribute that the hero lacks counts as 0, so its line still gets a value.
                line.Find<Label>("Label")!.Text = ColorConfig.GreenString + Value(id, cell, all.GetValueOrDefault(id), sum);
            }
    }

    /// <summary>
    /// The main four are matched first, whatever their num_type. For the others, types 2 and 3 hold
    /// fractions: 0.15 becomes +15%.
    /// </summary>
    static string Value(int id, XmlNumericBaseCell cell, float raw, AttributeValue sum) => id switch
    {
        AttributeId.Hp => StringHelper.Whole(sum.hp),
        AttributeId.Attack => StringHelper.Whole(sum.damage),
        AttributeId.PhysicalDefence => StringHelper.Whole(sum.phyDefend),
        AttributeId.MagicDefence => StringHelper.Whole(sum.magDefend),
        _ when cell.num_type is 2 or 3 => "+" + (raw * 100).ToString("0", CultureInfo.InvariantCulture) + "%",
        _ => "+" + raw.ToString("G7", CultureInfo.InvariantCulture),
    };
}
