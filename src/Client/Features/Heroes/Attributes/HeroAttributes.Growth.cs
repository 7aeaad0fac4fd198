namespace Sixfold;

/// <summary>What the hero has grown by itself, on the bench as well.</summary>
public sealed partial class HeroAttributes
{
    /// <summary>Talents that open with relives.</summary>
    public void CalculateAwakeSkillAttribute(HeroValue hero, int reliveLevel, Dictionary<int, float> map)
    {
        foreach (var talent in TableText.Rows(tables.Find<XmlHero>(hero.hero_id)?.awakeskill_id_group))
            if (talent is [var opening, var id, ..] && opening <= reliveLevel && tables.Find<XmlAwakeSkill>((int)id) is { } row)
                AddTalent(map, row);
    }

    void AddTalent(Dictionary<int, float> map, XmlAwakeSkill row)
    {
        // "11,12" and "1,50|1,80": the attributes, and an amount for each.
        if (TableText.Rows(row.attribute_type) is not [var attributes, ..])
            return;
        foreach (var (attribute, amount) in attributes.Zip(TableText.Rows(row.attribute_value)))
            if (amount is [_, var value, ..])
                tables.AddTo(map, (int)attribute, (float)value);
    }

    /// <summary>What the hero's affection gives.</summary>
    public void CalculateDaohengAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        if (tables.Find<XmlHero>(hero.hero_id) is not { improvement: > 0 } row)
            return;
        // "5,1_200;2_30|10,1_500": the level, then pairs.
        foreach (var step in TableText.Rows(tables.Find<XmlImprovement>(row.improvement)?.get_attribute).TakeWhile(step => step is [var level, ..] && level <= hero.daoheng_lv))
            for (var i = 1; i + 1 < step.Length; i += 2)
                map.AddKnown((int)step[i], (float)step[i + 1]);
    }

    public void CalculateAwakenAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        if (tables.Find<XmlHero>(hero.hero_id) is not { awaken_line: > 0 } template || tables.Find<XmlHeroAwaken>(template.awaken_line) is not { } line)
            return;
        // "1_15:15012:1,15:15022:1": the awakening, then kind, id and count of each item that it has taken.
        foreach (var awakening in TableText.Rows(line.awaken_spend).Where(awakening => awakening is [var level, ..] && level <= hero.awaken_lv))
            for (var i = 2; i < awakening.Length; i += 3)
                AddAwakenItem(map, (int)awakening[i]);
        if (hero.awaken_equip is { } slots)
            foreach (var item in (ReadOnlySpan<int>)[slots.awaken_equip1, slots.awaken_equip2, slots.awaken_equip3, slots.awaken_equip4])
                AddAwakenItem(map, item);
        foreach (var skill in hero.awaken_skill ?? [])
            if (skill.id > 0)
                tables.AddTo(map, tables.Find<XmlHeroAwakenSkill>(skill.id)?.add_attribute);
    }

    void AddAwakenItem(Dictionary<int, float> map, int item)
    {
        if (item > 0)
            tables.AddTo(map, tables.Find<XmlHeroAwakenDirect>(item)?.add_attribute);
    }

    /// <summary>What the side that the hero has joined gives.</summary>
    public void CalculateAssociationAttirbute(HeroValue hero, Dictionary<int, float> map) =>
        tables.AddTo(map, tables.Find<XmlAssociation>(hero.race_level)?.add_num);
}
