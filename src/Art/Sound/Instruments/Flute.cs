namespace Sixfold.Art.Sound;

/// <summary>A bamboo flute: one breath carries a whole phrase, so the notes of a part are one line and glide into each other.</summary>
sealed class Flute : Instrument
{
    /// <summary>How much of the wind is heard beside the tone.</summary>
    public required double Breath { get; init; }

    public required double[] Overtones { get; init; }

    /// <summary>Seconds of silence that are no breath yet.</summary>
    const double bound = 0.02;

    const double dyingAway = 0.35;

    public override void Play(IReadOnlyList<Note> notes, float[] into)
    {
        var player = new Player(this, into);
        for (var first = 0; first < notes.Count;)
        {
            var last = first;
            while (last + 1 < notes.Count && notes[last + 1].Start - notes[last].End < bound)
                last++;
            player.Breathe(notes[first]);
            for (var i = first; i <= last; i++)
                player.Play(notes[i], Arch(notes[first].Start, notes[last].End, notes[i]), i < last ? notes[i + 1].Start : notes[i].End + dyingAway);
            first = last + 1;
        }
    }

    /// <summary>A phrase opens, reaches its height a little after its middle and closes.</summary>
    static double Arch(double start, double end, Note note)
    {
        var place = (note.Start + note.Length / 2 - start) / (end - start);
        return 0.82 + 0.26 * Math.Sin(Math.PI * Math.Pow(place, 1.2));
    }

    /// <summary>What goes on from note to note: the pitch, the pressure of the breath and its little unrest.</summary>
    sealed class Player(Flute flute, float[] into)
    {
        Noise noise = new(7);
        double phase, sway, pitch, level, wind, gust, unrest;

        /// <summary>A phrase begins a little below its note and without pressure.</summary>
        public void Breathe(Note note) => (pitch, level) = (note.Frequency * 0.975, 0);

        public void Play(Note note, double arch, double until)
        {
            var start = Recording.Samples(note.Start);
            var end = Math.Min(into.Length, Recording.Samples(until));
            var glide = 0.0015;
            if (note.Touch == Touch.Sway)
                (pitch, glide) = (Math.Min(pitch, note.Frequency * 0.95), 0.0006);
            for (var i = start; i < end; i++)
            {
                var seconds = (i - start) / (double)Recording.Rate;
                var white = noise.Next();
                unrest += (white - unrest) * 0.0004;
                gust += (white - gust) * 0.05;
                wind += (gust - wind) * 0.05;

                var depth = Math.Clamp((seconds - 0.25) / 0.7, 0, 1) * (note.Touch == Touch.Sway ? 1.5 : 1);
                sway += (4.7 + unrest * 25) / Recording.Rate;
                var wave = Math.Sin(2 * Math.PI * sway) * depth;
                pitch += (note.Frequency - pitch) * glide;
                level += (Pressure(note, seconds) * arch - level) * (seconds > note.Length ? 0.0004 : 0.0009);
                phase += pitch * (1 + 0.0028 * wave + unrest * 0.1) / Recording.Rate;
                var pressure = level * (1 + 0.13 * wave + unrest * 3);
                into[i] += (float)(pressure * Tone(pressure, seconds, white));
            }
            phase -= Math.Floor(phase);
        }

        /// <summary>The tongue parts the notes of a breath; a long note swells and leans back.</summary>
        static double Pressure(Note note, double seconds)
        {
            if (seconds > note.Length)
                return 0;
            var tongue = seconds < 0.025 ? 0.6 : 1;
            var place = seconds / note.Length;
            var swell = note.Length < 0.6 ? 0.92 : 0.84 + 0.24 * Math.Sin(Math.PI * Math.Sqrt(place)) - 0.2 * place * place;
            return note.Strength * 0.42 * tongue * swell;
        }

        /// <summary>The harder it is blown the richer it sounds, and the wind gathers around the tones of the tube.</summary>
        double Tone(double pressure, double seconds, double white)
        {
            var (sin, cos) = Math.SinCos(2 * Math.PI * phase);
            var (before, now, sum, rich) = (0.0, sin, 0.0, 0.3 + 1.7 * pressure);
            for (var i = 0; i < flute.Overtones.Length; i++)
            {
                sum += flute.Overtones[i] * (i == 0 ? 1 : rich) * now;
                (before, now) = (now, 2 * cos * now - before);
            }
            var burst = seconds / 0.015 * Math.Exp(1 - seconds / 0.015);
            return sum + flute.Breath * ((0.55 + 0.9 * burst) * wind * (2.2 * sin + 3 * sin * cos) + (0.005 + 0.01 * burst) * (white - gust));
        }
    }
}
