/*
 * Moves a node up and down around its original height every three seconds between StartWiggle and
 * StopWiggle, leaving X alone.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Lets something hop now and then, so that it is seen.</summary>
public sealed class WigglePositionView(UiNode wiggleContainer) : UiBehaviour
{
    const float Interval = 3, HopDuration = 0.5f, HopHeight = 10;

    readonly float originalY = wiggleContainer.Position.Y;
    /// <summary>
    /// With t past HopDuration it begins at rest, so the first hop comes after a full interval.
    /// </summary>
    float intervalTimer, t = 1;
    bool isWiggling;

    public void StartWiggle() => isWiggling = true;

    public void StopWiggle()
    {
        if (!isWiggling) return;
        isWiggling = false;
        MoveTo(originalY);
    }

    protected override void OnUpdate()
    {
        if (!isWiggling) return;
        var seconds = Tree!.Clock.UnscaledDeltaTime;
        if (intervalTimer >= Interval) intervalTimer = t = 0;
        if (t >= HopDuration) MoveTo(originalY);
        else
        {
            // One whole sine wave in 0.5 seconds: 10 units up at 0.125, 10 down at 0.375.
            MoveTo(originalY - HopHeight * MathF.Sin(4 * MathF.PI * t)); // up first
            t += seconds;
        }
        intervalTimer += seconds;
    }

    void MoveTo(float y) => wiggleContainer.Position = wiggleContainer.Position.WithY(y);
}
