using System.ComponentModel;
using System.ComponentModel.DataAnnotations;
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Dazidiro.Cheats;

public enum CheatOptionKind
{
    Button,
    Toggle,
    Number,
    Text,
    Choice,

    /// <summary>Only shown.</summary>
    Display,
}

/// <summary>
/// One line of the debug console: a public property or a public action without arguments of a cheat container. How it is
/// presented stands on the member or, for all of them, on the class: <c>[Category]</c> or <c>[ColorCategory]</c>,
/// <c>[DisplayName]</c>, <c>[Sort]</c>, and <c>[Range]</c> for what a number may be,
/// which has a slider if that is not too long.
/// </summary>
public sealed partial class CheatOption
{
    readonly object target;
    readonly PropertyInfo? property;
    readonly MethodInfo? action;

    CheatOption(object target, MemberInfo member)
    {
        this.target = target;
        property = member as PropertyInfo;
        action = member as MethodInfo;
        Name = member.GetCustomAttribute<DisplayNameAttribute>()?.DisplayName ?? member.Name;
        Category = (member.GetCustomAttribute<CategoryAttribute>() ?? target.GetType().GetCustomAttribute<CategoryAttribute>())?.Category ?? "";
        Sort = member.GetCustomAttribute<SortAttribute>()?.Value ?? 0;
        Range = member.GetCustomAttribute<RangeAttribute>() is { } range
            ? (Convert.ToDouble(range.Minimum, null), Convert.ToDouble(range.Maximum, null)) : null;
        Kind = property is null ? CheatOptionKind.Button
            : property.SetMethod is not { IsPublic: true } ? CheatOptionKind.Display
            : ValueType == typeof(bool) ? CheatOptionKind.Toggle
            : ValueType == typeof(string) ? CheatOptionKind.Text
            : ValueType.IsEnum ? CheatOptionKind.Choice
            : CheatOptionKind.Number;
    }

    public string Name { get; }

    /// <summary>The name as one reads it: "AddGameItemAmount" is "Add Game Item Amount".</summary>
    public string Label => Seams().Replace(Name, " ").Replace('_', ' ');

    /// <summary>May carry a colour.</summary>
    public string Category { get; }
    public int Sort { get; }
    public CheatOptionKind Kind { get; }
    public (double Least, double Most)? Range { get; }
    public bool IsWhole => Kind == CheatOptionKind.Number && ValueType != typeof(double) && ValueType != typeof(float);

    public string PlainCategory => Plain(Category);

    /// <summary>How the command line and tests call it: "Category/Name".</summary>
    public string Path => $"{PlainCategory}/{Name}";

    public IReadOnlyList<string> Choices => Kind == CheatOptionKind.Choice
        ? [.. Enum.GetValues(ValueType).Cast<object>().Distinct().Select(value => $"{value}")] // of two names for one value it shows the same one
        : [];

    Type ValueType => property!.PropertyType;

    /// <summary>All options of a container. What it offers to the game through its interfaces is none.</summary>
    public static IReadOnlyList<CheatOption> Of(object target)
    {
        var type = target.GetType();
        var properties = type.GetProperties().Where(property => property.GetMethod is { IsPublic: true });
        var actions = type.GetMethods()
            .Where(method => !method.IsSpecialName && method.DeclaringType != typeof(object) && method.GetParameters().Length == 0)
            .ExceptBy(type.GetInterfaces().SelectMany(contract => contract.GetMethods()).Select(method => method.Name), method => method.Name);
        return [.. properties.Concat<MemberInfo>(actions).Select(member => new CheatOption(target, member))];
    }

    /// <summary>Without colours.</summary>
    public static string Plain(string text) => Markup().Replace(text, "");

    /// <summary>The value as text; a button has none. What cannot be read now says why.</summary>
    public string Read()
    {
        try
        {
            return Convert.ToString(property?.GetValue(target, BindingFlags.DoNotWrapExceptions, null, null, null), CultureInfo.InvariantCulture) ?? "";
        }
        catch (Exception e)
        {
            return $"({e.Message})";
        }
    }

    /// <summary>Presses the button, or sets the value.</summary>
    /// <exception cref="FormatException">The text is no such value.</exception>
    public void Run(string value = "")
    {
        if (action is not null) action.Invoke(target, BindingFlags.DoNotWrapExceptions, null, null, null);
        else if (Kind == CheatOptionKind.Display) throw new FormatException($"{Path} can only be read");
        else property!.SetValue(target, Parse(value), BindingFlags.DoNotWrapExceptions, null, null, null);
    }

    object Parse(string text)
    {
        try
        {
            var value = ValueType.IsEnum ? Enum.Parse(ValueType, text, ignoreCase: true) : Convert.ChangeType(text, ValueType, CultureInfo.InvariantCulture);
            if (Range is not var (least, most) || Convert.ToDouble(value, null) is var number && number >= least && number <= most) return value;
        }
        catch (Exception e) when (e is FormatException or OverflowException or ArgumentException)
        {
        }
        var possible = Kind == CheatOptionKind.Toggle ? ["true", "false"] : Choices;
        throw new FormatException($"{Path} cannot be \"{text}\"" + (possible.Count > 0 ? $", only {string.Join(", ", possible)}" : ""));
    }

    [GeneratedRegex("(?<=[a-z])(?=[A-Z])|(?<=[A-Z])(?=[A-Z][a-z])")]
    private static partial Regex Seams();

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Markup();
}
