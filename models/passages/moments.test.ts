/*
 * Runs short stories through speaker assignment and compares who speaks, who is present and which
 * things would be drawn. The two tables of cases share one cast and a helper that turns each line
 * of a text into a passage, so a case with a line break also checks what carries over from one
 * passage to the next. The last two tests set limits on running time.
 */
import type { Character } from '@/types/character';
import { measureCpuMs } from '../../scripts/cpuTime';
import { assignSpeakersToPassages, type PassagePart } from './moments';
import { findPeopleInPassages } from './peopleInPassages';
import { findDrawableThings } from './visibleDetails';

/**
 * The summaries matter as much as the names: "the Winter King", "the robot" and "a boy" in the
 * cases are found only through them.
 */
const cast = [
  { _id: 'c', name: 'Caelan', descriptionSummary: 'The Winter King. He has been twenty-six for four hundred years.' },
  { _id: 'y', name: 'Lady Ysolt', descriptionSummary: 'Regent of the court. She counts.' },
  { _id: 'a', name: 'Mrs Abara', descriptionSummary: 'Lives across the street. Her cat does not.' },
  { _id: 'f', name: 'Finn', descriptionSummary: 'A boy in a red jersey, ten since 1988.' },
  { _id: 'm', name: 'MAGPIE', descriptionSummary: 'The robot that stayed.' },
] as Character[];

const read = (text: string) => assignSpeakersToPassages(text.split('\n'), cast);
/**
 * Gives one entry for each part with speech, not for each quotation: “Caelan!” and “The crown!” by
 * the same speaker make one "Lady Ysolt". Speech without a known speaker becomes "?".
 */
const speakers = (moments: readonly PassagePart[]) =>
  moments.flatMap(({ said, speaker, isPlayer }) => (said.length ? (isPlayer ? 'you' : (speaker?.name ?? '?')) : []));

// Where no name stands beside a quotation, context decides. After Finn and then Caelan have
// spoken, “Well, *jump*.” goes back to Finn, because two speakers take turns; “Don’t touch me.” is
// Finn's because he acted last in the passage before.
test.each([
  ['“Shall we dance?” says the Winter King.', ['Caelan']],
  ['Lady Ysolt opens a window. “How *warm* you are.”', ['Lady Ysolt']],
  ['“Caelan!” calls Ysolt. “The crown!”', ['Lady Ysolt']],
  [
    '“Count the crew,” says Ysolt.\nYou count.\n“Now *there*.” She smooths the chart. There is Finn.',
    ['Lady Ysolt', 'Lady Ysolt'],
  ],
  ['“No,” says Finn. Caelan looks at him. “Yes.”', ['Finn', 'Caelan']],
  ['“Well?” says Finn.\n“Well what?” says Caelan.\n“Well, *jump*.”', ['Finn', 'Caelan', 'Finn']],
  ['“You’re early,” you tell him. Finn shrugs.', ['you']],
  ['“Wait!” Ysolt grabs his arm. Finn pulls free.\n“Don’t touch me.”', ['Lady Ysolt', 'Finn']],
  ['Caelan waits. The old sailor spits. "Ships don\'t sing," he growls.', ['The old sailor']],
  ['You hesitate. "Is Finn coming?"', ['you']],
  ['“Wipe your feet,” says the robot. “Hello,” says somebody.', ['MAGPIE', '?']],
  ['“I’ve left the gas on,” says an old man in pyjamas.', ['The old man']],
  ['The sign says “Closed” and Finn kicks it.', []],
  ['„Nein“, sagt Ysolt. „Nie.“', ['Lady Ysolt']],
  ['—Llegas tarde —dice Finn—. Mucho.', ['Finn']],
  ['「ええ」とFinnは言った。', ['Finn']],
])('the speaker of each quotation is recognised: %s', (text, said) => expect(speakers(read(text))).toEqual(said));

// The order of the names counts too. The boy in the second case is reported as Finn, since the
// later name replaces the description.
test.each([
  ['Out of the fog come an old man in pyjamas and two nurses.', ['The old man', 'The nurses']],
  ['The last is a boy. He is perhaps ten.\n“Hullo,” says Finn.', ['Finn']],
  ['Caelan smiles like Finn. Nobody speaks of Lady Ysolt.', ['Caelan']],
  ['“Where is Finn?” says MAGPIE. A letter from Caelan lies there.', ['MAGPIE']],
  ['You look for Mrs Abara. She is not there.', []],
])('the people present in a passage are found: %s', (text, people) =>
  expect(findPeopleInPassages(read(text)).map(({ name }) => name)).toEqual(people),
);

test('only things that are present are drawn, not those in comparisons, negations or speech', () => {
  const text =
    'A cat sits under a red umbrella. It purrs like a dragon. There is no sword, and you think of a violin. “A cake?” The fish market is shut.';
  expect(findDrawableThings(text)).toEqual(['a cat', 'a red umbrella']);
});

test('a very long text that consists only of articles is parsed quickly', async () => {
  // "Six" is drawn as three, and the umbrella is skipped because "stand" follows it.
  expect(findDrawableThings('Six horses stand beside an umbrella stand.')).toEqual(['three horses']);
  // The text has 132,000 characters, but only the first 4,000 are searched.
  expect(await measureCpuMs(() => expect(findDrawableThings('a " '.repeat(33_000))).toEqual([]))).toBeLessThan(3000);
});

it('does not slow down much when a story has hundreds of characters', () => {
  const people = Array.from({ length: 400 }, (_, i) => ({ _id: `${i}`, name: `Ann Bell${i}` })) as Character[];
  const text = 'Ann. She. He. '.repeat(300);
  // The check inside the timed section also proves that "Ann", which fits everybody here, means
  // the first of them.
  const took = (among: readonly Character[]) => {
    const began = performance.now();
    expect(assignSpeakersToPassages([text], among)[0]?.told[0]?.people).toEqual([people[0]]);
    return performance.now() - began;
  };
  const rounds = [0, 1, 2].map(() => [took(people.slice(0, 2)), took(people)] as const);
  // The fastest of three rounds counts, so that a pause or a slow first run doesn't decide the
  // result.
  const [few, many] = [Math.min(...rounds.map(([time]) => time)), Math.min(...rounds.map(([, time]) => time))];
  // With 200 times as many people, the work may take less than five times as long.
  expect(many).toBeLessThan(few * 5);
});
