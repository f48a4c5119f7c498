using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Systems;

namespace Dazidiro.Ui;

/// <summary>A button for each of the game's pages outside. Their names are the same in every language.</summary>
public sealed class SocialButtons : Row
{
    public SocialButtons() => (Name, Spacing, Active) = ("Socials", UiStyle.Gap, false);

    /// <summary>Without any page it takes no room.</summary>
    public void Show(ISocialsDataProvider socials, IAddressOpener addresses)
    {
        Children.Clear();
        var types = Enum.GetValues<SocialType>().Where(socials.GetIsVisible).ToArray();
        Active = types.Length > 0;
        foreach (var type in types)
        {
            var button = new PushButton(type.ToString(), ButtonStyle.Blue, PictureKeys.Link)
                { Name = type.ToString(), Grow = 1, Width = 200, Face = { TextStyle = UiStyle.Bright(30) } };
            button.OnClickAsObservable().Subscribe(() => addresses.Open(socials.GetLink(type))).AddTo(button.Lifetime);
            Add(button);
        }
    }
}
