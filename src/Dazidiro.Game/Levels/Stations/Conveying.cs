using System.Numerics;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;

namespace Dazidiro.Levels;

/// <summary>Moves a row of equal things along its own X and starts again after each: it looks like an endless belt.</summary>
sealed class Conveying(float spacing, GameClock clock) : Component
{
    const float Speed = 1.6f; // units a second

    Vector3 start;

    protected override void OnCreated() => start = Node.LocalPosition;

    protected override void OnUpdate() => Node.LocalPosition = start + new Vector3((float)(clock.Time * Speed % spacing), 0, 0);
}
