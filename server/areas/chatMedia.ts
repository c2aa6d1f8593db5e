/*
 * Turns a reply into speech, pictures and songs. Each route finds its place first, which brings
 * the reply along with the means to pay, to change it and to make something for it. The makers
 * then pay, store what they have made through change, and report it on a stream or as a plain
 * answer. What is stored is the full state, while the stream tells of it step by step.
 */
import type { MusicScene, NarrationUsage } from '@/types/message';
import { durationOf, murmur, wavOf } from '../chats/murmur';
import { drawPicture } from '../chats/pictures';
import { type Caller, type Place, placeOf } from '../chats/workshop';
import { area } from '../kit/area';
import { newId } from '../kit/collection';
import { notFound } from '../kit/errors';
import { flag, list, maybe, oneOf, text } from '../kit/shape';
import { type StreamWriter, stream } from '../kit/stream';
import { imageModels, musicModels, speechModels } from '../world';

/** In base units of credit. */
const PRICES = { passage: 0.004, picture: 0.04, song: 0.1, songPrompt: 0.025 } as const;
/**
 * Counted in passages, not in seconds. Longer replies are cut off there, so a narration costs at
 * most 12 × 0.004 = 0.048.
 */
const LONGEST_NARRATION = 12;
/** Who the usages name: this server does the work of all models itself. */
const PAINTER = { provider: 'hearth', imageGenModelSnapshot: { name: imageModels[0]?.name } };
const BAND = { provider: 'hearth', model: musicModels[0]?.name };
const SPEAKER = { provider: 'hearth', ttsSnapshot: { model: speechModels[0]?.name } };

/** What replies are turned into: speech, pictures, songs. What is made stays, whether or not anybody waited for it. */
export const chatMedia = area(({ post, delete: remove }) => {
  // The start of all paths here. Its three parameters are part of what placeOf receives.
  const reply = 'chats/:chatId/messages/:messageId/choices/:choiceId';

  post(
    `${reply}/stream/tts`,
    { body: { instruction: maybe(text), ttsMode: maybe(oneOf('narration', 'audiobook', 'cinematic')) } },
    ({ params, ...call }) => {
      // The place is looked up before the stream is made, so a failure here comes before any frame
      // is sent.
      const place = placeOf(call, params);
      return stream(out => place.make(() => narrate(call, place, out)));
    },
  );

  post(
    `${reply}/generate-light-novel`,
    { body: { instruction: maybe(text), toolCallId: maybe(text) } },
    ({ params, body, ...call }) => {
      const place = placeOf(call, params);
      return stream(out => place.make(() => draw(call, place, out, body.instruction)));
    },
  );

  post(
    `${reply}/media/:mediaId/regenerate`,
    { body: { prompt: maybe(text), images: maybe(list(text)) } },
    async ({ params, body, ...call }) => {
      const { branch, choice, change, pay, make } = placeOf(call, params);
      const old = choice.mediaSnapshots?.find(({ _id }) => _id === params.mediaId);
      // Thrown before make and pay, so asking for an unknown picture costs nothing.
      if (!old) throw notFound('This picture');
      return make(async () => {
        const usage = pay(PRICES.picture, 'regenerate-light-novel', PAINTER);
        await call.pace.wait(2000);
        // What the request leaves out is taken from the old picture. An empty list of images is
        // not left out: it drops the old references.
        const wish = { prompt: body.prompt ?? old.imagePrompt, references: body.images ?? old.referenceImages };
        const media = drawPicture(call.store, branch, choice, { ...wish, not: old.url });
        // The new picture takes the old one's position, so the order of the pictures stays. The
        // usage is added to the earlier ones, since both drawings were paid. The lists are those
        // handed in by change, because choice was read before the wait.
        change(({ mediaSnapshots = [], imageGenUsages = [] }) => ({
          mediaSnapshots: mediaSnapshots.map(one => (one._id === old._id ? media : one)),
          imageGenUsages: [...imageGenUsages, usage],
        }));
        return { media };
      });
    },
  );

  // An unknown id leaves the list as it was. The usages are not touched, so the record of what was
  // paid outlives the picture.
  remove(`${reply}/media/:mediaId`, ({ params, ...call }) =>
    placeOf(call, params).change(({ mediaSnapshots = [] }) => ({
      mediaSnapshots: mediaSnapshots.filter(({ _id }) => _id !== params.mediaId),
    })),
  );

  post(
    `${reply}/stream/music`,
    {
      body: {
        instruction: maybe(text),
        musicPrompt: maybe(text),
        songTitle: maybe(text),
        genres: maybe(list(text)),
        isInstrumental: maybe(flag),
        lyrics: maybe(text),
      },
    },
    ({ params, body, ...call }) => {
      const place = placeOf(call, params);
      return stream(out => place.make(() => compose(call, place, body, out)));
    },
  );
});

