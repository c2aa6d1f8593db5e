import paid from '@assets/vesk/arcane-credit.png';
import free from '@assets/vesk/mana-credit.png';

/** The coins of the two credits. */
export const CREDIT_CURRENCY_ICONS = { free, paid } as const;
