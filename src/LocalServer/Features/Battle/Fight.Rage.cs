/*
 * Plays a rage skill from its announcement to what it leaves behind. UseRage picks the targets,
 * lets Announce spend the anger, then heals through Help or strikes through Strike, and at last
 * hands those reached to Add. Add turns each word either into a condition, through Give, or into a
 * change of anger or conditions. BurnOut is a way of its own, which TakeTurn chooses before anger
 * is looked at.
 */
namespace Sixfold.LocalServer.Features;

sealed partial class Fight
{
    const double HealthOfBurningOut = 0.2;
    const double ForceOfBurningOut = 1.5;
    const double LeastOfFickle = 0.4;
    const double GrowthEachRound = 0.1;
    const double ForceOfTending = 1.2;
    const int HeroesOfRow = 3;
    const double MostGathered = 2;
    const int MostAnnounced = 3;
    const int Tiring = -2;
    const int Cheering = 3;
    const int LeftByThieves = 1;

    /// <summary>False when there is nobody to heal: the rage is kept, and a plain blow struck.</summary>
    bool UseRage(Fighter hero)
    {
        var skill = hero.Rage;
        var targets = Aim.Find(hero, skill.Aim);
        // This has to come before Announce, which spends the anger. A skill that also adds
        // something is used even when all its targets are in full health.
        if (skill is { IsForFriends: true, Adds: [] } && targets.TrueForAll(friend => friend.Hp == friend.Prowess.Hp))
            return false;

        // From here on the show, if there is one, gives force, parts and words; the targets were
        // picked with the hero's own rage skill.
        skill = Announce(hero, skill);
        if (skill.Has("tend"))
            Heal(hero, mend, Aim.Find(hero, "weakest-friend"), ForceOfTending);
        if (skill.IsForFriends)
            Help(hero, skill, targets);
        else
            targets = Strike(hero, skill, targets);
        // What mirrors return may have killed him by now. After a strike, the targets are those
        // who were hit and still stand.
        if (hero.IsAlive)
            Add(hero, skill, targets);
        return true;
    }

    /// <summary>
    /// A show fills the picture once for each side, and three skills cross it by name: a fight shall not drag. Returns the skill as it is seen now.
    /// </summary>
    Skill Announce(Fighter hero, Skill skill)
    {
        var show = hero.Side.HasSeenShow ? null : skill.Show;
        // The anger goes down by all he has, in the same step that shows the splash.
        var splash = chronicle.Add(BattleAction.SplashInk, hero.Side, [Chronicle.Anger(hero, hero.Enrage(-hero.Anger))], []);
        splash.hero_id_att = hero.Hero;
        if (show is not null)
            hero.Side.HasSeenShow = true;
        else if (hero.Side.Announced.Count < MostAnnounced && hero.Side.Announced.Add(hero))
            splash.hero_skill_big = skill.Id;
        return show ?? skill;
    }

    void Help(Fighter hero, Skill skill, List<Fighter> friends)
    {
        // A skill without force, or one that found nothing to heal, still gets a step, or it would
        // not be seen at all.
        if (skill.Force == 0 || !Heal(hero, skill, friends, skill.Force))
            chronicle.Add(BattleAction.IncreaseHP, hero, skill, [], friends.Select(friend => Chronicle.Change(friend, BattleAction.AddBuff)), hero.Side);
    }

    /// <summary>False when there was nothing to heal.</summary>
    bool Heal(Fighter hero, Skill skill, List<Fighter> friends, double force)
    {
        // The amount is what is offered; what Friend.Heal returns is what gets written down, and
        // those with 0 are left out.
        var amount = hero.Force * force * (1 + hero.Prowess.Healing);
        return Heal(hero, skill, friends.ConvertAll(friend => (friend, friend.Heal(amount))));
    }

    bool Heal(Fighter hero, Skill skill, List<(Fighter Friend, long Amount)> healed)
    {
        var changes = healed.Where(one => one.Amount > 0).Select(one =>
        {
            var change = Chronicle.Change(one.Friend, BattleAction.IncreaseHP);
            change.killNum = -one.Amount;
            return change;
        }).ToList();
        if (changes.Count > 0)
            chronicle.Add(BattleAction.IncreaseHP, hero, skill, [], changes, hero.Side);
        return changes.Count > 0;
    }

