/*
 * Turns a battle record into the state of the fight as the player sees it, and cards into army
 * values for display. ParseBattleData chooses the sides once, through IsAttacker, and the Build
 * methods for recorded armies read the card arrays that it stored. It ends in SumUp, which gathers
 * wave after wave in RewardValue until FinishBattle clears it.
 */
namespace Sixfold;

public abstract partial class FightModel
{
    /// <summary>Takes a record over. Those of several waves add up in the finish record.</summary>
    public void ParseBattleData(BattleFightValue record)
    {
        var info = record.battleInfo ?? new BattleInfoValue();
        var (attacker, defender) = (info.akObj ?? new BattleUserValue(), info.dfObj ?? new BattleUserValue());
        // The player counts as attacker unless the defender has his id. If both have it, the
        // server decides: with 7 against 7 and the defender on his own server, he is the defender.
        IsAttacker = defender.userid != OwnId || (attacker.userid == OwnId && !IsOfOwnServer(defender));
        (OwnerUser, EnemyUser) = IsAttacker ? (attacker, defender) : (defender, attacker);
        (mOwnerCards, mEnemyCards) = IsAttacker ? (info.akArmy ?? [], info.dfArmy ?? []) : (info.dfArmy ?? [], info.akArmy ?? []);
        // btResult is compared with the value of the player's own side, so anything else counts as
        // a defeat.
        Result = info.btResult == (IsAttacker ? BattleInfoValue.Attacker : BattleInfoValue.Defender) ? BattleResult.Victory : BattleResult.Defeat;
        mCourses = info.result;
        RoundCount = info.rounds;
        // GetNextCourse must begin at the first step of each new record.
        ActionIndex = 0;
        Key = info.battle_key;
        SumUp(record, info.battle_first == 1 ? attacker : defender);
    }

    /// <summary>All cards of the other side, as the record shows them.</summary>
    public List<BattleArmyValue> BuildEnemyArmy()
    {
        // The list has to be built before the loop; a lazy query would make new values on each
        // pass and lose the flags set below.
        var army = (mEnemyCards ?? []).Select(ToArmy).ToList();
        foreach (var card in army)
        {
            card.isBoss = Type is BattleType.BOSS or BattleType.Dragon or BattleType.CityBoss;
            card.isMonster = Type is BattleType.CityBoss;
        }

        return army;
    }

    public List<BattleArmyValue> BuildOnwerArmy() => [.. (mOwnerCards ?? []).Select(ToArmy)];

    /// <summary>The present line-up.</summary>
    public static List<BattleArmyValue> BuildFormationArmy() => ModelManager.GetModel<GlobalModel>().GetLineupHeroes().ConvertAll(static hero => new BattleArmyValue
    {
        hero_id = hero.hero_id,
        pos = hero.form_id,
        awakenLv = hero.awaken_lv,
        race_type = hero.race_type,
        hero_relive = hero.relive_level,
        body_img = HeroFigure.InCostume(hero)?.body_img ?? "",
    });

    /// <summary>How a card of a record is shown.</summary>
    internal static BattleArmyValue ToArmy(BattleCardValue card) => new()
    {
        hero_id = card.hero_id,
        pos = card.pos,
        awakenLv = card.awakenLv,
        race_type = card.race_type,
        hero_relive = card.hero_relive,
        name = card.name,
        body_img = card.body_img,
        quality = card.quality,
        if_god = card.if_god,
    };

    /// <summary>Players of two servers may have the same number.</summary>
    static bool IsOfOwnServer(BattleUserValue user) =>
        int.TryParse(user.serverid, out var server) && server == ModelManager.GetModel<LoginModel>().Parameter?.server_id;

    /// <summary>
    /// Needs OwnerUser and EnemyUser, so ParseBattleData calls it last. Experience, silver and soul
    /// add up, while damage, prestige and fragment are overwritten: silver of 100 and then 50 gives
    /// 150, but damage is that of the latest record.
    /// </summary>
    void SumUp(BattleFightValue record, BattleUserValue first)
    {
        var (own, other) = (OwnerUser!, EnemyUser!);
        var reward = RewardValue ??= new BattleRewardValue { rewards = [] };
        reward.type = Type;
        (reward.leftName, reward.leftServerid, reward.leftReward, reward.leftAbility) = (own.nickName, own.serverid, own.diamond, own.power);
        (reward.rightName, reward.rightServerid, reward.rightReward, reward.rightAbility) = (other.nickName, other.serverid, other.diamond, other.power);
        reward.firstName = first.nickName;
        reward.enemyID = other.userid;
        reward.node = NodeName;
        reward.difficulty = mDifficulty;
        reward.exp += record.getexp;
        reward.silver += record.silver;
        reward.soul += record.hero_soul;
        reward.damage = record.kill_hp;
        reward.prestige = record.get_prestige;
        reward.fragment = record.get_frag;
        reward.AddReward(record.rewardInfo);
        reward.AddReward(record.spoils);
    }
}
