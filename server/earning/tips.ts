/*
 * Serves the list of gifts to everyone and lets signed-in users send some to a creator. The shape
 * check, the account check and the choice of target come first; the payment itself is left to the
 * wallet code.
 */
import type { Amount } from '@/types/amount';
import { defineApiArea } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { cleanPublicText } from '../../kit/plainText';
import { count, fields, flag, list, oneOf, optional, shortText, textUpTo } from '../../kit/shape';
import { gifts } from '../../world/gifts';
import { requireAccount } from '../users/requireAccount';
import { sendGiftsToCreator } from '../wallet/giftSending';

/**
 * Both IDs are optional here, because which one is needed depends on contextType.
 */
const sent = {
  tips: list(fields({ _tipId: shortText, quantity: count }), 50),
  contextType: oneOf('storyline', 'character'),
  anonymous: flag,
  message: optional(textUpTo(500)),
  _storylineId: optional(shortText),
  _characterId: optional(shortText),
};

export const tips = defineApiArea(({ get, post }) => {
  get('tips', { access: 'anyone' }, () => gifts);

  post('tips/batch', { body: sent }, ({ body, ...call }) => {
    requireAccount(call.user);
    const { contextType, _storylineId, _characterId, message, ...giving } = body;
    const about = contextType === 'storyline' ? { _storylineId } : { _characterId };
    // Only the ID that fits contextType counts: 'character' with just a _storylineId ends here,
    // before anything is charged.
    if (!Object.values(about)[0]) throw badRequest('Choose a storyline or a character for the gift.');
    sendGiftsToCreator(call, { ...giving, about, message: (message && cleanPublicText(message)) || undefined });
    // Read after sending, so the answer has the balances that are left.
    const { freeBalance: free, paidBalance: paid, earningsBalance: earnings } = call.store.users.need(call.user._id);
    return { newBalance: { free, paid, earnings } satisfies Record<string, Amount | undefined> };
  });
});
