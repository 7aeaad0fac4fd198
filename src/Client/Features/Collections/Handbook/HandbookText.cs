namespace Sixfold;

static class HandbookText
{
    /// <summary>"1,200|2,30" or with ";" between them, in words.</summary>
    public static string Gains(string attributes) => string.Join("  ", TableText.Rows(attributes.Replace(';', '|'))
        .Select(static gain => XmlModel.Get<XmlNumericBaseCell>((int)gain[0]) is { } cell ? $"{cell.display}+{cell.Say(gain[1])}" : ""));

    /// <summary>What the next milestone gives.</summary>
    public static string Next(int completed)
    {
        foreach (var target in XmlModel.GetAll<XmlHandbookTarget>())
            foreach (var milestone in target.couple_group.Split('|'))
                if (milestone.Split(':') is [var number, var gains] && int.Parse(number) > completed)
                    return $"已完成{completed}项，满{number}项再得 {ColorConfig.GreenString}{Gains(gains)}";
        return $"已完成{completed}项，全部达成";
    }
}
