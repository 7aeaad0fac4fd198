namespace Sixfold;

/// <summary>The player's own matches of this contest, or of the last one.</summary>
[ForScripts]
public sealed class MatchMagicalMyGame : DataView<List<MatchMagicalMyGameVO>>
{
    [Child("LstMyGame/ListContent")] UIListContent mLstMyGame;
    [Child("Nothing")] Label mNothing;

    internal bool IsSignedUp { get; set; }

    protected override void CommitData()
    {
        mLstMyGame.DataProvider = new ListCollection(mData ?? []);
        mNothing.Object.Active = mData is { Count: 0 };
        mNothing.Text = IsSignedUp ? "已报名，周六开赛" : "这一届你没有上场，报名就能参加下一届。";
    }
}
