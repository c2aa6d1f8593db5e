/*
 * Shows the reasoning of a choice as one section, with a running label while it's live and a final
 * one afterwards.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAppSelector } from '@/redux/store';
import {
  formatRunningThinkingLabel,
  formatThinkingLabel,
  hasModelThinking,
} from '@/services/message/telling/thinkingLabels';
import type { MessageChoice } from '@/types/message';
import { ModelReasoning } from './ModelReasoning';

/** The reasoning of a reply that isn't divided into rounds. */
export function ThinkingBlock({ choice, isLive }: { choice: MessageChoice; isLive: boolean }) {
  const { t } = useTranslation();
  const opensItself = useAppSelector(({ setting }) => Boolean(setting.chat.autoExpandThinking));
  // The setting is only the initial value here; changing it later doesn't open or close a mounted
  // block.
  const [isOpen, setOpen] = useState(opensItself);
  // Must stay below the hooks, which React needs in the same order when reasoning appears after
  // the first render.
  if (!hasModelThinking(choice)) return null;
  return (
    <ModelReasoning
      label={isLive ? formatRunningThinkingLabel(choice.timing?.reasoningElapsed, t) : formatThinkingLabel(choice, t)}
      isLive={isLive}
      text={choice.reasoning}
      isOpen={isOpen}
      onToggle={() => setOpen(!isOpen)}
    />
  );
}
