/*
 * Turns the remote description of an event into a checked EventDazidiroAppearance. The factory
 * reads the content, converts its appearance to the DTO, lets the validator collect errors and
 * builds the record only if it approves. Exceptions on the way become error messages, so malformed
 * content gives false and no appearance.
 */
using Dazidiro.Backend;
using Dazidiro.Remote;
using Newtonsoft.Json;

namespace Dazidiro.Events;

/// <param name="EventStageBalanceConfig">Changes to the shipped balance; only the first counts.</param>
[CreateSchema]
public sealed record EventDazidiroAppearanceDto(int StageId, string? EventKeyArtUrl, string? EventBubbleImageUrl, string[]? EventStageBalanceConfig)
    : RemoteEventAppearanceDto;

public sealed record EventDazidiroAppearance(StageId StageId, string EventKeyArtUrl, string EventBubbleImageUrl, string? EventStageBalanceConfigId)
    : RemoteEventAppearance
{
    /// <summary>
    /// Missing picture addresses become empty strings, while a missing or empty balance array
    /// leaves the id null.
    /// </summary>
    public EventDazidiroAppearance(EventDazidiroAppearanceDto dto)
        : this((StageId)dto.StageId, dto.EventKeyArtUrl ?? "", dto.EventBubbleImageUrl ?? "", dto.EventStageBalanceConfig?.FirstOrDefault())
    {
    }
}

public sealed class EventDazidiroRemoteEventValidator : IRemoteEventValidator<EventDazidiroAppearanceDto>
{
    public bool IsValid(EventContentDto contentDto, EventDazidiroAppearanceDto appearanceDto, ref List<string>? errors)
    {
        errors ??= [];
        // The cast accepts any integer, so the existence of the stage has to be checked
        // separately.
        var stage = (StageId)appearanceDto.StageId;
        stage.ValidateEnumExists(errors);
        if (!stage.IsEventDazidiro()) errors.Add($"{stage} is no event yard");
        // Errors that the caller had already put into the list count as well.
        return errors.Count == 0;
    }
}

public sealed class EventDazidiroAppearanceFactory(IRemoteEventValidator<EventDazidiroAppearanceDto> validator)
    : IRemoteEventAppearanceFactory<EventDazidiroAppearance>
{
    public bool TryCreate(RemoteDataItem dataItem, out EventDazidiroAppearance? appearance, out IEnumerable<string> errors)
    {
        List<string>? found = [];
        appearance = null;
        // The caller receives the same list that is filled below, so errors found later still
        // reach him.
        errors = found;
        try
        {
            var content = dataItem.ContentAs<EventContentDto>();
            var dto = content.appearance?.ToObject<EventDazidiroAppearanceDto>(JsonConvertProxy.Serializer)
                ?? throw new JsonException("The event has no appearance");
            if (validator.IsValid(content, dto, ref found)) appearance = new(dto);
        }
        catch (Exception e)
        {
            found!.Add(e.Message);
        }
        return found!.Count == 0;
    }
}
