import type { Amount } from '@/types/amount';
import { area } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { cleanText } from '../../kit/plainText';
import { count, fields, flag, line, list, oneOf, optional, upTo } from '../../kit/shape';
import { gifts } from '../../world/gifts';
import { requireAccount } from '../users/requireAccount';
import { give } from '../wallet/giving';

const sent = {
  tips: list(fields({ _tipId: line, quantity: count }), 50),
  contextType: oneOf('storyline', 'character'),
  anonymous: flag,
  message: optional(upTo(500)),
  _storylineId: optional(line),
  _characterId: optional(line),
};

export const tips = area(({ get, post }) => {
  get('tips', { access: 'anyone' }, () => gifts);

  post('tips/batch', { body: sent }, ({ body, ...call }) => {
    requireAccount(call.user);
    const { contextType, _storylineId, _characterId, message, ...giving } = body;
    const about = contextType === 'storyline' ? { _storylineId } : { _characterId };
    if (!Object.values(about)[0]) throw badRequest('A gift is for a storyline or a character.');
    give(call, { ...giving, about, message: (message && cleanText(message)) || undefined });
    const { freeBalance: free, paidBalance: paid, earningsBalance: earnings } = call.store.users.need(call.user._id);
    return { newBalance: { free, paid, earnings } satisfies Record<string, Amount | undefined> };
  });
});
