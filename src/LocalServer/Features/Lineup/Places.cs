/*
 * Moves heroes between the bench, the fighting places and the places of partners, and between the
 * cells of the grid. Three fields of a hero change together: is_on says what he does, hpos his
 * place, form_id his cell, which is 0 for helpers and on the bench. Fight and Help take a
 * Candidate from the bench, put him in and bench whoever stood there. The lord in place 1 can be
 * moved on the grid, but neither replaced nor benched.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Who fights, who helps, and where they stand.</summary>
static class Places
{
    const int Lord = 1;
    const int LastFighter = 6;
    const int Cells = 6;

    // What is_on says of a hero.
    const int Fights = 2;
    const int Helps = 4;
    const int Waits = 8;

    [Answers(2, 5)]
    static object Fight(Player player, int pos, int htid)
    {
        if (pos <= Lord || pos > player.User.GetLineupHeroCount(-1))
            throw new Refusal(pos == Lord ? "主角不能替换" : "该位置尚未开放");
        // Both are looked up before anything changes: once the newcomer has this hpos, At could
        // find him instead of the one he replaces.
        var (hero, before) = (Candidate(player, htid, pos), At(player, pos));
        hero.is_on = Fights;
        hero.hpos = pos;
        // The newcomer inherits the cell of the one he replaces, so this has to come before Bench
        // sets it to 0. Only an empty place needs a free cell.
        hero.form_id = before?.form_id ?? FreeCell(player);
        Bench(before);
        Gear.Dress(player, hero);
        return Changed(hero, before);
    }

    [Answers(2, 6)]
    static object Help(Player player, int pos, int htid)
    {
        // Also keeps Help away from the fighters, since places below 7 are never open.
        if (!PartnerPlaces.IsOpen(player, pos))
            throw new Refusal("该位置尚未开放");
        var (hero, before) = (Candidate(player, htid, pos), At(player, pos));
        hero.is_on = Helps;
        hero.hpos = pos;
        hero.form_id = 0;
        Bench(before);
        return Changed(hero, before);
    }

    [Answers(2, 7)]
    static object Leave(Player player, int pos, int htid)
    {
        var hero = player.Own<HeroValue>(htid);
        if (hero.hpos != pos || pos <= Lord)
            throw new Refusal(pos == Lord ? "主角不能下阵" : "该武将不在这个位置");
        Bench(hero);
        return Changed(hero);
    }

    /// <summary>Moves a hero to another cell of the grid; whoever stands there takes his.</summary>
    [Answers(2, 8)]
    static object Move(Player player, int pos1, int pos2, int tid1, int tid2)
    {
        var hero = player.Own<HeroValue>(tid1);
        var other = player.Things.Heroes.Find(other => other.hpos is >= Lord and <= LastFighter && other.form_id == pos2);
        // The client's picture of both cells must still be true: tid2 is 0 for an empty cell, else
        // the htid of the one in it.
        if (hero.hpos is < Lord or > LastFighter || hero.form_id != pos1 || pos2 is < 1 or > Cells || (other?.htid ?? 0) != tid2)
            throw new Refusal("阵型已经变化，请重新布阵");
        hero.form_id = pos2;
        if (other is not null)
            other.form_id = pos1;
        return Changed(hero, other);
    }

    /// <summary>Somebody from the bench who may stand there: each hero only once among those who fight and help.</summary>
    static HeroValue Candidate(Player player, int htid, int pos)
    {
        var hero = player.Own<HeroValue>(htid);
        if (hero.is_on != Waits)
            throw new Refusal("该武将已上阵");
        // A hero without a row gives null, which is not 0 either, so he is refused too.
        if (player.World.Tables.Find<XmlHero>(hero.hero_id)?.go_out != 0)
            throw new Refusal("该武将不能上阵");
        // The one in this very place doesn't count, as he is about to leave it.
        if (player.Things.Heroes.Exists(other => other.hero_id == hero.hero_id && other.hpos > 0 && other.hpos != pos))
            throw new Refusal("已有同名武将上阵");
        return hero;
    }

    static HeroValue? At(Player player, int pos) => player.Things.Heroes.Find(hero => hero.hpos == pos);

    /// <summary>
    /// The lowest cell that no fighter holds: with 1, 2 and 4 taken it is 3. First throws if all
    /// six are taken.
    /// </summary>
    static int FreeCell(Player player) =>
        Enumerable.Range(1, Cells).Except(player.Things.Heroes.Where(hero => hero.hpos is >= Lord and <= LastFighter).Select(hero => hero.form_id)).First();

    static void Bench(HeroValue? hero)
    {
        if (hero is null)
            return;
        hero.is_on = Waits;
        hero.hpos = hero.form_id = 0;
    }

    static object Changed(params HeroValue?[] heroes) => new { heroinfo = heroes.OfType<HeroValue>() };
}
