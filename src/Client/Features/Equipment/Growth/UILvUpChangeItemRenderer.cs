namespace Sixfold;

[ForScripts]
[OnTemplate("Equip/LvUpChangeItemRenderer")]
public sealed class UILvUpChangeItemRenderer : UIItemRenderer
{
    public Label lvUpAfterLabel;
    public Label lvUpBeforeLabel;

    protected override void CommitData()
    {
        if (mData is not LvUpChangeValue change)
            return;
        lvUpAfterLabel.Text = "[4A190A]" + change.afterStr;
        lvUpBeforeLabel.Text = "[006000]" + change.beforeStr;
    }
}
