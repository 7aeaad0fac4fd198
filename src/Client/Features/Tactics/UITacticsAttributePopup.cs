/*
 * Shows the heading and the bonuses of the tactic in Data on a panel that unfolds. CommitData
 * writes the texts, measures the scroll area and plays the opening; OnBack folds the panel and
 * switches the object off only when that has ended.
 */
namespace Sixfold;

/// <summary>Everything that a tactic gives; a touch anywhere folds it up.</summary>
[ForScripts]
[OnTemplate("Tactics/TacticsAttributePopup")]
public sealed class UITacticsAttributePopup : UIScriptBehaviour
{
    const float time = 0.15f;

    /// <summary>
    /// Full width and no height, so the panel folds upright only.
    /// </summary>
    static readonly Vector2 folded = new(1, 0);

    [Child("Panel")] SceneObject mPanel;
    [Child("Panel/Top/Name")] Label mName;
    [Child("Panel/Top/Level")] Label mLevel;
    [Child("Panel/Top/Type")] Label mType;
    [Child("Panel/ScrollView/Attribute")] Label mAttribute;
    [Child("Panel/ScrollView")] ScrollView mScroll;

    protected override void CommitData()
    {
        if (mData is not TacticsValue tactics || XmlModel.Get<XmlFormation>(tactics.fid) is not { } row)
            return;
        TacticsText.WriteHead(tactics, row, mName, mType, mLevel);
        mAttribute.Text = TacticsText.Bonuses(tactics, row);
        // The new text may have another height, so the area is measured before it is scrolled back
        // to its start.
        mScroll.MeasureAgain();
        mScroll.Reset();
        // Clears what OnBack may have left on Ended; otherwise the end of this opening could
        // switch the popup off.
        Fold(Vector2.One, folded).Ended.Clear();
    }

    public void OnBack() => Fold(folded, null).Ended.AddOnce(() => Object.Active = false);

    Grow Fold(Vector2 to, Vector2? from)
    {
        var grow = Grow.Begin(mPanel, time, to, from);
        grow.Ease = Easing.Out;
        return grow;
    }
}
