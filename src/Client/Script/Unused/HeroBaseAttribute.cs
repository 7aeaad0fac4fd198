/*
 * Shows a HeroValue in two groups of four labels: base values from the hero's XmlHero row plus
 * evolution, and the totals. If Data is no hero, or the hero has no row, the labels stay as they
 * are.
 */
namespace Sixfold;

/// <summary>What a hero begins with, and what has become of it.</summary>
[ForScripts]
public sealed class HeroBaseAttribute : UIScriptBehaviour
{
    /// <summary>
    /// The first four labels show base life, attack, physical and magic defence, whatever their
    /// names say.
    /// </summary>
    [Child("Form/Level")] Label mLevel;
    [Child("Form/Vit")] Label mVit;
    [Child("Form/Strength")] Label mStrength;
    [Child("Form/Magic")] Label mMagic;
    [Child("Form/Hp")] Label mHp;
    [Child("Form/Attack")] Label mAttack;
    [Child("Form/PDefend")] Label mPDefend;
    [Child("Form/MDefend")] Label mMDefend;

    public AttributeValue? Attribute { get; set; }

    protected override void CommitData()
    {
        if (Data is not HeroValue hero || XmlModel.Get<XmlHero>(hero.hero_id) is not { } row)
            return;
        // Index 1 is attack, 2 life, 3 physical and 4 magic defence, so the lines below don't read
        // it in order.
        var evolution = HeroHelper.CalculateEvolutionAttribute(hero, hero.evo_lv);
        Write(mLevel, "生命基础值: ", row.base_hp + evolution[2]);
        Write(mVit, "攻击基础值: ", row.base_attack + evolution[1]);
        Write(mStrength, "物防基础值: ", row.base_physical_defend + evolution[3]);
        Write(mMagic, "法防基础值: ", row.base_magic_defend + evolution[4]);
        // An Attribute set beforehand is shown as given; otherwise the calculated one is kept
        // there for later commits.
        var sum = Attribute ??= HeroHelper.CalculateAttribute(hero);
        (mHp.Text, mAttack.Text) = ("生命: " + StringHelper.Whole(sum.hp), "攻击: " + StringHelper.Whole(sum.damage));
        (mPDefend.Text, mMDefend.Text) = ("物防: " + StringHelper.Whole(sum.phyDefend), "法防: " + StringHelper.Whole(sum.magDefend));
    }

    /// <summary>
    /// The caption goes into the label itself and the number into its child "Label", if there is
    /// one.
    /// </summary>
    static void Write(Label caption, string text, long value)
    {
        caption.Text = text;
        caption.Object.Find<Label>("Label")?.Text = $"{value}";
    }
}
