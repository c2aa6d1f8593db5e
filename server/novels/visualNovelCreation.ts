/*
 * Turns a reply into a paid visual novel chapter and streams it while it grows. The reply is cut
 * into lines, each with the character to show. One background is made for the whole chapter, then
 * the lines are handled one after another, each getting a figure and, if wanted, a voice. The
 * variable `chapter` is the shared state: `keep` replaces it and saves it with the reply, and the
 * frames sent to the client read it. At the end the pictures are recorded and the streaming mark
 * is removed in one booking.
 */
import { findChosenAdaptationModel } from '@/helpers/story/adaptationModels';
import { getNarrationPrice, getVisualNovelPrice } from '@/helpers/story/adaptationPrices';
import type { Character } from '@/types/character';
import type { VisualNovelChapter, VisualNovelScene } from '@/types/message';
import { newId } from '../../kit/collection';
import { ApiError } from '../../kit/errors';
import type { StreamWriter } from '../../kit/stream';
import { hasQuotedSpeech } from '../../models/language/quotes';
import type { PassagePart } from '../../models/passages/moments';
import { speakPassage } from '../../models/voices/reading';
import { encodeWav } from '../../models/voices/wav';
import { convertCreditsToBaseUnits } from '../chats/paying';
import type { ReplyContext, ReplyMediaCallContext } from '../chats/replyContext';
import { replyTextWithoutActions, splitReplyForPictures, splitWholeReplyIntoPassages } from '../chats/replyPassages';
import { imageModels, speechModels } from '../seed';
import { findUsableVoice } from '../speech/usableVoice';
import { splitPassage } from './passageParts';
import { createScenePictureGenerator } from './scenePictures';

/** Price of each line in credits as the user sees them. `MAX_LINES` is the maximum price of all lines together. */
const LINE_PRICE = 0.3;
const MAX_LINES = 3;
/**
 * The chapter is sent again when it has grown by this factor. Sending it after every line would be many times the data
 * for long replies.
 */
const GROWTH = 1.15;

interface Line {
  text: string;
  /** The visible character. `isTheirs` tells whether this character speaks the line. */
  person?: Character;
  /**
   * False for narration even if `person` is set, so someone can be visible while the narrator
   * reads.
   */
  isTheirs: boolean;
}

const splitIntoLines = (moments: readonly PassagePart[]): Line[] =>
  moments.flatMap(({ text, speaker, told: sentences }) =>
    splitPassage(text).map(line => {
      const isSaid = hasQuotedSpeech(line);
      // Finds who is visible in narration. If Ilse speaks in a passage but this line tells what Bo
      // does, Bo is shown and the narrator reads. A quoted line shows Ilse, and so does narration
      // that names nobody.
      const shown = sentences.find(({ text: sentence, people }) => people.length && line.includes(sentence));
      return {
        text: line,
        person: (isSaid && speaker) || shown?.people[0] || speaker,
        isTheirs: isSaid && Boolean(speaker),
      };
    }),
  );

