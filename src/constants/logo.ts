import logo from '@assets/vesk/Authentication-Logo.png';
import emblem from '@assets/vesk/splash.png';
import { IS_VESK } from '@/config/platform';

/** Logo in account dialogs. The full logo contains this edition's name, so other editions show only the emblem. */
export const AUTHENTICATION_LOGO = IS_VESK ? logo : emblem;
