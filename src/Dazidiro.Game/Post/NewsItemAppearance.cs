/*
 * Turns a message from the backend into a letter that can be shown. The factory reads the content
 * as a NewsItemDto, merges new and old forms of the texts, and hands out an INewsItemAppearance
 * with pictures, rewards, link and times resolved. Missing texts and impossible rewards refuse the
 * whole letter with a FormatException, whereas a bad link or an unreadable time only leaves that
 * one value empty.
 */
using System.Globalization;
using Dazidiro.Backend;
using Dazidiro.Balance;
using Dazidiro.Shop;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Post;

/// <summary>A letter as it is sent. Texts without "Localized" are those of older ones, and an ImageUrl counts where there is no Image.</summary>
[CreateSchema]
public sealed class NewsItemDto
{
    public LocalizedString? Header, SubHeader, Content;
    public LocalizedStringDto? HeaderLocalized, SubHeaderLocalized, ContentLocalized;
    public AssetSetDto? Image;
    /// <summary>
    /// ImageUrl is used only if Image has no asset id. LinkUrl passes through the factory's Link,
    /// which may empty it.
    /// </summary>
    public string? ImageUrl, LinkUrl;

    /// <summary>It goes once it is read and nothing is left in it.</summary>
    public bool DismissWhenRead;

    /// <summary>Seconds from the first reading.</summary>
    public int DismissTimeFrame;
    /// <summary>
    /// Null counts as no reward. One entry with an amount of 0 or less makes the whole letter fail.
    /// </summary>
    public GenericRewardDto[]? NewsReward;
    public bool ForceOpen;
    public int Priority;

    /// <summary>By the names that offers use for theirs, too.</summary>
    [Newtonsoft.Json.JsonProperty("conditions")] public Dictionary<string, JToken?>? Conditions;
}

/// <param name="Id">Of an item in the balance.</param>
public sealed record GenericRewardDto([property: IsItemId] int Id, int Amount);

/// <summary>What stands in a letter, and what lies in it.</summary>
public interface INewsItemAppearance
{
    string Id { get; }
    IMultiLanguageString? Header { get; }
    IMultiLanguageString? SubHeader { get; }
    IMultiLanguageString? Content { get; }
    /// <summary>
    /// Null when the message names neither an asset nor an address.
    /// </summary>
    IRemoteAsset? NewsImage { get; }
    bool DismissWhenRead { get; }
    int DismissTimeFrame { get; }
    IRewardItem[] NewsRewards { get; }
    bool ForceOpen { get; }

    /// <summary>A web page; empty for none.</summary>
    string LinkUrl { get; }
    /// <summary>
    /// In UTC; null when the message gives no start or one that cannot be read. The same goes for
    /// EndAt.
    /// </summary>
    DateTime? StartAt { get; }
    DateTime? EndAt { get; }
    int Priority { get; }
}

/// <summary>
/// Records compare member by member, but an array only by reference: two letters made from the same
/// message need not be equal.
/// </summary>
public sealed record NewsItemAppearance(string Id, IMultiLanguageString? Header, IMultiLanguageString? SubHeader, IMultiLanguageString? Content)
    : INewsItemAppearance
{
    public IRemoteAsset? NewsImage { get; init; }
    public bool DismissWhenRead { get; init; }
    public int DismissTimeFrame { get; init; }
    public IRewardItem[] NewsRewards { get; init; } = [];
    public bool ForceOpen { get; init; }
    public string LinkUrl { get; init; } = "";
    public DateTime? StartAt { get; init; }
    public DateTime? EndAt { get; init; }
    public int Priority { get; init; }
}

public interface INewsItemAppearanceFactory
{
    /// <exception cref="FormatException">It cannot be shown.</exception>
    INewsItemAppearance Create(RemoteDataItem message);
}

public sealed class NewsItemAppearanceFactory(
    IRemoteAssetsProvider pictures, IMultiLanguageStringFactory texts, IGameItemData gameItems, ILogger logger) : INewsItemAppearanceFactory
{
    public INewsItemAppearance Create(RemoteDataItem message)
    {
        var dto = message.ContentAs<NewsItemDto>();
        // The localized form goes first in each pair, with the old plain text as its fallback.
        var (header, subHeader, content) =
            (dto.HeaderLocalized.MergeWithFallback(dto.Header), dto.SubHeaderLocalized.MergeWithFallback(dto.SubHeader),
                dto.ContentLocalized.MergeWithFallback(dto.Content));
        // Collects all the gaps before throwing, so that one error names them together: a letter
        // with only a header reports "SubHeader is null" and "Content is null".
        string[] missing = [.. new[] { (header, "Header"), (subHeader, "SubHeader"), (content, "Content") }
            .Where(text => text.Item1 is null).Select(text => $"{text.Item2} is null")];
        if (missing.Length > 0) throw new FormatException(missing.ToPrettyString());
        // Read from the raw content instead of the DTO; if the path is missing this is null, and
        // both times become null.
        var time = message.Content.SelectToken("conditions.globalTime");
        return new NewsItemAppearance(message.Id, texts.Create(header), texts.Create(subHeader), texts.Create(content))
        {
            NewsImage = dto.Image is { AssetId.Length: > 0 } image ? pictures.GetRemoteAsset(image)
                : string.IsNullOrEmpty(dto.ImageUrl) ? null : pictures.GetRemoteAsset(dto.ImageUrl),
            DismissWhenRead = dto.DismissWhenRead,
            DismissTimeFrame = dto.DismissTimeFrame,
            NewsRewards = Array.ConvertAll(dto.NewsReward ?? [], Reward),
            ForceOpen = dto.ForceOpen,
            LinkUrl = Link(dto.LinkUrl),
            StartAt = Moment(time, "startAt"),
            EndAt = Moment(time, "endAt"),
            Priority = dto.Priority,
        };
    }

    /// <summary>
    /// Json.NET may already have turned a text that looks like a date into a Date token, so both
    /// kinds are handled. A text without an offset is taken as UTC: 12:00 stays 12:00, while
    /// 12:00+02:00 becomes 10:00. The name may be in any case; a missing entry, another kind of
    /// token or a text that doesn't parse gives null.
    /// </summary>
    static DateTime? Moment(JToken? time, string name) => (time as JObject)?.GetValue(name, StringComparison.OrdinalIgnoreCase) switch
    {
        { Type: JTokenType.Date } date => date.ToObject<DateTime>().ToUniversalTime(),
        { Type: JTokenType.String } text when DateTime.TryParse(
            (string?)text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var moment) => moment,
        _ => null,
    };

    /// <summary>
    /// Throwing here ends Create, so a letter is never shown with only some of its rewards.
    /// </summary>
    IRewardItem Reward(GenericRewardDto reward) =>
        reward.Amount > 0 ? gameItems.CreateRewardItem(reward.Id, reward.Amount) : throw new FormatException($"Nobody can get {reward.Amount} of something");

    /// <summary>Nothing but web pages: on a computer, other addresses can start programs.</summary>
    string Link(string? link)
    {
        // No link is normal and is not logged, unlike an address that is turned down below.
        if (string.IsNullOrEmpty(link)) return "";
        if (WebLinks.IsPage(link)) return link;
        // The letter still appears, only without its link; the log is the one trace of what was
        // sent.
        logger.Error("A letter may not lead to {0}", link);
        return "";
    }
}
