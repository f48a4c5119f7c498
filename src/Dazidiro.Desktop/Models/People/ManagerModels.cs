using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>The managers: a portrait for their card, and a figure that stands at their station.</summary>
static class ManagerModels
{
    static readonly Rgba
        Ivory = Rgba.Of(0xF7D3B4), Peach = Rgba.Of(0xF2C39A), Honey = Rgba.Of(0xDDA273), Amber = Rgba.Of(0xC08552), Umber = Rgba.Of(0x96613F), Ebony = Rgba.Of(0x6E4530),
        Black = Rgba.Of(0x2F2A33), Brown = Rgba.Of(0x6B4630), Red = Rgba.Of(0xC8562E), Blond = Rgba.Of(0xF2CE6B), Ash = Rgba.Of(0xC9B48E), Grey = Rgba.Of(0xA7A9B0), White = Rgba.Of(0xF0EEE8), Ginger = Rgba.Of(0xE07A35);

    public static void AddTo(ModelRecipes all)
    {
        Action<MeshBuilder>[] managers =
        [
            Baptiste, Pim, Agnesa, Gunvor, Tove, Desta, Tadeo, Hemi, Nkechi, Ottilie, Mirembe, Lautaro,
            Rafiq, Ulrik, Halina, Zofka, Sione, Kaveh, Wren, Leocadia, Dolly, Cass, Marisol, Vico,
        ];
        for (var id = 0; id < managers.Length; id++)
        {
            var (portrait, legs) = (managers[id], id % 4 == 1 ? Paint.Coal : Rgba.Of(0x4A5A80));
            all.Add(PictureKeys.Manager(id), portrait, ModelRecipes.Studio);
            all.Add(ModelKeys.Manager(id), mesh => Figure(mesh, portrait, legs));
        }
    }

