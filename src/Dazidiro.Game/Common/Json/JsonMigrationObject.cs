/*
 * Lets migrations read and edit a Newtonsoft JSON tree by property name or by index, through
 * wrappers that each hold one node. A typed getter looks the node up and passes it through Guard,
 * which throws if it is missing or of the wrong kind, while the generic Get leaves the conversion
 * to the shared serializer. Writers turn their value into a node with ToNode and put it into the
 * tree. Push and Replace also compare its kind with the first element, which PushBack and Set do
 * not.
 */
using System.Collections;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Common;

/// <summary>
/// A node of a JSON document that can be edited in place: wrappers taken out of another one change the same document.
/// A node that already stands somewhere is copied when it is stored in a second place.
/// </summary>
public sealed class JsonMigrationObject : IMigrationObject, IJsonObject, IJsonArray, IEnumerable
{
    const string K_msgNotAnInteger = "Not an integer";
    const string K_msgNotANumber = "Not a number";

    /// <summary>
    /// The converter lets Get return wrappers, alone or in a list, that still point into this
    /// document.
    /// </summary>
    static readonly JsonSerializer Serializer = JsonSerializer.Create(new() { Converters = { new MigrationObjectConverter() } });

    /// <summary>
    /// Never exchanged: a wrapper stays with its node even after that node has been taken out of
    /// the document.
    /// </summary>
    readonly JToken node;

    public JsonMigrationObject() : this(new JObject()) { }

    public JsonMigrationObject(JToken node) => this.node = node;

    /// <summary>
    /// The text must hold an object at its root; for an array, parse it first and pass the token.
    /// </summary>
    public JsonMigrationObject(string savegameJson) : this(JObject.Parse(savegameJson)) { }

    public JTokenType Kind => node.Type;

    public JObject? GetJsonObject() => node as JObject;

    public override string ToString() => node.ToString();

    // Properties

    public IEnumerable<string> Properties => ((JObject)node).Properties().Select(property => property.Name);

    public JsonMigrationObject this[string propertyName]
    {
        get => new(Existing(propertyName));
        // Throws for a missing property, as Set does; SetOrAdd creates one.
        set => Set(propertyName, value);
    }

    /// <summary>
    /// A property that holds JSON null exists, as its node is there. On a node that is no object
    /// the lookup itself throws.
    /// </summary>
    public bool Exists(string propertyName) => node[propertyName] is not null;

    public bool IsNull(string propertyName) => node[propertyName] is { Type: JTokenType.Null };

    public T? Get<T>(string propertyName) => ToValue<T>(Existing(propertyName));

    /// <summary>
    /// The default serves only for a missing property, not for one that holds JSON null.
    /// </summary>
    public T? Get<T>(string propertyName, T defaultValue) =>
        node[propertyName] is { } value ? ToValue<T>(value) : defaultValue;

    /// <summary>
    /// Null comes back only for JSON null; a missing property throws.
    /// </summary>
    public IJsonObject? GetObject(string propertyName) =>
        ObjectOrNull(node[propertyName], "Not an object nor null at property: " + propertyName);

    public IJsonArray GetArray(string propertyName) =>
        Wrap(Guard(node[propertyName], "Not an array at property: " + propertyName, JTokenType.Array));

    public int GetInt(string propertyName) => ToInt(Existing(propertyName));
    public double GetDouble(string propertyName) => ToDouble(Existing(propertyName));
    [Obsolete("To be more explicit use GetInt or GetDouble")]
    public double GetNumber(string propertyName) => GetDouble(propertyName);
    public string GetString(string propertyName) => ToText(Existing(propertyName));
    public bool GetBoolean(string propertyName) => ToBoolean(Existing(propertyName));

    /// <summary>
    /// Swaps the value inside its property, which keeps its place. Wrappers of the old value no
    /// longer change this document.
    /// </summary>
    public void Set<T>(string propertyName, T value) => Existing(propertyName).Replace(ToNode(value));

    /// <summary>Leaves a property that exists as it is.</summary>
    public void Add<T>(string propertyName, T value)
    {
        if (node[propertyName] is not null) return;
        if (node is not JObject properties)
            throw new ArgumentException($"Either property {propertyName} exists already or can't be casted");
        properties.Add(propertyName, ToNode(value));
    }

    public void SetOrAdd<T>(string propertyName, T value)
    {
        if (Exists(propertyName)) Set(propertyName, value);
        else Add(propertyName, value);
    }

