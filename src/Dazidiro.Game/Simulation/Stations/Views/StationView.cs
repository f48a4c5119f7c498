using Dazidiro.App;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Simulation;

/// <summary>A station as it stands in the world: asleep, or open and grown so far. Its parts are named in <see cref="StationNodes"/>.</summary>
public sealed class StationView
{
    readonly SceneNode root, asleep, open;
    readonly SceneNode[] steps;
    readonly IProgressionComponent[] growing;

    /// <param name="root">The node of the station.</param>
    /// <param name="entity">Null for a garage.</param>
    public StationView(SceneNode root, MonoEntity? entity)
    {
        this.root = root;
        asleep = Part(StationNodes.Asleep);
        open = Part(StationNodes.Open);
        steps = [.. Enumerable.Range(0, StationLayout.Steps).Select(step => Part($"{StationNodes.Open}/{StationNodes.Step}{step}"))];
        growing = [.. (entity?.Components ?? []).OfType<IProgressionComponent>()];
        Sign = Part(StationNodes.Sign);
        Manager = Part($"{StationNodes.Open}/{StationNodes.Manager}");
    }

    /// <summary>Above the station, for what is to be read there.</summary>
    public SceneNode Sign { get; }

    /// <summary>Where its manager stands.</summary>
    public SceneNode Manager { get; }

    public bool IsVisible { set => root.Active = value; }

    public bool IsUnlocked { set => (asleep.Active, open.Active) = (!value, value); }

    /// <summary>From 0; the last step also stands for all beyond.</summary>
    public int ProgressionIndex
    {
        set
        {
            var shown = Math.Clamp(value, 0, steps.Length - 1);
            for (var step = 0; step < steps.Length; step++) steps[step].Active = step == shown;
            foreach (var component in growing) component.ProgressionIndex = shown;
        }
    }

    SceneNode Part(string path) => root.Find(path, inactive: true) ?? throw new KeyNotFoundException($"{root.Name} has no {path}");
}
