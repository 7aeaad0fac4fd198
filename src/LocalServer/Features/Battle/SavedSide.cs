/*
 * Keeps a side as plain data and builds a new one from it for each fight. Make copies the leader
 * and cards, since a fight writes health and rage into the cards, and looks skills and linkages up
 * again by id.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>A line-up as it was at a certain hour, whatever becomes of its heroes later.</summary>
sealed class SavedSide
{
    public BattleUserValue Leader = new();
    public List<SavedFighter> Fighters = [];

    /// <summary>Each with its level.</summary>
    public List<int[]> Linkages = [];

    public sealed class SavedFighter
    {
        public BattleCardValue Card = new();
        /// <summary>
        /// Can't change once made, so fights share it uncopied.
        /// </summary>
        public Prowess Prowess = new(1, 1, 0, 0);
        public int Plain;
        public int Rage;
    }

    /// <summary>
    /// Wounds, anger and conditions are left out: Make starts everybody at full Hp. Leader and
    /// cards stay shared with the given side.
    /// </summary>
    public static SavedSide Of(Side side) => new()
    {
        Leader = side.Leader,
        Fighters = [.. side.Fighters.Select(static fighter => new SavedFighter { Card = fighter.Card, Prowess = fighter.Prowess, Plain = fighter.Plain.Id, Rage = fighter.Rage.Id })],
        Linkages = [.. side.Linkages.Select(static linkage => new[] { linkage.Id, linkage.Level })],
    };

    /// <summary>For one fight.</summary>
    public Side Make(Tables tables) => Sides.WithLinkages(
        new Side(ObjectHelper.Copy(Leader), Fighters.Select(saved =>
            Sides.Make(tables, ObjectHelper.Copy(saved.Card), tables.Find<XmlHero>(saved.Card.hero_id), saved.Prowess, saved.Plain, saved.Rage))),
        [.. Linkages.Select(linkage => Linkage.Find(tables, linkage[0], linkage[1])).OfType<Linkage>()]);
}
