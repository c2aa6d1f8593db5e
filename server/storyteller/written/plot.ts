import type { Ending, Option, Scene } from '../../world/story';
import { asWay, conditionIn, decisionIn, refusalOf, type Way } from './choices';
import type { Person } from './people';
import { addressing } from './player';
import { type Statement, statementsOf } from './statements';
import { isDirection, isSecret, sharedWith, topicsOf } from './telling';
import { inOwnWords, spoken } from './voice';

/** How much of a sentence the opening has told already. */
const KNOWN = 0.6;
const LONGEST_SCENE = 320;
const MOST_TOGETHER = 3;

const closing = /^(?:in the end|at the end|finally|the (?:story|game) ends|it (?:all )?ends)\b/i;
const scenic =
  /^(?:floor|act|chapter|day|night|scene|part|stage|level|room|week|round|phase|event|episode|morning|evening|step|top|start|beginning|middle|first|second|third|then|later|next)\b/;
const aboutPlayer =
  /^You(?: are|’re| play| inherit| wake| have (?:just )?(?:been|moved|inherited|arrived|started)| live| work| just| recently| move| arrive)\b/;

export interface Plot {
  scenes: Scene[][];
  endings: Ending[];
  /** What the story is about, for whoever asks. */
  premise?: string;
  /** What only the storyteller reads. */
  directions: string[];
  /** What people know of all this, by whoever would tell it. */
  known: { person: Person; keys: string; told: string }[];
}

interface Beat extends Statement {
  kind: 'told' | 'secret' | 'reveal';
}

const lower = (text: string) => text.replace(/^\p{Lu}(?=\p{Ll})/u, letter => letter.toLowerCase());

/** Who would tell this: whoever it is about, by their own words. */
function tellerOf(text: string, people: readonly Person[]) {
  const named = people.filter(({ meant }) => meant.names.some(name => text.includes(name)));
  return named.sort((a, b) => text.indexOf(a.short) - text.indexOf(b.short))[0];
}

const isPast = (text: string) => {
  const [first] =
    /\b(?:is|are|has|have|can|will|must|does|do|was|were|had|did|left|went|came|found|took|made|shut|pushed|lost|gave|told|knew|\p{L}{3,}ed|(?<=\b(?:he|she|it|\p{Lu}\p{Ll}+) )\p{Ll}+s)\b/u.exec(
      text,
    ) ?? [];
  return (
    first !== undefined &&
    /^(?:was|were|had|did|left|went|came|found|took|made|shut|pushed|lost|gave|told|knew|\p{L}+ed)$/u.test(first)
  );
};

