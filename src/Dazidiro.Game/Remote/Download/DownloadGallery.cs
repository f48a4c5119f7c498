using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Remote;

/// <summary>While something is on its way.</summary>
sealed class DownloadGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Waiting", Waiting),
        new("Download", Download),
    ];

    static UiNode Waiting()
    {
        var download = new PictureCard(380, "One More Take", "The town is on its way. It is mostly painted.",
            new PushButton("Later", ButtonStyle.Gray)).With(PictureKeys.Yard(LevelId.Event_WildWest), shines: true);
        download.Middle.Add(new DownloadBar(0.62f, "7.4 MB of 12 MB"));
        var waiting = new PictureCard(330, "Nobody opens yet", "Kito has knocked. He knocks again in 8 s.",
            new PushButton("Knock now", ButtonStyle.Green)).With(PictureKeys.Speaker("Kito", "Default"));
        return CardStack.Of(960, waiting, download);
    }

    static UiNode Download()
    {
        var ask = new PictureCard(360, "One More Take", "The town is 12 MB away.", new PushButton("Later", ButtonStyle.Gray),
            new PushButton("Fetch it", ButtonStyle.Green)).With(PictureKeys.Yard(LevelId.Event_WildWest), shines: true);
        var stuck = new PictureCard(330, "The truck got stuck", "Nothing is lost. It only needs a push.", new PushButton("Leave it", ButtonStyle.Gray),
            new PushButton("Push it", ButtonStyle.Green)).With(PictureKeys.Speaker("Marga", "Shocked"));
        stuck.Middle.Add(new DownloadBar(0.62f, "7.4 MB of 12 MB", isStuck: true));
        return CardStack.Of(960, ask, stuck);
    }
}
