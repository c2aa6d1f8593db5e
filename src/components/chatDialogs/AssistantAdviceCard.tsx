/*
 * Lays out a modal card in which the assistant's picture, chosen by emotion, stands beside a title
 * and a description. Below them come optional benefits, the caller's buttons and an optional text
 * button that closes the card. The content scrolls inside the frame, while the close button lies
 * over it and stays in place. The card holds no open state: each way of closing only calls
 * `onClose`, and the parent must then stop rendering it.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { useKeyboardHeight } from '@/components/kit/keyboard/useKeyboardHeight';
import { FramedCard } from '@/components/kit/look/FramedCard';
import { AnimatedModal } from '@/components/kit/modal/AnimatedModal';
import { createKeyframeAnimationStyle } from '@/components/kit/motion/motion';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { gradients, palette } from '@/constants/palette';
import { type AssistantEmotion, RENVI_ASPECT, renviEmotion } from '@/constants/renvi';
import { TEXT_SIZES } from '@/constants/textSizes';

type IconName = ComponentProps<typeof Ionicons>['name'];

/**
 * Only the optional parts change the layout: a missing `detail`, `later` or list of benefits
 * leaves no gap behind.
 */
interface Props {
  emotion: AssistantEmotion;
  /**
   * Serves both as the visible header and as the label of the modal.
   */
  title: string;
  description: string;
  /** The original error message, for example from the model's provider. */
  detail?: string;
  /**
   * The text is also the React key of its row, so two benefits of one card must not share the same
   * text.
   */
  benefits?: readonly { icon: IconName; text: string }[];
  /**
   * Shared by the backdrop, the close button and the `later` button, so the caller can't tell from
   * the call which of them was used.
   */
  onClose: () => void;
  /**
   * What closes the card besides its buttons: a press outside or the close button ('anything'), only the close button
   * ('cross'), or nothing ('buttons').
   */
  closesBy?: 'anything' | 'cross' | 'buttons';
  /** Label of the button that closes the card without a change. */
  later?: string;
  /**
   * The action buttons, stacked in a column between the benefits and the `later` button. Pressing
   * them doesn't close the card by itself; their handlers have to see to that.
   */
  children: ReactNode;
}

export function AssistantAdviceCard({ emotion, title, description, detail, benefits = [], ...props }: Props) {
  const { t } = useTranslation();
  // Added to the bottom padding of 20, so the card is centred in the space that remains: a
  // keyboard of 300 gives a padding of 320.
  const keyboard = useKeyboardHeight();
  // With 'anything' both the backdrop and the close button work. 'cross' turns off the backdrop,
  // and 'buttons' also removes the close button, so such a card needs `later` or a child that
  // closes it.
  const { onClose, closesBy = 'anything', later, children } = props;
  return (
    <AnimatedModal
      modal={{ onClose }}
      label={title}
      disableBackdropDismiss={closesBy !== 'anything'}
      style={[styles.area, { paddingBottom: 20 + keyboard }]}
    >
      <TransitionView style={styles.enter}>
        <FramedCard frame={gradients.salmonToBlue} style={styles.card}>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <View style={styles.top}>
              <Picture source={renviEmotion(emotion)} contentFit="contain" style={styles.sprite} />
              <View style={styles.words}>
                <StyledText accessibilityRole="header" size="title">
                  {title}
                </StyledText>
                <StyledText>{description}</StyledText>
                {detail && <Text style={styles.detail}>{detail}</Text>}
              </View>
            </View>
            {benefits.length > 0 && (
              <View style={styles.benefits}>
                {benefits.map(({ icon, text }) => (
                  <View key={text} style={styles.benefit}>
                    <Ionicons name={icon} size={20} color={palette.green[300]} />
                    <Text style={styles.benefitText}>{text}</Text>
                  </View>
                ))}
              </View>
            )}
            <View style={styles.buttons}>{children}</View>
            {later && (
              <PressableElement onPress={onClose} style={styles.later}>
                <Text style={styles.laterText}>{later}</Text>
              </PressableElement>
            )}
          </ScrollView>
          {closesBy !== 'buttons' && (
            <IconButton
              icon="close"
              label={t('common.close', 'Close')}
              onPress={onClose}
              color={palette.whiteAlpha[80]}
              style={styles.close}
            />
          )}
        </FramedCard>
      </TransitionView>
    </AnimatedModal>
  );
}

/**
 * The width follows from this height and the aspect ratio of the picture, so changing it scales
 * the sprite without distortion.
 */
const SPRITE_HEIGHT = 150;

/**
 * Both `enter` and `card` may shrink, which keeps a tall card within the padded area and makes its
 * content scroll instead of overflowing. The negative margin of `later` pulls it towards the
 * buttons: the gap of 18 less 10 leaves 8.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  enter: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 420,
    ...createKeyframeAnimationStyle({
      frames: {
        from: { opacity: 0, transform: [{ translateY: 16 }] },
        to: { opacity: 1, transform: [{ translateY: 0 }] },
      },
      duration: 220,
    }),
  },
  card: { flexShrink: 1 },
  content: { gap: 18, padding: 20 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  sprite: { width: SPRITE_HEIGHT * RENVI_ASPECT, height: SPRITE_HEIGHT, marginLeft: -8 },
  words: { flex: 1, gap: 8, paddingTop: 22 },
  detail: { ...TEXT_SIZES[12], color: palette.red[175], fontStyle: 'italic' },
  benefits: { gap: 12 },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  benefitText: { ...TEXT_SIZES[15], flex: 1, color: palette.whiteAlpha[90] },
  buttons: { gap: 10 },
  later: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', marginTop: -10, paddingHorizontal: 20 },
  laterText: { ...TEXT_SIZES[15], color: palette.whiteAlpha[70], textDecorationLine: 'underline' },
  close: { position: 'absolute', top: 2, right: 2 },
});
