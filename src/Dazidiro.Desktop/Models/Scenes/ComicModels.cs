/*
 * Builds the meshes of an illustrated opening story: skies, a fair with its prizes, a junkyard and
 * characters in fixed poses. AddTo registers the scenery and calls Poses for the characters, while
 * helpers such as Disc, Hold and Shining serve several recipes. Shapes are written straight into
 * the MeshBuilder, except in Sky, which fills vertex lists because its faces need two colours.
 * Some lambdas rely on what they captured at registration: the two shared poses, the ready-made
 * actors, and the recipe table itself, which one of them searches when it runs. Fixed seeds make
 * the scattered pieces repeat.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>What only the opening comic shows: its people in their poses, the fair, the two prizes, skies.</summary>
static class ComicModels
{
    public static void AddTo(ModelRecipes all)
    {
        // Steps must go up in height, as Sky joins each to the next. The eight here give seven
        // bands, from below the horizon at -30 to 200.
        all.Add("Comic.Sky.Dusk", mesh => Sky(mesh, [(-30, 0xFFB878), (6, 0xF79A64), (18, 0xD96A66), (32, 0x94497F), (48, 0x56387E), (74, 0x2C2860),
            (110, 0x1C1D4C), (200, 0x15173C)]));
        all.Add("Comic.Sky.Night", mesh => Sky(mesh, [(-30, 0x6C4A86), (6, 0x573F84), (30, 0x33306E), (70, 0x1F2352), (200, 0x161A3F)]));
        all.Add("Comic.Sky.Moon", mesh => Sky(mesh, [(-30, 0x8FC4D6), (4, 0x74AFCB), (24, 0x4582AC), (52, 0x295A8A), (95, 0x1A3B68), (200, 0x122A50)]));
        all.Add("Comic.Stars", Stars);
        all.Add("Comic.Moon", Moon);
        all.Add("Comic.Hill", mesh => mesh.Ball(0, 0, 0, 30, Rgba.Of(0x6B8F72), 28, 0.3f));
        // The corners run counter-clockwise seen from above, so the face points up.
        all.Add("Comic.Ground", mesh => mesh.Quad(new(-300, 0, 300), new(300, 0, 300), new(300, 0, -300), new(-300, 0, -300), Paint.White));
        // One unit high from its origin, so a vertical scale applied to it equals the length of
        // the string.
        all.Add("Comic.String", mesh => mesh.Box(0, 0, 0, 0.09f, 1, 0.09f, Paint.Coal));
        // Loop variables of a foreach are new in each pass, so every lantern's lambda keeps its
        // own colour, without the copy a for loop would need.
        foreach (var (name, colour) in (ReadOnlySpan<(string, uint)>)[("Yellow", 0xFFD98A), ("Red", 0xFF9A78), ("White", 0xFFF0C8), ("Pink", 0xFFA9B8)])
            all.Add($"Comic.Lantern.{name}", mesh => Lantern(mesh, Shining(Rgba.Of(colour))));

        // The fair.
        all.Add("Comic.Booth", Booth);
        all.Add("Comic.Drum", Drum);
        // Apart from the drum, so that the drum can turn while this stands still. Its beams meet
        // at height 2.5, outside the wheels in x (2.25 against 1.9); a drum of radius 2.1 with its
        // axis there clears the ground.
        all.Add("Comic.Drum.Stand", mesh =>
        {
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                foreach (var foot in (ReadOnlySpan<float>)[-1.1f, 1.1f]) mesh.Beam(new(side * 2.25f, 0, foot), new(side * 2.25f, 2.5f, 0), 0.3f, Paint.Wood);
        });
        all.Add("Comic.Tent.Red", mesh => Tent(mesh, Paint.Red));
        all.Add("Comic.Tent.Blue", mesh => Tent(mesh, Paint.Blue));
        all.Add("Comic.Podium", Podium);
        all.Add("Comic.Cheese", Cheese);
        all.Add("Comic.Mouse", Mouse);
        all.Add("Comic.Key", Key);
        all.Add("Comic.Confetti", Confetti);
        all.Add("Comic.Glove.Coin", mesh =>
        {
            ComicProps.Glove(mesh, 0.75f);
            // Looked up when this recipe runs, not when it is registered, so the order of
            // registration is free as long as the name exists by then. The ! only quiets the
            // compiler; it doesn't check the result.
            using (mesh.At(-0.1f, -0.25f, -1.1f, pitch: -14, yaw: 10, scale: 0.52f)) mesh.Add(all.Find("Currency.Cash")!);
        });
        all.Add("Comic.Glove", mesh => ComicProps.Glove(mesh, 0.28f));
        all.Add("Comic.Glove.Mug", mesh =>
        {
            ComicProps.Glove(mesh, 0.9f);
            using (mesh.At(0, 0.05f, -0.8f, 70, scale: 1.5f)) ComicProps.Mug(mesh, Paint.Red);
        });

        // The junkyard.
        all.Add("Comic.Gate", HangingGate);
        all.Add("Comic.Mountain", mesh => JunkModels.Heap(mesh, RecycleType.Any, new(21, 12), 25, 860, 41));
        all.Add("Comic.Foothills", Foothills);
        all.Add("Comic.Heap", mesh => JunkModels.Heap(mesh, RecycleType.Any, new(13, 7), 8.4f, 420, 23));
        all.Add("Comic.Path", Path);
        all.Add("Comic.Lamp.Post", LampPost);
        // Built round its own centre and kept out of LampPost, so it has to be placed at the point
        // where the post's head hangs.
        all.Add("Comic.Lamp.Bulb", mesh => mesh.Ball(0, 0, 0, 0.62f, Shining(Rgba.Of(0xFFF6CF)), 10));
        all.Add("Comic.Teapot", Teapot);
        Poses(all);
    }

    /// <summary>
    /// Hands, hips and feet are given in the actor's own units. A foot standing flat is set at
    /// Actor.Ground + 0.75; on tiptoe it rises to Ground + 1.3, the hips go up by 0.5 and the foot
    /// is tipped by 30. Keep feet relative to Actor.Ground, so they follow if that level changes.
    /// </summary>
    static void Poses(ModelRecipes all)
    {
        all.Add("Comic.Kito.Cranks", mesh => SpeakerModels.KitoActs(Expression.Explaining).Play(mesh, new()
        {
            Lean = 4, Look = -8, Tilt = -8, LeftHand = new(-3.1f, 0.9f, 5.3f), RightHand = new(3.4f, -0.9f, 3.4f),
        }));
        all.Add("Comic.Gloss.Bows", mesh =>
        {
            SpeakerModels.GlossActs(Expression.Happy).Play(mesh, new()
            {
                Bend = 36, Nod = -6, Tilt = 4, Hips = new(0, 0, -1), LeftHand = new(-6.4f, 0.6f, -1.2f), RightHand = new(0.9f, -1.2f, 3.9f),
                LeftFoot = new(new(-1, Actor.Ground + 0.75f, 1.6f), -8), RightFoot = new(new(1.5f, Actor.Ground + 0.75f, -2.4f), 14),
            });
            // The outer frame maps the actor's units to the model's: height y becomes (y - Ground)
            // * Scale, so Ground lands at 0. The hat is then placed inside it, just beyond the
            // left hand at -6.4, and has to be moved along with that hand.
            using (mesh.At(0, -Actor.Ground * Actor.Scale, 0, scale: Actor.Scale)) using (mesh.At(-7.5f, -1.1f, -1, yaw: -30, pitch: 24, roll: 24))
                ComicProps.GlossHat(mesh);
        });
        // Cheek to cheek with his prize.
        all.Add("Comic.Gloss.Hugs", mesh =>
        {
            SpeakerModels.GlossActs(Expression.Happy).Play(mesh, new() { Lean = 8, Tilt = 10, LeftHand = new(-5.6f, 4, 1.6f),
                RightHand = new(-2.4f, 1.6f, 4.4f) });
        });
        // Polite people, each in his own way.
        Clap(all, "Ottilie", ManagerModels.Actor(9), 0.9f, 6, 5);
        Clap(all, "Baptiste", ManagerModels.Actor(0), 1.8f, -5, -4);
        Clap(all, "Nkechi", ManagerModels.Actor(8), 0.75f, 8, 3);
        Clap(all, "Ulrik", ManagerModels.Actor(13), 2.1f, -7, 0);
        Clap(all, "Zofka", ManagerModels.Actor(15), 0.8f, 4, -5);
        Clap(all, "Pim", ManagerModels.Actor(1), 1.2f, -6, 6);
        Clap(all, "Lautaro", ManagerModels.Actor(11), 1.4f, 5, 2);

        Clap(all, "Agnesa", ManagerModels.Actor(2), 1, 5, -3);
        Clap(all, "Gunvor", ManagerModels.Actor(3), 1.5f, -4, 4);
        Clap(all, "Tadeo", ManagerModels.Actor(6), 0.8f, 7, 2);
        Clap(all, "Rafiq", ManagerModels.Actor(12), 1.9f, 0, -4);
        Clap(all, "Halina", ManagerModels.Actor(14), 1.1f, -6, 3);
        Clap(all, "Kaveh", ManagerModels.Actor(17), 0.9f, 5, -2);
        Clap(all, "Wren", ManagerModels.Actor(18), 1.6f, -3, 5);
        Clap(all, "Leocadia", ManagerModels.Actor(19), 1.2f, 6, -5);

        // On her toes, both hands on the counter.
        all.Add("Comic.Peeks.Zofka", mesh => ManagerModels.Actor(15).Play(mesh,
            new() { Hips = new(0, 0.5f, 0.3f), Nod = -8, LeftHand = new(-2.6f, 3, 4.6f), RightHand = new(2.6f, 3, 4.6f),
            LeftFoot = new(new(-1.3f, Actor.Ground + 1.3f, -0.4f), 0, 30), RightFoot = new(new(1.3f, Actor.Ground + 1.3f, -0.4f), 0, 30) }));

        // One pose feeds both the actor and the two mugs, so the mugs follow when a hand is moved
        // here.
        var tea = new Pose { Lean = -4, Tilt = 5, LeftHand = new(-5.2f, 3.4f, 2.8f), RightHand = new(5, 1.6f, 3.4f) };
        all.Add("Comic.Marga.Tea", mesh =>
        {
            SpeakerModels.MargaActs(Expression.Default).Play(mesh, tea);
            Hold(mesh, tea.LeftHand, Paint.Blue);
            Hold(mesh, tea.RightHand, Paint.Red);
        });
        // Shared by the two kicking pictures. The raised foot has a plain height of -2.6 instead
        // of one relative to Actor.Ground, since it is in the air.
        var kick = new Pose
        {
            Bend = -16, Nod = 8, Tilt = 0, Hips = new(0, 0.2f, 0), LeftHand = new(-3.4f, 1.2f, 4.6f), RightHand = new(4.6f, 1, -3),
            LeftFoot = new(new(-1.2f, Actor.Ground + 0.75f, -0.6f), -10), RightFoot = new(new(1.2f, -2.6f, 4.9f), 0, -62),
        };
        all.Add("Comic.Marga.Aims", mesh =>
        {
            // with copies the pose and changes only the members named, so kick itself is
            // untouched. The left hand isn't among them, which is why the mug below can use
            // kick.LeftHand; tilt, hips and standing foot carry over too.
            SpeakerModels.MargaActs(Expression.CountSmirk).Play(mesh, kick with { Bend = 4, Nod = -14, RightHand = new(4.4f, -1.6f, 1),
                RightFoot = new(new(1.5f, Actor.Ground + 1.1f, -2.2f), 8, 28) });
            Hold(mesh, kick.LeftHand, Paint.Blue);
        });
        all.Add("Comic.Marga.Kicks", mesh =>
        {
            SpeakerModels.MargaActs(Expression.Happy).Play(mesh, kick);
            // The mug ends up at about (-3.4, 0.5, 5.7) in the actor's units, and the drop hangs
            // some 4 units above it. Moving the left hand moves the mug but not the drop.
            Hold(mesh, kick.LeftHand, Paint.Blue);
            // One drop has left the mug and will find its way back.
            using (mesh.At(0, -Actor.Ground * Actor.Scale, 0, scale: Actor.Scale)) mesh.Ball(-3.1f, 4.6f, 6, 0.34f, Rgba.Of(0xB36A3C), 7);
        });
    }

    /// <summary>
    /// Takes a hand's position as written in the pose and puts a mug a little below and in front of
    /// it, in the same scaled frame as the hat.
    /// </summary>
    static void Hold(MeshBuilder mesh, Vector3 hand, Rgba colour)
    {
        // The yaws 200 and -20 are mirror images across the body's middle, so the handles point to
        // opposite sides. A hand at exactly x 0 counts as a right one.
        using (mesh.At(0, -Actor.Ground * Actor.Scale, 0, scale: Actor.Scale)) using (mesh.At(hand.X, hand.Y - 0.7f, hand.Z + 1.1f, hand.X < 0 ? 200 : -20))
            ComicProps.Mug(mesh, colour);
    }

    /// <summary>
    /// The actor is made by the caller at registration and kept by the lambda, unlike the speakers,
    /// which are made when their recipe runs. apart is half the gap between the hands: 0.75 is
    /// close to the clap, 2.1 wide open. With twist and lean it sets each figure at a different
    /// moment of the same movement.
    /// </summary>
    static void Clap(ModelRecipes all, string name, Actor actor, float apart, float twist, float lean) =>
        all.Add($"Comic.Claps.{name}", mesh => actor.Play(mesh, new() { Twist = twist, Lean = lean, LeftHand = new(-apart, 0.9f, 4.2f),
            RightHand = new(apart, 1.1f, 4.2f) }));

    /// <summary>A colour that needs no light.</summary>
    static Rgba Shining(Rgba colour) => colour with { A = 0.02f };

    /// <summary>A wall of sky behind everything, its colours by height; haze never reaches it.</summary>
    static void Sky(MeshBuilder mesh, ReadOnlySpan<(float Height, uint Colour)> steps)
    {
        // At z -170 the wall stands 5 behind the stars, which lie at -165. Moving it forward past
        // them would hide them.
        const float half = 420, behind = -170;
        List<Vector3> places = [];
        List<uint> colours = [];
        // Each pair of neighbouring steps makes one band, so n steps give n - 1 bands and six
        // vertices for each. With fewer than two steps the loop doesn't run and an empty mesh is
        // added.
        for (var i = 0; i + 1 < steps.Length; i++)
        {
            uint low = Packed(steps[i].Colour), high = Packed(steps[i + 1].Colour);
            Vector3 a = new(-half, steps[i].Height, behind), b = new(half, steps[i].Height, behind), c = new(half, steps[i + 1].Height, behind),
                d = new(-half, steps[i + 1].Height, behind);
            // Two triangles, a-b-c and a-c-d. The colours below follow the same order: a and b lie
            // on the lower edge, c and d on the upper, and the shading between them makes the
            // gradient. Change both lists together.
            places.AddRange([a, b, c, a, c, d]);
            colours.AddRange([low, low, high, low, high, high]);
        }
        // One normal for each place keeps the three arrays equally long; they point at the viewer,
        // along +z.
        mesh.Add(new([.. places], [.. places.Select(_ => Vector3.UnitZ)], [.. colours]));

        static uint Packed(uint colour) => Rgba.Of(colour, 0).Packed;
    }

    static void Stars(MeshBuilder mesh)
    {
        var random = new Random(5);
        for (var i = 0; i < 160; i++)
        {
            // Multiplying two random numbers favours small results, so few stars come near the
            // largest size of 0.54. They cover x from -120 to 120 and heights from 34 to 144.
            var (x, y, size) = (random.NextSingle() * 240 - 120, 34 + random.NextSingle() * 110, 0.12f + random.NextSingle() * random.NextSingle() * 0.42f);
            // The roll sets the squares on their corners, which makes them twinkle shapes instead
            // of boxes.
            using (mesh.At(x, y, -165, roll: 45))
                mesh.Quad(new(-size, -size, 0), new(size, -size, 0), new(size, size, 0), new(-size, size, 0), Rgba.Of(0xDCE6FF, 0));
        }
    }

    static void Moon(MeshBuilder mesh)
    {
        // Radius 1 about the origin, so a scale sets the size directly. The spots lie 0.01 in
        // front and must keep their distance from the middle plus their radius below 1, or they
        // would stick out over the edge.
        Disc(mesh, Vector3.Zero, 1, Rgba.Of(0xF6F7E4, 0));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-0.35f, 0.3f, 0.2f), (0.28f, 0.05f, 0.28f), (-0.2f, -0.4f, 0.17f),
            (0.42f, 0.55f, 0.12f), (0.3f, -0.55f, 0.1f), (-0.62f, -0.08f, 0.1f)])
            Disc(mesh, new(x, y, 0.01f), size, Rgba.Of(0xE2E7D6, 0));
    }

    /// <summary>
    /// A fan of 48 triangles in the plane of z, facing +z. The last one uses the angle of a full
    /// turn and so closes on the first.
    /// </summary>
    static void Disc(MeshBuilder mesh, Vector3 at, float radius, Rgba colour)
    {
        const int sides = 48;
        for (var i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
            var (nextSin, nextCos) = MathF.SinCos((i + 1) * MathF.Tau / sides);
            mesh.Triangle(at, at + new Vector3(cos, sin, 0) * radius, at + new Vector3(nextCos, nextSin, 0) * radius, colour);
        }
    }

    /// <summary>Of paper, hanging from its origin.</summary>
    static void Lantern(MeshBuilder mesh, Rgba colour)
    {
        mesh.Column(0, -0.32f, 0, 0.26f, 0.2f, 0.16f, Paint.Coal, 8);
        // Brightest where the candle is.
        using (mesh.At(0, -1.35f, 0))
        {
            // Green and blue are dimmed by the square, so darker parts also turn redder. With 0.8,
            // red keeps 80 percent and the others 64; alpha is passed on unchanged, so the paper
            // still shines.
            Rgba Lit(float by) => new(colour.R * by, colour.G * by * by, colour.B * by * by, colour.A);
            // The outline is cut into strips because each call takes one colour. Every strip
            // begins at the point where the one before it ended; move such a point in both or the
            // paper splits.
            mesh.Turned([new(0, 0), new(0.34f, 0), new(0.55f, 0.16f)], Lit(0.9f), 16);
            mesh.Turned([new(0.55f, 0.16f), new(0.66f, 0.36f), new(0.7f, 0.55f)], colour, 16);
            mesh.Turned([new(0.7f, 0.55f), new(0.66f, 0.74f)], Lit(0.95f), 16);
            mesh.Turned([new(0.66f, 0.74f), new(0.55f, 0.93f)], Lit(0.88f), 16);
            mesh.Turned([new(0.55f, 0.93f), new(0.3f, 1.08f), new(0, 1.08f)], Lit(0.8f), 16);
        }
        mesh.Column(0, -1.45f, 0, 0.2f, 0.26f, 0.12f, Paint.Coal, 8);
    }

    static void Booth(MeshBuilder mesh)
    {
        // Counter with its striped skirt.
        mesh.Box(0, 0, 1.2f, 10.4f, 2.5f, 1.9f, Paint.Cream, 0.1f);
        // Only the even places get a red panel, seven of the thirteen. It stands 0.05 in front of
        // the cream counter, which shows between them as the other stripe.
        for (var i = 0; i < 13; i++) if (i % 2 == 0) mesh.Box(-4.8f + i * 0.8f, 0, 1.25f, 0.8f, 2.5f, 1.9f, Paint.Red, 0.05f);
        mesh.Box(0, 2.5f, 1.2f, 11.2f, 0.32f, 2.7f, Paint.Plank, 0.1f);
        // The front posts are shorter because the canopy falls from 11.4 at the back to 9.2 at the
        // front. At z 2 its underside is about 9.74 and at z -3 about 11.17, just above the posts.
        foreach (var x in (ReadOnlySpan<float>)[-5, 5])
            foreach (var z in (ReadOnlySpan<float>)[-3, 2]) mesh.Box(x, 0, z, 0.42f, z > 0 ? 9.6f : 11, 0.42f, Paint.Wood, 0.06f);
        // The back wall, with the prizes: a cheese in a frame, a key on its nail.
        mesh.Box(0, 0, -3.3f, 10.4f, 10.4f, 0.3f, Rgba.Of(0x8E4B5A), 0);
        for (var i = 0; i < 6; i++) mesh.Box(-4.6f + i * 1.85f, 0, -3.2f, 0.14f, 10.2f, 0.3f, Rgba.Of(0x7A3F4E));
        // Canopy: strips that fall to the front, round at their ends.
        for (var i = 0; i < 11; i++)
        {
            var (x, colour) = (-5.75f + i * 1.15f, i % 2 == 0 ? Paint.Red : Paint.Cream);
            // Eleven strips placed 1.15 apart and as wide as that meet edge to edge. The flap
            // below uses the same x and colour, a shade darker, so each stripe seems to fold over
            // the edge.
            mesh.Profile(x, 1.15f, [new(-3.8f, 11.4f), new(3.9f, 9.2f), new(3.9f, 9.45f), new(-3.8f, 11.7f)], colour);
            using (mesh.At(x, 9.4f, 3.86f))
                mesh.Plate([new(-0.57f, 0), new(-0.57f, -0.85f), new(-0.3f, -1.25f), new(0.3f, -1.25f), new(0.57f, -0.85f), new(0.57f, 0)], 0.12f,
                    colour.Shade(0.94f));
        }
    }

    /// <summary>It turns about x: two wheels, slats between them and tickets that tumble inside.</summary>
    static void Drum(MeshBuilder mesh)
    {
        // The axis runs through the origin, so turning the model about x spins it in place. The
        // crank further down belongs to this mesh and goes round with it.
        const float radius = 2.1f, half = 1.9f;
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            using (mesh.At(side * half, 0, 0, roll: 90))
            {
                mesh.Ring(0, 0, 0, radius, 0.2f, Paint.Brass, 16, 6);
                mesh.Column(0, -0.2f, 0, 0.4f, 0.4f, 0.4f, Paint.Brass, 10);
                // Every bar crosses the whole wheel, so four of them, 45 degrees apart, look like
                // eight spokes.
                for (var i = 0; i < 4; i++) mesh.Box(0, -0.1f, 0, 0.22f, 0.2f, radius * 2, Paint.Brass.Shade(0.9f), 0, i * 45);
            }
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            // Every fourth slat is a thick wooden one, four in all, and the twelve between are
            // thin brass, so that the tickets can be seen.
            mesh.Beam(new(-half, sin * radius, cos * radius), new(half, sin * radius, cos * radius), i % 4 == 0 ? 0.22f : 0.09f,
                i % 4 == 0 ? Paint.Wood : Paint.Brass);
        }
        var random = new Random(3);
        Rgba[] paper = [Rgba.Of(0xFF9DB8), Rgba.Of(0xFF7FA2), Rgba.Of(0xFFC2D0), Rgba.Of(0xFFF3E0)];
        for (var i = 0; i < 90; i++)
        {
            // The square root spreads the tickets evenly over the round section; without it they
            // would crowd at the axis. Below, the heap is flattened to 0.75 and lowered by 0.45,
            // so the lowest centre is at -0.45 - 1.31 = -1.76, inside the radius of 2.1.
            var (angle, out_) = (random.NextSingle() * MathF.Tau, MathF.Sqrt(random.NextSingle()) * 1.75f);
            using (mesh.At(random.NextSingle() * 3.2f - 1.6f, MathF.Sin(angle) * out_ * 0.75f - 0.45f, MathF.Cos(angle) * out_, random.Next(360),
                random.Next(360)))
                mesh.Box(0, 0, 0, 0.75f, 0.05f, 0.38f, paper[i % 4]);
        }
        mesh.Beam(new(half, 0, 0), new(half + 0.9f, 0, 0), 0.26f, Paint.Iron, 6);
        mesh.Beam(new(half + 0.9f, 0, 0), new(half + 0.9f, 1.25f, 0.5f), 0.26f, Paint.Iron, 6);
        mesh.Beam(new(half + 0.8f, 1.25f, 0.5f), new(half + 1.7f, 1.25f, 0.5f), 0.42f, Paint.Red, 8);
    }

    static void Tent(MeshBuilder mesh, Rgba colour)
    {
        // Must be even, or two panels of the same colour would meet where the circle closes.
        const int sides = 14;
        for (var i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
            var (nextSin, nextCos) = MathF.SinCos((i + 1) * MathF.Tau / sides);
            var paint = i % 2 == 0 ? colour : Paint.Cream;
            Vector3 At(float sine, float cosine, float radius, float y) => new(cosine * radius, y, sine * radius);
            // The next corner is named before the current one, which turns the faces outward. The
            // roof starts at 4.8, below the wall's top at 5, and reaches further out, so its eave
            // hides the gap between them.
            mesh.Quad(At(nextSin, nextCos, 5.4f, 0), At(sin, cos, 5.4f, 0), At(sin, cos, 5.4f, 5), At(nextSin, nextCos, 5.4f, 5), paint);
            mesh.Triangle(At(nextSin, nextCos, 6.2f, 4.8f), At(sin, cos, 6.2f, 4.8f), new(0, 10.5f, 0), paint);
        }
        mesh.Flag(0, 10.2f, 0, 2.4f, Paint.Yellow);
    }

    static void Podium(MeshBuilder mesh)
    {
        // The base goes down to -5, so the podium can stand up to 5 above the ground around it
        // without a gap showing. Its top at 1.5 carries the planks, and the floor to stand on is
        // at 1.66.
        mesh.Box(0, -5, 0, 15, 6.5f, 8, Paint.Wood.Shade(0.85f), 0.1f);
        for (var i = 0; i < 10; i++) mesh.Box(-6.75f + i * 1.5f, 1.5f, 0, 1.44f, 0.16f, 8.3f, i % 2 == 0 ? Paint.Plank : Paint.Plank.Shade(0.94f), 0.04f);
        for (var i = 0; i < 10; i++)
            mesh.Triangle(new(-7.5f + i * 1.5f, 1.45f, 4.05f), new(-6.75f + i * 1.5f, 0.3f, 4.1f), new(-6 + i * 1.5f, 1.45f, 4.05f),
                i % 3 == 0 ? Paint.Red : i % 3 == 1 ? Paint.Cream : Paint.Blue);
        // Curtains in folds, drawn aside.
        for (var i = 0; i < 17; i++)
        {
            var x = -8 + i;
            // Every second column stands 0.35 further back and is darker; overlapping like this,
            // the row reads as folds of one cloth. The columns end at 16.5, behind the flaps hung
            // from 16.8 below.
            mesh.Column(x, 1.5f, -3.6f - i % 2 * 0.35f, 0.75f, 0.7f, 15, Rgba.Of(i % 2 == 0 ? 0x9C2F48u : 0x7F2440u), 8);
        }
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 8.4f, -5, -3, 0.8f, 22.5f, 0.8f, Paint.Gold, 0.1f);
            for (var i = 0; i < 4; i++)
                mesh.Column(side * (7.9f - i * 0.75f), 1.5f, -2.6f - i * 0.15f, 0.62f - i * 0.04f, 0.55f, 15, Rgba.Of(i % 2 == 0 ? 0xD0455Au : 0xB93850u), 8);
            mesh.Ring(side * 6.9f, 6.5f, -2.7f, 1.75f, 0.16f, Paint.Gold, 12, 5);
        }
        for (var i = 0; i < 8; i++)
        {
            var x = -7 + i * 2f;
            using (mesh.At(x, 16.8f, -1.9f))
                mesh.Plate([new(-1, 0), new(-0.95f, -1.2f), new(-0.5f, -2), new(0.5f, -2), new(0.95f, -1.2f), new(1, 0)], 0.4f,
                    i % 2 == 0 ? Rgba.Of(0xD0455A) : Rgba.Of(0xC13D54), 0.1f);
        }
        mesh.Box(0, 16.7f, -2, 17.6f, 0.9f, 1, Paint.Gold, 0.15f);
    }

    /// <summary>A wheel of cheese that stands on its rim, 6.4 high, with a slice gone and a rosette.</summary>
    static void Cheese(MeshBuilder mesh)
    {
        const float radius = 3.2f, half = 1.05f;
        Rgba rind = Rgba.Of(0xF0A53C), flesh = Rgba.Of(0xFFDA73), hole = Rgba.Of(0xE0A93F);
        // A segment is 360 / 28, about 12.9 degrees. With the 0.25 radians added in Rim, the gap
        // runs from about 14 to 66 degrees.
        const int sides = 28, missing = 4; // of them, at the upper right
        using (mesh.At(0, radius, 0))
        {
            // A point on the edge in segment i, at depth z. at pulls it towards the middle: 0.93
            // marks where the flesh ends and the rim of rind begins on the front.
            Vector3 Rim(int i, float z, float at = 1)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides + 0.25f);
                return new(cos * radius * at, sin * radius * at, z);
            }
            // Starts after the missing segments and ends at Rim(28), the same place as Rim(0).
            // That is why the two cut faces below use Rim(missing) and Rim(0).
            for (var i = missing; i < sides; i++)
            {
                mesh.Quad(Rim(i, half), Rim(i, -half), Rim(i + 1, -half), Rim(i + 1, half), rind);
                mesh.Triangle(new(0, 0, half), Rim(i, half, 0.93f), Rim(i + 1, half, 0.93f), flesh);
                mesh.Quad(Rim(i, half, 0.93f), Rim(i, half), Rim(i + 1, half), Rim(i + 1, half, 0.93f), rind.Shade(1.08f));
                mesh.Triangle(new(0, 0, -half), Rim(i + 1, -half), Rim(i, -half), flesh);
            }
            mesh.Quad(new(0, 0, half), new(0, 0, -half), Rim(missing, -half), Rim(missing, half), flesh.Shade(0.9f));
            mesh.Quad(new(0, 0, half), Rim(0, half), Rim(0, -half), new(0, 0, -half), flesh.Shade(1.1f));
            // Flat discs laid on the front, not real holes, so they have to keep out of the
            // missing slice. The two discs of a hole lie 0.02 and 0.04 in front, which keeps the
            // pale one on top, and the shift between them leaves a dark edge like a shadow.
            foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-1.5f, 1.5f, 0.5f), (-0.3f, 0.9f, 0.3f), (-2.1f, -0.2f, 0.36f),
                (0.3f, 2.3f, 0.34f), (1.9f, -1.2f, 0.46f), (-1.2f, -2.1f, 0.32f), (2.3f, -0.2f, 0.22f), (0.9f, -2.2f, 0.28f)])
            {
                Disc(mesh, new(x, y, half + 0.02f), size, hole.Shade(0.82f));
                Disc(mesh, new(x + size * 0.1f, y - size * 0.14f, half + 0.04f), size * 0.82f, hole);
            }
            // The rosette.
            using (mesh.At(-0.2f, -0.7f, half + 0.05f))
            {
                foreach (var side in (ReadOnlySpan<float>)[-1, 1]) using (mesh.At(0, 0, 0, roll: side * 14))
                    mesh.Plate([new(-0.34f, 0), new(-0.34f, -2), new(0, -1.7f), new(0.34f, -2), new(0.34f, 0)], 0.1f, Paint.Blue.Shade(0.85f));
                for (var i = 0; i < 12; i++) using (mesh.At(0, 0, 0.1f, roll: i * 30))
                    mesh.Plate([new(-0.3f, 0.4f), new(0.3f, 0.4f), new(0.26f, 1.12f), new(-0.26f, 1.12f)], 0.12f,
                        i % 2 == 0 ? Paint.Blue : Paint.Blue.Shade(1.2f));
                using (mesh.At(0, 0, 0.2f, pitch: 90)) mesh.Column(0, 0, 0, 0.78f, 0.74f, 0.14f, Paint.White, 16);
                // A tall bar with a short slanting one at its upper left reads as a 1. Both reach
                // from 0.32 to 0.4, past the white disc, which ends at 0.34.
                mesh.Box(0.04f, -0.46f, 0.36f, 0.24f, 0.92f, 0.08f, Paint.Blue);
                using (mesh.At(-0.1f, 0.3f, 0.36f, roll: -40)) mesh.Box(0, -0.12f, 0, 0.2f, 0.36f, 0.08f, Paint.Blue);
            }
        }
    }

    static void Mouse(MeshBuilder mesh)
    {
        var fur = Rgba.Of(0x9AA0AE);
        // It looks along +x: head and nose lie on that side, the tail on the other.
        mesh.Ball(0, 0.35f, 0, 0.42f, fur, 8, 0.85f);
        mesh.Ball(0.42f, 0.5f, 0, 0.27f, fur.Shade(1.08f), 8);
        foreach (var z in (ReadOnlySpan<float>)[-0.18f, 0.18f]) mesh.Ball(0.36f, 0.78f, z, 0.16f, Paint.Pink, 6);
        mesh.Ball(0.68f, 0.46f, 0, 0.07f, Paint.Pink, 5);
        mesh.Pipe([new(-0.38f, 0.3f, 0), new(-0.8f, 0.2f, 0.1f), new(-1.1f, 0.5f, 0.1f)], 0.07f, Paint.Pink, 4);
    }

    /// <summary>Lies flat, its bow towards +Z, with the number of the prize on a tag.</summary>
    static void Key(MeshBuilder mesh)
    {
        Rgba rust = Rgba.Of(0xB8683C), old = Rgba.Of(0x8C5236), bright = Rgba.Of(0xD98B52);
        mesh.Ring(0, 0.3f, 2.35f, 0.95f, 0.27f, rust, 16, 7);
        foreach (var x in (ReadOnlySpan<float>)[-1.15f, 1.15f]) mesh.Ring(x, 0.3f, 2.75f, 0.45f, 0.2f, old, 10, 6);
        // The shaft starts at 1.5, inside the ring, whose lower edge is at 1.4, so the two are
        // joined.
        mesh.Beam(new(0, 0.3f, 1.5f), new(0, 0.3f, -3.1f), 0.5f, rust, 8);
        foreach (var (z, size) in (ReadOnlySpan<(float, float)>)[(1.35f, 0.85f), (0.95f, 0.72f), (-3.1f, 0.62f)])
            mesh.Beam(new(0, 0.3f, z), new(0, 0.3f, z + 0.24f), size, bright, 10);
        mesh.Box(0.85f, 0.14f, -2.45f, 1.3f, 0.32f, 0.5f, rust, 0.05f);
        mesh.Box(0.7f, 0.14f, -1.75f, 1, 0.32f, 0.42f, old, 0.05f);
        mesh.Box(1.3f, 0.14f, -2.15f, 0.34f, 0.32f, 0.9f, bright, 0.05f);
        // Specks of rust along the shaft from z 1 to -2.6. They alternate between x -0.1 and 0.1,
        // and their sizes go round through 0.09, 0.13 and 0.17.
        for (var i = 0; i < 7; i++) mesh.Ball(i % 2 * 0.2f - 0.1f, 0.5f, 1 - i * 0.6f, 0.09f + i % 3 * 0.04f, i % 2 == 0 ? old : bright, 5);
        // Tag on a string.
        mesh.Pipe([new(0.5f, 0.5f, 3.1f), new(1.7f, 0.8f, 3), new(2.5f, 0.6f, 2.2f)], 0.09f, Paint.Cream, 4);
        using (mesh.At(2.9f, 0.45f, 1.1f, yaw: 12, roll: -6))
        {
            // The digit is laid out for a view from above with -z at the top, since the key lies
            // flat. Its bars begin at 0.1, just inside the tag, and stand 0.04 above it.
            mesh.Slab([new(0.85f, -0.7f), new(0.85f, 1.1f), new(-0.85f, 1.1f), new(-0.85f, -0.7f), new(-0.4f, -1.15f), new(0.4f, -1.15f)], 0, 0.12f,
                Paint.Cream);
            // A 2, for whoever holds the key.
            foreach (var (x, z, width, depth) in (ReadOnlySpan<(float, float, float, float)>)[(0, -0.5f, 0.85f, 0.2f), (0.32f, -0.2f, 0.21f, 0.6f),
                (0, 0.15f, 0.85f, 0.2f), (-0.32f, 0.45f, 0.21f, 0.6f), (0, 0.78f, 0.85f, 0.2f)])
                mesh.Box(x, 0.1f, z, width, 0.06f, depth, Paint.Red);
        }
    }

    static void Confetti(MeshBuilder mesh)
    {
        var random = new Random(9);
        Rgba[] colours = [Paint.Red, Paint.Yellow, Paint.Blue, Paint.Pink, Paint.Green, Paint.White];
        // The pieces float in a layer between z 14 and 17, well in front of the origin. Random
        // calls are made in the order of the arguments, so reordering them scatters everything
        // anew.
        for (var i = 0; i < 90; i++)
            using (mesh.At(random.NextSingle() * 14 - 7, 1 + random.NextSingle() * 15, 14 + random.NextSingle() * 3, random.Next(360), random.Next(360),
                random.Next(360)))
            {
                var colour = colours[i % 6] with { A = 0.45f }; // it glitters
                mesh.Quad(new(-0.13f, -0.085f, 0), new(0.13f, -0.085f, 0), new(0.13f, 0.085f, 0), new(-0.13f, 0.085f, 0), colour);
                // The same piece with its corners in reverse order, so that it has a face on both
                // sides and can be seen however it is turned.
                mesh.Quad(new(-0.13f, 0.085f, 0), new(0.13f, 0.085f, 0), new(0.13f, -0.085f, 0), new(-0.13f, -0.085f, 0), colour);
            }
    }

    /// <summary>One wing hangs by its upper hinge, the other is long gone; the board over them has lost a nail.</summary>
    static void HangingGate(MeshBuilder mesh)
    {
        Rgba wood = Rgba.Of(0xA9805C), grey = Rgba.Of(0x8D7862);
        foreach (var x in (ReadOnlySpan<float>)[-5.4f, 5.4f])
            using (mesh.At(x, -0.3f, 0, roll: x < 0 ? 2 : -3))
            {
                mesh.Box(0, 0, 0, 1.5f, 9.2f, 1.5f, grey, 0.15f);
                mesh.Box(0, 9.2f, 0, 2, 0.5f, 2, Rgba.Of(0xC9C6BC), 0.12f);
                mesh.Ball(0, 10.1f, 0, 0.62f, Rgba.Of(0xC9C6BC), 8);
            }
        foreach (var y in (ReadOnlySpan<float>)[2, 6.3f]) mesh.Box(-4.5f, y, 0.5f, 0.7f, 0.3f, 0.3f, Paint.Rust);
        // The origin is the upper hinge and the wing is built to the right of it and downwards, so
        // yaw and roll make it hang from that one point.
        using (mesh.At(-4.45f, 6.5f, 0.5f, yaw: -16, roll: -17))
        {
            foreach (var y in (ReadOnlySpan<float>)[-0.5f, -4.6f]) mesh.Box(2.3f, y, 0, 4.7f, 0.6f, 0.3f, wood, 0.05f);
            using (mesh.At(2.3f, -2.3f, 0.05f, roll: 41)) mesh.Box(0, -2.6f, 0, 0.5f, 5.3f, 0.24f, wood.Shade(0.9f));
            // The board at place 3 is left out, which makes the wing look broken; the others
            // differ in height and length by turns.
            for (var i = 0; i < 5; i++) if (i != 3)
                mesh.Box(0.35f + i * 0.98f, -5.6f + i % 2 * 0.2f, 0.2f, 0.66f, 6.2f - i % 2 * 0.3f, 0.24f, i % 2 == 0 ? wood : wood.Shade(0.92f), 0.05f);
        }
        // The board reaches from its origin to x -9.2, so the roll swings it about the right end,
        // and the far end goes about 2.1 out of level. The painted marks share the frame and tilt
        // with it.
        using (mesh.At(5, 7.7f, 0.95f, roll: 13))
        {
            mesh.Box(-4.5f, -0.1f, 0, 9.4f, 1.9f, 0.35f, wood.Shade(1.06f), 0.1f);
            // What is left of a name: a trophy cup and a 2 after it.
            Rgba paint = Rgba.Of(0xF2E3C0);
            foreach (var (x, y, width, height) in (ReadOnlySpan<(float, float, float, float)>)
                [(-5.9f, 0.75f, 1.1f, 0.7f), (-5.9f, 0.45f, 0.3f, 0.4f), (-5.9f, 0.25f, 0.9f, 0.2f), (-3.9f, 1.25f, 1, 0.2f), (-3.5f, 0.85f, 0.22f, 0.5f),
                    (-3.9f, 0.75f, 1, 0.2f), (-4.3f, 0.35f, 0.22f, 0.5f), (-3.9f, 0.25f, 1, 0.2f)])
                mesh.Box(x, y, 0.2f, width, height, 0.08f, paint);
        }
    }

    /// <summary>What lies round the mountain, so that it doesn't stand there like a cone.</summary>
    static void Foothills(MeshBuilder mesh)
    {
        // Three heaps that overlap, one in the middle and one on each side, a little nearer to the
        // viewer. The last argument differs for each.
        JunkModels.Heap(mesh, RecycleType.Any, new(14, 9), 13, 300, 12);
        using (mesh.At(-15, 0, 3)) JunkModels.Heap(mesh, RecycleType.Any, new(11, 8), 11, 240, 7);
        using (mesh.At(14, 0, 2)) JunkModels.Heap(mesh, RecycleType.Any, new(12, 8), 14, 280, 19);
    }

    static void Path(MeshBuilder mesh)
    {
        // Winds from the viewer through the gate.
        Vector3 before = default;
        for (var i = 0; i <= 22; i++)
        {
            var z = 34 - i * 2.4f;
            var (x, half) = (MathF.Sin(z * 0.085f) * 2.2f, 2.9f - i * 0.02f);
            // Not a real point: Y carries half the width of the path, so that the next pass can
            // rebuild both edges of this cross-section from before. The first pass only stores it,
            // and 23 sections give 22 quads.
            var here = new Vector3(x, half, z);
            if (i > 0)
                mesh.Quad(new(before.X - before.Y, 0.03f, before.Z), new(before.X + before.Y, 0.03f, before.Z), new(x + half, 0.03f, z),
                    new(x - half, 0.03f, z), Rgba.Of(0xC9B189));
            before = here;
        }
        // Two ruts that follow the same sine curve as the path, moved sideways, so a change to the
        // curve must be made in both places. They lie 0.02 above the path and stop at z -14,
        // before it ends at -18.8.
        foreach (var side in (ReadOnlySpan<float>)[-0.75f, 0.7f])
            for (var i = 0; i < 20; i++)
            {
                float z = 34 - i * 2.4f, next = z - 2.4f;
                float x = MathF.Sin(z * 0.085f) * 2.2f + side, to = MathF.Sin(next * 0.085f) * 2.2f + side;
                mesh.Quad(new(x - 0.3f, 0.05f, z), new(x + 0.3f, 0.05f, z), new(to + 0.3f, 0.05f, next), new(to - 0.3f, 0.05f, next), Rgba.Of(0xA88F6C));
            }
    }

    /// <summary>It leans, and its head hangs at (2.1, 10.4, 0).</summary>
    static void LampPost(MeshBuilder mesh)
    {
        var iron = Rgba.Of(0x4E6B78);
        mesh.Column(0, -0.2f, 0, 0.95f, 0.7f, 1.5f, iron, 8, 0.1f);
        mesh.Column(0, 1.2f, 0, 0.5f, 0.42f, 0.4f, iron.Shade(1.15f), 8);
        mesh.Column(0, 1.4f, 0, 0.3f, 0.24f, 9.6f, iron, 8);
        // Starts at 10.9, inside the post that ends at 11, and bends over to the lamp's head at x
        // 2.1, which it enters from above.
        mesh.Pipe([new(0, 10.9f, 0), new(0.25f, 11.7f, 0), new(1, 12, 0), new(1.8f, 11.8f, 0), new(2.1f, 11.4f, 0)], 0.36f, iron, 7);
        mesh.Column(2.1f, 10.5f, 0, 1.35f, 0.4f, 0.95f, iron.Shade(1.1f), 12);
    }

    static void Teapot(MeshBuilder mesh)
    {
        mesh.Ball(0, 0.9f, 0, 1, Paint.Cream, 12, 0.85f);
        mesh.Column(0, 1.65f, 0, 0.5f, 0.35f, 0.2f, Paint.Cream, 10);
        mesh.Ball(0, 1.95f, 0, 0.17f, Paint.Red, 6);
        mesh.Pipe([new(0.85f, 0.7f, 0), new(1.4f, 1, 0), new(1.65f, 1.6f, 0)], 0.3f, Paint.Cream, 7);
        // Both ends of the handle lie at x -0.85, within the body's radius of 1, so they vanish
        // into it and no open end shows.
        mesh.Pipe([new(-0.85f, 1.4f, 0), new(-1.5f, 1.3f, 0), new(-1.45f, 0.6f, 0), new(-0.85f, 0.5f, 0)], 0.2f, Paint.Cream, 6);
    }
}
