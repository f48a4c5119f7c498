using System.Numerics;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;

namespace Dazidiro.Levels;

/// <summary>Turns its node about its own axes for ever. All that turn equally fast stay in step, whenever they began.</summary>
sealed class Turning(Vector3 degreesPerSecond, GameClock clock) : Component
{
    Quaternion start;

    protected override void OnCreated() => start = Node.LocalRotation;

    protected override void OnUpdate()
    {
        var turn = degreesPerSecond * (float)(clock.Time % 3600) * (MathF.PI / 180);
        Node.LocalRotation = start * Quaternion.CreateFromYawPitchRoll(turn.Y, turn.X, turn.Z);
    }
}
