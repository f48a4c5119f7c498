using System.ComponentModel;
using Newtonsoft.Json;

namespace Dazidiro.Ads;

/// <summary>What the consent kit knows.</summary>
[Category("Data Privacy")]
public sealed class ConsentKitDebug(IConsentKit kit, ILogger logger) : ICheatContainer
{
    public void LogConsentKit()
    {
        if (!kit.IsInitialized)
        {
            Log("Cannot Log ConsentKit info: Not initialized");
            return;
        }
        Log($"RulesetID: {kit.RulesetId}, SettingsID: {kit.SettingsId}, ConsentKit CMP Data: {kit.Variant}");
        kit.GetPurposes(purposes => Log("TCF data: " + JsonConvert.SerializeObject(purposes.ToDictionary(purpose => purpose.Id, purpose => purpose.Consent))));
    }

    void Log(string message) => logger.Log(LogLevel.Information, "[DATA PRIVACY] " + message);
}
