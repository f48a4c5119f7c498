/*
 * Maps the names that AudioPlayer asks for to recipes, each a function that writes notes on an
 * empty Track. Nothing sounds when the dictionary is built: EffectVoices runs a recipe once per
 * take, through Effect.Record. Record scales the finished mix to the level in Heard, so the
 * volumes here only balance notes against each other. Times are in seconds from the start of the
 * effect, and everything must fit into Effect.Longest. Run, Hold, Call, Paper and Coins are the
 * phrases that the recipes share.
 */
namespace Dazidiro.Desktop.Sound;

/// <summary>
/// All effects: wood, tin, strings and the village band, as in a junkyard where things work again. They are in G, as the
/// music is, and keep to D E G A B, which suit all its chords.
/// </summary>
static class Effects
{
    /// <summary>
    /// Keys are numbered as in MIDI, 12 to the octave: G4 is 67 and G5 is 79. Sums therefore
    /// transpose, as D3 + 4 = 54, an F sharp.
    /// </summary>
    const int D2 = 38, E2 = 40, G2 = 43, D3 = 50, G3 = 55, B3 = 59, D4 = 62, E4 = 64, G4 = 67, A4 = 69, B4 = 71, D5 = 74, E5 = 76, G5 = 79, A5 = 81, B5 = 83,
        D6 = 86, E6 = 88, G6 = 91, B6 = 95, D7 = 98, G7 = 103, B7 = 107;

    /// <summary>
    /// Heard does more than set the level: from OnceInAWhile upwards an effect also makes the music
    /// step back while it plays.
    /// </summary>
    public static IReadOnlyDictionary<string, Effect> All { get; } = new Dictionary<string, Effect>
    {
        ["ButtonDefault"] = new(Heard.Often, track => track.Play(0, Band.Marimba, G5, 0.1).Play(0, Band.Block, D7, 0.05, 0.35f)) { Takes = 3 },
        ["ButtonDefaultDown"] = new(Heard.AllTheTime, track => track.Play(0, Band.Marimba, D5, 0.06).Play(0, Band.Block, G6, 0.04, 0.2f)) { Takes = 2 },
        ["ButtonDefaultUp"] = new(Heard.AllTheTime, track => track.Play(0, Band.Marimba, G5, 0.06).Play(0, Band.Block, B6, 0.04, 0.2f)) { Takes = 2 },
        // Held down it runs up the scale and back, as a stick does along a fence.
        ["ButtonUpgrade"] = new(Heard.Often, Upgrade) { Takes = 2, Walk = [0, 2, 4, 7, 9, 12, 14, 16, 14, 12, 9, 7, 4, 2] },
        ["PanelOpen"] = new(Heard.AllTheTime, track => Paper(track, E6, 14).Play(0.1, Band.Marimba, D5, 0.1, 0.25f)) { Takes = 2 },
        ["PanelClose"] = new(Heard.AllTheTime, track => Paper(track, D7, -14).Play(0.1, Band.Marimba, G4, 0.1, 0.25f)) { Takes = 2 },
        ["Notification"] = new(Heard.NowAndThen, track => Run(track, 0, 0.13, Band.Glockenspiel, 0.7f, B5, D6)),
        // The tuba shrugs.
        ["NotificationLoss"] = new(Heard.NowAndThen, track => track.Play(0, Band.Tuba, D3 + 4, 0.09, 0.8f).Play(0.17, Band.Tuba, D3, 0.14)) { Takes = 2 },
        ["CashGainPop"] = new(Heard.Often, track => Coins(track.Play(0, Band.Marimba with { Glide = 9 }, D4, 0.05), 0.03, 3)) { Takes = 3 },
        ["CashGainCollect"] = new(Heard.Often, track => Coins(Run(track, 0, 0.07, Band.Jar, 0.9f, G6, B6), 0.02, 1)) { Takes = 2 },
        ["CashGainSpecial"] = new(Heard.Seldom, CashGainSpecial),
        ["ChestOpen"] = new(Heard.Seldom, ChestOpen),
        ["CardLevelUp"] = new(Heard.Seldom, CardLevelUp),
        // Any tone can be asked of it, so its two reeds are a fifth apart: that fits everywhere.
        ["Honk"] = new(Heard.NowAndThen, track => track.Play(0, Band.Horn, A4, 0.2, 0.6f).Play(0.006, Band.Horn, E5, 0.19, 0.4f)) { Takes = 2 },

        ["Milestone"] = new(Heard.OnceInAWhile, Milestone),
        ["Dazidiro"] = new(Heard.OnceADay, Dazidiro),
        ["LegendaryCard"] = new(Heard.OnceInAWhile, LegendaryCard),

        ["WheelTick"] = new(Heard.AllTheTime, track => track.Play(0, Band.Block, B5, 0.03).Play(0, Band.Block, D7, 0.02, 0.3f)) { Takes = 3 },
        ["WheelWin"] = new(Heard.Seldom, WheelWin) { Takes = 2 },
        ["Clapper"] = new(Heard.NowAndThen, Clapper) { Takes = 2 },
        ["HorseTrot"] = new(Heard.Seldom, HorseTrot),
        ["Letter"] = new(Heard.NowAndThen, Letter),
        ["Stamp"] = new(Heard.NowAndThen, Stamp) { Takes = 2 },
        ["HeapGroan"] = new(Heard.Seldom, HeapGroan),
        ["BandHorn"] = new(Heard.Seldom, BandHorn),
        ["FilmStart"] = new(Heard.NowAndThen, FilmStart),
        ["Shutter"] = new(Heard.NowAndThen, Shutter),
    };

