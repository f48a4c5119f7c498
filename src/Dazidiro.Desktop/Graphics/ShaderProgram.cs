using System.Numerics;
using System.Text;
using Dazidiro.Engine.Objects;
using Raylib_cs;

namespace Dazidiro.Desktop.Graphics;

/// <summary>A pair of shaders from the folder Shaders (built into the program), with names for their uniforms.</summary>
sealed unsafe class ShaderProgram : IDisposable
{
    readonly uint id;
    readonly Dictionary<string, int> places = [];

    /// <param name="name">Of the two files, "World" for World.vert and World.frag.</param>
    /// <param name="defines">Constants for both, "TAPS 25".</param>
    public ShaderProgram(string name, params string[] defines)
    {
        fixed (byte* vertex = Source(name + ".vert", defines), fragment = Source(name + ".frag", defines))
            id = Rlgl.LoadShaderCode((sbyte*)vertex, (sbyte*)fragment);
        if (id == 0 || id == Rlgl.GetShaderIdDefault()) throw new InvalidOperationException($"The shader {name} cannot be built by this graphics driver");
    }

    public void Use() => Rlgl.EnableShader(id);

    // The binding keeps rows where the shader wants columns.
    public void Set(string uniform, Matrix4x4 value) => Rlgl.SetUniformMatrix(Place(uniform), Matrix4x4.Transpose(value));
    public void Set(string uniform, Vector3 value) => Rlgl.SetUniform(Place(uniform), &value, (int)ShaderUniformDataType.Vec3, 1);
    public void Set(string uniform, Vector2 value) => Rlgl.SetUniform(Place(uniform), &value, (int)ShaderUniformDataType.Vec2, 1);
    public void Set(string uniform, float value) => Rlgl.SetUniform(Place(uniform), &value, (int)ShaderUniformDataType.Float, 1);

    public void Set(string uniform, Rgba value) => Set(uniform, new Vector3(value.R, value.G, value.B));

    /// <summary>Sun and sky.</summary>
    public void Set(Atmosphere light)
    {
        Set("toSun", light.ToSun);
        Set("sunlight", light.Sunlight);
        Set("skyAbove", light.SkyAbove);
        Set("skyBelow", light.SkyBelow);
    }

    /// <summary>Binds the texture to a slot and the sampler to that slot.</summary>
    public void Set(string sampler, uint texture, int slot)
    {
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
        Rlgl.SetUniform(Place(sampler), &slot, (int)ShaderUniformDataType.Int, 1);
        Rlgl.ActiveTextureSlot(0);
    }

    public void Dispose() => Rlgl.UnloadShaderProgram(id);

    int Place(string uniform)
    {
        if (places.TryGetValue(uniform, out var place)) return place;
        fixed (byte* name = Encoding.ASCII.GetBytes(uniform + '\0'))
            return places[uniform] = Rlgl.GetLocationUniform(id, (sbyte*)name);
    }

    /// <summary>A line "#include Walk.glsl" stands for that file.</summary>
    static byte[] Source(string file, string[] defines)
    {
        var lines = Read(file).Split('\n').Select(line => line.StartsWith("#include ") ? Read(line["#include ".Length..].Trim()) : line);
        var head = "#version 330\n" + string.Concat(defines.Select(define => $"#define {define}\n"));
        return Encoding.ASCII.GetBytes(head + lines.ToMultiLineString() + '\0');
    }

    static string Read(string file)
    {
        using var stream = typeof(ShaderProgram).Assembly.GetManifestResourceStream(file)
            ?? throw new InvalidOperationException($"There is no shader file {file}");
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    }
}
