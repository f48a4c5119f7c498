namespace Dazidiro.Desktop.Sound;

/// <summary>
/// The one piece of music, a slow folk tune for kalimba, marimba and a reed organ. It rests more than it plays, and its
/// four verses differ, so that it can go on for hours.
/// </summary>
static class ValleyTune
{
    const double Beat = 60 / 84.0;
    const int BeatsPerBar = 3, Bars = 48;

    /// <summary>Chords of a verse, a bar each: root and the two tones above it, as piano keys.</summary>
    static readonly int[][] Chords =
    [
        [53, 57, 60], [53, 57, 60], [50, 57, 65], [50, 57, 65], [46, 58, 62], [46, 58, 65], [48, 58, 64], [48, 55, 64],
        [53, 57, 60], [45, 57, 60], [46, 58, 62], [48, 55, 64],
    ];

    /// <summary>The melody of each verse by bars; a sign is half a beat: a dot holds, a dash is a rest, a to n climb the F major scale from middle C.</summary>
    static readonly string[] Verses =
    [
        "h...k. m..... k.i.f. i..... ------ g.i.k. j..... --h.e. f...h. k.m.k. i..g.. h.....",
        "------ h.k.m. l.k.i. f..... g...i. k..... j.h.g. e..... ------ f.h.k. i...h. e.....",
        "m..... k.h.f. i..... ------ n...k. i..... l.j.h. ------ h.f.h. k..... k.i.g. h.j...",
        "------ ------ f...i. k..... i.g... ------ e.h.j. l..... k...h. f..... g.i.h. ------",
    ];

    static readonly int[] Scale = [60, 62, 64, 65, 67, 69, 70, 72, 74, 76, 77, 79, 81, 82];

    public static Track Play()
    {
        var track = new Track(Bars * BeatsPerBar * Beat, rate: 22050, channels: 2, loops: true);
        for (var bar = 0; bar < Bars; bar++)
        {
            var verse = bar / Chords.Length;
            var start = bar * BeatsPerBar * Beat;
            Accompany(track, start, Chords[bar % Chords.Length], verse, bar);
            Sing(track, start, Verses[verse].Split(' ')[bar % Chords.Length], verse);
        }
        return track;
    }

    static void Accompany(Track track, double start, int[] chord, int verse, int bar)
    {
        track.Play(start, Instrument.Bass, Track.Pitch(chord[0] - 12), 1.6f, 0.16f);
        track.Play(start + Beat, Instrument.Marimba, Track.Pitch(chord[1]), 0.5f, 0.1f, side: -0.4f);
        track.Play(start + 2 * Beat, Instrument.Marimba, Track.Pitch(chord[2]), 0.5f, 0.09f, side: 0.4f);
        if (verse % 2 == 1)
            foreach (var key in chord)
                track.Play(start, Instrument.Reed, Track.Pitch(key + 12), (float)(BeatsPerBar * Beat), 0.012f, side: bar % 2 * 0.4f - 0.2f);
        if (verse == 2) track.Play(start + 2.5 * Beat, Instrument.Marimba, Track.Pitch(chord[1] + 12), 0.4f, 0.05f, side: 0.6f);
    }

    static void Sing(Track track, double start, string bar, int verse)
    {
        for (var i = 0; i < bar.Length; i++)
        {
            if (bar[i] is < 'a' or > 'n') continue;
            var held = 1;
            while (i + held < bar.Length && bar[i + held] == '.') held++;
            var lateness = (i * 7 + bar.Length * verse) % 5 * 0.004; // hands, not a clock
            track.Play(start + i * Beat / 2 + lateness, Instrument.Kalimba, Track.Pitch(Scale[bar[i] - 'a']), (float)(held * Beat / 2 + 0.5), 0.2f, side: 0.15f);
        }
    }
}
