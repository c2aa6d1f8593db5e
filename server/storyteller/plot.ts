import type { Ending, Option, Scene, Tale } from '../world/story';
import type { Page } from './page';
import { callsFor, isAkin, isFaint, plainText, tellingWords, wordsOf } from './reading';
import { firstSentence } from './sentences';
import { type Turn, textOf } from './turn';
import { type Choice, wayIn } from './ways';

/** How many turns people talk and try other things before the next scene comes to them. */
const QUIET_TURNS = 3;
/** How well a way has to be named that is no longer offered. */
const SURELY = 2.6;

/** How an option asks for words rather than deeds. */
const asking = /\b(ask|say|tell|write|whether|that|them|she|he)\b/gi;
const ordinals = ['first', 'second', 'third', 'fourth', 'fifth'];

const refusing =
  /\b(?:i|we|you) (?:don't|do not|won't|will not|wouldn't|can't|never|am not|are not)\b|\bi'm not\b|^(?:don't|do not|never|let's not)\b/;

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
  { acts, endings }: Tale,
  { whole: reading, heard, memory, language }: Pick<Page, 'whole' | 'heard' | 'memory' | 'language'>,
) {
  const scenes = acts.flat();
  const told = (scene: Scene) => memory.told(scene.text);

  const rolls = scenes.flatMap(({ roll, ask = [] }) => [roll, ...ask.map(way => way.roll)]).filter(roll => !!roll);
  const barred = new Set(rolls.flatMap(({ opens = [], win }) => (memory.told(win) ? [] : opens)));
  for (const { closes = [], lose } of rolls) if (memory.told(lose)) for (const name of closes) barred.add(name);
  const isOpen = ({ name }: { name?: string }) => !name || !barred.has(name);
  const waysOf = ({ ask = [] }: Scene) => ask.filter(isOpen);
  const isPending = (scene: Scene) => waysOf(scene).length > 0 && !scene.ask!.some(({ so }) => memory.told(so));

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

  const choose = (options: Option[], { enough = 0.5, byWords = true } = {}): Option | undefined => {
    const { text, words, stance, isQuestion, deed, talk, noun } = reading;
    const same = options.find(isSame);
    if (same) return same;
    // "I don't open it" and "What if I open it?" do not open it.
    if (stance === 'refuse' || refusing.test(text)) return undefined;
    // What lies about in the scene anyway, "the water", chooses no way by itself, unless the message says little else.
    const telling = tellingWords(words);
    const scenery = wordsOf(pending()?.text ?? '');
    const own = telling.size < 3 ? words : new Set([...words].filter(word => !scenery.has(word)));
    const isWilled = Boolean(deed) || words.size < 2 || /^(?:agree|propose|order)$/.test(talk ?? '') || isQuestion;
    const ranked = options
      .filter(({ do: way }) => !isQuestion || /\bask|\bsay|\?/i.test(way))
      // Whoever does something with a shoe does not mean the crown.
      .filter(
        ({ do: way, on = '' }) =>
          !deed || !noun || noun === 'it' || callsFor([...wordsOf(way), on].join('|'), new Set([noun])) > 0,
      )
      .map(option => {
        const way = option.do.replaceAll('{{user}}', () => turn.player.name);
        const named = byWords ? callsFor(option.on, own, text) : 0;
        // "The box likes me" does nothing with the box.
        const meant = named > 1 || isWilled ? named : 0;
        // What is done stands first; players repeat no more than that.
        const parts = [way, firstSentence(way), way.split(/[,;:.]| (?:before|until|and|so that) /)[0]!].map(part => {
          // Whoever is named in a way is named in other ways too.
          const own = [...wordsOf(part.replace(/(?<=.)\b\p{Lu}\p{L}+/gu, ' ').replace(asking, ' '))];
          const shared = own.filter(word => [...words].some(said => isAkin(said, word))).length;
          // "Take it off him" shares nothing that tells with "I take off my shoe".
          if (words.size > 2 && own.every(isFaint)) return { share: 0, shared: 0 };
          return { share: shared / Math.max(1, Math.min(own.length, 6)), shared };
        });
        const best = parts.reduce((most, part) => (part.share > most.share ? part : most));
        return { option, share: meant ? 1 : best.share, shared: best.shared + meant };
      })
      .sort((a, b) => b.share - a.share || b.shared - a.shared);
    const best = ranked[0];
    return best && best.share >= enough && (best.shared >= 2 || best.share === 1) ? best.option : undefined;
  };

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
    const ways = left.flatMap(waysOf);
    if (language === 'en') return wayIn(ways, heard, SURELY);
    const option = choose(ways, { enough: 0.8, byWords: false });
    return option && { option, by: heard };
  };

  const stayed = () => memory.since(scenes.flatMap(({ text, ask = [] }) => [text, ...ask.map(({ so }) => so)]));

  return {
    pending,
    waysOf,

    /** The way that the player has picked, among those offered now or left before, and what of the message said so. */
    choice(): Choice | undefined {
      const scene = pending();
      const ways = scene ? waysOf(scene) : [];
      const own = numbered(ways) ?? ways.find(isSame) ?? (language === 'en' ? undefined : choose(ways));
      if (own) return { option: own, by: heard };
      const said = language === 'en' ? wayIn(ways, heard) : undefined;
      if (said) return said;
      return remembered();
    },

    /** The scene that comes next, and how many of the player's words lead there. */
    next(): { scene: Scene; hits: number } | undefined {
      let act = acts.findLastIndex(scenes => scenes.some(told));
      if (turn.mode === 'skip' && act >= 0) act++;
      const isReady = (scene: Scene) =>
        !told(scene) &&
        isOpen(scene) &&
        (scene.after ?? []).every(name => scenes.some(earlier => earlier.name === name && told(earlier)));
      const open = acts
        .slice(Math.max(act, 0))
        .map(scenes => scenes.filter(isReady))
        .find(scenes => scenes.length);
      if (!open) return undefined;
      const wish = wishes();
      const wished = wordsOf(wish);
      const ranked = open
        .map((scene, i) => {
          const meant = reading.stance === 'refuse' ? 0 : callsFor(scene.on, reading.words, reading.text);
          return {
            scene,
            hits: meant,
            rank: (meant + callsFor(scene.on, wished, wish)) * 10 - i,
          };
        })
        .sort((a, b) => b.rank - a.rank);
      return ranked[turn.attempt % ranked.length];
    },

    /** For how many replies people have talked and tried other things. */
    stayed,

    /** Whether that has gone on for long enough. */
    isDue: () => stayed() >= QUIET_TURNS - 1,

    /** Decisions so far, in the order in which they were made. */
    decisions: () =>
      scenes
        .flatMap(({ ask = [] }) => ask)
        .filter(({ so }) => memory.told(so))
        .sort((a, b) => memory.place(a.so) - memory.place(b.so)),

    /** What the story comes to when it is told to end: the ending of the first way that is still open. */
    ending(): Ending | undefined {
      const [way] = scenes.flatMap(waysOf).filter(way => way.ending !== undefined);
      return endings[way?.ending ?? 0];
    },
  };
}
