using System.Text;

namespace Dazidiro.Common;

/// <summary>English that is as long as the longest translations tend to be. Placeholders and tags stay whole.</summary>
static class PseudoLanguage
{
    const double Growth = 0.4;

    public static string Stretch(string term)
    {
        var text = new StringBuilder();
        var owed = 0.0;
        for (var i = 0; i < term.Length; i++)
        {
            var whole = term[i] switch { '{' => term.IndexOf('}', i), '<' => term.IndexOf('>', i), _ => -1 };
            if (whole >= 0)
            {
                text.Append(term, i, whole - i + 1);
                i = whole;
                continue;
            }
            text.Append(term[i]);
            owed += Growth;
            if (owed < 1 || !char.IsLetter(term[i])) continue;
            text.Append('é');
            owed--;
        }
        return text.Append('é', (int)Math.Round(owed)).ToString();
    }
}
