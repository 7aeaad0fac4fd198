namespace Sixfold;

/// <summary>One of the ways to begin a run stronger. Its record's type counts the ways from 0 on.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleBuffItemRenderer")]
public sealed class HellBattleBuffItemRenderer : Cell<HellBattleProperty>
{
    public const string ClickBuff = "onClickBuff";

    static readonly int[] attributes = [AttributeId.HpRate, AttributeId.AttackRate, AttributeId.PhysicalDefenceRate, AttributeId.MagicDefenceRate];

    [Child("Label")] Label mLbl;

    protected override void Show(HellBattleProperty choice) => mLbl.Text = $"[f8e406]{HellBattleProperty.NameOf(attributes[choice.type])}[-]\n[01fd30]+{choice.value}%[-]";

    public void OnChoose() => eventHandler?.Invoke(ClickBuff, Record);
}
