using Dazidiro.Engine.Composition;

namespace Dazidiro.Tutorial;

/// <summary>One tutorial in the level that is being played.</summary>
public interface ITutorialModel
{
    TutorialId TutorialId { get; }
    IReadOnlyReactiveProperty<TutorialExecutionState> State { get; }
    IReadOnlyReactiveProperty<int> StepIndex { get; }
    bool IsCompleted { get; }

    /// <summary>It ends as if it had been played.</summary>
    void Skip();

    /// <summary>At once, whether it is time or not.</summary>
    void Begin();

    /// <summary>Makes all its steps, without starting any.</summary>
    /// <exception cref="Exception">One of them cannot be made here, or they are no tutorial.</exception>
    void CheckSteps();

    /// <summary>Gives the game back to the player, and begins anew when he has had some time for himself.</summary>
    void Restart();
}

/// <summary>Takes the steps of a tutorial from its script.</summary>
public sealed class GenericTutorialModel : ITutorialModel, IConcreteTutorialOptions, IInitializable
{
    readonly TutorialConfig config;
    readonly ITutorialStepFactory stepFactory;
    readonly ITutorialArrowModel arrow;
    readonly IDialogModel<TutorialId> talk;
    readonly TutorialPatience patience;
    readonly ITutorialPersistence persistence;
    readonly CustomFactory factory;
    readonly UnattendedSession? unattended;
    readonly TutorialRehearsalCheatContainer? rehearsal; // only where there is a debug console
    readonly TutorialModel engine;

    public GenericTutorialModel(
        TutorialId tutorialId, ITutorialCollectionConfig configs, ITutorialCollectionPersistence persistences, ITutorialStepFactory stepFactory,
        ITutorialArrowModel arrow, ITutorialModeModel mode, IDialogModel<TutorialId> talk, TutorialPatience patience, ITutorialCollectionModel collection,
        CustomFactory factory, ILogger logger, CustomLifecycleFactory lifecycles, IDisposer disposer, IBuildInfoProvider buildInfo,
        UnattendedSession? unattended = null, TutorialRehearsalCheatContainer? rehearsal = null)
    {
        config = configs.GetTutorialConfig(tutorialId);
        (this.stepFactory, this.arrow, this.factory, this.unattended) = (stepFactory, arrow, factory, unattended);
        (this.talk, this.patience, this.rehearsal) = (talk, patience, rehearsal);
        persistence = persistences[tutorialId];
        engine = new(persistence, this, logger, lifecycles, disposer, buildInfo.IsDebugBuild);
        engine.OnTutorialRestarted.Subscribe(_ =>
        {
            persistence.CurrentStepIndex.Value = 0;
            mode.LetGo();
        }).AddTo(disposer);
        collection.RegisterTutorialModel(this, disposer);
    }

    public TutorialId TutorialId => persistence.TutorialId;
    public IReadOnlyReactiveProperty<TutorialExecutionState> State => persistence.State;
    public IReadOnlyReactiveProperty<int> StepIndex => persistence.CurrentStepIndex;
    public bool IsCompleted => persistence.IsCompleted.Value;
    public ITutorialContext Context { private get; set; } = null!;

    public void Initialize()
    {
        engine.Initialize();
        if (!IsCompleted) persistence.CurrentStepIndex.Value = 0;
        if (unattended is not null) Skip();
    }

    public void Skip() => engine.SkipTutorial();
    public void Begin() => engine.Begin();
    public void Restart() => engine.Restart();
    public void CheckSteps() => TutorialStepValidator.AssertStepsAreValid($"{TutorialId}", [.. GetTutorialSteps().GetSequence()]);

    public TutorialStepsDTO GetTutorialSteps() =>
        new(stepFactory.CreateStartTutorialStep(TutorialId, Context.StepDisposer), config.Steps.Select(MakeStep),
            rehearsal is null ? factory.Create<EndTutorialModeStep>() : factory.Create<HeldEndTutorialModeStep>());

    public void OnEnterTutorialMode()
    {
        Context.TutorialDisposer.OnDisposal(EndTalk);
        engine.OnStepCompleted.Subscribe(_ =>
        {
            if (arrow.Target.Value is not null) arrow.HideArrows();
        }).AddTo(Context.TutorialDisposer);
        engine.StepIndex.Subscribe(index => persistence.CurrentStepIndex.Value = index).AddTo(Context.TutorialDisposer);
        if (!config.IsPatient) patience.Ends(engine.StepIndex).SubscribeBlind(Restart).AddTo(Context.TutorialDisposer);
    }

    public void OnExitTutorialMode(bool completed) { }

    /// <summary>Also when its level ends in the middle of a sentence.</summary>
    void EndTalk()
    {
        while (talk.Dialog.Value is not null) talk.Continue();
    }

    IIntermediateTutorialStep MakeStep(TutorialStepData entry)
    {
        var data = TutorialCollectionConfig.DataOf(entry);
        data.Populate(TutorialId, Context);
        return stepFactory.CreateTutorialStep(entry.Type, data);
    }
}
