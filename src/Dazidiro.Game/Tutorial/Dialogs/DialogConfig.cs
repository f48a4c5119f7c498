using Newtonsoft.Json;

namespace Dazidiro.Tutorial;

/// <summary>Dialogs that belong to a moment of the game; people name them by number.</summary>
public readonly record struct DialogId(int Id);

public sealed class RewardDialogPage : DialogPage
{
    public RewardDialogPage() => (Portrait, Anchoring) = (CharacterId.Default, DialogAnchoring.Center0);

    public LocalizedString Text { get; set; }
}

/// <param name="RewardFeedbackType">How it is shown.</param>
/// <param name="Reward">What the player gets.</param>
public sealed record RewardFeedbackDto(RewardFeedbackType RewardFeedbackType, [property: JsonRequired] RewardItem Reward);

public sealed class RewardDialogText
{
    public DialogVisualizationType Visualization { get; set; }
    public RewardDialogPage[] Pages { get; set; } = [];

    /// <summary>The player's before the first page, shown after the last one.</summary>
    public RewardFeedbackDto[] Rewards { get; set; } = [];
}

public sealed record DialogConfigId(int Id, RewardDialogText[]? DialogTexts);

/// <summary>How dark the yard is behind a page: 1 for as dark as it gets, 0 for not at all.</summary>
public sealed record BackgroundAlphaMapping(DialogVisualizationType Visualization, float Alpha);

/// <summary>What people say at certain moments. The service may send it anew.</summary>
[CreateSchema(Configuration = "DialogConfig")]
public class DialogRemoteConfig
{
    /// <summary>Seconds for which taps on a new page don't count.</summary>
    public float DialogContinueDelay { get; set; } = 0.7f;

    public BackgroundAlphaMapping[] BackgroundAlphaMapping { get; set; } =
        [new(DialogVisualizationType.Default, 1), new(DialogVisualizationType.Hint, 1)];

    public DialogConfigId[] Dialogs { get; set; } = [];
}

/// <summary>The dialogs that hold while the service sends none.</summary>
public sealed class DialogConfig : DialogRemoteConfig;
