/*
 * Shows an element as a text with its Chinese numeral and as a picture picked by number.
 */
namespace Sixfold;

/// <summary>The mark of one element.</summary>
[ForScripts]
public sealed class UIFormationHeroRaceItemRenderer : Cell<int>
{
    static readonly string[] numbers = ["一", "二", "三", "四", "五", "六", "七", "八", "九", "十", "十一", "十二", "十三", "十四", "十五", "十六", "十七"];

    [Child] Label mLabel;
    [Child("Sprite")] Sprite mSprite;

    protected override void OnStart()
    {
        mSprite.Object.Position = Vector2.Zero;
        mLabel.HasOutline = true;
        base.OnStart();
    }

    protected override void Show(int element)
    {
        // An element outside 1 to 17 leaves the cell as it was.
        if (element < 1 || element > numbers.Length)
            return;
        // Elements count from 1, the array from 0: element 3 gives "元素三" and bg_attribute_3.
        mLabel.Text = "元素" + numbers[element - 1];
        mSprite.Picture = $"bg_attribute_{element}";
    }
}
