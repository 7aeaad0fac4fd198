namespace Sixfold.LocalServer.Features;

/// <summary>The skills that a player's side makes together: he learns them one after the other, and puts up to three into a chain.</summary>
static class LinkedSkills
{
    public sealed class State
    {
        public List<LinkageValue> Skills = [];
    }

    const int MostLevel = 10;

    /// <summary>Levels from which on people in town have one, two and three.</summary>
    static readonly int[] openings = [26, 50, 75];

    /// <summary>As they follow each other in a fight.</summary>
    public static IReadOnlyList<Linkage> ChainOf(Player player) =>
        [.. player.Part<State>().Skills.Where(static skill => skill.pos > 0).OrderBy(static skill => skill.pos).Select(skill => Linkage.Find(player.World.Tables, skill.id, skill.lv)).OfType<Linkage>()];

    /// <summary>Of somebody in town: what a player of his level has learned who fights every day.</summary>
    public static IReadOnlyList<Linkage> ChainOf(Tables tables, int level) =>
        [.. openings.Index().Where(place => level >= place.Item).Select(place => Linkage.Find(tables, place.Index + 1, Math.Min(1 + (level - place.Item) * 2 / 5, MostLevel))).OfType<Linkage>()];

    [Answers(37, 1)]
    static object List(Player player) => new { list = Known(player) };

    [Answers(37, 2), Needs("Linkage")]
    static object Place(Player player, int id, int pos)
    {
        var skills = Known(player);
        var skill = Own(skills, id);
        if (pos < 1 || pos > LinkageModel.OpenLV.Length || player.User.level < LinkageModel.OpenLV[pos - 1])
            throw new Refusal("该技能栏尚未开启");
        var replaced = skills.Find(other => other.pos == pos);
        if (replaced == skill)
            throw new Refusal("该技能已经装备");
        replaced?.pos = skill.pos;
        skill.pos = pos;
        for (var place = skills.Max(static other => other.pos); place > 0; place--)
            if (!skills.Exists(other => other.pos == place))
                throw new Refusal($"技能{place}不能为空");
        return new { list = new[] { replaced, skill }.OfType<LinkageValue>(), actionResult = new { msg = "装备成功" } };
    }

    /// <summary>Whoever knows one to its end learns the next.</summary>
    [Answers(37, 3), Needs("Linkage")]
    static object Raise(Player player, int id)
    {
        var skills = Known(player);
        var skill = Own(skills, id);
        var row = player.World.Tables.Get<XmlLinkage>(id);
        if (skill.lv >= row.level_limit)
            throw new Refusal("当前技能已达到满级");
        player.Pay(MajorType.Silver, LinkageHelper.SilverOf(row, skill.lv));
        player.Pay(LinkageHelper.MaterialsOf(row, skill.lv + 1));
        skill.lv++;
        if (skill.lv < row.level_limit || skills.Find(other => other.id == row.open_limit && other.st == 0) is not { } next)
            return new { list = new[] { skill } };
        next.st = 1;
        return new { list = new[] { skill, next } };
    }

    /// <summary>All there are; everybody can do the first.</summary>
    static List<LinkageValue> Known(Player player)
    {
        var skills = player.Part<State>().Skills;
        foreach (var row in player.World.Tables.All<XmlLinkage>())
            if (!skills.Exists(skill => skill.id == row.id))
                skills.Add(new LinkageValue { id = row.id, lv = 1, st = row.id == 1 ? 1 : 0 });
        return skills;
    }

    static LinkageValue Own(List<LinkageValue> skills, int id) => skills.Find(skill => skill.id == id && skill.st > 0) ?? throw new Refusal("您还没有习得该技能");
}
