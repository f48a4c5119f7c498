using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Sound;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

/// <summary>
/// The comic over the game, one picture after the other; each fills the window. A tap anywhere brings the picture to its
/// end, and the next one follows. The light of the last one turns into the morning of the yard.
/// </summary>
sealed class AnimatedComic : UiBehaviour
{
    /// <summary>Seconds: of a picture, of the camera's way to it, of the dark between two.</summary>
    const float Length = 4.2f, Approach = 4, Dusk = 0.3f;

    /// <summary>Seconds in which the last picture becomes all light.</summary>
    const float Dawn = 0.6f;

    /// <summary>So much more than the picture is seen at its beginning.</summary>
    const float Farther = 0.1f;

    static readonly Rgba Dark = Rgba.Of(0x0C1030);

    readonly Scene scene;
    readonly WorldCamera camera;
    readonly IReadOnlyList<ComicPicture> pictures;
    readonly IAudioPlayer? sound;
    readonly UiNode words = new() { Anchor = Anchor.Fill };
    readonly Box veil = new(Dark) { Anchor = Anchor.Fill, TakesTouches = false };
    ComicStage? stage;
    int index;
    float seconds;

    public AnimatedComic(Scene scene, WorldCamera camera, IReadOnlyList<ComicPicture> pictures, IAudioPlayer? sound = null)
    {
        (this.scene, this.camera, this.pictures, this.sound) = (scene, camera, pictures, sound);
        Anchor = Anchor.Fill;
        // Darker at its foot, so that the eye stays in the picture.
        Add(new Box(FourCornerColor.Vertical(Dark.Fade(0), Dark.Fade(0.45f)), 0) { Anchor = Anchor.FillBottom, Height = 340, TakesTouches = false });
        Add(words);
        var arrow = new Picture(PictureKeys.Next, 64) { Anchor = Anchor.BottomRight, Margin = new(44, 44), Alpha = 0.9f };
        var skip = Add(new ReactiveButton(Rgba.Clear) { Name = "Skip", Anchor = Anchor.Fill, Children = { new SafeAreaUIFixer { Children = { arrow } } } });
        skip.OnClickAsObservable().Subscribe(_ => seconds = MathF.Max(seconds, Length)).AddTo(Lifetime);
        Add(veil);
        Open(0);
    }

    /// <summary>Stands at the end of its first picture, to be looked at.</summary>
    public bool IsStill { get; init; }

    /// <summary>The last picture stays until the yard behind the comic is there. Without it the comic begins again.</summary>
    public Func<bool>? MayEnd { get; init; }

    /// <summary>All is white, and the yard can take its place.</summary>
    public bool IsOver { get; private set; }

    ComicPicture Picture => pictures[index];
    bool IsLast => MayEnd is not null && index == pictures.Count - 1;

    protected override void OnUpdate()
    {
        var before = seconds;
        seconds = IsStill ? Length : seconds + Tree!.Clock.DeltaTime;
        if (IsLast) End();
        else if (seconds > Length + 2 * Dusk) Open((index + 1) % pictures.Count);
        veil.Alpha = IsStill ? 0 : MathF.Max(1 - seconds / Dusk, (seconds - Length - (IsLast ? 0 : Dusk)) / (IsLast ? Dawn : Dusk));
        foreach (var (at, effect) in Picture.Sounds)
            if (before < at && seconds >= at) sound?.PlaySfx(effect);
        stage!.Show(seconds);
        Picture.Frame.Aim(camera, 1 + Farther * (1 - Ease.OutCubic.At(MathF.Min(1, seconds / Approach))));
        foreach (var spoken in words.Children) ((IComicWords)spoken).Show(seconds);
    }

    protected override void OnDestroyed() => stage?.Dispose();

    void End()
    {
        if (seconds < Length) return;
        veil.Gradient = Rgba.White;
        if (!MayEnd!()) seconds = Length;
        IsOver = seconds > Length + Dawn;
    }

    void Open(int next)
    {
        (index, seconds) = (next, 0);
        stage?.Dispose();
        stage = new(scene) { Atmosphere = Picture.Atmosphere };
        Picture.Build(stage);
        while (words.Children.Count > 0) words.Children[^1].Destroy();
        foreach (var spoken in Picture.Words()) words.Add(spoken);
    }
}
