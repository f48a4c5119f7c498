namespace Dazidiro.Testing;

/// <summary>A profile folder of its own for one test.</summary>
public sealed class TemporaryProfile : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("dazidiro-");

    public string Path => folder.FullName;

    public void Dispose() => folder.Delete(recursive: true);
}
