/*
 * Shows one tool call as a card whose header gives the name and progress, and whose body lists
 * arguments and result. ToolRow holds the open state and derives the progress from the call;
 * Section turns the JSON strings into readable fields with parseToolCallFields. The body is
 * mounted only while open, so a closed row does no parsing.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CollapsibleSectionHeader } from '@/components/kit/look/CollapsibleSectionHeader';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { startCase } from '@/helpers/text/words';
import type { AgentToolCall } from '@/types/agent';
import { parseToolCallFields } from './parseToolCallFields';

export function ToolRow({ call }: { call: AgentToolCall }) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  // Two looks cover all statuses: 'calling' gives the spinner, and whatever else the status holds
  // gives the tick and the finished label.
  const isRunning = call.status === 'calling';
  // `||` also replaces an empty name, so the header is never left without a word.
  const name = startCase(call.name || 'tool');
  // Joined to the name in the header's label, because the spinner and the tick carry the progress
  // only visually.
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
        <StyledText size="small">{state}</StyledText>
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

/**
 * Lists the fields of one JSON string. ToolRow passes isRunning for the result but not for the
 * arguments, so the arguments can be read while the tool still works and a spinner holds the place
 * of the result. Fields without a name, as for a bare value or an array, show the text alone. The
 * index serves as key because two fields may end up with the same name.
 */
function Section({ title, json, isRunning }: { title: string; json: string | undefined; isRunning?: boolean }) {
  return (
    <View style={styles.section}>
      <Text style={styles.head}>{title}</Text>
      {isRunning ? (
        <Spinner size={14} color={palette.whiteAlpha[70]} style={styles.spinner} />
      ) : (
        parseToolCallFields(json).map(({ name, text }, i) => (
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

/**
 * The name takes the free width with flex 1, which pushes the progress text to the far end of the
 * header and shortens a long name first.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', borderRadius: 12, backgroundColor: palette.whiteAlpha[5] },
  header: { alignSelf: 'stretch', paddingHorizontal: 12 },
  name: { ...TEXT_SIZES[13], flex: 1, color: palette.whiteAlpha[90] },
  body: { gap: 10, paddingHorizontal: 12, paddingBottom: 12 },
  divider: { height: 1, backgroundColor: palette.whiteAlpha[12] },
  section: { gap: 6 },
  head: { ...TEXT_SIZES[11], color: palette.whiteAlpha[60], letterSpacing: 0.4 },
  field: { ...TEXT_SIZES[11], color: palette.whiteAlpha[60] },
  value: { ...TEXT_SIZES[13], color: palette.whiteAlpha[90] },
  spinner: { alignSelf: 'flex-start' },
});
