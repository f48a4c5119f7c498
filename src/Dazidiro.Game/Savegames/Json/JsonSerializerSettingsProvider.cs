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
        ContractResolver = new DeclarationOrder(),
    };

    public JsonSerializerSettings GetSettings() => settings;

    /// <summary>Fields, then properties, as declared. Reflection alone promises no order.</summary>
    sealed class DeclarationOrder : DefaultContractResolver
    {
        protected override List<MemberInfo> GetSerializableMembers(Type objectType) =>
        [
            .. base.GetSerializableMembers(objectType)
                .OrderBy(member => member is PropertyInfo)
                .ThenBy(member => member.DeclaringType != objectType)
                .ThenBy(member => member.MetadataToken),
        ];
    }
}
