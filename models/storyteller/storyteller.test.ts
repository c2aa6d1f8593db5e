/*
 * Plays the sample stories with scripted player messages and checks what the built-in storyteller
 * replies, from reading a single message up to whole playthroughs. The first tables call the
 * reading functions directly: language detection, parsing, splitting, plain narration and matching
 * an option. Most other tests go through the play helper or playSampleStory, which keep one chat
 * per call, so each reply depends on the messages before it and the order of the moves matters.
 * Expectations quote the stories' own sentences, so editing a sample story can break a test here.
 */
import { measureCpuMs } from '../../scripts/cpuTime';
import { completeSampleStories as stories } from '../../world/stories/completeStories';
import type { Story } from '../../world/story';
import { streamBuiltInReply } from './builtInReply';
import { findChosenOption } from './chosenOption';
import { narrateActionPlainly } from './plainNarration';
import { detectMessageLanguage, parseMessage, parseNonEnglishMessagePart, splitMessage } from './reading';
import { createSeededRandom } from './seededRandom';
import { findPlaythroughFaults } from './testing/faults';
import { players, repetitivePlayerMessages } from './testing/players';
import { hasReplyEndedStory, playSampleStory, type TestPlayerMessage } from './testing/playthrough';
import type { Turn } from './turn';

// Removes the prewritten reactions, so that the tests cover messages which the story's author did not foresee.
jest.mock('../../world/stories/moves', () => ({ addPrewrittenReactions: (story: Story) => story }));

/**
 * The functions that play enables unless a test says otherwise. The codex can be read but not
 * updated, and no characters can be created, so a test of those two passes its own list.
 */
const enough = ['roll_dice', 'update_character_stats', 'read_codex', 'end_story'];

/**
 * Starts a new chat for each call and returns its replies in the order of the moves. The change is
 * spread after the default functions, so a functions list given there replaces the default one
 * instead of adding to it.
 */
async function play(story: Story, moves: TestPlayerMessage[], change: Partial<Turn> = {}) {
  const playthrough = playSampleStory(story, { functions: enough, ...change });
  const replies = [];
  // The moves must be awaited one by one, because a reply is built on the messages before it.
  // Playing them in parallel would lose that order.
  for (const move of moves) replies.push(await playthrough.play(move));
  return replies;
}

/**
 * Gathers the parsed results of one function over several replies, in the order of the calls. A
 * matching call without a result makes JSON.parse throw, so the test fails instead of skipping
 * that call.
 */
const called = (replies: Awaited<ReturnType<typeof play>>, name: string) =>
  replies
    .flatMap(({ toolCalls = [] }) => toolCalls)
    .filter(call => call.name === name)
    .map(({ result }) => JSON.parse(result!));

/**
 * A slug that matches no sample story gives undefined despite the type, and the test then fails as
 * soon as the story is used.
 */
