namespace Sixfold;

[ForScripts]
public sealed class StoneModel : Model
{
    const int sockets = 6;

    /// <summary>Whether somebody in the line-up has room for a rune stone.</summary>
    public bool CheckHeroEmptyStoneRedDot()
    {
        var player = ModelManager.GetModel<GlobalModel>();
        return player.GetLineupHeroes().Exists(hero => player.GetStoneByHPos(hero.hpos).Count < sockets);
    }
}
