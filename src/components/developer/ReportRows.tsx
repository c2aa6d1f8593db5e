import { StyleSheet, View } from 'react-native';
import { Words } from '@/components/kit/Words';
import { MONOSPACE } from '@/constants/monospace';
import { palette } from '@/constants/palette';
import type { Report, Result } from './report';

export const ResultRow = ({ name, result }: { name: string; result?: Result }) => (
  <View style={styles.row}>
    <Words>{result ? (result.success ? '✅' : '❌') : '⏳'}</Words>
    <View style={styles.words}>
      <Words size="label">{name}</Words>
      <Words size="note">{result?.message || 'Not tested'}</Words>
    </View>
  </View>
);

export const LogBox = ({ lines }: { lines: ReturnType<Report['lines']['get']> }) =>
  lines.length > 0 && (
    <View style={styles.log}>
      <Words size="label">Log:</Words>
      {lines.map(({ time, message }, i) => (
        <Words key={i} size="small" selectable style={styles.line}>
          [{time}] {message}
        </Words>
      ))}
    </View>
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingVertical: 4 },
  words: { flex: 1 },
  log: { gap: 4, padding: 12, borderRadius: 10, backgroundColor: palette.navy[950] },
  line: { fontFamily: MONOSPACE },
});
