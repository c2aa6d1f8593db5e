import type { Ending, Option, Scene, Tale } from '../../world/story';
import { firstSentence } from '../language/sentences';
import type { Page } from './page';
import { allMeanings, callingWords, callsFor, meaningIn, plainText, tellAbroad, wordsOf } from './reading';
import { type Turn, textOf } from './turn';
import { type Choice, type Heard, wayAbroad, wayIn } from './ways';

/** How many turns people talk and try other things before the next scene comes to them. */
const QUIET_TURNS = 3;
/** Every so many replies the last choice is named again. */
const REMINDED = 5;
/** And how many while they get answers: nobody is taken elsewhere in the middle of a talk. */
const BUSY_TURNS = 5;
/** How well a way has to be named that is no longer offered. */
const SURELY = 2.6;
/** And one that was never offered: its verb and what it is done to. */
const PLAINLY = 2.2;
/** Whoever does only half of it has not done it. */
const MOSTLY = 0.55;

/** "Ok, deal" and "she needs a doctor" speak of what is, and take no way that is still to come. */
const isDone = ({ reading }: Heard) => reading.deed !== undefined;

/** Whether the player does the very thing that the scene will offer, and nothing that only leads there. */
const isJustThat = ({ option, by }: Choice) => {
  const offered = meaningIn(option.do).words;
  return by.some(({ reading: { verb = '' } }) => [...meaningIn(verb).words].some(word => offered.has(word)));
};

/** "I walk into the council" is there next. */
const isWayTo = ({ part, reading: { deed, clause } }: Heard, { on }: Scene) => {
  const place = (clause?.place ?? clause?.to)?.head;
  return (
    deed === 'go' && !part.isQuestion && !part.isRefused && place !== undefined && callsFor(on, new Set([place])) > 0
  );
};

const ordinals = ['first', 'second', 'third', 'fourth', 'fifth'];

