namespace Dazidiro.Desktop.Pictures;

/// <summary>How a model sits for its picture. It fills the picture by itself, so there is nothing to aim.</summary>
/// <param name="Model">Key of the model.</param>
/// <param name="Yaw">Degrees that we stand to its side.</param>
/// <param name="Pitch">Degrees that we look down on it.</param>
/// <param name="Size">Pixels; large ones are for faces that fill a dialog.</param>
sealed record ModelPicture(string Model, float Yaw = 35, float Pitch = 28, int Size = 192)
{
    /// <summary>A picture has the key of the model that it shows; the first word of it tells how the model sits.</summary>
    public static ModelPicture Of(string key) => key.Split('.')[0] switch
    {
        "Portrait" => new(key, Yaw: 20, Pitch: 10, Size: 384),
        "Icon" => new(key, Yaw: 25, Pitch: 20),
        _ => new(key),
    };
}
