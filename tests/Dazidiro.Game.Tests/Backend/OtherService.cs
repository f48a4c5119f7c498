using System.Globalization;
using System.Runtime.CompilerServices;

namespace Dazidiro.Backend.Tests;

/// <summary>
/// Makes another service of ours that keeps to the protocol, too: its answers to downloads and transactions say nothing of the
/// slot, and the main slot keeps its number when it is exchanged with the backup, but gets a new one when it is not.
/// </summary>
/// <param name="ahead">By how much the number of the main slot is above ours.</param>
sealed class OtherService(StrongBox<int> ahead) : DelegatingHandler
{
    const string Version = "X-Savegame-Version";

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        var (path, query) = (request.RequestUri!.AbsolutePath, request.RequestUri.Query);
        var isMain = query.Contains("?saveGameKey=0", StringComparison.Ordinal);
        if (isMain && int.TryParse(path[(path.LastIndexOf('/') + 1)..], out var known))
            request.RequestUri = new(request.RequestUri, $"{known - ahead.Value}{query}");

        var answer = await base.SendAsync(request, cancellationToken);
        var isTransaction = path.EndsWith("/transaction", StringComparison.Ordinal);
        if (isTransaction) ahead.Value += query.Contains("shouldSwapMainWithBackup=true", StringComparison.Ordinal) ? -1 : 1;
        if (isTransaction || request.Method == HttpMethod.Get)
        {
            foreach (var (name, _) in answer.Headers.ToArray())
                if (name.StartsWith("X-Savegame", StringComparison.Ordinal)) answer.Headers.Remove(name);
        }
        else if (isMain && answer.Headers.TryGetValues(Version, out var ours))
        {
            answer.Headers.Remove(Version);
            answer.Headers.Add(Version, $"{int.Parse(ours.Single(), CultureInfo.InvariantCulture) + ahead.Value}");
        }
        return answer;
    }
}
