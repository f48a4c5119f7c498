using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>
/// Somebody whole who can act. Measures are those of <see cref="Face"/>: the shoulders stand on y = 0, the feet on
/// <see cref="Ground"/>, 15 units below the top of the head; the scale of the world is <see cref="Scale"/>.
/// </summary>
/// <param name="Body">Chest and clothes.</param>
/// <param name="Head">With hair and hat; it turns about the neck.</param>
sealed record Actor(Rgba Skin, Rgba Sleeves, Rgba Legs, Action<MeshBuilder> Body, Action<MeshBuilder>? Head = null)
{
    public const float Ground = -7.4f, Scale = 0.3f;
    const float Hips = -2.6f, UpperArm = 2.9f, Forearm = 2.7f, Thigh = 2.6f, Shin = 2.6f;

    /// <summary>Stands at the builder's place, his feet on its ground.</summary>
    public void Play(MeshBuilder mesh, Pose pose)
    {
        using (mesh.At(0, -Ground * Scale, 0, scale: Scale))
        {
            var torso = Turn(pose.Bend, pose.Twist, pose.Lean, new(0, Hips, 0)) * Matrix4x4.CreateTranslation(pose.Hips);
            using (mesh.At(torso))
            {
                mesh.Box(0, -2.3f, 0, 5.4f, 2.6f, 3.3f, Sleeves, 0.4f);
                Body(mesh);
                if (Head is not null) using (mesh.At(Turn(pose.Nod, pose.Look, pose.Tilt, new(0, 2.9f, 0)))) Head(mesh);
            }
            using (mesh.At(pose.Hips.X, pose.Hips.Y + Hips - 0.9f, pose.Hips.Z)) mesh.Box(0, 0, 0, 4.9f, 1.5f, 3.1f, Legs, 0.4f);

            foreach (var (side, hand) in (ReadOnlySpan<(float, Vector3)>)[(-1, pose.LeftHand), (1, pose.RightHand)])
            {
                var shoulder = Vector3.Transform(new(side * 2.95f, 2f, 0), torso);
                var elbow = Joint(shoulder, hand, UpperArm, Forearm, new(side * 0.8f, -1, -0.5f));
                Limb(mesh, shoulder, elbow, 1.75f, Sleeves);
                Limb(mesh, elbow, hand, 1.5f, Sleeves.Shade(0.96f));
                mesh.Ball(hand.X, hand.Y, hand.Z, 0.82f, Skin, 7);
            }
            foreach (var (side, foot) in (ReadOnlySpan<(float, Foot)>)[(-1, pose.LeftFoot), (1, pose.RightFoot)])
            {
                var hip = pose.Hips + new Vector3(side * 1.3f, Hips - 0.3f, 0);
                var knee = Joint(hip, foot.Place, Thigh, Shin, new(side * 0.15f, 0, 1));
                Limb(mesh, hip, knee, 2.1f, Legs);
                Limb(mesh, knee, foot.Place, 1.8f, Legs.Shade(0.95f));
                using (mesh.At(foot.Place.X, foot.Place.Y, foot.Place.Z, foot.Turn, foot.Pitch))
                    mesh.Box(0, -0.75f, 0.45f, 2.1f, 1.3f, 3.1f, Paint.Coal, 0.35f);
            }
        }
    }

    static void Limb(MeshBuilder mesh, Vector3 from, Vector3 to, float thickness, Rgba colour)
    {
        mesh.Beam(from, to, thickness, colour, 7);
        mesh.Ball(to.X, to.Y, to.Z, thickness * 0.5f, colour, 7);
    }

    /// <summary>Where elbow or knee is, if the end is there; it bends towards the hint.</summary>
    static Vector3 Joint(Vector3 from, Vector3 to, float upper, float lower, Vector3 hint)
    {
        var way = to - from;
        var length = Math.Clamp(way.Length(), 0.3f, upper + lower - 0.02f);
        var along = Vector3.Normalize(way);
        var bend = Vector3.Normalize(hint - along * Vector3.Dot(hint, along));
        var at = (upper * upper - lower * lower + length * length) / (2 * length);
        return from + along * at + bend * MathF.Sqrt(MathF.Max(0, upper * upper - at * at));
    }

    static Matrix4x4 Turn(float pitch, float yaw, float roll, Vector3 about) =>
        Matrix4x4.CreateTranslation(-about) * Matrix4x4.CreateFromYawPitchRoll(yaw * MathF.PI / 180, pitch * MathF.PI / 180,
            roll * MathF.PI / 180) * Matrix4x4.CreateTranslation(about);
}

/// <summary>How somebody stands. Angles are degrees, places those of <see cref="Face"/>; left is the side of -X.</summary>
sealed record Pose
{
    /// <summary>Of the chest about the hips: forwards, to the side, round.</summary>
    public float Bend { get; init; }
    public float Lean { get; init; }
    public float Twist { get; init; }

    /// <summary>Of the head about the neck: down, round, to the side.</summary>
    public float Nod { get; init; }
    public float Look { get; init; }
    public float Tilt { get; init; }

    /// <summary>Away from where they are when he stands upright.</summary>
    public Vector3 Hips { get; init; }

    public Vector3 LeftHand { get; init; } = new(-3.9f, -3, 0.6f);
    public Vector3 RightHand { get; init; } = new(3.9f, -3, 0.6f);
    public Foot LeftFoot { get; init; } = new(new(-1.4f, Actor.Ground + 0.75f, 0), -12);
    public Foot RightFoot { get; init; } = new(new(1.4f, Actor.Ground + 0.75f, 0), 12);
}

readonly record struct Foot(Vector3 Place, float Turn = 0, float Pitch = 0);
