/*
 * Turns the text of a reply into passages with speakers, a background and the sky, as material for
 * pictures. `stageOf` collects what all passages share: the cast, the characters visible in the
 * reply, the place and the weather. `splitReplyForPictures` limits the length and works in one go,
 * while `splitWholeReplyIntoPassages` takes the full text and works in steps.
 */
import type { MediaEntry } from '@/types/media';
import type { MessageChoice } from '@/types/message';
import { badRequest } from '../../kit/errors';
import { removeSecretPictureDescription } from '../../kit/secretMode';
import { findTimeAndWeather } from '../../models/language/sky';
import { charactersOfChat } from '../../models/passages/cast';
import {
  assignSpeakersInSteps,
  assignSpeakersToPassages,
  type PassagePart,
  splitReplyIntoPassages,
} from '../../models/passages/moments';
import type { Branch } from './types';

const isShown = ({ url, hidden, type }: MediaEntry) => Boolean(url) && !hidden && type !== 'video';

export function getBackgroundOfReply({ play }: Branch, { mediaSnapshots = [] }: MessageChoice): MediaEntry | undefined {
  const places = (play.storylineSnapshot?.media ?? []).filter(
    entry => entry.compositionType === 'background' && isShown(entry),
  );
  // The last background wins if the reply changed its place several times.
  const told = mediaSnapshots.findLast(({ compositionType }) => compositionType === 'background');
  // Shown entries have a URL, so a reply without a background matches none and gets the story's
  // first one. The result is undefined if the story has no background to show.
  const place = places.find(({ url }) => url === told?.url) ?? places[0];
  return place && removeSecretPictureDescription(play.storylineSnapshot, place);
}

/** Maximum length of a reply that is turned into images, in characters and in passages. */
const [MAX_LETTERS, MAX_PASSAGES] = [8000, 300];

/**
 * The cut comes after joining, so the last passage can end in the middle of a sentence.
 */
export const replyTextWithoutActions = ({ content = '' }: MessageChoice) =>
  splitReplyIntoPassages(content).join('\n\n').slice(0, MAX_LETTERS);

function stageOf(branch: Branch, choice: MessageChoice) {
  const { content = '', mediaSnapshots = [] } = choice;
  const passages = splitReplyIntoPassages(content);
  if (!passages.length) throw badRequest('There is nothing to show in this reply.');
  const cast = charactersOfChat(branch.play);
  // A character counts as shown if one of its media has the same URL as a picture in the reply.
  const shown = cast.filter(({ media }) => media?.some(({ url }) => mediaSnapshots.some(one => one.url === url)));
  return {
    passages,
    cast,
    shown,
    around: { place: getBackgroundOfReply(branch, choice), sky: findTimeAndWeather(replyTextWithoutActions(choice)) },
  };
}

export function splitReplyForPictures(branch: Branch, choice: MessageChoice): PassagePart[] {
  // The text is cut before it is split, so that a huge reply doesn't cost the time of splitting it
  // all.
  const short = { ...choice, content: choice.content?.slice(0, MAX_LETTERS) };
  const { passages, cast, shown, around } = stageOf(branch, short);
  return assignSpeakersToPassages(passages.slice(0, MAX_PASSAGES), cast, shown).map(moment => ({
    ...moment,
    ...around,
  }));
}

export async function splitWholeReplyIntoPassages(branch: Branch, choice: MessageChoice): Promise<PassagePart[]> {
  const { passages, cast, shown, around } = stageOf(branch, choice);
  // Each passage gets the same place and sky. The sky is found in the first 8000 characters even
  // for a longer reply.
  return (await assignSpeakersInSteps(passages, cast, shown)).map(moment => ({ ...moment, ...around }));
}
