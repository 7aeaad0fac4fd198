namespace Sixfold;

/// <summary>What one piece of equipment gives.</summary>
public sealed class EquipCalculator(ITables tables, AttributeScripts? scripts = null)
{
    /// <summary>By template and level alone.</summary>
    public AttributeValue CalculateEquipAttribute(EquipValue equip)
    {
        if (Template(equip) is not { } row)
            return new AttributeValue();
        return Say(EquipHelper.onCalculateEquipBase, equip, AtLevel(row, equip.level, new AttributeValue()));
    }

    /// <summary>With what refining adds to the four main attributes.</summary>
    public AttributeValue CalculateAttribute(EquipValue equip)
    {
        var sum = CalculateEquipAttribute(equip);
        AddRefinement(equip, sum);
        return Say(EquipHelper.onCalculateEquip, equip, sum);
    }

    /// <summary>By template and level, each level with what forging has added to it.</summary>
    public AttributeValue CalculateCurrentAttribute(EquipValue equip)
    {
        if (Template(equip) is not { } row)
            return new AttributeValue();
        return Say(EquipHelper.onCalculateEquipCurrent, equip, AtLevel(row, equip.level, CalculateEquipEvolveAttribute(equip)));
    }

    /// <summary>What refining adds to the four main attributes.</summary>
    public AttributeValue CalculateCurrentRefineAttribute(EquipValue equip)
    {
        if (equip.refine <= 0 || Template(equip) is null)
            return new AttributeValue();
        var sum = new AttributeValue();
        AddRefinement(equip, sum);
        return Say(EquipHelper.onCalculateEquipCurrentRefine, equip, sum);
    }

    /// <summary>Levels, forging and refining together.</summary>
    public AttributeValue CalculateCurrentSumAttribute(EquipValue equip)
    {
        if (Template(equip) is not { } row)
            return new AttributeValue();
        var sum = AtLevel(row, equip.level, CalculateEquipEvolveAttribute(equip));
        AddRefinement(equip, sum);
        return Say(EquipHelper.onCalculateEquipCurrentSum, equip, sum);
    }

    /// <summary>What the present step of forging adds to each level.</summary>
    public AttributeValue CalculateEquipEvolveAttribute(EquipValue equip)
    {
        if (FindEvolution(equip) is not var (attribute, amount))
            return new AttributeValue();
        var growth = new AttributeValue();
        Add(growth, attribute, amount);
        return Say(EquipHelper.onCalculateEquipevolve, equip, growth);
    }

    /// <summary>The attribute that the present step of forging adds to, and by how much for each level.</summary>
    public (int Attribute, float Amount)? FindEvolution(EquipValue equip) => Evolutions(equip) is [var first, ..] ? first : null;

    /// <summary>All that the present step of forging adds to each level; only the first counts.</summary>
    public List<(int Attribute, float Amount)> Evolutions(EquipValue equip)
    {
        if (equip.evolve_lv < 1 || Template(equip) is not { evolve_id: > 0 } template || tables.Find<XmlItemEvolve>(template.evolve_id) is not { } row)
            return [];
        // "1_2,10|2_2,20:6,5": the step, then attributes and amounts. 3 and 4 are short for the defences.
        var steps = TableText.Rows(row.add_attribute);
        var step = equip.evolve_lv <= steps.Length ? steps[equip.evolve_lv - 1] : [];
        List<(int, float)> found = [];
        for (var i = 1; i + 1 < step.Length; i += 2)
            found.Add((step[i] switch { 3 => AttributeId.PhysicalDefence, 4 => AttributeId.MagicDefence, var attribute => (int)attribute }, (float)step[i + 1]));
        return found;
    }

    /// <summary>Everything that refining gives, also attributes that the map lacks.</summary>
    public void CalculateRefineAttribute(EquipValue equip, Dictionary<int, float> result)
    {
        if (equip.refine < 1)
            return;
        foreach (var (cell, value) in Refinements(equip))
        {
            var amount = value * equip.refine;
            result.Raise(cell.id, cell.IsAmount ? amount : amount / 1000);
        }

        scripts?.Add(EquipHelper.onCalculateEquipRefine, equip, result);
    }