    /// <summary>
    /// The parent of a value is its JProperty. That has to go, since a property cannot be left
    /// without a value.
    /// </summary>
    public void Remove(string propertyName) => Existing(propertyName).Parent!.Remove();

    /// <summary>The renamed property moves to the end of the object.</summary>
    public void RenameProperty(string oldPropertyName, string newPropertyName)
    {
        // Also throws if both names are the same.
        if (Exists(newPropertyName)) throw new PropertyAlreadyExistsMigrationException(newPropertyName, node);
        // A missing old property throws here, before anything has changed. The value still stands
        // under the old name, so Add stores a copy, and wrappers taken before the renaming keep
        // the removed node.
        Add(newPropertyName, this[oldPropertyName]);
        Remove(oldPropertyName);
    }

    // Elements

    public int Count => node is JContainer container
        ? container.Count
        : throw new ArgumentException($"Property {node} is no collection");

    public T? Get<T>(int index) => ToValue<T>(Element(index));

    /// <summary>
    /// An index outside the array gives false, unlike the other readers, which throw.
    /// </summary>
    public bool IsNull(int index) => index >= 0 && index < Count && Element(index).Type == JTokenType.Null;

    public IJsonObject? GetObject(int index) => ObjectOrNull(Element(index), "Not object or null at index: " + index);

    public IJsonArray GetArray(int index) =>
        Wrap(Guard(Element(index), "Not array at index: " + index, JTokenType.Array));

    public int GetInt(int index) => ToInt(Element(index));
    public double GetDouble(int index) => ToDouble(Element(index));
    [Obsolete("To be more explicit use GetInt or GetDouble")]
    public double GetNumber(int index) => GetDouble(index);
    public string GetString(int index) => ToText(Element(index));
    public bool GetBoolean(int index) => ToBoolean(Element(index));

    public void Set<T>(int index, T value)
    {
        var array = InRange(index);
        array[index] = ToNode(value);
    }

    public void Remove(int index) => InRange(index).RemoveAt(index);

    public void PushBack<T>(T value)
    {
        if (node is not JArray array) throw new ValueHasNoIndexerMigrationException(node);
        array.Add(ToNode(value));
    }

    public void Push<T>(T value)
    {
        // Checked before the array is touched, so a refused value leaves it as it was.
        GuardSameKind(value);
        PushBack(value);
    }

    public void Replace<T>(int index, T value)
    {
        GuardSameKind(value);
        Set(index, value);
    }

    /// <summary>Cuts the array, or fills it up with zeros.</summary>
    public void SetElementCount(int newCount)
    {
        // [1, 2, 3] becomes [1, 2, 3, 0, 0] for 5 and [1, 2] for 2; elements go from the end, so
        // the rest keep their indexes.
        ArgumentOutOfRangeException.ThrowIfNegative(newCount);
        while (Count < newCount) PushBack(0);
        while (Count > newCount) Remove(Count - 1);
    }

    /// <summary>
    /// The nodes are listed at once, but each is checked only when the caller reaches it, so a
    /// wrong kind throws in the middle of the loop.
    /// </summary>
    public IEnumerable<IJsonObject> ToObjects() =>
        Elements(Return.ItSelf).Select(element => Wrap(Guard(element, "Not an object", JTokenType.Object)));

    public IEnumerable<IJsonArray> ToArrays() =>
        Elements(Return.ItSelf).Select(element => Wrap(Guard(element, "Not an array", JTokenType.Array)));

    /// <summary>
    /// Converts the whole array before returning, so one wrong element throws before the caller
    /// sees any.
    /// </summary>
    public IEnumerable<double> ToNumbers() => Elements(ToDouble);
    public IEnumerable<string> ToStrings() => Elements(ToText);
    public IEnumerable<bool> ToBooleans() => Elements(ToBoolean);

    /// <summary>The direct children, for an object its properties; nothing for a plain value.</summary>
    public IEnumerator GetEnumerator() => new MigrationEnumerable(node as JContainer);

    // Nodes and values

    static JsonMigrationObject Wrap(JToken token) => new(token);

    static T? ToValue<T>(JToken token) => token.ToObject<T>(Serializer);

