/*
 * Holds three cards in one place, for progress, for an error and for a missing connection, and
 * shows one of them at a time. The controller calls Show when the panel opens, feeds ProgressBar
 * while the pack is coming and switches the card by the ShowProgress, ShowError and
 * ShowNoConnection methods. The cards share the header, but the pack's picture lies on the
 * progress card alone, as the other two show a speaker.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Remote;

/// <summary>A truck brings the pack. It may get stuck, or nobody may be there who sends one.</summary>
public sealed class RemoteContentDownloadProcessPanelView : PanelView
{
    /// <summary>
    /// Parent of the three cards, so that the transitions can be given one node, whichever card is
    /// active.
    /// </summary>
    readonly UiNode place = new() { Anchor = Anchor.Fill };
    readonly PictureCard progress, error, noConnection;
    UiNode? picture;

    public RemoteContentDownloadProcessPanelView()
    {
        LeaveButton.Face.SetText(() => LocalizationService.Localize("Label.Cancel"));
        progress = Card(360, "Progress", LeaveButton);
        progress.Middle.Add(ProgressBar);
        error = Card(330, "Error", ErrorButtons.Cancel, ErrorButtons.Retry).With(PictureKeys.Speaker("Marga", "Shocked"));
        error.Middle.Add(StuckBar);
        noConnection = Card(330, "NoConnection", NoConnectionButtons.Cancel, NoConnectionButtons.Retry).With(PictureKeys.Speaker("Kito", "Default"));
        Children.Add([new Box(UiStyle.Shade) { Anchor = Anchor.Fill }, place]);
        place.Children.Add([progress, error, noConnection]);
        OpenTransition = PanelTransitions.RiseIn(this, place);
        CloseTransition = PanelTransitions.SinkOut(this, place);
    }

    public PushButton LeaveButton { get; } = new("", ButtonStyle.Gray) { Name = "Leave" };
    public DownloadButtons ErrorButtons { get; } = new();
    public DownloadButtons NoConnectionButtons { get; } = new();
    public DownloadBar ProgressBar { get; } = new();
    DownloadBar StuckBar { get; } = new(isStuck: true);

    public void Show(string picture, string header)
    {
        this.picture?.Destroy();
        this.picture = progress.Put(picture, shines: true);
        foreach (var card in new[] { progress, error, noConnection }) card.TitleText.Text = header;
        // Brings back the progress card if the panel was last left on a failure.
        ShowProgress();
    }

    public void ShowProgress() => Show(progress);

    /// <summary>The truck stays where it was.</summary>
    public void ShowError()
    {
        // The error card has a bar of its own, so value and text are copied: stuck at 0.62, the
        // tilted truck stands at 0.62, too. ProgressBar must therefore be up to date before this
        // is called.
        StuckBar.Show(ProgressBar.Value, ProgressBar.Text);
        Show(error);
    }

    public void ShowNoConnection() => Show(noConnection);

    static PictureCard Card(float size, string text, params UiNode[] buttons)
    {
        // Title and description start empty: Show sets the title, and the description comes from
        // the key that ends in the given text, such as Panel.RemoteContent.Download.Error.
        var card = new PictureCard(size, "", "", buttons) { Anchor = Anchor.Centre };
        card.DescriptionText.SetText(() => LocalizationService.Localize("Panel.RemoteContent.Download." + text));
        return card;
    }

    void Show(PictureCard shown)
    {
        // Sets all three, so the card shown before is switched off in the same step.
        foreach (var card in new[] { progress, error, noConnection }) card.Active = card == shown;
    }
}

/// <summary>What can be done when a pack does not come.</summary>
public sealed class DownloadButtons
{
    /// <summary>
    /// Both failure cards have their own pair, and the controller connects the two pairs in the
    /// same way.
    /// </summary>
    public DownloadButtons()
    {
        Retry.Face.SetText(() => LocalizationService.Localize("Label.Retry"));
        Cancel.Face.SetText(() => LocalizationService.Localize("Label.Cancel"));
    }

    public PushButton Retry { get; } = new("", ButtonStyle.Green) { Name = "Retry" };
    public PushButton Cancel { get; } = new("", ButtonStyle.Gray) { Name = "Cancel" };
}
