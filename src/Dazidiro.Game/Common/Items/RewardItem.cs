using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace Dazidiro.Common;

/// <summary>Something the player gets, pays or is shown as a prize: a kind, which one of that kind, and how much.</summary>
public interface IRewardItem
{
    GameItemType GameItemType { get; }
    int SubType { get; }
    double Amount { get; }

    bool TryGetPayloadAs<T>([MaybeNullWhen(false)] out T payload);
    void SetFeedbackPayload(IRewardItemFeedbackPayload payload);
}

/// <summary>What the presentation of a reward may want to know besides.</summary>
public interface IRewardItemFeedbackPayload;

[method: JsonConstructor] // what comes from afar has it in its records
public sealed class RewardItem(GameItemType gameItemType, int subType, double amount) : IRewardItem
{
    IRewardItemFeedbackPayload? feedbackPayload;

    public RewardItem(GameItemId id, double amount) : this(id.Type, id.Key1, amount) { }

    public GameItemType GameItemType { get; set; } = gameItemType;
    public int SubType { get; set; } = subType;
    public double Amount { get; set; } = amount;

    public bool TryGetPayloadAs<T>([MaybeNullWhen(false)] out T payload)
    {
        payload = feedbackPayload is T wanted ? wanted : default;
        return feedbackPayload is T;
    }

    public void SetFeedbackPayload(IRewardItemFeedbackPayload payload) => feedbackPayload = payload;
}
