namespace Sixfold;

/// <summary>Somebody who may win, and what people have bet on him.</summary>
[ForScripts]
public sealed class TopFightCheerChalleListVO
{
    public string accountid = "";
    public int type1;
    public int type2;
    public int type3;
    public int money;
    public TopFightTWedndayVO userinfo = new();

    /// <summary>On whom the player has bet, in every row.</summary>
    public string vote_accountid = "";
}
