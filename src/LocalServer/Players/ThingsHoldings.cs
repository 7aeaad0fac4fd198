namespace Sixfold.LocalServer;

/// <summary>A player's things as strength is summed from them.</summary>
public sealed class ThingsHoldings(UserValue user, Things things, ITables tables) : IHoldings
{
    public UserValue User => user;
    public List<HeroValue> Heroes => things.Heroes;
    public List<EquipValue> Equips => things.Equips;
    public List<EquipDressValue> EquipDresses => things.Dresses;
    public IEnumerable<int> CostumesEverOwned => things.EverOwned.GetValueOrDefault(ResourceType.DressBid) ?? [];
    public List<TreasureValue> Treasures => things.Treasures;
    public List<GenuineValue> Genuines => things.Genuines;
    public List<TacticsValue> Tactics => things.Tactics;
    public List<DaoHengHeroValue> DaohengHeroes => things.DaohengHeroes;
    public List<CollectInfoVO> EquipCollect => things.EquipCollect;
    public List<CollectInfoVO> TreasuresCollect => things.TreasuresCollect;
    public List<CollectInfoVO> DressCollect => things.DressCollect;
    public List<HandbookAttributesDataValue> HandbookAttributes => things.HandbookAttributes;

    public IEnumerable<TreasureStoneValue> CrystalsIn(TreasureValue treasure) => things.TreasureStones.Where(crystal => crystal.hpos != 0 && crystal.hpos == treasure.etid);

    /// <summary>The records keep the main attribute for one level, as the client wants to be told it.</summary>
    public IEnumerable<StoneValue> StonesOn(int hpos)
    {
        foreach (var stone in things.Stones.Where(stone => stone.suit == hpos))
        {
            var raised = new StoneValue();
            raised.Copy(stone);
            raised.property_add?.Raise(stone.level);
            yield return raised;
        }
    }

    /// <summary>Of a talent with several rows the highest learned one counts; the only row of branch 4 counts for each level.</summary>
    public IEnumerable<(XmlTree Row, int Times)> Talents
    {
        get
        {
            var learned = things.Talents.Select(talent => (Row: tables.Find<XmlTree>(talent.id), talent.num)).Where(talent => talent.Row is not null);
            foreach (var talent in learned.GroupBy(talent => talent.Row!.skill_tpye))
            {
                var (row, level) = talent.MaxBy(one => one.Row!.talent_lv);
                yield return (row!, row!.belong == 4 ? level : 1);
            }
        }
    }
}
