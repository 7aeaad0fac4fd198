namespace Sixfold;

/// <summary>What the last day brings. Its data is the row of that day.</summary>
public sealed class FeastAwardView : UIScriptBehaviour
{
    [Child("Popup/Grid")] Grid mGrid;

    protected override void CommitData()
    {
        if (Data is XmlSeven day)
            RewardCells.Fill(mGrid, RewardCells.ByKind(ResourceValue.ParseAll(day.id6)));
    }

    public void OnClose() => Object.Active = false;
}
