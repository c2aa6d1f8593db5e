import { api } from '@/helpers/net/api';
import { changeProfileOn, type ProfileChanges } from './profile';

export const changeProfile = (change: ProfileChanges) => changeProfileOn(api, change);
