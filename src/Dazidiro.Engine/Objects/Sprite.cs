namespace Dazidiro.Engine.Objects;

/// <summary>A flat picture in the world that always faces the camera; the node's middle is its middle.</summary>
public sealed class Sprite(string picture, float size) : Component
{
    /// <summary>Key of the picture.</summary>
    public string Picture { get; set; } = picture;

    /// <summary>Width and height in units.</summary>
    public float Size { get; set; } = size;

    public Rgba Tint { get; set; } = Rgba.White;
}
