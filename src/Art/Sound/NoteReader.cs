/*
 * Walks through the words of one part in one section and keeps a running beat, from which each
 * note gets its place. Each word closes a bar, lengthens what sounds, sets the strength or adds
 * notes. The fields carry over from line to line, so a bar may run across a line end, and a reader
 * serves for one Read only.
 */
using System.Text.RegularExpressions;

namespace Sixfold.Art.Sound;

/// <summary>Turns the written notes of one part and section into notes with beats.</summary>
sealed partial class NoteReader(string file, List<NoteLine> lines)
{
    const double barTolerance = 0.001;
    static readonly Dictionary<string, double> dynamics = new() { ["pp"] = 0.35, ["p"] = 0.5, ["mp"] = 0.62, ["mf"] = 0.75, ["f"] = 0.88, ["ff"] = 1 };

    readonly List<WrittenNote> notes = [];
    /// <summary>
    /// A bar length of 0 means that no bar has been closed yet.
    /// </summary>
    double beat, barStart, barLength, strength = dynamics["mf"];
    int line;

    [GeneratedRegex(@"^(?<open>[\[{]?)(?<tones>([0-7][',]*)+)[\]}]?(?<marks>[_.~%!^]*)$")]
    private static partial Regex Pattern { get; }

    [GeneratedRegex("[0-7][',]*")]
    private static partial Regex Tone { get; }

    public (double Length, List<WrittenNote> Notes) Read()
    {
        foreach (var (number, words) in lines)
        {
            line = number;
            foreach (var word in words)
                Read(word);
        }
        // The last bar needs no bar sign, but it's measured like the others.
        CloseBar();
        return (beat, notes);
    }

    void Read(string word)
    {
        if (word == "|")
            CloseBar();
        else if (word == "-")
            Lengthen();
        else if (dynamics.TryGetValue(word, out var value))
            strength = value;
        else if (Pattern.Match(word) is { Success: true } match)
            Add(match);
        else
            throw Mistake($"'{word}' is no note");
    }

    /// <summary>All bars of a line are as long as its first.</summary>
    void CloseBar()
    {
        var length = beat - barStart;
        // An empty bar is passed over, so a bar sign at the very start or twice in a row does no
        // harm.
        if (length < barTolerance)
            return;
        if (barLength == 0)
            barLength = length;
        if (Math.Abs(length - barLength) > barTolerance)
            throw Mistake($"a bar has {length} beats, the first has {barLength}");
        barStart = beat;
    }

    void Lengthen()
    {
        // All notes that end at this beat grow together, which covers whole chords and runs. After
        // a rest none does, and only the silence gets longer.
        for (var i = notes.Count - 1; i >= 0 && Math.Abs(notes[i].Beat + notes[i].Length - beat) < barTolerance; i--)
            notes[i] = notes[i] with { Length = notes[i].Length + 1 };
        beat++;
    }

    void Add(Match match)
    {
        var marks = match.Groups["marks"].Value;
        // Marks apply in turn: '_.' gives 1 / 2 * 1.5 = 0.75 beats.
        var length = marks.Aggregate(1.0, (sum, sign) => sign switch { '_' => sum / 2, '.' => sum * 1.5, _ => sum });
        var tones = Tone.Matches(match.Groups["tones"].Value);
        var isRun = match.Groups["open"].Value == "{";
        var touch = marks.Contains('~') ? Touch.Sway : marks.Contains('%') ? Touch.Roll : marks.Contains('!') ? Touch.Short : Touch.Plain;
        for (var i = 0; i < tones.Count; i++)
        {
            // A rest adds no note but keeps its place in a run.
            if (tones[i].Value[0] == '0')
                continue;
            // Tones of a run start in turn and all last to its end: '{123}' starts at 0, 1/3 and
            // 2/3 of a beat. Those of a chord share the beat, each 16 ms after the one before.
            var at = isRun ? length * i / tones.Count : 0;
            notes.Add(new WrittenNote(beat + at, length - at, Semitones(tones[i].Value), Strength(marks.Contains('^')), touch, isRun ? 0 : i * 0.016));
        }
        // Only now may the beat move on, since Strength and the places above count from the start
        // of the word.
        beat += length;
    }

    static int Semitones(string tone) =>
        Scale.Semitones(tone[0] - '0') + 12 * (tone.Count(sign => sign == '\'') - tone.Count(sign => sign == ','));

    /// <summary>The first beat of a bar carries more weight than the others, and what falls between the beats less.</summary>
    double Strength(bool isAccent)
    {
        var place = beat - barStart;
        var weight = place < barTolerance ? 1.06 : Math.Abs(place - Math.Round(place)) < barTolerance ? 0.97 : 0.88;
        return strength * weight * (isAccent ? 1.3 : 1);
    }

    FormatException Mistake(string what) => new($"{file}, line {line}: {what}");
}