    /// <summary>
    /// Wrappers hand over their own node instead of being serialized; Newtonsoft copies it on
    /// insertion if it already has a parent. A C# null becomes JSON null.
    /// </summary>
    static JToken ToNode<T>(T value) => value switch
    {
        null => JValue.CreateNull(),
        JsonMigrationObject wrapper => wrapper.node,
        IReadOnlyList<JsonMigrationObject> wrappers => new JArray(wrappers.Select(wrapper => wrapper.node)),
        _ => JToken.FromObject(value, Serializer)
            ?? throw new ArgumentException($"{value.GetType().FullName} cannot be converted to a JSON node"),
    };

    /// <summary>
    /// 2.0 is a Float node and refused, and an integer beyond the range of int, such as 3000000000,
    /// throws on the cast.
    /// </summary>
    int ToInt(JToken token) => (int)Guard(token, K_msgNotAnInteger, JTokenType.Integer);
    /// <summary>
    /// Whole numbers pass too, as JSON writes 2 where a double is meant.
    /// </summary>
    double ToDouble(JToken token) => (double)Guard(token, K_msgNotANumber, JTokenType.Integer, JTokenType.Float);
    string ToText(JToken token) => (string)Guard(token, "Not a string", JTokenType.String)!;
    bool ToBoolean(JToken token) => (bool)Guard(token, "Not a boolean", JTokenType.Boolean);

    JsonMigrationObject? ObjectOrNull(JToken? token, string message) =>
        Guard(token, message, JTokenType.Object, JTokenType.Null) is JObject found ? Wrap(found) : null;

    /// <summary>
    /// Takes a missing token as well, so callers may pass the result of a lookup unchecked.
    /// </summary>
    JToken Guard(JToken? token, string message, params ReadOnlySpan<JTokenType> kinds) =>
        token is not null && kinds.Contains(token.Type) ? token : throw new InvalidJsonTypeException(message, token, node);

    void GuardSameKind<T>(T value)
    {
        // Only the first element is compared, and an empty array takes anything. Integer and Float
        // are different kinds: pushing 2.5 onto [1, 2] throws.
        if (Count > 0 && ToNode(value).Type != Element(0).Type)
            throw new InvalidJsonTypeException("Array needs to be of consistent type.", value, node);
    }

    JToken Existing(string propertyName) =>
        node[propertyName] ?? throw new PropertyDoesNotExistMigrationException(propertyName, node);

    JToken Element(int index) => ArrayAt(index)[index];

    JArray ArrayAt(int index) => node as JArray ?? throw new ValueHasNoIndexerMigrationException(node, index);

    /// <summary>
    /// Checks the index before a write and names the whole node in the error.
    /// </summary>
    JArray InRange(int index)
    {
        var array = ArrayAt(index);
        return index >= 0 && index < array.Count
            ? array
            : throw new ArgumentOutOfRangeException(nameof(index), $"Index {index} is out of range for object {node}");
    }

    /// <summary>
    /// Returns a list of its own, so the array may be changed while the caller goes through the
    /// result.
    /// </summary>
    List<T> Elements<T>(Func<JToken, T> convert)
    {
        var elements = new List<T>(Count);
        for (var i = 0; i < Count; i++) elements.Add(convert(Element(i)));
        return elements;
    }

    /// <summary>Wraps the node at which a document is being read, without copying it.</summary>
    sealed class MigrationObjectConverter : JsonConverter<JsonMigrationObject>
    {
        /// <summary>
        /// Keeps the serializer from calling WriteJson; the converter serves for reading only.
        /// </summary>
        public override bool CanWrite => false;

        public override void WriteJson(JsonWriter writer, JsonMigrationObject? value, JsonSerializer serializer) { }

        public override JsonMigrationObject ReadJson(
            JsonReader reader, Type objectType, JsonMigrationObject? existingValue, bool hasExistingValue, JsonSerializer serializer)
        {
            // The cast holds because ToValue reads from a token, for which Newtonsoft uses a
            // JTokenReader.
            var token = ((JTokenReader)reader).CurrentToken!;
            // Moves past the children of the node, so that a surrounding list goes on with its
            // next element.
            reader.Skip();
            return new(token);
        }
    }

    sealed class MigrationEnumerable(JContainer? container) : IEnumerator
    {
        JToken? value;

        /// <summary>
        /// Valid only after MoveNext has returned true.
        /// </summary>
        public object Current => new JsonMigrationObject(value!);

        /// <summary>
        /// Null means before the first child, so a call after the end starts over. A removed node
        /// has no Next, so removing the current child ends the loop.
        /// </summary>
        public bool MoveNext() => (value = value is null ? container?.First : value.Next) is not null;

        public void Reset() => value = null;
    }
}
