/*
 * Turns a wish into shots with their text, their quotations and a voice for each quotation. The
 * director splits the wish into takes first; then people who are known already get the looks of
 * their sitters, and after that it is settled which shot says what. A look goes into the cast of a
 * take and into the casts of its acts alike, so that somebody has the same face in both.
 */
import type { Sitter } from '../../models/artist/studio';
import { quotationsIn } from '../../models/language/quotes';
import { namesOf } from '../../models/storyteller/names';
import { directed } from './director';
import { actsIn } from './director/acts';
import type { Look } from './director/film';
import { namesIn } from './introducing';
import { isLooping } from './looping';
import { lookOf, sitting } from './people/casting';
import type { Filmed } from './takes/filming';
import { whereOf } from './takes/plates';
import type { Cast, Take } from './takes/take';

/** A film of words alone, as its director has it: what is seen, and what is heard of it. */

export interface DrawnPlan {
  look: Look;
  isLoop: boolean;
  shots: readonly DrawnShot[];
}

export interface DrawnShot {
  take: Filmed;
  /** What happens there, in the words of the wish. */
  text: string;
  said: readonly { words: string; isMan: boolean }[];
}

interface Order {
  prompt: string;
  seconds: number;
  seed: number;
  /** What is known of the pictures that belong to it. */
  before?: string;
  /** How people look there. */
  sitters?: readonly Sitter[];
}

const isCalled = (told: string, name: string) => {
  const words = told.toLowerCase().split(/[^\p{L}\p{M}-]+/u);
  return namesOf({ name }).some(one => words.includes(one));
};

/** Whoever was told of before has the face and the clothes of their picture. */
export function pictured(takes: readonly Take[], before: string, sitters: readonly Sitter[]): readonly Take[] {
  // A copy, since a sitter is taken out once used: no two descriptions share one, and the caller's
  // list stays whole.
  const left = [...sitters];
  const known = new Map<string, Cast['look']>();
  const lookFor = ({ told, noun, part, look }: Cast) => {
    // The first answer holds for every later take with the same words, even where it is the look
    // they had anyway; otherwise a second take would use up another sitter.
    if (!known.has(told)) {
      const named = left.findIndex(({ name }) => name && isCalled(told, name));
      const isThere = before.toLowerCase().includes(noun.toLowerCase());
      // Where it isn't known whether somebody is a she, the first sitter left will do. A matching
      // name goes before all this.
      const alike = isThere ? left.findIndex(({ she = false }) => she === (part.she ?? she)) : -1;
      const at = named < 0 ? alike : named;
      const [sitter] = at < 0 ? [] : left.splice(at, 1);
      known.set(told, sitter ? lookOf(sitter.cast ? sitting(sitter.cast) : sitter.face) : look);
    }
    return known.get(told);
  };
  return takes.map(take => {
    const cast = take.cast.map(one => (one.look ? { ...one, look: lookFor(one) } : one));
    const acts = take.acts?.map(act => {
      const own = act.take.cast.map((one, i) => ({ ...one, look: cast[act.ids[i]!]?.look ?? one.look }));
      return { ...act, take: { ...act.take, cast: own } };
    });
    return { ...take, cast, ...(acts && { acts }) };
  });
}

export function drawnPlan({ prompt, seconds, seed, before = '', sitters = [] }: Order): DrawnPlan {
  const film = directed(prompt, seconds, { before, names: namesIn(sitters) });
  const { look } = film;
  const takes = pictured(film.takes, before, sitters);
  const told = takes.map(take => {
    const done = actsIn([take]).flatMap(({ beat }) => beat?.told ?? []);
    return `${[...new Set(done)].join(' ')} ${take.where?.told ?? take.setting}`;
  });
  const isHis = (take: Take, said: string) => {
    const own = actsIn([take]);
    // Falls back on the first act if no beat tells the words, so a take has to have at least one.
    const { cast, beat } = own.find(one => one.beat?.told?.includes(said)) ?? own[0]!;
    // Only a certain she counts as a woman: with nobody found, or nothing known, the voice is a
    // man's.
    return cast[beat?.by[0] ?? 0]?.part.she !== true;
  };
  // A quoted title is left out, or it would be spoken as well.
  const words = quotationsIn(prompt).flatMap(one => (one.words === look.title ? [] : one.words));
  // A quotation goes to the first shot whose text has it, even if later ones have it too.
  const at = words.map(one => told.findIndex(text => text.includes(one)));
  return {
    look,
    isLoop: isLooping(prompt),
    shots: takes.map((take, i) => ({
      take: { ...take, where: whereOf(take, seed) },
      text: told[i]!,
      // Whose words were lost on the way is heard in the end.
      said: words
        .filter((_, nth) => (at[nth]! < 0 ? takes.length - 1 : at[nth]) === i)
        .map(one => ({ words: one, isMan: isHis(take, one) })),
    })),
  };
}
