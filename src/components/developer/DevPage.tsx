/*
 * Shared building blocks for developer screens: a scrolling page, a button and a row that wraps.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';

/**
 * The heading is left out when the title is undefined, as on a page that only shows a message.
 */
export const DevPage = ({ title, children }: { title?: string; children: ReactNode }) => (
  <BodyContainer>
    <ScrollView contentContainerStyle={styles.page}>
      {title !== undefined && (
        <StyledText accessibilityRole="header" size="heading">
          {title}
        </StyledText>
      )}
      {children}
    </ScrollView>
  </BodyContainer>
);

interface ButtonProps {
  label: string;
  /** Text for screen readers if the label is a symbol. */
  spoken?: string;
  /**
   * This and testID are not picked out by DevButton and reach the pressable through the remaining
   * props.
   */
  onPress: () => void;
  /**
   * Replaces the default blue background.
   */
  colour?: string;
  disabled?: boolean;
  isChosen?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The styles go from general to specific, so the caller's style has the last word, even over the
 * chosen and disabled looks. Both states are also passed on as accessibility state, since a ring
 * or a fainter button says nothing to a screen reader.
 */
export const DevButton = ({ label, spoken, colour, disabled = false, isChosen, style, ...rest }: ButtonProps) => (
  <PressableElement
    {...rest}
    label={spoken}
    disabled={disabled}
    accessibilityState={{ disabled, selected: isChosen }}
    style={[
      styles.button,
      colour !== undefined && { backgroundColor: colour },
      isChosen && styles.chosen,
      disabled && styles.off,
      style,
    ]}
  >
    <StyledText size="label" style={styles.label}>
      {label}
    </StyledText>
  </PressableElement>
);

/**
 * Buttons inside grow to share the width of their line and move to the next one when they no
 * longer fit.
 */
export const DevRow = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/**
 * The ring of a chosen button is a shadow and not a border, so choosing it does not change its
 * size or shift its neighbours.
 */
const styles = StyleSheet.create({
  page: { gap: 12, padding: 16, paddingBottom: 100 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  button: {
    minHeight: 44,
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 10,
    backgroundColor: palette.blue[375],
  },
  chosen: { boxShadow: `0 0 0 2px ${palette.white}` },
  off: { opacity: 0.4 },
  label: { textAlign: 'center' },
});
