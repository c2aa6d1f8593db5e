import { signInWithCustomToken } from 'firebase/auth';
import { auth } from '@/config/firebase';
import { api } from '@/helpers/api';
import { keepsDeviceSession } from '@/helpers/device';
import { openProvider } from '@/helpers/openProvider';
import { getDeviceId, saveSession } from '@/helpers/secureStorage';
import { logLoginWithUTM, logSignUpWithUTM } from '@/helpers/utm';
import { createAccountRoads } from './accountRoads';

export const account = createAccountRoads({
  api,
  identity: {
    currentUser: () => auth.currentUser,
    signInWithToken: token => signInWithCustomToken(auth, token),
    openProvider,
  },
  device: { keepsSession: keepsDeviceSession, getId: getDeviceId, saveSession },
  report: { login: logLoginWithUTM, signUp: logSignUpWithUTM },
});
