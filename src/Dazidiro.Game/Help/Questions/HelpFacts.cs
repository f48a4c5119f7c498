using Dazidiro.Analytics;
using Dazidiro.Economy;
using Dazidiro.Engine.Storage;
using Dazidiro.Progression;

namespace Dazidiro.Help;

/// <summary>What helps us to help.</summary>
public sealed class HelpFacts(
    IBuildInfoProvider buildInfo, IStageStateCollectionPersistence stages, IMilestoneCollectionPersistence milestones, NotesPermission notes,
    ProfileFolder profile)
{
    /// <summary>Null if he wants no notes.</summary>
    public string? NotesFolder => notes.Play.Value == true ? profile.Path : null;

    /// <summary>Which game it is and how far the player has come, in two lines that he can read himself.</summary>
    public string Text
    {
        get
        {
            var stage = stages.LastStageId.Value;
            var yard = LocalizationService.Localize($"Name.Dazidiro.{(int)stage}");
            var milestone = milestones.GetOrAdd(stage).HighestCompletedMilestoneId.Value + 2; // the one that is shown in the yard
            return $"Dazidiro {buildInfo.Version} ({buildInfo.BuildNumber}), {buildInfo.Platform}\n"
                + LocalizationService.Localize("CloudSave.Progress", yard, milestone);
        }
    }
}
