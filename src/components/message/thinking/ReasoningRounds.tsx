/*
 * Draws a reply that is divided into rounds, as reasoning, tool calls and text in the order of the
 * items. hidePartsAfterTypingText first reduces them according to how much text is displayed. Open
 * sections are remembered by item key, so a key must stay the same while the reply grows.
 */
import { Fragment, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAppSelector } from '@/redux/store';
import { formatRunningThinkingLabel, roundLabel } from '@/services/message/telling/thinkingLabels';
import { hidePartsAfterTypingText, type RoundItem } from '@/services/message/telling/visibleRounds';
import type { ToolCall } from '@/types/message';
import { ReplyText, type ReplyTextProps } from '../ReplyText';
import { VovoruvAzuvResults } from '../results/VovoruvAzuvResults';
import { ToolCallList } from '../toolCalls/ToolCallList';
import { ModelReasoning } from './ModelReasoning';

interface Props extends ReplyTextProps {
  rounds: readonly RoundItem[];
  toolCalls: readonly ToolCall[];
  displayedText: string;
  isThinking: boolean;
  elapsedMs: number | undefined;
  hideSpoilers: boolean;
  isDrawn: boolean;
}

export function ReasoningRounds({ rounds, displayedText, isThinking, elapsedMs, ...rest }: Props) {
  const { toolCalls, hideSpoilers, isDrawn, ...text } = rest;
  const { t } = useTranslation();
  const opensItself = useAppSelector(({ setting }) => Boolean(setting.chat.autoExpandThinking));
  // Contains only sections that the user has toggled. The others follow the setting, even if it
  // changes later.
  const [open, setOpen] = useState<Readonly<Record<string, boolean>>>({});
  // Searched in all rounds and not just the visible ones, so an earlier section isn't marked live
  // while the last is hidden.
  const lastThinking = rounds.findLast(({ type }) => type === 'thinking');
  return hidePartsAfterTypingText(rounds, displayedText.length).map(item => {
    if (item.type === 'content') {
      // With 50 characters displayed, an item from 30 to 80 gives the 20 characters from 30 to 49.
      const words = displayedText.slice(item.start, item.end);
      return <ReplyText key={item.key} {...text} text={words} />;
    }
    if (item.type === 'tools') {
      return (
        <Fragment key={item.key}>
          <VovoruvAzuvResults
            toolCalls={item.calls}
            allToolCalls={toolCalls}
            hideSpoilers={hideSpoilers}
            isDrawn={isDrawn}
          />
          <ToolCallList calls={item.calls} />
        </Fragment>
      );
    }
    // Compares objects and not keys, so it relies on the visible items being the same objects as
    // in rounds.
    const isLive = isThinking && item === lastThinking;
    const isOpen = open[item.key] ?? opensItself;
    return (
      <ModelReasoning
        key={item.key}
        label={isLive ? formatRunningThinkingLabel(elapsedMs, t) : roundLabel(item.elapsedMs, t)}
        isLive={isLive}
        text={item.text}
        isOpen={isOpen}
        onToggle={() => setOpen({ ...open, [item.key]: !isOpen })}
      />
    );
  });
}
