namespace Sixfold;

/// <summary>The player's present dragon.</summary>
[ForScripts]
public sealed class UserDragonVO
{
    public int hp;
    public int id;
    public int live;
}
