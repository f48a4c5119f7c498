using Dazidiro.Engine.Composition;

namespace Dazidiro.Tutorial;

/// <summary>Makes the steps of one kind, with the services of the level that bound it.</summary>
public interface ITutorialStepResolver
{
    TutorialStepType Id { get; }
    IIntermediateTutorialStep Create(BaseTutorialStepData data);
}

/// <summary>Makes the start step of one tutorial.</summary>
public interface IStartTutorialStepResolver
{
    TutorialId Id { get; }
    IStartTutorialStep Create(IDisposer stepDisposer);
}

public interface ITutorialStepFactory
{
    IStartTutorialStep CreateStartTutorialStep(TutorialId id, IDisposer stepDisposer);
    IIntermediateTutorialStep CreateTutorialStep(TutorialStepType type, BaseTutorialStepData data);
}

/// <summary>Who can make which steps. It is there as long as a savegame; levels come and go with what they can make.</summary>
public sealed class TutorialStepFactory : ITutorialStepFactory
{
    readonly Dictionary<TutorialId, IStartTutorialStepResolver> starts = [];
    readonly Dictionary<TutorialStepType, ITutorialStepResolver> steps = [];

    public IStartTutorialStep CreateStartTutorialStep(TutorialId id, IDisposer stepDisposer) => starts[id].Create(stepDisposer);
    public IIntermediateTutorialStep CreateTutorialStep(TutorialStepType type, BaseTutorialStepData data) => steps[type].Create(data);

    public void Register(ITutorialStepResolver resolver, IDisposer disposer) => Register(steps, resolver.Id, resolver, disposer);
    public void Register(IStartTutorialStepResolver resolver, IDisposer disposer) => Register(starts, resolver.Id, resolver, disposer);

    static void Register<TKey, TResolver>(Dictionary<TKey, TResolver> all, TKey key, TResolver resolver, IDisposer disposer)
        where TKey : notnull where TResolver : class
    {
        // The next level may be there before the last one has gone.
        all[key] = resolver;
        disposer.OnDisposal(() =>
        {
            if (all.GetValueOrDefault(key) == resolver) all.Remove(key);
        });
    }
}

public sealed class TutorialStepResolver<TStep, TData> : ITutorialStepResolver where TStep : class, IIntermediateTutorialStep where TData : BaseTutorialStepData
{
    readonly CustomFactory factory;

    public TutorialStepResolver(TutorialStepType type, CustomFactory factory, TutorialStepFactory registrar, IDisposer disposer)
    {
        this.factory = factory;
        Id = type;
        registrar.Register(this, disposer);
    }

    public TutorialStepType Id { get; }

    public IIntermediateTutorialStep Create(BaseTutorialStepData data) => factory.Create<TStep>((TData)data);
}

public sealed class StartTutorialStepResolver<TStep> : IStartTutorialStepResolver where TStep : class, IStartTutorialStep
{
    readonly CustomFactory factory;

    public StartTutorialStepResolver(TutorialId id, CustomFactory factory, TutorialStepFactory registrar, IDisposer disposer)
    {
        this.factory = factory;
        Id = id;
        registrar.Register(this, disposer);
    }

    public TutorialId Id { get; }

    public IStartTutorialStep Create(IDisposer stepDisposer) => factory.Create<TStep>(stepDisposer);
}
