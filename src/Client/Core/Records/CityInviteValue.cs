namespace Sixfold;

/// <summary>An invitation to a team.</summary>
[ForScripts]
public sealed class CityInviteValue
{
    /// <summary>Who invites.</summary>
    public int user_id;
    public string nickname;

    /// <summary>Which of the places in <see cref="XmlWealth"/> the team goes to.</summary>
    public int wealth_id;
    public string team_id;

    public override bool Equals(object? obj) =>
        obj is CityInviteValue other && (user_id, nickname, wealth_id, team_id) == (other.user_id, other.nickname, other.wealth_id, other.team_id);

    public override int GetHashCode() => HashCode.Combine(user_id, team_id);
}
