using System.Numerics;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Desktop.Pictures;

/// <summary>
/// A whole little world for one picture: its models are one recipe, and this says where we stand, what the sky is like and
/// how the light falls. Seen with perspective.
/// </summary>
/// <param name="Eye">Where we stand.</param>
/// <param name="Target">What is in the middle.</param>
/// <param name="Field">Degrees from top to bottom.</param>
/// <param name="Aspect">Width to height; a wide picture is kept narrower than it is shown.</param>
/// <param name="SkyTop">The sky runs from this colour …</param>
/// <param name="SkyBottom">… down to this one.</param>
/// <param name="Light">Only sun and sky of it.</param>
sealed record PictureSet(Vector3 Eye, Vector3 Target, float Field, float Aspect, Rgba SkyTop, Rgba SkyBottom, Atmosphere Light)
{
    /// <summary>Lamps that shine into the air.</summary>
    public Halo[] Halos { get; init; } = [];

    /// <summary>How far round the target shadows are drawn.</summary>
    public float Reach { get; init; } = 60;

    /// <summary>Pixels along each side.</summary>
    public int Size { get; init; } = 768;
}

/// <param name="Place">Its middle.</param>
/// <param name="Radius">In units, where it has faded out.</param>
/// <param name="Light">Added to what is there.</param>
/// <param name="IsBehind">Shines on the sky alone, so that things stay dark and clear before it.</param>
readonly record struct Halo(Vector3 Place, float Radius, Rgba Light, bool IsBehind = false);
