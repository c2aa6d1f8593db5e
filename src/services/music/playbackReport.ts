import AsyncStorage from '@react-native-async-storage/async-storage';
import { getRandomBytes } from 'expo-crypto';
import envConfig from '@/config/env';
import api from '@/helpers/net/api';
import { store } from '@/redux/store';

const PLACE = 'music_player_sid';
const DAY_MS = 24 * 3600_000;
const AFTER_REFUSAL_MS = 10 * 60_000;
const RETRY_MS = 2000;

let sid: string | undefined;
let registered: { user: string; at: number } | undefined;

/** Returns the id by which the server recognises this installation's music player. */
export async function getPlayerSid(): Promise<string> {
  if (sid) return sid;
  const made = [...getRandomBytes(16)].map(byte => byte.toString(16).padStart(2, '0')).join('');
  try {
    const stored = await AsyncStorage.getItem(PLACE);
    if (stored && /^[a-f0-9]{16,64}$/i.test(stored)) sid = stored;
    else await AsyncStorage.setItem(PLACE, made);
  } catch {
    // If the player's id can't be stored, it is used until the application is closed.
  }
  sid ??= made;
  return sid;
}

export async function registerPlayerSession() {
  const user = store.getState().auth.user?._id ?? 'guest';
  if (registered?.user === user && Date.now() - registered.at < DAY_MS) return;
  const body = { sid: await getPlayerSid() };
  const post = () => api.post<{ registered?: boolean }>('music/player-session', body);
  const answer = await post()
    .catch(async () => {
      await new Promise(resolve => setTimeout(resolve, RETRY_MS));
      return post();
    })
    .catch(() => null);
  if (!answer) return;
  const isRefused = answer.data?.registered === false;
  registered = { user, at: Date.now() - (isRefused ? DAY_MS - AFTER_REFUSAL_MS : 0) };
}

/** Reports the playback position. The request contains the player's id, but not the user's. */
export async function reportPlaybackPosition(mediaId: string, position: number) {
  await fetch(`${envConfig.baseUrl}/api/music/progress-sync/${await getPlayerSid()}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ mediaId, position }),
  }).catch(() => {});
}

export const musicNsfwParams = (): { nsfw?: true } => (store.getState().setting.nsfw ? { nsfw: true } : {});
