/*
 * Binds updateProfileOnServer to the shared API client, so callers pass only the changes.
 */
import { api } from '@/helpers/net/api';
import { type ProfileChanges, updateProfileOnServer } from './profile';

export const changeProfile = (change: ProfileChanges) => updateProfileOnServer(api, change);
