namespace Sixfold.LocalServer.Features;

/// <summary>How the bracket's rounds are called. The first two are fought in the groups.</summary>
static class ContestRound
{
    const int OfGroups = 2;

    /// <param name="index">In the bracket, from 0.</param>
    public static int Number(int index) => XmlDuelRule.Groups + Math.Max(0, index - OfGroups + 1);

    public static bool IsSeen(int index) => index >= OfGroups;

    public static XmlDuelRule Row(World world, int index) => world.Tables.Get<XmlDuelRule>(Number(index));
}
