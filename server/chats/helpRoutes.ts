/*
 * Offers three paid writing aids for a chat: response options, a recap, and help with the user's
 * own text. Each route resolves the branch and passes a writing function to `writeAndCharge`,
 * which estimates the price, calls the storyteller inside a paid operation and books the cost of
 * the tokens used. The storyteller's input is built within that function, so nothing is prepared
 * before the paid operation begins.
 */
import { type Call, defineApiArea } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { instructionText, oneOf, text } from '../../kit/shape';
import { estimateTokens } from '../../models/storyteller/usage';
import { runPaidOperation } from '../users/paidWork';
import { createTextUsageRecord, estimateTextCost } from './paying';
import { countMessages, getChatStateKey, requireUnchangedChat } from './records';
import { createStorytellerInput } from './storytellerInput';
import type { Branch } from './types';

/**
 * Assumed size of the input, used for the estimate and also for the final cost when the
 * storyteller reports no token counts.
 */
const CONTEXT_TOKENS = 1500;
/**
 * Upper limit for a recap: of 200 messages the last 60 are summarised, of 10 messages all.
 */
const RECAP_MESSAGES = 60;

export const chatSuggestionAndRecapRoutes = defineApiArea(({ get, post }) => {
  get('chats/:chatId/response-options', { once: 'meanwhile', about: getChatStateKey }, async ({ params, ...call }) => {
    const { branch } = requireUnchangedChat(call, params.chatId);
    const { result, totalCost } = await writeAndCharge(call, branch, 'chat-response-options', 900, async () =>
      call.teller.suggest(await createStorytellerInput(call.store, branch)),
    );
    return { responseOptions: result, llmUsage: { totalCost } };
  });

  post('chats/:chatId/recap', { once: 'meanwhile', about: getChatStateKey }, async ({ params, ...call }) => {
    const { branch } = requireUnchangedChat(call, params.chatId);
    // An empty story is refused here, before the paid operation starts.
    if (!countMessages(call.store, branch)) throw badRequest('This story has no messages yet.');
    const { result, totalCost, balanceTypes } = await writeAndCharge(call, branch, 'chat-recap', 1200, async () => {
      const turn = await createStorytellerInput(call.store, branch);
      return call.teller.summarise(turn, { of: 'recap', messages: turn.messages.slice(-RECAP_MESSAGES) });
    });
    return { recap: result.summary, cost: totalCost, llmUsage: { totalCost }, balanceTypes };
  });

  post(
    'chats/:chatId/assist',
    {
      once: 'meanwhile',
      about: getChatStateKey,
      body: { mode: oneOf('write', 'refine'), text, instruction: instructionText },
    },
    async ({ params, body, ...call }) => {
      const { branch } = requireUnchangedChat(call, params.chatId);
      const write = async () => call.teller.assist(await createStorytellerInput(call.store, branch), body);
      // The answer is about as long as the user's text, so its length is added to the estimate.
      const { result, totalCost } = await writeAndCharge(
        call,
        branch,
        'message-assist',
        800,
        write,
        estimateTokens(body.text),
      );
      return { text: result, cost: totalCost };
    },
  );
});

interface Written<T> {
  result: T;
  tokens?: { input: number; output: number };
}

async function writeAndCharge<T>(
  call: Pick<Call, 'store' | 'user' | 'pace'>,
  branch: Branch,
  purpose: string,
  wait: number,
  write: () => Promise<Written<T>>,
  output = 0,
) {
  const model = call.store.llms.get(branch.play._llmId);
  const cost = estimateTextCost(call.store, branch, purpose);
  // The higher of two estimates is used. For a text of about 400 tokens the second one prices 1500
  // tokens in and 400 out; if that gives 0.003 and the branch estimate is 0.002, the amount is
  // 0.003.
  const amount = Math.max(cost.amount, createTextUsageRecord(model, { input: CONTEXT_TOKENS, output }).totalCost);
  return runPaidOperation(call, { ...cost, amount }, async ({ book }) => {
    await call.pace.wait(wait);
    const { result, tokens } = await write();
    // The result can be a list or a string depending on the route, so its length is measured on
    // its JSON form.
    const counted = tokens ?? { input: CONTEXT_TOKENS, output: estimateTokens(JSON.stringify(result)) };
    const { totalCost } = createTextUsageRecord(model, counted);
    // The booked sum is the cost of the counted tokens, not the estimate. The answer is built in a
    // callback because `balanceTypes` is known only while booking.
    return book(balanceTypes => ({ result, totalCost, balanceTypes }), totalCost);
  });
}
