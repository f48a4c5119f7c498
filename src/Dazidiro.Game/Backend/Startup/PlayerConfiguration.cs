namespace Dazidiro.Backend;

/// <summary>A service without a configuration for the player does not know him, and makes him anew. His account leads him to what he has there.</summary>
public sealed class PlayerConfiguration(IPombrookAPI api, IAccountService accountService) : IPBFeatureIntegration
{
    bool hasMadePlayerAnew;

    public bool IsInitialized => api.RemoteConfig.IsKnown;

    public async Task<FeatureStartResultDto> Start() => FeatureStartResultDto.FromPBFeatureDto(await TrySyncNow());

    public async Task<IPBFeatureDto> TrySyncNow()
    {
        var answer = await api.RemoteConfig.TrySyncNow();
        if (hasMadePlayerAnew || answer.RequestError?.HttpCode.IsNotFoundCode() != true) return answer;
        hasMadePlayerAnew = (await accountService.MakeAnew()).IsSuccess;
        return hasMadePlayerAnew ? await api.RemoteConfig.TrySyncNow() : answer;
    }
}
