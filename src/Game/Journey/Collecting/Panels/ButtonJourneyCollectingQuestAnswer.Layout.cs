/*
 * Builds the look of one answer button and fills the fields through which the other half of the
 * class works. Build takes a component that its owner has already made, hangs it on the root, and
 * assigns each part while the tree is being put together. It therefore has to run before any
 * method that uses those fields.
 */
using KAVRO.Events;

namespace KAVRO.Journey.Collecting;

partial class ButtonJourneyCollectingQuestAnswer
{
    [Set] TapAnswer tapAnswer;
    [Set] UiRect face;
    /// <summary>
    /// Picture and text share the face. SetValueEmpty hides both, and each setter then shows its
    /// own.
    /// </summary>
    [Set] UiRect valueImageContainer;
    [Set] UiImage valueImageBackground;
    /// <summary>
    /// Built at 210 by 210, the size that InitializeInherit keeps as the default.
    /// </summary>
    [Set] UiImage valueImage;
    [Set] UiText valueText;

    internal static UiRect Build(ButtonJourneyCollectingQuestAnswer answer, string name, float x) => new UiRect(name, x, HiddenY)
    {
        answer,
        TapAnswer.Build(answer.tapAnswer = new(),
            new UiRect(answer.button = new(), 0, -45, 320, 290)
            {
                new UiImage(Plates.Button(Palette.Blue), takesTaps: true),
                (answer.face = new("Face", 0, 5, 286, 246)
                {
                    new UiImage(Plates.Slot((Colour.Hex("FFFCF4"), Colour.Hex("FFFCF4")))),
                    (answer.valueImageContainer = new("Picture")
                    {
                        new UiRect(answer.valueImageBackground = new(), 0, 0, 210, 210),
                        new UiRect(answer.valueImage = new(), 0, 0, 210, 210),
                    }),
                    new UiRect(answer.valueText = UiLabel.Ink("", 170), 0, 0, 260, 200),
                }),
            },
            BonusStar.Build(answer.star = new(), 0, 122, 88, isShown: true)),
    }.Anchor(0.5f, 0);
}
