/*
 * Checks how the settings of a story and of its player shape the requests to the model and the
 * finished reply. One test model serves all tests: they queue its answers with next, let tell run
 * a whole turn, then look at the recorded requests or at the reply built from the events. The
 * order of queued answers matters, since one turn can make several requests.
 */
import type { CompositionType, MediaEntry } from '@/types/media';
import type { MessageChoice } from '@/types/message';
import { startTestLanguageModel, type TestModel } from '../../remote/testModel';
import { applyReplyEvent, type Turn } from '../turn';
import { createRemoteStoryteller } from '.';

let model: TestModel;
beforeAll(async () => {
  model = await startTestLanguageModel();
});
// Tests address requests by position, so asked[0] has to be the first one of the current test.
beforeEach(() => {
  model.asked.length = 0;
});
afterAll(() => model.close());

const picture = (_id: string, compositionType: CompositionType, description: string): MediaEntry => ({
  _id,
  url: `media://${_id}`,
  compositionType,
  description,
});

/**
 * The storyline is taken out of the change so that it is merged with the default one; left in, it
 * would replace title and plot. All other fields replace their defaults whole.
 */
async function tell({ storyline, ...change }: Partial<Turn>) {
  const turn: Turn = {
    chatId: 'chat',
    storylineId: 'story',
    storyline: { _id: 'story', title: 'The Well', plot: 'Somebody has fallen in.', ...storyline },
    settings: {},
    player: { _id: 'p', name: 'Robin' },
    messages: [{ _id: 'm', role: 'user', choices: [{ _id: 'x', content: 'I call for help.' }] }],
    mode: 'normal',
    attempt: 0,
    functions: [],
    ...change,
  };
  let choice: MessageChoice = { _id: 'r' };
  const teller = createRemoteStoryteller({ url: model.url }, () => {});
  // Waiting ends at once, so no pause slows the tests. Each event yields the next state of the
  // choice, which has to be carried on.
  for await (const event of teller.reply(turn, { wait: async () => {} })) choice = applyReplyEvent(choice, event);
  return choice;
}

it('tells the model which functions there are, and what each stat is for', async () => {
  await tell({
    functions: ['roll_dice', 'update_character_stats'],
    storyline: {
      _id: 'story',
      functionsReminder: 'Use {{functions}} first.',
      statSchema: [
        { name: 'Air', type: 'number', max: 9, description: 'Minutes left.', instruction: 'Less each turn.' },
      ],
    },
  });
  // The stat descriptions are expected in the first message, the author's reminder in the last.
  const [system, last] = [model.asked[0]!.messages[0]!.content, model.asked[0]!.messages.at(-1)!.content];
  expect(last).toContain('Use roll_dice, update_character_stats first.');
  expect(system).toContain('- Air (up to 9): Minutes left. Less each turn.');
});

// Columns are the case name, the storyline, the player's settings and whether a portrait is
// expected. The second row shows that a model chosen by the player outweighs the author's switch.
test.each([
  ['portraits turned off by the author', { characterManagerImageOff: true }, {}, false],
  [
    'the author turned portraits off, but the player chose an image model',
    { characterManagerImageOff: true },
    { _autoCreateCharacterModelId: 'ink' },
    true,
  ],
  ['portraits turned off by the player', {}, { characterManagerImageOff: true }, false],
])(
  'creates a character with or without a portrait, depending on the settings: %s',
  async (_, storyline, settings, isDrawn) => {
    // The first answer calls the function, the second is the text that follows its result.
    model.next(
      { call: [['create_character', { name: 'Ada', description: 'Holds the rope.' }]] },
      { say: 'Ada waves.' },
    );
    const reply = await tell({ functions: ['create_character'], settings, storyline: { _id: 'story', ...storyline } });
    // The result is JSON text. It and the new character must agree on whether there is a picture.
    expect(Boolean(JSON.parse(reply.toolCalls![0]!.result!).image)).toBe(isDrawn);
    expect(Boolean(reply.newStoryCharacters![0]!.cover)).toBe(isDrawn);
  },
);

describe('the choice of pictures and music for a reply', () => {
  const track = (_id: string) => ({ _id, songTitle: _id, media: { _id, url: `media://${_id}` } });
  const change: Partial<Turn> = {
    tracks: [track('calm'), track('storm')],
    storyline: {
      _id: 'story',
      media: [picture('well', 'background', 'The well'), picture('rescue', 'illustration', 'A rope comes down')],
      mediaPickerPrompt: 'Only at night: {{backgroundOptions}}',
      musicTrackNotes: [{ _musicId: 'storm', note: 'When it thunders' }],
    },
  };

  it('follows the author’s rules and offers the model only the available options', async () => {
    // The first answer is the story, the second picks by label: B1 is the first background, I1 the
    // first illustration. M1 is "storm" although it is the second track, because "calm" has no
    // note and is not offered.
    model.next({ say: 'It thunders.' }, { say: 'B1 I1 M1' });
    const reply = await tell(change);
    const asked = model.asked[1]!.messages.at(-1)!.content;
    expect(asked).toContain('Only at night: B1. The well');
    expect(asked).toContain('I1. A rope comes down');
    expect(asked).toContain('M1. storm: When it thunders');
    expect(asked).not.toContain('calm');
    // The list must have exactly these two entries in this order, but each may hold further
    // fields.
    expect(reply.mediaSnapshots).toMatchObject([{ _id: 'well' }, { _id: 'rescue', compositionType: 'illustration' }]);
    expect(reply.musicSnapshot).toMatchObject({ action: 'play', _musicId: 'storm' });
  });

  it('ignores an empty answer of the model, and makes no request if it is disabled', async () => {
    model.next({ say: 'It thunders.' }, { say: '' });
    // The music is still "storm" although the model picked nothing.
    expect(await tell(change)).toMatchObject({ content: 'It thunders.', musicSnapshot: { _musicId: 'storm' } });
    // This test runs two turns, so the requests of the first are cleared by hand before counting.
    model.asked.length = 0;
    const silent = await tell({ ...change, settings: { disableMediaPicker: true, disableStoryMusic: true } });
    // One check covers both fields: a media list, even an empty one, would fail it, and without
    // one the music is tested.
    expect(silent.mediaSnapshots ?? silent.musicSnapshot).toBeUndefined();
    // The single request is the one for the reply itself.
    expect(model.asked).toHaveLength(1);
  });
});
