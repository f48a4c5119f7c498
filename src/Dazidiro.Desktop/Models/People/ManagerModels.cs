/*
 * Draws each manager from one method for the bust, which the table Managers lists by id with the
 * colours of skin and sleeves. AddTo registers two recipes for each id: a portrait, which is the
 * bust and perhaps a raised hand, and a figure, which is the bare bust made smaller and set on
 * legs. OnStage joins the two by giving Portrait to Figure as the bust, and then adds the arms
 * that are still missing. Actor passes on the same bust and colours. A bust is drawn in its own
 * larger units, and whoever puts it on legs scales it by 0.33.
 */
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>The managers: a portrait for their card, and a figure that stands at their station.</summary>
static class ManagerModels
{
    /// <summary>
    /// Static fields are set in the order of the text, so these have to stay above Managers, which
    /// reads them; below it, the table would take colours that are not set yet.
    /// </summary>
    static readonly Rgba
        Ivory = Rgba.Of(0xF7D3B4), Peach = Rgba.Of(0xF2C39A), Honey = Rgba.Of(0xDDA273), Amber = Rgba.Of(0xC08552), Umber = Rgba.Of(0x96613F),
            Ebony = Rgba.Of(0x6E4530),
        Black = Rgba.Of(0x2F2A33), Brown = Rgba.Of(0x6B4630), Red = Rgba.Of(0xC8562E), Blond = Rgba.Of(0xF2CE6B), Ash = Rgba.Of(0xC9B48E),
            Grey = Rgba.Of(0xA7A9B0), White = Rgba.Of(0xF0EEE8), Ginger = Rgba.Of(0xE07A35);

    /// <summary>By id: somebody from the chest up, and what arms need that are drawn for him.</summary>
    static readonly (Action<MeshBuilder> Bust, Rgba Skin, Rgba Sleeves)[] Managers =
    [
        (Baptiste, Umber, Paint.Cream), (Pim, Ivory, Rgba.Of(0x3F6FB0)), (Agnesa, Peach, Paint.Cream), (Gunvor, Ivory, Paint.Blue),
        (Tove, Ivory, Rgba.Of(0x5C84B8)), (Desta, Ebony, Rgba.Of(0xB6D84A)), (Tadeo, Honey, Paint.White), (Hemi, Amber, Rgba.Of(0xA83F45)),
        (Nkechi, Ebony, Paint.Violet), (Ottilie, Ivory, Rgba.Of(0xD98AA0)), (Mirembe, Umber, Rgba.Of(0x6FA36B)), (Lautaro, Honey, Paint.Brown),
        (Rafiq, Amber, Rgba.Of(0x3B4C8C)), (Ulrik, Ivory, Rgba.Of(0x7FA8C9)), (Halina, Peach, Rgba.Of(0x8FA3B8)), (Zofka, Ivory, Rgba.Of(0x4F8FC0)),
        (Sione, Amber, Paint.Steel), (Kaveh, Honey, Paint.White), (Wren, Ivory, Rgba.Of(0x3F7BAA)), (Leocadia, Peach, Rgba.Of(0x5F6FB5)),
        (Dolly, Ivory, Paint.Coal), (Cass, Umber, Rgba.Of(0xF0D9A8)), (Marisol, Honey, Rgba.Of(0x6FB3B0)), (Vico, Peach, Paint.Blue),
    ];

    /// <summary>Who raises a hand beside his head, on cards and on the stage: where, how far it leans out, and what it holds.</summary>
    static readonly Dictionary<int, (float X, float Lean, Action<MeshBuilder>? Held)> Raised = new()
    {
        [0] = (-3.3f, 20, null), // to a truck
        [5] = (-3.3f, 12, Held.Shoe), [6] = (3.4f, 20, Held.Bottle), [9] = (3.4f, 16, Held.Key), [10] = (3.4f, 16, Held.TuningFork),
        [17] = (3.4f, 18, Held.Hammer), [20] = (-3.4f, 10, Held.FilmCamera), [22] = (3.4f, 18, Held.Brush),
    };

    /// <summary>
    /// An id is a place in Managers. Raised and the switch in OnStage name managers by number, and
    /// Trousers goes by the remainder, so a new one belongs at the end; put in between, he would
    /// shift the props and overalls of those behind him.
    /// </summary>
    public static int Count => Managers.Length;

