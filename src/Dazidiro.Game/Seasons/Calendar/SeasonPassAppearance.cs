/*
 * Reads from remote content how a season looks and which offers belong to it. The factory parses
 * the content into the DTO, checks its theme and makes the record from it. Failures, exceptions
 * included, come back as messages together with false, so one bad item does not throw at the
 * caller.
 */
using Dazidiro.Backend;
using Dazidiro.Remote;

namespace Dazidiro.Seasons;

/// <param name="SeasonPassId">Whose rows in the two sheets it has.</param>
/// <param name="PremiumOfferStoreId">The offer that sells its silver ticket.</param>
/// <param name="UltimateOfferStoreId">The same for gold.</param>
[CreateSchema]
public sealed record SeasonPassAppearanceDto(int SeasonPassId, string? PremiumOfferStoreId, string? UltimateOfferStoreId, SeasonPassTheme Theme)
    : RemoteEventAppearanceDto;

public sealed record SeasonPassAppearance(int SeasonPassId, SeasonPassTheme Theme, string PremiumOfferStoreId, string UltimateOfferStoreId)
    : RemoteEventAppearance
{
    /// <summary>
    /// Store ids that are missing become empty strings, so readers of the record need no check for
    /// null.
    /// </summary>
    public SeasonPassAppearance(SeasonPassAppearanceDto dto) : this(dto.SeasonPassId, dto.Theme, dto.PremiumOfferStoreId ?? "", dto.UltimateOfferStoreId ?? "")
    {
    }
}

public sealed class SeasonPassAppearanceFactory : IRemoteEventAppearanceFactory<SeasonPassAppearance>
{
    public bool TryCreate(RemoteDataItem dataItem, out SeasonPassAppearance? appearance, out IEnumerable<string> errors)
    {
        // The errors handed out are this same list, so messages added further down reach the
        // caller.
        List<string> found = [];
        (appearance, errors) = (null, found);
        try
        {
            var dto = dataItem.ContentAs<EventContentDto>().appearance?.ToObject<SeasonPassAppearanceDto>(JsonConvertProxy.Serializer)
                ?? throw new FormatException("The season has no appearance");
            // An enum read from a number can hold a value without a member; that gives one message
            // and no appearance.
            if (Enum.IsDefined(dto.Theme)) appearance = new(dto);
            else found.Add($"Enum '{nameof(SeasonPassTheme)}' does not contain value '{(int)dto.Theme}'");
        }
        catch (Exception e)
        {
            found.Add(e.Message);
        }
        return found.Count == 0;
    }
}