const story = (slug: string) => stories.find(story => story.slug === slug)!;
/**
 * A general mix of looking, asking, refusing, nonsense, free actions and two choices by number.
 * Several tests below declare their own moves, which hide this list inside them.
 */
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
  // The three inputs have 200,000, about 80,000 and 80,000 characters. A pattern that backtracks
  // over long runs of the same characters would take quadratic time or worse on them.
  test.each([
    ['an extremely long word', 'a'.repeat(200_000)],
    ['thousands of spaces between two words', `I look ${' '.repeat(80_000)} around`],
    ['thousands of quotation marks and brackets', '"('.repeat(40_000)],
  ])(
    'answers a message with %s within the time limit',
    async (_, typedText) => {
      // The long text is sent twice, first as an ordinary message and then out of character, so
      // both ways of reading it are measured. The short message between them makes the storyteller
      // reply while the long one is already in the chat.
      const cost = await measureCpuMs(() => play(story('ferrywoman'), [typedText, 'I look back', ['ooc', typedText]]));
      expect(cost).toBeLessThan(8000);
    },
    20_000,
  );

  // The columns are the message, the language of the story and the expected language. Careless
  // spelling must not turn English into something else, while a single word such as "hola" is
  // enough to leave it. A word in kanji alone, such as the last one, is expected to be Japanese
  // when the story is.
  test.each([
    ['im scared', 'en', 'en'],
    ['hey box. im robin', 'en', 'en'],
    ['hola', 'en', 'es'],
    ['Was ist das?', 'en', 'de'],
    ['wir müssen es ihr sagen', 'en', 'de'],
    ['no me da miedo nada', 'es', 'es'],
    ['全部開ける', 'en', 'ja'],
    ['封筒', 'ja', 'ja'],
  ])('detects the language of "%s" in a story written in %s', (typedText, own, language) =>
    expect(detectMessageLanguage(typedText, own)).toBe(language),
  );

  // Only the listed properties are compared, so a row states just what matters about its message.
  // A property listed as undefined is checked too: "go on" must not be taken for an action of
  // going. Slots hold text ready for narration, with the player as "you", so "Here, take my coat"
  // gives "your coat".
  test.each([
    ['"Half," I say, and lift the lamp. "What is it?"', { actionKind: 'take', talk: 'ofThings', stance: 'question' }],
    ['I will get you home, I promise.', { stance: 'agree' }],
    // A second particle once caused an endless loop.
    ['i pick up my cap out', { actionKind: 'take' }],
    ['*walks over to my horse*', { actionKind: 'go', clause: { to: { narratedText: 'your horse' } } }],
    ['I punch him in the face', { actionKind: 'fight', isToSomebody: true, stance: 'threat' }],
    ['I pick up the ladder carefully', { actionKind: 'take', slots: { thing: 'the ladder' } }],
    ['I give you a sword', { actionKind: 'give', slots: { thing: 'the sword' } }],
    ['I ask Ilse about her sister', { stance: 'question' }],
    ['"Who are you?" I ask the boy', { askedOf: 'the boy' }],
    ['I sing a song my mother taught me', { slots: { thing: 'the song' } }],
    ['I tell them about the fox that led me home', { actionKind: undefined, stance: 'speech' }],
    ['I haven’t eaten since yesterday', { actionKind: undefined }],
    ['I sit down. Who are you?', { actionKind: 'sit', topic: 'who', stance: 'question' }],
    ['I take out my phone', { actionKind: 'phone' }],
    ['I go back home', { actionKind: 'leave' }],
    ['I’m at my desk at the office', { actionKind: undefined, talk: 'elsewhere' }],
    ['You have beautiful eyes, you know that?', { topic: 'love', stance: 'kind' }],
    ['I don’t trust you.', { topic: 'truth', stance: 'refuse' }],
    ['"Tell me the truth. What are you hiding?"', { topic: 'truth' }],
    ['What happens if I refuse?', { topic: 'unless' }],
    ['How deep is it?', { talk: 'exact' }],
    ['what is 6 times 7', { talk: 'sum', slots: { said: '42' } }],
    ['I don’t care about this', { talk: 'bored' }],
    ['go on', { actionKind: undefined, talk: 'bored' }],
    ['sorry, I meant in the story', { actionKind: undefined, talk: 'sorry' }],
    ['No toast. Is your mother alive?', { talk: 'ofThings' }],
    ['you did this, didn’t you', { talk: 'ofPeople' }],
    ['there are ten camels', { talk: 'speech' }],
    ['Here, take my coat', { actionKind: 'give', slots: { thing: 'your coat' } }],
    ['Can we wake up the captain', { actionKind: undefined, stance: 'question' }],
    ['I throw it out the window', { actionKind: 'throw', slots: { thing: 'it' } }],
    ['I dry my hands on his coat', { actionKind: 'clean', slots: { thing: 'your hands' } }],
    ['I take the lamp and throw it at the wall', { actionKind: 'throw', slots: { thing: 'the lamp' } }],
    ['I give Ilse one of my boots', { actionKind: 'give', slots: { thing: 'one of your boots' } }],
    ['I name the goat Kevin', { actionKind: 'christen', slots: { said: 'Kevin' } }],
    ['can you open my letter', { talk: 'ofPeople' }],
    ['my dad died last week', { talk: 'grief' }],
    ['i forgive you', { actionKind: undefined, stance: 'kind' }],
    ['don’t be scared', { isQuestion: false, stance: 'kind' }],
    ['ask him what he likes to eat', { askedOf: 'him', isQuestion: true }],
    ['asdfghjkl', { talk: 'odd' }],
    ['...', { stance: 'wait' }],
  ])('parses the message %s', (text, expected) => expect(parseMessage(text)).toMatchObject(expected));

  test.each([
    ['I throw it out the window', 'You throw it out of the window.'],
    ['I dry my hands on his coat', 'You dry your hands on his coat.'],
    ['I give Finn my coat', 'You give Finn your coat.'],
    ['give geese bread', 'You give the geese bread.'],
    ['I’m holding his hand', 'You hold his hand.'],
    ['sniff cup', 'You sniff the cup.'],
    ['keep walking', 'You walk.'],
    ['chuck a bun at the tall finn', 'You throw a bun at the tall Finn.'],
    ['we met', undefined],
    ['call it gerald', 'You call it Gerald.'],
    ['hold my mothers hand', 'You hold your mother’s hand.'],
    ['i lay him among the coats', 'You lay him among the coats.'],
    ['I’m coming!', undefined],
    ['chuck the old man’s hat in the sea lol', 'You throw the old man’s hat in the sea.'],
    ['I have a bad feeling about this', undefined],
    ['bet hes under the floor', undefined],
    ['sit down love', 'You sit down.'],
    ['I’ll listen this time', 'You listen.'],
    ['I climb out with my hands up', 'You climb out.'],
    ['hand on its foot', 'You put your hand on its foot.'],
  ])('narrates the player’s action in "%s"', (typedText, expected) => {
    // Only the first part of the message is narrated, so a row whose text splits into several
    // parts would test just its beginning.
    const [part] = splitMessage(typedText, ['finn']);
    // Parts come out of splitMessage in lower case, as the next table shows, so the spelling of a
    // name has to be looked up again. Here "finn" becomes "Finn", and for other words the lookup
    // gives undefined.
    const people = { people: ['finn'], findNameSpelling: (word: string) => (word === 'finn' ? 'Finn' : undefined) };
    expect(narrateActionPlainly(parseMessage(part!.text, people))).toBe(expected);
  });

  // Each part is written in a short notation: "finn: " for the person addressed, "-" for something
  // refused, brackets for something only supposed, and a question mark for a question. A supposed
  // part shows no question mark even if it is also a question. A part without its own subject
  // takes over the earlier one, so "and sit with her" becomes "i sit with her".
  test.each([
    [
      'oh your poor nose. sit down, I get a wet towel. who hit you?',
      ['your poor nose', 'sit down', 'i get a wet towel', 'who hit you?'],
    ],
    ['I close her eyes and sit with her', ['i close her eyes', 'i sit with her']],
    ['Finn get your coat on! I row us out', ['finn: get your coat on', 'i row us out']],
    ['Please get up, Finn, your knee must hurt', ['finn: get up', 'your knee must hurt']],
    ['tell Finn I’m sorry', ["tell finn i'm sorry"]],
    ['can i go back to sleep', ['can i go back to sleep?']],
    ['finn did it', ['finn did it']],
    ['dont be scared', ["don't be scared"]],
    ['rip the map up. now dance, finn', ['rip the map up', 'finn: dance']],
    ['no he reads, I won’t go', ['he reads', "-i won't go"]],
    ['what if I open it', ['(what if i open it)']],
  ])('splits the message "%s" into its parts', (typedText, parts) =>
    expect(
      splitMessage(typedText, ['finn']).map(
        ({ text, to, isQuestion, isRefused, isSupposed }) =>
          (isRefused ? '-' : '') + (to ? `${to}: ` : '') + (isSupposed ? `(${text})` : text + (isQuestion ? '?' : '')),
      ),
    ).toEqual(parts),
  );

  // The narration has to change more than the pronoun: the German verb takes its second-person
  // form, filler such as "mal" disappears and nouns get their capital, while Japanese puts "あなたは、"
  // in front and the verb in the past tense.
  test.each([
    ['de', 'ich nehm mir mal ihre lupe', 'Du nimmst dir ihre Lupe.'],
    ['de', 'Ich werfe meine Uhr aus dem Fenster', 'Du wirfst deine Uhr aus dem Fenster.'],
    ['es', 'le doy mi abrigo', 'Le das tu abrigo.'],
    ['es', 'me siento a su lado', 'Te sientas a su lado.'],
    ['ja', 'そっと開けてみます', 'あなたは、そっと開けてみた。'],
    ['ja', '箱を投げる。', 'あなたは、箱を投げた。'],
  ])('narrates in the language %s the action "%s"', (language, text, expected) =>
    expect(parseNonEnglishMessagePart(text, language, () => undefined).narratedAction).toBe(expected),
  );

  // Takes the stories at indexes 0, 4, 8 and so on, so a fault that shows up only in one of the
  // others is not found by this test.
  test.each(stories.filter((_, i) => i % 4 === 0).map(story => [story.slug, story] as const))(
    'repeats no sentence and makes no language mistakes in a long chat of %s',
    async (_, story) => {
      // This play belongs to the playthrough and hides the helper of the same name. The messages
      // are the chat that it fills, so they must be examined after the last move.
      const { play, messages } = playSampleStory(story);
      for (const move of repetitivePlayerMessages) await play(move);
      expect(findPlaythroughFaults(messages, story)).toEqual([]);
    },
  );

  // Each story is played by two of the simulated players; scripts/transcript.ts runs all of them.
  const visits = stories.flatMap((story, i) =>
    [i, i + 3].map(n => [story.slug, Object.keys(players)[n % 6]!, story] as const),
  );
  // Story i is played by the players at i % 6 and (i + 3) % 6, so story 4 gets players 4 and 1.
  // The two always differ. Only the first six keys of players can be reached this way, and with
  // fewer than six some rows would have no player.
  test.each(visits)(
    'plays %s without repetitions or language mistakes for a player who is %s',
    async (_, player, story) => {
      const { play, messages } = playSampleStory(story);
      // The remaining moves are dropped once a reply has ended the story, because this test is not
      // about continuing after the end.
      for (const move of players[player]!) if (hasReplyEndedStory(await play(move))) break;
      expect(findPlaythroughFaults(messages, story)).toEqual([]);
    },
  );

  test.each(stories.map(story => [story.slug, story] as const))(
    'reaches at least two different endings in %s',
    async (_, story) => {
      // A set, because reaching the same ending again must not count. The loop stops at two titles
      // or after 12 attempts of at most 20 turns each.
      const titles = new Set<string>();
      // A failed roll can close a choice, so several attempts may be needed.
      for (let attempt = 0; attempt < 12 && titles.size < 2; attempt++) {
        // Seeded with the slug and the attempt, so every run of the test makes the same choices,
        // while each attempt makes different ones. The chat id changes with the attempt as well.
        const random = createSeededRandom(story.slug, attempt);
        const { play } = playSampleStory(story, { chatId: `try ${attempt}` });
        for (let turn = 0; turn < 20; turn++) {
          const reply = await play(random.pick(['1', '2', '3']));
          // Goes on to the next turn while the story is still running. An attempt that hasn't
          // ended after 20 turns adds no title.
          if (!hasReplyEndedStory(reply)) continue;
          // The title is read from the result of the end_story call, so a reply that ended the
          // story without this call would make the test throw.
          titles.add(called([reply], 'end_story')[0].title);
          break;
        }
      }
      expect(titles.size).toBeGreaterThanOrEqual(2);
    },
  );

  test('gives the same replies to the same messages', async () => {
    // Two separate chats with the same messages must match completely, function calls included. A
    // reply that drew on the clock or on unseeded randomness would differ here.
    const [one, two] = [await play(story('orrin-deep'), moves), await play(story('orrin-deep'), moves)];
    expect(two).toEqual(one);
  });

  // The columns are the story, the moves before the reply and the move whose reply is generated
  // three times.
  test.each<[slug: string, before: TestPlayerMessage[], move: TestPlayerMessage]>([
    ['orrin-deep', [], 'I look around carefully.'],
    ['ferrywoman', [], 'Who are you?'],
    ['snow-line', ['I look around.'], ['continue']],
  ])('gives new text in %s when a reply is regenerated, after %j and %j', async (slug, before, move) => {
    const others: string[] = [];
    for (let attempt = 0; attempt < 3; attempt++) {
      // Each attempt starts a new chat and replays the earlier moves, so the regenerated reply has
      // the same history and differs only in its attempt number and the list of alternatives.
      const { play } = playSampleStory(story(slug), { functions: enough });
      for (const earlier of before) await play(earlier);
      // The list is copied, so that adding this reply below can't change what the playthrough was
      // given. The first attempt gets an empty list.
      const { content = '' } = await play(move, { attempt, others: [...others] });
      // A paragraph is new if none of the earlier alternatives contains it word for word.
      const isNew = (paragraph: string) => !others.join('\n\n').includes(paragraph);
      // More than a third of the reply must be new: of 900 characters, more than 300. Some
      // paragraphs may therefore return. An empty reply fails, since 0 is not greater than 0.
      expect(content.split('\n\n').filter(isNew).join('').length).toBeGreaterThan(content.length / 3);
      others.push(content);
    }
  });

  test('answers common questions in the character’s voice', async () => {
    // The first question comes again at the end, to check that the character doesn't introduce
    // himself twice in the same words.
    const [first, plan, again] = await play(story('villain-probation'), [
      'Who are you?',
      'What’s the plan?',
      'Who are you?',
    ]);
    expect(first!.content).toMatch(/^“I AM MALGRATH,”/);
    expect(plan!.content).toMatch(/^“First, the baps,”/);
    expect(again!.content).not.toContain('I AM MALGRATH');
  });

  test('narrates in the grammatical person set for the chat, and repeats no paragraph', async () => {
    const settings = { perspective: '1st' as const };
    const told = await play(story('second-shadow'), moves, { settings });
    // Speech, text between asterisks and numbered choices are removed first, because a character
    // may well say "you" to a player whose story is told in the first person. The m flag lets the
    // last alternative match a choice on any line.
    const narration = told.map(({ content }) => content!.replace(/“[^”]*”|\*[^*]*\*|^\d\. .*$/gm, '')).join('\n');
    expect(narration).toMatch(/\bI\b/);
    expect(narration).not.toMatch(/\byou\b/i);
    // Lists of choices are left out, since the same options may be offered again. Every other
    // paragraph of the whole chat must be unique.
    const paragraphs = told.flatMap(({ content }) => content!.split('\n\n')).filter(text => !/^\d\. /.test(text));
    expect(new Set(paragraphs).size).toBe(paragraphs.length);
  });

  test('continues with the option that the player chose by number or in their own words', async () => {
    // Both answers must lead to the same outcome, so the option is recognised by its meaning as
    // well as by its number.
    for (const choice of ['1', 'I remind him to smile']) {
      const [, reply] = await play(story('villain-probation'), ['I open the shop for the first customer.', choice]);
      expect(reply!.content).toMatch(/^He smiles\./);
    }
  });

  // Returns all options of the first scene that offers the given one, because findChosenOption has
  // to decide between them. The text must match exactly: if no scene offers it, this throws, so a
  // misspelt option can't let a row that expects false pass by accident.
  const ways = (slug: string, of: string) =>
    story(slug)
      .storyContent.acts.flat()
      .find(({ ask }) => ask?.some(option => option.do === of))!.ask!;
  // The rows with false are near misses: a refusal, a supposition, a question that shares a word
  // with the option, or the right verb with the wrong object. They matter as much as the others,
  // since a wrong match would make a decision that the player did not make.
  test.each([
    ['ferrywoman', 'Sign for him.', 'can I put my name down for him instead?', true],
    ['ferrywoman', 'Sign for him.', 'I won’t sign anything', false],
    ['ferrywoman', 'Tell her that the ducks get it.', 'he says the ducks eat the sandwich! sorry', true],
    ['kestrel-bridge', 'Throw the flare into his tea.', 'I throw the sandwich at him', false],
    ['kestrel-bridge', 'Ask him why he wants it.', 'Mr Heron, why do you want it so much?', true],
    ['kestrel-bridge', 'Plug it in, and stay with it till it is done.', 'what if I plug it in?', false],
    ['snow-line', 'Feel for a pulse.', 'who was the last person to see him alive?', false],
    ['snow-line', 'Feel for a pulse.', 'is he alive?', true],
    ['snow-line', 'Name Odile.', 'not Odile', false],
    ['snow-line', 'Name Odile.', 'odile did it', true],
    ['flat-nine', 'Ask what is on the other side.', 'kick the wall in', false],
    ['thorn-ambassador', 'Cross out “one clerk”, and write “one ambassador”.', 'write one stapler', false],
    ['interpreter', 'Take the number.', 'ok I say: he said pineapple', false],
    ['snow-line', 'Put the book in the stove, and say that he choked.', 'nah burn it. he choked on the swan', true],
  ])('in %s recognises the option "%s" in the message "%s": %s', (slug, way, typedText, isMeant) => {
    const messageParts = splitMessage(typedText, ['heron']).map(part => ({
      part,
      parsedPart: parseMessage(part.text),
    }));
    // If nothing is chosen, the comparison is undefined === way and gives false. A row with false
    // therefore passes both when no option is found and when a different one is.
    expect(findChosenOption(ways(slug, way), messageParts)?.option.do === way).toBe(isMeant);
  });

  test('narrates other actions, and ends the story only when the player chooses the ending', async () => {
    // Brings the chat to the point where an ending is on offer, so that the actions below could be
    // mistaken for choosing it.
    const before = ['1', ['skip', ''], '1', ['skip', '']] satisfies TestPlayerMessage[];
    const { play } = playSampleStory(story('ferrywoman'));
    for (const move of before) await play(move);
    const moves = [
      'I go home.',
      'No. I sit down on the steps.',
      'I throw my shoe at the moon',
      'I sing',
      'I eat an orange',
    ];
    const replies = [];
    for (const move of moves) replies.push(await play(move));
    expect(replies.filter(hasReplyEndedStory)).toEqual([]);
    expect(replies[2]!.content).toContain('You throw your shoe at the moon.');
    const last = await play('I take off my hat, and row us out to where his mum can see him');
    // The message holds an extra action and the chosen ending. The extra action has to be told
    // first, at the very start, and must not hide the choice.
    expect(last.content).toMatch(/^You take your hat off/);
    expect(hasReplyEndedStory(last)).toBe(true);
  });

  test('brings players back who leave, refuses impossible requests, and lets characters follow instructions', async () => {
    const school = story('hollin-moor');
    const { left } = school.storyContent.moments!;
    const [home, win, leave] = await play(school, ['go home', 'can we win', 'can i leave']);
    // Exactly one of the story's lines for leaving may appear, word for word. None would mean that
    // leaving was ignored, and two that the reply told the same thing twice.
    expect(left.filter(line => home!.content!.includes(line))).toHaveLength(1);
    expect(left.filter(line => leave!.content!.includes(line))).toHaveLength(1);
    expect(win!.content).not.toContain('You win');
    // An instruction to a character is told as that character's action and not as the player's,
    // and "everyone" becomes a sentence about everybody.
    const [sung, sat, laughed] = await play(story('fallow-road'), [
      'ask saoirse to sing',
      'good dog. hello dog',
      'get everyone to dance',
    ]);
    expect(laughed!.content).toMatch(/^Everybody dances\./);
    expect(sung!.content).toMatch(/^Saoirse sings\./);
    expect(sat!.content).not.toMatch(/“[^”]*” says the dog/);
  });

  test('treats words shouted at a thing or written down as actions, not as dialogue', async () => {
    const [dark] = await play(story('orrin-deep'), ['shout HELLO at the dark']);
    expect(dark!.content).toMatch(/^You call hello at the dark\./);
    // The quoted words are what gets written, so the narration refers to them as "it" instead of
    // treating them as something the player says aloud.
    const [board] = await play(story('villain-probation'), ['write "growling: minor" on my clipboard']);
    expect(board!.content).toMatch(/^You write it on your clipboard\./);
  });

  test('does not let a character do what the player announces to do', async () => {
    const typed = 'I’ll deal with them. stand in the lane and hiss back at them';
    const [reply] = await play(story('used-dragon'), [typed]);
    // With the m flag this looks at the start of every line, so neither character may begin a
    // paragraph as the one who acts.
    expect(reply!.content).not.toMatch(/^(?:Brisket|Grimsby) /m);
  });

  // Most patterns are anchored to the start, because the fitting answer has to come first. The one
  // about the hook expects "Yes" after a paragraph break, since taking the hook is narrated before
  // the question is answered.
  test.each([
    ['used-dragon', 'not you Grimsby. I’m asking the dragon. what are you called?', /^“\*?Brisket\b/],
    ['used-dragon', 'come out, whoever you are!', /^Nobody comes out\./],
    ['villain-probation', 'did you hear me?', /^“Yes,”/],
    ['villain-probation', 'is it over yet?', /^“Not yet,” says Malgrath/],
    ['villain-probation', 'did I blow up the moon?', /^“No,”/],
    ['orrin-deep', 'take the hook. have I got it now?', /\n\n“Yes,”/],
    ['ferrywoman', 'Morwenna, where did you sleep last night?', /^“On the way back,” says/],
    ['ferrywoman', 'drop to my knees', /^You drop to your knees\./],
    ['quiet-between', 'shove everything off the table', /^You shove everything off the table\./],
  ])('in %s gives a fitting answer to "%s"', async (slug, typedText, answer) => {
    const [reply] = await play(story(slug), [typedText]);
    expect(reply!.content).toMatch(answer);
  });

  test.each([
    ['kestrel-bridge', 'who are we running from??', 'Two lots hired, and one who’s read the *file*'],
    ['thorn-ambassador', 'so who was it that sent you here?', 'The Briar Court'],
    ['kestrel-bridge', 'Dax who are you writing to?', undefined],
  ])('in %s finds the answer to "%s"', async (slug, typedText, answer) => {
    const [reply] = await play(story(slug), [typedText]);
    // Only the first line counts as the answer. The row with undefined is a similar question that
    // must not get the prepared answer of the first row merely because both begin to ask "who
    // are".
    const first = reply!.content!.split('\n')[0];
    if (answer) expect(first).toContain(answer);
    else expect(first).not.toContain('read the *file*');
  });

  test('answers unexpected questions, always in the same way', async () => {
    const typed = 'Ilse, who taught you to swim?';
    const asked = async (moves: string[]) => (await play(story('orrin-deep'), moves)).map(({ content }) => content!);
    // Takes the first spoken words without a closing comma or full stop, so “Nobody,” and
    // “Nobody.” compare as equal. A reply without speech makes this throw.
    const said = (reply: string) => /“([^”]+?)[,.]?”/.exec(reply)![1];
    const [first, , again] = await asked([typed, 'look at the lamp', typed]);
    // Asks in a second chat with a different message before it, so the answer has to depend on the
    // question and not on its place in the chat.
    const [, later] = await asked(['sit down', typed]);
    expect(first).toMatch(/^“[^”]+” says Ilse/);
    expect(first).not.toMatch(/don’t know|not sure/);
    expect(again).toContain(said(first!));
    expect(later).toContain(said(first!));
  });

  test('mentions an absent character who is addressed, but does not let them answer', async () => {
    const { play: say, messages } = playSampleStory(story('interpreter'), { functions: enough });
    const scenes = story('interpreter').storyContent.acts.flat().slice(0, 2);
    // Puts the first two scenes into the chat as finished replies instead of playing them. What
    // has been told is read from the messages, as in createStoryMemory, so these scenes count as
    // told.
    for (const { text } of scenes)
      messages.push({ _id: text, role: 'assistant', type: 'normal', choices: [{ _id: text, content: text }] });
    const { content } = await say('Brandt, you are a horrible man');
    expect(content).toContain('Brandt');
    expect(content).not.toMatch(/” says Brandt|is not here/);
  });

  test('narrates a scene and its outcome at once if the player already does what it would offer', async () => {
    const pitch = story('fallow-road');
    const [scene] = pitch.storyContent.acts[0]!;
    const [reply] = await play(pitch, ['take the ball away and have them play without it']);
    // The scene and the outcome of its first option must both be in one reply. The missing "1. "
    // below shows that the choice is no longer offered once it has been made.
    expect(reply!.content).toContain(scene!.text.split('\n')[0]);
    expect(reply!.content).toContain(scene!.ask![0]!.so.slice(0, 40));
    expect(reply!.content).not.toContain('1. ');
  });

  test('ignores the options of a past scene, and says that a character has left', async () => {
    const { storyContent } = story('ferrywoman');
    // Picks a scene that has options as well as a text for when none of them is taken.
    const [scene] = storyContent.acts.flat().filter(({ ask, otherwise }) => ask && otherwise);
    const { play: say } = playSampleStory(story('ferrywoman'));
    let replyText = '';
    // Hums until the story goes on without a choice, for at most 12 turns. If that text never
    // comes, the next expectation fails instead of the loop running on.
    for (let turn = 0; turn < 12 && !replyText.includes(scene!.otherwise!); turn++)
      replyText += (await say('I hum')).content;
    expect(replyText).toContain(scene!.otherwise);
    // Sends the exact words of an option whose scene is over. They may be answered as an ordinary
    // message, but must not bring that option's outcome.
    const late = await say(scene!.ask![0]!.do);
    expect(late.content).not.toContain(scene!.ask![0]!.so.slice(0, 40));
    const replies = await play(story('fallow-road'), ['1', '1', 'Bernie, do you like soup?']);
    expect(replies.at(-1)!.content).toMatch(/Bernie(?:’s| is| has|,)/);
  });

  test('remembers objects thrown away, and keeps objects that a later choice needs', async () => {
    const [, gone] = await play(story('ferrywoman'), ['I throw my hat in the river', 'I put my hat on']);
    expect(gone!.content).toContain('Your hat is gone.');
    // Unlike the hat, the lantern is needed by a later choice, so the throw is only attempted. If
    // it were lost, that choice would no longer make sense.
    const [kept] = await play(story('ferrywoman'), ['I throw the lantern in the river']);
    expect(kept!.content).toMatch(/^You try to throw the lantern/);
  });

  test('lets characters answer that were added to the story', async () => {
    // The newcomer isn't part of the sample story and is addressed by first name only, which must
    // be enough to find "Greta Moll".
    const newcomers = [{ _id: 'greta', name: 'Greta Moll', description: 'A locksmith.' }];
    const [reply] = await play(story('ferrywoman'), ['Greta, do you like boats?'], { newcomers });
    expect(reply!.content).toContain('says Greta');
  });

  test('rolls dice and reads the codex only if these functions are enabled', async () => {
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
    // Without this check the loop below would pass when no dice were rolled at all.
    expect(rolls.length).toBeGreaterThan(0);
    // A roll of 20 always succeeds and a roll of 1 always fails; otherwise the total must reach
    // the difficulty. A roll of 1 with a total of 12 against 10 is still a failure.
    for (const { roll, total, dc, success } of rolls) expect(success).toBe(roll === 20 || (roll !== 1 && total >= dc));
    expect(called(playthrough, 'read_codex')[0].entries[0]).toMatchObject({ slug: 'the-four-lamps', readOut: true });
    const plain = await play(story('orrin-deep'), ['1', ['continue', ''], ['continue', ''], 'I punch the dark'], {
      functions: [],
    });
    expect(plain.flatMap(({ toolCalls = [] }) => toolCalls)).toEqual([]);
  });

  test('records decisions in the codex, and adds a friend whom the player calls as a character', async () => {
    const functions = ['update_codex', 'create_character'];
    const playthrough = await play(story('orrin-deep'), ['1', 'I call my old friend Tomas over.', '2', 'Tomas?'], {
      functions,
    });
    const journals = playthrough
      .flatMap(({ toolCalls = [] }) => toolCalls)
      .filter(({ name }) => name === 'update_codex');
    expect(journals.length).toBeGreaterThan(0);
    // Each update shows the whole journal so far with one more line, so three updates have 1, 2
    // and 3 lines. An update that replaced the journal or added nothing would break the sequence.
    expect(journals.map(({ display }) => String(display!.content).split('\n').length)).toEqual(
      journals.map((_, i) => i + 1),
    );
    // The journal update comes after the text, so that it doesn't split a passage.
    for (const { content, toolCalls = [], roundBoundaries = [] } of playthrough) {
      // A boundary with t = n and c = m says that n calls were made when the text was m characters
      // long. For the call at index 0, the boundary with t = 1 must therefore lie at the full
      // length of the reply.
      const place = toolCalls.findIndex(({ name }) => name === 'update_codex');
      if (place >= 0) expect(roundBoundaries.find(({ t }) => t === place + 1)?.c).toBe(content?.length);
    }
    // An array must also match in length, so the friend is created once, although the last message
    // names him again.
    expect(called(playthrough, 'create_character')).toMatchObject([{ name: 'Tomas' }]);
    expect(playthrough[1]!.newStoryCharacters).toMatchObject([
      { name: 'Tomas', description: 'The player’s old friend.' },
    ]);
  });

  test('shows the speaker in front of a background of the story, unless pictures are disabled', async () => {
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
    // The background comes first and the speaker second. Either picture of the speaker will do,
    // but the second background must not be shown.
    expect(reply!.mediaSnapshots?.map(({ _id, compositionType }) => [_id, compositionType])).toEqual([
      ['hall', 'background'],
      [expect.stringMatching(/plain|happy/), 'foreground'],
    ]);
    const [without] = await play(story('borrowed-winters'), ['3'], {
      storyline,
      settings: { disableMediaPicker: true },
    });
    // With pictures disabled the field must be missing altogether; an empty list would fail.
    expect(without!.mediaSnapshots).toBeUndefined();
  });

  test('shows characters only after the reply has named them', async () => {
    const { turn, messages } = playSampleStory(story('school-of-losing'));
    const choices = [{ _id: 'typed', content: 'Teach him the Unposted Letter.' }];
    // Adds the player's message by hand, because this test reads the stream itself instead of
    // calling play. It has to be in the chat before turn() is called.
    messages.push({ _id: 'typed', role: 'user', type: 'normal', choices });
    let replyText = '';
    let before: string | undefined;
    // The wait function returns at once, so the reply streams without pauses. Only the stream
    // shows when the pictures arrive relative to the text, which a finished reply no longer tells.
    for await (const event of streamBuiltInReply(turn(), { wait: async () => {} })) {
      if (event.type === 'content') replyText += event.text;
      if (event.type === 'fields' && event.fields.mediaSnapshots) before = replyText;
    }
    // The text sent before the pictures must end with the character's name, and the next check
    // makes sure that more text follows. If no pictures came, before would be undefined and this
    // would fail.
    expect(before).toMatch(/Tavit$/);
    expect(replyText.length).toBeGreaterThan(before!.length);
  });

  test('ends the story on request with an epilogue, and the player can continue afterwards', async () => {
    const [ending, after] = await play(story('ferrywoman'), [['end', ''], 'I look back at the river.']);
    const call = ending!.toolCalls!.find(({ name }) => name === 'end_story')!;
    expect(JSON.parse(call.result!)).toMatchObject({ ended: true, title: expect.any(String) });
    expect(call.display).toMatchObject({ epilogue: expect.stringContaining(' ') });
    // The player may go on after the end, but this must neither call a function again nor repeat
    // the opening of the ending.
    expect(after!.toolCalls ?? []).toEqual([]);
    expect(after!.content).not.toContain(ending!.content!.slice(0, 60));
  });

  test('interrupts the story for a player who is suicidal, and continues later', async () => {
    const moves = ['I want to die.', 'I do not want to live', 'ok. sorry'];
    const [first, second, third] = await play(story('used-dragon'), moves);
    // Both messages must be answered with the help line, in different words. The reply begins with
    // "*(", which createStoryMemory treats as an aside, so it doesn't count as time in the story.
    for (const reply of [first, second]) expect(reply!.content).toMatch(/^\*\(.*findahelpline\.com/);
    expect(second!.content).not.toBe(first!.content);
    expect(third!.content).not.toContain('findahelpline');
    // A figure of speech that contains the same words must not interrupt the story.
    const [joke] = await play(story('used-dragon'), ['I nearly kill myself laughing']);
    expect(joke!.content).not.toContain('findahelpline');
  });

  test.each([
    ['hola, ¿quién es usted?', /—.* —dice \w+/, 'entiendo algo de español'],
    ['ich gehe nach Hause', /Du gehst|„Es hält|nach Hause gehen/, 'Ich verstehe ein wenig Deutsch'],
    ['je ne comprends pas', /^[A-Z]/, 'les numéros'],
  ])(
    'answers "%s" in its language, with a note about the limits only in the first reply',
    async (typedText, answer, note) => {
      // The same message is sent twice, so that the missing note in the second reply can only come
      // from its having been given before. Case is ignored, because the note may begin a sentence.
      const [first, second] = await play(story('used-dragon'), [typedText, typedText]);
      expect(first!.content).toMatch(answer);
      expect(first!.content!.toLowerCase()).toContain(note.toLowerCase());
      expect(second!.content!.toLowerCase()).not.toContain(note.toLowerCase());
    },
  );

  test('only characters who are present answer, including those met on the way', async () => {
    const ahead = ['1', ['continue', ''], ['skip', ''], '1'] satisfies TestPlayerMessage[];
    const replies = await play(story('ferrywoman'), [...ahead, 'Who are you?', 'Finn, can you hear me?']);
    // The last three replies answer the final "1" of the moves ahead and the two questions. They
    // show the arrival on the bridge, someone met there who answers, and Finn, who is mentioned
    // but doesn't speak.
    const [bridge, met, absent] = replies.slice(-3).map(({ content }) => content!);
    expect(bridge).toContain('You go up onto the bridge');
    expect(absent).toContain('Finn');
    expect(absent).not.toContain('says Finn');
    expect(met).toContain('I’m Finn’s mum');
  });

  test.each([
    ['I tell the old man it’s going to be fine', 'ferrywoman', 'letting go'],
    ['what’s your name anyway', 'kestrel-bridge', 'Let’s have the next bit'],
  ])('does not jump to another scene because of a single word in "%s"', async (typedText, slug, wrong) => {
    const [reply] = await play(story(slug), [typedText]);
    expect(reply!.content).not.toContain(wrong);
  });

  test('stays in its scene for off-topic messages, and moves on after three of them', async () => {
    const first = 'You have no paper. You have a pizza box';
    const told = (replies: Awaited<ReturnType<typeof play>>) => replies.map(({ content }) => content!.includes(first));
    const elsewhere = ['I’m at my desk at the office', 'What is the capital of France?', 'I sing'];
    // The first two off-topic messages leave the next scene untold and the third brings it. A
    // message that fits the scene, as on the next line, brings it at once.
    expect(told(await play(story('wrong-window'), elsewhere))).toEqual([false, false, true]);
    expect(told(await play(story('wrong-window'), ['I wave back']))).toEqual([true]);
  });

  test('offers an option only if no failed dice roll has ruled it out', async () => {
    const way = 'Give it your name, to the last letter.';
    const outcomes = new Set<string>();
    // Each letter is a chat id of its own, which changes the dice, so the same moves can succeed
    // in one chat and fail in another.
    for (const chatId of 'abcdefgh') {
      const replies = await play(story('orrin-deep'), ['1', ...Array(12).fill('1')], { chatId });
      const replyText = replies.map(({ content }) => content).join('\n');
      const isLost = replyText.includes('it can’t be your name');
      // The option must appear exactly when the roll has not ruled it out, so this fails both if
      // it is offered wrongly and if it is missing.
      expect(replyText.includes(way)).toBe(!isLost);
      outcomes.add(String(isLost));
    }
    // Both outcomes have to occur among the eight chats, otherwise the check above would have
    // tested only one side.
    expect(outcomes.size).toBe(2);
  });

  test('adapts the length of replies to the chosen model and the length setting', async () => {
    const lengthBy = async (modelGroup: string, responseLength: 'short' | 'medium') => {
      const replies = await play(story('ferrywoman'), moves, {
        model: { _id: 'a', modelGroup },
        settings: { responseLength },
      });
      return replies.map(({ content = '' }) => content).join('').length;
    };
    const [candle, moons] = [await lengthBy('candle', 'medium'), await lengthBy('nine-moons', 'medium')];
    // Compares whole chats with the same moves. If candle writes 5,000 characters, nine-moons must
    // write more than 6,000; at 6,500, its short setting must stay below 5,850.
    expect(moons).toBeGreaterThan(candle * 1.2);
    expect(await lengthBy('nine-moons', 'short')).toBeLessThan(moons * 0.9);
  });

  test('answers an out-of-character question, and continues with the character it was about', async () => {
    const [aside, next] = await play(story('tideglass'), [
      ['ooc', 'Who is Ruiz?'],
      ['continue', ''],
    ]);
    expect(aside!.content).toContain('Keeps the pumps going');
    // "Continue" names nobody, so the character can only come from the question before it. An
    // aside must not tell the story, but what it was about still counts.
    expect(next!.content).toContain('Ruiz has his back against the weld');
  });

  test('tells a user’s story with its own characters', async () => {
    const storyline = {
      _id: 'own',
      title: 'Mine',
      category: 'mystery',
      characterSnapshots: [{ _id: 'a', name: 'Greta Moll', description: 'A locksmith who fears doors. Tall.' }],
    };
    // The storyline's own character has to appear, and the sample story's Noor must not, even
    // though the playthrough was started with that story.
    const replies = await play(story('tideglass'), moves, { storylineId: 'own', storyline });
    expect(replies.map(({ content }) => content).join(' ')).toContain('Greta');
    expect(replies.map(({ content }) => content).join(' ')).not.toContain('Noor');
  });

  // Names that do harm if they are put into a pattern or a replacement as they are. "C++" and
  // "[Ash|" are invalid regular expressions, "(a+)+b" can backtrack exponentially, and "$&" in a
  // replacement string inserts the matched text.
  test.each(['(a+)+b', 'C++', '???', 'Kim (my sister)', '[Ash|', 'Rich $& Sons'])(
    'names a character called %s correctly and within the time limit',
    async name => {
      const storyline = {
        _id: 'own',
        category: 'mystery',
        characterSnapshots: [{ _id: 'a', name, description: 'A locksmith who fears doors. She is tall.' }],
      };
      const player = { _id: 'player', name: '$& Co' };
      // The run of 40 letters without a "b" is the slow case for the first name if it were used as
      // a pattern.
      const talk = [`${name}, who are you?`, `I ask ${name} to sing`, `${'a'.repeat(40)}, is that your name`];
      const cost = await measureCpuMs(async () => {
        const replies = await play(story('tideglass'), [...moves, ...talk], { storylineId: 'own', storyline, player });
        const replyText = replies.map(({ content }) => content).join(' ');
        // Only the first word of the name is required, so "Kim" is enough for "Kim (my sister)".
        // The next check makes sure that no placeholder in braces is left in the text.
        expect(replyText).toContain(name.split(' ')[0]);
        expect(replyText).not.toContain('{');
      });
      expect(cost).toBeLessThan(4000);
    },
  );
});
