using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Shows the world behind the interface as the game's camera sees it.</summary>
public sealed class CanvasCameraAssigner(UiTree canvas, ICameraViewPool cameras) : IInitializable
{
    public void Initialize() => canvas.Camera = cameras.GetByType(CameraType.Game).Camera;
}
