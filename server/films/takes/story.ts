import { hashOf, read } from '../../drawing/reading';
import { usesOf } from '../../language/wordClasses';
import { wordsOf } from '../../language/wordsOf';
import { isAlive } from '../doers';
import { scenesIn, wordedIn } from '../scenes';
import { isWalled } from '../scenes/grounds';
import { scriptOf } from '../scenes/reading';
import type { Beat, Deed, Role, Script } from '../scenes/script';
import { isPerson } from '../scenes/world';
import { stagedIn, takesOf } from './casting';
import { type Sentence, sentencesIn } from './sentences';

/**
 * Reads a wish so that each of its steps is seen. As a whole it tells where all of it is, and who is who; a step that is lost in
 * that, or that somebody else does there, is read by itself, and put where it belongs.
 */

/** So many places, at most, are told of in one breath. */
const PLACES = 3;
const SMALL = /^(?:the|and|his|her|its|then|with|from|into|onto|for|him|them|they|she|who|two|one|out|off|is|are)$/;

const wordsIn = (text: string) => (text.toLowerCase().match(/[\p{L}\d]{3,}/gu) ?? []).filter(word => !SMALL.test(word));

/** How much of what was read of a beat stands in that step. */
function likeness(told: string, { part, told: named }: Sentence) {
  const own = new Set([...wordsIn(part.told), ...wordsIn(named)]);
  const words = wordsIn(told);
  return words.filter(word => own.has(word)).length / (words.length || 1);
}

interface Step {
  sentence: Sentence;
  script?: Script;
  beats: readonly Beat[];
  /** What is told there and can't be shown. */
  omitted: readonly string[];
}

/** Which beats tell of which step; what nobody has told goes with what was told before it. */
function steppedIn(scripts: readonly Script[], sentences: readonly Sentence[]): Step[] {
  const steps: Step[] = sentences.map(sentence => ({ sentence, beats: [], omitted: [] }));
  let at = 0;
  for (const omitted of scripts.flatMap(script => script.omitted)) {
    const all = sentences.map(one => likeness(omitted, one));
    const step = steps[all.indexOf(Math.max(...all))]!;
    step.omitted = [...step.omitted, omitted];
  }
  for (const script of scripts)
    for (const beat of script.beats) {
      const all = sentences.map(one => likeness(beat.told ?? '', one));
      const best = Math.max(...all);
      if (beat.told && best > 0.3) at = Math.max(all.indexOf(best), all.indexOf(best, at));
      const step = steps[at]!;
      step.script ??= script;
      if (step.script === script) step.beats = [...step.beats, beat];
    }
  return steps;
}

/** Nobody hugs or hits themselves. */
const isToThemselves = ({ by, to = [], deed }: Beat) =>
  by.length === 1 && to.length === 1 && by[0] === to[0] && !/^(?:feel|look|turn|glow|struck|spray)$/.test(deed);

