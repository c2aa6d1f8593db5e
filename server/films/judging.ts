import { literally } from '@/helpers/text/literally';
import { read } from '../drawing/reading';
import { listed, named } from '../drawing/unknown';
import { places } from '../drawing/words';
import { ApiError, cannotMake } from '../kit/errors';
import { inEnglish, strangeIn } from './abroad';
import { changeOf } from './changes';
import { clausesIn } from './clauses';
import { asFilmed, happeningIn, plainly, thoughtsIn } from './manner';
import { movesIn, seenIn, toldInOrder, withoutCamera } from './moves';
import { omittedIn } from './omissions';
import { refusalOf, Unfilmed } from './refusing';
import { actedIn, areNewcomers, scenesIn, undoneIn } from './scenes';
import { unplayedIn, unshownIn } from './scenes/account';
import type { Script } from './scenes/script';
import { unframedIn } from './scenes/unframed';
import { unseenIn } from './scenes/unseen';
import { mostShotsIn, type Step, shotsIn } from './shots';
import { sparedFrom } from './sparing';
import { stagedFrom } from './staging';
import { inKnownWords } from './synonyms';
import { doingIn } from './telling';
import { untrustedIn } from './trusted';
import { unturnedIn } from './unturned';
import { forms } from './verbs';
import { readable } from './written';

interface Judges {
  artist: { judge: (wish: { prompt: string }) => Promise<string[]> };
}

interface Verdict {
  /** What is filmed of a long wish of which one step can't be shown. */
  told?: string;
  lacks: string[];
}

/** Refuses, before anything is paid, what can't be filmed in so many seconds; answers what is, and what it will lack. */
export async function filmedOf(judges: Judges, whole: string, seconds = 5): Promise<Verdict> {
  const wish = asFilmed(whole);
  const judge = async (told: string) => {
    try {
      return (await lacksOf(judges, told, seconds)).map(readable);
    } catch (error) {
      // Whoever wants a film is told of films.
      if (error instanceof ApiError && UNDRAWN.test(error.message))
        throw new Unfilmed(happeningIn(told).replace(/[.!?]{1,3}$/, ''), true);
      throw error;
    }
  };
  try {
    return { lacks: [...(await judge(wish)), ...thoughtsIn(wish)] };
  } catch (error) {
    if (!(error instanceof Unfilmed)) throw error;
    const text = happeningIn(wish);
    const unfilmed = new Unfilmed(readable(error.what), error.isDeed);
    const spared = await sparedFrom(text, unfilmed, told =>
      judge(told).catch(other => {
        if (other instanceof Unfilmed) return undefined;
        throw other;
      }),
    );
    if (!spared) throw await refusalOf(text, unfilmed, judge);
    const { told, missing, lacks } = spared;
    return { told, lacks: [missing, ...lacks, ...thoughtsIn(wish)] };
  }
}

export const verdictFor = async (judges: Judges, whole: string, seconds?: number) =>
  (await filmedOf(judges, whole, seconds)).lacks;

