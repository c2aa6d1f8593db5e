/*
 * Draws one tutorial step as a text box with the assistant's picture above it, and reports the
 * player's answer through onNext or onEnd. The step's `advance` value decides which controls
 * appear: a tap on the whole box, two answers, a finish button, or a hint about what to do on the
 * page. The box is measured after its first layout, and the picture then gets the height that is
 * left. Steps that need the page are drawn in a plain view, the others in a focus trap.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { ModalFocusTrap } from '@/components/kit/modal/ModalFocusTrap';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { createKeyframeAnimationStyle } from '@/components/kit/motion/motion';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { useCountAsOpenOverlay } from '@/components/layout/openOverlays';
import { CHAT_TUTORIAL_STEPS, type TutorialStep } from '@/constants/chatTutorial';
import { palette } from '@/constants/palette';
import { RENVI_ASPECT, renviEmotion } from '@/constants/renvi';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import { createTutorialAccentColour, TUTORIAL_ACCENT } from './colours';
import { isTutorialStepWithUserAction } from './tutorialRules';

interface Props {
  step: TutorialStep;
  /** Maximum height in pixels; the assistant's picture uses what the text leaves free. */
  room: number;
  style: StyleProp<ViewStyle>;
  onNext: () => void;
  onEnd: () => void;
}

/**
 * The parent gives this component the step's id as its key, so each step starts with an unmeasured
 * box and plays the entrance animation again.
 */
export function TutorialDialogue({ step, room, style, onNext, onEnd }: Props) {
  const { t } = useTranslation();
  useCountAsOpenOverlay();
  // If the step asks for an action on the page, the back button keeps its normal function.
  useAndroidHardwareBack(!isTutorialStepWithUserAction(step), onEnd);
  const streaming = useAppSelector(({ chat }) => chat.streaming);
  const { id, advance, emotion, hideSprite } = step;
  // A "streamEndTap" step changes its role: while the reply streams it waits and may show a hint,
  // and afterwards the box can be tapped to go on.
  const isTapped = advance === 'tap' || (advance === 'streamEndTap' && !streaming);
  const isWaiting = !isTapped && isTutorialStepWithUserAction(step);
  // The empty default means that a step without a translated hint shows no hint row.
  const hint = isWaiting ? t(`chatTutorial.${id}.hint`, '') : '';
  const text = t(`chatTutorial.${id}.text`);
  const isQuestion = advance === 'choice';
  // onEnd is a new function on each render of the parent; as an effect event it stays current
  // without running the effect again.
  const goOn = useEffectEvent(onEnd);
  // A reply that starts while the question is open counts as a refusal: the player has gone on
  // with the story, so the tutorial ends.
  useEffect(() => {
    if (isQuestion && streaming) goOn();
  }, [isQuestion, streaming]);
  // Undefined until onLayout reports a height, and the picture is left out until then. The picture
  // lies outside the measured box, so showing it does not change this value.
  const [boxHeight, setBoxHeight] = useState<number>();
  // The box covers the lowest 12% of the picture, so only 88% of its height needs free space. With
  // a room of 400 and a box of 180, the picture is 220 / 0.88 = 250 high, its margin is -30, and
  // together they fill exactly 400. The limits of 160 and 270 apply when more space is left.
  const spriteHeight = boxHeight ? Math.min((room - boxHeight) / 0.88, isQuestion ? 160 : 270) : 0;

  // The tap area comes first inside the box, so that the skip button, which follows it, lies above
  // it and keeps its own presses. The visible "Tap to continue" row is hidden from screen readers
  // because the tap area already has the same label. The step number relies on `step` being the
  // very object from CHAT_TUTORIAL_STEPS; a copy would give 0.
  const content = (
    <TransitionView style={styles.rises}>
      {!hideSprite && spriteHeight >= MIN_SPRITE_HEIGHT_PX && (
        <View style={[styles.sprite, { marginBottom: -Math.round(0.12 * spriteHeight) }]}>
          <Picture
            source={renviEmotion(emotion)}
            contentFit="contain"
            transition={150}
            style={{ width: spriteHeight * RENVI_ASPECT, height: spriteHeight }}
          />
        </View>
      )}
      <View
        onLayout={({ nativeEvent }) => setBoxHeight(nativeEvent.layout.height)}
        style={[styles.box, isQuestion && styles.question]}
      >
        {isTapped && (
          <PressableElement
            label={t('chatTutorial.tapToContinue', 'Tap to continue')}
            onPress={onNext}
            style={styles.tap}
          />
        )}
        <View style={styles.head}>
          <Text style={styles.name}>{t('chatTutorial.renvi', 'Renvi')}</Text>
          <Text style={styles.count}>
            {CHAT_TUTORIAL_STEPS.indexOf(step) + 1} / {CHAT_TUTORIAL_STEPS.length}
          </Text>
          {advance !== 'finish' && (
            <PressableElement hitSlop={8} onPress={onEnd} style={styles.skip}>
              <StyledText size="note">{t('chatTutorial.skip', 'Skip tutorial')}</StyledText>
              <Ionicons name="close" size={14} color={palette.whiteAlpha[70]} />
            </PressableElement>
          )}
        </View>
        {isQuestion ? (
          <View style={styles.asked}>
            <Text style={[styles.text, styles.beside]}>{text}</Text>
            <View style={styles.buttons}>
              <PillButton quiet height={44} label={t('chatTutorial.noThanks', 'No thanks')} onPress={onEnd} />
              <PillButton {...primary} label={t('chatTutorial.showMe', 'Show me around')} onPress={onNext} />
            </View>
          </View>
        ) : (
          <Text style={styles.text}>{text}</Text>
        )}
        {advance === 'finish' && (
          <PillButton {...primary} label={t('chatTutorial.finish', "Let's play")} onPress={onEnd} />
        )}
        {isTapped && (
          <View aria-hidden style={[styles.foot, styles.prompt]}>
            <Text style={styles.footText}>{t('chatTutorial.tapToContinue', 'Tap to continue')}</Text>
            <Ionicons name="chevron-forward" size={14} color={TUTORIAL_ACCENT} />
          </View>
        )}
        {hint !== '' && (
          <View style={styles.foot}>
            <Ionicons name="hand-left-outline" size={16} color={TUTORIAL_ACCENT} />
            <Text style={styles.footText}>{hint}</Text>
          </View>
        )}
      </View>
    </TransitionView>
  );
  // These steps must not trap the focus, because the player may need controls outside the dialogue.
  return isTutorialStepWithUserAction(step) || isQuestion ? (
    <View style={[styles.place, style]}>{content}</View>
  ) : (
    <ModalFocusTrap label={text} style={[styles.place, style]}>
      {content}
    </ModalFocusTrap>
  );
}