    /// <summary>
    /// The keys stay put here. The climb comes from Walk, by which EffectVoices changes the speed
    /// of the finished recording.
    /// </summary>
    static void Upgrade(Track track) => track
        .Play(0, Band.Mandolin, G4, 0.15, 0.6f)
        .Play(0, Band.Marimba, G5, 0.1, 0.8f)
        .Play(0.004, Band.Tin, D7, 0.05, 0.1f);

    static void CashGainSpecial(Track track)
    {
        // The fifth string comes at 4 * 0.075 = 0.3, just when the bells on the next line set in.
        Run(track, 0, 0.075, Band.Mandolin, 0.7f, G4, B4, D5, G5, B5);
        Run(track, 0.3, 0.09, Band.Glockenspiel, 0.25f, D6, G6, B6);
        Coins(track, 0.15, 14);
    }

    /// <summary>A latch, a hinge, and half of the call: what is inside has to answer.</summary>
    static void ChestOpen(Track track)
    {
        track.Play(0, Band.Block, A5, 0.05, 0.8f).Play(0.03, Band.Tin, B6, 0.08, 0.3f).Play(0.12, Band.Hinge, G3, 0.32, 0.09f);
        // D and E are the first two notes of Call. The second falls at 0.5 + 0.16 = 0.66, where
        // bell and accordion join it, so the three times must be changed together.
        Run(track, 0.5, 0.16, Band.Mandolin, 0.85f, D5, E5);
        track.Play(0.66, Band.Glockenspiel, E6, 0.5, 0.25f);
        Hold(track, 0.66, 0.7, Band.Accordion, 0.12f, D4, A4);
    }

    static void CardLevelUp(Track track)
    {
        Run(track, 0, 0.09, Band.Glockenspiel, 0.5f, D5, E5, B5);
        // Begins with the third bell, at 2 * 0.09. Only 15 ms apart, the strings sound as one
        // strummed chord.
        Run(track, 0.18, 0.015, Band.Mandolin, 0.4f, G4, B4, D5, G5);
    }

    static void Milestone(Track track)
    {
        Call(track, 0.15, Band.Accordion, 0.35f);
        Call(track, 0.15, Band.Glockenspiel, 0.3f, up: 12);
        // The third and fourth notes of Call, at 2 and 6 syllables of 0.15. The bass is held for
        // 0.21 and then 0.63 seconds, as the later note is the longer one.
        foreach (var at in (double[])[0.3, 0.9])
            Run(track.Play(at, Band.Tuba, G2, at * 0.7, 0.5f), at, 0.02, Band.Guitar, 0.35f, G3, B3, D4, G4);
    }

    /// <summary>All of the band, the drum, a dustbin lid, and a last word from the tuba.</summary>
    static void Dazidiro(Track track)
    {
        Call(track, 0.17, Band.Horn, 0.35f);
        Call(track, 0.17, Band.Horn, 0.35f, up: 12);
        Call(track, 0.17, Band.Accordion, 0.15f, up: 12);
        Call(track, 0.17, Band.Glockenspiel, 0.2f, up: 12);
        // With a syllable of 0.17 the long notes of Call fall at 0.34 and 1.02; chords, tuba, drum
        // and lid are set to these times by hand and must move with it.
        Hold(track, 0.34, 0.62, Band.Horn, 0.25f, D4, G4);
        Hold(track, 1.02, 0.95, Band.Horn, 0.25f, B3, D4);
        track.Play(0.34, Band.Tuba, D2, 0.5, 0.6f).Play(1.02, Band.Tuba, G2, 0.8, 0.6f);
        // The band has let go by 1.97, so these two notes stand alone before the final stroke at
        // 2.42.
        track.Play(2.2, Band.Tuba, D3, 0.12, 0.5f).Play(2.42, Band.Tuba, G2, 0.22, 0.6f);
        foreach (var at in (double[])[0.34, 1.02, 2.42]) track.Play(at, Band.Drum, D2, 0.1, 0.6f).Play(at, Band.Tin, D5, 0.3, 0.16f, 0.3f);
        Run(track, 2.42, 0.012, Band.Mandolin, 0.3f, G4, B4, D5, G5);
    }

