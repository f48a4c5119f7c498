using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Ui;

/// <summary>Tells the player while he plays on that nothing of it is kept, and when it is again.</summary>
public sealed class UnsavedGameNotice(AsyncLocalSavegameFileWriter writer, IFeedbackBannerModel banner, IDisposer disposer) : IInitializable
{
    static readonly TimeSpan Interval = TimeSpan.FromMinutes(2);

    public void Initialize()
    {
        writer.IsFailing
            .Select(isFailing => isFailing ? Observable.Timer(TimeSpan.Zero, Interval, MainThread.UnscaledScheduler) : Observable.Empty<long>())
            .Switch().SubscribeBlind(() => Say("Feedback.NotSaved")).AddTo(disposer);
        writer.IsFailing.Skip(1).Where(isFailing => !isFailing).SubscribeBlind(() => Say("Feedback.SavedAgain")).AddTo(disposer);
    }

    void Say(string text) => banner.ShowBanner(LocalizationService.Localize(text));
}
