/*
 * Checks that server errors and status 429 from the identity service become network errors, while
 * its other responses and those of other hosts are passed on.
 */
import { createFetchWithoutSignOutOnServerError } from './identityFetch';

const lookup = 'https://identitytoolkit.googleapis.com/v1/accounts:lookup?key=k';
/**
 * The local server carries the service's host name in its path, which must be recognized too.
 */
const localLookup = 'http://localhost:8100/identitytoolkit.googleapis.com/v1/accounts:lookup';

test.each([
  [lookup, 503, false],
  [localLookup, 500, false],
  [lookup, 429, false],
  [lookup, 400, true],
  ['https://example.com/api/chats', 503, true],
])(
  'request to %s with status %i returns the response instead of throwing a network error: %s',
  async (address, status, isAnswer) => {
    const answer = createFetchWithoutSignOutOnServerError(async () => ({ status }) as Response)(address);
    if (isAnswer) expect(await answer).toEqual({ status });
    else await expect(answer).rejects.toThrow(TypeError);
  },
);
