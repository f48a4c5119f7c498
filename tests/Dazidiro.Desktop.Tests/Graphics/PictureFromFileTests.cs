/*
 * Writes a tiny PNG and a tiny JPEG to temporary files and checks that PictureFromFile can load
 * both.
 */
using Dazidiro.Desktop.Pictures;

namespace Dazidiro.Desktop.Tests;

public sealed class PictureFromFileTests
{
    // One gray pixel each.
    const string Png = "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNkYPhfDwAChwGA60e6kgAAAABJRU5ErkJggg==";
    const string Jpeg = "/9j/4AAQSkZJRgABAQEASABIAAD/2wBDAP"
        + "//////////////////////////////////////////////////////////////////////////////////////wgALCAABAAEBAREA"
        + "/8QAFBABAAAAAAAAAAAAAAAAAAAAAP/aAAgBAQABPxA=";

    [Theory]
    [InlineData(".png", Png)]
    [InlineData(".jpg", Jpeg)]
    public void What_is_sent_can_be_shown(string extension, string file)
    {
        var path = Path.Combine(Path.GetTempPath(), Guid.NewGuid() + extension);
        File.WriteAllBytes(path, Convert.FromBase64String(file));
        // Even a single pixel comes back as 64 by 64 with four values each, 16384 in all; a null
        // from Load fails the comparison too.
        Assert.Equal(64 * 64 * 4, PictureFromFile.Load(path, 64)?.Pixels.Length);
        File.Delete(path);
    }
}
