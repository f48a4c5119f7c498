using System.Numerics;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;

namespace Dazidiro.Levels;

/// <summary>Carries its node round a line for ever, looking ahead: gondolas, gulls, a monorail.</summary>
/// <param name="start">Where on the line it is at first, from 0 to 1.</param>
sealed class Riding(Vector3[] line, float speed, float start, GameClock clock) : Component
{
    readonly float[] lengths = [.. line.Select((point, i) => Vector3.Distance(point, line[(i + 1) % line.Length]))];

    protected override void OnUpdate()
    {
        var whole = lengths.Sum();
        var way = (float)((clock.Time * speed + start * whole) % whole);
        var i = 0;
        while (i < lengths.Length - 1 && way > lengths[i]) way -= lengths[i++];
        var (from, to) = (line[i], line[(i + 1) % line.Length]);
        Node.LocalPosition = Vector3.Lerp(from, to, way / lengths[i]);
        Node.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(to.X - from.X, to.Z - from.Z));
    }
}