    /// <summary>What refining gives besides the four main attributes.</summary>
    public void CalculateDressCollectAttribute(EquipValue equip, Dictionary<int, float> numericMap)
    {
        if (equip.refine < 1)
            return;
        foreach (var (cell, value) in Refinements(equip))
            if (!IsMain(cell.id))
                numericMap.AddKnown(cell.id, (cell.IsAmount ? value : value / 1000) * equip.refine);
        scripts?.Add(EquipHelper.onCalculateEquipDressCollect, equip, numericMap);
    }

    /// <summary>The attributes that refining raises, and by how much each time.</summary>
    public IEnumerable<(XmlNumericBaseCell Cell, float Value)> Refinements(EquipValue equip)
    {
        foreach (var item in TableText.Rows(Template(equip)?.refine_effect))
            if (item is [var attribute, var value, ..] && tables.Find<XmlNumericBaseCell>((int)attribute) is { } cell)
                yield return (cell, (float)value);
    }

    /// <summary>Silver for the next level; none when there is no further one.</summary>
    public long? CostOfNextLevel(EquipValue equip) => CostsOfLevels(equip).Cast<long?>().FirstOrDefault();

    /// <summary>Silver for each level that is still to come.</summary>
    public IEnumerable<long> CostsOfLevels(EquipValue equip)
    {
        // "1,200|2,300": item L is the price to leave level L.
        if (equip.level < 1 || Template(equip) is not { } row || tables.Find<XmlReinforceFee>(row.strengthenfee_id) is not { } fee)
            return [];
        return TableText.Rows(fee.upgrade_cost).Skip(equip.level - 1).TakeWhile(static step => step.Length > 1).Select(static step => (long)step[1]);
    }

    /// <summary>Strengthens everything as far as the silver goes: each step in its turn, the weakest piece first, and what it costs.</summary>
    public List<(EquipValue Piece, long Silver)> StepsOfAll(List<EquipValue> pieces, int mostLevel, long silver)
    {
        var open = pieces.SelectMany(piece => CostsOfLevels(piece).Take(mostLevel - piece.level).Select((cost, i) => (Piece: piece, Level: piece.level + i, Cost: cost)));
        var steps = new List<(EquipValue, long)>();
        foreach (var (piece, _, cost) in open.OrderBy(static step => step.Level))
        {
            if (cost > silver)
                continue;
            silver -= cost;
            steps.Add((piece, cost));
        }

        return steps;
    }

    XmlItemArm? Template(EquipValue equip) => tables.Find<XmlItemArm>(equip.item_id);

    AttributeValue Say(ScriptFunction? function, EquipValue equip, AttributeValue computed) => scripts?.Replace(function, equip, computed) ?? computed;

    /// <summary>Tables write growth in hundredths.</summary>
    static AttributeValue AtLevel(XmlItemArm row, int level, AttributeValue forged) => new()
    {
        hp = row.base_hp + (row.grow_hp / 100f + forged.hp) * level,
        damage = row.base_attack + (row.grow_attack / 100f + forged.damage) * level,
        phyDefend = row.base_physical_defend + (row.grow_physical_defend / 100f + forged.phyDefend) * level,
        magDefend = row.base_magic_defend + (row.grow_magic_defend / 100f + forged.magDefend) * level,
    };

    void AddRefinement(EquipValue equip, AttributeValue sum)
    {
        if (equip.refine < 1)
            return;
        foreach (var (cell, value) in Refinements(equip))
            Add(sum, cell.id, (int)value * equip.refine);
    }

    static bool IsMain(int attribute) => attribute is AttributeId.Hp or AttributeId.Attack or AttributeId.PhysicalDefence or AttributeId.MagicDefence;

    static void Add(AttributeValue sum, int attribute, float amount)
    {
        switch (attribute)
        {
            case AttributeId.Hp: sum.hp += amount; break;
            case AttributeId.Attack: sum.damage += amount; break;
            case AttributeId.PhysicalDefence: sum.phyDefend += amount; break;
            case AttributeId.MagicDefence: sum.magDefend += amount; break;
        }
    }
}
