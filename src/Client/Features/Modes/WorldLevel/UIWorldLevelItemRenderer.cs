/*
 * Draws one stage, found by its index in the answer that all cells share. Status 1 shows the
 * active mark and puts the green colour code before the condition; any other value shows the
 * inactive mark.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("WorldLevel/WorldLevelItemRender")]
public sealed class UIWorldLevelItemRenderer : Cell<WorldLevelItemValue>
{
    [Child("Name")] Label mName;
    [Child("Desc")] Label mDesc;
    [Child("UnActive")] SceneObject mUnActive;
    [Child("Active")] SceneObject mActive;

    protected override void Show(WorldLevelItemValue value)
    {
        var stage = value.data.listvo[value.index];
        mActive.Active = value.status == 1;
        mUnActive.Active = !mActive.Active;
        mName.Text = $"{(mActive.Active ? ColorConfig.GreenString : "")}等级低于世界等级{stage.dlv}级时生效";
        mDesc.Text = $"可享受[00FF00]{stage.add}%[-]经验加成";
    }
}
