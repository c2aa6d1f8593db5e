import type { Option, Role, Scene, Tale } from '../../world/story';
import type { Memory } from '../memory';
import { type Turn, textOf } from '../turn';
import type { Written } from '.';
import { clockIn } from './clock';
import { asTheyStand, dealingsOf, isLocked } from './earned';
import { guessing } from './ending';
import { turns } from './keys';
import { isAway } from './lore';
import type { Person, Secret } from './people';
import { topicsOf } from './telling';

/** As many are enough. */
const PROVEN = 2;
/** No story is over before as many replies. */
const RIPE = 6;

/** How somebody comes to what they have kept. */
const leads = [
  '{a} waits until nobody else can hear you.',
  '“There is something that you should know,” says {a}.',
  '{a} has not looked at you for a while. Now {a} does.',
  '“I can’t carry this around any longer,” says {a}.',
];

const accusing =
  /^(?:it was|it(?:'s| is)|i (?:name|accuse|blame|arrest|say)|(?:i )?(?:think|know|believe|reckon|bet|tell)\b.*|.*\b(?:killer|murderer|poisoner|thief|culprit|guilty|did it|killed|murdered|poisoned|stole|responsible)\b.*)/;
const doubting = /\?|\b(?:not|n't|never|who|if|maybe|perhaps|might|could|innocent|says|said|ask)\b/;

/** Whoever says that it was somebody, in whatever words, names them: as the story offers it. */
export function accusedIn({ tale, people }: Written, typed: string, before: string): string | undefined {
  const ways = (tale.always ?? []).filter(way => guessing.test(way.do));
  if (!ways.length) return undefined;
  const bare = typed
    .toLowerCase()
    .replace(/[^\p{L} ]/gu, '')
    .trim();
  const isOffered = ways.some(way => before.includes(`. ${way.do}`));
  const alone = isOffered && people.find(({ name, short }) => [name, short].some(one => one.toLowerCase() === bare));
  if (alone) return ways.find(way => way.do.includes(alone.short))?.do;
  for (const sentence of typed
    .toLowerCase()
    .replaceAll('’', "'")
    .split(/(?<=[.!?])\s+/)) {
    const named = people.filter(({ short }) => sentence.includes(short.toLowerCase()));
    const isSaid =
      /\b(?:it was you|you did it|you killed|you poisoned|you murdered|did it|killed|murdered|poisoned|is (?:the|guilty)|it was|it's|accuse|arrest|blame|i name)\b/.test(
        sentence,
      );
    if (named.length !== 1 || !isSaid || !accusing.test(sentence) || doubting.test(sentence)) continue;
    return ways.find(way => way.do.includes(named[0]!.short))?.do;
  }
  return undefined;
}

const waiting = [
  'Nobody hurries you.',
  'It gets quiet.',
  'Somebody looks at you, and away again.',
  'It can’t be put off for much longer.',
];

/** What somebody tells because the player has just done, shown or said what opens their mouth. */
function openedBy(
  typed: string,
  people: readonly Person[],
  present: readonly string[],
  memory: Memory,
): Secret | undefined {
  const said = typed.toLowerCase();
  const isNamed = ({ name, short }: Person) =>
    [short, ...name.split(' ')].some(one => one.length > 2 && said.includes(one.toLowerCase()));
  for (const person of people) {
    const secret = person.secrets.find(({ told, about }) => !memory.repeated(told) && !memory.repeated(about));
    if (!typed || !secret || isAway(person)) continue;
    // Kind words are for whoever hears them; what is shown is seen by everybody.
    const isMeant = isNamed(person) || (!people.some(isNamed) && memory.newest.includes(person.short));
    const isThere = present.includes(person.role.key) || isMeant || memory.all.includes(`” says ${person.short}`);
    if (!isThere) continue;
    if (
      person.keys.some(key => (isMeant || key.topics.length > 0) && turns(isMeant ? key : { ...key, marks: [] }, typed))
    )
      return secret;
  }
  return undefined;
}

/** A story as it stands for one turn: what people say by now, and which ways are open that nobody has named. */
export function asItStands(
  { tale, people, roles, strangers, proofs }: Written,
  turn: Turn,
  memory: Memory,
): { tale: Tale; roles: Role[] } {
  const names = people.map(({ name }) => name);
  const dealings = dealingsOf(turn);
  const scenes = tale.acts.flat();
  const kin = strangers.flatMap(({ name, kin }) =>
    kin ? ([[name.split(' ').at(-1)!.toLowerCase(), kin]] as const) : [],
  );
  /** "Have you seen my sister?" asks about Clara. */
  const withKin = (role: Role): Role => ({
    ...role,
    knows: Object.fromEntries(
      Object.entries(role.knows).map(([keys, text]) => [
        [keys, ...kin.flatMap(([name, called]) => (keys.split('|').includes(name) ? called : []))].join('|'),
        text,
      ]),
    ),
  });
  const isLate = scenes.filter(({ text }) => memory.told(text)).length >= scenes.length / 2;
  /** Nobody blurts out what they have kept: they come to it, and not once more if they have told it already. */
  const secrets = people.flatMap(person => person.secrets.map(secret => ({ ...secret, person })));
  /** Once it is out what happened with the telephone, it can be broken. */
  const isRipe = ({ do: does }: Option) => {
    const things = topicsOf(does.replace(/^\S+ /, ''), names);
    return (
      memory.count >= RIPE &&
      secrets.some(({ told, about }) => memory.repeated(told) && topicsOf(about).some(topic => things.includes(topic)))
    );
  };
  /** An ending shows what was hidden only to whoever has not found it. */
  const untold = (text: string) =>
    text
      .split('\n\n')
      .filter((part, i) => !i || !memory.repeated(part))
      .join('\n\n');
  /** What only their own description tells stays with them; what the plot tells comes to light. */
  const isSilent = (person: Person) => isLocked(person, dealings);
  const acts = tale.acts.flatMap(act => {
    const left = act.flatMap((scene): Scene[] => {
      const secret = memory.told(scene.text) ? undefined : secrets.find(({ told }) => scene.text.endsWith(told));
      // What somebody has answered already needs no scene of its own.
      const line = scene.text.split('\n\n').at(-1)!;
      const isLine = line !== scene.text || line.startsWith('“');
      const isKnown =
        (isLine && memory.repeated(line)) ||
        (scene.recap !== undefined && scene.recap !== scene.text && memory.repeated(scene.recap));
      if (!scene.ask && !memory.told(scene.text) && isKnown) return [];
      if (!secret) return [scene];
      if (memory.repeated(secret.told) || memory.repeated(secret.about) || (!scene.on && isSilent(secret.person)))
        return [];
      const lead = leads[secrets.indexOf(secret) % leads.length]!.replaceAll('{a}', () => secret.person.short);
      return [{ ...scene, isKept: true, text: secret.told.startsWith('“') ? `${lead}\n\n${scene.text}` : scene.text }];
    });
    return left.length ? [left] : [];
  });
  const isHere = ({ role, short }: Person) =>
    !tale.with?.length ||
    tale.with.includes(role.key) ||
    [`” says ${short}`, `You find ${short}`, `${short} has come by`].some(memory.mentioned);
  /** Whoever the opening only speaks of comes when they are looked for, or have something to say. */
  const hasCome = (person: Person) =>
    isHere(person) ||
    !memory.mentioned(person.short) ||
    dealings.texts.some(text => text.toLowerCase().includes(person.short.toLowerCase()));
  const typed = turn.messages.at(-1)?.role === 'user' ? textOf(turn.messages.at(-1)) : '';
  const opened = openedBy(typed, people, tale.with ?? [], memory);
  if (opened) acts.unshift([{ text: opened.told, recap: opened.about, on: topicsOf(typed).join('|') }]);
  const clock = clockIn(turn.storyline.statSchema ?? []);
  const left = turn.characterState?.[turn.player._id]?.stats?.find(({ name }) => name === clock?.name)?.base;
  const isLast = clock !== undefined && left !== undefined && Number(left) <= clock.at;
  const ending = tale.acts.at(-1)!;
  /** Whoever names somebody early has to have something to go by. */
  const isBelieved = !proofs.length || proofs.filter(memory.repeated).length >= PROVEN || memory.told(ending[0]!.text);
  const always = tale.always?.map(
    (way): Option =>
      isBelieved || !guessing.test(way.do)
        ? way
        : {
            do: way.do,
            on: way.on,
            isEarly: true,
            isWhole: true,
            so: `Everybody looks at ${way.do.replace(/^\S+ |\.$/g, '')}, and then at you. What speaks for it? You have next to nothing yet.`,
          },
  );
  return {
    tale: {
      ...tale,
      ...(((opened && !isLast) || (isLast && !memory.told(ending[0]!.text))) && { pace: 1 }),
      acts: isLast ? [ending] : acts,
      // While everything waits for the player, nothing else begins.
      air: memory.told(ending[0]!.text)
        ? waiting
        : people.flatMap(person =>
            isAway(person) || !isHere(person) ? [] : person.role.does.filter(text => !text.includes('“')),
          ),
      endings: tale.endings.map(ending => ({ ...ending, text: untold(ending.text) })),
      always: always?.filter(way => way.isEarly || way.isWhole || isLate || isRipe(way)),
    },
    roles: people.length
      ? people.map(person => ({
          ...withKin(asTheyStand(person, dealings, memory.repeated, names)),
          ...(!hasCome(person) && { isSilent: true as const }),
        }))
      : roles,
  };
}
