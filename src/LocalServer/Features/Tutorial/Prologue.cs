namespace Sixfold.LocalServer.Features;

/// <summary>The fight of a night that is still to come. It goes as the story wants it, whoever plays.</summary>
static class Prologue
{
    const long Own = 60_000;

    /// <summary>The first two are beaten easily; nobody has ever beaten the third.</summary>
    static readonly long[] foes = [32_000, 27_000, 400_000];

    /// <summary>Rows of the armies, and of those who stand by the player.</summary>
    static readonly int[] armies = [2, 23, 34];
    static readonly int[] friends = [4, 12, 14, 16, 18, 20];

    [Answers(1, 5)]
    static BattleFightValue Fight(Player player, int wave)
    {
        if (wave < 1 || wave > armies.Length)
            throw new Refusal("没有这一战");
        var (tables, user) = (player.World.Tables, player.User);
        var own = friends.SelectMany(row => tables.Get<XmlTeach>(row).Cards(user.sex)).Where(static card => card.IsOwn).Select(static card => (card.Place, card.Hero));
        return Features.Fight.Play(player.World,
            Sides.Of(player, own, Own),
            Sides.Of(player.World, tables.Get<XmlTeach>(armies[wave - 1]).Army(user.sex), foes[wave - 1])).Record;
    }
}
