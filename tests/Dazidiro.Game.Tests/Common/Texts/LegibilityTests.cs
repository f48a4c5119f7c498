/*
 * Builds every gallery entry in five languages and gathers the labels whose text had to shrink too
 * far or sticks out. The faults are collected and asserted once at the end, so a failing run names
 * all of them with entry and language.
 */
using Dazidiro.App;
using Dazidiro.Engine.Interface;
using Dazidiro.Testing;

namespace Dazidiro.Common.Tests;

public sealed class LegibilityTests : IDisposable
{
    const float SmallestShare = 0.6f; // of the size that a text was given

    public void Dispose() => LocalizationService.Reset();

    [Fact]
    public async Task Every_screen_has_room_for_the_longer_languages()
    {
        await using var game = PlayedGame.Start(binder =>
        {
            binder.Install<CommonProjectInstaller>();
            binder.Install<GalleryInstaller>();
        });
        var tree = game.Resolve<UiTree>();
        var tooLong = new List<string>();
        foreach (var language in new[] { Language.German, Language.French, Language.PortugueseLatam, Language.Polish, Language.Ukrainian })
        {
            // Set before the entries are built, so that their labels are measured with the texts
            // of this language.
            LocalizationService.DefaultLanguage = language;
            foreach (var entry in game.Resolve<IEnumerable<IGallery>>().SelectMany(gallery => gallery.Entries))
                game.Do(() =>
                {
                    var shown = tree[UiLayer.Panels].Add(entry.Build());
                    // Empty labels are passed over. A shrinkage of 0.59 is a fault, one of exactly
                    // 0.6 is not.
                    tooLong.AddRange(shown.GetAll<Label>().Where(label => label.Text.Length > 0 && (label.Shrinkage < SmallestShare || label.SticksOut))
                        .Select(label => $"{entry.Name} in {language}: {label.PlainText}"));
                    shown.Active = false;
                });
        }
        Assert.Empty(tooLong);
    }
}