/** The scenes of a plot in their order, with what comes to light before the end, and the end itself. */
export function plotOf(written: string, opening: string, people: readonly Person[]): Plot {
  const address = addressing(people.map(({ short }) => short));
  const all = statementsOf(written).map(one => ({ ...one, text: address(one.text) }));
  const directions: string[] = [];
  const beats: Beat[] = [];
  const ways: Way[] = [];
  let finale = '';
  let goal: string | undefined;
  const known: Plot['known'] = [];
  const others = people.map(({ name }) => name);
  const say = (person: Person, text: string) => {
    const own = inOwnWords(
      text,
      person.meant,
      person.voice,
      others.filter(name => name !== person.name),
    );
    return own && spoken(own, person.short);
  };

  for (const [i, one] of all.entries()) {
    const { text, label = '' } = one;
    const isLate = i >= all.length / 2;
    const isEnd = /\bend(?:ing|ings)?\b|finale|conclusion|climax/.test(label) || closing.test(text);
    if (!isEnd && isDirection(text, label)) {
      directions.push(text);
      continue;
    }
    const condition = conditionIn(text);
    const decision = condition ? undefined : decisionIn(text);
    if (decision && (isLate || isEnd) && !ways.length) {
      finale = decision.before;
      ways.push(...decision.ways);
      continue;
    }
    if (condition && (isEnd || ways.length || /\bending\b/i.test(condition.follows))) {
      const way = asWay(condition.when);
      const known = ways.map(one => ({ one, fit: sharedWith(way.do, one.do) })).sort((a, b) => b.fit - a.fit)[0];
      const target = known && known.fit >= 0.5 ? known.one : way;
      if (target === way) ways.push(way);
      if (/^(?:a |the )?(?:happy|good|bad|sad|true) ending\b/i.test(condition.follows))
        target.isGood = !/^(?:a |the )?(?:bad|sad)/i.test(condition.follows);
      else target.outcome.push(condition.follows);
      continue;
    }
    if (/^(?:good|happy|bad|sad|true|secret|alternative|ending \d|\d(?:st|nd|rd)? ending)/.test(label) && isEnd) {
      ways.push({ do: '', outcome: [text], isGood: !/bad|sad/.test(label) });
      continue;
    }
    if (isEnd) {
      finale = [finale, text].filter(Boolean).join(' ');
      continue;
    }
    goal ??=
      /\b(?:you (?:have to|must|need to|want to)|your (?:goal|job|task|mission) is to|so you can) (.+?)[.]?$/i.exec(
        text,
      )?.[1] ?? (/goal|objective|mission|quest/.test(label) ? lower(text) : undefined);
    if (condition) {
      beats.push({ ...one, text: `You ${condition.when}. ${condition.follows}`, kind: 'told' });
      continue;
    }
    const isReveal =
      /\b(?:tells? you (?:everything|the truth|all)|confess(?:es)?|comes? clean|the truth comes out|admits? (?:it|everything)|find out the truth|opens? up)\b/i.test(
        text,
      );
    const kind = isReveal
      ? 'reveal'
      : isSecret(text, label) && !/^You\b/.test(text) && !scenic.test(label)
        ? 'secret'
        : 'told';
    beats.push({ ...one, kind });
  }

  const premise = all.find(({ text }) => /\byou\b/i.test(text) && !directions.includes(text))?.text ?? all[0]?.text;
  const isToldBefore = ({ text, label = '' }: Beat) =>
    !scenic.test(label) &&
    opening !== '' &&
    (sharedWith(text, opening) >= KNOWN || (aboutPlayer.test(text) && text === premise));
  const open = beats.filter(beat => beat.kind !== 'told' || !isToldBefore(beat));

  const scenes: Scene[] = [];
  const onOf = (text: string) => topicsOf(text, [...others, 'you']).join('|');
  const told = open.filter(({ kind }) => kind === 'told');
  let block = -1;
  let together = 0;
  let isSaid = false;
  for (const { text, block: own, label = '' } of told) {
    const last = scenes.at(-1);
    const goesOn = /^(?:It|He|She|They|His|Her|Their|Its|There|Then|The \p{L}+|This|That|But|And)\b/u.test(text);
    const teller = isPast(text) && !/\byou\b/i.test(text) ? (tellerOf(text, people) ?? people[0]) : undefined;
    const speech = teller && !scenic.test(label) ? say(teller, text) : undefined;
    if (speech && teller) {
      scenes.push({ text: speech, recap: text, on: onOf(text) });
      known.push({ person: teller, keys: onOf(text), told: speech });
      [block, together, isSaid] = [own, 1, true];
      continue;
    }
    if (
      last &&
      own === block &&
      !isSaid &&
      together < MOST_TOGETHER &&
      last.text.length + text.length < LONGEST_SCENE &&
      (goesOn || scenic.test(label))
    ) {
      last.text += ` ${text}`;
      last.on = [last.on, onOf(text)].filter(Boolean).join('|');
      together++;
      continue;
    }
    scenes.push({ text, recap: text, on: onOf(text) });
    [block, together, isSaid] = [own, 1, false];
  }

  const reveal = open.find(({ kind }) => kind === 'reveal')?.text;
  const truths = secretScenes(
    open.filter(({ kind }) => kind === 'secret'),
    people,
    say,
  );
  for (const { by, text, recap = '' } of truths)
    people.find(({ short }) => short === by)?.secrets.push({ about: recap, told: text });
  // What only the descriptions tell comes to light as well, as long as the plot has not said it.
  for (const { secrets } of people)
    for (const { about, told } of secrets.slice(0, MOST_TOGETHER))
      if (!truths.some(({ text }) => text === told || sharedWith(about, text) >= 0.5))
        truths.push({ text: told, recap: about });
  const turn: Scene[] = reveal ? [{ text: reveal, recap: reveal, on: onOf(reveal) }] : [];
  turn.push(...truths.map(({ text, recap }) => ({ text, recap })));
  if (turn[0]) turn[0].name = 'truth';
  const end = endOf({ finale, ways, goal, people, on: onOf });
  return {
    scenes: [...scenes, ...turn].map(scene => [scene]).concat([[end.scene]]),
    endings: end.endings,
    premise,
    directions,
    known,
  };
}

