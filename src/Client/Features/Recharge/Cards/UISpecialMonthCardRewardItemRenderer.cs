namespace Sixfold;

/// <summary>A <see cref="SpecialMonthCardItemValue"/>.</summary>
[ForScripts]
[OnTemplate("SpecialMonthCard/SpecialMonthCardRewardItemRender")]
public sealed class UISpecialMonthCardRewardItemRenderer : RewardRow<SpecialMonthCardItemValue>
{
    protected override void Show(SpecialMonthCardItemValue row)
    {
        Show(row.xml is XmlMonthBallLv ? $"达到{row.id}级即可领取" : $"第{row.id}天即可领取", RewardCells.ByKind(ResourceValue.ParseAll(row.Gift)), row.status);
        if (ModelManager.GetModel<SpecialMonthCardModel>().Info.day < 1)
            mGet.Refuse(ButtonState.NotBought);
    }
}
