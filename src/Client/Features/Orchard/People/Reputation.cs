namespace Sixfold;

/// <summary>What the orchard thinks of somebody, from -100 to 100.</summary>
static class Reputation
{
    const int most = 100;

    public static int Clamp(int points) => Math.Clamp(points, -most, most);

    /// <summary>None when nobody has a word for it.</summary>
    public static XmlFactoryEvaluate? GradeOf(int points) => XmlModel.GetAll<XmlFactoryEvaluate>().FindLast(grade => grade.num_down <= points && points <= grade.num_up);

    /// <summary>"-45 （声名狼藉）".</summary>
    public static string Write(int points) => GradeOf(points) is { } grade ? $"{points}{Colour(points)} （{grade.name}）[-]" : $"口碑: {points}";

    public static string Colour(int points) => points < 1 ? CostText.Red : ColorConfig.GreenString;
}
