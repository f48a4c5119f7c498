/*
 * Shows an error text with the mission's id, stays at 0 of 1 and never completes, so its reward
 * cannot be collected and it holds its slot until CompleteMission is called for it.
 */
namespace Dazidiro.Progression;

/// <summary>Holds the place of a mission that cannot be counted.</summary>
public sealed class FallbackMissionProgressStrategy(int missionId) : IMissionProgressStrategy
{
    public IReadOnlyReactiveProperty<string> MissionDescription { get; } = new ReactiveProperty<string>($"#ERROR# {missionId}");
    public IReadOnlyReactiveProperty<bool> IsCompleted { get; } = new ReactiveProperty<bool>(false);
    public IReadOnlyReactiveProperty<(double Current, double Required)> Progress { get; } = new ReactiveProperty<(double, double)>((0, 1));
}
