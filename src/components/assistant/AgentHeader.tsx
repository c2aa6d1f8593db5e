/*
 * The top bar of the assistant panel, with the chat title, what the session has cost so far, and
 * buttons for a new chat and for closing. The cost is read from the session on each render, and
 * closing goes through the redux store. A new chat is started for the given surface.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { closeAgent } from '@/redux/agentSlice';
import { useAppDispatch } from '@/redux/store';
import { startNewAssistantChat } from '@/services/agent/assistantConversation';
import type { AgentSession } from '@/types/agent';
import { AssistantPicture } from './AssistantPicture';
import { spendLabel } from './spendLabel';

interface Props {
  surface: string;
  /**
   * Undefined gives the general title; an empty string would be shown as it is.
   */
  title: string | undefined;
  session: AgentSession;
}

export function AgentHeader({ surface, title, session }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Renamed to match the field names that spendLabel takes.
  const { totalCost, totalFree: free, totalPaid: paid } = session;
  // With a totalCost of 0 this is false, so the line below the title falls back to the general
  // note on charges.
  const spent = totalCost > 0 && t('agent.totalSpent', { spent: spendLabel(t, { free, paid }, totalCost) });
  return (
    <View style={styles.header}>
      <AssistantPicture emotion="joy" height={48} />
      <View style={styles.words}>
        <StyledText accessibilityRole="header" numberOfLines={1} size="title">
          {title ?? t('agent.title')}
        </StyledText>
        <StyledText numberOfLines={1} size="small">
          {spent || t('agent.chargedNote')}
        </StyledText>
      </View>
      <IconButton icon="create-outline" label={t('agent.newChat')} onPress={() => startNewAssistantChat(surface)} />
      <IconButton icon="close" size={24} label={t('common.close')} onPress={() => dispatch(closeAgent())} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingTop: 8,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderBottomColor: palette.whiteAlpha[12],
  },
  words: { flex: 1, gap: 2, paddingLeft: 6, paddingBottom: 6 },
});
