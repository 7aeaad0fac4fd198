namespace Sixfold;

/// <summary>A fight for the seat that the server has decided.</summary>
[ForScripts]
public sealed class ChallengeDistrictValue
{
    public string battle_key = "";
    public string battle_type = "";
    public int win;
    public int ctime;
}
