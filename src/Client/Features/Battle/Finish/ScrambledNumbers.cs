/*
 * Add sets a label to 0 and keeps its final text; OnFrame then rewrites the labels until the
 * thirtieth frame, puts in the final texts and disables the component. It counts frames, so the
 * duration follows the frame rate.
 */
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
        numbers.Add((label, StringHelper.Short(number)));
    }

    protected override void OnFrame(float elapsed)
    {
        var isOver = ++round >= rounds;
        foreach (var (label, text) in numbers)
            label.Text = isOver ? text : string.Create(text.Length, text, static (shown, text) =>
            {
                // Only digits change: "12.5" may pass through "80.3".
                for (var i = 0; i < shown.Length; i++)
                    shown[i] = char.IsAsciiDigit(text[i]) ? (char)('0' + Services.Random.Next(10)) : text[i];
            });
        Enabled = !isOver;
    }
}
