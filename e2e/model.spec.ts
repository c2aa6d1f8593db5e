/*
 * Runs the game against a scripted language model that is reached over a URL like a remote one,
 * and checks that tool calls take effect in the story. The model and a server connected to it are
 * started once per worker and shared by its tests. A player's message goes to the script, which
 * answers with text or tool calls; after a call it is asked again with the tool's result and
 * closes the turn with a sentence.
 */
import {
  type ChatCompletionRequest,
  startTestLanguageModel,
  type TestModel,
  type TestModelResponse,
} from '../models/remote/testModel';
import { openChat } from './chats';
import { test as base, expect, serve } from './fixtures';

function simulateGameMaster({ messages }: ChatCompletionRequest): TestModelResponse {
  const last = messages.at(-1)!;
  if (last.role === 'tool') {
    // Results without rolls come from the other tools and lead to the general sentence below.
    const { rolls } = JSON.parse(last.content);
    if (rolls)
      return { say: rolls[0].success ? 'The chain holds you.' : 'The chain gives, and you fall a little way.' };
    return { say: 'It is done, and the lamps have seen it.' };
  }
  // Keeps what follows the last closing notes tag; without such a tag, the split returns the whole
  // content.
  const said = last.content.split('</notes>').pop()!;
  if (/climb/.test(said)) return { call: [['roll_dice', { die: 'd20', dc: 10, reason: 'Climb down the chain' }]] };
  if (/rope/.test(said)) {
    const change = { characterName: 'Mira', reason: 'Found on the landing', itemsAdded: [{ name: 'Tarred rope' }] };
    return {
      call: [
        ['update_character_stats', { changes: [{ ...change, stats: { Nerve: '-2' } }] }],
        ['read_codex', { slugs: ['the-rule'] }],
      ],
    };
  }
  if (/Tomas/.test(said))
    return { call: [['create_character', { name: 'Tomas Reed', description: 'An old friend with a lantern.' }]] };
  if (/last lamp/.test(said))
    return {
      call: [['end_story', { title: 'Lights out', endingType: 'bittersweet', epilogue: 'Nobody counted them.' }]],
    };
  // This reply is cut off early, which is what makes the page offer "Go on from here" in the test.
  if (/wait/.test(said)) return { say: 'The dark listens, and it has all night to do so.', breakAfter: 3 };
  return { say: 'And then, far below, somebody coughs.' };
}

const test = base.extend<object, { model: TestModel }>({
  model: [
    // biome-ignore lint/correctness/noEmptyPattern: the test runner reads the names from this pattern
    async ({}, use) => {
      const model = await startTestLanguageModel(simulateGameMaster);
      await use(model);
      await model.close();
    },
    { scope: 'worker' },
  ],
  server: [({ model }, use) => serve(use, { storyteller: { url: model.url } }), { scope: 'worker' }],
});

test('a remote language model can use the game’s tools, and a reply that was cut off can be continued', async ({
  page,
  server,
}) => {
  const { say, saved, set } = await openChat(page, server, { story: 'orrin-deep' });
  // The script calls tools without looking at what is offered, so the ones it uses are enabled
  // here.
  await set({ enabledTools: ['dice-roll', 'stats-manager', 'codex', 'character-manager', 'story-ending'] });
  const told = async (text: string | RegExp) => expect(page.getByText(text).last()).toBeVisible();

  await say('I wait.');
  await told('The storyteller was cut off here.');
  await page.getByRole('button', { name: 'Go on from here' }).click();
  await told('somebody coughs');

  await say('I climb down the chain.');
  // The roll may succeed or fail, and the script has a sentence for either.
  await told(/The chain (holds|gives)/);
  await told(/vs DC 10/);
  await say('I take the rope.');
  await told('Tarred rope');
  await told('The rule');
  await say('I call Tomas over.');
  await told('joined the story');
  await say('I put out the last lamp.');
  await told('THE END');
  await expect
    .poll(async () => (await saved()).at(-1)!.choices[0])
    .toMatchObject({
      toolCalls: [{ name: 'end_story' }],
      finishReason: 'stop',
    });
});
