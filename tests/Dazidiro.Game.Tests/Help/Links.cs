namespace Dazidiro.Help.Tests;

/// <summary>Addresses that the game has for the length of a test.</summary>
sealed class Links : IDisposable
{
    readonly WebLinksConfig usual = WebLinks.Config;

    public Links(WebLinksConfig links) => WebLinks.Config = links;

    public void Dispose() => WebLinks.Config = usual;
}