/**
 * Below this the picture is dropped instead of being drawn tiny. It takes about 74 free pixels
 * above the box to reach it, since 74 / 0.88 is just over 84.
 */
const MIN_SPRITE_HEIGHT_PX = 84;
const ENTER_MS = 260;
/**
 * Moves the content up by 16 pixels while it fades in.
 */
const ENTER = createKeyframeAnimationStyle({
  frames: {
    from: { opacity: 0, transform: [{ translateY: 16 }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  },
  duration: ENTER_MS,
});

/**
 * Shared by the two buttons that accept: the one that starts the tour and the one that finishes
 * it.
 */
const primary = {
  height: 44,
  rim: [TUTORIAL_ACCENT, TUTORIAL_ACCENT],
  fill: [TUTORIAL_ACCENT, TUTORIAL_ACCENT],
  labelStyle: { color: palette.navy[950] },
} as const;

/**
 * Texts and foot rows ignore touches so that a tap on them reaches the tap area behind. In the
 * question, `beside` asks for a width of 200, and the row wraps the buttons below the text when
 * both do not fit.
 */
const styles = StyleSheet.create({
  place: { pointerEvents: 'box-none' },
  rises: { ...ENTER, pointerEvents: 'box-none' },
  sprite: { marginLeft: -4, pointerEvents: 'none' },
  box: {
    gap: 10,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: TUTORIAL_ACCENT,
    backgroundColor: palette.navy[950],
    boxShadow: `0 12px 40px ${palette.blackAlpha[60]}`,
  },
  question: { gap: 6, paddingVertical: 11 },
  tap: { ...StyleSheet.absoluteFill, borderRadius: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, pointerEvents: 'box-none' },
  name: {
    ...TEXT_SIZES[14],
    flexShrink: 1,
    marginRight: 'auto',
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderRadius: 99,
    overflow: 'hidden',
    backgroundColor: TUTORIAL_ACCENT,
    color: palette.navy[950],
    fontWeight: 'bold',
    pointerEvents: 'none',
  },
  count: { ...TEXT_SIZES[13], color: palette.whiteAlpha[60], fontVariant: ['tabular-nums'], pointerEvents: 'none' },
  skip: { minHeight: 30, flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { ...TEXT_SIZES[16], color: palette.white, pointerEvents: 'none' },
  asked: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
  beside: { flexGrow: 1, flexShrink: 1, flexBasis: 200 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 10 },
  foot: { alignSelf: 'flex-end', flexDirection: 'row', alignItems: 'center', gap: 6, pointerEvents: 'none' },
  prompt: {
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 99,
    backgroundColor: createTutorialAccentColour(0.16),
  },
  footText: { ...TEXT_SIZES[14], flexShrink: 1, color: TUTORIAL_ACCENT, fontWeight: '600' },
});
