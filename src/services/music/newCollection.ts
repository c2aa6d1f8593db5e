import { api } from '@/helpers/net/api';
import { isUnanswered } from '@/helpers/net/networkError';
import type { MusicPlaylist } from '@/types/music';

interface NewCollection {
  type: 'album' | 'playlist';
  title: string;
  description?: string;
  tempCoverPath?: string;
}

/** What may have been made although no answer came. */
const unsure = new Set<string>();

/** Makes an album or a playlist. Where the answer was lost it is looked for, so that another try makes no second one. */
export async function makeCollection(wanted: NewCollection) {
  const name = `${wanted.type} ${wanted.title}`;
  if (unsure.has(name)) {
    const made = await findEmpty(wanted);
    unsure.delete(name);
    if (made) return made;
  }
  try {
    return (await api.post<MusicPlaylist>('music/playlists', wanted)).data;
  } catch (error) {
    if (!isUnanswered(error)) throw error;
    unsure.add(name);
    const made = await findEmpty(wanted).catch(() => undefined);
    if (!made) throw error;
    unsure.delete(name);
    return made;
  }
}

async function findEmpty({ type, title, description = '' }: NewCollection) {
  const params = { type, pageSize: 100 };
  const { data } = await api.get<{ playlists?: MusicPlaylist[] }>('music/playlists/my', { params });
  return data?.playlists?.find(
    made => made.title === title && (made.description ?? '') === description && !made.trackCount,
  );
}
