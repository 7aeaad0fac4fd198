namespace Sixfold;

/// <summary>Everything somebody owns that makes heroes strong: the client's store has it, and so do the server's records of each player.</summary>
public interface IHoldings
{
    UserValue User { get; }
    List<HeroValue> Heroes { get; }
    List<EquipValue> Equips { get; }
    List<EquipDressValue> EquipDresses { get; }

    /// <summary>Templates.</summary>
    IEnumerable<int> CostumesEverOwned { get; }

    List<TreasureValue> Treasures { get; }
    List<GenuineValue> Genuines { get; }
    List<TacticsValue> Tactics { get; }

    /// <summary>The affection of heroes.</summary>
    List<DaoHengHeroValue> DaohengHeroes { get; }

    List<CollectInfoVO> EquipCollect { get; }
    List<CollectInfoVO> TreasuresCollect { get; }
    List<CollectInfoVO> DressCollect { get; }
    List<HandbookAttributesDataValue> HandbookAttributes { get; }

    /// <summary>The crystals that are set in a treasure.</summary>
    IEnumerable<TreasureStoneValue> CrystalsIn(TreasureValue treasure);

    /// <summary>The rune stones of a line-up slot, each with its main attribute as its level has raised it.</summary>
    IEnumerable<StoneValue> StonesOn(int hpos);

    /// <summary>The rows that learned talents have reached, and how many times each counts.</summary>
    IEnumerable<(XmlTree Row, int Times)> Talents { get; }
}
