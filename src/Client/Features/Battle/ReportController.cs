namespace Sixfold;

/// <summary>Here a fight of the past is seen again by typing its key.</summary>
[ForScripts]
[OnTemplate("Report/ReportModule")]
public sealed class ReportController : Controller
{
    [Child("Center/Input")] Input mInput;

    public void OnConfirm()
    {
        if (mInput.Text.Length == 0)
        {
            Alert.Show("请输入战报KEY!");
            return;
        }

        ModelManager.GetModel<ReportModel>().DoReport(mInput.Text);
        OnClose();
    }

    public void OnClose() => ModuleManager.Back(Object);
}
