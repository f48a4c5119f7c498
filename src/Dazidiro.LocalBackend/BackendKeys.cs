using System.Security.Cryptography;
using System.Text;

namespace Dazidiro.LocalBackend;

/// <summary>
/// What proves to the service that a request comes from the game: made by chance for each data folder, and never shown. A
/// client must have the same.
/// </summary>
public sealed class BackendKeys
{
    /// <summary>In the service's data folder.</summary>
    public const string FileName = "keys.json";

    const string Alphanumerics = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

    public string ApiKey { get; init; } = "";
    public string AuthSalt { get; init; } = "";
    public int HashIterations { get; init; } = 1000; // enough, as the key in the password is random

    /// <summary>What the answers of the analytics endpoint tell clients to send along with what they upload.</summary>
    public string AnalyticsKey { get; init; } = "";

    bool IsWhole => ApiKey.Length > 0 && AuthSalt.Length > 0 && AnalyticsKey.Length > 0 && HashIterations > 0;

    public static BackendKeys LoadOrCreate(string dataFolder, ILogger? logger = null)
    {
        var path = Path.Combine(dataFolder, FileName);
        if (StoredJson.Read<BackendKeys>(path, logger) is { IsWhole: true } known) return known;
        var keys = new BackendKeys
        {
            ApiKey = Convert.ToBase64String(RandomNumberGenerator.GetBytes(42)),
            AuthSalt = RandomNumberGenerator.GetString(Alphanumerics, 32),
            AnalyticsKey = RandomNumberGenerator.GetString(Alphanumerics, 32),
        };
        StoredJson.Write(path, keys);
        if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(path, UnixFileMode.UserRead | UnixFileMode.UserWrite);
        return keys;
    }

    /// <summary>What a device signs the savegames of a player with: 64 hexadecimal digits.</summary>
    public string HashFor(string player, string device) =>
        Convert.ToHexStringLower(
            Rfc2898DeriveBytes.Pbkdf2(player + device + ApiKey, Encoding.UTF8.GetBytes(AuthSalt), HashIterations, HashAlgorithmName.SHA1, 32));

    /// <summary>Compares secrets in a time that tells nothing about them.</summary>
    internal static bool AreEqual(string a, string b) => CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(a), Encoding.UTF8.GetBytes(b));

    public override string ToString() => "(keys of the service)";
}
