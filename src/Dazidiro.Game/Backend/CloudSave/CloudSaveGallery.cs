/*
 * Shows the cloud save's views with made-up contents, so that they can be looked at without a
 * service or a savegame. Entries pairs each key with a method, and nothing is built until that
 * method is called.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

/// <summary>A savegame here, and one in the cloud.</summary>
sealed class CloudSaveGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("CloudSave.Conflict", Conflict),
        new("CloudSave.States", CloudStates),
    ];

    /// <summary>
    /// Each side is ahead in one thing, so both marks can be seen: the computer is newer, the cloud
    /// has more. The bar's share matches its text, as 62/72 is about 0.86.
    /// </summary>
    static CloudSaveConflictView Conflict() => new(
        new("Thing.Computer", "This computer", LevelId.Dazidiro_3, 0.31f, "31/100", "2 Dec", "Today", "12h 40m", isNewer: true, hasMore: false, "Keep this"),
        new("Thing.Cloud", "The cloud", LevelId.Dazidiro_2, 0.86f, "62/72", "18 Nov", "Sunday", "30h 05m", isNewer: false, hasMore: true, "Keep this"),
        "Which yard is yours?", "The other one goes into the drawer. We don't throw yards away.");

    /// <summary>
    /// On the middle card the drawer and the cloud stand aside at 250 and -240, which leaves the
    /// middle to the larger yard.
    /// </summary>
    static UiNode CloudStates() => CardStack.Of(640,
        new PictureCard(250, "Both the same", "Play here, play there. The yard comes along.", new PushButton("Good", ButtonStyle.Green)).With("Thing.Cloud",
            aside: 120).With("Thing.Computer", aside: -120),
        new PictureCard(250, "Take the cloud's yard?", "Back Soon goes into the drawer.", new PushButton("Back", ButtonStyle.Gray),
            new PushButton("Yes, take it", ButtonStyle.Green)).With("Thing.Drawer", aside: 250, scale: 0.62f).With(PictureKeys.Yard(LevelId.Dazidiro_2),
            scale: 1.12f).With("Thing.Cloud", aside: -240, scale: 0.66f),
        new PictureCard(250, "The cloud is out of reach", "The yard works without it. We try again later.",
            new PushButton("Back", ButtonStyle.Gray)).With("Thing.Cloud.Unplugged"));
}
