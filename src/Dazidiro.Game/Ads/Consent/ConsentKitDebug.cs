/*
 * Writes the state of the consent kit to the log, on demand, for comparison with what the privacy
 * service holds.
 */
using System.ComponentModel;
using Newtonsoft.Json;

namespace Dazidiro.Ads;

/// <summary>What the consent kit knows, and whether the player's answers still fit.</summary>
[Category("Data Privacy")]
public sealed class ConsentKitDebug(IConsentKit kit, IDataPrivacyService privacy, IDataPrivacyState state, ILogger logger) : ICheatContainer
{
    public void LogConsentKit()
    {
        // Nothing else is read from the kit before it is initialised.
        if (!kit.IsInitialized)
        {
            Log("Cannot Log ConsentKit info: Not initialized");
            return;
        }
        Log($"RulesetID: {kit.RulesetId}, SettingsID: {kit.SettingsId}, ConsentKit CMP Data: {kit.Variant}");
        Log($"The player was asked by {(privacy.RegulationIs(state.GetRegulation()) ? "the law that applies" : $"another law, {privacy.Regulation}")}");
        // The purposes come through a callback. A consent not yet given stays null in the JSON,
        // distinct from false.
        kit.GetPurposes(purposes => Log("TCF data: " + JsonConvert.SerializeObject(purposes.ToDictionary(purpose => purpose.Id, purpose => purpose.Consent))));
    }

    void Log(string message) => logger.Log(LogLevel.Information, "[DATA PRIVACY] " + message);
}