/** What was kept is told by whoever kept it, and by the story where nobody can. */
function secretScenes(
  secrets: readonly Beat[],
  people: readonly Person[],
  say: (person: Person, text: string) => string | undefined,
): { by?: string; text: string; recap: string }[] {
  const scenes: { by?: string; recap: string; said: string[] }[] = [];
  for (const { text } of secrets) {
    const person = tellerOf(text, people) ?? people.find(({ short }) => short === scenes.at(-1)?.by);
    const speech = person && (isPast(text) || !text.startsWith(person.short)) ? say(person, text) : undefined;
    const last = scenes.at(-1);
    if (last && last.by === (speech ? person?.short : undefined) && last.said.length < MOST_TOGETHER) {
      last.said.push(speech ? unquoted(speech) : text);
      last.recap += ` ${text}`;
      continue;
    }
    scenes.push({
      recap: text,
      by: speech ? person?.short : undefined,
      said: [speech ? unquoted(speech) : text],
    });
  }
  return scenes.map(({ by, said, recap }) => ({
    by,
    recap,
    text: by ? spoken(said.join(' '), by) : said.join(' '),
  }));
}

const unquoted = (speech: string) =>
  [...speech.matchAll(/“([^”]*)”/g)].map(([, said], i) => (i ? said! : said!.replace(/,$/, '.'))).join(' ');

interface End {
  finale: string;
  ways: Way[];
  goal?: string;
  people: readonly Person[];
  on: (text: string) => string;
}

const titled = (text: string) =>
  text
    .replace(/[.“”]/g, '')
    .split(/,| and | or /)[0]!
    .split(' ')
    .slice(0, 6)
    .map((word, i) =>
      i && /^(?:the|a|an|of|to|in|on|at|it|and|for|with|from)$/.test(word)
        ? word
        : word.replace(/^\p{Ll}/u, letter => letter.toUpperCase()),
    )
    .join(' ');

const upper = (text: string) => text.replace(/^\p{Ll}/u, letter => letter.toUpperCase());

/** The last scene: what the plot has been going to, and the ways that it leaves. */
function endOf({ finale, ways, goal, people, on }: End): { scene: Scene; endings: Ending[] } {
  const [first] = people;
  const open = ways.filter(way => way.do || way.outcome.length);
  if (open.length === 1 && open[0]!.do) open.push(refusalOf(open[0]!));
  if (!open.length && goal)
    open.push(
      { do: `${upper(goal.replace(/[.]$/, ''))}.`, outcome: [], isGood: true },
      { do: 'Let it go.', outcome: [], isGood: false },
    );
  if (!open.length)
    open.push(
      { do: first ? `Stay with ${first.short}.` : 'Stay.', outcome: [], isGood: true },
      { do: first ? `Say goodbye to ${first.short}.` : 'Leave.', outcome: [], isGood: false },
    );
  const text =
    upper(finale.replace(/^(?:in|at) the end,? /i, '').replace(/[.,]$/, '')) ||
    'There is no more time. It has to be decided now, and it is yours to decide.';
  const endings = open.map((way, i): Ending => {
    const done = way.do ? `You ${lower(way.do)}` : '';
    const isGood = way.isGood ?? i === 0;
    const after = way.outcome.map(upper).join(' ');
    return {
      type: isGood ? 'happy' : 'bittersweet',
      title: titled(way.do || way.outcome[0]!),
      text:
        after ||
        (first
          ? `${first.short} looks at you for a long time, and does not ask you to take it back.`
          : 'It is done, and nobody can take it back.'),
      epilogue: `${done || upper(after)} That is how it ended, and how it is told.`,
    };
  });
  return {
    endings,
    scene: {
      name: 'end',
      recap: `${text}.`,
      text: /[.!?…”]$/.test(text) ? text : `${text}.`,
      ask: open.map((way, ending): Option => {
        const does = way.do || `${titled(way.outcome[0]!)}.`;
        return { do: does, on: on(does), so: `You ${lower(does)}`, ending };
      }),
    },
  };
}
