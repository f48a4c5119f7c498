using Dazidiro.Engine.Objects;

namespace Dazidiro.Ui;

/// <summary>A camera of the world; others find it in the pool as long as it is there.</summary>
public abstract class CameraView
{
    protected CameraView(CameraType type, WorldCamera camera, ICameraViewPool viewPool, IDisposer disposer)
    {
        (Type, Camera, Disposer) = (type, camera, disposer);
        viewPool.Register(this);
        disposer.OnDisposal(() => viewPool.Unregister(this));
    }

    public CameraType Type { get; }
    public WorldCamera Camera { get; }

    protected IDisposer Disposer { get; }
}
