using System.Drawing;
using System.Numerics;

namespace Dazidiro.Engine.Objects;

/// <summary>The eye on the world, looking along its own +Z. Screen points are window pixels, y down.</summary>
public sealed class WorldCamera
{
    /// <summary>A viewport as large as the window.</summary>
    public static readonly RectangleF WholeWindow = new(0, 0, 1, 1);

    const float Near = 10, Far = 2000;

    public WorldCamera() => LookAt(Vector3.Zero);

    /// <summary>Switched off while a panel hides all of the world: then nobody draws it.</summary>
    public bool Enabled { get; set; } = true;

    public Vector3 Position { get; set; }
    public Quaternion Rotation { get; set; } = Quaternion.Identity;

    /// <summary>Vertical, in degrees. A wider window shows more at the sides.</summary>
    public float FieldOfView { get; set; } = 15;

    /// <summary>Size of the window in pixels; whoever draws keeps it up to date.</summary>
    public Vector2 Window { get; set; } = new(1080, 1920);

    /// <summary>The part of the window in which its picture lies, in shares of it from the upper left. The world goes on around that.</summary>
    public RectangleF Viewport { get; set; } = WholeWindow;

    /// <summary>Its picture in pixels.</summary>
    public Vector2 PictureSize => Window * new Vector2(Viewport.Width, Viewport.Height);

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Matrix4x4 View => Matrix4x4.CreateLookTo(Position, Forward, Up);
    public Matrix4x4 Projection =>
        Matrix4x4.CreatePerspectiveFieldOfView(FieldOfView * MathF.PI / 180, PictureSize.X / PictureSize.Y, Near, Far)
        * Matrix4x4.CreateScale(Viewport.Width, Viewport.Height, 1)
        * Matrix4x4.CreateTranslation(Viewport.Left + Viewport.Right - 1, 1 - Viewport.Top - Viewport.Bottom, 0);

    /// <param name="focus">What it has in the middle.</param>
    /// <param name="distance">From there, in units.</param>
    /// <param name="yaw">Degrees that it stands to the side; at 0 it looks along -Z.</param>
    /// <param name="pitch">Degrees that it looks down.</param>
    public void LookAt(Vector3 focus, float distance = 550, float yaw = 35, float pitch = 30)
    {
        Rotation = Quaternion.CreateFromYawPitchRoll((yaw + 180) * MathF.PI / 180, pitch * MathF.PI / 180, 0);
        Position = focus - Forward * distance;
    }

    /// <summary>How far in front of the eye a point lies; negative behind it.</summary>
    public float DepthOf(Vector3 point) => Vector3.Dot(point - Position, Forward);

    /// <summary>How many pixels a unit has, so far in front of the eye.</summary>
    public float UnitAt(float depth) => PictureSize.Y / 2 / MathF.Tan(FieldOfView * MathF.PI / 360) / depth;

    /// <summary>Meaningful for points in front of the eye.</summary>
    public Vector2 WorldToScreen(Vector3 point)
    {
        var clip = Vector4.Transform(point.WithW(1), View * Projection);
        return new Vector2(1 + clip.X / clip.W, 1 - clip.Y / clip.W) * Window / 2;
    }

    public Ray ScreenRay(Vector2 screen)
    {
        var half = MathF.Tan(FieldOfView * MathF.PI / 360);
        var offset = ((screen - Window * new Vector2(Viewport.X, Viewport.Y)) / PictureSize * 2 - Vector2.One)
            * new Vector2(half * PictureSize.X / PictureSize.Y, -half);
        var right = Vector3.Cross(Forward, Up);
        return new(Position, Vector3.Normalize(Forward + right * offset.X + Up * offset.Y));
    }
}
