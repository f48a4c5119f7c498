using System.Drawing;
using System.Numerics;

namespace Dazidiro.Foundation;

public static class RectExtensions
{
    /// <summary>The way back onto a rectangle that lies on the ground (its y along the world's z); zero for a point inside.</summary>
    public static Vector3 GetDistance(this RectangleF rect, Vector3 point) =>
        new(Back(point.X, rect.Left, rect.Right), 0, Back(point.Z, rect.Top, rect.Bottom));

    static float Back(float value, float min, float max) => value > max ? max - value : value < min ? min - value : 0;
}
