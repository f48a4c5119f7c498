using System.Drawing;
using System.Numerics;
using Dazidiro.Levels;

namespace Dazidiro.Ui;

/// <summary>Where the camera may look in a level.</summary>
/// <param name="BoundsRect">Ground that it may show; its X is the world's x, its Y the world's z.</param>
/// <param name="InitialFocusPoint">What it looks at first.</param>
/// <param name="InitialFlyOverPath">The way on which it shows the whole junkyard.</param>
public sealed record CameraBoundaries(LevelId Level, RectangleF BoundsRect, Vector3 InitialFocusPoint, IReadOnlyList<Vector3> InitialFlyOverPath)
{
    public static readonly CameraBoundaries None = new(LevelId.None, default, default, [default]);

    public static CameraBoundaries Of(LevelId level, LevelCamera camera) =>
        new(level, RectangleF.FromLTRB(camera.Left, camera.Far, camera.Right, camera.Near), camera.Focus.FromPlaneXZ(),
            [.. camera.FlyOver.Select(VectorExtensions.FromPlaneXZ)]);
}

public interface ICameraBoundariesProvider
{
    /// <summary>Those of the last level that was entered.</summary>
    IReadOnlyReactiveProperty<CameraBoundaries> Boundaries { get; }
}

public interface ICameraBoundariesModifier
{
    void SetBoundaries(CameraBoundaries value);
}

public sealed class CameraBoundariesModel(IDisposer disposer) : ICameraBoundariesProvider, ICameraBoundariesModifier
{
    readonly ReactiveProperty<CameraBoundaries> boundaries = new ReactiveProperty<CameraBoundaries>(CameraBoundaries.None).AddTo(disposer);

    public IReadOnlyReactiveProperty<CameraBoundaries> Boundaries => boundaries;

    public void SetBoundaries(CameraBoundaries value) => boundaries.Value = value;
}
