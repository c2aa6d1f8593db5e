/*
 * Answers auth/profile with the user whom the call already carries.
 */
import { area } from '../kit/area';

export const auth = area(({ get }) => {
  get('auth/profile', ({ user }) => user);
});
