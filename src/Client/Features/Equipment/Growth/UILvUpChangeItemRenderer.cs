/*
 * Writes the values before and after a level into two labels, each behind its own colour code.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("Equip/LvUpChangeItemRenderer")]
public sealed class UILvUpChangeItemRenderer : Cell<LvUpChangeValue>
{
    public Label lvUpAfterLabel;
    public Label lvUpBeforeLabel;

    protected override void Show(LvUpChangeValue change)
    {
        lvUpAfterLabel.Text = "[4A190A]" + change.afterStr;
        lvUpBeforeLabel.Text = "[006000]" + change.beforeStr;
    }
}
