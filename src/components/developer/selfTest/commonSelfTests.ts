/*
 * Collects checks that call a library and judge its answer. A check succeeds by returning a short
 * text for the result row, and fails by throwing or by rejecting its promise, so the error's
 * message is what the reader gets to see. Most checks are a simple call followed by an assertion.
 * Those for audio and for the event stream wrap callbacks in a promise and need their own time
 * limit, as silence would otherwise leave them pending forever.
 */
import icon from '@assets/vesk/icon.png';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { Asset } from 'expo-asset';
import * as Clipboard from 'expo-clipboard';
import * as Crypto from 'expo-crypto';
import { getLoadedFonts } from 'expo-font';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { createURL, getInitialURL } from 'expo-linking';
import { getCalendars, getLocales } from 'expo-localization';
import * as Sharing from 'expo-sharing';
import * as StoreReview from 'expo-store-review';
import { getBackgroundColorAsync } from 'expo-system-ui';
import { createVideoPlayer } from 'expo-video';
import envConfig from '@/config/env';
import { mediaUrl } from '@/config/platform';
import { passkeysSupported } from '@/helpers/identity/passkey';
import { createAudioClip } from '@/helpers/media/audioClip';
import { generateVideoThumbnail } from '@/helpers/media/videoThumbnail';
import { openEventSource } from '@/helpers/net/eventSource';
import { assertTrue, failBecauseNotInApplication, type SelfTestCheck } from './selfTestCheck';

/**
 * Exported because the panel of native views plays the same film.
 */
export const SAMPLE_VIDEO_URL = mediaUrl('films/borrowed-winters.mp4');
const SAMPLE_SOUND = mediaUrl('voices/tideglass-noor.mp3');
const STREAM_MS = 6000;
const SOUND_MS = 10_000;

const sha256 = (text: string) => Crypto.digestStringAsync(Crypto.CryptoDigestAlgorithm.SHA256, text);

