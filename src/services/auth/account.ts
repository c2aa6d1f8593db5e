import { auth, signInWithToken } from '@/config/firebase';
import { logLoginWithUTM, logSignUpWithUTM } from '@/helpers/device/campaign/utm';
import { keepsDeviceSession } from '@/helpers/device/device';
import { openProvider } from '@/helpers/identity/openProvider';
import { getDeviceId, saveSession } from '@/helpers/identity/secureStorage';
import { api } from '@/helpers/net/api';
import { createWaysIn } from './waysIn';

export const account = createWaysIn({
  api,
  identity: {
    currentUser: () => auth.currentUser,
    signInWithToken,
    openProvider,
  },
  device: { keepsSession: keepsDeviceSession, getId: getDeviceId, saveSession },
  report: { login: logLoginWithUTM, signUp: logSignUpWithUTM },
});