    /// <summary>The other half of the call, for whoever lay in the box.</summary>
    static void LegendaryCard(Track track)
    {
        // When the last two notes of Call, B and G, come in; horn, tuba, strings and accordion all
        // hang on these two.
        const double dee = 0.86, ro = 1.74;
        // Twelve bells, the last at 11 * 0.07 = 0.77, lead up to the first horn note at 0.86.
        Run(track, 0, 0.07, Band.Glockenspiel, 0.13f, D6, E6, G6, B6, D6, E6, G6, B6, D6, E6, G6, B6);
        Run(track, dee, 0.03, Band.Mandolin, 0.35f, E4, G4, B4, E5, G5, B5);
        Run(track, ro, 0.04, Band.Mandolin, 0.35f, G3, D4, G4, B4, D5, G5);
        // The B is held until 1.66 and so makes room for the G at 1.74.
        track.Play(dee, Band.Horn, B4, 0.8, 0.45f).Play(ro, Band.Horn, G4, 1.1, 0.45f);
        track.Play(dee, Band.Tuba, E2, 0.7, 0.4f).Play(ro, Band.Tuba, G2, 0.9, 0.4f);
        Hold(track, dee, 0.8, Band.Accordion, 0.2f, E4, G4);
        Hold(track, ro, 1.1, Band.Accordion, 0.2f, B3, D4);
    }

    /// <summary>The village band has seen it, too.</summary>
    static void WheelWin(Track track)
    {
        // Bells at 0, 0.09 and 0.18. The D6 at 0.27 two lines below is the fourth step of the same
        // run, and the band comes in on it.
        Run(track, 0, 0.09, Band.Glockenspiel, 0.4f, D5, G5, B5);
        Run(track, 0.27, 0.02, Band.Mandolin, 0.35f, G4, B4, D5, G5);
        Hold(track, 0.27, 0.45, Band.Horn, 0.2f, B3, D4, G4);
        track.Play(0.27, Band.Tuba, G2, 0.35, 0.5f).Play(0.27, Band.Tin, D6, 0.2, 0.12f).Play(0.27, Band.Glockenspiel, D6, 0.5, 0.3f);
    }

    /// <summary>Take one. The upper stick bounces.</summary>
    static void Clapper(Track track) => track
        .Play(0, Band.Block, G4, 0.05)
        .Play(0, Band.Block, D6, 0.03, 0.5f)
        .Play(0, Band.Air, B7, 0.03, 0.4f)
        .Play(0.11, Band.Block, B4, 0.03, 0.2f);

    /// <summary>On half coconuts, across the set from left to right.</summary>
    static void HorseTrot(Track track)
    {
        for (var step = 0; step < 10; step++)
        {
            // Whole division makes pairs of hoofs: 0 and 0.13, then 0.34 and 0.47, up to 1.49. The
            // place goes evenly from -1 to 1.
            var (at, place) = (step / 2 * 0.34 + step % 2 * 0.13, step / 4.5f - 1);
            // Loudest in the middle: 0.5 at both ends, 0.9 at steps 4 and 5.
            track.Play(at, Band.Block, step % 2 == 0 ? D5 : G4, 0.06, 0.5f + 0.1f * Math.Min(step, 9 - step), place);
        }
    }

    /// <summary>Paper, and the bell of the post bicycle.</summary>
    static void Letter(Track track)
    {
        Paper(track, G7, 8).Play(0.13, Band.Air with { Glide = -6 }, B7, 0.14, 0.4f, 0.2f);
        // Five quick strokes that waver by 0.3 of a key make one ring. The first ring's last
        // stroke is at 0.448, before the second begins.
        foreach (var ring in (double[])[0.28, 0.56])
            for (var i = 0; i < 5; i++) track.Play(ring + i * 0.042, Band.Glockenspiel, D7 + i % 2 * 0.3f, 0.04, 0.16f);
    }

    static void Stamp(Track track) => track
        .Play(0, Band.Drum, D3 + 2, 0.04, 0.8f)
        .Play(0, Band.Block, D5, 0.04)
        .Play(0, Band.Air, D7, 0.05, 0.5f)
        .Play(0.11, Band.Air, G7, 0.09, 0.1f);

