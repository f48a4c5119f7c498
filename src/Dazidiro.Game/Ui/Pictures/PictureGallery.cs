/*
 * Lists the picture keys in one gallery entry: the public constants of PictureKeys are read by
 * reflection, so a new constant appears without a change here.
 */
using System.Reflection;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>All icons and signs with their names.</summary>
sealed class PictureGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries => [new("Icons", Icons)];

    /// <summary>
    /// The constants are taken for strings; a public one of another type would fail the cast.
    /// </summary>
    static UiNode Icons() => new Grid
    {
        Columns = 9,
        Spacing = new(8, 10),
        Padding = 20,
        Width = 1080,
        Children =
        {
            typeof(PictureKeys).GetFields(BindingFlags.Public | BindingFlags.Static).Where(field => field.IsLiteral)
                .Select(field => new Column { Align = Align.Centre,
                    Children = { new IconTile((string)field.GetRawConstantValue()!, 96), new Label(field.Name, UiStyle.Caption) } }),
        },
    };
}
