/*
 * Binds the localization classes, and connects them with the static LocalizationService, which
 * cannot have anything injected. LocalizationServiceInitializer hands it its sources in Initialize
 * and resets it in Dispose, while LocalizationStageIdSetter keeps its stage id up to date.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Common;

public sealed class LocalizationProjectInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<LocalizationImporter>();
        binder.Bind<LanguageService>();
        binder.Bind<LocalizationServiceInitializer>();
        binder.Bind<LocalLocaProvider>();
        binder.Bind<LocalizationLanguageCyclingService>();
    }
}

public sealed class LocalizationGameInstaller : Installer
{
    /// <summary>
    /// Eager, because the class does its work by subscribing in its constructor and has no member
    /// that anyone could call for.
    /// </summary>
    public override void InstallBindings(Binder binder) => binder.Bind<LocalizationStageIdSetter>().Eager();
}

/// <summary>Gives the static service its language, for as long as this game runs.</summary>
sealed class LocalizationServiceInitializer(ILanguageService languageService, ILocalizationData localizationData, IDebugPlayerPrefs debugPlayerPrefs)
    : IInitializable, IDisposable
{
    public void Initialize() => LocalizationService.Initialize(languageService, localizationData, debugPlayerPrefs);
    public void Dispose() => LocalizationService.Reset();
}

/// <summary>Currencies have other names in the junkyard of an event.</summary>
sealed class LocalizationStageIdSetter
{
    public LocalizationStageIdSetter(ICurrentStage stage, IDisposer disposer) =>
        stage.CurrentId.Subscribe(id => LocalizationService.CurrentStageId = id).AddTo(disposer);
}
