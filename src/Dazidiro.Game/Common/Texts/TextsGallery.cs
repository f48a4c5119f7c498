/*
 * Lists the terms and the ready-made texts of LocalizationService for a look at a whole language.
 * TryPrint first lets SpeakAndName switch the language, then Print reads it, so this order
 * matters. The ready-made texts are found by reflection: Samples makes up the arguments, TryInvoke
 * calls the method, and Line prints what is not empty.
 */
using System.Reflection;
using System.Text.RegularExpressions;

namespace Dazidiro.Common;

/// <summary>Prints every text of the game with sample values: <c>--gallery texts</c>, or <c>--gallery texts/de</c> for another language.</summary>
public static class TextsGallery
{
    public const string Name = "texts";

    public static bool TryPrint(string? entry, TextWriter output)
    {
        // The language is switched before the name is compared, so it stays switched even if the
        // entry is not this one.
        if (entry is null || SpeakAndName(entry) != Name) return false;
        Print(LocalizationService.Language, output);
        return true;
    }

    /// <summary>Reads "Shop/de" as the name of an entry and the code of a language, which is spoken from now on.</summary>
    public static string SpeakAndName(string entry)
    {
        foreach (var language in EnumHelper<Language>.Iterator)
            if (entry.EndsWith($"/{language.GetStringRepresentation()}", StringComparison.Ordinal))
            {
                LocalizationService.DefaultLanguage = language;
                return entry[..entry.LastIndexOf('/')];
            }
        // Without a known code the whole entry is the name, so an unknown ending keeps TryPrint
        // from printing.
        return entry;
    }

    static void Print(Language language, TextWriter output)
    {
        output.WriteLine($"{language}: terms\n");
        // The English keys serve for each language, so the lists can be compared line by line.
        foreach (var key in TermTables.Of(Language.English).Keys)
            Line(key, LocalizationService.GetTerm(language, key, "12", "sample", "three"));

        output.WriteLine("\nReady-made texts\n");
        foreach (var method in typeof(LocalizationService).GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
            if (method.ReturnType == typeof(string) && !method.Name.Contains("Term") && method.Name != nameof(LocalizationService.Localize))
                foreach (var arguments in Samples([.. method.GetParameters().Select(parameter => parameter.ParameterType)]))
                    Line($"{method.Name}({string.Join(", ", arguments)})", TryInvoke(method, arguments));

        void Line(string name, string? text)
        {
            if (text?.Length > 0) output.WriteLine($"  {name,-64} {WithIconNames(text)}");
        }
    }

    /// <summary>One set of arguments for each member of the first enumeration.</summary>
    static IEnumerable<object?[]> Samples(Type[] parameters)
    {
        var choice = Array.FindIndex(parameters, type => type.IsEnum);
        var sample = Array.ConvertAll(parameters, Sample);
        if (choice < 0) return [sample];
        // Two names with one value would give the same text twice, hence Distinct. Further
        // enumerations among the parameters stay at 0.
        return Enum.GetValues(parameters[choice]).Cast<object>().Distinct().Select(member =>
        {
            var arguments = (object?[])sample.Clone();
            arguments[choice] = member;
            return arguments;
        });
    }

    /// <summary>
    /// 93,784 seconds are 1 day, 2 hours, 3 minutes and 4 seconds, so each unit shows another
    /// number. For a value type that is not listed, Invoke turns the null into its default.
    /// </summary>
    static object? Sample(Type type) =>
        type == typeof(double) ? 93_784.5
        : type == typeof(float) ? 2.5f
        : type == typeof(int) || type == typeof(int?) ? 2
        : type == typeof(bool) ? false
        : type == typeof(TimeSpan) ? TimeSpan.FromSeconds(93_784)
        : type == typeof(DateTime) ? new DateTime(2031, 12, 9, 16, 5, 0)
        : type == typeof(string) ? "Can"
        : type.IsEnum ? Enum.ToObject(type, 0)
        : type == typeof(object) ? "2"
        : null;

    /// <returns>Nothing for members that have no such text.</returns>
    static string? TryInvoke(MethodInfo method, object?[] arguments)
    {
        // Invoke wraps what the method itself throws. Arguments that do not match raise other
        // exceptions, which are not caught here and end the printing.
        try
        {
            return (string?)method.Invoke(null, arguments);
        }
        catch (TargetInvocationException)
        {
            return null;
        }
    }

    /// <summary>
    /// A sprite named coin is printed as [coin].
    /// </summary>
    static string WithIconNames(string text) => Regex.Replace(text, "<sprite name=\"([^\"]*)\"[^>]*>", "[$1]").Strip("</?color[^>]*>");
}
