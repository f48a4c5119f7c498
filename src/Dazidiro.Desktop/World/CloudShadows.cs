using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Engine.Objects;
using Raylib_cs;

namespace Dazidiro.Desktop.World;

/// <summary>Soft shadows of clouds drift over the land. Their shapes stand in the shader.</summary>
static class CloudShadows
{
    const float Opacity = 0.4f; // of the sunlight that they take
    const float HorizonAngleThreshold = 10, HorizonAngleFade = 10; // degrees: under a low sun there are none, then more and more

    static readonly Vector2 Wind = new(4.2f, 1.7f); // units a second

    /// <param name="surface">The shader in use.</param>
    /// <param name="light">That they shade.</param>
    public static void Set(ShaderProgram surface, Atmosphere light)
    {
        surface.Set("wind", Wind * (float)(Raylib.GetTime() % TimeSpan.FromHours(12).TotalSeconds));
        surface.Set("cloudShade", ShadeUnder(light));
    }

    /// <summary>The most that they take of the sunlight. Small sets under a lamp have none.</summary>
    public static float ShadeUnder(Atmosphere light) => light.Stage is null ? Opacity * FadeAt(light.ToSun) : 0;

    public static float FadeAt(Vector3 toSun)
    {
        var elevation = MathF.Asin(toSun.Y) * 180 / MathF.PI;
        return Math.Clamp((elevation - HorizonAngleThreshold) / HorizonAngleFade, 0, 1);
    }
}