export function createVisualNovel(
  call: ReplyMediaCallContext,
  { branch, choice, toldBefore, change, paid }: ReplyContext,
  out: StreamWriter,
) {
  // Checked before the payment starts, so a second request for the same reply costs nothing.
  if (choice.visualNovels?.some(({ streaming }) => streaming))
    throw new ApiError(409, 'This visual novel is already being created.');
  const { length } = splitReplyForPictures(branch, choice);
  const { _narratorTTSVoiceId, languageCode } = branch.play;
  const visualNovelVoice = branch.play.settings.visualNovelVoice === true && call.speech.speaks(languageCode);
  // The effective value replaces the player's setting, so the prices below don't include a voice
  // for a language that can't be spoken.
  const settings = { ...branch.play.settings, visualNovelVoice };
  const voice = findUsableVoice(call.store, branch._userId, _narratorTTSVoiceId);
  const narration = getNarrationPrice(findChosenAdaptationModel(speechModels, 'speech', settings), settings.ttsMode);
  const { low, high } = getVisualNovelPrice(imageModels, settings, narration);
  // The price depends on the number of parts in the reply: 2 parts give 0.6, raised to 1, so the
  // price is `low`. 5 parts give 1.5, so it is `low` + 0.5. From 10 parts on it stays at `low` +
  // 2, and it never exceeds `high`.
  const amount = convertCreditsToBaseUnits(
    Math.min(high, low - 1 + Math.min(MAX_LINES, Math.max(1, LINE_PRICE * length))),
  );
  return paid({ amount, purposeType: 'visual-novel' }, async ({ usage, book, handOut }) => {
    let chapter: VisualNovelChapter = {
      _id: newId(),
      _chatId: branch._chatId,
      _chatHistoryId: branch._id,
      _messageChoiceId: choice._id,
      streaming: true,
      scenes: [],
      imageGenUsages: [usage],
    };
    // Replaces the saved copy with the same id, so repeated calls leave one chapter and don't
    // touch earlier ones of this choice.
    const keep = (changes: Partial<VisualNovelChapter>) => {
      chapter = { ...chapter, ...changes };
      return change(({ visualNovels = [] }) => ({
        visualNovels: [...visualNovels.filter(({ _id }) => _id !== chapter._id), chapter],
      }));
    };
    // The unfinished visual novel is saved with the reply, so that other windows can show it.
    const messageChoice = keep({});
    const moments = await splitWholeReplyIntoPassages(branch, choice);
    const lines = splitIntoLines(moments);
    // The extra 0.3 stands for the work before the first line, so the bar doesn't start at zero.
    // With 9 lines it begins at 3, shows 46 after the fourth line and reaches 100 after the last.
    const percentAt = (done: number) => Math.round((100 * (done + 0.3)) / (lines.length + 0.3));
    out.frame({
      visualNovel: chapter,
      messageChoice,
      loading: { percent: percentAt(0), message: 'Reading the scene...' },
    });

    const studio = createScenePictureGenerator(call, branch._userId);
    // The first moment sets the place for the whole chapter, so there must be at least one.
    const background = await studio.place(moments[0]!.place, replyTextWithoutActions(choice), toldBefore);
    const scenes: VisualNovelScene[] = [];
    for (const [i, { text, person, isTheirs }] of lines.entries()) {
      const figure = person && (await studio.figure(person, text, background));
      const speaker = isTheirs ? person : undefined;
      // Without a speaker the line goes to the narrator. A null or empty sound makes `ttsChunkUrl`
      // false, and the scene stays silent.
      const sound = visualNovelVoice
        ? await speakPassage(call.speech, { text, speaker }, { settings, mode: 'audiobook', voice })
        : null;
      scenes.push({
        speaker: speaker ? speaker._id : 'narrator',
        characterName: speaker?.name,
        content: text,
        ttsChunkUrl: sound?.length ? await call.files.save('narrations', 'wav', encodeWav(sound)) : false,
        backgroundMediaUrl: background.url,
        _backgroundMediaId: background._id,
        backgroundMediaDescription: background.description,
        foregroundMediaUrl: figure?.url ?? false,
        _foregroundMediaId: figure?._id,
        foregroundMediaDescription: figure?.description,
      });
      // `chapter.scenes` holds what was last sent. The first seven lines go out one by one; after
      // 7 the limit is 8.05, so the eighth waits for the ninth. The second condition makes sure
      // that the last line is sent.
      if (scenes.length < chapter.scenes!.length * GROWTH && scenes.length < lines.length) continue;
      // The copy is essential. If `chapter` shared the growing array, both lengths would be equal
      // and the check above would hold back everything until the last line.
      keep({ scenes: [...scenes] });
      handOut((i + 1) / lines.length);
      out.frame({ visualNovel: chapter, loading: { percent: percentAt(i + 1), message: 'Setting the stage...' } });
    }
    // Gallery and chapter change together here. `keep` also updates `chapter`, so the last frame
    // below carries the finished state.
    const done = book(() => {
      for (const picture of studio.pictures) call.store.media.add(picture);
      return keep({ streaming: false });
    });
    out.frame({ visualNovel: chapter, loading: { percent: 100, message: '' }, messageChoice: done });
  });
}