    public static void AddTo(ModelRecipes all)
    {
        for (var i = 0; i < Count; i++)
        {
            // Each recipe needs its own copy. The loop has one i for all, and a recipe drawn after
            // the loop would find it at Count, beyond the end of the table.
            var id = i;
            all.Add(PictureKeys.Manager(id), mesh => Portrait(mesh, id), ModelRecipes.Studio);
            // Takes the bare bust and not Portrait, so this figure has no raised hand and holds
            // nothing.
            all.Add(ModelKeys.Manager(id), mesh => Figure(mesh, Managers[id].Bust, Trousers(id)));
        }
    }

    /// <summary>Somebody who can act.</summary>
    public static Actor Actor(int id) => new(Managers[id].Skin, Managers[id].Sleeves, Rgba.Of(0x4A5A80), Managers[id].Bust);

    static void Portrait(MeshBuilder mesh, int id)
    {
        Managers[id].Bust(mesh);
        // The arm is no part of the bust, so its colours come from the table. Id 5, for example,
        // gets a hand at x = -3.3 that leans by 12 and holds a shoe; an id that is not in Raised
        // stays a bust alone.
        if (Raised.TryGetValue(id, out var hand)) Clothes.RaisedHand(mesh, hand.X, Managers[id].Sleeves, Managers[id].Skin, hand.Lean, hand.Held);
    }

    /// <summary>
    /// A remainder of 1 gives coal: 1, 5, 9, 13, 17 and 21. The ids with overalls in OnStage have
    /// other remainders, so none of these is overruled there.
    /// </summary>
    static Rgba Trousers(int id) => id % 4 == 1 ? Paint.Coal : Rgba.Of(0x4A5A80);

    /// <summary>On his own feet, one hand on the hip and the other in the air.</summary>
    public static void OnStage(MeshBuilder mesh, int id)
    {
        var (_, skin, sleeves) = Managers[id];
        // With Portrait as the bust, a raised hand and what it holds are scaled and lifted
        // together with the body.
        Figure(mesh, bust => Portrait(bust, id), id switch
        {
            // overalls go down to the shoes
            0 => Paint.Yellow, 3 => Paint.Blue.Shade(0.94f), 7 => Rgba.Of(0xA83F45), 10 => Paint.Iron, 22 => Rgba.Of(0x8A93A8), 23 => Paint.White,
            _ => Trousers(id),
        });
        // The same place and scale that Figure gives the bust, so that the arms can be measured in
        // the units of the bust. Change both together, or the arms come off the shoulders.
        using (mesh.At(0, 1.1f, 0, scale: 0.33f))
        {
            var hasRaised = Raised.TryGetValue(id, out var hand);
            // The hip takes the side that is free: a hand raised at x below 0 puts it at +1, and
            // one above 0 at -1. Without an entry in Raised it is -1 as well, since the hand below
            // goes up at +3.5.
            Hip(mesh, hasRaised && hand.X < 0 ? 1 : -1, skin, sleeves);
            // Only for those without an entry; for the others Portrait has already drawn the
            // raised hand, and this would be a third arm.
            if (!hasRaised) Clothes.RaisedHand(mesh, 3.5f, sleeves, skin, 24);
        }

        static void Hip(MeshBuilder mesh, float side, Rgba skin, Rgba sleeve)
        {
            // The upper arm hangs from a shoulder at (2.9, 2.4). Rolled by 38 degrees, its lower
            // end, 2.5 further down, comes to about (4.4, 0.4), where the forearm starts. That one
            // is rolled back by 58 and ends near (2.9, -0.4), inside the hand. The side mirrors
            // places and rolls alike, so an angle changed here moves the elbow and asks for a new
            // start of the forearm.
            using (mesh.At(side * 2.9f, 2.4f, 0, roll: side * 38)) mesh.Box(0, -2.5f, 0, 1.3f, 2.7f, 1.5f, sleeve, 0.3f);
            using (mesh.At(side * 4.3f, 0.5f, 0.2f, roll: side * -58)) mesh.Box(0, -1.7f, 0, 1.2f, 1.9f, 1.4f, sleeve.Shade(0.94f), 0.25f);
            mesh.Box(side * 2.9f, -0.75f, 0.5f, 1.1f, 0.9f, 1.3f, skin, 0.25f);
        }
    }

