/*
 * Lets a player fight somebody from town, but not himself: both sides come from Sides.Rival, and
 * the record is kept before it is returned to the player.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Fights for nothing but the pleasure.</summary>
static class Duels
{
    [Answers(13, 10)]
    static BattleFightValue Challenge(Player player, int df_userid)
    {
        if (df_userid == player.Id)
            throw new Refusal("不能和自己切磋");
        var other = Town.Find(player.World, df_userid) ?? throw new Refusal("找不到这位玩家");
        var fight = Fight.Play(player.World, Sides.Rival(player), Sides.Rival(player.World, other));
        Replays.Keep(player.World, fight.Record);
        return fight.Record;
    }
}
