/*
 * Shows help texts: a titled box that opens and closes when its head is pressed, and a highlighted
 * tip with an icon. The box starts closed and keeps its state to itself. Its content is mounted
 * only while open, so anything the children hold in state is lost on closing.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';
import { PressableElement } from '../PressableElement';
import { StyledText } from '../StyledText';

export function CollapsibleGuide({ title, children }: { title: string; children: ReactNode }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.guide}>
      <PressableElement
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setOpen(!isOpen)}
        style={styles.guideHead}
      >
        <Ionicons aria-hidden name="help-circle-outline" size={20} color={palette.blue[100]} />
        <StyledText size="label" style={styles.guideTitle}>
          {title}
        </StyledText>
        <Ionicons aria-hidden name={isOpen ? 'chevron-up' : 'chevron-down'} size={18} color={palette.blue[100]} />
      </PressableElement>
      {isOpen && <View style={styles.guideBody}>{children}</View>}
    </View>
  );
}

/**
 * Takes only a string, because the content is placed inside a text element.
 */
export const Tip = ({ children }: { children: string }) => (
  <View style={styles.tip}>
    <Ionicons aria-hidden name="bulb-outline" size={18} color={palette.gold[500]} />
    <StyledText size="note" style={styles.tipText}>
      {children}
    </StyledText>
  </View>
);

/**
 * The flex of guideTitle pushes the arrow to the far edge, and that of tipText makes long tips
 * wrap beside the icon instead of running out of the box.
 */
const styles = StyleSheet.create({
  guide: {
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[4],
  },
  guideHead: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48, paddingHorizontal: 16 },
  guideTitle: { flex: 1 },
  guideBody: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  tip: { flexDirection: 'row', gap: 10, padding: 12, borderRadius: 12, backgroundColor: palette.whiteAlpha[6] },
  tipText: { flex: 1 },
});
