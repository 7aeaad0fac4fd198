namespace Sixfold;

/// <summary>One washed attribute: its sign, its amount, and how much of the most that is.</summary>
public sealed class StoneLineView : Component
{
    [Child] Label mLabel;
    [Child("Icon")] Sprite mIcon;
    [Child("Progress", Optional = true)] Bar? mProgress;
    [Child("ProgressLae", Optional = true)] Label? mPercent;

    /// <summary>More than the stone can hold isn't shown. False for an attribute that such a stone can't have.</summary>
    /// <param name="colour">Markup.</param>
    /// <param name="withPercent">Writes behind it how full the line is.</param>
    public bool Show(StoneValue stone, StoneAddWashValue line, string colour, bool withPercent = false)
    {
        var model = ModelManager.GetModel<StoneModel>();
        if (model.GetStoneProperyMaxByType(stone, line.type) is not [_, > 0 and var most])
            return false;
        var value = Math.Min(StoneText.ValueOf(line), most);
        if (StoneText.Of(line.type, value) is not { } text)
            return false;
        var percent = $"{value * 100 / most}%";
        Write(colour + text + (withPercent ? $" ({percent})" : ""), model.GetStoneProperyIconStr(line.type));
        mProgress?.Object.Active = true;
        mProgress?.Value = (float)value / most;
        mPercent?.Text = percent;
        return true;
    }

    /// <summary>A line with nothing in it.</summary>
    public void Show(string text, string icon = "")
    {
        Write(text, icon);
        mProgress?.Object.Active = false;
        mPercent?.Text = "";
    }

    void Write(string text, string icon)
    {
        mLabel.Text = text;
        mIcon.Picture = icon;
        Object.Active = true;
    }
}
