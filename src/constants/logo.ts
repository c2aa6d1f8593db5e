import logo from '@assets/vesk/Authentication-Logo.png';
import emblem from '@assets/vesk/splash.png';
import { IS_VESK } from '@/config/platform';

/** Above the dialogs about the account. The logo spells this edition's name; another one shows the emblem alone. */
export const AUTHENTICATION_LOGO = IS_VESK ? logo : emblem;
