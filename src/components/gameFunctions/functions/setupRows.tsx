/*
 * Building blocks for the screen where functions are set up: a row to press, a line with the token
 * count, and a section with a heading. None of them keeps state; what is open, changed or too long
 * comes in through props. The row and the line turn the count red by the same test, so exactly
 * `max` tokens are still within the limit.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';

interface Props {
  icon: keyof typeof Ionicons.glyphMap;
  label: string;
  /** Tokens that this part of the setup adds to the prompt; red if above `max`. */
  tokens?: number;
  max?: number;
  /** Whether the author has changed this part of the setup. */
  isSet: boolean;
  /** State of the section that the row opens; rows without it open another screen. */
  isOpen?: boolean;
  onPress: () => void;
}

/**
 * The defaults make the count optional: 0 tokens show no number, and without `max` the limit is
 * infinite, so the number never turns red.
 */
export function FunctionSetupRow({
  icon,
  label,
  tokens = 0,
  max = Number.POSITIVE_INFINITY,
  isSet,
  isOpen,
  onPress,
}: Props) {
  const { t } = useTranslation();
  const colour = isSet ? palette.pink[250] : palette.white;
  // Three cases, not two: undefined points forward to another screen, true points up, false points
  // down. A row for a closed section must therefore pass false; leaving `isOpen` out would make it
  // look like a link.
  const arrow = isOpen === undefined ? 'chevron-forward' : isOpen ? 'chevron-up' : 'chevron-down';
  return (
    <PressableElement accessibilityState={{ expanded: isOpen }} onPress={onPress} style={styles.row}>
      <Ionicons aria-hidden name={icon} size={18} color={colour} />
      <StyledText style={[styles.grow, { color: colour }]}>{label}</StyledText>
      {tokens > 0 && (
        <StyledText size="small" style={tokens > max && styles.over}>
          {t('storylineFunctions.tokensShort', { n: tokens })}
        </StyledText>
      )}
      <Ionicons aria-hidden name={arrow} size={16} color={palette.whiteAlpha[60]} />
    </PressableElement>
  );
}

export function TokenLimitText({ tokens, max }: { tokens: number; max: number }) {
  const { t } = useTranslation();
  // An empty text has 0 tokens and shows no line at all, not a zero.
  if (!tokens) return null;
  return (
    <StyledText size="small" style={tokens > max && styles.over}>
      {t('storylineFunctions.instructionTokens', { tokens, max })}
    </StyledText>
  );
}

/**
 * The title has the role of a heading, so that screen readers can jump between sections.
 */
export const FunctionSetupSection = ({
  title,
  hint,
  children,
}: {
  title: string;
  hint?: string;
  children: ReactNode;
}) => (
  <View style={styles.section}>
    <View style={styles.words}>
      <StyledText size="title" role="heading">
        {title}
      </StyledText>
      {hint && <StyledText size="note">{hint}</StyledText>}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[6],
  },
  grow: { flex: 1 },
  over: { color: palette.red[275] },
  section: { gap: 14 },
  words: { gap: 4 },
});
