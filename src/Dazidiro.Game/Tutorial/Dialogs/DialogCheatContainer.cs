/*
 * Setting SkipDialogs passes the value on to each given dialog; reading it returns the last value
 * set here, not what the dialogs hold.
 */
namespace Dazidiro.Tutorial;

/// <summary>For whoever has read them often enough.</summary>
[ColorCategory("Tutorials", CategoryColors.Feature)]
public sealed class DialogCheatContainer(IReadOnlyList<ICheatDialogModel> dialogs) : ICheatContainer
{
    bool skipsDialogs;

    public bool SkipDialogs
    {
        get => skipsDialogs;
        set
        {
            skipsDialogs = value;
            foreach (var dialog in dialogs) dialog.SkipDialog = value;
        }
    }
}
