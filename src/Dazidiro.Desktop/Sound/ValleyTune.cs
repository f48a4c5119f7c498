namespace Dazidiro.Desktop.Sound;

/// <summary>
/// The one piece of music: an unhurried waltz in G for a small village band. A round takes three minutes and ends as it begins,
/// and in each round others lead, so that it can go on for hours. It is played live, a bar ahead of what is heard. Its call of
/// four tones, D E B G, says "da-zi-DEE-ro"; the great moments of the game say it, too.
/// </summary>
sealed class ValleyTune
{
    /// <summary>Samples of a bar; those for left and right count as one.</summary>
    public const int BarLength = BeatsPerBar * (int)(Beat * Track.Rate);

    const double Beat = 60 / 92.0; // seconds
    const int BeatsPerBar = 3;
    const double Stroke = 0.09; // seconds from one to the next when a string trembles

    const string ThemeChords = "G C Am D7 G/B Em Am D7 G C Am D7 G C/E D7 G";
    const string Theme = "----DE B...G. E...DE c...G. A...EF d...B. G...AB c.B.A. F...DE B...G. E...DE c...G. A...GA B.d.e. B.A.G. A...F. G.....";
    const string ThemeInFullDress = "----DE B..AG. E...DE c..BG. A...EF d..cB. G...AB c.B.A. F...DE B..AG. E...DE c..BG. A...GA B.d.g. g.e.c. B.A.F. G.....";
    const string ThemeBelow = "------ g..fd. c...-- e..... f...-- b..ag. e...fg a.g.e. c...-- d...B. c...-- e..... f...-- g..... g...e. f...c. B.....";

    /// <summary>
    /// Who plays what, section by section. A sign in the notes is half a beat: CDEFGAB are the octave from middle C, cdefgab the
    /// one above, a dot holds, a dash rests. They begin a bar early, for upbeats.
    /// </summary>
    static readonly Section[] Form =
    [
        // The band finds its chairs.
        new("G C/G G D7", new(Tuba: 0.9f, Guitar: 1.1f)),

        new(ThemeChords, new(Tuba: 1, Guitar: 1.1f, Brush: 0.7f),
            new Part([Band.Clarinet, Band.Accordion, Band.Mandolin], Volume: 0.17f, Side: 0.1f, Theme)),

        new("G C/G G B7", new(Tuba: 0.9f, Guitar: 1.1f, Brush: 0.7f),
            new Part([Band.Mandolin], Volume: 0.14f, Side: 0.5f,
                "------ ------ --G.c. d..... ------")),

        // In the minor, and more on its toes.
        new("Em Em/B Am Am/E D7 D7/A G B7 Em C Am Cm G/D Em Am D7", new(Tuba: 1, Guitar: 1, Brush: 1),
            new Part([Band.Accordion, Band.Mandolin], Volume: 0.16f, Side: -0.15f,
                "------ --B.e. g..fe. --A.c. e..dc. --F.A. c..BA. B...d. A...F. --B.e. g..fe. --c.e. g..... --d.B. G...E. c.B.A. F....."),
            new Part([Band.Clarinet], Volume: 0.08f, Side: 0.3f,
                "------ ------ ------ ------ ------ ------ ------ ------ ------ g..... e..... e..... c..... B..... B..... A..... A.....", Up: -12)),

        // Only a few stay for this one.
        new("G C Am D7 G C/E D7 G", new(Picking: 1.2f, Accordion: 1),
            new Part([Band.Mandolin, Band.Clarinet], Volume: 0.19f, Side: 0.2f,
                "----DE B...G. E...DE c...G. A...GA B.d.e. B.A.G. A...F. G.....")),

        // The tuba has waited for it. Somebody agrees.
        new("C C/G F F/C G7 G7/D C C/G C C/E F Fm C/G Dm G7 C", new(Mandolin: 1.3f, Brush: 0.8f),
            new Part([Band.Tuba], Volume: 0.24f, Side: 0,
                "------ c...G. E.G.c. A..Bc. A..... B...G. F.G.B. c..... ------ c...G. E.G.c. A..Bc. c..... e..dc. d.A.F. G...B. c.....", Up: -24),
            new Part([Band.Glockenspiel, Band.Mandolin], Volume: 0.07f, Side: -0.4f,
                "------ ------ ------ ------ ------ ------ ------ ----GA e...c. ------ ------ ------ ------ ------ ------ ------ ----GA", Up: 12))
            { InC = true },

        new("C Am D7 D7/A", new(Tuba: 0.9f, Picking: 1, Accordion: 1.2f),
            new Part([Band.Glockenspiel, Band.Mandolin], Volume: 0.07f, Side: -0.4f,
                "------ e...c. ------ ------ ------", Up: 12)),

        // Everybody.
        new(ThemeChords, new(Tuba: 1, Guitar: 1.1f, Brush: 1),
            new Part([Band.Clarinet], Volume: 0.16f, Side: 0.15f, ThemeInFullDress),
            new Part([Band.Accordion], Volume: 0.09f, Side: -0.3f, ThemeBelow, Up: -12),
            new Part([Band.Glockenspiel], Volume: 0.04f, Side: -0.45f,
                "------ ------ ------ ------ --a... ------ ------ ------ --a... ------ ------ ------ --d... ------ ------ ------ --d.g.", Up: 12)),

        // Three say goodnight, and the band keeps the chairs warm.
        new("G C/G G C/G G C/G G D7", new(Tuba: 0.9f, Picking: 1.1f, Brush: 0.4f),
            new Part([Band.Mandolin], Volume: 0.16f, Side: 0.5f,
                "----DE B...G. ------ ------ ------ ------ ------ ------ ------"),
            new Part([Band.Glockenspiel], Volume: 0.05f, Side: -0.4f,
                "------ ------ ----DE B...G. ------ ------ ------ ------ ------", Up: 12),
            new Part([Band.Clarinet], Volume: 0.13f, Side: 0.1f,
                "------ ------ ------ ------ ----DE B..... G..... ------ ------", Up: -12)),
    ];

