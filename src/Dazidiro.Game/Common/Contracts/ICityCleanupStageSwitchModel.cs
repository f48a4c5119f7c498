namespace Dazidiro.Common;

/// <summary>The way from the junkyard to the city and back. The player's stage stays the junkyard, and so do its fuel and its milestones.</summary>
public interface ICityCleanupStageSwitchModel
{
    /// <summary>Nothing happens while another way is under way, and in an event.</summary>
    Task SwitchToCityCleanup();
    Task SwitchToDazidiro();
}
