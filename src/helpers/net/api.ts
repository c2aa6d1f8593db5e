import envConfig from '@/config/env';
import { auth } from '@/config/firebase';
import { keepsDeviceSession } from '../device/device';
import { systemAlert } from '../device/systemAlert';
import { createDeviceSession } from '../identity/deviceSession';
import { emitMfaRequired } from '../identity/mfaSignal';
import { rewriteMediaUrls } from '../media/mediaHost';
import { addressOf } from './address';
import type { StreamingClient } from './apiTypes';
import { withBranch } from './chatBranches';
import { createClient } from './client';
import { answerRefusal } from './errorProtocol';
import { openEventSource } from './eventSource';
import { gates } from './gates';
import { getLastAuthorization, prepareRequest, prepareStream } from './requestHeaders';
import { createStreamer } from './stream';
import { isSuccess, send } from './transport';

export * from './apiTypes';
export { requestAgeVerification, setAgeVerificationHandler, setHumanCheckHandler } from './gates';

const { baseUrl, globalUrl, streamUrl } = envConfig;
const apiBase = `${baseUrl}/api`;
const globalBase = `${globalUrl || baseUrl}/api`;

/** Skips the error handling, because that also ends the session and would repeat this request endlessly. */
async function endSessionOnServer(sessionId: string) {
  const { headers } = await prepareRequest();
  const url = addressOf(apiBase, `auth/session/${encodeURIComponent(sessionId)}`);
  const reply = await send({ method: 'DELETE', url, headers });
  if (!isSuccess(reply)) throw new Error(`status ${reply.status}`);
}

export const deviceSession = createDeviceSession(endSessionOnServer);

/** Signs the user out and ends the device session. */
export async function endSignIn() {
  if (keepsDeviceSession) await deviceSession.clearSession();
  await auth.signOut().catch(error => console.error('Signing out failed:', error));
}

const tools = {
  prepare: prepareRequest,
  received: rewriteMediaUrls,
  refused: answerRefusal({
    gates,
    send,
    currentUser: () => auth.currentUser,
    endSignIn,
    requireSecondFactor: emitMfaRequired,
    showMessage: systemAlert,
  }),
};

export const globalApi = createClient(globalBase, tools);

export const api: StreamingClient = {
  ...createClient(apiBase, tools),
  stream: createStreamer({
    open: openEventSource,
    prepare: prepareStream,
    addressOf: (path, useBaseUrl) => addressOf(`${useBaseUrl ? baseUrl : streamUrl}/api`, withBranch(path)),
    gates,
  }),
};

export default api;

/** Sends a request that may finish after the page has closed; returns false if the browser refused it. */
export function sendKeepAlive(path: string, body: unknown, { method = 'POST', base = globalBase } = {}) {
  const authorization = getLastAuthorization();
  try {
    void fetch(addressOf(base, withBranch(path)), {
      method,
      headers: { 'Content-Type': 'application/json', ...(authorization && { Authorization: authorization }) },
      body: JSON.stringify(body),
      keepalive: true,
    }).catch(() => {});
    return true;
  } catch {
    return false;
  }
}

export const putKeepAlive = (path: string, body: unknown) =>
  sendKeepAlive(path, body, { method: 'PUT', base: apiBase });
