import { useServerRecord } from '@/components/kit/useServerRecord';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';
import type { Storyline } from '@/types/storyline';

/** The chat's story: first the copy stored in the chat, then the current version from the server. */
export function useChatStoryline({ _storylineId }: ChatInfo): Storyline | undefined {
  const chat = useAppSelector(state => state.chat.chatInfo);
  const id = _storylineId ?? chat?._storylineId ?? '';
  const { value } = useServerRecord({
    key: id,
    load: async signal => (await api.get<Storyline>(`storylines/${id}`, { signal })).data,
    enabled: id !== '',
  });
  return value ?? chat?.storylineSnapshot;
}
