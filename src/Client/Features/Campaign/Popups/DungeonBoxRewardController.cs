/*
 * Draws one star box of a chapter and asks for its gift. Setting Data shows the box and runs
 * CommitData, which reads the box's state by boxId from the chapter's record and the threshold
 * from the XmlDungeon table. Because boxId picks both, it has to be set before Data.
 */
namespace Sixfold;

/// <summary>One of a chapter's boxes: what lies in it, and how many stars open it.</summary>
[ForScripts]
[OnTemplate("Dungeon/DungeonBoxReward")]
public sealed class DungeonBoxRewardController : Component
{
    [Child("GetReward")] Button getReward;
    [Child("StarNum")] Label starNum;
    [Child("HaveReward")] Label haveReward;
    [Child("Contents")] ItemListSprite mContents;

    /// <summary>0 copper, 1 silver, 2 gold.</summary>
    public int boxId;

    readonly DungeonModel mModel = ModelManager.GetModel<DungeonModel>();
    FubenDungeonListVO? mData;

    public FubenDungeonListVO? Data
    {
        get => mData;
        set
        {
            mData = value;
            Object.Active = true;
            CommitData();
        }
    }

    /// <summary>
    /// A box number past the end of the list, or a missing chapter, gives an empty text; "10,20,30"
    /// with boxId 1 gives "20".
    /// </summary>
    string Threshold => XmlModel.Get<XmlDungeon>(mData?.dungeon_id ?? 0)?.star_level.Split(',').ElementAtOrDefault(boxId) ?? "";

    public void OnClose() => Object.Active = false;

    public void CommitData()
    {
        if (mData is null)
            return;
        var state = mData.change.ElementAtOrDefault(boxId);
        starNum.Text = $"集齐{Threshold}颗星可开启";
        // Closed and Full both show the button, but it can be pressed only when Full; in other
        // states the haveReward label takes its place.
        getReward.Object.Active = state is FubenDungeonListVO.Closed or FubenDungeonListVO.Full;
        getReward.Usable = state == FubenDungeonListVO.Full;
        haveReward.Object.Active = !getReward.Object.Active;
        (mContents.displayRow, mContents.displayNum, mContents.isTitle) = (1, 4, false);
        mContents.Data = mModel.mGeneralDungeonBoxReward;
    }

    public void OnGetReward()
    {
        // An empty threshold does not parse, so no request goes out.
        if (int.TryParse(Threshold, out var stars))
            mModel.DoGetStarReward(stars);
    }
}
