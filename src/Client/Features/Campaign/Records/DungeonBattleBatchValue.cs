/*
 * Carries the outcome of a swept activity as plain fields; the lists start empty, so that they can
 * be looped over before anything is filled in, while actionResult and hellreward are declared
 * nullable and need a check.
 */
namespace Sixfold;

/// <summary>The answer to an activity that is swept.</summary>
[ForScripts]
public sealed class DungeonBattleBatchValue
{
    public ActionResult? actionResult;
    public string battle_key = "";
    public List<ResourceValue> rewardinfo = [];
    public ResourceValue[] spoils = [];
    public string battle_type = "";
    public int win;
    public int quick;
    public BattleHeroValue[] herolist = [];
    public int cur;
    public long kill_hp;
    public int get_prestige;
    public int silver;
    public int getexp;
    public int get_frag;
    public int hero_soul;
    public ResourceValue[] luckyinfo = [];
    public BattleHellRewardValue? hellreward;
}
