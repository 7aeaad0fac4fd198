/*
 * Shows single battle cards outside a fight. Card loads the tables, puts the template on the
 * screen and gives it a side and a hero; the samples then only change the state of the card they
 * get back.
 */
namespace Sixfold.Workbench.Samples;

static partial class Fights
{
    [Sample("Battle/BattleHeroBodyRender", "hurt")]
    static void Hurt(ClientHost host)
    {
        var card = Card(host, "BattleHeroBodyRender", 11002);
        card.SetHP(150);
        card.SetRage(3);
    }

    [Sample("Battle/BattleHeroBodyRender", "full of rage")]
    static void Raging(ClientHost host)
    {
        var card = Card(host, "BattleHeroBodyRender", 14001, BattleDirection.Enemy, isAwake: true);
        card.SetHP(900);
        card.SetRage(5);
        card.AddBuff("1");
    }

    [Sample("Battle/BattleBossBodyRender")]
    static void Boss(ClientHost host) => Card(host, "BattleBossBodyRender", 11010, BattleDirection.Enemy, isBoss: true).SetHP(1000);

    static UIBattleHalfBodyRender Card(ClientHost host, string template, int hero, BattleDirection side = BattleDirection.Owner, bool isBoss = false, bool isAwake = false)
    {
        host.LoadTables();
        var card = host.Put("Battle/" + template).Get<UIBattleHalfBodyRender>()!;
        card.Direction = side;
        // Only isAwake and isBoss vary between samples; isAwake becomes an awakenLv of 5,
        // otherwise 0.
        card.SetHero(new BattleArmyValue { hero_id = hero, race_type = 2, hero_relive = 10, awakenLv = isAwake ? 5 : 0, if_god = 1, isBoss = isBoss });
        // Set before the card is returned, so the HP the samples give is out of 1000: 150 in Hurt,
        // 900 in Raging, the full 1000 in Boss.
        card.SetMaxHP(1000);
        return card;
    }
}