/**
 * Pays, reports two steps and draws. The picture is stored before the last frame goes out, so a
 * listener never hears of one that the reply does not have yet. That frame holds only the new
 * picture and its usage, not the whole lists.
 */
async function draw(call: Caller, { branch, choice, change, pay }: Place, out: StreamWriter, prompt?: string) {
  const usage = pay(PRICES.picture, 'generate-light-novel', PAINTER);
  out.frame({ message: 'Reading the scene...' });
  await out.pause(900);
  out.frame({ message: 'Drawing...' });
  await out.pause(1800);
  const picture = drawPicture(call.store, branch, choice, { prompt });
  change(({ mediaSnapshots = [], imageGenUsages = [] }) => ({
    mediaSnapshots: [...mediaSnapshots, picture],
    imageGenUsages: [...imageGenUsages, usage],
  }));
  out.frame({ mediaSnapshots: [picture], imageGenUsages: [usage] });
}

/** Reads a reply aloud, a passage at a time; at the end the passages are one file as well. */
async function narrate(call: Caller, { branch, choice, change, pay }: Place, out: StreamWriter) {
  // Lines without a letter are not spoken: “Hello.”, “***” and “Bye.” on three lines make two
  // passages, paid with 0.008.
  const passages = (choice.content ?? '')
    .split(/\n+/)
    .filter(line => /\p{L}/u.test(line))
    .slice(0, LONGEST_NARRATION);
  // A reply without any passage still pays for one. The loop below is then skipped, and a file
  // without sound is stored.
  const paid = pay(PRICES.passage * Math.max(1, passages.length), 'stream-tts');
  const voice = call.store.voices.get(branch.play._narratorTTSVoiceId);
  // Begins as the payment itself, so the narration keeps the id of that payment to the end.
  let record: NarrationUsage = { ...paid, totalOutputCost: paid.totalCost, chunks: [] };
  // Stores and sends the whole record after each step. The former version is taken out by its id
  // first, otherwise each passage would leave one more narration behind.
  const keep = (news: Partial<NarrationUsage>) => {
    record = { ...record, ...news };
    change(({ ttsUsages = [] }) => ({ ttsUsages: [...ttsUsages.filter(({ _id }) => _id !== record._id), record] }));
    out.frame(record);
  };
  const sounds: Uint8Array[] = [];
  for (const passage of passages) {
    await out.pause(600);
    const sound = murmur(passage, voice);
    // The bare sound is collected before wavOf wraps it. The passages can then be joined and
    // wrapped once, where joined WAV files would have headers in their midst.
    sounds.push(sound);
    const url = await call.files.save('narrations', 'wav', wavOf(sound));
    // Sent as soon as a passage is ready, with the earlier ones before it, so listening can begin
    // before the whole is done.
    keep({ chunks: [...(record.chunks ?? []), { url, durationMs: durationOf(sound), text: passage, ...SPEAKER }] });
  }
  const whole = Buffer.concat(sounds);
  const url = await call.files.save('narrations', 'wav', wavOf(whole));
  keep({ url, durationMs: durationOf(whole), text: passages.join('\n') });
}

