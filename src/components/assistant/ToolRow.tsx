import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CollapsibleSectionHeader } from '@/components/kit/look/CollapsibleSectionHeader';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { startCase } from '@/helpers/text/words';
import type { AgentToolCall } from '@/types/agent';
import { parseToolFields } from './parseToolFields';

export function ToolRow({ call }: { call: AgentToolCall }) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const isRunning = call.status === 'calling';
  const name = startCase(call.name || 'tool');
  const state = t(isRunning ? 'agent.toolRunning' : 'agent.toolDone');
  return (
    <View style={styles.card}>
      <CollapsibleSectionHeader
        label={`${name}, ${state}`}
        isOpen={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.header}
      >
        {isRunning ? (
          <Spinner size={14} color={palette.whiteAlpha[70]} />
        ) : (
          <Ionicons aria-hidden name="checkmark-circle" size={16} color={palette.green[300]} />
        )}
        <Text numberOfLines={1} style={styles.name}>
          {name}{' '}
        </Text>
        <Text style={styles.state}>{state}</Text>
      </CollapsibleSectionHeader>
      {isOpen && (
        <View style={styles.body}>
          <Section title={t('chat.toolArguments')} json={call.arguments} />
          <View style={styles.divider} />
          <Section title={t('chat.toolResult')} json={call.result} isRunning={isRunning} />
        </View>
      )}
    </View>
  );
}

function Section({ title, json, isRunning }: { title: string; json: string | undefined; isRunning?: boolean }) {
  return (
    <View style={styles.section}>
      <Text style={styles.head}>{title}</Text>
      {isRunning ? (
        <Spinner size={14} color={palette.whiteAlpha[70]} style={styles.spinner} />
      ) : (
        parseToolFields(json).map(({ name, text }, i) => (
          <View key={i}>
            {name && <Text style={styles.field}>{name}</Text>}
            <Text selectable style={styles.value}>
              {text}
            </Text>
          </View>
        ))
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', borderRadius: 14, backgroundColor: palette.whiteAlpha[5] },
  header: { alignSelf: 'stretch', paddingHorizontal: 12 },
  name: { flex: 1, color: palette.whiteAlpha[90], fontSize: 13 },
  state: { color: palette.whiteAlpha[60], fontSize: 12 },
  body: { gap: 10, paddingHorizontal: 12, paddingBottom: 12 },
  divider: { height: 1, backgroundColor: palette.whiteAlpha[12] },
  section: { gap: 6 },
  head: { color: palette.whiteAlpha[60], fontSize: 11, letterSpacing: 0.4 },
  field: { color: palette.whiteAlpha[60], fontSize: 11 },
  value: { color: palette.whiteAlpha[90], fontSize: 13, lineHeight: 19 },
  spinner: { alignSelf: 'flex-start' },
});
