using System.Collections;
using System.Globalization;
using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Dazidiro.Savegames;

public interface IJsonSerializerSettingsProvider
{
    JsonSerializerSettings GetSettings();
}

/// <summary>The file format of savegames. Whatever is changed here makes files that other versions read differently.</summary>
public sealed class JsonSerializerSettingsProvider(IJsonConvertersProvider convertersProvider) : IJsonSerializerSettingsProvider
{
    readonly JsonSerializerSettings settings = new()
    {
        NullValueHandling = NullValueHandling.Include,
        MissingMemberHandling = MissingMemberHandling.Error,
        ObjectCreationHandling = ObjectCreationHandling.Replace,
        DateTimeZoneHandling = DateTimeZoneHandling.Utc,
        Culture = CultureInfo.InvariantCulture,
        Converters = convertersProvider.GetConverters(),
        ContractResolver = new SavegameContracts(),
    };

    public JsonSerializerSettings GetSettings() => settings;

    sealed class SavegameContracts : DefaultContractResolver
    {
        /// <summary>Fields, then properties, as declared, those of a base class first. Reflection alone promises no order.</summary>
        protected override List<MemberInfo> GetSerializableMembers(Type objectType) =>
        [
            .. base.GetSerializableMembers(objectType)
                .OrderBy(member => member is PropertyInfo)
                .ThenBy(member => Depth(member.DeclaringType))
                .ThenBy(member => member.MetadataToken),
        ];

        /// <summary>What is only written where it differs from its default is left out when it is an empty collection, too.</summary>
        protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
        {
            var property = base.CreateProperty(member, memberSerialization);
            if (property.DefaultValueHandling == DefaultValueHandling.Ignore && typeof(ICollection).IsAssignableFrom(property.PropertyType))
                property.ShouldSerialize = record => property.ValueProvider!.GetValue(record) is ICollection { Count: > 0 };
            return property;
        }

        static int Depth(Type? type) => type is null ? 0 : Depth(type.BaseType) + 1;
    }
}
