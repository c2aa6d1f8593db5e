/*
 * Actions for developers that put the stored session and the Firebase sign-in into chosen states,
 * or show them. The tools come in as parameters, so this code touches neither storage nor the
 * network itself. An action reads the session where it needs one, makes its change and reports
 * through an alert. Failures end in an alert as well, so the returned promises don't reject
 * because a tool failed.
 */
import type { AuthSession } from '@/types/signIn';
import type { UserProfile } from '@/types/user';

interface Button {
  text: string;
}

interface Tools {
  getSession: () => Promise<AuthSession | null>;
  getDeviceId: () => Promise<string>;
  clearSession: () => Promise<void>;
  expireAt: (time: string) => Promise<unknown>;
  verify: (body: { sessionId: string; deviceId: string }) => Promise<{ user?: { username?: string } } | null>;
  identity: { currentUser: { uid: string; email: string | null } | null; signOut: () => Promise<void> };
  alert: (title: string, message?: string, buttons?: Button[]) => unknown;
}

type Profile = Pick<UserProfile, 'username' | 'admin' | 'adminLevel' | 'tester'>;

/**
 * Also the distance by which a session is expired below.
 */
const HOUR_MS = 3_600_000;
/**
 * Device and session ids are shown by their first 16 characters only, followed by dots.
 */
const start = (text: string) => `${text.slice(0, 16)}...`;
const paragraphs = (...texts: string[]) => texts.join('\n\n');
/**
 * Accepts anything that was thrown, null included, and gives undefined when there is no message.
 */
const messageOf = (error: unknown) => (error as { message?: string } | null)?.message;

export function createSessionTestActions({ alert, identity, ...device }: Tools) {
  // Wraps an action so that a rejection is logged and shown instead of reaching the caller. The
  // text in what completes "Failed to …", which is also the alert when the error has no message or
  // an empty one.
  const attempt = (what: string, work: (user: Profile) => Promise<unknown>) => async (user: Profile) => {
    try {
      await work(user);
    } catch (error) {
      console.error(`❌ Failed to ${what}:`, error);
      alert('Error', messageOf(error) || `Failed to ${what}`);
    }
  };
  // Returns null after telling the user, so callers only have to stop; a second alert would repeat
  // the message.
  async function sessionOr(message: string) {
    const session = await device.getSession();
    if (!session) alert('⚠️ No Session', message);
    return session;
  }
  const LOGIN_FIRST = 'Please login first to have a session to test with.';

  return {
    simulateKeystoreBug: attempt('simulate Keystore bug', async () => {
      // The check comes before the sign-out: without a stored session there would be nothing to
      // restore the login from.
      const session = await sessionOr(LOGIN_FIRST);
      if (!session) return;
      // Signs out of Firebase only and leaves the stored session alone. That difference between
      // the two is the state being simulated.
      if (identity.currentUser) await identity.signOut();
      console.log('🐛 Simulated Keystore Bug:');
      console.log('   ✅ Firebase auth cleared');
      console.log('   ✅ Session kept intact in secure storage');
      console.log('   Session ID:', start(session.sessionId));
      alert(
        '🐛 Keystore Bug Simulated',
        paragraphs(
          'Firebase auth has been cleared while keeping your session intact.',
          'Close the app completely and reopen it.',
          'The session restoration system should automatically restore your login from the session.',
        ),
        [{ text: 'OK, will test now' }],
      );
    }),

    viewSessionInfo: attempt('get session info', async ({ username, admin, adminLevel, tester }) => {
      // Calls getSession directly, because a missing session is a valid answer here and is shown
      // as "None".
      const session = await device.getSession();
      const deviceId = await device.getDeviceId();
      const { currentUser } = identity;
      // Level 2 gives " (Level 2)", while 0 or no level adds nothing.
      const level = adminLevel ? ` (Level ${adminLevel})` : '';
      const lines = [
        `Device ID: ${start(deviceId)}`,
        `Session ID: ${start(session?.sessionId ?? 'None')}`,
        `Session Expires: ${session ? new Date(session.expiresAt).toLocaleString() : 'None'}`,
        `Firebase UID: ${currentUser?.uid ?? 'None'}`,
        `Firebase Email: ${currentUser?.email ?? 'None'}`,
        '',
        'User Info:',
        `Username: ${username || 'None'}`,
        `Admin: ${admin ? 'YES' : 'No'}${level}`,
        `Tester: ${tester ? 'YES' : 'No'}`,
      ];
      // The session's jwt is left out on purpose of this text; a test checks that it doesn't
      // appear.
      alert('Auth Debug Info', lines.join('\n'));
    }),

    // Has its own error handling instead of attempt, since a rejected check is a result with its
    // own title, not a general error.
    async testSessionVerify() {
      try {
        const session = await sessionOr('No session found in secure storage.');
        if (!session) return;
        const { sessionId } = session;
        // Sends the stored session id together with this device's id. Any answer that doesn't
        // reject counts as valid, even one without a user.
        const answer = await device.verify({ sessionId, deviceId: await device.getDeviceId() });
        alert('✅ Session Valid', `Session verified!\nUser: ${answer?.user?.username ?? 'Unknown'}`);
      } catch (error) {
        // A rejection may carry its text in message or in error; message is preferred.
        const reason = messageOf(error) ?? (error as { error?: string } | null)?.error;
        alert('❌ Session Verification Failed', `Session verify failed: ${reason}`);
      }
    },

    forceSessionExpiry: attempt('force session expiry', async () => {
      if (!(await sessionOr(LOGIN_FIRST))) return;
      // At 12:00 UTC this gives 11:00 UTC of the same day, so the session already counts as
      // expired when it is next compared with the clock.
      const time = new Date(Date.now() - HOUR_MS).toISOString();
      // Awaited before the alert, so a refused change is reported as an error and not as success.
      await device.expireAt(time);
      console.log('⏰ Session expiry forced to', time);
      alert(
        '⏰ Session Expired',
        paragraphs(
          'Session expiry has been set to 1 hour ago.',
          'Close the app completely and reopen it.',
          'The session should be detected as expired and you should be logged out automatically.',
        ),
      );
    }),

    clearEverything: attempt('clear everything', async () => {
      // The session goes first, while the user is still signed in. If this fails, the sign-out is
      // skipped and the user sees the error instead of "Cleared".
      await device.clearSession();
      if (identity.currentUser) await identity.signOut();
      alert('✅ Cleared', 'Everything cleared. App reset.');
    }),
  };
}
