namespace Dazidiro.Desktop.Pictures;

/// <summary>How a model sits for its picture. It fills the picture by itself, so there is nothing to aim.</summary>
/// <param name="Model">Key of the model.</param>
/// <param name="Yaw">Degrees that we stand to its side.</param>
/// <param name="Pitch">Degrees that we look down on it.</param>
/// <param name="Size">Pixels; large ones are for faces that fill a dialog.</param>
sealed record ModelPicture(string Model, float Yaw = 35, float Pitch = 28, int Size = 192);
