namespace Sixfold;

/// <summary>Chooses qualities whose things are ticked all at once.</summary>
[ForScripts]
[OnTemplate("Controls/SellItemPopup", "SellFilterPanel")]
public class SellFilterPanel : Component
{
    [Children("Toggles")] Toggle[] mToggles;
    [Child("SelectAll")] Button mSelectAll;
    [Child("Confirm")] Button mConfirm;

    /// <summary>Hears the numbers of the ticked boxes, from 1.</summary>
    public EventHandler? Handler { get; set; }

    protected override void OnStart()
    {
        mSelectAll.Clicked.Add(OnClickAll);
        mConfirm.Clicked.Add(OnClickConfirm);
    }

    void OnClickAll()
    {
        foreach (var toggle in mToggles)
            toggle.IsOn = true;
    }

    void OnClickConfirm() => Handler?.Invoke(Enumerable.Range(1, mToggles.Length).Where(number => mToggles[number - 1].IsOn).ToList());
}