/**
 * What the player may ask of a song. The instruction is no part of a scene: it only stands in for
 * a missing musicPrompt.
 */
type SongWish = Partial<Pick<MusicScene, 'musicPrompt' | 'songTitle' | 'genres' | 'isInstrumental' | 'lyrics'>> & {
  instruction?: string;
};

/** Finds a song for a reply among those that people here have made, and sends it as one that is being composed. */
async function compose(call: Caller, { choice, change, pay }: Place, wish: SongWish, out: StreamWriter) {
  const tracks = call.store.tracks.filter(({ media, visibility }) => Boolean(media?.url) && visibility === 'public');
  // Picks by the length of the reply and the number of its songs, so the next song is the next
  // track. With 100 characters and 7 tracks, the first is 100 % 7 = 2 and the second 101 % 7 = 3.
  const count = (choice.musicScenes?.length ?? 0) + (choice.content?.length ?? 0);
  const track = tracks[count % tracks.length];
  // Without any public track the index is NaN and nothing is found. This must stay before the
  // payments.
  if (!track?.media?.url) throw notFound('A song');
  const paid = pay(PRICES.song, 'music-generation', BAND);
  // A player who brings a prompt pays 0.1 for the song alone. Otherwise the writing of one is
  // added, which makes 0.125.
  const prompt = wish.musicPrompt ? null : pay(PRICES.songPrompt, 'chat-llm');
  const llmUsage = prompt && { ...prompt, type: 'chat-music-prompt' };
  const { songTitle = wish.songTitle, imageUrl, genres, pickerNote, media } = track;
  const scene: MusicScene = {
    _id: newId(),
    status: 'generating',
    createdAt: new Date().toISOString(),
    songTitle: wish.songTitle ?? songTitle,
    musicPrompt: wish.musicPrompt ?? wish.instruction ?? pickerNote,
    genres: wish.genres ?? genres,
    isInstrumental: true,
    coverUrl: imageUrl ?? undefined,
    _musicGenUsageId: paid._id,
    ...(llmUsage && { _llmUsageId: llmUsage._id }),
  };
  // Updates the scene and stores a copy of it in place of the former one. Without the copy, the
  // next Object.assign would alter the stored scene outside of change.
  const keep = (news: Partial<MusicScene>) => {
    Object.assign(scene, news);
    change(({ musicScenes = [] }) => ({
      musicScenes: [...musicScenes.filter(({ _id }) => _id !== scene._id), { ...scene }],
    }));
  };
  // Stores the scene as generating before the first pause, so that readers of the reply can see it
  // coming.
  keep({});
  // The usages are added apart from keep, which runs three times and would add them anew each
  // time.
  change(({ musicGenUsages = [], llmUsages = [] }) => ({
    musicGenUsages: [...musicGenUsages, paid],
    llmUsages: [...llmUsages, ...(llmUsage ? [llmUsage] : [])],
  }));
  // The brief goes out without status and createdAt, and with the id under another name.
  const { _id: musicSceneId, status, createdAt, ...brief } = scene;
  await out.pause(900);
  out.event('brief', { musicSceneId, ...brief });
  out.event('usage', { musicGenUsage: paid, ...(llmUsage && { llmUsage }) });
  out.event('progress', { message: 'Finding the key...' });
  await out.pause(1600);
  keep({ previewUrl: media.url });
  out.event('preview', { streamUrl: media.url, trackIndex: 0 });
  await out.pause(4000);
  // A duration that is missing, zero or not a number becomes null.
  const durationSeconds = Number(media.duration) || null;
  const done = { _musicId: track._id, audioUrl: media.url!, songTitle: scene.songTitle, durationSeconds };
  // The scene is complete in the store before the last event says so.
  keep({ status: 'complete', tracks: [done], progressMessage: null });
  out.event('complete', { musicId: track._id, url: media.url, songTitle: scene.songTitle, durationSeconds });
}
