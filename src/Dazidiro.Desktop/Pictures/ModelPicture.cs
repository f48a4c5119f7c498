using System.Numerics;

namespace Dazidiro.Desktop.Pictures;

/// <summary>How a model sits for its picture. It fills the picture by itself, so there is nothing to aim.</summary>
/// <param name="Model">The key of the model.</param>
/// <param name="Yaw">Degrees that we stand to its side.</param>
/// <param name="Pitch">Degrees that we look down on it.</param>
/// <param name="Size">Pixels; large ones are for faces that fill a dialog.</param>
/// <param name="Frame">What it shows, where many pictures must have the same measure.</param>
/// <param name="Lamp">Where the light comes from.</param>
/// <param name="Turns">It goes round as long as it shows.</param>
/// <param name="Set">For a picture with a world round its models; then that says everything else.</param>
sealed record ModelPicture(
    string Model, float Yaw = 35, float Pitch = 28, int Size = 192, PictureFrame? Frame = null, PictureLamp Lamp = PictureLamp.Above, bool Turns = false,
        PictureSet? Set = null);

/// <param name="Centre">The middle of the picture in the model's own space.</param>
/// <param name="Reach">Half its side, in units.</param>
readonly record struct PictureFrame(Vector3 Centre, float Reach);

enum PictureLamp
{
    Above,

    /// <summary>For faces and hands, which are seen from their front.</summary>
    Front,

    /// <summary>Lets shadows fall on the ground beside the model.</summary>
    Side,
}
