using System.Numerics;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Levels;

/// <summary>Moves the arm of a crane, in whatever step of its growth the crane is.</summary>
public sealed class CraneArm(SceneNode station)
{
    readonly SceneNode[] arms = [.. Enumerable.Range(0, StationLayout.Steps)
        .Select(step => station.Find($"{StationNodes.Step}{step}/{StationNodes.Arm}", inactive: true)!)];

    /// <param name="towardsTruck">0 hangs over the heap, 1 over the truck.</param>
    /// <param name="lowered">0 holds the tool up, 1 lets it down to the junk.</param>
    public void Pose(float towardsTruck, float lowered)
    {
        var yaw = float.Lerp(CraneLayout.OverHeap, CraneLayout.OverTruck, towardsTruck) * MathF.PI / 180;
        var rope = float.Lerp(CraneLayout.ShortRope, CraneLayout.LongRope, lowered);
        foreach (var arm in arms)
        {
            arm.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, yaw);
            for (var i = 0; i < arm.Children.Count; i++) // foreach would allocate, and cranes swing in every frame
            {
                var part = arm.Children[i];
                if (part.Name == StationNodes.Rope) part.LocalScale = new(1, rope, 1);
                else part.LocalPosition = part.LocalPosition.WithY(0.3f - rope);
            }
        }
    }
}
