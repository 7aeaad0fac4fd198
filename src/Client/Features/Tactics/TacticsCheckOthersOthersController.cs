/*
 * Draws one tactic with its body, name and level, and opens TacticsPopup when the body is clicked.
 * SetTactics stores the value as Data, and CommitData draws it into the body that OnStart made.
 */
namespace Sixfold;

/// <summary>One tactic of another player, without anything to do.</summary>
[ForScripts]
[OnTemplate("Tactics/TacticsCheckOthersPopup", "Check")]
public sealed class TacticsCheckOthersOthersController : UIScriptBehaviour
{
    [Child("Center/ScrollView/Content")] SceneObject mContent;
    [Child("Bottom/Tips")] Label mTips;
    [Child("Bottom/Name/Label")] Label mName;
    [Child("Bottom/Name/Level")] Label mLevel;

    UITacticsBodyRender? mBody;

    public void SetTactics(TacticsValue value) => Data = value;

    protected override void OnStart()
    {
        // Stays null when the asset cannot be loaded; name and level are drawn all the same.
        mBody = AssetManager.Instace.LoadAtModule("TacticsBodyRender", ModuleName.Tactics)?.Make(mContent).Get<UITacticsBodyRender>();
        mBody?.eventHandler = static (_, data) => TacticsPopup.Show((TacticsValue)data!);
        base.OnStart();
    }

    protected override void CommitData()
    {
        // Without a tactic, or with a fid that has no row, the page keeps what it showed.
        if (mData is not TacticsValue tactics || XmlModel.Get<XmlFormation>(tactics.fid) is not { } row)
            return;
        mBody?.Data = tactics;
        mName.WriteName(row.name, row.quality);
        mLevel.Text = $"[00ff00]Lv.{tactics.level}[-]";
        mTips.Text = "点击阵法可以查看具体科技属性";
    }
}
