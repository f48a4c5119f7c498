/*
 * Keeps the details of one commercial as JSON under a single key of the player preferences, where
 * they outlast the process. Assigning an empty optional deletes the key, and reading text that is
 * not valid JSON logs an error and gives an empty optional.
 */
using Newtonsoft.Json;

namespace Dazidiro.Ads;

/// <summary>A commercial during which the game ended.</summary>
public sealed record SerializableAdCrashDetails(
    string AdUnitIdentifier, string AdNetwork, string CreativeIdentifier, string AdPlacement, string? ReasonForCrash = null, double? Revenue = null,
    string? AdFunnelId = null, IReadOnlyDictionary<string, object>? Context = null);

/// <summary>Holds the commercial that is running, so that the next start can tell if it never ended.</summary>
public interface IInterruptedRewardedAdPersistence
{
    IOptional<SerializableAdCrashDetails> InterruptedRewardedAd { get; set; }
}

public sealed class InterruptedRewardedAdPersistence(PlayerPrefsStorage storage, ILogger logger) : IInterruptedRewardedAdPersistence
{
    public const string KPlayerPrefKey = "InterruptedAdDetails";

    public IOptional<SerializableAdCrashDetails> InterruptedRewardedAd
    {
        get
        {
            try
            {
                return storage.GetFromJson<SerializableAdCrashDetails>(KPlayerPrefKey).ToOptional();
            }
            catch (JsonException e)
            {
                logger.Error("The interrupted commercial cannot be read", e);
                // The stored text is left as it is; only the setter replaces or removes it.
                return Optional.Empty<SerializableAdCrashDetails>();
            }
        }
        // There is one slot, so a new commercial overwrites the details of the one before.
        set => value.Apply(details => storage.SetString(KPlayerPrefKey, JsonConvert.SerializeObject(details)), () => storage.DeleteKey(KPlayerPrefKey));
    }
}
