using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Fights as the server decides them.</summary>
public sealed class FightTests : IDisposable
{
    const long Power = 1_000_000;

    readonly Server server = new(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", Clock = new FakeClock(), Random = new Random(3) });

    World World => server.World;

    public void Dispose() => server.Dispose();

    /// <summary>Anybody, as strong as that much power says.</summary>
    Side Someone(int count, double power, string id, params Linkage[] linkages)
    {
        var heroes = World.Tables.All<XmlHero>().Where(static hero => hero.id < 19000).Select(static hero => hero.id).OrderBy(_ => World.Random.Next()).Take(count);
        var side = Sides.Of(World, new XmlArmy { name = id, monster_id = string.Join(',', heroes), boss_id = "" }, (long)power, count);
        (side.Leader.serverid, side.Leader.userid) = ("1", id);
        return new Side(side.Leader, side.Fighters) { Linkages = linkages };
    }

    /// <summary>Whoever plays the record back step by step, as the client does, ends where the fight has ended.</summary>
    [Fact]
    public void TheRecordLeadsToItsEnd() => World.Do(() =>
    {
        var linkages = Enumerable.Range(1, 8).Select(id => Linkage.Find(World.Tables, id, 3)!).ToArray();
        for (var round = 0; round < 400; round++)
        {
            var fight = Fight.Play(World, Someone(6, Power, "7", linkages[(round % 6)..(round % 6 + 3)]), Someone(1 + round % 6, Power, "8"));
            var info = fight.Record.battleInfo!;
            var cards = info.akArmy!.Select(card => (Side: "7", Card: card)).Concat(info.dfArmy!.Select(card => (Side: "8", Card: card))).ToDictionary(one => (one.Side, one.Card.hero_id), one => new Shown(one.Card));
            foreach (var course in info.result!)
                Play(course, cards);
            Assert.All(cards.Values, static card => Assert.Equal(card.Card.remain_hp, Math.Max(card.Hp, 0)));
            Assert.All(cards.Values, static card => Assert.Equal(card.Card.remain_hp == 0, card.IsDead));
            Assert.Equal(fight.IsWon ? "ATTACKER" : "DEFENCER", info.btResult);
        }
    });

    sealed class Shown(BattleCardValue card)
    {
        public BattleCardValue Card => card;
        public long Hp = card.hp;
        public int Rage = card.rage;
        public bool IsDead;
    }

    void Play(BattleCourseValue course, Dictionary<(string, int), Shown> cards)
    {
        var skill = Math.Max(Math.Max(course.hero_skill, course.awake_skill), course.link_age_skill_small);
        var isSkill = course.action is BattleAction.ReduceHP or BattleAction.IncreaseHP or BattleAction.Strike or BattleAction.Death;
        var parts = isSkill && World.Tables.Get<XmlSkillCell>(skill).damage_type.Split(',') is ["2", var count, ..] ? int.Parse(count) : 1;
        if (isSkill || course.action == BattleAction.StrikeBack)
            Assert.False(cards[(course.operId, course.hero_id_att)].IsDead);
        foreach (var (side, change) in course.killer_update!.Select(change => (course.operId, change)).Concat(course.be_killer_update!.Select(change => (course.targetId, change))))
        {
            Assert.Equal(side, change.userid);
            var card = cards[(change.userid, change.hero_id)];
            if (change.action == BattleAction.Rebirth)
            {
                (card.Hp, card.Rage, card.IsDead) = (change.currentHp, (int)change.currentRage, false);
                continue;
            }

            Assert.False(card.IsDead, $"{card.Card.name} is dead in step {course.action}");
            Assert.Equal(0, change.killNum % parts);
            card.Hp -= change.killNum;
            card.Rage += change.rageCur;
            card.IsDead = change.isDie == "Y";
            Assert.Equal(card.IsDead, card.Hp < 1);
            Assert.True(card.Rage >= 0 && card.Hp <= card.Card.maxHp);
        }
    }

    /// <summary>The number beside a foe says whether he can be beaten, and no fight drags.</summary>
    [Theory]
    [InlineData(1, 0.7, 0.9, 1)]
    [InlineData(6, 0.85, 0.9, 1)]
    [InlineData(6, 1, 0.4, 0.65)]
    [InlineData(6, 1.2, 0, 0.1)]
    public void StrengthDecides(int heroes, double foes, double least, double most) => World.Do(() =>
    {
        var fights = Enumerable.Range(0, 300).Select(_ => Fight.Play(World, Someone(heroes, Power, "7"), Someone(heroes, Power * foes, "8"))).ToList();
        Assert.InRange(fights.Count(static fight => fight.IsWon) / 300.0, least, most);
        Assert.All(fights, static fight => Assert.InRange(fight.Record.battleInfo!.rounds, 1, 15));
    });

    [Fact]
    public void DuelsAreKeptAndRefusalsAreMessages()
    {
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        var duel = client.Ask<BattleFightValue>(13, 10, new { df_userid = "900020" });
        Assert.Equal(1, duel.actionResult!.result);
        Assert.Equal("大漠孤烟囱", duel.battleInfo!.dfObj!.nickName);
        Assert.Equal("墨白", duel.battleInfo.akObj!.nickName);

        var replay = client.Ask<BattleFightValue>(20, 1, new { duel.battleInfo.battle_key });
        Assert.Equivalent(duel.battleInfo, replay.battleInfo);
        Assert.Equal((0, "战报不存在或已过期"), (client.Ask<BattleFightValue>(20, 1, new { battle_key = "0" }).actionResult!.result, client.Ask<BattleFightValue>(20, 1, new { battle_key = "0" }).actionResult!.msg));
    }
}
