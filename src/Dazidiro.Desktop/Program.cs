/*
 * Turns the command line into one run and one exit code. If PrintedPages has an answer, its code
 * is returned and no game is created; otherwise the callback binds either the gallery or the whole
 * game, and Run holds the thread until the end.
 */
using Dazidiro.Backend;
using Dazidiro.Desktop.Launch;

try
{
    var options = LaunchOptions.Parse(args);
    if (PrintedPages.TryPrint(options, Console.Out) is { } exitCode) return exitCode;
    using var game = new DesktopGame(options, binder =>
    {
        if (options.Cheats.Count > 0) binder.Instance(new DebugSession(options.Cheats));
        if (options.GalleryEntry is { } entry) binder.Install<Gallery>(entry);
        else
        {
            binder.Install(new ServiceInstaller(options.Backend, besideTheFrames: true));
            if (options.Account is { } account) binder.Instance(new ChosenAccount(account, options.FormerAccount));
            if (options.Quit) binder.Instance(new UnattendedSession());
            binder.Instance(options.CommandForReminders());
            binder.Install<ProjectInstaller>();
        }
    });
    game.Run();
    return 0;
}
catch (Exception e) when ((LaunchException.For(e) ?? LaunchException.ForProfile(e)) is { } known)
{
    // The filter lets unknown exceptions pass uncaught. For known ones the game is already
    // disposed when the message is written.
    Console.Error.WriteLine(known.Message);
    return known.ExitCode;
}
