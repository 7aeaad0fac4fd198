/*
 * Draws one ranking row from either a FubenOrderListVO or a TowerOrderVO. CommitData picks the
 * fields by the type of Data and hands them to Show, which looks at Data again to decide on the
 * star. OnHead takes the player's id from the same Data and opens the formation for it.
 */
namespace Sixfold;

/// <summary>A line of the campaign's or the tower's ranking.</summary>
[ForScripts]
[OnTemplate("Dungeon/RankItemRenderer")]
public sealed class UIRankItemRenderer : UIItemRenderer
{
    const int best = 3;
    const int starDistance = 24;

    [Child] Sprite mBackground;
    [Child("Place")] Label mPlace;
    [Child("Person")] Person mPerson;
    [Child("Star")] Sprite mStar;
    [Child("Reached")] Label mReached;
    [Child("Chapter")] Label mChapter;

    protected override void CommitData()
    {
        if (Data is FubenOrderListVO row)
        {
            Show(row.order, $"{row.star}", XmlModel.Get<XmlDungeon>(row.max_fuben_id)?.name ?? "");
            mPerson.Show(row.hero_id, row.name, row.level, row.battle_num);
            mPerson.Badge = row.huid;
        }
        else if (Data is TowerOrderVO floor)
        {
            Show(floor.order, $"{floor.floor}关", "");
            mPerson.Show(floor.hero_id, floor.nickname, floor.level, floor.battle_num);
            mPerson.Badge = floor.huid;
        }
    }

    void Show(int order, string reached, string chapter)
    {
        // Places 1 to 3 have a picture of their own: order 2 gives rank_item_bg2, order 4 the
        // plain rank_item_bg.
        mBackground.Picture = "rank_item_bg" + (order <= best ? $"{order}" : "");
        mPlace.Text = $"{order}";
        mReached.Text = reached;
        mReached.Object.Y = chapter.Length > 0 ? -34 : -53;
        mChapter.Text = chapter;
        mStar.Object.Active = Data is FubenOrderListVO;
        // Depends on the label's text and Y set above: at a printed width of 40 the star stands 64
        // to the left.
        mStar.Object.Position = mReached.Object.Position - new Vector2(mReached.PrintedSize.X + starDistance, 0);
    }

    public void OnHead()
    {
        var player = Data switch
        {
            FubenOrderListVO row => row.cuser_id,
            TowerOrderVO floor => floor.cuser_id,
            _ => 0,
        };
        if (player > 0)
            CheckFormationPopup.Show(player, "", "", null);
    }
}
