/*
 * Holds the settings of each instrument, which the recipes in Effects hand to Track.Play. The
 * instances are shared, so a recipe that needs a variant makes a copy with "with", as for a
 * different Glide, and leaves the one here as it is. In the blown ones Wave divides the partials
 * by their joint strength, so only their proportions count.
 */
namespace Dazidiro.Desktop.Sound;

/// <summary>Who plays in the valley, and what lies about to be played on.</summary>
static class Band
{
    /// <summary>
    /// Strong odd multiples and hardly any even ones make the hollow tone of the reed.
    /// </summary>
    public static readonly Instrument Clarinet = new Blown([1, 0.05f, 0.55f, 0.06f, 0.28f, 0.05f, 0.12f, 0.03f, 0.05f], Attack: 0.06f)
        { Vibrato = 7, Breath = 0.05f, Tail = 0.12f, Distance = 0.3f };
    /// <summary>
    /// The two reeds are 9 hundredths of a key apart, give or take a little chance; at A4 they beat
    /// about twice a second.
    /// </summary>
    public static readonly Instrument Accordion = new Blown([1, 0.7f, 0.5f, 0.34f, 0.3f, 0.18f, 0.14f, 0.1f, 0.07f, 0.05f], Attack: 0.09f)
        { Beating = 9, Opening = 0.6f, Tail = 0.16f, Distance = 0.3f };
    /// <summary>
    /// With Opening at 0.8 a tone starts with a fifth of its brightness, and 20 hundredths of a key
    /// flat.
    /// </summary>
    public static readonly Instrument Tuba = new Blown([0.8f, 1, 0.7f, 0.42f, 0.26f, 0.15f, 0.08f, 0.04f], Attack: 0.045f)
        { Opening = 0.8f, Tail = 0.14f, Distance = 0.25f };
    /// <summary>
    /// The vibrato sets in after 0.3 seconds and is full at 0.8, so short notes have none.
    /// </summary>
    public static readonly Instrument Horn = new Blown([0.7f, 1, 0.85f, 0.65f, 0.48f, 0.33f, 0.22f, 0.14f, 0.09f, 0.05f], Attack: 0.035f)
        { Opening = 0.7f, Vibrato = 5, Tail = 0.12f, Distance = 0.35f };
    /// <summary>
    /// Reeds more than half a key apart grate on each other, and Glide draws the tone up by 7 keys.
    /// </summary>
    public static readonly Instrument Hinge = new Blown([0.3f, 0.6f, 1, 0.8f, 0.9f, 0.5f, 0.6f, 0.3f, 0.4f, 0.2f], Attack: 0.08f)
        { Beating = 60, Opening = 0.9f, Glide = 7, Breath = 0.3f };

    public static readonly Instrument Guitar = new Plucked(Fade: 3, Soft: 0.42f, Pick: 1000) { Tail = 0.25f };
    public static readonly Instrument Mandolin = new Plucked(Fade: 3.4f, Soft: 0.16f, Pick: 3000) { Trembles = true, Tail = 0.35f, Distance = 0.3f };

    public static readonly Instrument Glockenspiel = new Struck([(1, 1, 0.45f), (2.76f, 0.28f, 0.12f), (5.4f, 0.12f, 0.04f)], Knock: 0.1f)
        { Tail = 1.6f, Distance = 0.45f };
    public static readonly Instrument Jar = new Struck([(1, 1, 0.09f), (2.32f, 0.3f, 0.05f), (4.25f, 0.15f, 0.02f)], Knock: 0.1f)
        { Tail = 0.6f, Distance = 0.25f };
    public static readonly Instrument Marimba = new Struck([(1, 1, 0.07f), (3.93f, 0.3f, 0.025f), (9.6f, 0.1f, 0.008f)], Knock: 0.15f)
        { Tail = 0.4f, Distance = 0.12f };
    public static readonly Instrument Block = new Struck([(1, 1, 0.012f), (1.61f, 0.5f, 0.01f), (2.9f, 0.3f, 0.006f)], Knock: 0.5f)
        { Tail = 0.12f, Distance = 0.15f };
    public static readonly Instrument Tin = new Struck([(1, 1, 0.05f), (1.58f, 0.7f, 0.04f), (2.24f, 0.6f, 0.03f), (3.7f, 0.4f, 0.02f)], Knock: 0.3f)
        { Tail = 0.4f };
    public static readonly Instrument Drum = new Struck([(1, 1, 0.09f), (1.59f, 0.3f, 0.05f), (2.3f, 0.12f, 0.03f)], Knock: 0.5f)
        { Tail = 0.6f, Glide = -5, Distance = 0.3f };

    public static readonly Instrument Brush = new Rustle(Width: 0.9f, Rise: 0.25f) { Tail = 0.02f, Distance = 0.25f };
    public static readonly Instrument Air = new Rustle(Width: 0.8f, Rise: 0.4f) { Tail = 0.02f };
}
