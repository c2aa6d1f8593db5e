/*
 * Shows one tool call as a card with its arguments on the left and its result on the right. Both
 * arrive as JSON text and go through Values, which parses the text and lists the top-level
 * entries, leaving nested objects to CollapsibleJsonValue. The result side shows a spinner as long
 * as the call has the status 'calling'.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { startCase } from '@/helpers/text/words';
import { parseJson } from '@/services/message/results/json';
import type { ToolCall } from '@/types/message';
import { CollapsibleJsonValue } from './CollapsibleJsonValue';

export function ToolCallDebugCard({ call }: { call: ToolCall }) {
  const { t } = useTranslation();
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{startCase(call.name)}</Text>
      <View style={styles.columns}>
        <View style={styles.column}>
          <Text style={styles.head}>{t('chat.toolArguments')}</Text>
          <Values json={call.arguments} fallback="" />
        </View>
        <View style={[styles.column, styles.result]}>
          <Text style={styles.head}>{t('chat.toolResult')}</Text>
          {call.status === 'calling' ? (
            <Spinner color={palette.whiteAlpha[60]} />
          ) : (
            <Values json={call.result} fallback="—" />
          )}
        </View>
      </View>
    </View>
  );
}

function Values({ json, fallback }: { json: string | undefined; fallback: string }) {
  const value = parseJson(json);
  // The second test is needed because typeof null is 'object'; a parsed null thus appears as the
  // text "null" instead of reaching Object.entries, which would throw.
  if (typeof value !== 'object' || !value) {
    // The comparison with undefined keeps a parsed 0 or false visible. If parsing gives undefined,
    // the raw text is shown, and the fallback only if that text is missing or empty.
    return <Text style={styles.value}>{value === undefined ? json || fallback : String(value)}</Text>;
  }
  // Arrays pass through here as well, with their indexes as keys. An empty object or array renders
  // nothing, not even the fallback.
  return Object.entries(value).map(([key, entry]) => (
    <View key={key} style={styles.entry}>
      <Text style={styles.key}>{startCase(key)}</Text>
      {typeof entry === 'object' && entry ? (
        <CollapsibleJsonValue value={entry} />
      ) : (
        <Text style={styles.value}>{String(entry)}</Text>
      )}
    </View>
  ));
}

const styles = StyleSheet.create({
  card: { marginVertical: 5, padding: 12, borderRadius: 12, backgroundColor: 'rgba(246,176,232,0.08)' },
  title: { ...TEXT_SIZES[14], marginBottom: 8, color: '#F6B0E8', fontWeight: 'bold' },
  columns: { flexDirection: 'row' },
  column: { flex: 1, minWidth: 0, paddingRight: 10 },
  result: { paddingLeft: 10, paddingRight: 0, borderLeftWidth: 1, borderLeftColor: palette.whiteAlpha[12] },
  head: { ...TEXT_SIZES[11], marginBottom: 4, color: palette.whiteAlpha[60], letterSpacing: 0.4 },
  entry: { marginBottom: 6 },
  key: { ...TEXT_SIZES[11], color: palette.whiteAlpha[60] },
  value: { ...TEXT_SIZES[13], color: palette.whiteAlpha[90] },
});