/** What is shown of a deed that nobody can stage as it is told. */
const INSTEAD: Partial<Record<Deed, (beat: Beat) => readonly Partial<Beat>[]>> = {
  exit: () => [
    { deed: 'arrive', way: 'back', to: undefined },
    { deed: 'appear', to: undefined },
    { deed: 'go', to: undefined },
  ],
  hop: () => [
    { deed: 'arrive', way: 'back', to: undefined },
    { deed: 'go', way: undefined, to: undefined },
  ],
  pose: () => [{ deed: 'stay' }],
  crash: () => [{ deed: 'approach' }],
  arrive: () => [{ deed: 'appear' }],
  enter: () => [{ deed: 'leave' }, { deed: 'go' }],
  chase: () => [{ deed: 'approach' }, { deed: 'go', to: undefined }],
  wake: () => [{ deed: 'stand' }],
  land: () => [{ deed: 'arrive', to: undefined }],
  give: () => [{ deed: 'approach' }, { deed: 'land' }],
  hide: ({ by }) => [{ by: by.slice(0, 1) }, { deed: 'approach' }],
  tear: ({ what }) => (what === undefined ? [] : [{ deed: 'break', to: [what], what: undefined }]),
  howl: () => [{ deed: 'feel', feel: 'shout' }],
  fall: ({ by }) => [{ deed: 'break', by: [], to: by }],
  look: () => [{ deed: 'stay' }],
  turn: () => [{ deed: 'shake' }, { deed: 'stay' }],
  speak: () => [{ deed: 'shake', to: undefined }],
  hug: () => [{ deed: 'work', pose: undefined }],
  push: ({ to }) => [{ deed: 'take', what: to?.[0], to: undefined }, { deed: 'approach' }],
  haul: ({ by }) => [{ by: by.slice(0, 1) }, { deed: 'go', to: undefined }],
  fight: () => [{ deed: 'arrive', to: undefined }],
  become: () => [{ pose: undefined }],
  flicker: () => [{ deed: 'snuff' }],
  climb: () => [{ deed: 'approach' }],
  sink: () => [{ deed: 'leave' }, { deed: 'vanish' }],
};
/** Whoever gets through a window has to be seen there. */
const FRAMED = /^(?:window|nightwindow)$/;

/** The same beats, each as it can be shown; nothing if none of them can. */
function shownOf(script: Script, beats: readonly Beat[]): Beat[] | undefined {
  const areStaged = stagedIn({ ...script, beats });
  const shown = beats.flatMap((beat, i): Beat | Beat[] => {
    if (areStaged[i]) return beat;
    if (beat.to?.some(id => FRAMED.test(script.roles[id]!.name)) && beat.by.some(id => isPerson(script.roles[id]!)))
      return [];
    const others = (INSTEAD[beat.deed]?.(beat) ?? []).map((other): Beat => ({ ...beat, ...other }));
    return others.find(other => stagedIn({ ...script, beats: [other] })[0]) ?? [];
  });
  // Whoever jumps through a window is seen there, and not only its glass.
  const isThrough = shown.some(({ deed, by }) => /^(?:exit|enter)$/.test(deed) && by.length);
  const seen = isThrough ? shown.filter(({ deed, by }) => deed !== 'break' || by.length) : shown;
  return seen.length ? seen : undefined;
}

const actingIn = (beats: readonly Beat[]) =>
  beats.flatMap(({ by, to = [], what }) => [...by, ...to, ...(what === undefined ? [] : [what])]);

/** By the one who is said to do it. Balloons fly and doors open for whoever lets them. */
function isByThem({ sentence: { noun, isStrange }, script, beats }: Step) {
  const all = script!.roles;
  const living = beats.flatMap(({ by }) => by).filter(id => isAlive(all[id]!.name));
  // "Her reflection smiles back": that is her.
  if (isStrange) return living.every(id => all[id]!.reflects !== undefined);
  if (!noun || !living.length) return true;
  const isMe = /^(?:i|me|you|we|us)$/.test(noun);
  const isOne = ({ noun: own, told }: Role) =>
    isMe ? /^(?:person|friend)$/.test(own) : own === noun || told.toLowerCase().split(' ').includes(noun);
  return actingIn(beats).some(id => isOne(all[id]!));
}

/** "Rides away on a horse": nobody does so on foot. */
const RIDDEN = /\b(?:rid|gallop|cycl)(?:es?|s|ing|e)\b/;
const areMounted = ({ script, beats }: Step) =>
  beats.every(
    ({ told = '', by }) =>
      !RIDDEN.test(told) ||
      by.some(id => {
        const { mount, on, pillion, name } = script!.roles[id]!;
        return mount !== undefined || on !== undefined || pillion !== undefined || name !== 'person';
      }),
  );

