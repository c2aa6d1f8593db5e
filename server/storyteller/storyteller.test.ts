import type { Message, MessageType } from '@/types/message';
import { idOf } from '../world/ids';
import { stories } from '../world/stories';
import type { Story } from '../world/story';
import { readMessage } from './reading';
import { tellTale } from './tell';
import { type Turn, withEvent } from './turn';

const now = async () => {};

/** Plays a story from its opening; each move is a message, or a type and a message. */
async function play(story: Story, moves: (string | [MessageType, string])[], change: Partial<Turn> = {}) {
  const messages: Message[] = [
    { _id: 'opening', role: 'assistant', choices: [{ _id: 'o', content: story.opening[0] }] },
  ];
  const replies = [];
  let { characterState } = change;
  for (const move of moves) {
    const [mode, text] = typeof move === 'string' ? (['normal', move] as const) : move;
    if (text)
      messages.push({ _id: `m${messages.length}`, role: 'user', type: mode, choices: [{ _id: 'c', content: text }] });
    let choice = { _id: `r${messages.length}` } as Message['choices'][number];
    const turn: Turn = {
      chatId: 'chat',
      storylineId: idOf('storyline', story.slug),
      storyline: {
        _id: 's',
        languageCode: story.language,
        category: story.category,
        statSchema: story.functions?.stats,
        codex: story.functions?.codex,
      },
      settings: {},
      player: { _id: 'player', name: 'Robin' },
      attempt: 0,
      functions: ['roll_dice', 'update_character_stats', 'read_codex', 'end_story'],
      ...change,
      messages,
      mode,
      characterState,
    };
    for await (const event of tellTale(turn, { wait: now })) choice = withEvent(choice, event);
    characterState = choice.characterState ?? characterState;
    messages.push({ _id: choice._id, role: 'assistant', type: mode, choices: [choice] });
    replies.push(choice);
  }
  return replies;
}

const called = (replies: Awaited<ReturnType<typeof play>>, name: string) =>
  replies
    .flatMap(({ toolCalls = [] }) => toolCalls)
    .filter(call => call.name === name)
    .map(({ result }) => JSON.parse(result!));

const story = (slug: string) => stories.find(story => story.slug === slug)!;
const moves = [
  'I look around carefully.',
  'Who are you?',
  '1',
  'I take a step back and wait.',
  'Why should I trust you?',
  'I open the door.',
  'asdfghjk',
  'No. I won’t.',
  'I help them up.',
  'What happens now?',
  '2',
  'I run.',
];

