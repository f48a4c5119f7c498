/*
 * Turns wear and service progress into what the sign shows, and compares wear with the previous
 * frame to notice help or repair.
 */
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Says what a truck's sign shows: how far it is served, and who can help when it has broken down.</summary>
public sealed class TruckUIVisualizationSystem : PerEntitySystem
{
    public override Type[] Filter { get; } =
        [typeof(TruckProgressUIComponent), typeof(DurabilityComponent), typeof(DurabilityUIComponent), typeof(TruckLookComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var service = entity.Get<TruckProgressUIComponent>();
        var wear = entity.Get<DurabilityComponent>();
        var shown = entity.Get<DurabilityUIComponent>();
        var isBusy = service.Progress.IsProcessing;
        // A broken truck shows the wrench while slowed and the maintenance sign once helped;
        // during service it shows neither.
        shown.ShowsWrench = wear is { IsSlowed: true, IsBroken: true } && !isBusy;
        shown.ShowsMaintenance = wear is { IsSlowed: false, IsBroken: true } && !isBusy;

        service.Progress.UpdateProgress(service.ProgressFill);
        if (!isBusy) service.ProgressFill = 0;

        // IsSlow and IsBroken in shown still hold the last frame's state, so they may be
        // overwritten only after this comparison. A null there counts as no change and brings no
        // sparkle.
        var helped = wear is { IsBroken: true, IsSlowed: false } && shown.IsSlow == true;
        var repaired = !wear.IsBroken && shown.IsBroken == true;
        if (helped || repaired) entity.Get<TruckLookComponent>().Sparkle();
        shown.IsBroken = wear.IsBroken;
        shown.IsSlow = wear.IsSlowed;
    }
}