const bare = (text: string) =>
  plainText(text)
    .toLowerCase()
    .replace(/^i /, '')
    .replace(/\b(my|me|myself|i)\b/g, 'you')
    .replace(/\b(your|yourself)\b/g, 'you')
    .replace(/[.!"]/g, '');

export type Plot = ReturnType<typeof createPlot>;

/** Where the tale stands after what has been told, and where the player's newest message leads it. */
export function createPlot(
  turn: Turn,
  { acts, endings, always = [], pace = QUIET_TURNS }: Tale,
  page: Pick<Page, 'whole' | 'heard' | 'memory' | 'language'> & Partial<Pick<Page, 'isAnswered' | 'isKnown'>>,
) {
  const { whole: reading, heard, memory, language } = page;
  const scenes = acts.flat();
  const told = (scene: Scene) => memory.told(scene.text);

  const rolls = scenes.flatMap(({ roll, ask = [] }) => [roll, ...ask.map(way => way.roll)]).filter(roll => !!roll);
  const barred = new Set(rolls.flatMap(({ opens = [], win }) => (memory.told(win) ? [] : opens)));
  for (const { closes = [], lose } of rolls) if (memory.told(lose)) for (const name of closes) barred.add(name);
  const isOpen = ({ name }: { name?: string }) => !name || !barred.has(name);
  const waysOf = ({ ask = [] }: Scene) => ask.filter(isOpen);
  /** Once the story has told what became of it without the player, a choice is over. */
  const isOver = ({ text, ask = [], otherwise }: Scene) =>
    // Whoever did the same long before has not ended anything with it.
    ask.some(({ so, ending }) => memory.told(so) && (ending === undefined || memory.place(so) >= memory.place(text))) ||
    (otherwise !== undefined && memory.told(otherwise));
  const isPending = (scene: Scene) => waysOf(scene).length > 0 && !isOver(scene);

  /** Directions and remarks outside the story go on counting for a while. */
  const wishes = () => {
    const said = turn.messages
      .filter(({ role, type }) => role === 'user' && (type === 'steer' || type === 'ooc'))
      .slice(-2);
    return [...said.map(textOf), turn.instruction ?? ''].join(' ');
  };

  const numbered = (options: Option[]): Option | undefined => {
    const { text } = reading;
    const number = /^(?:i (?:choose|pick|take) )?(?:option|choice|number|no\.?|#)? ?([1-9])[.)!]*(?: |$)/.exec(
      text,
    )?.[1];
    const ordinal = /^(?:i (?:choose|pick|take) )?the (\w+)(?: one| option| way)?[.!]*$/.exec(text)?.[1];
    if (ordinal === 'last') return options.at(-1);
    return number ? options[Number(number) - 1] : options[ordinal ? ordinals.indexOf(ordinal) : -1];
  };

  /** An option said back, as suggestions do. */
  const isSame = (option: Option) => {
    const said = bare(reading.text);
    return bare(option.do) === said || bare(firstSentence(option.do)) === said;
  };

  /** The way that the message means, in whatever words. */
  const meant = (ways: Option[], enough?: number): Choice | undefined =>
    language === 'en'
      ? wayIn(ways, heard, enough)
      : wayAbroad(ways, heard, text => tellAbroad(text, language, () => undefined).proposes);

  /** The newest scene that left the player a choice, while none of its ways has been gone. */
  const pending = (): Scene | undefined => {
    const [newest] = scenes.filter(told).sort((a, b) => memory.place(b.text) - memory.place(a.text));
    return newest && isPending(newest) ? newest : undefined;
  };

  /** A way that was offered earlier and left, named almost in its own words. */
  const remembered = (): Choice | undefined => {
    const left = (acts.findLast(act => act.some(told)) ?? []).filter(
      scene => told(scene) && isPending(scene) && scene !== pending(),
    );
    return language === 'en' ? meant(left.flatMap(waysOf), SURELY) : undefined;
  };

  /** A way that is open all the time, whether or not it was ever named. */
  const unnamed = (): Choice | undefined => {
    if (language !== 'en' || !always.length) return undefined;
    const said = allMeanings(reading.text);
    const isSaid = (word: string) => said.has(word);
    const isMeant = ({ do: does, on }: Option) => {
      if (on) return true;
      // Whoever looks at the honey has not eaten it.
      const deeds = does.split(/ and |, /).flatMap(clause => [...meaningIn(clause.split(' ')[0]!).words].slice(0, 1));
      const things = [...meaningIn(does.replace(/^\p{L}+|(?<!^)\b\p{Lu}\p{L}+/gu, ' ')).words];
      const words = [...meaningIn(does).words];
      if (things.length && !things.some(isSaid)) return false;
      return (!deeds.length || deeds.some(isSaid)) && words.filter(isSaid).length >= words.length * MOSTLY;
    };
    const open = always.filter(way => !memory.told(way.so) && isMeant(way));
    const choice = wayIn(open, heard, PLAINLY);
    return choice && { ...choice, isUnnamed: true };
  };

  /** What may come now: the first act that still has something to tell, as far as another telling of it hasn't. */
  const ahead = () => {
    // What has come out too early keeps nothing from being told that comes before it.
    const isInOrder = pace < QUIET_TURNS;
    let act = isInOrder
      ? acts.findIndex(scenes => !scenes.every(told))
      : acts.findLastIndex(scenes => scenes.some(told));
    if (turn.mode === 'skip' && act >= 0) act++;
    const isReady = (scene: Scene) =>
      !told(scene) &&
      // Somebody may just have said so in this very reply.
      !page.isKnown?.(scene.text) &&
      !page.isKnown?.(scene.text.split('\n\n').at(-1)!) &&
      isOpen(scene) &&
      (scene.after ?? []).every(name => scenes.some(earlier => earlier.name === name && told(earlier)));
    const open =
      acts
        .slice(Math.max(act, 0))
        .map(scenes => scenes.filter(isReady))
        .find(scenes => scenes.length) ?? [];
    return { open, others: open.filter(({ text }) => !memory.elsewhere(text)) };
  };

  const stayed = () => memory.since(scenes.flatMap(({ text, ask = [] }) => [text, ...ask.map(({ so }) => so)]));

  return {
    pending,
    waysOf,

    /** The way that the player has picked, among those offered now or left before, and what of the message said so. */
    choice(): Choice | undefined {
      const scene = pending();
      const ways = scene ? waysOf(scene) : [];
      const own = numbered(ways) ?? ways.find(isSame);
      if (own) return { option: own, share: 1, by: heard, isNamed: true };
      return meant(ways) ?? remembered() ?? unnamed();
    },

    /** The scene that comes next, how many of the player's words lead there, and which of its ways they go already. */
    next(): { scene: Scene; hits: number; way?: Choice } | undefined {
      const { others } = ahead();
      const wish = wishes();
      const wished = wordsOf(wish);
      // "I refuse to dance" doesn't begin the dance.
      const willing = heard.filter(({ part }) => !part.isRefused);
      const texts = willing.map(({ part }) => part.text);
      const said = willing.length < heard.length ? texts.join('. ') : reading.text;
      const words = callingWords(willing.length < heard.length ? wordsOf(said) : reading.words, texts);
      const ranked = others
        .map((scene, i) => {
          const called = reading.stance === 'refuse' ? 0 : callsFor(scene.on, words, said);
          // Whoever says already what the scene will wait for has it begin.
          const found = language === 'en' ? wayIn(waysOf(scene), willing.filter(isDone), SURELY) : undefined;
          const way = found && isJustThat(found) ? found : undefined;
          const hits = called + (way ? 2 : 0) + (called && heard.some(one => isWayTo(one, scene)) ? 1 : 0);
          return {
            scene,
            hits,
            way,
            rank: (hits + callsFor(scene.on, wished, wish)) * 10 - i,
          };
        })
        .sort((a, b) => b.rank - a.rank);
      return ranked[0];
    },

    /** Whether all that could come next has come in another telling of this reply: it waits for the next move. */
    waits: () => {
      const { open, others } = ahead();
      return open.length > 0 && !others.length;
    },

    /** For how many replies people have talked and tried other things. */
    stayed,

    /** Whether that has gone on for long enough; a brisk tale goes on wherever it has nothing to answer. */
    isDue: () =>
      pace >= QUIET_TURNS
        ? stayed() >= (page.isAnswered ? BUSY_TURNS : QUIET_TURNS) - 1
        : pending()
          ? stayed() > 0 && memory.count % REMINDED === 0
          : stayed() >= pace - 1 || !page.isAnswered,

    /** Decisions so far, in the order in which they were made. */
    decisions: () =>
      scenes
        .flatMap(({ ask = [] }) => ask)
        .filter(({ so }) => memory.told(so))
        .sort((a, b) => memory.place(a.so) - memory.place(b.so)),

    /** What the story comes to when it is told to end: the ending of the first way that is still open. */
    ending(): Ending | undefined {
      const ways = scenes.flatMap(waysOf).filter(way => way.ending !== undefined);
      const all = ways.length ? ways.map(way => endings[way.ending!]) : endings;
      return all.find(ending => ending && !memory.elsewhere(ending.text)) ?? all[0];
    },
  };
}
