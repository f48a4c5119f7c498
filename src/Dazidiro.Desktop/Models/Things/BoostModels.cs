/*
 * Draws the things for boosts, letters and cards, and registers them as studio pictures. AddTo
 * sends every recipe through its local function Thing; short models are written there as lambdas,
 * longer ones have methods of their own. Envelope is the shared base of the letter, the gift and
 * the early pay, which lay their extras over it. Depth does much of the work: details sit a few
 * hundredths in front of the face they belong to, so moving a face means moving what lies on it.
 */
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>Things that make the yard go faster or the player's life easier.</summary>
static class BoostModels
{
    public static void AddTo(ModelRecipes all)
    {
        Thing(PictureKeys.BrassBand, Tuba);
        Thing(PictureKeys.Radio, Radio);
        Thing(PictureKeys.GoldenHorse, mesh =>
        {
            mesh.Box(0, 0, 0, 3, 1, 4.4f, Paint.Cream, 0.15f);
            mesh.Box(0, 1, 0, 2.5f, 0.4f, 3.8f, Paint.Wood, 0.08f);
            // The plinth is 1.4 high (1 plus 0.4), and the frame lifts the horse onto it.
            using (mesh.At(0, 1.4f, 0)) ClassicModels.Horse(mesh, Paint.Gold, Paint.Gold.Shade(1.3f));
        });
        Thing(PictureKeys.EarlyPay, EarlyPay);
        Thing(PictureKeys.BoltDelivery, mesh =>
        {
            mesh.Crate(0, 0, 0, 4.4f);
            foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-1, 0.4f), (1, -0.5f), (0.3f, 1.2f)])
                using (mesh.At(x, 4.6f, z, 20, roll: x * 22))
                {
                    mesh.Column(0, 0, 0, 0.35f, 0.35f, 1.2f, Rgba.Of(0x9FC0E8), 8);
                    // The head starts at 1.1, inside the shank that ends at 1.2, so no gap can
                    // show between them.
                    mesh.Column(0, 1.1f, 0, 0.8f, 0.8f, 0.6f, Rgba.Of(0x6F9FD8), 6, 0.1f);
                }
        });
        Thing(PictureKeys.QuietDays, mesh => DoorSign(mesh, Paint.Blue));
        Thing(PictureKeys.QuietForGood, mesh => DoorSign(mesh, Paint.Gold));
        Thing(PictureKeys.JobHook, mesh =>
        {
            mesh.Box(0, 4.6f, 0, 4.4f, 1, 0.6f, Paint.Wood, 0.15f);
            // The points trace the hook from the board down, forward and up again; the sheet below
            // hangs at z = 1, within its bend.
            mesh.Pipe([new(0, 4.9f, 0.3f), new(0, 3.2f, 0.5f), new(0, 2.4f, 1.1f), new(0, 2.6f, 1.8f), new(0, 3.3f, 2)], 0.45f, Paint.Brass, 7);
            using (mesh.At(0, 0, 1, roll: 5))
            {
                mesh.Box(0, 0, 0, 3.2f, 2.9f, 0.2f, Paint.White, 0.05f);
                for (var i = 0; i < 3; i++) mesh.Box(0.2f, 0.5f + i * 0.7f, 0.12f, 2, 0.24f, 0.1f, Paint.Iron);
            }
        });
        Thing(PictureKeys.Worker, mesh => WorkerModels.Worker(mesh, Rgba.Of(0xF5A623), Rgba.Of(0xDDA273)));
        Thing(PictureKeys.SeasonTicket, mesh =>
        {
            using (mesh.At(0, 0, 0, roll: -10))
            {
                mesh.Box(0, 0, 0, 5, 3.2f, 0.3f, Paint.Gold, 0.1f);
                mesh.Box(0, 0.35f, 0.12f, 4.3f, 2.5f, 0.2f, Paint.Cream, 0.05f);
                using (mesh.At(0, 1.6f, 0.3f)) BoxModels.Star(mesh, 1, 0.1f, Paint.Red);
            }
        });
        Thing(PictureKeys.Letter, mesh => Envelope(mesh, Paint.White));
        // This key is spelled out and not taken from PictureKeys, so whoever asks for the model
        // has to use the very same text.
        Thing("Thing.Letter.Open", mesh =>
        {
            var paper = Rgba.Of(0xE9E2D0);
            using (mesh.At(0, 0, 0, roll: 3))
            {
                // Built from back to front: raised flap, sheet, pocket, lower flap. The sheet
                // reaches to 5.4 and the pocket to 3.5, so the two lines of writing at 4.1 and 4.7
                // stay in sight.
                mesh.Triangle(new(-2.8f, 3.75f, -0.1f), new(2.8f, 3.75f, -0.1f), new(0, 6.1f, -0.5f), paper.Shade(0.8f));
                mesh.Box(0, 1, 0, 4.7f, 4.4f, 0.12f, Paint.White, 0.04f);
                for (var i = 0; i < 2; i++) mesh.Box(-0.4f, 4.1f + i * 0.6f, 0.1f, 2.8f, 0.2f, 0.08f, Paint.Steel);
                mesh.Box(0, 0, 0.2f, 5.6f, 3.5f, 0.3f, paper, 0.08f);
                // The pocket's front is at z = 0.35; starting at 0.36 keeps the flap from
                // flickering in the same plane.
                mesh.Triangle(new(-2.7f, 0.1f, 0.36f), new(2.7f, 0.1f, 0.36f), new(0, 2, 0.4f), paper.Shade(0.9f));
            }
        });
        Thing("Thing.Letter.Gift", mesh =>
        {
            Envelope(mesh, Rgba.Of(0xFFD98A));
            // Envelope has closed its own frame by now, so its roll of -6 is repeated here to keep
            // the ribbon square to the paper.
            using (mesh.At(0, 0, 0, roll: -6))
            {
                // At 0.62 the ribbon is deeper than the 0.4 of the envelope and sticks out before
                // and behind, as if tied round it.
                mesh.Box(0, -0.05f, 0.1f, 0.8f, 3.95f, 0.62f, Paint.Red, 0.05f);
                mesh.Box(0, 1.4f, 0.1f, 5.7f, 0.8f, 0.62f, Paint.Red, 0.05f);
                foreach (var side in (ReadOnlySpan<float>)[-1, 1]) using (mesh.At(side * 0.2f, 1.9f, 0.6f, roll: side * -52))
                    mesh.Box(0, 0, 0, 1, 2, 0.5f, Paint.Red.Shade(1.1f), 0.3f);
                mesh.Ball(0, 1.9f, 0.9f, 0.5f, Paint.Red.Shade(0.9f), 8);
            }
        });
        Thing(PictureKeys.AnyCard, mesh => Cards(mesh, Paint.Blue, Paint.Orange));

        // One place for the studio setting, so that a new thing can't be registered without it.
        void Thing(string key, Action<MeshBuilder> draw) => all.Add(key, draw, ModelRecipes.Studio);
    }

    static void Tuba(MeshBuilder mesh)
    {
        var brass = Rgba.Of(0xF2B23A);
        using (mesh.At(0, 2.4f, 0, yaw: 12))
        {
            // A ring lies flat by default; the pitch of 90 stands it up to face +Z. These frames
            // nest in the outer one, which lifts and turns the whole instrument.
            using (mesh.At(0, 0, 0, pitch: 90)) mesh.Ring(0, 0, 0, 1.9f, 0.6f, brass, 14, 7);
            using (mesh.At(0.2f, 0.2f, -0.1f, pitch: 90)) mesh.Ring(0, 0, 0, 1, 0.36f, brass.Shade(1.12f), 12, 6);
            using (mesh.At(-1.2f, 0.4f, 0, roll: 12)) SorterModels.Bell(mesh, brass, brass.Shade(0.62f), 2.5f, 4.8f);
            for (var i = 0; i < 3; i++)
            {
                mesh.Column(0.4f + i * 0.7f, 0.6f, 0.7f, 0.28f, 0.28f, 1.9f, Paint.Silver, 8);
                mesh.Column(0.4f + i * 0.7f, 2.5f, 0.7f, 0.36f, 0.36f, 0.25f, Paint.Cream, 8);
            }
            mesh.Pipe([new(2, 1, 0.2f), new(2.7f, 2.6f, 0.4f), new(2.2f, 3.4f, 0.9f)], 0.3f, brass, 6);
        }
    }

    static void Radio(MeshBuilder mesh)
    {
        mesh.Box(0, 0, 0, 6.4f, 4, 2.2f, Rgba.Of(0xB8503F), 0.6f);
        mesh.Box(-1.3f, 0.6f, 1.1f, 2.9f, 2.8f, 0.16f, Rgba.Of(0xEBD9B4), 0.2f);
        // Five bars, from 0.85 to 2.85, within the panel that spans 0.6 to 3.4.
        for (var i = 0; i < 5; i++) mesh.Box(-1.3f, 0.85f + i * 0.5f, 1.2f, 2.4f, 0.18f, 0.12f, Paint.Brown);
        mesh.Box(1.7f, 2.1f, 1.1f, 2, 1.2f, 0.18f, Paint.Lamp, 0.1f);
        mesh.Box(1.4f, 2.2f, 1.22f, 0.12f, 1, 0.1f, Paint.Red);
        foreach (var x in (ReadOnlySpan<float>)[1.1f, 2.3f])
            using (mesh.At(x, 1.2f, 1.1f, pitch: 90)) mesh.Column(0, 0, 0, 0.45f, 0.4f, 0.4f, Paint.Cream, 10, 0.06f);
        mesh.Beam(new(2.4f, 3.9f, -0.4f), new(4.2f, 7.2f, -0.8f), 0.16f, Paint.Silver);
        mesh.Ball(4.2f, 7.2f, -0.8f, 0.24f, Paint.Silver, 6);
        // Two notes on their way out.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-2.4f, 5), (-0.4f, 5.8f)])
        {
            // Head, stem and flag are placed from the same x and y, so a note moves as one.
            mesh.Ball(x, y, 0.4f, 0.42f, Paint.Blue, 7);
            mesh.Box(x + 0.33f, y, 0.4f, 0.16f, 1.5f, 0.16f, Paint.Blue);
            mesh.Box(x + 0.6f, y + 1.3f, 0.4f, 0.7f, 0.25f, 0.16f, Paint.Blue);
        }
    }

    public static void Envelope(MeshBuilder mesh, Rgba paper)
    {
        using (mesh.At(0, 0, 0, roll: -6))
        {
            mesh.Box(0, 0, 0, 5.6f, 3.8f, 0.4f, paper, 0.08f);
            // Corners go counterclockwise as seen from the front, like the other triangles that
            // face +Z. The face of the paper is at 0.2, just behind the flap.
            mesh.Triangle(new(-2.7f, 3.75f, 0.22f), new(0, 1.5f, 0.3f), new(2.7f, 3.75f, 0.22f), paper.Shade(0.86f));
            mesh.Ball(0, 1.7f, 0.25f, 0.6f, Paint.Red, 8);
        }
    }

    static void EarlyPay(MeshBuilder mesh)
    {
        Envelope(mesh, Rgba.Of(0xF7E2B0));
        // The pitch turns the column's up into +Z, so its height becomes depth: the white face
        // ends at z = 1.36, and the hands start at 1.38.
        using (mesh.At(1.9f, 0.7f, 0.9f, pitch: 90))
        {
            mesh.Column(0, -0.2f, 0, 1.7f, 1.7f, 0.6f, Paint.Blue, 14, 0.1f);
            mesh.Column(0, 0.4f, 0, 1.35f, 1.35f, 0.06f, Paint.White, 14);
        }
        mesh.Box(1.9f, 0.7f, 1.42f, 0.2f, 1, 0.08f, Paint.Coal);
        // The shorter hand is rolled to point right while the longer one points up: three o'clock.
        using (mesh.At(1.9f, 0.7f, 1.42f, roll: -90)) mesh.Box(0, 0, 0, 0.2f, 0.75f, 0.08f, Paint.Coal);
    }

    static void DoorSign(MeshBuilder mesh, Rgba colour)
    {
        // Cord and nail stay outside the rolled frame, so just the board hangs askew.
        mesh.Pipe([new(-1.8f, 3.6f, 0), new(0, 5.4f, 0), new(1.8f, 3.6f, 0)], 0.18f, Paint.Cream, 5);
        mesh.Ball(0, 5.5f, 0, 0.35f, Paint.Brass, 7);
        using (mesh.At(0, 0, 0, roll: 3))
        {
            mesh.Box(0, 0, 0, 5.4f, 3.6f, 0.4f, colour, 0.2f);
            mesh.Box(0, 0.35f, 0.12f, 4.7f, 2.9f, 0.3f, Paint.Cream, 0.1f);
            // A face with a finger on its mouth.
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 0.9f, 2.1f, 0.3f, 0.7f, 0.2f, 0.1f, Paint.Coal);
            mesh.Box(0, 1.1f, 0.3f, 1.1f, 0.25f, 0.1f, Paint.Red);
            // Drawn further forward than the mouth, which it crosses: its front is at 0.46, that
            // of the mouth at 0.35.
            mesh.Box(0, 0.4f, 0.36f, 0.42f, 1.4f, 0.2f, Rgba.Of(0xDDA273), 0.1f);
        }
    }

    static void Cards(MeshBuilder mesh, Rgba back, Rgba front)
    {
        // back and front are the colours of the two cards. Depth follows x * 0.3, so the left one
        // is at -0.27 and lies behind the right one at 0.27.
        foreach (var (x, roll, colour) in (ReadOnlySpan<(float, float, Rgba)>)[(-0.9f, 13, back), (0.9f, -9, front)])
            using (mesh.At(x, 0, x * 0.3f, roll: roll))
            {
                mesh.Box(0, 0, 0, 3.4f, 4.8f, 0.25f, Paint.White, 0.1f);
                mesh.Box(0, 0.3f, 0.1f, 2.8f, 4.2f, 0.14f, colour, 0.06f);
                using (mesh.At(0, 2.4f, 0.25f)) BoxModels.Star(mesh, 1, 0.1f, Paint.Cream);
            }
    }
}
