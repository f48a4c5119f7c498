namespace Dazidiro.Ads;

/// <summary>How far the player has come with the questions.</summary>
public record DataPrivacyMilestonePayload(string DataPrivacyMilestone) : IDataPlatformPayload
{
    public string GetEventName() => "DataPrivacyMilestone";
}

public sealed record DataPrivacyAgeGateAttemptMilestonePayload(string DataPrivacyMilestone, int AgeAttempt, int AttemptCounter)
    : DataPrivacyMilestonePayload(DataPrivacyMilestone);