    /// <summary>Puts somebody who was drawn from the chest up on his own feet, some 4 units tall.</summary>
    public static void Figure(MeshBuilder mesh, Action<MeshBuilder> bust, Rgba legs)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 0.42f, 0, 0, 0.6f, 1.2f, 0.7f, legs, 0.1f);
            mesh.Box(side * 0.42f, 0, 0.12f, 0.66f, 0.3f, 0.95f, Paint.Coal, 0.1f);
        }
        using (mesh.At(0, 1.1f, 0, scale: 0.33f)) bust(mesh);
    }

    static void Baptiste(MeshBuilder mesh)
    {
        Face.Bust(mesh, Umber, Paint.Cream, new(Eyes.Open, Mouth.Grin));
        Hair.Curls(mesh, Black);
        Clothes.Bib(mesh, Paint.Yellow);
    }

    static void Pim(MeshBuilder mesh)
    {
        Face.Bust(mesh, Ivory, Paint.Cream, Mood.Calm);
        Clothes.Stripes(mesh, Rgba.Of(0x3F6FB0));
        Hair.Curls(mesh, Red, 0.8f);
    }

    static void Agnesa(MeshBuilder mesh)
    {
        Face.Bust(mesh, Peach, Paint.Cream, new(Eyes.Open, Mouth.Smile, 0.4f));
        Hair.Bob(mesh, Brown);
        Clothes.Bib(mesh, Paint.Orange);
    }

    static void Gunvor(MeshBuilder mesh)
    {
        Face.Bust(mesh, Ivory, Paint.Blue, new(Eyes.Shut, Mouth.Smile));
        Hair.Ponytail(mesh, Ash);
        mesh.Box(0, 0, 1.8f, 0.2f, 2.6f, 0.2f, Paint.Silver);
        Clothes.Pin(mesh, 1.7f, 1.5f, Paint.Cream);
    }

    static void Tove(MeshBuilder mesh)
    {
        Face.Bust(mesh, Ivory, Rgba.Of(0x5C84B8), Mood.Calm);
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
        Hair.Bun(mesh, Black);
    }

    static void Nkechi(MeshBuilder mesh)
    {
        Face.Bust(mesh, Ebony, Paint.Cream, new(Eyes.Open, Mouth.Grin, 0.3f));
        Hair.Plait(mesh, Black, both: true);
        Clothes.Jacket(mesh, Paint.Violet);
    }

    static void Ottilie(MeshBuilder mesh)
    {
        Face.Bust(mesh, Ivory, Rgba.Of(0xD98AA0), Mood.Calm);
        Hair.Bob(mesh, White);
        Hair.Glasses(mesh, Paint.Green, 1.45f);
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
    }

    static void Rafiq(MeshBuilder mesh)
    {
        Face.Bust(mesh, Amber, Paint.White, new(Eyes.Shut, Mouth.Smirk, 0.5f));
        Hair.Parting(mesh, Black);
        Clothes.Jacket(mesh, Rgba.Of(0x3B4C8C));
        Clothes.BowTie(mesh, Paint.Gold);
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
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-1.55f, 1.35f), (-1.2f, 1.6f), (-1.75f, 1.75f), (1.55f, 1.35f), (1.2f, 1.6f), (1.75f, 1.75f)]) mesh.Box(x, Face.Chin + y, Face.Front + 0.02f, 0.16f, 0.16f, 0.06f, Rgba.Of(0xC07A50));
    }

    static void Sione(MeshBuilder mesh)
    {
        Face.Bust(mesh, Amber, Paint.Cream, Mood.Calm);
        Hair.Bun(mesh, Black, 1.25f, 0.85f);
        Clothes.Jacket(mesh, Paint.Steel);
        // The fern sits on his shoulder.
        mesh.Column(-2.4f, 2.9f, 0.5f, 0.45f, 0.6f, 0.7f, Paint.Rust, 8);
        for (var i = 0; i < 7; i++) using (mesh.At(-2.4f, 3.5f, 0.5f, i * 51, 40)) mesh.Column(0, 0, 0, 0.22f, 0.03f, 1.5f, Paint.Green, 4);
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
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Beam(new(side * 1.4f, 2.9f, 1.4f), new(side * 0.6f, 1.6f, 2.2f), 0.16f, Paint.Coal);
            using (mesh.At(side * 0.55f, 1.2f, 1.9f, pitch: 80))
            {
                mesh.Column(0, 0, 0, 0.42f, 0.55f, 1.1f, Paint.Coal, 9);
                mesh.Column(0, 1.05f, 0, 0.42f, 0.42f, 0.08f, Paint.Pane, 9);
            }
        }
    }

    static void Leocadia(MeshBuilder mesh)
    {
        Face.Bust(mesh, Peach, Rgba.Of(0x5F6FB5), new(Eyes.Wide, Mouth.Smile, 0.6f));
        Hair.Wild(mesh, White);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Ball(side * 2.6f, Face.Chin + 1, 0.2f, 0.42f, Rgba.Of(0x8FE3E8), 7);
    }

    static void Dolly(MeshBuilder mesh)
    {
        Face.Bust(mesh, Ivory, Paint.Coal, Mood.Calm);
        Hair.Bob(mesh, Rgba.Of(0xF28DB2));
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
            mesh.Box(0, 2.3f, 0.15f, 0.8f, 0.4f, 0.25f, Paint.Silver);
        }
    }

    static void Marisol(MeshBuilder mesh)
    {
        Face.Bust(mesh, Honey, Rgba.Of(0x6FB3B0), new(Eyes.Open, Mouth.Grin));
        Hair.Headscarf(mesh, Paint.Cream, [Paint.Red, Paint.Blue, Paint.Yellow, Paint.Green]);
        Clothes.Bib(mesh, Rgba.Of(0x8A93A8));
        Clothes.Pin(mesh, -0.8f, 1.1f, Paint.Pink);
        Clothes.Pin(mesh, 0.9f, 0.3f, Paint.Yellow);
    }

    static void Vico(MeshBuilder mesh)
    {
        Face.Bust(mesh, Peach, Paint.White, new(Eyes.Open, Mouth.Smirk, 0.4f));
        Clothes.Jacket(mesh, Paint.Blue, Paint.Cream);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-2, 0.6f), (2, 0.6f), (-2.2f, 1.8f), (2.2f, 1.8f)])
            using (mesh.At(x, y + 0.3f, 1.95f))
                for (var i = 0; i < 2; i++) using (mesh.At(0, 0, 0, roll: i * 45)) mesh.Box(0, -0.26f, 0, 0.52f, 0.52f, 0.12f, Paint.Lamp);
        Hair.Helmet(mesh, Paint.White);
        mesh.Box(0, Face.Top - 1.3f, 0, 4.9f, 0.7f, 4.6f, Paint.White, 0.2f);
        mesh.Box(0, Face.Top + 0.1f, 2.2f, 1.1f, 0.9f, 0.5f, Paint.Red, 0.1f);
    }
}
