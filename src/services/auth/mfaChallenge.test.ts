/*
 * Runs a table of accounts and devices through availableMfaMethods and compares the names of the
 * flags that come back true. The expected lists follow the property order of the returned object,
 * so reordering it there fails these cases.
 */
import { availableMfaMethods } from './mfaChallenge';

/**
 * Leaves out offersRecovery, so its default of true applies to every row.
 */
const offered = (methods: string[] | undefined, passkeysWork: boolean, wantsRecovery = false) =>
  Object.entries(availableMfaMethods({ methods }, { passkeysWork, wantsRecovery }))
    .filter(([, isOffered]) => isOffered)
    .map(([way]) => way);

describe('available second-factor methods', () => {
  it.each([
    [['totp'], true, false, ['code']],
    [['totp', 'passkey'], true, false, ['passkey', 'code']],
    [['totp', 'passkey'], false, false, ['code']],
    [['passkey'], true, false, ['passkey', 'mayAskForRecovery']],
    [['passkey'], true, true, ['passkey', 'recovery', 'code']],
    [['passkey'], false, false, ['passkeyElsewhere', 'recovery', 'code']],
    [undefined, true, false, []],
  ])(
    'returns the methods for %j with passkey support: %s, recovery requested: %s',
    (methods, passkeysWork, wantsRecovery, ways) => {
      expect(offered(methods, passkeysWork, wantsRecovery)).toEqual(ways);
    },
  );
});
