using System.Globalization;

namespace Sixfold;

/// <summary>A menu of numbered entries, of which the chosen one is marked. It stays for the next time.</summary>
[ForScripts]
[OnTemplate("Stone/StoneSuitPopup")]
[OnTemplate("Stone/StoneQualityPopup")]
[OnTemplate("Stone/StoneQuality2Popup")]
[OnTemplate("Stone/StoneTypePopup")]
[OnTemplate("Stone/StoneLevelPopup")]
[OnTemplate("Stone/StoneStarPopup")]
public sealed class UIStoneFilterPopup : UIScriptBehaviour
{
    [Children("Grid")] Button[] mButtons = [];

    /// <param name="chosen">Hears the text and the number of another entry than the marked one.</param>
    public static UIStoneFilterPopup? Make(string template, SceneObject parent, TypeEventHandler chosen)
    {
        var popup = AssetManager.Instace.LoadAtModule(template, ModuleName.Stone)?.Make(parent).Get<UIStoneFilterPopup>();
        popup?.onTrigger = chosen;
        return popup;
    }

    /// <param name="number">Of the entry to mark.</param>
    public void Open(int number)
    {
        PopupManager.AddPopup(Object, Object.Parent);
        Data = number;
    }

    public void Close() => Object.Active = false;

    protected override void OnStart()
    {
        foreach (var button in mButtons)
            button.Clicked.Add(() =>
            {
                Close();
                if (NumberOf(button) != mData as int?)
                    onTrigger?.Invoke(button.Text, NumberOf(button));
            });
        base.OnStart();
    }

    protected override void CommitData()
    {
        foreach (var button in mButtons)
            button.Object.Find("Sprite")?.Active = NumberOf(button) == mData as int?;
    }

    static int NumberOf(Button button) => int.Parse(button.Object.Name["Button".Length..], CultureInfo.InvariantCulture);
}