    /// <summary>It was here first. Things roll off it.</summary>
    static void HeapGroan(Track track)
    {
        // Glide bends a tone by that many keys over its length: the first rises from 48 to 51, the
        // second sinks from 52 to 44. Neither keeps to the scale.
        track.Play(0, Band.Tuba with { Glide = 3 }, 48, 0.3, 0.8f).Play(0.34, Band.Tuba with { Glide = -8 }, 52, 0.9);
        // The square spreads the blows out: the gaps grow from 0.016 to 0.24 seconds, the last
        // blow falling at 1.224. The remainder gives nine different keys.
        for (var i = 0; i < 9; i++) track.Play(0.2 + i * i * 0.016, i % 2 == 0 ? Band.Tin : Band.Block, D4 + i * 7 % 12, 0.08, 0.16f, i % 3 * 0.5f - 0.5f);
    }

    /// <summary>One bar to fall in with.</summary>
    static void BandHorn(Track track)
    {
        // Four beats of 0.33 seconds: tuba, chord, chord, tuba.
        track.Play(0, Band.Tuba, G2, 0.26, 0.8f).Play(0, Band.Drum, D2, 0.1, 0.4f);
        Hold(track, 0.33, 0.13, Band.Horn, 0.28f, B3, D4, G4);
        Hold(track, 0.66, 0.13, Band.Horn, 0.28f, B3, D4, G4);
        track.Play(0.99, Band.Tuba, G2, 0.3, 0.8f);
    }

    /// <summary>A switch, a motor that finds its pace, and the film that runs through.</summary>
    static void FilmStart(Track track)
    {
        // Climbs an octave, from 31 to 43, which is G2.
        track.Play(0, Band.Block, G5, 0.04, 0.4f).Play(0.15, Band.Accordion with { Glide = 12 }, 31, 1.5, 0.08f);
        // The gap shrinks from about 103 ms to 43 ms as the motor gains speed. From 1.23 on the
        // clicks fade; ending before 1.8 keeps their volume above 0.
        for (var at = 0.2; at < 1.8; at += 0.042 + 0.1 * Math.Exp(-at * 2.5))
            track.Play(at, Band.Block, D6, 0.02, 0.35f * (float)Math.Min(1, (1.9 - at) * 1.5)).Play(at, Band.Air, B7, 0.025, 0.1f);
    }

    static void Shutter(Track track) => track
        .Play(0, Band.Block, B6, 0.02, 0.7f)
        .Play(0, Band.Air, B7, 0.03, 0.5f)
        .Play(0.07, Band.Block, E6, 0.03)
        .Play(0.07, Band.Tin, G7, 0.03, 0.15f);

    /// <summary>"Da-zi-DEE-ro": D E B G.</summary>
    static void Call(Track track, double syllable, Instrument instrument, float volume, int up = 0) => track
        .Play(0, instrument, D4 + up, syllable * 0.8, volume * 0.8f)
        .Play(syllable, instrument, E4 + up, syllable * 0.8, volume * 0.85f)
        .Play(syllable * 2, instrument, B4 + up, syllable * 3.7, volume)
        .Play(syllable * 6, instrument, G4 + up, syllable * 5.5, volume * 0.95f);

    /// <summary>One after the other, from left to right.</summary>
    static Track Run(Track track, double at, double apart, Instrument instrument, float volume, params int[] keys)
    {
        // Places lie evenly about the middle: five keys go from -0.4 to 0.4, a single one stands
        // at 0. Each tone is held for 0.6 whatever the distance, so close ones ring into each
        // other.
        for (var i = 0; i < keys.Length; i++) track.Play(at + i * apart, instrument, keys[i], 0.6, volume, (i + 0.5f) / keys.Length - 0.5f);
        return track;
    }

    static void Hold(Track track, double at, double length, Instrument instrument, float volume, params int[] keys)
    {
        // Keys go left and right in turn, at -0.3 and 0.3, which keeps the notes of a chord apart.
        for (var i = 0; i < keys.Length; i++) track.Play(at, instrument, keys[i], length, volume, i % 2 * 0.6f - 0.3f);
    }

    static Track Paper(Track track, int key, int glide) => track.Play(0, Band.Air with { Glide = glide }, key, 0.18, 0.8f);

    static Track Coins(Track track, double at, int count)
    {
        // The delay of 0, 14 or 28 ms makes the gaps 64, 64 and 22 ms, so that the coins do not
        // tick like a clock. Keys run through nine values from G7 - 3 to G7 + 5 before one
        // returns. Each coin is 0.008 softer than the one before, which stays above 0 for up to 18
        // coins.
        for (var i = 0; i < count; i++)
            track.Play(at + i * 0.05 + i % 3 * 0.014, Band.Tin, G7 + i * 5 % 9 - 3, 0.04, 0.14f - i * 0.008f, i * 3 % 7 / 3.5f - 0.85f);
        return track;
    }
}
