using System.Drawing;
using System.Numerics;

namespace Dazidiro.Cheats;

/// <summary>Walls round the ground that the camera may show.</summary>
public readonly record struct GameCameraBoundariesColliderData(Bounds Left, Bounds Top, Bounds Right, Bounds Bottom)
{
    const float Thickness = 1, Height = 8;

    /// <param name="ground">Its X is the world's x, its Y the world's z; the top of the screen is its smallest.</param>
    public static GameCameraBoundariesColliderData Around(RectangleF ground)
    {
        var (x, z) = (ground.X + ground.Width / 2, ground.Y + ground.Height / 2);
        return new(Wall(ground.Left, z, Thickness, ground.Height), Wall(x, ground.Top, ground.Width, Thickness),
            Wall(ground.Right, z, Thickness, ground.Height), Wall(x, ground.Bottom, ground.Width, Thickness));
    }

    static Bounds Wall(float x, float z, float width, float depth) => new(new(x, Height / 2, z), new Vector3(width, Height, depth) / 2);
}
