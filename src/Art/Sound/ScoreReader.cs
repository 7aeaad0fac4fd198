/*
 * Turns the text of a score file into scores whose parts hold notes in seconds and hertz. Read
 * goes line by line and only gathers settings, voices and note lines. When the next score begins
 * or the text ends, Finish plays the sections in the order of the form, and NoteReader turns their
 * lines into beats. Tempo, key and ease therefore hold for a whole score wherever they stand in
 * it, and the last value wins.
 */
using System.Globalization;

namespace Sixfold.Art.Sound;

/// <summary>
/// Reads scores written in numbered notation; content/sounds/README.md explains it.
/// A mistake is reported with its line, so that a score can be written with nothing but an editor.
/// </summary>
sealed class ScoreReader(string file, string text)
{
    sealed class Voice(string name, string instrument)
    {
        public string Name { get; } = name;
        public string Instrument { get; } = instrument;
        public int Octave { get; set; }
        public double Volume { get; set; } = 1;
        public double Place { get; set; }
    }

    const double easedBeats = 4;

    readonly List<Voice> voices = [];
    /// <summary>
    /// Note lines by section, then by part name.
    /// </summary>
    readonly Dictionary<string, Dictionary<string, List<NoteLine>>> sections = [];
    readonly List<Score> scores = [];
    string[] form = [];
    string section = "";
    double tempo, tonic, ease;
    int line;

    public List<Score> Read()
    {
        foreach (var content in text.Split('\n'))
        {
            line++;
            // Trimming also takes off the carriage return that splitting at '\n' leaves behind.
            var words = content.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (words.Length > 0)
                ReadLine(words[0], words[1..]);
            // Runs after ReadLine, so a score's source begins with its own 'sound' line; blank
            // lines are kept too.
            if (scores.Count > 0)
                scores[^1].Source += content + "\n";
        }
        Finish();
        return scores;
    }

    void ReadLine(string word, string[] rest)
    {
        if (word == "sound")
        {
            // The score before must be finished first, because Finish writes to the last one in
            // the list and uses the settings that are reset below. The unnamed section is the
            // default form, so a simple score needs neither 'section' nor 'form'.
            Finish();
            scores.Add(new Score { Names = rest });
            (tempo, tonic, ease, form, section) = (120, Scale.Frequency("D4"), 0, [""], "");
            return;
        }
        if (scores.Count == 0)
            throw Mistake("a score begins with: sound FOLDER/NAME");
        var score = scores[^1];
        switch (word)
        {
            case "tempo": tempo = Number(rest[0]); break;
            case "ease": ease = Number(rest[0]); break;
            case "key": tonic = Scale.Frequency(rest[0]); break;
            case "loudness": score.Loudness = Number(rest[0]); break;
            case "room": score.Room = Number(rest[0]); break;
            case "loop": score.Loops = true; break;
            case "form": form = rest; break;
            case "section": section = rest[0]; break;
            case "part": voices.Add(ReadVoice(rest)); break;
            // Any other word is taken as a part's name, so a part named like one of the settings
            // above could not be given notes.
            default: ReadNotes(word, rest); break;
        }
    }

    Voice ReadVoice(string[] words)
    {
        var voice = new Voice(words[0], words[1]);
        // After name and instrument come pairs of a word and its number.
        for (var i = 2; i + 1 < words.Length; i += 2)
        {
            var value = Number(words[i + 1]);
            switch (words[i])
            {
                case "octave": voice.Octave = (int)value; break;
                case "volume": voice.Volume = value; break;
                case "place": voice.Place = value; break;
                default: throw Mistake($"a part has no '{words[i]}'");
            }
        }
        return voice;
    }

    void ReadNotes(string name, string[] words)
    {
        if (!voices.Exists(voice => voice.Name == name))
            throw Mistake($"no part is called '{name}'");
        if (!sections.TryGetValue(section, out var lines))
            sections[section] = lines = [];
        if (!lines.TryGetValue(name, out var notes))
            lines[name] = notes = [];
        // The line number goes along, because the notes are read much later and a mistake in them
        // must still point here.
        notes.Add(new NoteLine(line, words));
    }

    void Finish()
    {
        if (scores.Count > 0)
        {
            // One part for each voice in the same order: Play relies on both lists sharing their
            // index.
            foreach (var voice in voices)
                scores[^1].Parts.Add(new Part(voice.Instrument, voice.Volume, voice.Place, []));
            var start = 0.0;
            foreach (var name in form)
                start = Play(name, start);
            scores[^1].Length = start;
        }
        voices.Clear();
        sections.Clear();
    }

    /// <summary>The longest part tells how long a section is; shorter ones are repeated until they fill it.</summary>
    double Play(string name, double start)
    {
        if (!sections.TryGetValue(name, out var lines))
            throw Mistake($"no section is called '{name}'");
        // A section is read anew each time the form names it, so it always starts at 'mf' with no
        // bar length set.
        var read = lines.ToDictionary(pair => pair.Key, pair => new NoteReader(file, pair.Value).Read());
        var length = read.Values.Max(notes => notes.Length);
        for (var i = 0; i < voices.Count; i++)
            if (read.TryGetValue(voices[i].Name, out var notes))
                for (var at = 0.0; at < length - 0.001; at += notes.Length)
                    foreach (var note in notes.Notes.Where(note => at + note.Beat < length - 0.001))
                        scores[^1].Parts[i].Notes.Add(Sound(voices[i], note, start, at + note.Beat, length));
        return start + Seconds(length, length);
    }

    /// <summary>The last beats of a section may take their time.</summary>
    double Seconds(double beat, double length)
    {
        // Counts the beats since the easing began, four before the end; earlier it is 0 and the
        // tempo is even.
        var late = Math.Max(0, beat - length + easedBeats);
        // Each beat gets steadily longer, up to 1 + ease times at the end. With 16 beats, ease 0.5
        // and tempo 120 the section gains 0.5 * 16 / 8 = 1 beat and lasts 8.5 seconds instead of
        // 8.
        return (beat + ease * late * late / (2 * easedBeats)) * 60 / tempo;
    }

    Note Sound(Voice voice, WrittenNote note, double section, double beat, double length)
    {
        var start = Seconds(beat, length);
        // The length is the gap between two eased times, so notes stretch with the tempo. The
        // delay is in seconds already and shifts the whole note. With D4 as key, octave -1 and 7
        // half tones give 293.7 * 2^(-5/12) = 220 Hz.
        return new Note(section + start + note.Delay, Seconds(beat + note.Length, length) - start,
            tonic * Math.Pow(2, voice.Octave + note.Semitones / 12.0), note.Strength, note.Touch);
    }

    /// <summary>
    /// The invariant culture makes a score read the same whatever the system's language.
    /// </summary>
    double Number(string word) => double.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : throw Mistake($"'{word}' is no number");

    FormatException Mistake(string what) => new($"{file}, line {line}: {what}");
}
