/*
 * Starts the backend in stages: account and server time, then the silent sign-in, then remote data
 * and notifications, and last the preloading of the savegame. Each group of services runs side by
 * side under one time limit, and a stage begins only when the one before has come through. The
 * results are kept between calls of Initialize, so a retry runs only what has not succeeded yet. A
 * failed group throws, and Initialize turns that into a result for the caller.
 */
using System.Text;
using Dazidiro.Engine.Systems;

namespace Dazidiro.Backend;

/// <summary>Brings everything up that talks to the service, in order. What has started once is not started again by another attempt.</summary>
public sealed class PombrookInitializer : IPBInitStrategy
{
    /// <summary>
    /// The names serve as keys of the results and appear in the error message.
    /// </summary>
    enum Service
    {
        AccountService,
        ServerTimeService,
        RemoteDataOrchestrator,
        RemoteConfig,
        RemoteEvents,
        RemoteOffers,
        RemoteMessages,
        LocalNotifications,
    }

    const float Patience = 5; // seconds

    readonly IAccountService accountService;
    readonly SilentSignIn signIn;
    readonly ICloudSaveSavegamePreloader savegamePreloader;
    readonly ServiceReachability reachability;
    readonly ILogger logger;
    readonly float timeOutSeconds;
    readonly (Service Service, Func<Task<FeatureStartResultDto>> Start)[] preparatoryTasks, mandatoryTasks;
    /// <summary>
    /// Outlives a single attempt. A missing entry and a failed one both mean that the service is
    /// still to be started.
    /// </summary>
    readonly Dictionary<Service, FeatureStartResultDto> results = [];

    public PombrookInitializer(
        IPBWebRequestOptions requestOptions, ServiceReachability reachability, IAccountService accountService, ServerTimeService serverTimeService,
        RemoteDataOrchestrator remoteData, PlayerConfiguration configuration, ILocalNotificationsService localNotifications,
        SilentSignIn signIn, ICloudSaveSavegamePreloader savegamePreloader, ILogger logger)
    {
        this.accountService = accountService;
        this.signIn = signIn;
        this.savegamePreloader = savegamePreloader;
        this.reachability = reachability;
        this.logger = logger;
        timeOutSeconds = requestOptions.TimeoutSeconds;
        preparatoryTasks = [(Service.AccountService, accountService.Start), (Service.ServerTimeService, serverTimeService.Start)];
        // These start together, so none may count on another in this list having finished. What
        // must come earlier belongs into the preparatory tasks.
        mandatoryTasks =
        [
            (Service.RemoteDataOrchestrator, remoteData.Start),
            (Service.RemoteConfig, () => Sync(remoteData.Config, configuration.TrySyncNow)),
            (Service.RemoteOffers, () => Sync(remoteData.Offers)),
            (Service.RemoteEvents, () => Sync(remoteData.Events)),
            (Service.RemoteMessages, () => Sync(remoteData.Messages)),
            (Service.LocalNotifications, localNotifications.Start),
        ];
    }

    public async Task<PombrookInitializationResult> Initialize()
    {
        reachability.Report(hasAnswered: true); // the player may know better than the last requests
        if (!accountService.IsAuthenticated) results.Remove(Service.AccountService); // signing in may have ended the last player
        try
        {
            await RunPendingInitializationTasks(preparatoryTasks);
            // Stands between the groups because it does nothing until the account service is
            // authenticated, and may change the player for whom the remote data is then asked. Its
            // own failures are only logged and stop nothing here.
            await signIn.AuthenticatePlayer();
            await RunPendingInitializationTasks(mandatoryTasks);
            await savegamePreloader.Resolve();
            return PombrookInitializationResult.Success;
        }
        catch (TimeoutException)
        {
            return PombrookInitializationResult.ServiceAccessTimeOut;
        }
        catch (Exception e)
        {
            logger.Error("The backend has not started", e);
            // The exception does not tell a dead network from a refusing service, so the
            // reachability at this moment decides.
            return reachability.Current == NetworkReachability.NotReachable
                ? PombrookInitializationResult.NoNetworkError : PombrookInitializationResult.ServiceAccessError;
        }
    }

    /// <summary>Whoever has what the service said before waits only a moment for news, and needs none: it is asked for again later.</summary>
    static async Task<FeatureStartResultDto> Sync(IRemoteDataSynchronizer synchronizer, Func<Task<IPBFeatureDto>>? ask = null)
    {
        // Only the configuration brings its own way of asking, which can have the player made anew
        // if the service does not know him.
        ask ??= synchronizer.TrySyncNow;
        // With known data the outcome is Success even if the answer is a failure, a PBException or
        // takes longer than five seconds. Other exceptions go on to SafeRunTask and count as a
        // failed start.
        if (synchronizer.IsKnown)
        {
            try
            {
                await ask().TimeoutAfter(Patience);
            }
            catch (Exception e) when (e is PBException or TimeoutException)
            {
                // The news come when they come.
            }
            return FeatureStartResultDto.Success;
        }
        // Nothing is known yet, so this answer counts, and only the limit of the whole group
        // bounds the wait. An error that carries a 200 code, such as a body that could not be
        // read, still passes as Success.
        var result = await ask();
        // A service that answers nonsense keeps nobody from playing.
        return result.RequestError?.HttpCode.Is200Code() == true ? FeatureStartResultDto.Success : FeatureStartResultDto.FromPBFeatureDto(result);
    }

    /// <exception cref="InvalidOperationException">Not everything has started; the message says what and why.</exception>
    async Task RunPendingInitializationTasks((Service Service, Func<Task<FeatureStartResultDto>> Start)[] taskPool)
    {
        bool IsPending(Service service) => results.GetValueOrDefault(service) is not { IsSuccess: true };

        // The query is lazy: the services start when Task.WhenAll walks through it. Walking
        // through it a second time would start them again.
        var running = taskPool.Where(task => IsPending(task.Service))
            .Select(async task => results[task.Service] = await FeatureStartResultDto.SafeRunTask(task.Start));
        try
        {
            // The limit holds for the group as a whole, not for each service. One that finishes
            // later still writes its result over the timeout entry, and if it succeeded, the next
            // attempt leaves it out.
            await Task.WhenAll(running).TimeoutAfter(timeOutSeconds);
        }
        catch (TimeoutException)
        {
            // What still runs may yet bring its true result.
            foreach (var (service, _) in taskPool) results.TryAdd(service, FeatureStartResultDto.Failed(408, "Service Access Timeout"));
        }
        // Asks the results rather than the tasks, as SafeRunTask turns failures into results and
        // WhenAll does not throw for them.
        if (!taskPool.Any(task => IsPending(task.Service))) return;
        var message = new StringBuilder("Pombrook initialization error\n");
        // Each pending service has an entry by now, either its own result or the one filled in
        // after the timeout, so the lookup finds something to report.
        foreach (var (service, _) in taskPool.Where(task => IsPending(task.Service)))
            message.AppendLine($"{service} initialization failed\n{results[service].FormatError()}");
        throw new InvalidOperationException(message.ToString());
    }
}
