using Dazidiro.Engine.Time;

namespace Dazidiro.Ui;

public interface ICloseGameService
{
    /// <summary>Everything is saved as when the window is closed.</summary>
    void CloseGame();
}

public sealed class CloseGameService(FrameLoop loop) : ICloseGameService
{
    public void CloseGame() => loop.Quit();
}
