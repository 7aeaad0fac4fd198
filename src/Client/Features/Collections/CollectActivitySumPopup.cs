namespace Sixfold;

/// <summary>What each collection gives to everybody in the line-up, with its part of the handbook.</summary>
[ForScripts]
[OnTemplate("CollectActivity/CollectActivitySumCanvas")]
public sealed class CollectActivitySumPopup : SinglePopup<CollectActivitySumPopup>
{
    // The handbook counts equipment first.
    const int equips = 1;
    const int heroes = 2;
    const int treasures = 3;

    [Child("Heroes")] CollectActivitySumCanvas mHeroes;
    [Child("Equips")] CollectActivitySumCanvas mEquips;
    [Child("Treasures")] CollectActivitySumCanvas mTreasures;

    public static void Show() => OpenOne()?.InvalidNow();

    protected override void CommitData()
    {
        mHeroes.Show("武将狂人加成", CollectionEntry.Heroes(), heroes);
        mEquips.Show("装备狂人加成", CollectionEntry.Equips(), equips);
        mTreasures.Show("宝物狂人加成", CollectionEntry.Treasures(), treasures);
    }
}
