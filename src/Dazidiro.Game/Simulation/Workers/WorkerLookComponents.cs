using System.Numerics;
using Dazidiro.Engine.Objects;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>What a worker can be seen doing.</summary>
public sealed class WorkerAnimatorComponent : IEntityComponent
{
    /// <summary>He has his hands full.</summary>
    public bool Tightening { get; set; }
    public bool Walk { get; set; }

    /// <summary>Of his steps or his work, in seconds.</summary>
    public float Time { get; set; }

    /// <summary>How wide his steps are now, from 0 to 1: nobody starts or stops at once.</summary>
    public float Reach { get; set; }
}

/// <summary>The boxes on a worker's back. They fly in from where he takes them and out to where he brings them.</summary>
public sealed class WorkerBoxesComponent(IReadOnlyList<TransferBox> boxes) : IEntityComponent
{
    public IReadOnlyList<TransferBox> Boxes => boxes;

    /// <summary>Where boxes come from or go to; null hides them in flight.</summary>
    public SceneNode? BoxTarget { get; set; }
}

/// <param name="place">Where it lies on the worker's back, in his own space.</param>
public sealed class TransferBox(SceneNode node, Vector3 place)
{
    public SceneNode Node => node;
    public Vector3 Place => place;
    public bool ShouldReceive { get; set; }
    public bool ShouldSend { get; set; }

    /// <summary>Since it took off, in seconds.</summary>
    public float Flight { get; set; }
}
