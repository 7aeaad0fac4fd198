namespace Sixfold;

/// <summary>The answers as screens show them.</summary>
public sealed partial class SnatchTreasureModel
{
    /// <summary>The treasure in the middle of the screen.</summary>
    public SnatchTreasureItemValue? selectTreasure;

    /// <summary>Whether it was in the list before, too.</summary>
    public bool isHasNowTreasure;

    ListCollection mTreasures = new();

    /// <summary>Those of one tab. The one that was chosen stays so, or the first one is.</summary>
    /// <returns>None before they were asked for.</returns>
    public ListCollection? GetTreasureByType(int type)
    {
        if (snatchTreasureValue is not { } value)
            return null;
        var treasures = value.fragment.FindAll(treasure => treasure.tpye == type && treasure.Row is not null);
        var (isFirst, same) = (selectTreasure is null, treasures.Find(treasure => treasure.treaid == selectTreasure?.treaid));
        (isHasNowTreasure, selectTreasure) = (same is not null, same ?? treasures.FirstOrDefault());
        value.fragment.ForEach(treasure => treasure.isSelected = treasure == selectTreasure);
        mTreasures = new ListCollection(treasures);
        if (isFirst && selectTreasure is not null)
            TellWhetherComplete();
        return mTreasures;
    }

    /// <summary>The same list, with the best one first. The tutorial counts on the server's order.</summary>
    public ListCollection GetNowTreasureListCollection()
    {
        if (ModelManager.GetModel<GuideModel>().Step == 0)
            mTreasures.Sort(SnatchTreasureComparer.Instance);
        return mTreasures;
    }

    public ListCollection GetEnemyList() => new(snatchTreasureIndianaListValue.userlist);

    public ListCollection GetOneKeyRewardList() => new(snatchTreasureOneKeyRewardList);

    /// <summary>How many treasures the pieces of the chosen one make.</summary>
    public long GetOneKeyComposeCount() => selectTreasure?.Complete ?? 0;

    public void UpdateSelected(SnatchTreasureItemValue treasure)
    {
        if (treasure == selectTreasure)
            return;
        selectTreasure = treasure;
        foreach (var other in mTreasures.OfType<SnatchTreasureItemValue>().Where(other => other.isSelected != (other == treasure)).ToList())
        {
            other.isSelected = other == treasure;
            mTreasures.UpdateItem(other);
        }

        TellWhetherComplete();
    }

    public void Clear() => mTreasures = new ListCollection();

    void TellWhetherComplete() => NotifyAnObserver(SnatchTreasureType.UPDATE_TREASURE_COMPOSE_STATE, GetOneKeyComposeCount() > 0);
}
