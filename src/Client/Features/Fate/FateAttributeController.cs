/*
 * Writes the sum from HeroHelper.GetFateAttribute into four labels. It keeps no copy of the sum,
 * so UpdateAttribute has to be called again after a level is lit.
 */
namespace Sixfold;

/// <summary>What all lit levels together give to each hero.</summary>
[ForScripts]
public sealed class FateAttributeController : Component
{
    [Child("Life")] public Label life;
    [Child("Attack")] public Label attack;
    [Child("PhysicsDef")] public Label physicsDef;
    [Child("MagicDef")] public Label magicDef;

    public void UpdateAttribute()
    {
        var sum = HeroHelper.GetFateAttribute();
        SetLife(Say("生命", sum.hp));
        SetAttack(Say("攻击", sum.damage));
        SetPhysicsDef(Say("物防", sum.phyDefend));
        SetMagicDef(Say("法防", sum.magDefend));
    }

    public void SetLife(string value) => life.Text = value;

    public void SetAttack(string value) => attack.Text = value;

    public void SetPhysicsDef(string value) => physicsDef.Text = value;

    public void SetMagicDef(string value) => magicDef.Text = value;

    /// <summary>
    /// The cast cuts the fraction off instead of rounding: 12.9 is shown as +12.
    /// </summary>
    static string Say(string name, float amount) => $"{name}: [00FF00]+{(int)amount}[-]";
}