/** What the artist says who knows no picture for it. */
const UNDRAWN = /^I can['’]t (?:draw|tell what to draw) /;

/** Everybody is drawn with these. */
const FEATURELESS = /\b(?:(?:he|she|it) has|they have|with|has|have) no (?:face|eyes|mouth)\b/i;

async function lacksOf({ artist }: Judges, wish: string, seconds: number): Promise<readonly string[]> {
  const prompt = toldInOrder(plainly(wish));
  const foreign = strangeIn(wish);
  const [featureless] = FEATURELESS.exec(prompt) ?? [];
  if (featureless) throw new Unfilmed(featureless, true);
  const change = changeOf(prompt);
  const isTold = change || doingIn(seenIn(withoutCamera(prompt))).acts.length;
  if (foreign.length && (foreign.length > 1 || !isTold))
    throw cannotMake(`I don't know ${quoted(foreign)} yet. Try other words for it, or English.`);
  if (change) return foreign;
  const scripts = scenesIn(prompt, mostShotsIn(seconds));
  if (scripts) {
    const unturned = unturnedIn(inEnglish(wish), scripts);
    requireShown(scripts, unturned);
    requireTrusted(wish, prompt, scripts);
    const details = new Set([
      ...foreign,
      ...scripts.flatMap(({ asides }) => asides),
      ...unseenIn(scripts),
      ...scripts.flatMap(script => unframedIn(script)),
    ]);
    requireMost([...details]);
    return [...new Set([...details, ...unturned])];
  }
  requireTrusted(wish, prompt);
  const lacks = [...foreign];
  for (const scene of scenesOf(shotsIn(prompt, mostShotsIn(seconds)))) lacks.push(...(await lackingIn(artist, scene)));
  const undone = undoneIn(prompt, mostShotsIn(seconds));
  if (undone) throw new Unfilmed(undone, true);
  return [...new Set(lacks)];
}

/** Nobody pays for a film in which something isn't done, or isn't there, that they have asked for. */
function requireShown(scripts: readonly Script[], unturned: readonly string[]) {
  const [undone] = [...scripts.flatMap(script => script.undone ?? []), ...scripts.flatMap(unplayedIn)];
  // What the camera doesn't do is told below the film.
  const [missing] = scripts.flatMap(({ omitted }) => omitted).filter(one => !unturned.some(way => way.includes(one)));
  if (!undone && !missing) return;
  throw undone ? new Unfilmed(undone, true) : unfilmed(missing!);
}

function requireTrusted(wish: string, prompt: string, scripts?: readonly Script[]) {
  const untrusted = untrustedIn(seenIn(withoutCamera(happeningIn(wish))), seenIn(withoutCamera(prompt)), scripts);
  if (untrusted) throw new Unfilmed(untrusted, true);
  const [unshown] = unshownIn(scripts ?? []);
  if (unshown) throw unfilmed(unshown);
}

/** With so many details lacking, it is another film. */
const MANY = 2;
function requireMost(details: readonly string[]) {
  const [first = ''] = details;
  if (details.length >= MANY) throw / /.test(first) ? new Unfilmed(first, true) : unfilmed(first);
}

const unfilmed = (what: string) => new Unfilmed(isArticled(what) ? what : named(what));

/** A loop moves what its picture shows. Somebody or something new that nobody can film would only be missing. */
export function requireLoopable(wish: string) {
  const told = seenIn(withoutCamera(toldInOrder(plainly(asFilmed(wish)))));
  const isNew = (who: string) => {
    const { stirs, air, light } = movesIn(who);
    return /^(?:an?|two|three|some|many) /i.test(who) && !stirs.length && !air && !light && !FELT.test(who);
  };
  const stranger = doingIn(told).lost.find(isNew);
  if (stranger) throw cannotMake(`I can't film ${stranger} yet: a loop moves what its picture shows.`);
}

/** Whether somebody does something in a given picture: that takes one that can be drawn again. */
export function requireActors(wish: string, isKnown = false) {
  const told = happeningIn(asFilmed(wish));
  const acted = actedIn(toldInOrder(plainly(asFilmed(wish))), 1);
  if (acted && !isKnown && !areNewcomers(told))
    throw cannotMake(
      `I can't film “${told}” in this picture, but I can move the camera, the light and the weather in it.`,
    );
  return acted !== undefined;
}

const FELT =
  /\b(?:sense|mood|feeling|feel|vibe|atmosphere|calm|silence|stillness|peace|tension|cozy|cosy|hint|touch|bit|light|glow|flare|shimmer|shadow|aura|pulse|motion|movement|effect)\b/i;

/** What is seen of the same people, one after the other, is judged together. */
function scenesOf(steps: readonly Step[]) {
  const scenes: string[] = [];
  for (const { text, isCut } of steps) scenes.push(isCut || !scenes.length ? text : `${scenes.pop()} ${text}`);
  return scenes;
}

async function lackingIn(artist: Judges['artist'], prompt: string): Promise<string[]> {
  const told = seenIn(withoutCamera(prompt));
  const doing = doingIn(told);
  const { strange, acts, lost } = doing;
  const [nobody] = acts.some(({ by }) => by) ? [] : lost;
  if (nobody) throw unfilmed(nobody);
  // Hands are drawn with somebody to whom they belong.
  const [limb] = LIMBS.exec(told) ?? [];
  if (limb && !read(told).people.length) throw unfilmed(limb.toLowerCase());
  if (strange.length && !acts.length) throw new Unfilmed(strange[0]!, true);
  const { omitted, isAll } = omittedIn(told, doing);
  if (isAll) throw new Unfilmed(omitted[0]!, true);
  const { wish: staged, isBuilt } = stagedFrom(prompt);
  if (isBuilt) return [...strange, ...omitted];
  const judged = await artist.judge({ prompt: staged.prompt }).catch(refusal => lacking(staged.prompt, refusal));
  const leftOut = judged.filter(word => isThingIn(prompt)(word) && !LAND.test(word));
  // Without whoever does it, and what it is done to, it would be another film.
  const heart = leftOut.find(acts.length ? isHeartOf(told) : word => !places.has(lastOf(word)) && !/ /.test(word));
  if (heart) throw unfilmed(heart);
  // What is left out with a deed is named with it.
  const others = [...strange, ...leftOut].filter(word => !omitted.some(deed => deed.includes(word.toLowerCase())));
  return [...omitted, ...others];
}

const LIMBS =
  /^(?:(?:an?|the|two|some|many) )(?:[\p{L}-]{2,12} )?(?:hands?|feet|foot|legs|arms?|fingers?|eyes?|lips|mouths?)(?= )/iu;
const isArticled = (who: string) => /^(?:an?|the|his|her|its|my|their|two|three|some|many) /.test(who);
const quoted = (words: readonly string[]) => listed(words.slice(0, 3).map(word => `“${word}”`));

/** Every land has these. */
const LAND = /^(?:[\w-]+ )?(?:valleys?|hills?|landscape|scenery|roads?|paths?|air|ground|corner)$/i;

const lastOf = (phrase: string) => phrase.toLowerCase().split(' ').at(-1)!;
const OBJECT =
  /^ (?:an?|the|his|her|its|their|two|three|some) ((?:[\p{L}-]+ ){0,2}?[\p{L}-]+)(?=[.,;]|$| (?:and|in|on|at|with|from|to|into|over|under|by|of|while|as|off|out|through|against)\b)/iu;
const isHeartOf = (told: string) => {
  const hearts = clausesIn(inKnownWords(told), forms).flatMap(({ head, rest }) => [
    head,
    lastOf(OBJECT.exec(rest)?.[1] ?? head),
  ]);
  return (word: string) => hearts.includes(lastOf(word));
};

/**
 * Films show deeds in ways of their own: where a picture can't have somebody do something, whoever does it is there all
 * the same. What nobody can draw is refused by its name.
 */
function lacking(prompt: string, refusal: unknown): string[] {
  if (!(refusal instanceof ApiError) || refusal.status !== 422) throw refusal;
  const { people, things, place, field, missing, isMainMissing, impossible } = read(prompt);
  if (impossible) throw refusal;
  const [first] = missing;
  if (!isMainMissing && (people.length || things.length || place || field)) return missing;
  if (!first) throw refusal;
  throw unfilmed(first);
}

/** "The airport" is a thing, and "says" or "breaks" is none. */
const isThingIn = (prompt: string) => (word: string) =>
  new RegExp(
    `\\b(?:an?|the|his|her|its|my|their|two|three|some) (?:[\\p{L}-]+ )?${word
      .split(/[^\p{L}\p{N} -]/u)
      .map(literally)
      .join('.')}\\b`,
    'iu',
  ).test(prompt);