    /// <summary>Puts somebody who was drawn from the chest up on his own feet, some 4 units tall.</summary>
    public static void Figure(MeshBuilder mesh, Action<MeshBuilder> bust, Rgba legs)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 0.42f, 0, 0, 0.6f, 1.2f, 0.7f, legs, 0.1f);
            // The shoe is wider than the leg and reaches further forward, to 0.595 against 0.35,
            // so it encloses the foot of the leg and shows in front.
            mesh.Box(side * 0.42f, 0, 0.12f, 0.66f, 0.3f, 0.95f, Paint.Coal, 0.1f);
        }
        // The legs end at 1.2, so the bust starts 0.1 inside them and leaves no gap.
        using (mesh.At(0, 1.1f, 0, scale: 0.33f)) bust(mesh);
    }

    static void Baptiste(MeshBuilder mesh)
    {
        // Skin and cloth repeat his row in Managers, from which the arms are painted. Whoever
        // changes a colour in a bust has to change it there too, or the arms no longer match.
        // Under a jacket it is the jacket that gives the sleeves their colour.
        Face.Bust(mesh, Umber, Paint.Cream, new(Eyes.Open, Mouth.Grin));
        Hair.Curls(mesh, Black, 1.15f);
        Clothes.Bib(mesh, Paint.Yellow);
    }

    static void Pim(MeshBuilder mesh)
    {
        Face.Bust(mesh, Ivory, Paint.Cream, Mood.Calm);
        // The sleeves in the table have the colour of these stripes, not the cream beneath.
        Clothes.Stripes(mesh, Rgba.Of(0x3F6FB0));
        Hair.Curls(mesh, Red, 0.8f);
    }

    static void Agnesa(MeshBuilder mesh)
    {
        Face.Bust(mesh, Peach, Paint.Cream, new(Eyes.Open, Mouth.Smile, 0.4f));
        Hair.Bob(mesh, Brown);
        Clothes.Bib(mesh, Paint.Orange);
        // The news, before it is an egg box.
        using (mesh.At(-2, 0.1f, 2.7f, yaw: 8, roll: 7))
        {
            // The sheet's face is at 0.1. All print has the same thickness but sits 0.08 further
            // forward, so that it stands out instead of flickering in the same plane.
            mesh.Box(0, 0, 0, 3.6f, 2.7f, 0.2f, Paint.White, 0.04f);
            mesh.Box(0, 2, 0.08f, 3, 0.42f, 0.2f, Paint.Iron);
            mesh.Box(-0.85f, 0.5f, 0.08f, 1.3f, 1.2f, 0.2f, Rgba.Of(0x8FB7D9));
            for (var i = 0; i < 4; i++) mesh.Box(0.85f, 0.45f + i * 0.36f, 0.08f, 1.3f, 0.16f, 0.2f, Paint.Steel);
        }
    }

    static void Gunvor(MeshBuilder mesh)
    {
        Face.Bust(mesh, Ivory, Paint.Blue, new(Eyes.Shut, Mouth.Smile));
        Hair.Ponytail(mesh, Ash);
        // She listens to engines.
        mesh.Pipe([new(-1.5f, 3.1f, 1.5f), new(-1.2f, 1.9f, 2.1f), new(0, 1.2f, 2.3f), new(1.2f, 1.9f, 2.1f), new(1.5f, 3.1f, 1.5f)], 0.34f, Paint.Coal, 6);
        using (mesh.At(0, 0.75f, 2.15f, pitch: 90))
        {
            // Pitched by 90, the columns grow towards the viewer. The cream disc starts at 0.36,
            // inside the silver one, and ends 0.06 in front of it.
            mesh.Column(0, 0, 0, 0.8f, 0.8f, 0.4f, Paint.Silver, 12);
            mesh.Column(0, 0.36f, 0, 0.5f, 0.5f, 0.1f, Paint.Cream, 12);
        }
    }

    static void Tove(MeshBuilder mesh)
    {
        Face.Bust(mesh, Ivory, Rgba.Of(0x5C84B8), Mood.Calm);
        // The hair is told of a hat because the helmet goes over it. Ulrik, Zofka and Cass do the
        // same; leave out both or neither.
        Hair.Plait(mesh, Blond, hat: true);
        Hair.Helmet(mesh, Paint.Red);
    }

    static void Desta(MeshBuilder mesh)
    {
        Face.Bust(mesh, Ebony, Paint.Cream, Mood.Calm);
        Hair.Cap(mesh, Black, 1.6f, 0.35f);
        Clothes.Jacket(mesh, Rgba.Of(0xB6D84A), Paint.Silver);
    }

    static void Tadeo(MeshBuilder mesh)
    {
        Face.Bust(mesh, Honey, Paint.White, new(Eyes.Open, Mouth.Smirk, 0.5f, true));
        Hair.Quiff(mesh, Black);
        Clothes.Bib(mesh, Paint.Teal);
    }

    static void Hemi(MeshBuilder mesh)
    {
        Face.Bust(mesh, Amber, Rgba.Of(0xA83F45), new(Eyes.Open, Mouth.Smile, 0.3f));
        Clothes.Tartan(mesh, Rgba.Of(0x2E4D6B), Paint.Yellow);
        Hair.Bun(mesh, Black, 1.4f, 1.45f);
        // A spanner holds it.
        using (mesh.At(-2.5f, Face.Top + 2.5f, -0.2f, roll: -112))
        {
            // The roll of -112 lays the shaft across the head, falling to the right: from x = -2.5
            // it gets to about 1.8, and sinks by some 1.7 on the way.
            mesh.Box(0, 0, 0, 0.55f, 4.6f, 0.4f, Paint.Silver, 0.1f);
            // The jaws start 0.3 before the end of the shaft and lean away from each other, which
            // leaves the mouth open.
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) using (mesh.At(side * 0.45f, 4.3f, 0, roll: -side * 18))
                mesh.Box(0, 0, 0, 0.5f, 1.3f, 0.45f, Paint.Silver, 0.1f);
        }
    }

    static void Nkechi(MeshBuilder mesh)
    {
        Face.Bust(mesh, Ebony, Paint.Cream, new(Eyes.Open, Mouth.Grin, 0.3f));
        Hair.Plait(mesh, Black, both: true, tie: Paint.Gold);
        // Five ridges from front to back, at x = -1.8, -0.9, 0, 0.9 and 1.8. Each is 0.5 wide, so
        // gaps of 0.4 stay between them.
        for (var i = 0; i < 5; i++)
            mesh.Profile(-1.8f + i * 0.9f, 0.5f, [new(-2.3f, Face.Top), new(2.45f, Face.Top - 0.2f), new(2.1f, Face.Top + 0.75f), new(0.8f, Face.Top + 1.1f),
                new(-1.2f, Face.Top + 1.1f)], Rgba.Of(0x4B4250), 0.15f);
        Clothes.Jacket(mesh, Paint.Violet);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) using (mesh.At(side * 2.6f, Face.Chin + 0.9f, 0.6f, pitch: 90))
            mesh.Ring(0, 0, 0, 0.5f, 0.14f, Paint.Gold, 10, 4);
    }

    static void Ottilie(MeshBuilder mesh)
    {
        Face.Bust(mesh, Ivory, Rgba.Of(0xD98AA0), Mood.Calm);
        Hair.Bob(mesh, White);
        Hair.Glasses(mesh, Paint.Green, 1.62f);
    }

    static void Mirembe(MeshBuilder mesh)
    {
        Face.Bust(mesh, Umber, Rgba.Of(0x6FA36B), new(Eyes.Shut, Mouth.Smile, 0.2f));
        Hair.Goggles(mesh, Rgba.Of(0xC9A6EE));
        Clothes.Bib(mesh, Paint.Iron);
    }

    static void Lautaro(MeshBuilder mesh)
    {
        Face.Bust(mesh, Honey, Rgba.Of(0xE8D8B8), Mood.Calm);
        Hair.Beret(mesh, Paint.Green);
        Clothes.Jacket(mesh, Paint.Brown);
        // One of the clouds from the theatre came along.
        mesh.Beam(new(-2.9f, 2.6f, 0.4f), new(-4, 5.6f, 0.2f), 0.1f, Paint.Coal);
        // The three smaller balls have their middles less than 1 from that of the first, so they
        // merge into one cloud. The stick ends 0.45 from that middle and disappears in it.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-4.2f, 6, 1), (-3.3f, 5.9f, 0.75f), (-5, 5.8f, 0.7f), (-3.9f, 6.7f, 0.7f)])
            mesh.Ball(x, y, 0.2f, size, Paint.White, 8, 0.85f);
    }

    static void Rafiq(MeshBuilder mesh)
    {
        Face.Bust(mesh, Amber, Paint.White, new(Eyes.Shut, Mouth.Smirk, 0.5f));
        Hair.Parting(mesh, Black);
        Clothes.Jacket(mesh, Rgba.Of(0x3B4C8C));
        Clothes.BowTie(mesh, Paint.Gold);
        // He catches them, too.
        foreach (var (x, y, roll, colour) in (ReadOnlySpan<(float, float, float, Rgba)>)[(-4.1f, 4.3f, 35, Paint.Red), (4.2f, 5, -50, Paint.Teal),
            (4, 1.6f, 20, Paint.Yellow)])
            using (mesh.At(x, y, 0.8f, roll: roll))
            {
                mesh.Column(0, 0, 0, 0.62f, 0.62f, 1.5f, Paint.Silver, 10);
                // The coloured band is 0.04 wider than the tin and leaves 0.25 of silver free at
                // either end.
                mesh.Column(0, 0.25f, 0, 0.66f, 0.66f, 1, colour, 10);
            }
    }

    static void Ulrik(MeshBuilder mesh)
    {
        Face.Bust(mesh, Ivory, Rgba.Of(0x7FA8C9), new(Eyes.Open, Mouth.Flat));
        Hair.Cap(mesh, Grey, hat: true);
        Hair.Beard(mesh, Rgba.Of(0xD5D7DC));
        Hair.PeakedCap(mesh, Paint.Blue);
    }

    static void Halina(MeshBuilder mesh)
    {
        Face.Bust(mesh, Peach, Rgba.Of(0x8FA3B8), Mood.Calm);
        Hair.Bun(mesh, Grey);
        Clothes.Scarf(mesh, Paint.Pink);
    }

    static void Zofka(MeshBuilder mesh)
    {
        Face.Bust(mesh, Ivory, Rgba.Of(0x4F8FC0), new(Eyes.Open, Mouth.Grin));
        Hair.Plait(mesh, Brown, both: true, hat: true);
        Hair.BrimmedHat(mesh, Paint.Yellow, Paint.Yellow.Shade(0.88f), 3.6f, 1.7f);
        // Freckles, three to a cheek and mirrored. They are 0.06 deep and centred 0.02 before the
        // face, so they are rooted in it and stand out by 0.05.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-1.55f, 1.35f), (-1.2f, 1.6f), (-1.75f, 1.75f), (1.55f, 1.35f), (1.2f, 1.6f), (1.75f, 1.75f)])
            mesh.Box(x, Face.Chin + y, Face.Front + 0.02f, 0.16f, 0.16f, 0.06f, Rgba.Of(0xC07A50));
    }

    static void Sione(MeshBuilder mesh)
    {
        Face.Bust(mesh, Amber, Paint.Cream, Mood.Calm);
        Hair.Bun(mesh, Black, 1.3f, 0.8f);
        Clothes.Jacket(mesh, Paint.Steel);
        // The fern sits on his shoulder.
        using (mesh.At(-3.3f, 2.7f, 0.4f))
        {
            mesh.Column(0, 0, 0, 0.75f, 1.05f, 1.3f, Paint.Rust.Shade(1.1f), 9);
            mesh.Column(0, 1.1f, 0, 1.2f, 1.2f, 0.35f, Paint.Rust.Shade(1.2f), 9);
            // Nine fronds, 40 degrees apart, close the circle. Their tilt runs through 14, 31 and
            // 48, so that neighbours differ: frond 4 is turned by 160 and tilted by 31.
            for (var i = 0; i < 9; i++)
                using (mesh.At(0, 1.3f, 0, i * 40, 14 + i % 3 * 17))
                {
                    mesh.Beam(default, new(0, 2.4f, 0.2f), 0.2f, Paint.Green.Shade(0.8f));
                    // Upwards each leaf is 0.26 narrower, from 1.5 down to 0.72, and sits 0.55
                    // higher, so that the frond tapers.
                    for (var leaf = 0; leaf < 4; leaf++)
                        mesh.Profile(0, 1.5f - leaf * 0.26f, [new(0, 0.9f + leaf * 0.55f), new(0.35f, 1 + leaf * 0.55f), new(0.2f, 1.35f + leaf * 0.55f)],
                            Paint.Green.Shade(leaf % 2 == 0 ? 1.1f : 0.95f));
                }
        }
    }

    static void Kaveh(MeshBuilder mesh)
    {
        Face.Bust(mesh, Honey, Paint.White, new(Eyes.Open, Mouth.Smile, 0.3f));
        Hair.Curls(mesh, Grey, 0.75f);
        Hair.Beard(mesh, Grey.Shade(0.9f));
        Clothes.Bib(mesh, Paint.Red);
    }

    static void Wren(MeshBuilder mesh)
    {
        Face.Bust(mesh, Ivory, Rgba.Of(0x3F7BAA), Mood.Calm);
        Hair.Cap(mesh, Ginger, 1.5f, 0.4f);
        Hair.Fringe(mesh, Ginger, 0.6f);
        // The gull has its feet at its own y = 0, so this height is where they stand, and the
        // scale leaves them there.
        using (mesh.At(0.3f, Face.Top + 0.75f, -0.2f, yaw: -48, scale: 0.9f)) Gull(mesh); // it takes her for a mast
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Beam(new(side * 1.5f, 3, 1.4f), new(side * 0.8f, 1.6f, 2.2f), 0.2f, Paint.Coal);
            // Ten degrees short of level, so the barrels point forward and slightly up. The glass
            // ends at 1.54, just beyond the barrel's 1.5, or it would be hidden inside.
            using (mesh.At(side * 0.85f, 1.2f, 1.9f, pitch: 80))
            {
                mesh.Column(0, 0, 0, 0.6f, 0.8f, 1.5f, Paint.Coal, 10);
                mesh.Column(0, 1.1f, 0, 0.86f, 0.86f, 0.3f, Paint.Brass, 10);
                mesh.Column(0, 1.46f, 0, 0.62f, 0.62f, 0.08f, Paint.Pane, 10);
            }
        }
        // The bridge spans 0.4 to either side and so runs into both barrels.
        mesh.Box(0, 1, 2.4f, 0.8f, 0.4f, 0.6f, Paint.Coal);
    }

    /// <summary>Stands on y = 0 and looks along +Z.</summary>
    static void Gull(MeshBuilder mesh)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // The legs end at 0.6, just inside the belly.
            mesh.Column(side * 0.3f, 0, 0, 0.1f, 0.1f, 0.6f, Paint.Orange, 5);
            mesh.Profile(side * 0.85f, 0.28f, [new(-2.4f, 1.35f), new(0.6f, 0.9f), new(0.9f, 1.5f), new(-0.2f, 1.9f)], Paint.Steel.Shade(1.25f), 0.08f);
            // The head is 0.5 wide to each side and the eyes reach 0.52, so only a thin face of
            // them shows.
            mesh.Box(side * 0.42f, 2.55f, 1.08f, 0.2f, 0.26f, 0.2f, Paint.Coal);
        }
        mesh.Profile(0, 1.6f, [new(-1.7f, 1.25f), new(-0.6f, 0.55f), new(0.6f, 0.6f), new(1.2f, 1.3f), new(0.8f, 2), new(-0.6f, 1.8f)], Paint.White, 0.4f);
        mesh.Box(0, 1.6f, 0.9f, 1, 1.5f, 1, Paint.White, 0.32f);
        // The beak starts at Z = 1.3, inside the head, which ends at 1.4.
        mesh.Profile(0, 0.4f, [new(1.3f, 2.15f), new(2.2f, 2.1f), new(1.3f, 2.5f)], Paint.Gold);
    }

    static void Leocadia(MeshBuilder mesh)
    {
        Face.Bust(mesh, Peach, Rgba.Of(0x5F6FB5), new(Eyes.Wide, Mouth.Smile, 0.6f));
        Hair.Wild(mesh, White);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Beam(new(side * 2.65f, Face.Chin + 1.7f, 0.3f), new(side * 2.75f, Face.Chin + 0.9f, 0.4f), 0.12f, Paint.Brass);
            // The wire ends 0.5 above the middle of the drop, which is less than its size of 0.62,
            // so they hang together.
            mesh.Ball(side * 2.75f, Face.Chin + 0.4f, 0.5f, 0.62f, Rgba.Of(0x8FE3E8), 8, 1.2f);
        }
    }

    static void Dolly(MeshBuilder mesh)
    {
        Face.Bust(mesh, Ivory, Paint.Coal, Mood.Calm);
        Hair.Bob(mesh, Rgba.Of(0xF28DB2));
        // The band reaches 2.8 to either side, over the upper ends of the two straps at 2.75,
        // which carry the ear cups. Moving one of the three means moving the others.
        mesh.Box(0, Face.Top + 0.55f, -0.1f, 5.6f, 0.4f, 0.8f, Paint.Coal, 0.12f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 2.75f, Face.Top - 2.2f, -0.1f, 0.35f, 3, 0.7f, Paint.Coal, 0.1f);
            mesh.Box(side * 2.95f, Face.Chin + 1.3f, -0.1f, 0.8f, 1.7f, 1.7f, Paint.Teal, 0.3f);
        }
    }

    static void Cass(MeshBuilder mesh)
    {
        Face.Bust(mesh, Umber, Rgba.Of(0xF0D9A8), new(Eyes.Aside, Mouth.Smirk, 0.4f, true));
        Hair.Cap(mesh, Black, 2.4f, hat: true);
        Hair.BrimmedHat(mesh, Rgba.Of(0xE9C766), Paint.Red);
        using (mesh.At(-1.8f, 0.2f, 2.3f, pitch: -14, roll: 8))
        {
            mesh.Box(0, 0, 0, 2.1f, 2.6f, 0.2f, Paint.Wood, 0.06f);
            mesh.Box(0, 0.15f, 0.1f, 1.8f, 2.2f, 0.14f, Paint.White);
            // The clip starts at 2.3 and the paper ends at 2.35, so it holds the upper edge.
            mesh.Box(0, 2.3f, 0.15f, 0.8f, 0.4f, 0.25f, Paint.Silver);
        }
    }

    static void Marisol(MeshBuilder mesh)
    {
        Face.Bust(mesh, Honey, Rgba.Of(0x6FB3B0), new(Eyes.Open, Mouth.Grin));
        Hair.Headscarf(mesh, Rgba.Of(0xF7CF57), [Paint.Red, Paint.Blue, Paint.White, Paint.Green]);
        Clothes.Bib(mesh, Rgba.Of(0x8A93A8));
        Clothes.Pin(mesh, -0.8f, 1.1f, Paint.Pink);
        Clothes.Pin(mesh, 0.9f, 0.3f, Paint.Yellow);
    }

    static void Vico(MeshBuilder mesh)
    {
        Face.Bust(mesh, Peach, Paint.White, new(Eyes.Open, Mouth.Smirk, 0.4f));
        Clothes.Jacket(mesh, Paint.Blue, Paint.Cream);
        // Each lamp is two squares, one turned by 45 degrees, which makes a star of eight points.
        // A box stands on its y, so -0.26, half of its height, puts its middle on the axis of the
        // roll; otherwise the squares would swing apart.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-2, 0.6f), (2, 0.6f), (-2.2f, 1.8f), (2.2f, 1.8f)])
            using (mesh.At(x, y + 0.3f, 1.95f))
                for (var i = 0; i < 2; i++) using (mesh.At(0, 0, 0, roll: i * 45)) mesh.Box(0, -0.26f, 0, 0.52f, 0.52f, 0.12f, Paint.Lamp);
        Hair.Helmet(mesh, Paint.White);
        mesh.Box(0, Face.Top - 1.3f, 0, 4.9f, 0.7f, 4.6f, Paint.White, 0.2f);
        // The crest is an outline in Z and Y, only 0.7 wide along X, and reaches further back than
        // forward: -3.4 against 2.5.
        mesh.Profile(0, 0.7f, [new(-2.9f, Face.Top - 0.3f), new(2.5f, Face.Top + 0.2f), new(2.1f, Face.Top + 1.9f), new(0, Face.Top + 2.9f),
            new(-2.6f, Face.Top + 2.5f), new(-3.4f, Face.Top + 1.2f)], Paint.Red, 0.15f);
        using (mesh.At(-1.7f, Face.Top - 0.1f, 2.1f, yaw: -25, pitch: -18)) BoxModels.Star(mesh, 0.8f, 0.1f, Paint.Gold);
    }
}
