/*
 * Asks for the level gifts and claims one of them, telling observers the list or the claimed
 * level. The screen has to set Rewards and Index before a claim, since the popup shows that row.
 */
namespace Sixfold;

/// <summary>Gifts for reaching levels.</summary>
[ForScripts]
public sealed class LevelGiftModel : GiftModel
{
    public const string INFO_RESULT = "LevelInfoResult";
    public const string GIVE_RESULT = "LevelGiveResult";

    const int List = 9;
    const int Claim = 10;

    /// <summary>The row that is being claimed.</summary>
    public int Index;

    public LevelGiftModel()
    {
        Answer<ASObject>(List, reply => NotifyAnObserver(INFO_RESULT, ObjectHelper.Get<List<LevelGiftVO>>(reply["levelAwardList"])));
        // The reply itself is not read; the level comes from the request.
        Answer<ASObject>(Claim, (_, request) => TellClaimed(GIVE_RESULT, Index, request.Int("level")));
    }

    public void DoLevelInfoRequest() => Ask(List);

    public void DoLevelGiveRequest(ASObject args) => Send(Claim, args);
}
