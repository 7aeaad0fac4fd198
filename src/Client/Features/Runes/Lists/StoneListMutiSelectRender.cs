/*
 * Lets the player choose any number of free stones, with the choice kept as isSelect on the stones
 * themselves. A filter, a refresh or a smelting refills the list and ends in OnFilled, which drops
 * what is no longer listed and tells the host what is left. A cell's event goes to the host first,
 * and only then is the tick of mSelect read from the flags.
 */
namespace Sixfold;

/// <summary>The free stones, of which any number is chosen, or all at once.</summary>
[ForScripts]
[OnTemplate("Stone/StoneListMutiSelectRender")]
public sealed class StoneListMutiSelectRender : StoneList
{
    [Child("AllSelect/Select")] SceneObject mSelect;

    protected override string Cell => "StoneItemMuriSelectRender";

    public void ChangeFilter(int suit, int quality, int type, int level, int star) => Fill(mModel.GetStoneByFilter(suit, quality, type, level, star, true));

    public void OnSmeltSucceed(object? data) => Fill();

    public void OnAllSelect()
    {
        if (mSelect.Active)
        {
            mModel.SetStoneNoSelect();
            foreach (var stone in Stones)
                Stones.UpdateItem(stone);
            eventHandler?.Invoke(StoneEventType.ON_CANCEL_SELECTED_ALL, null);
        }
        else
            eventHandler?.Invoke(StoneEventType.ON_SELECTED_ALL, Stones);
        // No flag is set here when all are wanted: the tick appears only if the handler has marked
        // the stones by now.
        MarkAll();
    }

    protected override void CommitData() => FillInPlace();

    protected override void OnCell(string type, object? data)
    {
        base.OnCell(type, data);
        MarkAll();
    }

    void MarkAll() => mSelect.Active = Stones.Count > 0 && Stones.OfType<StoneValue>().All(static stone => stone.isSelect);

    /// <summary>Without the stone that the host may have given it.</summary>
    protected override ListCollection Find()
    {
        var stones = mModel.GetStoneByFilter(mModel.SelectSuit, mModel.SelectQuality, mModel.SelectType, mModel.SelectLevel, mModel.SelectStar, true);
        stones.Remove(mData);
        return stones;
    }

    /// <summary>What a filter hides is chosen no longer.</summary>
    protected override void OnFilled()
    {
        // Copied before the flags are cleared, as a lazy query would find none afterwards.
        StoneValue[] chosen = [.. Stones.OfType<StoneValue>().Where(static stone => stone.isSelect)];
        mModel.SetStoneNoSelect();
        Array.ForEach(chosen, static stone => stone.isSelect = true);
        MarkAll();
        eventHandler?.Invoke(StoneEventType.ON_SELECTED_ALL, new ListCollection(chosen));
    }
}
