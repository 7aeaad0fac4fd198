using System.Globalization;

namespace Sixfold;

/// <summary>What a hero's next life asks for.</summary>
/// <param name="Level">The hero's level.</param>
/// <param name="Silver">In coins.</param>
/// <param name="Things">Treasures and consumables, each with the place that the table gives it.</param>
/// <param name="Copies">Untouched heroes of the same kind.</param>
/// <param name="ChangesFigure">Whether the hero becomes another figure.</param>
public sealed record ReliveStep(int Level, int Silver, List<(int Place, int Kind, int Id, int Count)> Things, int Copies, bool ChangesFigure)
{
    /// <summary>Steps count from 1. None when the tables know no such step, or the world ends before it.</summary>
    public static ReliveStep? Of(XmlHero hero, int step) => Of(hero, step, Config.Relive, XmlModel.GetInstance());

    /// <param name="last">The highest life that the world knows.</param>
    public static ReliveStep? Of(XmlHero hero, int step, int last, ITables tables)
    {
        if (step < 1 || step > last || tables.Find<XmlAwakeLevelUp>(hero.awake_consume) is not { } row
            || row.level_limit_lv.ElementAtOrDefault(step - 1) is not (> 0 and var level))
            return null;
        var (silver, things) = (0, new List<(int, int, int, int)>());
        var (place, coins) = (0, 0);
        foreach (var cost in TableText.Words(row.spend_resouce_lv.ElementAtOrDefault(step - 1)))
        {
            if (cost is [var kind, var id, var count, ..] && Number(kind) is var what and (ResourceType.ResourceBid or ResourceType.TreasureBid or ResourceType.DirectBid))
            {
                if (what == ResourceType.ResourceBid)
                {
                    silver = Number(count);
                    coins++;
                }
                else
                    things.Add((place - coins, what, Number(id), Number(count)));
            }

            place++;
        }

        var copies = TableText.Words(row.spend_oneself_lv.ElementAtOrDefault(step - 1)) is [["1", var heroes, ..], ..] ? Number(heroes) : 0;
        return new ReliveStep(level, silver, things, copies, row.change_charter_lv.ElementAtOrDefault(step - 1) == 1);
    }

    /// <summary>From some life on, friends only go on with friends: the affection that the next one asks for. The lord is nobody's.</summary>
    public static int AffectionFor(HeroValue hero, ITables tables) =>
        hero.is_on == 1 ? 0 : tables.All<XmlAwakeLimit>().FirstOrDefault(limit => limit.awake_lv == hero.relive_level)?.need_lv ?? 0;

    /// <summary>The talent that a life brings.</summary>
    public static XmlAwakeSkill? TalentOf(XmlHero hero, int step)
    {
        foreach (var talent in TableText.Words(hero.awakeskill_id_group))
            if (talent is [var life, var id, ..] && Number(life) == step)
                return XmlModel.Get<XmlAwakeSkill>(Number(id));
        return null;
    }

    static int Number(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
