/*
 * Owns the shader for scenes with more than plain light and fills in its uniforms. The number of
 * lamps is compiled into the shader, so Set writes that many array entries each time, whatever the
 * scene has.
 */
using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Desktop.World;

/// <summary>The shader for scenes with lamps, haze or a spotlight; it settles the light for each pixel.</summary>
sealed class MoodLight(Quality quality) : IDisposable
{
    /// <summary>
    /// Built once, so that setting the lamps makes no new strings.
    /// </summary>
    readonly string[] places = Numbered("lampPlaces"), lights = Numbered("lampLights"), reaches = Numbered("lampReaches");

    public ShaderProgram Shader { get; } = new("Mood", $"SHADOW_TAPS {quality.ShadowTaps}", $"LAMPS {Atmosphere.MostLamps}");

    /// <summary>What plain light has not; the shader must be in use.</summary>
    public void Set(Atmosphere light, Vector3 eye)
    {
        Shader.Set("eye", eye);
        Shader.Set("pool", light.Pool.Place);
        Shader.Set("poolReach", light.Pool.Reach);
        Shader.Set("haze", light.Haze);
        Shader.Set("hazeMost", light.Haze.A);
        Shader.Set("hazeReach", new Vector2(light.HazeReach.From, light.HazeReach.To));
        Shader.Set("mistHeight", light.MistHeight);
        for (var i = 0; i < Atmosphere.MostLamps; i++)
        {
            // Unused places get a black lamp with a tiny reach above zero, else lamps of an
            // earlier scene would shine on. Lamps past the limit are left out.
            var lamp = i < light.Lamps.Count ? light.Lamps[i] : new(default, 0.001f, Rgba.Black);
            Shader.Set(places[i], lamp.Place);
            Shader.Set(lights[i], new Vector3(lamp.Light.R, lamp.Light.G, lamp.Light.B) * lamp.Strength);
            Shader.Set(reaches[i], lamp.Reach);
        }
    }

    public void Dispose() => Shader.Dispose();

    /// <summary>
    /// Gives "lampPlaces[0]", "lampPlaces[1]" and so on, as uniform array elements are addressed.
    /// </summary>
    static string[] Numbered(string name) => [.. Enumerable.Range(0, Atmosphere.MostLamps).Select(i => $"{name}[{i}]")];
}
