namespace Sixfold;

/// <summary>The top fight's rules in a window of their own, for scripts.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchExplainPopup")]
public sealed class StrongestMatchExplainPopup : SinglePopup<StrongestMatchExplainPopup>
{
    [Child("Desc/LabelDesc")] Label mDesc;

    protected override bool IsModal => false;

    public static void Show() => OpenOne();

    protected override void OnStart()
    {
        mDesc.Text = StrongestMatchRules.Text;
        base.OnStart();
    }
}
