namespace Sixfold;

/// <summary>An attribute and what it has gained during the run.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleLabel")]
public sealed class HellBattleLabel : Cell<HellBattleProperty>
{
    [Child("Label")] Label mLabel;

    protected override void Show(HellBattleProperty bonus) => mLabel.Text = $"{HellBattleProperty.NameOf(bonus.type)} [01fd30]+{bonus.value}%[-]";
}
