/*
 * Shows points, free resets and the list of gained attributes, and turns the buttons into events
 * for the owner. The arrow is handled here alone: it switches the list between three lines and all
 * of them, and the ground is sized to fit.
 */
namespace Sixfold;

/// <summary>What stands around the map: points, blessings, and the buttons.</summary>
[ForScripts]
public sealed class AttributeGameView : UIScriptBehaviour
{
    /// <summary>Lines that are seen before the list is opened.</summary>
    const int shown = 3;

    const int gap = 12;
    const int arrowHeight = 32;

    [Child("Border/Score")] Label mScore;
    [Child("Additions")] SceneObject mAdditions;
    [Child("Additions/Ground")] Sprite mGround;
    [Child("Additions/Lines")] Label mLines;
    [Child("Additions/BtnArrow")] SceneObject mArrow;
    [Child("Bottom/Label")] Label mFreeResets;

    bool mIsExpanded;

    public void OnShop() => onTrigger?.Invoke(AttributeGameEventType.ON_CLICK_ATTRIBUTE_SHOP, null);

    public void OnExplain() => onTrigger?.Invoke(AttributeGameEventType.ON_CLICK_ATTRIBUTE_EXPLAIN, null);

    public void OnReset() => onTrigger?.Invoke(AttributeGameEventType.ON_CLICK_ATTRIBUTE_RESET, Data);

    public void OnArrow()
    {
        mIsExpanded = !mIsExpanded;
        // The switch is read in ShowAdditions, so the panel has to be drawn again for it to show.
        InvalidNow();
    }

    protected override void CommitData()
    {
        if (mData is not AttributeViewValue view)
            return;
        mScore.Text = $"鉴识点：{view.score}";
        mFreeResets.Text = $"剩余免费重置次数：{view.num_free}";
        ShowAdditions(view.attribute);
    }

    /// <summary>The newest one first.</summary>
    void ShowAdditions(List<AttributeAddValueVO> additions)
    {
        mAdditions.Active = additions.Count > 0;
        // AsEnumerable picks the Reverse that leaves the list itself untouched; the list's own
        // would turn the view's data round at each redraw. Of five additions the closed list shows
        // the fifth, fourth and third.
        mLines.Text = "[00ff00]" + string.Join('\n', additions.AsEnumerable().Reverse().Take(mIsExpanded ? additions.Count : shown).Select(static addition => addition.Describe()));
        mArrow.Active = additions.Count > shown;
        // Measured after the text is set, since the size depends on it. With the lines at Y -10
        // and 60 high, end is -82; the ground is then 82 high, or 114 with the arrow, which sits
        // at -92.
        var end = mLines.Object.Y - mLines.PrintedSize.Y - gap;
        mGround.Height = (mArrow.Active ? arrowHeight : 0) - end;
        mArrow.Y = end - arrowHeight / 2 + gap / 2;
        mArrow.Turn = mIsExpanded ? 180 : 0;
    }
}
