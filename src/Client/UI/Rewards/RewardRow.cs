using System.Collections;

namespace Sixfold;

/// <summary>A row of an event, a ladder or a list of gifts: what for, the rewards, and the button that claims them. Its look is "rewardRow".</summary>
public abstract class RewardRow<T> : Cell<T>
{
    const int room = 4;
    const float cellSize = 0.75f;
    const int cell = 104;
    const int left = -282;

    [Child("Title")] Label mTitle;
    [Child("Note")] Label mNote;
    [Child("Rewards")] Grid mRewards;
    [Child("Get")] protected Button mGet;

    /// <summary>What the list's handler hears with the row's record.</summary>
    protected virtual string GetEvent => "OnClickGet";

    public void OnGet() => eventHandler?.Invoke(GetEvent, Record);

    /// <param name="state">0 is not reached yet, 1 can be claimed, 2 has been.</param>
    /// <param name="note">How far it is, above the button.</param>
    protected void Show(string title, IList rewards, int state, string note = "")
    {
        mTitle.Text = title;
        mNote.Text = note;
        mGet.ShowClaim(state);
        RewardCells.Fill(mRewards, rewards);
        // All of them are seen at once: many are smaller, and leave their names out.
        var size = cellSize * Math.Min(1, (float)room / Math.Max(1, rewards.Count));
        mRewards.Object.Scale = new Vector2(size);
        mRewards.Object.X = left + cell * size / 2;
        foreach (var goods in mRewards.Object.GetBelow<UIGoodsItemRenderer>())
            goods.GoodName.Object.Active = rewards.Count <= room;
    }
}
