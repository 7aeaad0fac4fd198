/*
 * Shows one choice as a coloured label with a mark, and flips it on a click. Setting Index picks
 * the text and the starting state from a shared table; the owner then hears CHANGE.
 */
namespace Sixfold;

/// <summary>One of the nine choices of how the server goes on.</summary>
[ForScripts]
public sealed class UIGenuineSmartSelectItemRenderer : UIItemRenderer
{
    public const string CHANGE = "OnChange";

    /// <summary>
    /// Index is the place in this table, so the order matters; each row of three starts with one
    /// choice on.
    /// </summary>
    static readonly (string Name, bool IsChosen)[] choices =
    [
        ("保留3星", false), ("保留4星", false), ("不保留", true),
        ("强化1级", true), ("强化10级", false), ("强化到满", false),
        ("消耗35%铜币", true), ("消耗70%铜币", false), ("消耗全部铜币", false),
    ];

    [Child("Selected")] SceneObject mSprSelected;
    [Child("Label")] Label mLblName;

    int mIndex;
    bool mIsSelected;

    /// <summary>Its place among the nine; it begins with what is chosen there.</summary>
    public int Index
    {
        get => mIndex;
        set
        {
            // Must be set before IsSelected, whose setter reads the name at mIndex.
            mIndex = value;
            IsSelected = choices[value].IsChosen;
        }
    }

    public bool IsSelected
    {
        get => mIsSelected;
        set
        {
            mIsSelected = value;
            mSprSelected.Active = value;
            mLblName.Text = (value ? ColorConfig.GreenString : ColorConfig.WhiteString) + choices[mIndex].Name;
        }
    }

    protected override void OnClick()
    {
        IsSelected = !IsSelected;
        // Sent after the flip, so the listener reads the new state; other choices are not touched
        // here.
        eventHandler?.Invoke(CHANGE, this);
    }
}
