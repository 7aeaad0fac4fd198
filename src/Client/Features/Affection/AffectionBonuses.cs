namespace Sixfold;

/// <summary>The list of what a hero's affection gives. It rolls to what comes next.</summary>
public sealed class AffectionBonuses : Component
{
    const int rowHeight = 40;
    const float rollDelay = 0.2f;

    /// <summary>Rows that stay above the next one.</summary>
    const int kept = 2;

    [Child] Panel mPanel;
    [Child("Grid")] UIListLayout mList;

    List<DaoHengImprovement> mRows = [];
    int mHeroId;

    static DaoHengModel Model => ModelManager.GetModel<DaoHengModel>();

    public void Show(int heroId, int affection)
    {
        if (heroId == mHeroId)
            Light(affection);
        else
        {
            mHeroId = heroId;
            mRows = DaoHengImprovement.Of(heroId, affection);
            mList.DataProvider = new ListCollection(mRows);
        }

        // The list has to stand before it can roll.
        UIDelayCall.Begin(Object, rollDelay, Roll);
    }

    protected override void OnHidden() => Model.IsRolling = false;

    void Light(int affection)
    {
        foreach (var row in mRows)
        {
            if (row.is_on == affection >= row.level)
                continue;
            row.is_on = !row.is_on;
            mList.DataProvider!.UpdateItem(row);
        }
    }

    void Roll()
    {
        // Its page may be sliding in or out.
        if (Object.Get<Move>() is { IsRunning: true })
        {
            UIDelayCall.Begin(Object, rollDelay, Roll);
            return;
        }

        var next = mRows.FindIndex(static row => !row.is_on);
        var rest = mRows.Count * rowHeight - (mPanel.Clip?.Size.Y ?? 0);
        var shift = Math.Clamp(((next < 0 ? mRows.Count : next) - kept) * rowHeight, 0, Math.Max(0, rest));
        Model.IsRolling = true;
        Spring.Begin(Object, Object.Position with { Y = Object.Position.Y + mPanel.ClipOffset.Y + shift }, 30, static () => Model.IsRolling = false);
    }
}
