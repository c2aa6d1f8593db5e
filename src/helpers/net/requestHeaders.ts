import { getSignedInUser } from '@/config/firebase';
import { i18n } from '@/config/i18n';
import { applicationHeaders, deviceHeaders, versionHeader } from '../device/device';
import { getDeviceId } from '../identity/deviceId';
import { asApiError } from './apiTypes';
import { createConnectionError } from './transport';

let deviceId: string | undefined;

async function knownDeviceId() {
  deviceId ??= await getDeviceId();
  return deviceId;
}

/** Identity token of the last request. It stays after sign-out, for requests that are sent while the page closes. */
let lastAuthorization = '';
export const getLastAuthorization = () => lastAuthorization;

const commonHeaders = async (token: string | undefined) => ({
  ...(token && { Authorization: token }),
  'X-Device-Id': await knownDeviceId(),
  ...deviceHeaders,
  'X-LANGUAGE-CODE': i18n.language || 'en',
});

/** Rejects with a connection error if the identity SDK could not be loaded. */
const getRequestUser = () =>
  getSignedInUser().catch(error => {
    throw createConnectionError(error);
  });

/** Rejects with a connection error if the token has expired and can't be renewed because the network fails. */
async function tokenOf(user: Awaited<ReturnType<typeof getSignedInUser>>) {
  try {
    return await user?.getIdToken();
  } catch (error) {
    throw asApiError(error).code === 'auth/network-request-failed' ? createConnectionError(error) : error;
  }
}

export async function createRequestHeaders() {
  const user = await getRequestUser();
  const token = await tokenOf(user);
  if (token) lastAuthorization = token;
  return { user, headers: { ...(await commonHeaders(token)), ...applicationHeaders } };
}

export async function createStreamHeaders() {
  return { ...(await commonHeaders(await tokenOf(await getRequestUser()))), ...versionHeader };
}
