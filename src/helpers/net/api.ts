/*
 * Builds the application's HTTP clients and connects them to sign-in, device sessions, user checks
 * and chat branches. `api` and `globalApi` share `tools`, which prepare the headers, process
 * received data and handle refused requests, and differ in their base address; `api` can also
 * stream. A refusal may lead to `signOutAndEndSession`, whose own request to the server bypasses
 * these clients. Keep-alive requests bypass them too and use plain `fetch`.
 */
import envConfig from '@/config/env';
import { auth } from '@/config/firebase';
import { canRestoreDeviceSession } from '../device/device';
import { showSystemAlert } from '../device/systemAlert';
import { createDeviceSession } from '../identity/deviceSession';
import { emitMfaRequired } from '../identity/mfaSignal';
import { rewriteMediaUrls } from '../media/mediaHost';
import { createApiClient } from './apiClient';
import type { StreamingClient } from './apiTypes';
import { buildUrl } from './buildUrl';
import { addBranchToPath } from './chatBranches';
import { createRefusedRequestHandler } from './errorProtocol';
import { openEventSource } from './eventSource';
import { createRequestHeaders, createStreamHeaders, getLastAuthorization } from './requestHeaders';
import { createStreamRequestFunction } from './stream';
import { isSuccessResponse, sendHttpRequest } from './transport';
import { requiredUserCheckHandlers } from './userChecks';

export * from './apiTypes';
export { requestAgeVerification, setAgeVerificationHandler, setHumanCheckHandler } from './userChecks';

const { baseUrl, globalUrl, streamUrl } = envConfig;
const apiBase = `${baseUrl}/api`;
const globalBase = `${globalUrl || baseUrl}/api`;

/** This request skips the usual error handling, which would end the session again and repeat the request endlessly. */
async function endSessionOnServer(sessionId: string) {
  const { headers } = await createRequestHeaders();
  const url = buildUrl(apiBase, `auth/session/${encodeURIComponent(sessionId)}`);
  const reply = await sendHttpRequest({ method: 'DELETE', url, headers });
  // An error status arrives as a normal reply, so it has to be turned into an error here.
  if (!isSuccessResponse(reply)) throw new Error(`status ${reply.status}`);
}

export const deviceSession = createDeviceSession(endSessionOnServer);

export async function signOutAndEndSession() {
  // Comes before the sign-out because the request that ends the session takes its headers from the
  // user who is still signed in.
  if (canRestoreDeviceSession) await deviceSession.clearSession();
  await auth.signOut().catch(error => console.error('Signing out failed:', error));
}

const tools = {
  prepare: createRequestHeaders,
  received: rewriteMediaUrls,
  refused: createRefusedRequestHandler({
    gates: requiredUserCheckHandlers,
    send: sendHttpRequest,
    // A function, so the user is looked up when a request is refused and not once when this module
    // loads.
    currentUser: () => auth.currentUser,
    endSignIn: signOutAndEndSession,
    requireSecondFactor: emitMfaRequired,
    showMessage: showSystemAlert,
  }),
};

export const globalApi = createApiClient(globalBase, tools);

export const api: StreamingClient = {
  ...createApiClient(apiBase, tools),
  stream: createStreamRequestFunction({
    open: openEventSource,
    prepare: createStreamHeaders,
    // Streams use their own host unless the caller asks for the base one. The branch is added here
    // because this path doesn't go through `createApiClient`.
    addressOf: (path, useBaseUrl) => buildUrl(`${useBaseUrl ? baseUrl : streamUrl}/api`, addBranchToPath(path)),
    gates: requiredUserCheckHandlers,
  }),
};

export default api;

/** Sends a request that may finish after the page has closed; returns false if the browser refused it. */
export function sendKeepAlive(path: string, body: unknown, { method = 'POST', base = globalBase } = {}) {
  // Uses the last known token, because fetching one is asynchronous and the page may be gone by
  // then. Before the first sign-in the header is left out.
  const authorization = getLastAuthorization();
  try {
    void fetch(buildUrl(base, addBranchToPath(path)), {
      method,
      headers: { 'Content-Type': 'application/json', ...(authorization && { Authorization: authorization }) },
      body: JSON.stringify(body),
      keepalive: true,
    }).catch(() => {});
    // Tells only that the request was started; a later failure is dropped, since nobody may be
    // left to handle it.
    return true;
  } catch {
    return false;
  }
}

export const sendKeepAlivePutRequest = (path: string, body: unknown) =>
  sendKeepAlive(path, body, { method: 'PUT', base: apiBase });
