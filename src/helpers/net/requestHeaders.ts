import { getSignedInUser } from '@/config/firebase';
import { i18n } from '@/config/i18n';
import { applicationHeaders, deviceHeaders, versionHeader } from '../device/device';
import { getDeviceId } from '../identity/deviceId';
import { asApiError } from './apiTypes';
import { connectionError } from './transport';

let deviceId: string | undefined;

/** Looked up once a run. */
async function knownDeviceId() {
  deviceId ??= await getDeviceId();
  return deviceId;
}

/** The identity token that a request carried last. It outlives the sign-in, for posts on the way out. */
let lastAuthorization = '';
export const getLastAuthorization = () => lastAuthorization;

const commonHeaders = async (token: string | undefined) => ({
  ...(token && { Authorization: token }),
  'X-Device-Id': await knownDeviceId(),
  ...deviceHeaders,
  'X-LANGUAGE-CODE': i18n.language || 'en',
});

/** Whoever calls. Without a connection the code that knows them may not have come. */
const caller = () =>
  getSignedInUser().catch(error => {
    throw connectionError(error);
  });

/** Without a connection no old token can be renewed: the request could not have been sent either. */
async function tokenOf(user: Awaited<ReturnType<typeof getSignedInUser>>) {
  try {
    return await user?.getIdToken();
  } catch (error) {
    throw asApiError(error).code === 'auth/network-request-failed' ? connectionError(error) : error;
  }
}

/** The headers of a request, and the user whose token is among them. */
export async function prepareRequest() {
  const user = await caller();
  const token = await tokenOf(user);
  if (token) lastAuthorization = token;
  return { user, headers: { ...(await commonHeaders(token)), ...applicationHeaders } };
}

/** The headers of a stream. */
export async function prepareStream() {
  return { ...(await commonHeaders(await tokenOf(await caller()))), ...versionHeader };
}
