/*
 * Looks up links to social pages in remote config or its fallback. The newest settings are held in
 * a reactive property, and both lookups go through Find, so they see the same list. A type that
 * has no entry is logged as an error and gives an empty link or no visibility.
 */
using System.Reactive.Linq;

namespace Dazidiro.Help;

public sealed record SocialLinkRemoteDto(SocialType SocialType, bool Visible, string? Url);

[CreateSchema(Configuration = "SocialsRemoteConfig")]
public sealed record SocialsRemoteDto(IReadOnlyList<SocialLinkRemoteDto>? Links);

/// <summary>As long as nothing else has come from afar.</summary>
public sealed record SocialsFallbackConfig(SocialsRemoteDto FallbackDto);

public sealed class SocialsDataProvider(IRemoteConfigService remoteConfig, SocialsFallbackConfig fallback, ILogger logger, IDisposer disposer)
    : ISocialsDataProvider
{
    const string Key = "SocialsRemoteConfig";

    readonly IReadOnlyReactiveProperty<SocialsRemoteDto> settings =
        remoteConfig.GetRemoteConfig(Key, fallback.FallbackDto).DistinctUntilChanged().ToReactiveProperty().AddTo(disposer);

    public string GetLink(SocialType socialType)
    {
        // An entry without a Url gives an empty link, too, but logs nothing.
        if (Find(socialType) is { } link) return link.Url ?? "";
        logger.Error("Can not find URL in social settings for {0}", socialType);
        return "";
    }

    /// <summary>Only what leads to a web page.</summary>
    public bool GetIsVisible(SocialType socialType)
    {
        if (Find(socialType) is { } link) return link.Visible && WebLinks.IsPage(link.Url);
        logger.Error("Can not find visibility in social settings for {0}", socialType);
        return false;
    }

    /// <summary>
    /// The first entry wins if a type is listed twice; null if there is no list or no match.
    /// </summary>
    SocialLinkRemoteDto? Find(SocialType socialType) =>
        settings.Value.Links?.FirstOrDefault(link => link.SocialType == socialType);
}
