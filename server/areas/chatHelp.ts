/*
 * Lets the storyteller suggest replies, sum up a chat and help with a message, and charges the
 * player for it. The three routes take the same path: open the chat, check the credit, wait a
 * little, ask the teller, then bill. Since billing comes last, a teller that throws costs nothing.
 */
import { priceOf } from '@/helpers/text/prices';
import { pay, requireCredit } from '../chats/paying';
import { type Branch, messagesOf, openChat } from '../chats/records';
import { turnOf } from '../chats/turn';
import { area, type Call } from '../kit/area';
import { badRequest } from '../kit/errors';
import { oneOf, text } from '../kit/shape';
import { tokensIn } from '../storyteller/usage';

/**
 * Input tokens assumed when the teller reports no usage of its own.
 */
const CONTEXT_TOKENS = 1500;
const RECAP_MESSAGES = 60;

/** What the storyteller does for the player beside telling the story. */
export const chatHelp = area(({ get, post }) => {
  get('chats/:chatId/response-options', async ({ params, ...call }) => {
    const { branch } = openChat(call, params.chatId);
    requireCredit(call.store, branch, modelOf(call, branch));
    await call.pace.wait(900);
    const { result: responseOptions, tokens } = await call.teller.suggest(turnOf(call.store, branch));
    const { totalCost } = bill(call, branch, 'chat-response-options', tokens ?? estimate(responseOptions));
    return { responseOptions, llmUsage: { totalCost } };
  });

  post('chats/:chatId/recap', async ({ params, ...call }) => {
    const { branch } = openChat(call, params.chatId);
    // Takes the newest sixty messages and turns them round, so that the teller reads them from the
    // oldest on.
    const told = messagesOf(call.store, branch, { newest: true, limit: RECAP_MESSAGES }).reverse();
    // An empty chat is refused before credit is checked or the teller is asked.
    if (!told.length) throw badRequest('There is nothing to tell yet.');
    requireCredit(call.store, branch, modelOf(call, branch));
    await call.pace.wait(1200);
    const { result, tokens } = await call.teller.summarise(turnOf(call.store, branch), { of: 'recap', messages: told });
    const { summary } = result;
    const { totalCost, balanceTypes } = bill(call, branch, 'chat-recap', tokens ?? estimate(summary));
    return { recap: summary, cost: totalCost, llmUsage: { totalCost }, balanceTypes };
  });

  post(
    'chats/:chatId/assist',
    { body: { mode: oneOf('write', 'refine'), text, instruction: text } },
    async ({ params, body, ...call }) => {
      const { branch } = openChat(call, params.chatId);
      requireCredit(call.store, branch, modelOf(call, branch));
      await call.pace.wait(800);
      const { result, tokens } = await call.teller.assist(turnOf(call.store, branch), body);
      const { totalCost } = bill(call, branch, 'message-assist', tokens ?? estimate(result));
      return { text: result, cost: totalCost };
    },
  );
});

/**
 * The model belongs to the play, so the credit check and the bill look up the same one.
 */
const modelOf = ({ store }: Pick<Call, 'store'>, { play }: Branch) => store.llms.get(play._llmId);

/**
 * The output is counted on the JSON text, so quotes and brackets count too. An answer of 80 such
 * tokens is billed as 1500 in and 80 out.
 */
const estimate = (written: unknown) => ({ input: CONTEXT_TOKENS, output: tokensIn(JSON.stringify(written)) });

/**
 * Works out the price from the tokens and takes it from the player at once. The purpose is handed
 * to pay with the sum.
 */
function bill(
  call: Pick<Call, 'store'>,
  branch: Branch,
  purpose: string,
  { input, output }: { input: number; output: number },
) {
  const model = modelOf(call, branch);
  const totalCost = priceOf(model, { kind: 'text', input, output });
  return { totalCost, balanceTypes: pay(call.store, branch, model, totalCost, purpose) };
}