describe('the storyteller', () => {
  it('takes a word of any length without holding up everybody else', async () => {
    const started = Date.now();
    await play(story('ferrywoman'), [`I grab the ${'a'.repeat(5000)} and run to the door`]);
    expect(Date.now() - started).toBeLessThan(2000);
  });

  test.each([
    ['"Half," I say, and lift the lamp. "What is it?"', { stance: 'question', clause: 'lift the lamp' }],
    ['I will get you home, I promise.', { stance: 'agree' }],
    ['*walks over to my horse*', { stance: 'act', clause: 'walk over to your horse' }],
    ['I punch him in the face', { stance: 'threat', deed: 'fight' }],
    ['I ask Ilse about her sister', { stance: 'question' }],
    ['I tell them about the fox that led me home', { stance: 'speech' }],
    ['I haven’t eaten since yesterday', { stance: 'speech' }],
    ['I take out my phone', { deed: 'do' }],
    ['You have beautiful eyes, you know that?', { topic: 'love', stance: 'kind' }],
    ['I don’t trust you.', { topic: 'truth', stance: 'refuse' }],
    ['"Tell me the truth. What are you hiding?"', { topic: 'truth' }],
    ['What happens if I refuse?', { topic: 'unless' }],
    ['asdfghjkl', { stance: 'odd' }],
    ['...', { stance: 'wait' }],
    ['¿Dónde estoy?', { stance: 'question' }],
  ])('understands %s', (text, expected) => expect(readMessage(text)).toMatchObject(expected));

  test.each(stories.map(story => [story.slug, story] as const))('does not repeat itself in %s', async (_, story) => {
    const replies = await play(story, moves);
    const told = replies
      .flatMap(({ content }) => content!.split('\n\n'))
      .filter(paragraph => !/^\d\. /.test(paragraph));
    expect(told.filter((paragraph, i) => told.indexOf(paragraph) !== i)).toEqual([]);
    expect(told.join(' ')).not.toMatch(/\{+\w+\}+|undefined|\[object/);
    for (const { content } of replies) expect(content!.length).toBeGreaterThan(15);
  });

  test('tells the same for the same moves, and otherwise on a second try', async () => {
    const [one, two] = [await play(story('orrin-deep'), moves), await play(story('orrin-deep'), moves)];
    expect(two).toEqual(one);
    const [again] = await play(story('orrin-deep'), moves.slice(0, 1), { attempt: 1 });
    expect(again!.content).not.toBe(one[0]!.content);
  });

  test('answers what everybody asks, in the voice of whoever is asked', async () => {
    const [first, plan, again] = await play(story('villain-probation'), [
      'Who are you?',
      'What’s the plan?',
      'Who are you?',
    ]);
    expect(first!.content).toMatch(/^“I AM MALGRATH,”/);
    expect(plan!.content).toMatch(/^“First, the baps,”/);
    expect(again!.content).not.toContain('I AM MALGRATH');
  });

  test('tells in the person that the chat is set to, and remembers what it told in another', async () => {
    const settings = { perspective: '1st' as const };
    const told = await play(story('second-shadow'), moves, { settings });
    const telling = told.map(({ content }) => content!.replace(/“[^”]*”|\*[^*]*\*|^\d\. .*$/gm, '')).join('\n');
    expect(telling).toMatch(/\bI\b/);
    expect(telling).not.toMatch(/\byou\b/i);
    const paragraphs = told.flatMap(({ content }) => content!.split('\n\n')).filter(text => !/^\d\. /.test(text));
    expect(new Set(paragraphs).size).toBe(paragraphs.length);
  });

  test('follows the way that was chosen, by number or in the player’s words', async () => {
    for (const choice of ['1', 'I remind him to smile']) {
      const [, reply] = await play(story('villain-probation'), ['I write his name on my form.', choice]);
      expect(reply!.content).toMatch(/^He smiles\./);
    }
  });

  test('throws dice, changes sheets and reads the codex only through the functions that are on', async () => {
    const playthrough = await play(story('orrin-deep'), [
      '1',
      ['continue', ''],
      ['continue', ''],
      ['continue', ''],
      ['continue', ''],
      'I punch the dark',
      ['continue', ''],
    ]);
    const rolls = called(playthrough, 'roll_dice').flatMap(({ rolls }) => rolls);
    expect(rolls.length).toBeGreaterThan(0);
    for (const { roll, total, dc, success } of rolls) expect(success).toBe(roll === 20 || (roll !== 1 && total >= dc));
    expect(called(playthrough, 'read_codex')[0].entries[0]).toMatchObject({ slug: 'the-four-lamps', readOut: true });
    const plain = await play(story('orrin-deep'), ['1', ['continue', ''], ['continue', ''], 'I punch the dark'], {
      functions: [],
    });
    expect(plain.flatMap(({ toolCalls = [] }) => toolCalls)).toEqual([]);
  });

  test('keeps a journal of decisions, and whoever the player brings along', async () => {
    const functions = ['update_codex', 'create_character'];
    const playthrough = await play(story('orrin-deep'), ['1', 'I call my old friend Tomas over.', '2', 'Tomas?'], {
      functions,
    });
    const journals = playthrough
      .flatMap(({ toolCalls = [] }) => toolCalls)
      .filter(({ name }) => name === 'update_codex');
    expect(journals.length).toBeGreaterThan(0);
    expect(journals.map(({ display }) => String(display!.content).split('\n').length)).toEqual(
      journals.map((_, i) => i + 1),
    );
    expect(called(playthrough, 'create_character')).toMatchObject([{ name: 'Tomas' }]);
    expect(playthrough[1]!.newStoryCharacters).toMatchObject([
      { name: 'Tomas', description: 'The player’s old friend.' },
    ]);
  });

  test('shows whoever speaks, as they are, before a place of the story', async () => {
    const picture = (_id: string, compositionType: 'foreground' | 'background', description = '') => ({
      _id,
      url: `media://${_id}`,
      compositionType,
      description,
    });
    const storyline = {
      _id: 's',
      media: [picture('hall', 'background'), picture('hidden', 'background')],
      characterSnapshots: [
        {
          _id: 'c',
          name: 'Caelan',
          media: [picture('plain', 'foreground', 'Caelan'), picture('happy', 'foreground', 'Caelan, laugh')],
        },
      ],
    };
    const [reply] = await play(story('borrowed-winters'), ['3'], { storyline });
    expect(reply!.mediaSnapshots?.map(({ _id, compositionType }) => [_id, compositionType])).toEqual([
      ['hall', 'background'],
      [expect.stringMatching(/plain|happy/), 'foreground'],
    ]);
    const [without] = await play(story('borrowed-winters'), ['3'], {
      storyline,
      settings: { disableMediaPicker: true },
    });
    expect(without!.mediaSnapshots).toBeUndefined();
  });

  test('ends when it is told to, in the form the application reads, and can be played on', async () => {
    const [ending, after] = await play(story('ferrywoman'), [['end', ''], 'I look back at the river.']);
    const call = ending!.toolCalls!.find(({ name }) => name === 'end_story')!;
    expect(JSON.parse(call.result!)).toMatchObject({ ended: true, title: expect.any(String) });
    expect(call.display).toMatchObject({ epilogue: expect.stringContaining(' ') });
    expect(after!.toolCalls ?? []).toEqual([]);
    expect(after!.content).not.toContain(ending!.content!.slice(0, 60));
  });

  test('answers outside the story, and leans towards what was asked about', async () => {
    const [aside, next] = await play(story('tideglass'), [
      ['ooc', 'Who is Ruiz?'],
      ['continue', ''],
    ]);
    expect(aside!.content).toContain('Keeps the pumps going');
    expect(next!.content).toContain('Ruiz has his back against the weld');
  });

  test('tells a story that nobody here has written, with its own people', async () => {
    const storyline = {
      _id: 'own',
      title: 'Mine',
      category: 'mystery',
      characterSnapshots: [{ _id: 'a', name: 'Greta Moll', description: 'A locksmith who fears doors. Tall.' }],
    };
    const replies = await play(story('tideglass'), moves, { storylineId: 'own', storyline });
    expect(replies.map(({ content }) => content).join(' ')).toContain('Greta');
    expect(replies.map(({ content }) => content).join(' ')).not.toContain('Noor');
  });
});
