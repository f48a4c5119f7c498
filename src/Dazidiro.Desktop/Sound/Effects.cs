namespace Dazidiro.Desktop.Sound;

/// <summary>All effects of the game: short, soft and made of wood, tin and bells, as in a junkyard where things work again.</summary>
static class Effects
{
    public static IReadOnlyDictionary<string, Func<Track>> All { get; } = new Dictionary<string, Func<Track>>
    {
        ["ButtonDefault"] = () => Chime(Instrument.Marimba, 0.5f, 0.02f, 79),
        ["ButtonDefaultDown"] = () => Chime(Instrument.Marimba, 0.35f, 0, 74),
        ["ButtonDefaultUp"] = () => Chime(Instrument.Marimba, 0.4f, 0, 81),
        ["ButtonUpgrade"] = () => Chime(Instrument.Kalimba, 0.45f, 0.06f, 72, 79, 84).Play(0.12, Instrument.Bell, Track.Pitch(96), 0.3f, 0.1f),
        ["PanelOpen"] = () => new Track(0.35).Breathe(0, 0.22f, 0.5f, 0.1f, 0.6f).Play(0.05, Instrument.Marimba, Track.Pitch(76), 0.2f, 0.25f),
        ["PanelClose"] = () => new Track(0.35).Breathe(0, 0.2f, 0.45f, 0.5f, 0.05f).Play(0.03, Instrument.Marimba, Track.Pitch(69), 0.2f, 0.22f),
        ["Notification"] = () => Chime(Instrument.Bell, 0.25f, 0.14f, 81, 88),
        ["NotificationLoss"] = () => Chime(Instrument.Marimba, 0.5f, 0.11f, 67, 62),
        ["CashGainPop"] = () => new Track(0.16).Play(0, Instrument.Marimba, 420, 0.1f, 0.45f, bend: 0.8f),
        ["CashGainCollect"] = () => Chime(Instrument.Bell, 0.22f, 0.05f, 86, 93),
        ["CashGainSpecial"] = () => Chime(Instrument.Kalimba, 0.4f, 0.07f, 72, 76, 79, 84, 88).Play(0.35, Instrument.Bell, Track.Pitch(100), 0.5f, 0.1f),
        ["ChestOpen"] = () => new Track(1.2).Breathe(0, 0.3f, 0.5f, 0.05f, 0.25f)
            .Play(0.22, Instrument.Kalimba, Track.Pitch(67), 0.6f, 0.35f).Play(0.32, Instrument.Kalimba, Track.Pitch(74), 0.6f, 0.35f)
            .Play(0.42, Instrument.Kalimba, Track.Pitch(79), 0.6f, 0.35f).Play(0.54, Instrument.Bell, Track.Pitch(91), 0.6f, 0.18f),
        ["CardLevelUp"] = () => Chime(Instrument.Bell, 0.2f, 0.08f, 79, 83, 86, 91),
        ["Honk"] = () => new Track(0.34).Play(0, Instrument.Horn, 440, 0.26f, 0.1f).Play(0, Instrument.Horn, 554, 0.26f, 0.07f),
    };

    /// <summary>Tones one after another, given as keys of the piano.</summary>
    static Track Chime(Instrument instrument, float volume, float apart, params int[] keys)
    {
        const float ring = 0.5f;
        var track = new Track(apart * keys.Length + ring + 0.1);
        for (var i = 0; i < keys.Length; i++) track.Play(i * apart, instrument, Track.Pitch(keys[i]), ring, volume);
        return track;
    }
}
