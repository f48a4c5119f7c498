namespace Dazidiro.Common;

/// <summary>The way from the junkyard to the city and back. The player's stage stays the junkyard, and so do its fuel and its milestones.</summary>
public interface ICityCleanupStageSwitchModel
{
    Task SwitchToCityCleanup();
    Task SwitchToDazidiro();
}
