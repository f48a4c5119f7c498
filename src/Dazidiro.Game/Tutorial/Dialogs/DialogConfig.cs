namespace Dazidiro.Tutorial;

/// <summary>Dialogs that belong to a moment of the game; people name them by number.</summary>
public readonly record struct DialogId(int Id);

public sealed class RewardDialogPage : DialogPage
{
    public LocalizedString Text { get; set; }
}

public sealed record DialogReward(RewardFeedbackType RewardFeedbackType, GameItemType GameItemType, int SubType, double Amount);

public sealed class RewardDialogText
{
    public DialogVisualizationType Visualization { get; set; }
    public RewardDialogPage[] Pages { get; set; } = [];

    /// <summary>The player's before the first page, shown after the last one.</summary>
    public DialogReward[] Rewards { get; set; } = [];
}

public sealed record DialogConfigId(int Id, RewardDialogText[]? DialogTexts);

/// <summary>What people say at certain moments. The service may send it anew.</summary>
public class DialogRemoteConfig
{
    /// <summary>Seconds for which taps on a new page don't count.</summary>
    public float DialogContinueDelay { get; set; } = 0.7f;

    public DialogConfigId[] Dialogs { get; set; } = [];
}

/// <summary>The dialogs that hold while the service sends none.</summary>
public sealed class DialogConfig : DialogRemoteConfig;
