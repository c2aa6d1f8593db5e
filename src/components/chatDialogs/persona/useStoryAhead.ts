import { useRecord } from '@/components/kit/useRecord';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';
import type { Storyline } from '@/types/storyline';

/** The story that is about to begin: at once as the chat has it, and soon as it is today. */
export function useStoryAhead({ _storylineId }: ChatInfo): Storyline | undefined {
  const chat = useAppSelector(state => state.chat.chatInfo);
  const id = _storylineId ?? chat?._storylineId ?? '';
  const { value } = useRecord({
    key: id,
    load: async signal => (await api.get<Storyline>(`storylines/${id}`, { signal })).data,
    enabled: id !== '',
  });
  return value ?? chat?.storylineSnapshot;
}
