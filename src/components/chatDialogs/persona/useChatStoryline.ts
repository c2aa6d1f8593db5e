/*
 * Returns a chat's storyline: the snapshot in the store at first, then the server's record once it
 * has loaded.
 */
import { useServerRecord } from '@/components/kit/useServerRecord';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';
import type { Storyline } from '@/types/storyline';

export function useChatStoryline({ _storylineId }: ChatInfo): Storyline | undefined {
  const chat = useAppSelector(state => state.chat.chatInfo);
  // An empty id means that no storyline is known, and it also disables the request below.
  const id = _storylineId ?? chat?._storylineId ?? '';
  const { value } = useServerRecord({
    key: id,
    load: async signal => (await api.get<Storyline>(`storylines/${id}`, { signal })).data,
    enabled: id !== '',
  });
  return value ?? chat?.storylineSnapshot;
}