    /// <summary>
    /// Factors multiply. Fickle runs from 0.4 to 1.6, 1 on average; revenge makes 1.75 at a health
    /// of 0.25; grow makes 1.3 in round 3. Gathered makes 1.5 for two targets of a back row skill,
    /// and 2 for a single one, where 3 / 1 is capped.
    /// </summary>
    double Force(Fighter hero, Skill skill, List<Fighter> targets) => skill.Force * Gathered(skill, hero.Side.Foes, targets)
        * (skill.Has("fickle") ? LeastOfFickle + random.NextDouble() * 2 * (1 - LeastOfFickle) : 1)
        * (skill.Has("revenge") ? 2 - hero.Health : 1)
        * (skill.Has("grow") ? 1 + GrowthEachRound * chronicle.Round : 1);

    /// <summary>Few stand in the back row: what was meant for all of it falls on them. A lone boss has no rows.</summary>
    static double Gathered(Skill skill, Side foes, List<Fighter> targets) =>
        skill.Aim == "back" && foes.Fighters.Count > 1 ? Math.Min((double)HeroesOfRow / targets.Count, MostGathered) : 1;

    /// <summary>What a rage skill brings besides, to those whom it has reached.</summary>
    void Add(Fighter hero, Skill skill, List<Fighter> reached)
    {
        // A good condition goes to those reached if the skill is for friends, otherwise to the
        // hero himself. Words that neither the table nor the switch below knows do nothing here.
        foreach (var word in skill.Adds)
            if (Addition.Find(word) is { } addition)
                Give(hero, addition, addition.IsBad || skill.IsForFriends ? reached : [hero]);
            else
                Add(hero, word, reached);
    }

    void Add(Fighter hero, string word, List<Fighter> reached)
    {
        switch (word)
        {
            case "cleanse":
                // The unwanted ones are listed before any is lost, since losing them changes what
                // is being run through.
                foreach (var friend in reached)
                    Free(friend, [.. friend.Conditions.Where(Addition.IsUnwanted).ToList().Where(friend.Lose)]);
                break;
            case "anger":
                Enrage(hero.Side, hero.Side.Living.Select(friend => (friend, Cheering)), []);
                break;
            case "tire":
                Enrage(hero.Side, [], reached.Select(foe => (foe, Tiring)));
                break;
            case "refund":
                Enrage(hero.Side, [(hero, AngerOfBlow)], []);
                break;
            case "steal":
                // Foes with an anger of 4, 1 and 0 yield 3 points: the first drops to 1, and the
                // others keep what they have.
                Enrage(hero.Side, [(hero, Stealable(reached))], reached.Select(foe => (foe, Math.Min(LeftByThieves - foe.Anger, 0))));
                break;
            case "share":
                // However much is taken, each living friend gets 1 point, or none if there was
                // nothing to take. The foes' anger is still whole while this is counted, because
                // Note reads the own side first.
                Enrage(hero.Side, hero.Side.Living.Select(friend => (friend, Math.Min(Stealable(reached), 1))), reached.Select(foe => (foe, Math.Min(LeftByThieves - foe.Anger, 0))));
                break;
        }
    }

    static int Stealable(List<Fighter> reached) => reached.Sum(foe => Math.Max(foe.Anger - LeftByThieves, 0));

    /// <summary>He takes a last blow with him into the flames.</summary>
    void BurnOut(Fighter hero)
    {
        // These blows can't be dodged, blocked or mirrored, as they skip Strike. They are dealt
        // before he dies.
        var blows = Aim.Find(hero, "all").ConvertAll(foe => Blow.Land(foe, Blow.Weight(hero, foe, hero.Rage, ForceOfBurningOut), burnOut.Parts));
        // Damage of exactly the health he has left ends him.
        var end = Chronicle.Change(Blow.Land(hero, hero.Hp));
        chronicle.Add(BattleAction.Death, hero, burnOut, [end], blows.Select(blow => Chronicle.Change(blow)));
        Rise(hero.Side.Foes);
    }
}
