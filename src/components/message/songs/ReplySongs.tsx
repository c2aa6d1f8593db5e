/*
 * Connects the songs of a reply to the chat: new versions are requested through generateMusic for
 * the same message, and costs open in a dialog. A choice without songs renders nothing.
 */
import { useChat } from '@/components/chat/ChatContext';
import { openModal } from '@/services/dialogs';
import { listSongUsageRecords } from '@/services/message/messageCosts';
import type { Message, MessageChoice } from '@/types/message';
import { ChatMusicGens } from './ChatMusicGens';

export function ReplySongs({ message, choice }: { message: Message; choice: MessageChoice }) {
  const { generateMusic } = useChat();
  if (!choice.musicScenes?.length) return null;
  return (
    <ChatMusicGens
      musicScenes={choice.musicScenes}
      entryUsages={scene => listSongUsageRecords(choice, scene)}
      onRegenerate={request => generateMusic(message, request)}
      onInfo={scene => {
        const usages = listSongUsageRecords(choice, scene);
        const isPrompt = ({ type }: { type?: string }) => type === 'chat-music-prompt';
        // Of three records, one with the type 'chat-music-prompt' goes to llmUsages and two others
        // to musicGenUsages. A record without a type counts as music generation.
        const data = { musicGenUsages: usages.filter(one => !isPrompt(one)), llmUsages: usages.filter(isPrompt) };
        openModal({ name: 'usage-info', data });
      }}
    />
  );
}
