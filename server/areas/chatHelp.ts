import { refineText, suggestReplies, writeTurn } from '../chats/help';
import { pay, requireCredit } from '../chats/paying';
import { type Branch, openChat } from '../chats/records';
import { area, type Call } from '../kit/area';
import { badRequest } from '../kit/errors';
import { oneOf, text } from '../kit/shape';
import { summarise } from '../storyteller';
import { costOf, tokensIn } from '../storyteller/usage';

const CONTEXT_TOKENS = 1500;
const RECAP_MESSAGES = 60;

/** What the storyteller does for the player beside telling the story. */
export const chatHelp = area(({ get, post }) => {
  get('chats/:chatId/response-options', async ({ params, ...call }) => {
    const { branch } = openChat(call, params.chatId);
    requireCredit(call.store, branch, modelOf(call, branch));
    await call.pace.wait(900);
    const responseOptions = suggestReplies(branch);
    const { totalCost } = bill(call, branch, JSON.stringify(responseOptions), 'chat-response-options');
    return { responseOptions, llmUsage: { totalCost } };
  });

  post('chats/:chatId/recap', async ({ params, ...call }) => {
    const { branch } = openChat(call, params.chatId);
    const told = branch.messages.slice(-RECAP_MESSAGES);
    if (!told.length) throw badRequest('There is nothing to tell yet.');
    requireCredit(call.store, branch, modelOf(call, branch));
    await call.pace.wait(1200);
    const { summary } = summarise(told, { most: 8 });
    const { totalCost, balanceTypes } = bill(call, branch, summary, 'chat-recap');
    return { recap: summary, cost: totalCost, llmUsage: { totalCost }, balanceTypes };
  });

  post(
    'chats/:chatId/assist',
    { body: { mode: oneOf('write', 'refine'), text, instruction: text } },
    async ({ params, body, ...call }) => {
      const { branch } = openChat(call, params.chatId);
      requireCredit(call.store, branch, modelOf(call, branch));
      await call.pace.wait(800);
      const written = body.mode === 'refine' ? refineText(body.text) : writeTurn(branch, body.text, body.instruction);
      return { text: written, cost: bill(call, branch, written, 'message-assist').totalCost };
    },
  );
});

const modelOf = ({ store }: Pick<Call, 'store'>, { play }: Branch) => store.llms.get(play._llmId);

function bill(call: Pick<Call, 'store'>, branch: Branch, written: string, purpose: string) {
  const model = modelOf(call, branch);
  const totalCost = costOf(model, CONTEXT_TOKENS, tokensIn(written));
  return { totalCost, balanceTypes: pay(call.store, branch, model, totalCost, purpose) };
}