    /// <summary>Keys of each chord, so that from one to the next every voice moves as little as it can.</summary>
    static readonly Dictionary<string, int[]> Chords = new()
    {
        ["G"] = [50, 55, 59], ["C"] = [52, 55, 60], ["Am"] = [52, 57, 60], ["D7"] = [50, 54, 60], ["Em"] = [52, 55, 59], ["B7"] = [51, 57, 59],
        ["Cm"] = [51, 55, 60], ["F"] = [53, 57, 60], ["Fm"] = [53, 56, 60], ["G7"] = [50, 53, 59], ["Dm"] = [50, 57, 62],
    };

    readonly Track track = new(seconds: 6, new Random());
    int round, section, bar;

    /// <summary>The next bar: left and right in turn.</summary>
    public void PlayBar(Span<float> samples)
    {
        var now = Form[section];
        Accompany(now.Backing, now.Bars[bar].Split('/'));
        foreach (var part in now.Parts) Sing(part, bar + 1, now.InC);
        if (++bar == now.Bars.Length)
        {
            bar = 0;
            if (++section == Form.Length) (section, round) = (0, round + 1);
            foreach (var part in Form[section].Parts) Sing(part, 0, now.InC);
        }
        track.Take(samples);
    }

    void Accompany(Backing backing, string[] names)
    {
        var (chord, bass) = (Chords[names[0]], Bass(names[^1]));
        if (backing.Tuba > 0) track.Play(Late(), Band.Tuba, bass, 0.8 * Beat, 0.24f * backing.Tuba, -0.1f);
        else track.Play(Late(), Band.Guitar, bass + 12, 2 * Beat, 0.17f, -0.3f);
        if (backing.Brush > 0) track.Play(0, Band.Brush, 90, 0.3, 0.05f * backing.Brush, 0.25f);
        for (var beat = 1; beat < BeatsPerBar; beat++)
        {
            if (beat == 2 && bar % 4 == 3) break; // a breath at the end of each line
            var (at, volume) = (beat * Beat + Late(), beat == 1 ? 0.1f : 0.075f);
            for (var i = 0; i < chord.Length; i++, at += 0.013) // a thumb needs its time
            {
                if (backing.Guitar > 0) track.Play(at, Band.Guitar, chord[i], 0.7 * Beat, volume * backing.Guitar, -0.45f);
                if (backing.Mandolin > 0) track.Play(at, Band.Mandolin, chord[i] + 12, 0.5 * Beat, volume * 0.7f * backing.Mandolin, 0.45f);
            }
            if (backing.Brush > 0) track.Play(beat * Beat + Late(), Band.Brush, 105, 0.12, volume * 0.9f * backing.Brush, 0.25f);
        }
        if (backing.Picking > 0)
            for (var i = 1; i < BeatsPerBar * 2; i++)
                track.Play(i * Beat / 2 + Late(), Band.Guitar, chord[i < 4 ? i - 1 : 5 - i], Beat, (i % 2 == 0 ? 0.15f : 0.11f) * backing.Picking, -0.45f);
        if (backing.Accordion > 0)
            foreach (var key in chord) track.Play(0, Band.Accordion, key, BeatsPerBar * Beat - 0.12, 0.035f * backing.Accordion, 0.35f);
    }

