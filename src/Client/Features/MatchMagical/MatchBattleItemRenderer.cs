/*
 * Shows one match with its two players and offers either its replay or the cheering, depending on
 * whether it has a battle_key. Both buttons call eventHandler with Replay or Cheer and the match
 * itself, while the player cells report to MatchPlayers.Look.
 */
namespace Sixfold;

/// <summary>A match of the bracket: it can be seen again, or one of the two be cheered.</summary>
[ForScripts]
[OnTemplate("MatchMagical/MatchBattleHeadItemRenderer")]
[OnTemplate("MatchMagical/MatchBattleWideItemRenderer")]
public class MatchBattleItemRenderer : Cell<MagicBattleInfo>
{
    public const string Cheer = "cheercheck";
    public const string Replay = "play";

    [Child("Left")] MatchPlayerCell mLeft;
    [Child("Right")] MatchPlayerCell mRight;
    [Child("ImgClick")] Button mImgClick;
    [Child("Play")] Button mPlay;

    protected override void OnStart()
    {
        mLeft.eventHandler = mRight.eventHandler = MatchPlayers.Look;
        base.OnStart();
    }

    protected override void Show(MagicBattleInfo match)
    {
        (mLeft.Data, mRight.Data) = (match.Left, match.Right);
        mPlay.Object.Active = match.battle_key.Length > 0;
        mImgClick.Object.Active = !mPlay.Object.Active;
        // Without a battle_key the cheer button is visible, but it can be pressed only while sup
        // is 1.
        mImgClick.Usable = match.sup == 1;
    }

    public void OnPlay() => eventHandler?.Invoke(Replay, Record);

    public void OnCheer() => eventHandler?.Invoke(Cheer, Record);
}
