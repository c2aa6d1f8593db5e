/*
 * A centred card for simple dialogs, which passes its title and close handler to the animated
 * modal and stacks an optional text above the caller's children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AnimatedModal } from '@/components/kit/AnimatedModal';
import { palette } from '@/constants/palette';

/**
 * There is no visible flag: the caller shows the dialog by rendering it and must stop rendering it
 * in onClose.
 */
interface Props {
  title: string;
  text?: string;
  onClose: () => void;
  children?: ReactNode;
}

/** A card in the middle with a title, a text and whatever can be done. */
export function PlainDialog({ title, text, onClose, children }: Props) {
  return (
    <AnimatedModal modal={{ onClose, header: { title } }} style={styles.card}>
      <View style={styles.content}>
        {text && <Text style={styles.text}>{text}</Text>}
        {children}
      </View>
    </AnimatedModal>
  );
}

/**
 * The card is 400 wide until 92% of its parent is less: a parent of 360 gives about 331.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    marginVertical: 'auto',
    width: 400,
    maxWidth: '92%',
    borderRadius: 20,
    backgroundColor: palette.navy[750],
  },
  content: { gap: 16, padding: 20, paddingTop: 4 },
  text: { color: palette.whiteAlpha[80], fontSize: 15, lineHeight: 22 },
});
