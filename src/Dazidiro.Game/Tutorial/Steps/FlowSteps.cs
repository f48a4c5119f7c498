using Dazidiro.Analytics;
using Dazidiro.Simulation;

namespace Dazidiro.Tutorial;

public sealed class LabelTutorialStepData : BaseTutorialStepData
{
    public string LabelText { get; set; } = "";
}

/// <summary>Marks a place in a script.</summary>
public sealed class LabelTutorialStep(LabelTutorialStepData data) : AbstractTutorialStep(data)
{
    public override void Start() => Complete();
}

/// <summary>Moments of a tutorial that are counted.</summary>
public enum TutorialEvent
{
    TutorialStart = 0,
    TutorialComplete = 1,
    InitialTutorialUnlockPickUpStation = 10,
    InitialTutorialUnlockDropOffStation = 11,
    InitialTutorialUnlockRecycleStation = 12,
    InitialTutorialUpgradePickUpStation = 13,
    InitialTutorialCompleteMission = 14,
}

public sealed class PublishTutorialEventTutorialStepData : BaseTutorialStepData
{
    public TutorialEvent TutorialEvent { get; set; }
}

public sealed class PublishTutorialEventStep(PublishTutorialEventTutorialStepData data, IProgressionMilestoneEventBus events) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        events.Publish(new("TutorialEvent", new Dictionary<string, object>
        {
            [ProgressionEventContext.TutorialId] = data.TutorialId.GetStringRepresentation()!,
            [ProgressionEventContext.TutorialStep] = data.TutorialEvent.ToString(),
        }));
        Complete();
    }
}

public sealed class PublishMarketingTutorialCompletionEventStep(NoStepData data, ITutorialEventBus events) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        events.Publish(new(data.TutorialId.GetStringRepresentation()!, new Dictionary<string, object>()));
        Complete();
    }
}

public sealed class DisableStationButtonsTutorialStepData : BaseTutorialStepData
{
    public StationType StationType { get; set; }

    /// <summary>-1 for none at all.</summary>
    public int StationId { get; set; }
}

/// <summary>Only this station can be opened, and steps that leave open which one they mean are about it.</summary>
public sealed class DisableStationButtonsTutorialStep(
    DisableStationButtonsTutorialStepData data, IStationPanelBlockerModel blocker, ITutorialVariablesModel variables) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        (blocker.ExceptionStationType, blocker.ExceptionStationId) = (data.StationType, data.StationId);
        foreach (var key in new[] { TutorialVariable.UpgradeableId, TutorialVariable.GiveUpgradeCostId }) variables.Set(key, $"{data.StationId}");
        // However the tutorial ends, the others answer again.
        data.Context.TutorialDisposer.OnDisposal(() => (blocker.ExceptionStationType, blocker.ExceptionStationId) = (null, null));
        Complete();
    }
}

public sealed class EnableStationButtonsTutorialStep(NoStepData data, IStationPanelBlockerModel blocker) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        (blocker.ExceptionStationType, blocker.ExceptionStationId) = (null, null);
        Complete();
    }
}

/// <summary>Gives the game back to the player. Every tutorial ends with it.</summary>
public class EndTutorialModeStep(ITutorialModeModel mode) : AbstractTutorialStep(new NoStepData()), IEndTutorialStep
{
    public sealed override bool DelayStepCompletion => true;

    public sealed override void Start() => AwaitEndInternal(() =>
    {
        if (mode.IsActive.Value) mode.Exit();
        Complete();
    });

    /// <summary>For an end that comes later than the last step.</summary>
    protected virtual void AwaitEndInternal(Action complete) => complete();
}
