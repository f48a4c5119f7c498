using System.Collections;
using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Newtonsoft.Json.Serialization;

namespace Dazidiro.Backend;

/// <summary>
/// Another service may write null, or nothing at all, where a text or a list is empty, or a number 0. Such a member keeps what
/// its record begins with, or becomes empty, unless its type says that it may be missing. A hole in a list is an error.
/// </summary>
sealed class RecordsWithoutHoles : DefaultContractResolver
{
    protected override JsonObjectContract CreateObjectContract(Type objectType)
    {
        var contract = base.CreateObjectContract(objectType);
        foreach (var value in contract.Properties.Where(IsValue)) value.NullValueHandling = NullValueHandling.Ignore;
        foreach (var value in contract.CreatorParameters.Where(IsValue)) value.Converter ??= new NullIsNothing();
        foreach (var property in contract.Properties)
            if (property is { Ignored: false, Writable: true } && EmptyOf(property.PropertyType!) is { } empty
                && PromiseOf(property) is { } promise)
                Watch(contract, property, empty, promise);
        return contract;
    }

    static void Watch(JsonObjectContract contract, JsonProperty property, JToken empty, NullabilityInfo promise)
    {
        var isAlwaysThere = property.Required == Required.Default && IsNeverNull(promise); // what is required was there, or refused
        var mayHaveHoles = !IsNeverNull(promise.ElementType ?? promise.GenericTypeArguments.LastOrDefault());
        if (isAlwaysThere) property.NullValueHandling = NullValueHandling.Ignore;
        contract.OnDeserializedCallbacks.Add((record, _) =>
        {
            var value = property.ValueProvider!.GetValue(record);
            if (value is null && isAlwaysThere) property.ValueProvider.SetValue(record, empty.ToObject(property.PropertyType!));
            else if (!mayHaveHoles && value is IEnumerable items && (items is IDictionary entries ? entries.Values : items).Cast<object?>().Contains(null))
                throw new JsonSerializationException($"{contract.UnderlyingType.Name} has a hole in {property.PropertyName}");
        });
    }

    /// <returns>Nothing for what is neither a text nor a list.</returns>
    static JToken? EmptyOf(Type type) =>
        type == typeof(string) ? ""
        : type.IsAssignableTo(typeof(JToken)) || !type.IsAssignableTo(typeof(IEnumerable)) ? null
        : type.Name.Contains("Dictionary") ? new JObject() : new JArray();

    /// <returns>For numbers, dates and their like.</returns>
    static bool IsValue(JsonProperty property) =>
        property is { Required: Required.Default, PropertyType: { IsValueType: true } type } && Nullable.GetUnderlyingType(type) is null;

    static bool IsNeverNull(NullabilityInfo? promise) => promise is { ReadState: NullabilityState.NotNull, Type.IsValueType: false };

    static NullabilityInfo? PromiseOf(JsonProperty property) =>
        property.DeclaringType!.GetMember(property.UnderlyingName!).FirstOrDefault() switch
        {
            FieldInfo field => new NullabilityInfoContext().Create(field),
            PropertyInfo member => new NullabilityInfoContext().Create(member),
            _ => null,
        };

    /// <summary>For what a record is made with.</summary>
    sealed class NullIsNothing : JsonConverter
    {
        public override bool CanWrite => false;
        public override bool CanConvert(Type objectType) => true;

        public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer) =>
            JToken.ReadFrom(reader) is { Type: not JTokenType.Null } value ? value.ToObject(objectType, serializer) : existingValue;

        public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => throw new NotSupportedException();
    }
}
