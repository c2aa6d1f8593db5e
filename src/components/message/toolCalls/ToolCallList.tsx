/*
 * Lists the tool calls of a message as debug cards under a header that opens and closes them,
 * provided that the chat settings ask for it.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyledText } from '@/components/kit/StyledText';
import { useAppSelector } from '@/redux/store';
import type { ToolCall } from '@/types/message';
import { MessageSectionHeader } from '../MessageSectionHeader';
import { ToolCallDebugCard } from './ToolCallDebugCard';

export function ToolCallList({ calls }: { calls: readonly ToolCall[] }) {
  const { t } = useTranslation();
  const { showToolCallsDebug, autoExpandToolCalls } = useAppSelector(({ setting }) => setting.chat);
  // The setting gives only the initial state; changing it later neither opens nor closes a list
  // that is already mounted.
  const [isOpen, setOpen] = useState(Boolean(autoExpandToolCalls));
  // This return must stay below the hooks, because React needs the same hooks in the same order at
  // each render.
  if (!showToolCallsDebug || !calls.length) return null;
  return (
    <>
      <MessageSectionHeader
        label={t(isOpen ? 'chat.hideToolCalls' : 'chat.showToolCalls')}
        isOpen={isOpen}
        onPress={() => setOpen(!isOpen)}
      >
        <StyledText size="note">
          {t('chat.toolCalls')} ({calls.length})
        </StyledText>
      </MessageSectionHeader>
      {isOpen && calls.map((call, i) => <ToolCallDebugCard key={`${call.id}${i}`} call={call} />)}
    </>
  );
}
