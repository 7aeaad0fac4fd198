namespace Sixfold;

/// <summary>The player's own matches of this contest, or of the last one.</summary>
[ForScripts]
public sealed class MatchMagicalMyGame : DataView<List<MatchMagicalMyGameVO>>
{
    [Child("LstMyGame/ListContent")] UIListContent mLstMyGame;
    [Child("Nothing")] SceneObject mNothing;

    protected override void CommitData()
    {
        mLstMyGame.DataProvider = new ListCollection(mData ?? []);
        mNothing.Active = mData is { Count: 0 };
    }
}
