/*
 * Shows the things that wait on one floor, in a window whose height follows their lines. Setting
 * Data does the work: it stores the things and, if there are any, activates the window and places
 * its parts.
 */
namespace Sixfold;

/// <summary>What waits on the floor that is shown.</summary>
[ForScripts]
[OnTemplate("LockDemonTower/TowerSpecialReward")]
public sealed class TowerSpecialReward : Component
{
    const int mostLines = 3;

    [Child("Background")] Sprite background;
    [Child("Title")] SceneObject title;
    [Child("Close")] Button close;
    [Child("Confirm")] Button confirm;
    [Child("Contents")] ItemListSprite contents;

    ItemValue[]? mData;

    public ItemValue[]? Data
    {
        get => mData;
        set
        {
            mData = value;
            // Null or an empty array is stored but neither opens nor hides the window.
            if (value is { Length: > 0 })
                Show(value);
        }
    }

    public void Hide() => Object.Active = false;

    /// <summary>As high as its lines need.</summary>
    void Show(ItemValue[] rewards)
    {
        Object.Active = true;
        var lines = Math.Min(RewardCells.LinesOf(rewards.Length), mostLines);
        (contents.displayRow, contents.title) = (lines, "通关必得");
        contents.Data = rewards;
        // Parts are placed from the middle: two lines give a height of 570, the title at 241 and
        // the button at -221.
        var height = 270 + (lines * 150);
        background.Height = height;
        title.Y = (height / 2f) - 44;
        close.Object.Y = (height / 2f) - 30;
        contents.Object.Y = (height / 2f) - 350;
        confirm.Object.Y = 64 - (height / 2f);
    }
}
