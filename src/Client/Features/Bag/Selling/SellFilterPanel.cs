namespace Sixfold;

/// <summary>Chooses qualities whose things are ticked all at once.</summary>
[ForScripts]
[OnTemplate("Controls/SellItemPopup", "SellFilterPanel")]
public class SellFilterPanel : Component
{
    [Children("Toggles")] Toggle[] mToggles;

    /// <summary>Hears the numbers of the ticked boxes, from 1.</summary>
    public EventHandler? Handler { get; set; }

    public void OnClickAll()
    {
        foreach (var toggle in mToggles)
            toggle.IsOn = true;
    }

    public void OnClickConfirm() => Handler?.Invoke(Enumerable.Range(1, mToggles.Length).Where(number => mToggles[number - 1].IsOn).ToList());
}
