/*
 * Lets the player tick stars, or ask for as much food as the next level takes. Open starts with
 * the stars it is given, each click changes mSelectList, and CommitData redraws the ticks from it.
 * Tell hides the popup and reports to the handler given to Make, with the stars for Confirm and
 * with null for Upgrade.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>Chooses food by its stars, or as much as the next level takes.</summary>
[ForScripts]
[OnTemplate("Stone/StoneStarUpgradePopup")]
public sealed class UIStoneStarUpgradePopup : UIScriptBehaviour
{
    public const string Confirm = "StoneSelectStarConfirm";
    public const string Upgrade = "StoneSelectStarUpgrade";

    [Children("Grid")] Button[] mButtons = [];

    readonly List<int> mSelectList = [];

    public static UIStoneStarUpgradePopup? Make(SceneObject parent, TypeEventHandler chosen)
    {
        // Null when the template cannot be loaded, and the caller has to allow for that.
        var popup = AssetManager.Instace.LoadAtModule("StoneStarUpgradePopup", ModuleName.Stone)?.Make(parent).Get<UIStoneStarUpgradePopup>();
        popup?.onTrigger = chosen;
        return popup;
    }

    public void Open(int[]? stars)
    {
        PopupManager.AddPopup(Object, Object.Parent);
        mSelectList.Clear();
        // Copied, so that ticking does not change the array of the caller.
        mSelectList.AddRange(stars ?? []);
        InvalidNow();
    }

    /// <summary>
    /// Only hides it, because the list that made the popup keeps it for the next Open.
    /// </summary>
    public void Close() => Object.Active = false;

    protected override void OnStart()
    {
        foreach (var button in mButtons)
            button.Clicked.Add(() => Toggle(StarOf(button)));
        base.OnStart();
    }

    protected override void CommitData()
    {
        foreach (var button in mButtons)
            button.Object.Find("Sprite")?.Active = mSelectList.Contains(StarOf(button));
    }

    /// <summary>
    /// Sent as an array of its own, since mSelectList is emptied and filled again at the next Open.
    /// </summary>
    public void OnConfirm() => Tell(Confirm, mSelectList.ToArray());

    public void OnUpgrade() => Tell(Upgrade, null);

    void Toggle(int star)
    {
        // Remove tells whether the star was there, so one call both unticks it and shows whether
        // it has to be added.
        if (!mSelectList.Remove(star))
            mSelectList.Add(star);
        InvalidNow();
    }

    /// <summary>Of more than half of them, all go.</summary>
    public void ToggleAll()
    {
        // With six buttons the half is 3: four ticked stars are all cleared, three become all six.
        // With five buttons the division gives 2, so three are already cleared.
        var areMany = mSelectList.Count > mButtons.Length / 2;
        mSelectList.Clear();
        if (!areMany)
            mSelectList.AddRange(mButtons.Select(StarOf));
        InvalidNow();
    }

    void Tell(string type, object? data)
    {
        Close();
        onTrigger?.Invoke(type, data);
    }

    /// <summary>
    /// The star is read from the name of the object, so Button3 stands for 3. A name without a
    /// number after its first six letters makes this throw.
    /// </summary>
    static int StarOf(Button button) => int.Parse(button.Object.Name["Button".Length..], CultureInfo.InvariantCulture);
}
