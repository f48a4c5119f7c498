using System.Numerics;
using System.Runtime.InteropServices;

namespace Dazidiro.Desktop.World;

/// <summary>Where one copy of a mesh stands, its tint, and its stride if it walks.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly struct WorldInstance(in Matrix4x4 world, uint tint, float stride = 0)
{
    public static readonly WorldInstance AsItIs = new(Matrix4x4.Identity, uint.MaxValue);

    readonly Vector4 x = new(world.M11, world.M21, world.M31, world.M41);
    readonly Vector4 y = new(world.M12, world.M22, world.M32, world.M42);
    readonly Vector4 z = new(world.M13, world.M23, world.M33, world.M43);
    readonly uint tint = tint;
    readonly float stride = stride;
}
