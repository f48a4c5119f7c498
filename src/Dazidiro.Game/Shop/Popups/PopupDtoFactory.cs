/*
 * Turns the popup settings sent for an offer into a ParsedPopupDto with live conditions. Create
 * gives up the whole popup if a sent condition has no factory. Otherwise it adds the implicit
 * conditions and fetches each through Get, which takes a shared one from the cache or has one
 * made. What fails there is logged and replaced by a condition that stays false.
 */
using Newtonsoft.Json.Linq;

namespace Dazidiro.Shop;

public interface IPopupDtoFactory
{
    /// <param name="model">The package.</param>
    /// <param name="popup">What was sent; nothing for an offer that never comes up by itself.</param>
    /// <param name="lifecycle">The end of the conditions that only this offer has.</param>
    ParsedPopupDto Create(IShopPackageModel model, RemotePopupDto? popup, IDisposer lifecycle);
}

public interface IImplicitPopupConditionsResolver
{
    /// <summary>What every offer waits for.</summary>
    IReadOnlyList<RemotePopupConditionDto> GetConditions(IShopPackageModel model);
}

public sealed class ImplicitPopupConditionsResolver : IImplicitPopupConditionsResolver
{
    /// <summary>
    /// Joined to the sent conditions, so an offer sent with one condition waits for three, and one
    /// sent with none still waits for these two.
    /// </summary>
    public IReadOnlyList<RemotePopupConditionDto> GetConditions(IShopPackageModel model) =>
        [new(PopupConditionTypes.OfferPurchasable, "{}"), new(PopupConditionTypes.TutorialIsInactive, "{}")];
}

public sealed class PopupDtoFactory(
    IImplicitPopupConditionsResolver implicitConditions, IInvalidPopupCondition invalidCondition, IMultiLanguageStringFactory texts,
    IPopupConditionCache cache, ILogger logger, IDisposer disposer) : IPopupDtoFactory
{
    public ParsedPopupDto Create(IShopPackageModel model, RemotePopupDto? popup, IDisposer lifecycle)
    {
        if (popup is not { } sent) return ParsedPopupDto.None;
        var conditions = sent.Conditions ?? [];
        // Gathers all unknown keys before giving up, so that one log entry names them together.
        // Implicit conditions are not checked here but in Get.
        PopupConditionTypes[] unknown = [.. conditions.Select(condition => condition.Key).Where(key => !cache.TryGetFactory(NameOf(key), out _))];
        if (unknown.Length > 0)
        {
            logger.Error("No IPopupConditionFactory defined for conditions: {0}", unknown.ToPrettyString());
            return ParsedPopupDto.None;
        }
        return new(
            true, sent.PopupType, sent.Priority,
            [.. conditions.Concat(implicitConditions.GetConditions(model)).Select(condition => Get(model, condition, lifecycle))],
            texts.Create(sent.LocalizedSubHeader.MergeWithFallback(sent.SubHeader)));
    }

    IPopupCondition Get(IShopPackageModel model, RemotePopupConditionDto condition, IDisposer lifecycle)
    {
        var name = NameOf(condition.Key);
        // Once a global condition is kept, the payloads that later offers send for it are not
        // read.
        if (cache.TryGetCachedCondition(name, out var shared)) return shared;
        if (!cache.TryGetFactory(name, out var factory))
        {
            logger.Error("No IPopupConditionFactory defined for: {0}", name);
            return invalidCondition;
        }
        var isGlobal = factory.Lifetime == PopupConditionLifetime.Global;
        try
        {
            // A global condition outlives the offer that first asked for it, so it gets the
            // disposer of this factory; tied to the offer, it would stop following its sources
            // while others still hold it. A missing payload becomes an empty object, since
            // JToken.Parse throws on null.
            var made = factory.Create(new PopupConditionPayload(model, JToken.Parse(condition.Payload ?? "{}"), isGlobal ? disposer : lifecycle));
            // Kept only once it is made, so after a failure the next offer tries again.
            if (isGlobal) cache.SafeCacheCondition(name, made);
            return made;
        }
        catch (Exception e)
        {
            logger.Error("The popup of {0} never comes up: its condition {1} cannot be {2}", e, model.PackageId, name, condition.Payload);
            return invalidCondition;
        }
    }

    /// <summary>
    /// A number that the enum does not define, as newer settings may send, gets an empty name.
    /// </summary>
    static string NameOf(PopupConditionTypes type) => Enum.IsDefined(type) ? type.GetStringRepresentation() ?? "" : "";
}
