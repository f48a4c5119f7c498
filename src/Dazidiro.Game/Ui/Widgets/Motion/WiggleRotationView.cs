using System.Numerics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Lets something wobble and rest in turn. All that have the same settings move in step.</summary>
public sealed class WiggleRotationView(UiNode target) : UiBehaviour
{
    readonly Vector3 initialRotation = target.Rotation;

    /// <summary>Radians of the wobble's sine in a second, and degrees to each side.</summary>
    public float WiggleSpeed { get; init; } = 1;
    public float WiggleStrength { get; init; } = 30;

    public float WiggleDuration { get; init; } = 1;
    public float HoldDuration { get; init; } = 1;

    /// <summary>1 for each axis round which it wobbles; Z is that of a clock's hands.</summary>
    public Vector3 Axes { get; init; } = Vector3.UnitZ;

    protected override void OnLateUpdate()
    {
        var phase = (float)(Tree!.Clock.UnscaledTime % (WiggleDuration + HoldDuration));
        if (phase < WiggleDuration)
        {
            target.Rotation = Axes * WiggleStrength * MathF.Sin(phase * WiggleSpeed);
            return;
        }
        var away = initialRotation - target.Rotation;
        var step = Math.Clamp(Tree.Clock.UnscaledDeltaTime * WiggleSpeed, 0, 1);
        target.Rotation = away.Length() > 0.01f ? target.Rotation + away * step : initialRotation;
    }

    protected override void OnDisabled() => target.Rotation = initialRotation;
}
