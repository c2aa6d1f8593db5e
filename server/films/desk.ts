import { cannotMake } from '../kit/errors';
import { directed } from './director';
import { drawnPlan } from './drawn';
import { deedsIn, isStirred } from './plan';
import { titleIn } from './titles';

/** What has to be thought about for a film, by whoever reads its wish. */

export { drawnPlan } from './drawn';
export { planFor } from './plan';

interface Wish {
  prompt: string;
  seconds?: number;
  isLoop: boolean;
  /** Without a picture to begin with, all of it has to be drawn. */
  isDrawn: boolean;
  /** What is known of given pictures; nothing where nobody here has drawn them. */
  before?: string;
  /** Whoever is known by name. */
  names?: readonly string[];
}

/** Whoever is new is told of as "a dragon" or "two men". */
const NEW = /^(?:an?|one|two|three|four|five|six|some|many|several|hundreds|dozens) /i;

/** Refuses what can't be filmed; answers what the film will lack. */
export function judged({ prompt, seconds = 5, isLoop, isDrawn, before, names }: Wish): string[] {
  const untitled = titleIn(prompt).isUnnamed ? ['the title (write it in quotation marks)'] : [];
  const { refusal, lacks } = directed(prompt, seconds, { before, names });
  if (isDrawn && refusal) throw cannotMake(refusal);
  if (!isDrawn) {
    const deeds = deedsIn(drawnPlan({ prompt, seconds, seed: 0, before })).filter(one => one.isAlive && !one.isResting);
    const isNew = ({ by }: (typeof deeds)[0]) =>
      by.every(({ told }) => NEW.test(told) && prompt.toLowerCase().includes(told.toLowerCase()));
    const stranger = isLoop ? deeds.find(isNew) : undefined;
    if (stranger) throw cannotMake(`I can't film ${stranger.by[0]!.told} yet: a loop moves what its picture shows.`);
    // Nobody knows how those look whom a photograph shows, so nobody can have them act.
    const acted = isLoop || before ? undefined : deeds.find(one => !isNew(one));
    if (acted)
      throw cannotMake(
        `I can't film “${acted.told}” in this picture, but I can move the camera, the light and the weather in it.`,
      );
  }
  return [...(isLoop ? [] : isDrawn ? lacks : lacks.filter(one => !isStirred(one))), ...untitled];
}
