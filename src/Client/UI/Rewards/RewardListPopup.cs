using System.Collections;

namespace Sixfold;

/// <summary>What the popups share that show rewards under a title and hand them back when the player confirms.</summary>
[ForScripts]
public abstract class RewardListPopup<T> : SinglePopup<T> where T : RewardListPopup<T>
{
    [Child("Popup/Background/Title/TitleLabel")] Label mTitleLabel;
    [Child("Popup/Confirm")] protected Button mConfirm;

    public IList? Data { get; set; }

    public string titleStr = "";
    public string btnStr = "";
    public EventHandler? handler;

    /// <summary>The handler comes last, since it may open the next one.</summary>
    public void OnConfirm()
    {
        Close();
        handler?.Invoke(Data);
    }

    protected sealed override void CommitData()
    {
        if (Data is null)
            return;
        Write(mTitleLabel, titleStr);
        Draw(Data);
        if (btnStr.Length > 0)
            mConfirm.Text = btnStr;
    }

    protected abstract void Draw(IList rewards);

    /// <summary>Without a text of its own a label keeps the template's.</summary>
    protected static void Write(Label label, string text)
    {
        if (text.Length > 0)
            label.Text = text;
    }
}
