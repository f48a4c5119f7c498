/*
 * Follows whether the savegame writer is failing. A failure shows a message that gets Remind as
 * its callback; Remind starts a banner every two minutes, and the end of the failure stops it with
 * a last banner.
 */
using System.Reactive.Disposables;
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Ui;

/// <summary>Tells the player while he plays on that nothing of it is kept, reminds him of it now and then, and says when it is again.</summary>
public sealed class UnsavedGameNotice(
    AsyncLocalSavegameFileWriter writer, IGenericFeedbackPanelService messages, IFeedbackBannerModel banner, IDisposer disposer) : IInitializable
{
    static readonly TimeSpan Interval = TimeSpan.FromMinutes(2);

    /// <summary>
    /// Holds one interval at most: setting another one, or null, disposes the one before.
    /// </summary>
    readonly SerialDisposable reminders = new SerialDisposable().AddTo(disposer);

    public void Initialize()
    {
        writer.IsFailing.IfTrue().SubscribeBlind(Warn).AddTo(disposer);
        // Skips the state at the start, or a game without any trouble would begin with the news
        // that it is saved again.
        writer.IsFailing.Skip(1).Where(isFailing => !isFailing).SubscribeBlind(Relieve).AddTo(disposer);
    }

    void Warn() => messages.Show(
        LocalizationService.Localize("Feedback.NotSaved.Title"), LocalizationService.Localize("Feedback.NotSaved"), PictureKeys.Speaker("Marga", "Shocked"),
        Remind);

    void Remind()
    {
        // The writer may have recovered before this runs; reminders started then would go on with
        // nothing to stop them.
        if (writer.IsFailing.Value)
            reminders.Disposable = Observable.Interval(Interval, MainThread.UnscaledScheduler).SubscribeBlind(() => Say("Feedback.NotSaved"));
    }

    void Relieve()
    {
        reminders.Disposable = null;
        Say("Feedback.SavedAgain");
    }

    void Say(string text) => banner.ShowBanner(LocalizationService.Localize(text));
}
