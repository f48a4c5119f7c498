/*
 * Holds the data of a six-picture comic and the recipes that build its sets. Each picture joins a
 * light, a camera frame and a Build action, and may bring words and sounds timed in seconds. Build
 * puts models, glows and puffs on a ComicStage and hands it callbacks through Move;
 * ComicStage.Show then runs these with the seconds since the picture came. The callbacks work out
 * their poses from those seconds and keep no count of their own, so a jump in time lands on the
 * right pose. Put takes its angles in degrees, while a rotation set in a callback needs radians,
 * which Degrees gives.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Tutorial;

/// <summary>One picture of the comic: its light, its frame, what stands in it.</summary>
sealed record ComicPicture(Atmosphere Atmosphere, ComicFrame Frame, Action<ComicStage> Build)
{
    /// <summary>
    /// A factory and not a list: each call makes new nodes and looks the text up at that moment. A
    /// picture without words keeps the empty default.
    /// </summary>
    public Func<IEnumerable<UiNode>> Words { get; init; } = () => [];

    /// <summary>What is heard, by seconds.</summary>
    public IReadOnlyList<(float At, string Effect)> Sounds { get; init; } = [];
}

/// <summary>The six pictures. Warm at the fair, cold at the gate, and one warm lamp in the end.</summary>
static class ComicPictures
{
    /// <summary>
    /// The shout, the sounds and the lamp of the last picture are all timed from here. It must stay
    /// a constant, because LampYard uses it in a relational pattern.
    /// </summary>
    const float Kick = 1.1f; // seconds; then there is light

    /// <summary>
    /// Static initialisers run from top to bottom, and Lit further down reads Amber, so this line
    /// has to stay above it.
    /// </summary>
    static readonly Rgba Amber = Rgba.Of(0xFFB45E), Moonlight = Rgba.Of(0xBFE4FF);

    /// <summary>
    /// ComicGallery numbers its entries by this order, and the text keys follow it too: Tea stands
    /// fifth and uses Comic.5. Each read builds six new records; only Lit and Unlit are shared
    /// between reads.
    /// </summary>
    public static IReadOnlyList<ComicPicture> All => [Fair, FirstPrize, SecondPrize, Gate, Tea, Light];

    /// <summary>"One ticket, please."</summary>
    static ComicPicture Fair => new(
        new()
        {
            SkyAbove = Rgba.Of(0x5C5698), SkyBelow = Rgba.Of(0x6E4470), Sunlight = Rgba.Of(0xA0604C), ToSun = Vector3.Normalize(new(-0.8f, 0.75f, 0.6f)),
            Haze = Rgba.Of(0xC8686C, 0.9f), HazeReach = (64, 190), MistHeight = 5, Stage = (new(0, 4, 0), 22),
            Lamps =
            [
                new(new(0.5f, 7.8f, 2.6f), 11, Amber, 2), new(new(-4, 7.5f, 6), 11, Amber, 0.7f), new(new(4, 7, 7), 11, Amber, 0.7f),
                new(new(-10, 6, -6), 13, Amber, 0.9f), new(new(11, 6, -7), 13, Amber, 0.9f), new(new(-1.4f, 5.5f, 23), 9, Amber, 1.9f),
                    new(new(-14, 5, -18), 15, Amber, 1), new(new(15, 5, -20), 15, Amber, 1),
            ],
        },
        new(new(0, 7.2f, 0), 50, 0, 3, 14.2f, 20.5f),
        stage =>
        {
            stage.Put("Comic.Sky.Dusk");
            stage.Put("Comic.Stars", y: 12);
            stage.Put("Comic.Ground", tint: Rgba.Of(0xC08C84));
            stage.Put("Comic.Hill", -30, -4, -105, scale: 1.5f);
            stage.Put("Comic.Hill", 8, 0, -100, scale: 1.4f);
            stage.Put("Windmill", 3, 11.5f, -96, -24, 0.85f);
            // The wing is a model of its own, four units in front of the mill. It repeats the
            // mill's yaw and scale, so change them in both.
            stage.Put("Windmill.Wing.0", 1.3f, 25.6f, -92, -24, 0.85f, roll: 40);
            stage.Put("Comic.Booth", z: -0.5f);
            stage.Put("Comic.Drum.Stand", -2, 2.8f, 0.7f);
            // Marked as moving because the callback below turns it about X, between 96 and 128
            // degrees. At 4.2 seconds the sine is zero and it stands at 112.
            var drum = stage.Put("Comic.Drum", -2, 5.25f, 0.7f, moves: true);
            stage.Put("Comic.Kito.Cranks", 2.7f, 0.5f, -0.9f, 0, 1.55f);
            // Rocks to and fro: a full turn would leave his hand behind.
            stage.Move(seconds => drum.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, Degrees(112 + 16 * MathF.Sin((seconds - 4.2f) * 3))));
            stage.Put("Comic.Key", 4.55f, 6.5f, 2.2f, scale: 0.3f, pitch: -90);
            stage.Put("Comic.Peeks.Zofka", 4, 0, 4.6f, 196, 0.95f);
            stage.Put("Comic.Mouse", -4.4f, 2.8f, 2, -30, 0.8f);
            stage.Put("Comic.Tent.Red", -17, 0, -13, 10);
            stage.Put("Comic.Tent.Blue", 18.5f, 0, -16, 30, 1.1f);
            stage.Put("Tree.Pine.0", -24, 0, -46, scale: 1.9f);
            stage.Put("Tree.Pine.2", -31, 0, -52, scale: 2.1f);
            stage.Put("Comic.Glove.Coin", -2.4f, 2.1f, 19, 6, 0.5f, pitch: 24);
            // The sag is taken from the straight line between the ends, in full at the middle:
            // here 17.8 less 2.6, so the string hangs at 15.2 there.
            stage.LanternString(new(-9.5f, 18.4f, 10), new(9.5f, 17.2f, 12), 2.6f, 6, 1.2f, 0.3f);
            stage.LanternString(new(5.6f, 12.2f, -2), new(15, 19, -6), 1.2f, 5, 1, 0.3f);
            stage.LanternString(new(-5.6f, 12.2f, -2), new(-15, 19.5f, -6), 1.2f, 5, 1, 0.3f);
            stage.Shine(0, 7.5f, 2.5f, 13, Rgba.Of(0xFF9A3C, 0.28f));
        })
    {
        // The point is the mouth in the world, the pair the way from there to the bubble on the
        // screen: 190 to the right and 330 up, as y grows downwards. The ticks below are eight,
        // from 0.5 to 3.65 seconds.
        Words = () => [new ComicBubble(LocalizationService.Localize("Comic.1"), new(0, -2.5f, 18), new(190, -330))],
        Sounds = [.. Enumerable.Range(0, 8).Select(i => (0.5f + i * 0.45f, "WheelTick"))],
    };

    /// <summary>A cheese, and he bows.</summary>
    static ComicPicture FirstPrize => new(
        new()
        {
            SkyAbove = Rgba.Of(0x5A529C), SkyBelow = Rgba.Of(0x5A3C70), Sunlight = Rgba.Of(0xFFE6B4), ToSun = Vector3.Normalize(new(-0.55f, 1, 0.8f)),
                Pool = (new(0.3f, 3.5f, 0), 11.5f),
            Haze = Rgba.Of(0x5B4488, 0.8f), HazeReach = (60, 150), Stage = (new(0, 5, 0), 18),
            Lamps = [new(new(0, 15, 2.5f), 11, Amber, 0.7f), new(new(0, 5.5f, 10), 13, Rgba.Of(0xFFB07A), 1.5f),
                new(new(-5, 5, 24), 12, Rgba.Of(0x9A7AE0), 0.9f), new(new(5, 5, 24), 12, Rgba.Of(0x9A7AE0), 0.9f)],
        },
        new(new(0, 6.8f, 0), 48, 0, 3, 15.6f, 19),
        stage =>
        {
            stage.Put("Comic.Sky.Night");
            stage.Put("Comic.Stars");
            stage.Put("Comic.Ground", y: -5, tint: Rgba.Of(0x6A5A8A)); // the stage is high, the people before it stand lower
            stage.Put("Comic.Podium");
            stage.Put("Comic.Cheese", 3.7f, 1.6f, 0, -12);
            // He starts pitched by -24 degrees, holds that for half a second and is at 0 by 1.6
            // seconds. The callback replaces the whole rotation, so it has to repeat the yaw of 36
            // given here.
            var gloss = stage.Put("Comic.Gloss.Bows", -2.7f, 1.6f, 1.2f, 36, 1.45f, moves: true);
            stage.Move(seconds => gloss.LocalRotation = Quaternion.CreateFromYawPitchRoll(Degrees(36),
                Degrees(-24 * (1 - Ease.InOutSine.At(Math.Clamp((seconds - 0.5f) / 1.1f, 0, 1)))), 0));
            stage.Put("Comic.Mouse", 3.1f, 7.9f, 0, 20, 1.5f);
            var confetti = stage.Put("Comic.Confetti", moves: true);
            // Falls 1.6 units a second while swaying 0.3 to either side: 6.72 high at the start, 0
            // at 4.2 seconds and below that later, since nothing clamps it.
            stage.Move(seconds => confetti.LocalPosition = new(MathF.Sin(seconds * 1.3f) * 0.3f, (4.2f - seconds) * 1.6f, 0));
            stage.Put("Comic.Tent.Blue", -18, -5, -7, 10, 1.5f);
            stage.Put("Comic.Tent.Red", 18.5f, -5, -8, 20, 1.5f);
            stage.LanternString(new(-8.3f, 17.5f, -1.4f), new(8.3f, 17.5f, -1.4f), 2.4f, 7, 1.1f, 0.34f);
            stage.LanternString(new(-8.6f, 17, -2.6f), new(-26, 15, 2), 2.4f, 8, 1, 0.4f);
            stage.LanternString(new(8.6f, 17, -2.6f), new(26, 15, 2), 2.4f, 8, 1, 0.4f);
            // The first row, from behind.
            string[] people = ["Zofka", "Pim", "Lautaro", "Ottilie"];
            // Every second one stands half a unit lower and 1.5 further from the eye, so the row
            // isn't straight. The yaw runs from 192 down to 168, which turns the backs slightly.
            // Pim, with i = 1, gets x -1.4, y -4, z 16.5 and yaw 184.
            for (var i = 0; i < people.Length; i++)
                stage.Put($"Comic.Claps.{people[i]}", -4.1f + i * 2.7f, -3.5f - i % 2 * 0.5f, 18 - i % 2 * 1.5f, 180 + (1.5f - i) * 8, 1.3f);
            // The two beams cross: this one goes from the left to a point right of the middle, the
            // next one the other way.
            stage.Beam(new(-9, 21, 8), new(1.5f, 1, 5), 14, Rgba.Of(0xFFD9A0, 0.42f));
            stage.Beam(new(9, 21, 8), new(-1.5f, 1, 5), 14, Rgba.Of(0xFFC090, 0.36f));
        })
    {
        Sounds = [(0.5f, "BandHorn")],
    };

    /// <summary>A key, and polite clapping.</summary>
    static ComicPicture SecondPrize => new(
        new()
        {
            SkyAbove = Rgba.Of(0x6E629C), SkyBelow = Rgba.Of(0x704A70), Sunlight = Rgba.Of(0xFFD09A), ToSun = Vector3.Normalize(new(-0.6f, 1, 0.5f)),
            Haze = Rgba.Of(0x573F84, 1), HazeReach = (40, 100), Stage = (new(0, 4, 4), 14),
            Lamps = [new(new(-4, 12, 12), 16, Amber, 0.6f), new(new(-6, 10, -6), 15, Amber, 0.8f), new(new(6, 10, -6), 15, Amber, 0.8f)],
        },
        new(new(0, 6.3f, 6), 34, 0, 14, 9.2f, 15),
        stage =>
        {
            stage.Put("Comic.Sky.Night");
            stage.Put("Comic.Ground", tint: Rgba.Of(0x7C6698));
            stage.Put("Comic.Glove", -0.3f, 2.5f, 10.5f, 0, 1.05f, pitch: 34);
            stage.Put("Comic.Key", -0.3f, 3.35f, 9.4f, -20, 1.02f, pitch: 34);
            string[] people = ["Pim", "Ulrik", "Ottilie", "Baptiste", "Nkechi", "Zofka", "Lautaro"];
            for (var i = 0; i < people.Length; i++)
            {
                // The product is taken before the remainder, so the beats are 5, 8, 7, 6, 5, 8, 7
                // and no two neighbours clap in step. Both variables belong to one turn of the
                // loop, so each callback keeps its own person and beat.
                var (person, beat) = (stage.Put($"Comic.Claps.{people[i]}", -9 + i * 3f, 1.9f, -3.5f + i % 2 * 2, (3 - i) * 6, 1.5f, moves: true),
                    5 + i * 3 % 4);
                // Only the height is replaced, and it is counted from 1.9 and not from the last
                // height, so nothing adds up over time. At 4.2 seconds they are all at 1.9,
                // whatever their beat.
                stage.Move(seconds => person.LocalPosition = person.LocalPosition.WithY(1.9f + 0.09f * MathF.Sin((seconds - 4.2f) * beat)));
            }
            // Behind them somebody has his cheese. Its rim stands where the moon will be.
            stage.Put("Crate", 0.9f, 0, -9.5f, 8, 3);
            stage.Put("Crate", 6.1f, 0, -9.5f, -6, 2.7f);
            stage.Put("Comic.Cheese", 0.5f, 5.7f, -9.5f, 0, 1.1f);
            stage.Put("Comic.Gloss.Hugs", 4.7f, 5.3f, -9.3f, -6, 1.4f);
            // A second row behind the first, tinted and without callbacks, so these eight are
            // static.
            string[] row = ["Wren", "Agnesa", "Halina", "Tadeo", "Gunvor", "Kaveh", "Leocadia", "Rafiq"];
            for (var i = 0; i < row.Length; i++) stage.Put($"Comic.Claps.{row[i]}", -13.4f + i * 3.8f, 1.2f, -7, (4 - i) * 4, 1.5f, tint: Rgba.Of(0x7A62A8));
            // Lanterns out of focus.
            Rgba[] lights = [Rgba.Of(0xFFB04A, 0.6f), Rgba.Of(0xFF8A50, 0.5f), Rgba.Of(0xFFD27A, 0.55f), Rgba.Of(0xFF7F80, 0.45f)];
            // The remainders scatter the lights without a random number, so they lie the same each
            // time. With i = 3, 87 % 83 is 4 and x is -34.28; 39 % 17 is 5 and y is 11.25; the
            // size is 2. Over all, x stays between -38 and 38.26, y between 6.5 and 21.7.
            for (var i = 0; i < 90; i++)
                stage.Puff(-38 + i * 29 % 83 * 0.93f, 6.5f + i * 13 % 17 * 0.95f, -22 - i % 5, 1.5f + i * 7 % 5 * 0.5f, lights[i % 4], 0.12f);
            stage.Put("Comic.Mouse", 0.2f, 9.15f, -1.3f, -20, 1.1f);
        })
    {
        Sounds = [(0.7f, "NotificationLoss")],
    };

    /// <summary>A mountain of junk under the moon.</summary>
    static ComicPicture Gate => new(
        new()
        {
            SkyAbove = Rgba.Of(0x5E90BA), SkyBelow = Rgba.Of(0x3E6088), Sunlight = Rgba.Of(0xB8E0F4), ToSun = Vector3.Normalize(new(0.75f, 0.75f, 0.12f)),
            Haze = Rgba.Of(0x5E9CBE, 1), HazeReach = (52, 165), MistHeight = 9, Stage = (new(0, 6, -10), 34),
            Lamps = [new(new(-4.6f, 13, -30), 5.5f, Amber, 2), new(new(3, 7, 15), 22, Moonlight, 0.75f)],
        },
        new(new(0, 9.6f, 0), 52, 0, 0, 14.8f, 23.5f),
        stage =>
        {
            stage.Put("Comic.Sky.Moon");
            stage.Put("Comic.Stars");
            // A halo two units behind the moon and centred on it. Move both together.
            stage.Shine(5, 43, -152, 74, Rgba.Of(0x9FD4E8, 0.4f));
            stage.Put("Comic.Moon", 5, 43, -150, scale: 13);
            stage.Put("Comic.Ground", tint: Rgba.Of(0x5A8A70));
            stage.Put("Comic.Path", tint: Rgba.Of(0xB0C4D0));
            stage.Put("Comic.Gate");
            stage.Put("Comic.Mouse", 3.4f, 9.1f, 1.1f, 200, 1.1f, roll: 13);
            // The mountain and its foothills share place and scale, here and in LampYard, so a
            // change to one belongs in the other.
            stage.Put("Comic.Mountain", 0, -0.5f, -42, scale: 0.86f);
            stage.Put("Comic.Foothills", 0, -0.5f, -42, scale: 0.86f);
            stage.Put("Product.Bicycle", 1.3f, 18.4f, -42, 60, 1.45f);
            // The yaw is made from x, which turns each tuft differently without another number in
            // the table.
            foreach (var (x, z, scale) in (ReadOnlySpan<(float, float, float)>)[(-6.6f, 1.2f, 1.1f), (-3.2f, 2.6f, 0.8f), (6.7f, 1.4f, 1.2f),
                (4.4f, 4, 0.7f), (-5.6f, 9, 0.9f), (3.4f, 14, 0.7f)]) stage.Put("Grass", x, 0, z, x * 50, scale, tint: Rgba.Of(0x9CC8C0));
            stage.Put("Cartwheel", 6.3f, 0, 1.7f, -12, 0.95f, pitch: -10, tint: Rgba.Of(0xC8D8E8));
            // Leaves near the eye, almost black: the viewer stands at the edge of the wood.
            foreach (var (x, y, scale) in (ReadOnlySpan<(float, float, float)>)[(-4.6f, 2.1f, 1.3f), (4.9f, 1.7f, 1.2f), (-11, 2.4f, 1.9f),
                (11, 2.2f, 1.9f)]) stage.Put("Bush", x, y, 24, x * 30, scale, tint: Rgba.Of(0x2C4A58));
            // Somebody has made tea up there.
            stage.Put("Comic.Lantern.Yellow", -4.6f, 13.6f, -31.5f);
            // This only glows in the air. What falls on the things nearby comes from the first
            // lamp of the atmosphere, so lantern, glow, lamp and smoke have to move together.
            stage.Shine(-4.6f, 12.8f, -30.5f, 6, Rgba.Of(0xFF9A3C, 0.6f));
            // Each puff is higher, bigger and fainter than the one before, and the square of i
            // bends the column to the right. Opacity falls from 0.34 to 0.10; from i = 12 on it
            // would be below zero, so more puffs need a slower fade.
            for (var i = 0; i < 9; i++)
                stage.Puff(-4.4f + i * i * 0.05f + i % 2 * 0.3f, 14.6f + i * 1.05f, -31, 1 + i * 0.28f, Rgba.Of(0xD5E8F0, 0.34f - i * 0.03f));
            // The last number picks one of three pine models. The trees are sunk by 0.3, and x
            // again gives the yaw.
            foreach (var (x, z, scale, kind) in (ReadOnlySpan<(float, float, float, int)>)[(-11.5f, -17, 1.75f, 2), (-17, -22, 2.4f, 0), (-25, -20, 2.3f, 1),
                (12.5f, -15, 1.5f, 0), (17.5f, -22, 2.3f, 2), (25, -24, 2.5f, 0), (-30, -10, 2, 1), (31, -12, 2.1f, 1)])
                stage.Put($"Tree.Pine.{kind}", x, -0.3f, z, x * 7, scale, tint: Rgba.Of(0x7FA8B0));
            // Banks of mist. Puffs cover what is behind them, so their z decides what they veil.
            foreach (var (x, y, z, size) in (ReadOnlySpan<(float, float, float, float)>)[(-9, 1.5f, -16, 20), (8, 1.2f, -18, 22), (0, 1, -24, 26),
                (-14, 0.5f, -6, 14), (14, 0.5f, -4, 14)])
                stage.Puff(x, y, z, size, Rgba.Of(0x9CD0E2, 0.42f));
        })
    {
        Sounds = [(0.9f, "HeapGroan")],
    };

    /// <summary>"Tea?"</summary>
    static ComicPicture Tea => new(
        new()
        {
            SkyAbove = Rgba.Of(0x5482AE), SkyBelow = Rgba.Of(0x34527A), Sunlight = Rgba.Of(0xB0D8EE), ToSun = Vector3.Normalize(new(0.6f, 0.9f, 0.35f)),
            Haze = Rgba.Of(0x5E9CBE, 1), HazeReach = (54, 190), Stage = (new(0, 5, 0), 16),
            Lamps = [new(new(0, 6.2f, 3.4f), 8, Amber, 1.7f), new(new(-0.6f, 8.8f, 5.4f), 6.5f, Amber, 1.15f)],
        },
        new(new(0, 7.8f, 0), 44, 0, 3, 11, 15),
        stage =>
        {
            stage.Put("Comic.Sky.Moon", tint: Rgba.Of(0xB4BEDC));
            stage.Put("Comic.Stars");
            stage.Shine(0, 24, -152, 84, Rgba.Of(0x9FD4E8, 0.13f));
            stage.Put("Comic.Moon", 0, 16, -150, scale: 19);
            stage.Put("Comic.Ground", tint: Rgba.Of(0x5A8A70));
            stage.Put("Comic.Heap", 0, -0.4f, -2);
            var marga = stage.Put("Comic.Marga.Tea", 0, 2.6f, 0, 0, 1.5f, moves: true);
            // She comes up from five units below: at -2.4 until 0.25 seconds, at 2.6 from 0.85 on.
            // OutBack carries her a little too high before she settles. The pop sounds at 0.3,
            // just after she starts.
            stage.Move(seconds => marga.LocalPosition = new(0, 2.6f - 5 * (1 - Ease.OutBack.At(Math.Clamp((seconds - 0.25f) / 0.6f, 0, 1))), 0));
            stage.Put("Comic.Teapot", 3.6f, 5, 2.2f, -20, 0.8f);
            stage.Shine(0, 5.5f, 2.5f, 8, Rgba.Of(0xFF9A3C, 0.35f));
            stage.Put("Piano", -5.4f, 2.6f, 1.2f, 24, 0.75f, roll: 16);
            stage.Put("Thing.Radio", 4.7f, 2.3f, 4.2f, -14, 0.24f, roll: -8);
            stage.Put("Toaster", -3.9f, 2.6f, 4.4f, 26, 0.24f, roll: 9);
            stage.Put("Comic.Heap", 2.5f, -6, 9.5f, 180);
            stage.Put("Comic.Mouse", 3.5f, 6.55f, 2.2f, 190, 0.9f);
            stage.Put("Cartwheel", 5.8f, 3.9f, 1, -20, 0.9f, roll: 12);
            stage.Put("Product.BathDuck", 1.2f, 2.4f, 5.6f, 16, 0.42f, roll: -7);
            // Two columns of steam with seven puffs each. The sine sways them by at most 0.16, and
            // opacity falls from 0.5 to 0.14.
            foreach (var (x, y, z) in (ReadOnlySpan<(float, float, float)>)[(-2.34f, 9.2f, 1.7f), (2.3f, 8.1f, 2.1f)])
                for (var i = 0; i < 7; i++)
                    stage.Puff(x + MathF.Sin(i * 1.1f) * 0.16f, y + i * 0.42f, z, 0.5f + i * 0.16f, Rgba.Of(0xF4F8FF, 0.5f - i * 0.06f));
            foreach (var (x, z, scale, kind) in (ReadOnlySpan<(float, float, float, int)>)[(-13, -24, 2, 0), (-20, -30, 2.5f, 2), (14, -25, 2.1f, 2),
                (21, -32, 2.5f, 0), (-8, -36, 2, 1), (8, -38, 2.1f, 1)])
                stage.Put($"Tree.Pine.{kind}", x, -0.3f, z, x * 7, scale, tint: Rgba.Of(0x7FA8B0));
        })
    {
        // Here the bubble hangs to the left of the mouth and above it.
        Words = () => [new ComicBubble(LocalizationService.Localize("Comic.5"), new(-1.3f, 7.9f, 1), new(-215, -300))],
        Sounds = [(0.3f, "CashGainPop")],
    };

    /// <summary>"DAZIDIRO!"</summary>
    static ComicPicture Light => new(Lit, new(new(0, 6.8f, 0), 48, 0, 4, 12.6f, 20.5f), LampYard)
    {
        // The shout is given 1.25 seconds, the stamp sounds at 1.1 and the voice at 1.3. Being set
        // from Kick, they follow when it changes.
        Words = () => [new Shout(LocalizationService.Localize("Comic.6"), Kick + 0.15f) { Anchor = Anchor.Top, Margin = new(0, 250, 0, 0) }],
        Sounds = [(Kick, "Stamp"), (Kick + 0.2f, "Dazidiro")],
    };

    /// <summary>
    /// Made once, as the lamp's callback sets this or Unlit at each call. Unlit is a copy of it
    /// with some values changed, so it must stay below, and a new haze or stage here reaches both.
    /// </summary>
    static Atmosphere Lit { get; } = new()
    {
        SkyAbove = Rgba.Of(0x34587E), SkyBelow = Rgba.Of(0x2A3C5C), Sunlight = Rgba.Of(0xFFD890), ToSun = Vector3.Normalize(new(0.42f, 1, 0.3f)),
            Pool = (new(0, 2, 0), 17),
        Haze = Rgba.Of(0x3A6E94, 1), HazeReach = (56, 200), Stage = (new(0, 5, 0), 18),
        Lamps = [new(new(1.4f, 9.4f, 2), 20, Amber, 1.4f), new(new(1, 6, 20), 9, Amber, 1.5f)],
    };

    /// <summary>The same place with nothing but the moon.</summary>
    static Atmosphere Unlit { get; } = Lit with { SkyAbove = Rgba.Of(0x2C4C74), SkyBelow = Rgba.Of(0x20304E), Sunlight = Rgba.Of(0x4C7496), Pool = default,
        Lamps = [] };

    /// <summary>
    /// Builds the yard with the lamp's parts in place, then leaves one callback to switch them.
    /// That callback overrides the atmosphere named in the picture, so the yard is dark before the
    /// kick although the picture starts from Lit.
    /// </summary>
    static void LampYard(ComicStage stage)
    {
        stage.Put("Comic.Sky.Moon");
        stage.Put("Comic.Stars");
        stage.Put("Comic.Ground", tint: Rgba.Of(0xD8BC8A));
        stage.Put("Comic.Mountain", -1.5f, -0.5f, -46, 40, 0.76f);
        stage.Put("Comic.Foothills", -1.5f, -0.5f, -46, 40, 0.76f);
        // The callback sets the whole rotation and repeats this half turn as MathF.PI.
        var post = stage.Put("Comic.Lamp.Post", 2.4f, 0, 0, 180, moves: true);
        stage.Put("Comic.Mouse", 2.2f, 12.15f, 0, 180);
        // The callback swaps the model, so the one named here holds only until its first call.
        var marga = stage.Put("Comic.Marga.Kicks", -1.35f, 0, 0.6f, 62, 1.6f, moves: true);
        stage.Put("Comic.Glove.Mug", 1.5f, 1.7f, 19, -6, 0.5f, pitch: 20);
        for (var i = 0; i < 7; i++)
            stage.Puff(1.5f + MathF.Sin(i * 1.1f) * 0.12f, 3.9f + i * 0.34f, 18.4f, 0.5f + i * 0.12f, Rgba.Of(0xF4F8FF, 0.42f - i * 0.05f));
        foreach (var (x, z, scale, kind) in (ReadOnlySpan<(float, float, float, int)>)[(-13, -18, 1.8f, 0), (-20, -26, 2.4f, 2), (14, -17, 2, 2),
            (21, -26, 2.4f, 0), (9, -34, 1.9f, 1)])
            stage.Put($"Tree.Pine.{kind}", x, -0.3f, z, x * 7, scale, tint: Rgba.Of(0x8FB0A8));
        // Whatever has to go on and off with the lamp belongs in this list, the moths below
        // included.
        List<SceneNode> light =
        [
            stage.Put("Comic.Lamp.Bulb", 0.3f, 10.4f, 0),
            stage.Shine(0.3f, 10.2f, 0.6f, 14, Rgba.Of(0xFFA038, 0.34f)),
            stage.Shine(0.3f, 10.2f, 0.9f, 3.4f, Rgba.Of(0xFFC870, 0.34f)),
            stage.Beam(new(0.3f, 10.6f, 0.2f), new(0, -1, 0.2f), 17, Rgba.Of(0xFFB850, 0.3f)),
        ];
        // Moths are never late.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-1.6f, 9.4f), (-0.9f, 11.6f), (1.7f, 9.2f), (-2.6f, 10.7f), (0.9f, 8.3f)])
            light.Add(stage.Puff(x, y, 1.4f, 0.24f, Rgba.Of(0xFFF6D8, 0.95f), 0.3f));
        // With Kick at 1.1 it is dark up to 1.1, lit until 1.17, dark again up to 1.26 and lit
        // from then on. A jump to a late second therefore shows the lamp burning.
        stage.Move(seconds =>
        {
            // It thinks for a moment, as lamps do.
            var isLit = seconds is > Kick and < Kick + 0.07f or > Kick + 0.16f;
            stage.Atmosphere = isLit ? Lit : Unlit;
            // She aims until 1.04 seconds, so her foot is already out when the stamp sounds.
            marga.Model = seconds < Kick - 0.06f ? "Comic.Marga.Aims" : "Comic.Marga.Kicks";
            // Seconds since the kick, held at 0 before it. The post leans 3 degrees throughout;
            // the kick adds a swing of up to 4 that repeats about every 0.29 seconds and has all
            // but died away after one second.
            var shaken = MathF.Max(0, seconds - Kick);
            post.LocalRotation = Quaternion.CreateFromYawPitchRoll(MathF.PI, 0,
                Degrees(3 + (shaken > 0 ? 4 * MathF.Sin(shaken * 22) * MathF.Exp(-shaken * 5) : 0)));
            foreach (var node in light) node.Active = isLit;
        });
    }

    /// <summary>
    /// Takes degrees and returns radians, in spite of its name: 180 gives pi. Don't use it on
    /// angles for Put, which converts them itself.
    /// </summary>
    static float Degrees(float degrees) => degrees * MathF.PI / 180;
}
