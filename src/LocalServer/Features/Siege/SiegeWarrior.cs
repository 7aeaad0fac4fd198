namespace Sixfold.LocalServer.Features;

/// <summary>Somebody who fights in the siege, as he was at 18:00.</summary>
sealed class SiegeWarrior
{
    public int Id;
    public string Name = "";
    public int Hero;
    public int Level;
    public long Power;

    /// <summary>For which he fights.</summary>
    public int Guild;

    /// <summary>The one that has sent him to help another; 0 for his own.</summary>
    public int Home;

    /// <summary>By how many per cent he is stronger than usual.</summary>
    public int Bonus;

    /// <summary>Of a player. People in town own what they own.</summary>
    public SavedSide? LineUp;

    public int Own => Home == 0 ? Guild : Home;

    public Side MakeSide(World world) => LineUp?.Make(world.Tables) ?? Sides.Of(world, Town.Find(world, Id) ?? throw new Refusal("战报不存在或已过期"), change: Raise);

    /// <summary>He also looks like it.</summary>
    public void TakeLineUp(Player player) => (Name, Hero, Level, Power, LineUp) =
        (player.User.nickname, player.User.hero_id, player.User.level, player.User.battle_num, SavedSide.Of(Sides.Of(player, change: Raise)));

    Prowess Raise(Prowess hero) => hero.Raised(Bonus / 100.0, Bonus / 100.0);
}
