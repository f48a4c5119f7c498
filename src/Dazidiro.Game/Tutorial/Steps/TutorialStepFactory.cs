using Dazidiro.Engine.Composition;

namespace Dazidiro.Tutorial;

/// <summary>Knows how to make one thing, with the services of the level that bound it.</summary>
public interface IBaseTutorialStepResolver<out TKey>
{
    TKey Id { get; }
}

/// <summary>Makes the steps of one kind.</summary>
public interface ITutorialStepResolver : IBaseTutorialStepResolver<TutorialStepType>
{
    IIntermediateTutorialStep Create(BaseTutorialStepData data);
}

/// <summary>Makes the start step of one tutorial.</summary>
public interface IStartTutorialStepResolver : IBaseTutorialStepResolver<TutorialId>
{
    IStartTutorialStep Create(IDisposer stepDisposer);
}

public interface ITutorialStepFactory
{
    IStartTutorialStep CreateStartTutorialStep(TutorialId id, IDisposer stepDisposer);
    IIntermediateTutorialStep CreateTutorialStep(TutorialStepType type, BaseTutorialStepData data);
}

/// <summary>Where a level says what it can make. It is forgotten with the level.</summary>
public interface ITutorialStepRegistar
{
    void RegisterResolver(ITutorialStepResolver resolver, IDisposer disposer);
    void RegisterResolver(IStartTutorialStepResolver resolver, IDisposer disposer);
}

/// <summary>Who can make which steps. It is there as long as a savegame; levels come and go with what they can make.</summary>
public sealed class TutorialStepFactory : ITutorialStepFactory, ITutorialStepRegistar
{
    readonly Dictionary<TutorialId, IStartTutorialStepResolver> starts = [];
    readonly Dictionary<TutorialStepType, ITutorialStepResolver> steps = [];

    public IStartTutorialStep CreateStartTutorialStep(TutorialId id, IDisposer stepDisposer) => starts[id].Create(stepDisposer);
    public IIntermediateTutorialStep CreateTutorialStep(TutorialStepType type, BaseTutorialStepData data) => steps[type].Create(data);

    public void RegisterResolver(ITutorialStepResolver resolver, IDisposer disposer) => Register(steps, resolver, disposer);
    public void RegisterResolver(IStartTutorialStepResolver resolver, IDisposer disposer) => Register(starts, resolver, disposer);

    static void Register<TKey, TResolver>(Dictionary<TKey, TResolver> all, TResolver resolver, IDisposer disposer)
        where TKey : notnull where TResolver : class, IBaseTutorialStepResolver<TKey>
    {
        // The next level may be there before the last one has gone.
        all[resolver.Id] = resolver;
        disposer.OnDisposal(() =>
        {
            if (all.GetValueOrDefault(resolver.Id) == resolver) all.Remove(resolver.Id);
        });
    }
}

public sealed class TutorialStepResolver<TStep, TData> : ITutorialStepResolver where TStep : class, IIntermediateTutorialStep where TData : BaseTutorialStepData
{
    readonly CustomFactory factory;

    public TutorialStepResolver(TutorialStepType type, CustomFactory factory, ITutorialStepRegistar registrar, IDisposer disposer)
    {
        this.factory = factory;
        Id = type;
        registrar.RegisterResolver(this, disposer);
    }

    public TutorialStepType Id { get; }

    public IIntermediateTutorialStep Create(BaseTutorialStepData data) => factory.Create<TStep>((TData)data);
}

public sealed class StartTutorialStepResolver<TStep> : IStartTutorialStepResolver where TStep : class, IStartTutorialStep
{
    readonly CustomFactory factory;

    public StartTutorialStepResolver(TutorialId id, CustomFactory factory, ITutorialStepRegistar registrar, IDisposer disposer)
    {
        this.factory = factory;
        Id = id;
        registrar.RegisterResolver(this, disposer);
    }

    public TutorialId Id { get; }

    public IStartTutorialStep Create(IDisposer stepDisposer) => factory.Create<TStep>(stepDisposer);
}
