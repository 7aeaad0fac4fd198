namespace Sixfold;

/// <summary>An attribute and what it has gained during the run.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleLabel")]
public sealed class HellBattleLabel : UIItemRenderer
{
    [Child("Label")] Label mLabel;

    protected override void CommitData()
    {
        if (Data is HellBattleProperty bonus)
            mLabel.Text = $"{HellBattleProperty.NameOf(bonus.type)} [01fd30]+{bonus.value}%[-]";
    }
}
