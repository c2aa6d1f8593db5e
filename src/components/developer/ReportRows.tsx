/*
 * Draws a test report: a row with a mark for each named test, and a box with the log lines
 * collected so far. Both parts only render what they are given and keep no state.
 */
import { StyleSheet, View } from 'react-native';
import { StyledText } from '@/components/kit/StyledText';
import { MONOSPACE_FONT } from '@/constants/monospace';
import { palette } from '@/constants/palette';
import type { TestReport, TestResult } from './testReport';

/**
 * A missing result means that the test has not run and gives the hourglass; an empty message also
 * falls back to "Not tested".
 */
export const ResultRow = ({ name, result }: { name: string; result?: TestResult }) => (
  <View style={styles.row}>
    <StyledText>{result ? (result.success ? '✅' : '❌') : '⏳'}</StyledText>
    <View style={styles.words}>
      <StyledText size="label">{name}</StyledText>
      <StyledText size="note">{result?.message || 'Not tested'}</StyledText>
    </View>
  </View>
);

/**
 * The comparison yields false for an empty log, which React skips; a bare length would yield 0,
 * which React tries to render.
 */
export const LogBox = ({ lines }: { lines: ReturnType<TestReport['lines']['get']> }) =>
  lines.length > 0 && (
    <View style={styles.log}>
      <StyledText size="label">Log:</StyledText>
      {lines.map(({ time, message }, i) => (
        <StyledText key={i} size="small" selectable style={styles.line}>
          [{time}] {message}
        </StyledText>
      ))}
    </View>
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingVertical: 4 },
  words: { flex: 1 },
  log: { gap: 4, padding: 12, borderRadius: 10, backgroundColor: palette.navy[950] },
  line: { fontFamily: MONOSPACE_FONT },
});
