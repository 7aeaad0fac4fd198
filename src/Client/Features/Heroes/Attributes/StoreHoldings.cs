namespace Sixfold;

/// <summary>What this client's player owns.</summary>
sealed class StoreHoldings(GlobalModel store) : IHoldings
{
    public UserValue User => store.User;
    public List<HeroValue> Heroes => store.Heroes;
    public List<EquipValue> Equips => store.Equips;
    public List<EquipDressValue> EquipDresses => store.EquipDresses;
    public IEnumerable<int> CostumesEverOwned => store.User.collection ?? [];
    public List<TreasureValue> Treasures => store.Treasures;
    public List<GenuineValue> Genuines => store.Genuines;
    public List<TacticsValue> Tactics => store.Tactics;
    public List<DaoHengHeroValue> DaohengHeroes => store.DaohengHeroes;
    public List<CollectInfoVO> EquipCollect => store.EquipCollect;
    public List<CollectInfoVO> TreasuresCollect => store.TreasuresCollect;
    public List<CollectInfoVO> DressCollect => store.DressCollect;
    public List<HandbookAttributesDataValue> HandbookAttributes => store.HandbookAttributes;

    public IEnumerable<TreasureStoneValue> CrystalsIn(TreasureValue treasure) => treasure.listStone ?? [];

    public IEnumerable<StoneValue> StonesOn(int hpos) => store.GetStoneByHPos(hpos);

    public IEnumerable<(XmlTree Row, int Times)> Talents
    {
        get
        {
            foreach (var talent in ModelManager.GetModel<SkillTreeModel>().SkillTreeListCollection?.OfType<SkillTreeItemValue>() ?? [])
            {
                var (place, times) = talent.belong == 4 ? (0, talent.nowLevel) : (talent.nowLevel - 1, 1);
                if (talent.nowLevel > 0 && place < talent.skills.Count)
                    yield return (talent.skills[place], times);
            }
        }
    }
}
