/*
 * Tells the player why a missing card cannot be opened, with a sound and a banner that names boxes
 * to look in where that helps.
 */
using Dazidiro.Progression;

namespace Dazidiro.Ui;

/// <summary>Says which boxes may hold somebody who is missing.</summary>
public sealed class MissingCardHint(IGachaDataProvider boxes, IGameItemLocalizationResolver texts, IFeedbackBannerModel banner)
{
    /// <summary>
    /// More names would make the banner too long, so the first ones found are taken.
    /// </summary>
    const int MostBoxes = 2;

    public void Show(IManagerModel missing)
    {
        var isManager = missing.CollectableCardType == CollectableCardType.Manager;
        var names = boxes.FindToolboxesWith(isManager ? GameItemType.RandomManagerCard : GameItemType.RandomTruckCard, missing.Rarity).Take(MostBoxes)
            .Select(box => texts.GetName(GameItemType.Gacha, box)).ToArray();
        var text = LocalizationService.Localize(isManager ? "Feedback.Unlock.Manager" : "Feedback.Unlock.Truck");
        // Without a box, or for somebody out of reach, the plain text stays.
        if (names.Length > 0 && missing.IsReachable()) text = LocalizationService.Localize("Label.NameAndValue", text, string.Join(", ", names));
        SoundEffectService.Play(SoundEffectId.NotificationLoss);
        banner.ShowBanner(text);
    }
}
