using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Tweens;
using Dazidiro.Entities;
using Dazidiro.Levels;

namespace Dazidiro.Simulation;

/// <summary>A station as it stands in the world: asleep, or open and grown so far. Its parts are named in <see cref="StationNodes"/>.</summary>
public sealed class StationView
{
    readonly SceneNode root, asleep, open;
    readonly SceneNode[] steps;
    readonly IProgressionComponent? growing;
    Tween? swelling;

    /// <param name="root">The node of the station.</param>
    /// <param name="entity">Null for a garage.</param>
    public StationView(SceneNode root, MonoEntity? entity)
    {
        this.root = root;
        asleep = Part(StationNodes.Asleep);
        open = Part(StationNodes.Open);
        steps = [.. Enumerable.Range(0, StationLayout.Steps).Select(step => Part($"{StationNodes.Open}/{StationNodes.Step}{step}"))];
        entity?.TryGet<IProgressionComponent>(out growing);
    }

    public bool IsVisible { set => root.Active = value; }

    public bool IsUnlocked { set => (asleep.Active, open.Active) = (!value, value); }

    /// <summary>From 0; the last step also stands for all beyond.</summary>
    public int ProgressionIndex
    {
        set
        {
            var shown = Math.Clamp(value, 0, steps.Length - 1);
            for (var step = 0; step < steps.Length; step++) steps[step].Active = step == shown;
            growing?.ProgressionIndex = shown;
        }
    }

    /// <summary>What turns on a workshop's tower.</summary>
    public string Product
    {
        set
        {
            foreach (var step in steps)
                if (step.Find(StationNodes.Product, inactive: true) is { } product) product.Model = ModelKeys.Product(value);
        }
    }

    /// <summary>It has got better: it swells for a moment.</summary>
    public void PlayUpgradeAnimation()
    {
        swelling?.Kill(complete: true);
        swelling = open.PunchScale(0.06f, 0.35f, vibrato: 2);
    }

    SceneNode Part(string path) => root.Find(path, inactive: true) ?? throw new KeyNotFoundException($"{root.Name} has no {path}");
}
