using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Ui;

/// <summary>Each savegame comes with a camera of its own. Whoever outlives that asks here for the one that is there.</summary>
public interface ICameraViewPool
{
    /// <exception cref="KeyNotFoundException">There is none.</exception>
    CameraView GetByType(CameraType type);

    bool TryGetByType(CameraType type, [NotNullWhen(true)] out CameraView? view);

    /// <summary>It takes the place of an earlier one of its type.</summary>
    void Register(CameraView view);

    void Unregister(CameraView view);
}

public sealed class CameraViewPool : ICameraViewPool
{
    readonly Dictionary<CameraType, CameraView> views = [];

    public CameraView GetByType(CameraType type) => views[type];
    public bool TryGetByType(CameraType type, [NotNullWhen(true)] out CameraView? view) => views.TryGetValue(type, out view);
    public void Register(CameraView view) => views[view.Type] = view;
    public void Unregister(CameraView view) => views.Remove(view.Type);
}
