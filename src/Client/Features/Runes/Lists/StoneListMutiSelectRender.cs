namespace Sixfold;

/// <summary>The free stones, of which any number is chosen, or all at once.</summary>
[ForScripts]
[OnTemplate("Stone/StoneListMutiSelectRender")]
public sealed class StoneListMutiSelectRender : StoneList
{
    [Child("AllSelect")] Button mAllSelect;
    [Child("AllSelect/Select")] SceneObject mSelect;

    protected override string Cell => "StoneItemMuriSelectRender";

    public void ChangeFilter(int suit, int quality, int type, int level, int star) => Fill(mModel.GetStoneByFilter(suit, quality, type, level, star, true));

    public void OnSmeltSucceed(object? data) => Fill();

    public void OnAllSelect()
    {
        AudioManager.PlayButtonSound();
        if (mSelect.Active)
        {
            // Also those that a filter hides by now.
            mModel.SetStoneNoSelect();
            foreach (var stone in Stones)
                Stones.UpdateItem(stone);
            eventHandler?.Invoke(StoneEventType.ON_CANCEL_SELECTED_ALL, null);
        }
        else
            eventHandler?.Invoke(StoneEventType.ON_SELECTED_ALL, Stones);

        mSelect.Active = !mSelect.Active;
    }

    protected override void OnStart()
    {
        mAllSelect.Clicked.Add(OnAllSelect);
        base.OnStart();
    }

    protected override ListCollection Find() =>
        mModel.GetStoneByFilter(mModel.SelectSuit, mModel.SelectQuality, mModel.SelectType, mModel.SelectLevel, mModel.SelectStar, true);

    protected override void CommitData()
    {
        mSelect.Active = false;
        base.CommitData();
    }
}
