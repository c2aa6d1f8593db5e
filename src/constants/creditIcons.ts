/*
 * Maps the two credit currencies to their icons, keyed by `free` and `paid`.
 */
import paid from '@assets/vesk/arcane-credit.png';
import free from '@assets/vesk/mana-credit.png';

export const CREDIT_CURRENCY_ICONS = { free, paid } as const;
