/*
 * Draws a toolbar pinned to the bottom edge of its parent, with one action button at each end and
 * a text, custom content or both between them. It keeps no state: what the buttons do and when
 * they are disabled comes from the caller.
 */
import type Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/components/kit/IconButton';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface BarAction {
  icon: keyof typeof Ionicons.glyphMap;
  label: string;
  onPress: () => void;
  disabled?: boolean;
}

interface Props {
  /**
   * Announced politely by screen readers when it changes, which suits a running count; leaving it
   * undefined omits the text element entirely.
   */
  text?: string;
  children?: ReactNode;
  start: BarAction;
  end: BarAction;
}

export function SelectionBar({ text, children, start, end }: Props) {
  // The inset is added to the base padding, so an inset of 34 gives 50 below the buttons.
  const { bottom } = useSafeAreaInsets();
  return (
    <View role="toolbar" style={[styles.bar, { paddingBottom: 16 + bottom }]}>
      <BarButton {...start} />
      <View style={styles.middle}>
        {text !== undefined && (
          <Text aria-live="polite" numberOfLines={1} style={styles.text}>
            {text}
          </Text>
        )}
        {children}
      </View>
      <BarButton {...end} />
    </View>
  );
}

const BarButton = ({ icon, label, onPress, disabled = false }: BarAction) => (
  <IconButton icon={icon} label={label} onPress={onPress} disabled={disabled} style={styles.button} />
);

/**
 * Being absolutely positioned, the bar takes no layout space and covers what lies beneath, so
 * scrollable content needs bottom padding of its own.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 14,
    paddingHorizontal: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    borderTopWidth: 1.5,
    borderColor: palette.pink[250],
    backgroundColor: palette.navy[650],
    boxShadow: `0 -8px 32px ${palette.blackAlpha[60]}`,
  },
  middle: { flex: 1, minWidth: 0, alignItems: 'center' },
  text: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Roboto-Bold' },
  button: { backgroundColor: palette.whiteAlpha[12] },
});
