namespace Sixfold;

/// <summary>Numbers that run through their digits for half a second before they tell what was won.</summary>
public sealed class ScrambledNumbers : Component
{
    const int rounds = 30;

    readonly List<(Label Label, string Text)> numbers = [];
    int round;

    public void Add(Label label, long number)
    {
        label.Text = "0";
        numbers.Add((label, $"{number}"));
    }

    protected override void OnFrame(float elapsed)
    {
        var isOver = ++round >= rounds;
        foreach (var (label, text) in numbers)
            label.Text = isOver ? text : string.Create(text.Length, 0, static (digits, _) =>
            {
                for (var i = 0; i < digits.Length; i++)
                    digits[i] = (char)('0' + Services.Random.Next(10));
            });
        Enabled = !isOver;
    }
}
