/*
 * Asks for the sign-in gifts and claims one by its day; the base then shows what lay in that row.
 */
namespace Sixfold;

/// <summary>Gifts for coming every day.</summary>
[ForScripts]
public sealed class SignModel : GiftModel
{
    public const string INFO_RESULT = "SinginInfoResult";
    public const string AWARD_RESULT = "SigninAwardResult";

    const int List = 3;
    const int Claim = 4;

    public SignModel()
    {
        Answer<SignGiftVO>(List, INFO_RESULT);
        // Days count from 1 and rows from 0, so day 3 opens row 2.
        Answer<ASObject>(Claim, (_, request) => TellClaimed(AWARD_RESULT, request.Int("day") - 1, request.Int("day")));
    }

    public void DoSinginInfoRequest() => Ask(List);

    public void DoSigninAwardRequest(ASObject args) => Send(Claim, args);
}
