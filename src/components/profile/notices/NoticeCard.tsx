/*
 * Shows a modal card with a round picture, a heading, centred paragraphs and the buttons the
 * caller passes as children. The title serves twice, as the visible heading and as the label of
 * the modal. The card keeps no state, so the caller closes it by no longer rendering it.
 */
import type { ImageSource } from 'expo-image';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { AnimatedModal } from '@/components/kit/modal/AnimatedModal';
import { Picture } from '@/components/kit/Picture';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  picture: ImageSource | number;
  title: string;
  /**
   * Each text is also its React key, so the paragraphs of one notice must differ from each other.
   */
  paragraphs: readonly string[];
  /** Buttons; they are the only way to close the notice. */
  children: ReactNode;
}

export const NoticeCard = ({ picture, title, paragraphs, children }: Props) => (
  <AnimatedModal modal={{}} label={title} disableBackdropDismiss style={styles.place}>
    <ScrollView style={styles.card} contentContainerStyle={styles.content}>
      <Picture source={picture} contentFit="cover" style={styles.picture} />
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {paragraphs.map(text => (
        <Text key={text} style={styles.text}>
          {text}
        </Text>
      ))}
      {children}
    </ScrollView>
  </AnimatedModal>
);

/**
 * With flexGrow 0 the card is only as tall as its content; on a short screen it shrinks and
 * scrolls, so the buttons stay within reach.
 */
const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', padding: 16 },
  card: {
    width: '100%',
    maxWidth: 440,
    flexGrow: 0,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy[750],
  },
  content: { gap: 14, padding: 24 },
  picture: { width: 112, height: 112, alignSelf: 'center', borderRadius: 99 },
  title: { ...TEXT_SIZES[22], color: palette.white, fontFamily: 'Poppins-Bold', textAlign: 'center' },
  text: { ...TEXT_SIZES[15], color: palette.whiteAlpha[85], textAlign: 'center' },
});