    void Sing(Part part, int bar, bool inC)
    {
        var (by, notes) = (part.By[round % part.By.Length], part.Bars[bar]);
        for (var i = 0; i < notes.Length; i++)
        {
            if (notes[i] is '-' or '.') continue;
            var held = 1;
            while (i + held < notes.Length && notes[i + held] == '.') held++;
            var (at, length, key) = (i * Beat / 2 + Late() / 2, held * Beat / 2 * 0.94, Key(notes[i], inC) + part.Up);
            var volume = part.Volume * (i == 0 ? 1 : 0.88f) * (bar % 4 is 2 or 3 ? 1.05f : 0.95f); // a line swells and sinks
            var strokes = by.Trembles && held > 3 ? (int)(length / Stroke) : 1;
            for (var stroke = 0; stroke < strokes; stroke++, at += Stroke)
            {
                var swell = stroke == 0 ? 1 : 0.45f + 0.25f * MathF.Sin(MathF.PI * stroke / strokes);
                track.Play(at + Late() / 2, by, key, strokes == 1 ? length : Stroke, volume * swell, part.Side);
            }
        }
    }

    static int Key(char note, bool inC) => 60 + "C D EF G A Bc d ef g a b".IndexOf(note) + (!inC && note is 'F' or 'f' ? 1 : 0);

    static int Bass(string name) => name[0] switch { 'G' => 43, 'F' => 41, 'E' => 40, 'D' => 38, 'C' => 36, 'B' => 35, _ => 45 };

    /// <summary>Seconds. These are hands, not a clock.</summary>
    static double Late() => Random.Shared.NextDouble() * 0.016;

    /// <param name="Chords">One a bar; what follows a stroke is the bass.</param>
    /// <param name="Backing">Who keeps the time, and how loud.</param>
    /// <param name="Parts">Who has something to say.</param>
    sealed record Section(string Chords, Backing Backing, params Part[] Parts)
    {
        public string[] Bars { get; } = Chords.Split(' ');

        /// <summary>Otherwise it is in G, where F is sharp.</summary>
        public bool InC { get; init; }
    }

    /// <param name="By">One after the other, round by round.</param>
    /// <param name="Up">Keys above what is written.</param>
    sealed record Part(Instrument[] By, float Volume, float Side, string Notes, int Up = 0)
    {
        public string[] Bars { get; } = Notes.Split(' ');
    }

    /// <param name="Picking">The guitar, string by string.</param>
    sealed record Backing(float Tuba = 0, float Guitar = 0, float Picking = 0, float Mandolin = 0, float Accordion = 0, float Brush = 0);
}
