using System.Numerics;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;

namespace Dazidiro.Ui;

/// <summary>Lets the world tremble. Runs behind whatever puts the camera to its place in each fixed step.</summary>
public sealed class CameraShakerView(WorldCamera camera, GameClock clock) : IFixedTickable
{
    const float Strength = 1.2f; // units, at first

    float duration, left;

    /// <summary>Less and less.</summary>
    public void Shake(float seconds) => duration = left = seconds;

    public void FixedTick()
    {
        if (left <= 0) return;
        camera.Position += new Vector3(Any(), Any(), Any()) * (Strength * left / duration);
        left -= clock.FixedDeltaTime;
    }

    static float Any() => Random.Shared.NextSingle() * 2 - 1;
}
