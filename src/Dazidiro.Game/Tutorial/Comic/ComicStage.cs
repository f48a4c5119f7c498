using System.Numerics;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Tutorial;

/// <summary>How a picture is framed. Its core is seen whole in every window; a higher or wider one shows more round it.</summary>
/// <param name="Focus">The middle of the core.</param>
/// <param name="Width">Of the core, at the focus.</param>
readonly record struct ComicFrame(Vector3 Focus, float Distance, float Yaw, float Pitch, float Width, float Height)
{
    /// <param name="room">How much more than the core is seen: 1 is all of it, 1.1 a tenth more.</param>
    public void Aim(WorldCamera camera, float room)
    {
        camera.LookAt(Focus, Distance, Yaw, Pitch);
        var height = room * MathF.Max(Height, Width * camera.PictureSize.Y / camera.PictureSize.X);
        camera.FieldOfView = MathF.Atan(height / 2 / Distance) * 360 / MathF.PI;
    }
}

/// <summary>Builds the set of a picture from models and lights. While it stands nothing else of the world is seen.</summary>
sealed class ComicStage : IDisposable
{
    static readonly string[] Lanterns = ["Yellow", "Red", "White", "Pink"];

    readonly List<Action<float>> moves = [];
    readonly Scene scene;
    readonly SceneNode root;
    readonly Atmosphere before;

    public ComicStage(Scene scene)
    {
        this.scene = scene;
        before = scene.Atmosphere;
        scene.Shown = root = scene.Root.Add(new SceneNode("Comic"));
        root.Add(new DontDestroyObject()); // levels come and go behind it
    }

    public Atmosphere Atmosphere { set => scene.Atmosphere = value; }

    /// <summary>Everything as it is so many seconds after the picture has come.</summary>
    public void Show(float seconds)
    {
        foreach (var move in moves) move(seconds);
    }

    /// <summary>What moves is told the seconds, so that a tap can jump to the end.</summary>
    public void Move(Action<float> at) => moves.Add(at);

    public void Dispose()
    {
        root.Destroy();
        (scene.Shown, scene.Atmosphere) = (scene.Root, before);
    }

    /// <param name="moves">What doesn't is drawn once, as long as the camera rests.</param>
    public SceneNode Put(string model, float x = 0, float y = 0, float z = 0, float yaw = 0, float scale = 1, float pitch = 0, float roll = 0,
        Rgba? tint = null, bool moves = false) => root.Add(new SceneNode(model)
    {
        Model = model,
        IsStatic = !moves,
        LocalPosition = new(x, y, z),
        LocalScale = new(scale),
        LocalRotation = Quaternion.CreateFromYawPitchRoll(yaw * MathF.PI / 180, pitch * MathF.PI / 180, roll * MathF.PI / 180),
        Tint = tint ?? Rgba.White,
    });

    /// <summary>Light in the air, without lighting anything up.</summary>
    public SceneNode Shine(float x, float y, float z, float size, Rgba light, float softness = 1) =>
        Light("Shine", new(x, y, z), new(light, size) { Softness = softness });

    public SceneNode Beam(Vector3 from, Vector3 to, float width, Rgba light) =>
        Light("Beam", from, new(light, width) { Beam = to - from });

    /// <summary>Steam, smoke, mist and what is out of focus: it covers what is behind it.</summary>
    public SceneNode Puff(float x, float y, float z, float size, Rgba colour, float softness = 1) =>
        Light("Puff", new(x, y, z), new(colour, size) { IsLight = false, Softness = softness });

    /// <summary>Paper lanterns on a string that sags between its ends.</summary>
    public void LanternString(Vector3 from, Vector3 to, float sag, int count, float scale = 1, float shine = 0.5f)
    {
        Vector3 At(float part) => Vector3.Lerp(from, to, part) - new Vector3(0, sag * 4 * part * (1 - part), 0);
        const int parts = 18;
        for (var i = 0; i < parts; i++) Line(At(i / (float)parts), At((i + 1) / (float)parts), scale);
        for (var i = 0; i < count; i++)
        {
            var place = At((i + 0.5f) / count);
            Put($"Comic.Lantern.{Lanterns[i * 7 % 4]}", place.X, place.Y, place.Z, scale: scale);
            Shine(place.X, place.Y - 0.75f * scale, place.Z + 0.1f, 5.5f * scale, Rgba.Of(0xFF8C38, shine));
        }
    }

    SceneNode Light(string name, Vector3 place, Glow glow)
    {
        var node = root.Add(new SceneNode(name) { LocalPosition = place });
        node.Add(glow);
        return node;
    }

    void Line(Vector3 from, Vector3 to, float thickness = 1)
    {
        var way = to - from;
        var length = way.Length();
        var axis = Vector3.Cross(Vector3.UnitY, way / length);
        var turn = axis.Length() < 1e-4f ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), MathF.Acos(way.Y / length));
        root.Add(new SceneNode("String") { Model = "Comic.String", IsStatic = true, LocalPosition = from, LocalRotation = turn,
            LocalScale = new(thickness, length * 1.04f, thickness) });
    }
}
