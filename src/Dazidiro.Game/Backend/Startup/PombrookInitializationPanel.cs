/*
 * Shows a panel with a retry button on the loading layer while the service cannot be reached. Show
 * waits until Hide clears isShown, which the button does as well, or until the time is up. The
 * panel is built on the first Show and used again until Destroy drops it.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

/// <summary>Kito knocks at the service's door, over everything that is still loading.</summary>
public sealed class PombrookInitializationPanel(UiTree tree, BackendConnection connection) : IPombrookInitializationPanel
{
    const float PortraitSize = 330;

    UiNode? panel;
    bool isShown;

    public async Task Show(PombrookInitializationResult result, float autoRetryAfterSeconds)
    {
        // Built only when first needed; after Destroy the field is null, and the next Show makes a
        // new one.
        panel ??= tree[UiLayer.Loading].Add(MakePanel());
        panel.Active = isShown = true;
        panel.BringToFront();
        Knock(panel);
        try
        {
            // When the time runs out the panel stays visible, since only Hide takes it away.
            await TasksExtensions.WaitWhile(() => isShown, timeoutSeconds: autoRetryAfterSeconds);
        }
        catch (TimeoutException)
        {
            // Nobody has pressed the button, so the next try begins by itself.
        }
    }

    public void Hide()
    {
        isShown = false;
        if (panel is not null) panel.Active = false;
    }

    public void Destroy()
    {
        panel?.Destroy();
        panel = null;
    }

    /// <summary>
    /// Child 1 is the card, because MakePanel puts the shade in first. Another order there would
    /// shake the shade instead.
    /// </summary>
    static void Knock(UiNode panel) => panel.Children[1].PunchPosition(new(0, 24), 0.5f, vibrato: 4).Unscaled();

    UiNode MakePanel()
    {
        var retry = new PushButton(LocalizationService.Localize("Label.Retry")) { Name = "Retry" };
        retry.OnClickAsObservable().Subscribe(_ => Hide()).AddTo(retry.Lifetime);
        var card = new PictureCard(PortraitSize, LocalizationService.Localize("Panel.Offline.Title"),
            LocalizationService.Localize("Panel.Offline.Errors.Generic"), retry)
            .With(PictureKeys.Speaker("Kito", "Default"));
        card.Anchor = Anchor.Centre;
        // The extra line appears only if the connection has a setting, which is then named in it.
        if (connection.Setting is { } setting)
            card.Middle.Add(new Label(LocalizationService.Localize("Panel.Offline.LocalService", setting), UiStyle.Dark(30)) { Align = Align.Centre,
                Wraps = true });
        return new UiNode { Name = "ServiceWaiting", Anchor = Anchor.Fill, Children = { new Box(UiStyle.Shade) { Anchor = Anchor.Fill }, card } };
    }
}
