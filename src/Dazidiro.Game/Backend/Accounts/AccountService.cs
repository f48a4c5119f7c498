using System.Reactive;
using Dazidiro.Analytics;

namespace Dazidiro.Backend;

/// <summary>Who the player is for the service, as the game asks for it.</summary>
public interface IAccountService : IPBFeatureIntegration
{
    bool IsInitializing { get; }
    bool IsAuthenticated { get; }
    string Id { get; }
    IObservable<Unit> OnIdChanged { get; }

    /// <summary>Makes a player, if this device has none.</summary>
    Task<AccountDto> Authenticate();

    /// <summary>Makes another player, for a service that does not know this one. If it makes none, he stays who he is.</summary>
    Task<AccountDto> MakeAnew();

    /// <summary>Makes the signed-in account and the player belong together; whoever owns the account already is the player from then on.</summary>
    Task<bool> LinkAccounts();
}

public sealed class AccountService(IPombrookAPI pbApi, IGeoLocationProvider geoLocationProvider, IAccountLinker accountLinker,
    IDataPrivacySynchronizer dataPrivacySynchronizer, LoginReports logins)
    : IAccountService
{
    Task<FeatureStartResultDto>? starting;
    Task<AccountDto>? makingAnew;

    public bool IsInitialized { get; private set; }
    public bool IsInitializing => starting is { IsCompleted: false };
    public bool IsAuthenticated => pbApi.Account.IsAuthenticated;
    public string Id => pbApi.Account.Id;
    public IObservable<Unit> OnIdChanged => pbApi.Account.OnIdChanged;

    /// <summary>Whoever calls while it runs gets the same answer.</summary>
    public Task<FeatureStartResultDto> Start() => IsInitializing ? starting! : starting = Run();

    public Task<AccountDto> Authenticate() =>
        IsAuthenticated ? LogIn() : logins.Report(LoginTrigger.FirstLoginAttempt, LoginMethod.DeviceId, LogIn);

    public Task<bool> LinkAccounts() => accountLinker.LinkAccounts();

    /// <summary>Whoever calls while it runs gets the same answer.</summary>
    public Task<AccountDto> MakeAnew() => makingAnew is { IsCompleted: false } ? makingAnew : makingAnew =
        from country in geoLocationProvider.GetCountryCode()
        from account in pbApi.Account.MakeAnew(country, dataPrivacySynchronizer.GetConsentStatus())
        select account;

    Task<AccountDto> LogIn() =>
        from country in IsAuthenticated ? Task.FromResult("") : geoLocationProvider.GetCountryCode() // it matters for a new player only
        from account in pbApi.Account.Authenticate(country, dataPrivacySynchronizer.GetConsentStatus())
        select account;

    async Task<FeatureStartResultDto> Run()
    {
        var account = await Authenticate();
        if (account.IsSuccess && !IsInitialized)
        {
            IsInitialized = true;
            accountLinker.Initialize();
            dataPrivacySynchronizer.Start().Forget();
        }
        return FeatureStartResultDto.FromPBFeatureDto(account);
    }
}

/// <summary>Where the player is, for what is offered there.</summary>
public interface IGeoLocationProvider
{
    /// <summary>Two letters, soon and whatever happens.</summary>
    Task<string> GetCountryCode();
}
