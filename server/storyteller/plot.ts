import type { Ending, Option, Scene, Tale } from '../world/story';
import type { Memory } from './memory';
import { callsFor, isAkin, type Reading, readMessage, wordsOf } from './reading';
import { type Turn, textOf } from './turn';

/** How an option asks for words rather than deeds. */
const asking = /\b(ask|say|tell|write|whether|that|them|she|he)\b/gi;

export type Plot = ReturnType<typeof createPlot>;

/** Where the tale stands after what has been told, and where the player's newest message leads it. */
export function createPlot(turn: Turn, { acts, endings }: Tale, reading: Reading, memory: Memory) {
  const told = (scene: Scene) => memory.told(scene.text);
  const isOpen = ({ ask }: Scene) => ask !== undefined && !ask.some(({ so }) => memory.told(so));

  /** Directions and remarks outside the story go on counting for a while. */
  const wishes = () => {
    const said = turn.messages
      .filter(({ role, type }) => role === 'user' && (type === 'steer' || type === 'ooc'))
      .slice(-2);
    return wordsOf([...said.map(textOf), turn.instruction ?? ''].join(' '));
  };

  const choose = (options: Option[], enough = 0.5): Option | undefined => {
    const { text, words } = reading;
    const number =
      /^\s*(?:option|choice|number|#)?\s*([1-9])\s*[.)]?\s*$/i.exec(text)?.[1] ?? /^\s*([1-9])[.)]\s/.exec(text)?.[1];
    if (number) return enough > 0.5 ? undefined : options[Number(number) - 1];
    const ranked = options
      .map(option => {
        const own = [...wordsOf(option.do.replaceAll('{{user}}', turn.player.name).replace(asking, ' '))];
        const shared = own.filter(word => [...words].some(said => isAkin(said, word))).length;
        return { option, share: shared / Math.max(1, Math.min(own.length, 6)), shared };
      })
      .sort((a, b) => b.share - a.share);
    const best = ranked[0];
    return best && best.share >= enough && (best.shared >= 2 || best.share === 1) ? best.option : undefined;
  };

  /** The newest scene that left the player a choice, while none of its ways has been gone. */
  const pending = (): Scene | undefined => {
    const [newest] = acts
      .flat()
      .filter(told)
      .sort((a, b) => memory.place(b.text) - memory.place(a.text));
    return newest && isOpen(newest) ? newest : undefined;
  };

  /** A way that was offered earlier and left, named almost in its own words. */
  const remembered = (): Option | undefined => {
    const left = (acts.findLast(scenes => scenes.some(told)) ?? []).filter(scene => told(scene) && isOpen(scene));
    return choose(
      left.flatMap(({ ask }) => ask ?? []),
      0.8,
    );
  };

  return {
    pending,

    /** The way that the player has picked, among those offered now or left before. */
    choice(): Option | undefined {
      const scene = pending();
      return (scene && choose(scene.ask!)) ?? remembered();
    },

    next(): Scene | undefined {
      let act = acts.findLastIndex(scenes => scenes.some(told));
      if (turn.mode === 'skip' && act >= 0) act++;
      const leaning = new Set([...reading.words, ...wishes()]);
      const open = acts
        .slice(Math.max(act, 0))
        .map(scenes => scenes.filter(scene => !told(scene)))
        .find(scenes => scenes.length);
      if (!open) return undefined;
      const ranked = open
        .map((scene, i) => ({ scene, rank: callsFor(scene.on, leaning) * 10 - i }))
        .sort((a, b) => b.rank - a.rank);
      return ranked[turn.attempt % ranked.length]!.scene;
    },

    /** Whether the last reply brought something new, so that this one may stay with it. */
    hasMoved: () => memory.count < 2 || acts.flat().some(({ text }) => memory.since(text) === 0),

    /** Decisions so far, in the order in which they were made. */
    decisions: () =>
      acts
        .flat()
        .flatMap(({ ask }) => ask ?? [])
        .filter(({ so }) => memory.told(so))
        .sort((a, b) => memory.place(a.so) - memory.place(b.so)),

    /** How the player has treated people decides what the story comes to when nothing else has. */
    ending(): Ending | undefined {
      let warmth = 0;
      for (const message of turn.messages) {
        if (message.role !== 'user') continue;
        const { stance } = readMessage(textOf(message));
        warmth +=
          stance === 'kind' || stance === 'agree' ? 1 : stance === 'threat' ? -2 : stance === 'refuse' ? -0.5 : 0.2;
      }
      return warmth > 0 ? endings[0] : (endings[warmth < -1 ? endings.length - 1 : 1] ?? endings[0]);
    },
  };
}