export const commonSelfTests = {
  async crypto(log) {
    log('Testing Crypto...');
    const digest = await sha256('hello world');
    log(`SHA256: ${digest}`);
    const uuid = Crypto.randomUUID();
    log(`UUID: ${uuid}`);
    // The start of the known SHA-256 of 'hello world'. Comparing it catches a wrong algorithm or
    // encoding, which a check for any output would miss.
    assertTrue(digest.startsWith('b94d27b9934d3e08'), `wrong digest: ${digest}`);
    return `SHA256: ${digest.slice(0, 16)}... UUID: ${uuid.slice(0, 8)}...`;
  },
  fonts() {
    const fonts = getLoadedFonts();
    // An empty list has length 0 and fails the test.
    assertTrue(fonts.length, 'no fonts reported loaded');
    return `${fonts.length} loaded (e.g. ${fonts.slice(0, 2).join(', ')})`;
  },
  // A null colour means that none was set, and is still a pass.
  systemUI: async () => `root background: ${String((await getBackgroundColorAsync()) ?? 'default')}`,
  deviceInfoLib: failBecauseNotInApplication,
  authSession: failBecauseNotInApplication,
  videoPlayer() {
    const player = createVideoPlayer(SAMPLE_VIDEO_URL);
    assertTrue(player, 'returned null');
    // Players made with createVideoPlayer are not released automatically, unlike those of the
    // useVideoPlayer hook, so the test has to free this one.
    player.release();
    return 'createVideoPlayer OK';
  },
  /** A player for audio clips reports no errors, so the test checks whether the clip has loaded. */
  audioPlayer: () =>
    new Promise<string>((resolve, reject) => {
      const timer = setTimeout(() => reject(new Error('nothing loaded within 10s')), SOUND_MS);
      const recording = createAudioClip(({ isLoaded, isFailed }) => {
        // Updates before the clip is loaded or has failed are skipped, and the timer keeps
        // running.
        if (!isLoaded && !isFailed) return;
        clearTimeout(timer);
        // Deferred, so that the clip is released after its own callback has returned and not in
        // the middle of it.
        setTimeout(recording.release);
        if (isFailed) reject(new Error('the sample cannot be played'));
        else resolve('createClip OK');
      });
      recording.load(SAMPLE_SOUND);
    }),
  async videoThumb() {
    // The optional chaining lets a missing thumbnail and a missing uri fail with the same message.
    assertTrue((await generateVideoThumbnail({ uri: SAMPLE_VIDEO_URL }))?.uri, 'no uri returned');
    return 'thumbnail generated';
  },
  /** Any response of the server counts as success; network errors have no status. */
  sse: () =>
    new Promise<string>((resolve, reject) => {
      // The single way out for a timeout, a response and an error. It stops the timer and closes
      // the connection before settling, so neither outlives the test.
      const end = (settle: () => void) => {
        clearTimeout(timer);
        close();
        settle();
      };
      const silence = 'TIMEOUT after 6s — no response. This device/network may be blocking long-lived connections.';
      const timer = setTimeout(() => end(() => reject(new Error(silence))), STREAM_MS);
      const request = { url: `${envConfig.baseUrl}/api/health`, method: 'GET', headers: {} };
      const close = openEventSource(request, ({ type, status, message }) => {
        if (type === 'open') return end(() => resolve('connection opened'));
        // An error event with a status still proves that the server was reached: a 404 passes as
        // "reached server (404)", while a status of 0 or none falls through to the rejection.
        if (status) return end(() => resolve(`reached server (${status})`));
        end(() => reject(new Error(message || type)));
      });
    }),
  async clipboard() {
    // The time makes the text differ between runs, so text left from an earlier run can't pass as
    // a successful copy. The user's clipboard is overwritten.
    const text = `velmora-clip-${Date.now()}`;
    await Clipboard.setStringAsync(text);
    const read = await Clipboard.getStringAsync();
    assertTrue(read === text, `mismatch: got "${read}"`);
    return 'copy/paste round-trip OK';
  },
  async asyncStorage() {
    await AsyncStorage.setItem('__velmora_test__', 'ok');
    const read = await AsyncStorage.getItem('__velmora_test__');
    // Removed before the assertion, so a wrong value doesn't leave the test key in storage.
    await AsyncStorage.removeItem('__velmora_test__');
    assertTrue(read === 'ok', `got "${read}"`);
    return 'write/read/delete OK';
  },
  localization() {
    const [locale] = getLocales();
    assertTrue(locale, 'no locales returned');
    // Only the locale is required; a missing region or time zone appears as '?'.
    return [locale.languageTag, locale.regionCode ?? '?', getCalendars()[0]?.timeZone ?? '?'].join(' · ');
  },
  sensors: failBecauseNotInApplication,
  async sharing() {
    assertTrue(await Sharing.isAvailableAsync(), 'not available on this platform');
    return 'share sheet available';
  },
  async storeReview() {
    const isAvailable = await StoreReview.isAvailableAsync();
    // Built before the assertion, so that a failure also tells whether there is a hasAction.
    const message = `available:${isAvailable} hasAction:${await StoreReview.hasAction()}`;
    assertTrue(isAvailable, message);
    return message;
  },
  tracking: () => 'iOS-only (skipped)',
  async linking() {
    const link = createURL('test-libraries');
    const opening = await getInitialURL();
    assertTrue(link, 'no link was built');
    return `scheme URL: ${link}${opening ? ` · opened via: ${opening}` : ''}`;
  },
  async sha256() {
    const digest = await sha256('velmora');
    // 256 bits written as hex digits of 4 bits each make 64 characters.
    assertTrue(digest.length === 64, `unexpected: ${digest}`);
    return `${digest.slice(0, 16)}…`;
  },
  async imageManipulator() {
    // Falls back to the remote uri when the asset has no local copy.
    const { localUri, uri } = await Asset.fromModule(icon as unknown as number).downloadAsync();
    // Only the width is given, so the height follows from the icon's proportions.
    const rendered = await ImageManipulator.manipulate(localUri ?? uri)
      .resize({ width: 64 })
      .renderAsync();
    const made = await rendered.saveAsync({ compress: 0.8, format: SaveFormat.PNG });
    assertTrue(made.uri, 'no output');
    return `resized → ${made.width}x${made.height}`;
  },
  async blob() {
    const blob = new Blob(['velmora ', 'nuvo'], { type: 'text/plain' });
    const [text, slice] = await Promise.all([blob, blob.slice(0, 7)].map(part => new Response(part).text()));
    // 'velmora ' has 8 characters and 'nuvo' has 4, so the size is 12 bytes. The slice from 0 to 7
    // leaves out the space and gives 'velmora'.
    const isWhole = text === 'velmora nuvo' && blob.size === 12 && slice === 'velmora';
    assertTrue(isWhole, `unexpected: "${text}" size:${blob.size} slice:"${slice}"`);
    return `size:${blob.size} type:${blob.type} text/slice round-trip OK`;
  },
  glassEffect: failBecauseNotInApplication,
  // Reports support without requiring it, so a device without passkeys passes too.
  passkey() {
    const isSupported = passkeysSupported();
    return `supported: ${isSupported}${isSupported ? '' : ' (falls back to authenticator app)'}`;
  },
  micReq() {
    throw new Error('skipped: no mic purpose string in release builds');
  },
  sqlite: failBecauseNotInApplication,
} satisfies Record<string, SelfTestCheck>;
