namespace Sixfold;

/// <summary>An invitation to a team.</summary>
[ForScripts]
public sealed class CityInviteValue
{
    public int user_id;
    public string nickname;
    public int wealth_id;
    public string team_id;
}