/** "Gives him a bone", "lands on his hand": who that is was told before, and nobody else is meant. */
function isWhose({ sentence: { told, part }, script, beats }: Step) {
  const isInvented = ({ told: who, noun }: Role) => /^an? (?:wo)?man$/.test(who) && !told.toLowerCase().includes(noun);
  if (/\b(?:him|her|them|it)\b/i.test(part.told) && actingIn(beats).some(id => isInvented(script!.roles[id]!)))
    return false;
  const [, whose] = /(?<![\p{L}-])([\p{L}-]+)['’]s (?=\p{L})/u.exec(told) ?? [];
  if (!whose || /['’]s (?=\p{L})/u.test(part.told)) return true;
  return actingIn(beats).some(id => script!.roles[id]!.noun === whose.toLowerCase());
}

const areRight = (step: Step) =>
  step.script !== undefined &&
  step.beats.length > 0 &&
  !step.beats.some(isToThemselves) &&
  isByThem(step) &&
  areMounted(step);

/** The same person or thing in another reading. */
function sameIn(roles: readonly Role[], one: Role, taken: ReadonlySet<number>) {
  const fits = roles.flatMap((role, id) =>
    !taken.has(id) &&
    role.name === one.name &&
    role.noun === one.noun &&
    !role.isHidden === !one.isHidden &&
    // Whoever gets on a horse was on foot before.
    (!one.mount || role.mount === one.mount)
      ? id
      : [],
  );
  return fits.find(id => roles[id]!.told === one.told) ?? fits[0];
}

const LINKS = ['heldBy', 'wornBy', 'on', 'inside', 'beside', 'behind', 'mirror', 'doorway', 'pillion'] as const;
const HOW = ['isSitting', 'isAsleep', 'isLeaning', 'mount'] as const;

/** What is told by itself, among the people of all the rest. */
function joined(script: Script, own: Script, beats: readonly Beat[]): Script {
  const roles = [...script.roles];
  const taken = new Set<number>();
  const ids = own.roles.map(role => {
    const id = sameIn(script.roles, role, taken) ?? roles.push(role) - 1;
    taken.add(id);
    return id;
  });
  for (const [i, id] of ids.entries()) {
    const told = own.roles[i]!;
    const isNew = id >= script.roles.length;
    const rider = isNew && told.mount ? sameIn(script.roles, { ...told, mount: undefined }, new Set()) : undefined;
    const known = rider === undefined ? {} : { told: roles[rider]!.told, she: roles[rider]!.she, before: rider };
    const role: Role = isNew ? { ...told, ...known } : { ...roles[id]! };
    for (const link of LINKS)
      if (told[link] !== undefined && (isNew || (!beats.length && role[link] === undefined)))
        role[link] = ids[told[link]];
    if (!isNew && !beats.length) for (const how of HOW) Object.assign(role, { [how]: role[how] ?? told[how] });
    roles[id] = role;
  }
  const moved = beats.map(
    ({ by, to, what, ...beat }): Beat => ({
      ...beat,
      by: by.map(id => ids[id]!),
      ...(to && { to: to.map(id => ids[id]!) }),
      ...(what !== undefined && { what: ids[what] }),
    }),
  );
  const last = script.beats.at(-1);
  const isAgain = ({ deed, by, feel, to = [] }: Beat) =>
    last?.feel === feel &&
    /^(?:look|speak|stay|feel)$/.test(deed) &&
    last?.deed === deed &&
    last.by[0] === by[0] &&
    (!to.length || to[0] === last.to?.[0]);
  return {
    ...script,
    roles,
    beats: [...script.beats, ...moved.filter((beat, i) => i > 0 || !isAgain(beat))],
    asides: [...new Set([...script.asides, ...own.asides])],
  };
}

/** The same people somewhere else: they look as they did before. */
function elsewhere(own: Script, before: readonly Script[]): Script {
  const taken = new Set<number>();
  const roles = own.roles.map((role): Role => {
    const known = before.findLast(({ roles: all }) => sameIn(all, role, taken) !== undefined);
    const same = known && sameIn(known.roles, role, taken);
    const turned = known?.beats.findLast(({ deed, by }) => deed === 'become' && by[0] === same)?.to?.[0];
    const id = turned !== undefined && isPerson(known!.roles[turned]!) ? turned : same;
    if (id === undefined) return role;
    const { told, she, nth, scale, wide, high, like } = known!.roles[id]!;
    return { ...role, told, she, nth, scale, wide, high, like, before: id };
  });
  return { ...own, roles };
}

/** It does so in any picture of that place. */
const WEATHER =
  /^(?:the |some |cherry )*(?:petals|blossoms|leaves|snow(?:flakes)?|rain|dust|fog|mist|sparks|ash|ashes|embers|sun|moon|stars|night|clouds|wind|steam|fireflies) (?:slowly |gently |softly |starts? to |begins? to )*(?:fall|drift|blow|rise|set|shine|float|swirl|come|roll|danc|glow|twinkl|mov)\p{L}*/iu;
/** "There is a jungle inside": that is a picture of its own. */
const SIGHT = /^(?:there (?:is|are)|(?:behind|inside|below|outside|beyond)(?: \p{L}+){0,2} (?:is|are|lies)) /iu;

const RESTING =
  /\b(?:stand|sit|wait|lie|lean|sleep|hang|rest|liv|kneel)(?:s|t?ing|e)?\b(?! up)|\b(?:lying|there (?:is|are))\b/;
const EMPTY = /\b(?:is|are) (?:(?:completely|now|all) )?(?:empty|gone|over|alone)$/;

/** Whoever only is there, sits or waits: they are seen so, unless they do something besides. */
function stayingIn(alone: Script, { told, noun }: Sentence, others: readonly Step[]): Beat[] | undefined {
  if (WEATHER.test(told)) return [];
  // Where they stand may be what can't be shown.
  if (alone.beats.length || (alone.omitted.length && !RESTING.test(told))) return undefined;
  const seen = alone.roles.flatMap(({ isHidden, isTool }, id) => (isHidden || isTool ? [] : id));
  const living = seen.filter(id => isAlive(alone.roles[id]!.name));
  if (!seen.length) return undefined;
  const isBusy = others.some(step => step.sentence.told !== told && step.sentence.noun === noun && step.beats.length);
  return noun && isBusy ? [] : [{ deed: 'stay', by: living.length ? living : seen, told, from: 0, till: 1 }];
}

const placeOf = ({ lands }: Script) => lands.some(one => read(one).place !== undefined);

/** "And rests in a tavern": a place of its own. */
const AWAY = /\b(?:in|inside|at|on|into|through|before|in front of|outside|to) (?:an?|the|his|her|their|my) /i;
function isAway({ part }: Sentence, setting: string) {
  const place = AWAY.test(part.told) ? read(part.told).place : undefined;
  return place !== undefined && place !== read(setting).place;
}

/** These go on while somebody does something else. */
const GOING_ON = /^(?:hold|carr|wear|watch|let|start|begin|tr[yi]|keep|seem|look|get|go|come|make|take|have|use|turn)/;
/** Whatever is done there, and is told by no beat: it would be left out without a word. */
function overlookedIn({ part }: Sentence, scripts: readonly Script[]) {
  const told = scripts.flatMap(({ beats, omitted, asides }) => [
    ...beats.map(beat => beat.told ?? ''),
    ...omitted,
    ...asides,
  ]);
  const known = new Set(
    told
      .join(' ')
      .toLowerCase()
      .split(/[^\p{L}]+/u),
  );
  const words = wordsOf(part.told);
  // "They argue, throw everything into the pot"
  const isNext = (word: string, i: number) => {
    const { verb = 0, noun = 0, adjective = 0, adverb = 0 } = usesOf(word);
    return words[i - 1]?.word === ',' && verb > noun + adjective + adverb && !/(?:ing|ed)$/.test(word);
  };
  return words.some(
    ({ is, word }, i) =>
      (is === 'verb' || isNext(word, i)) &&
      !known.has(word) &&
      !GOING_ON.test(word) &&
      !RESTING.test(word) &&
      // "Watches it fly away"
      !words.slice(0, i).some(one => /^(?:watch|see|let|mak)/.test(one.word)),
  );
}

export function storyIn(prompt: string): Script[] | undefined {
  const whole = scenesIn(prompt, PLACES);
  const sentences = sentencesIn(wordedIn(prompt));
  if (!sentences.length) return whole;
  const seed = hashOf(prompt) % 997;
  const steps = steppedIn(whole ?? [], sentences);
  const scripts: Script[] = [];
  const [lost, omitted]: [string[], string[]] = [[], []];
  const quiet = new Set<Sentence>();
  const put = (script: Script, beats: readonly Beat[], isNew: boolean) => {
    const last = scripts.at(-1);
    if (last && !isNew) scripts.splice(-1, 1, joined(last, script, beats));
    else scripts.push({ ...elsewhere(script, scripts), beats });
  };
  for (const step of steps) {
    const { sentence, script, beats } = step;
    const last = scripts.at(-1);
    const own = areRight(step) ? shownOf(script!, beats) : undefined;
    const isElsewhere = last !== undefined && last.setting !== script?.setting;
    const isVague = own !== undefined && !isWhose(step);
    if (own && !isVague && !step.omitted.length) {
      put(script!, own, isElsewhere);
      continue;
    }
    const first = last ?? script ?? whole?.[0];
    const alone = scriptOf(sentence.told, seed, first);
    const read: Step = { sentence, script: alone, beats: alone.beats, omitted: alone.omitted };
    const seen = !alone.omitted.length && areRight(read) ? shownOf(alone, alone.beats) : undefined;
    const found = seen ?? stayingIn(alone, sentence, steps);
    if (!found?.length) quiet.add(sentence);
    if (!found && SIGHT.test(sentence.told) && placeOf(alone)) scripts.push({ ...alone, roles: [], beats: [] });
    else if (found) {
      const isWalledOff = last !== undefined && isWalled(alone.setting) !== isWalled(last.setting);
      const isNew = isWalledOff && isAway(sentence, last.setting);
      if (last || !first) put(alone, found, isNew);
      else scripts.push(joined({ ...first, beats: [] }, alone, found));
    } else if (!own && areRight(step) && script!.ground !== 'flat') {
      // What can't be shown on a slope or on the water is shown before it.
      const flat = { ...script!, ground: 'flat' as const };
      const level = shownOf(flat, beats);
      if (level) put(flat, level, true);
      else lost.push(sentence.part.told);
    } else if (own) {
      put(script!, own, isElsewhere);
      omitted.push(...step.omitted);
    } else if (!EMPTY.test(sentence.told)) lost.push(sentence.part.told);
  }
  if (!scripts.length) return whole;
  for (const sentence of sentences)
    if (!quiet.has(sentence) && overlookedIn(sentence, scripts)) lost.push(sentence.part.told);
  return scripts.map((script, i) => ({
    ...script,
    omitted: i ? [] : [...lost, ...omitted],
    undone: i ? undefined : lost[0],
  }));
}

/** The same in takes, if there is nothing in it that can't be shown. */
export function toldIn(prompt: string, seconds = 5) {
  const scripts = storyIn(prompt);
  if (!scripts || scripts.some(({ omitted }) => omitted.length)) return undefined;
  const takes = takesOf(scripts, mostTakesIn(seconds));
  return takes && { scripts, takes };
}

/** Each has to be seen long enough to be understood. */
const [SHORTEST, FEWEST, MOST] = [1, 5, 8];
const mostTakesIn = (seconds: number) => Math.min(MOST, Math.max(FEWEST, Math.floor(seconds / SHORTEST)));
