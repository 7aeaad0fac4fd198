namespace Sixfold;

/// <summary>The free stones, of which one is chosen.</summary>
[ForScripts]
[OnTemplate("Stone/StoneListRender")]
public sealed class StoneListRender : StoneList
{
    /// <summary>Whether stones of all sockets are there. Else <see cref="UIScriptBehaviour.Data"/> is the number of one.</summary>
    public bool mIsDiplaySuit;

    protected override string Cell => "StoneItemRender";

    public void ChangeFilter(int suit, int quality, int type, int level, int star) => Fill(mModel.GetStoneByFilter(suit, quality, Socket(type), level, star, true));

    public void ChangeFilterRange(int suit, int quality, int type, int level, int star) => Fill(mModel.GetStoneByFilterRange(suit, quality, Socket(type), level, star, true, 0));

    /// <summary>Its mark has changed.</summary>
    public void SelectStoneData(StoneValue? val) => Stones.UpdateItem(val);

    public void OnSmeltSucceed(object? data) => Fill();

    protected override void OnStart()
    {
        base.OnStart();
        mFilters?.Changed = OnFiltered;
    }

    protected override ListCollection Find() =>
        mModel.GetStoneByFilter(mModel.SelectSuit, mModel.SelectQuality, Socket(mModel.SelectType), mModel.SelectLevel, mModel.SelectStar, true);

    protected override void CommitData()
    {
        mFilters?.HasSockets = mIsDiplaySuit;
        base.CommitData();
        TellFirst();
    }

    /// <summary>What was chosen stays; but there may have been nothing to choose before.</summary>
    void OnFiltered()
    {
        Fill();
        if (!ModelManager.GetModel<GlobalModel>().Stones.Exists(static stone => stone.isSelect))
            TellFirst();
    }

    void TellFirst() => eventHandler?.Invoke(StoneEventType.ON_FIRSTSELECT, GetFirstStone());

    int Socket(int chosen) => mIsDiplaySuit ? chosen : mData as int? ?? 0;
}
