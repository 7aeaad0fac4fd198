/*
 * Draws the tactic in Shown and keeps it and the list of scrolls in step with the model's events.
 * CommitData draws the attributes and then the level; Updatelevel also chooses between the panels
 * for the next tactic, for scrolls and for having none. Growth draws everything again, while a
 * changed stack touches only the list and Updatelevel. The selected mark has to be kept up
 * whenever mTacFragments gains or loses a stack.
 */
namespace Sixfold;

public sealed partial class TacticsStrengthenController
{
    protected override void CommitData()
    {
        UpdateAttribute();
        Updatelevel();
    }

    public void UpdateAttribute()
    {
        if (Shown is not { } tactics || XmlModel.Get<XmlFormation>(tactics.fid) is not { } row)
            return;
        TacticsText.WriteHead(tactics, row, mName, mType, mLevel);
        mAttribute.Text = TacticsText.Bonuses(tactics, row);
        mAttributeScroll.MeasureAgain();
        mAttributeScroll.Reset();
        mActive.Object.Active = tactics.is_on == 0;
        mActiveIcon.Active = tactics.is_on == 1;
    }

    public void Updatelevel()
    {
        if (Shown is not { } tactics || XmlModel.Get<XmlFormation>(tactics.fid) is not { } row)
            return;
        mSharedLevel.Text = $"{tactics.level}";
        mHint.Object.Active = row.next_formation > 0;
        var isFull = tactics.level >= row.max_level;
        var need = TacticsHelper.NeedOfNextLevel(tactics);
        // Below the top level without a known need, bar and price stay as they were, which also
        // avoids dividing by 0. Otherwise 30 of 120 fills 0.25 of the bar, and the missing 90 cost
        // 300 gold, at 100 for each 30 begun.
        if (isFull || need > 0)
        {
            mBarLabel.Text = isFull ? "Max" : $"{tactics.exp}/{need}";
            mBar.Value = isFull ? 1 : (float)tactics.exp / need;
            mPrice.Text = mOnlyPrice.Text = $"{(isFull ? 0 : TacticsHelper.PriceOfNextLevel(tactics))}";
        }

        mConfirm.OfferUntilTop("吸收", isFull);
        mGoldToggle.Object.Active = mOnlyGold.Active = !isFull;
        mGold.Object.Active = mGoldToggle.IsOn && !isFull;
        // One of the two buttons shows at a time; at the top level it is mConfirm, whatever the
        // gold toggle says.
        mConfirm.Object.Active = !mGold.Object.Active;
        // Now the next one is to be composed, on the other tab.
        var isNextDue = isFull && FollowerOf(row) is { combine: 0 };
        mHint.Text = isFull ? "这个阵法学到头了，换后面的阵法接着学" : "升到上限，就可以激活下一个阵法";
        mTitle.Text = isNextDue ? "阵法激活" : "经验吸收";
        mNext.Active = isNextDue;
        mNothing.Active = !isNextDue && mTacFragments.Count == 0;
        mFragment.Active = !isNextDue && mTacFragments.Count > 0;
    }

    /// <summary>
    /// Looks for the row whose open_limit names this one; null when there is no such row or the
    /// global model has no tactic for it.
    /// </summary>
    TacticsValue? FollowerOf(XmlFormation row) =>
        XmlModel.GetAll<XmlFormation>().Find(next => next.open_limit == row.id) is { } follower ? mGlobalModel.GetTacticsByID(follower.id) : null;

    public void OnStrengthenSucceed(object? data)
    {
        if (data is not ASObject gained)
            return;
        Say("获得经验+", gained.Int("exp"));
        Say("阵法等级+", gained.Int("level"));
        EffectManager.PlayOnce("DaoHengFood", "", mEffectPlace, new Vector2(320, 250), 8, 10).Object.Position = new Vector2(0, -74);
        InvalidNow();
    }

    void Say(string what, int amount)
    {
        if (amount > 0)
            LabelPopup.Show(what + amount, mCenter);
    }

    public void OnComposeSucceed(object? data)
    {
        ShowMaterials();
        ShowBodies();
        Updatelevel();
    }

    public void OnActiveSucceed(object? data)
    {
        if (Object.IsShown)
            InvalidNow();
    }

    /// <summary>A stack has come, grown or been used up.</summary>
    public void OnUpdateFragment(object? data)
    {
        if (data is not TacticsFragmentValue pushed)
            return;
        var listed = mModel.GetFragmentByTID(pushed.etid);
        if (listed is { num: > 0 })
            mTacFragments.UpdateItem(listed);
        else if (listed is not null)
        {
            mTacFragments.Remove(listed);
            // The stack is already removed, so index 0 is another one, and the selection passes to
            // it.
            if (listed.selected && mTacFragments.Count > 0)
                Select((TacticsFragmentValue)mTacFragments[0]!);
        }
        else if (mGlobalModel.GetTacticsFragmentByTID(pushed.etid) is { } stored && mModel.IsFood(stored))
        {
            // Decided before adding: a stack that enters an empty list becomes the selected one,
            // and a later one leaves the choice alone.
            stored.selected = mTacFragments.Count == 0;
            mTacFragments.Add(stored);
        }

        Updatelevel();
    }
}
