namespace Sixfold;

[ForScripts]
[OnTemplate("AttributeGame/AttributeGameBoxItemRenderer")]
public sealed class AttributeGameBoxItemRenderer : UIItemRenderer
{
    [Child("Box")] Sprite mBox;
    [Child("Label")] Label mLabel;

    public void OnBuy()
    {
        if (Data is XmlAttributeGameReward box)
            ModelManager.GetModel<AttributeGameModel>().DoGetScoreAwardRequest(box.exchang_num);
    }

    public void OnBox()
    {
        if (Data is XmlAttributeGameReward box)
            RewardPopup.Show(AttributeGameController.Contents(box.reward), answer =>
            {
                if (answer is 1)
                    OnBuy();
            }, $"使用挑战点兑换{box.name}有几率获得", anima: 1, btnName: "兑换");
    }

    protected override void CommitData()
    {
        if (Data is not XmlAttributeGameReward box)
            return;
        mBox.Picture = $"box_{box.id}";
        mLabel.Text = $"{box.name}\n[00ff00]鉴识点：{box.exchang_num}";
    }
}
