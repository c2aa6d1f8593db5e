import type { Ref } from 'react';

export interface TurnstileHandle {
  reset: () => void;
}

export interface TurnstileProps {
  ref?: Ref<TurnstileHandle>;
  /** null: the token has expired or the check has failed. */
  onToken: (token: string | null) => void;
  onError?: (code: string) => void;
}

export const isBotCheckRequired = false;

/** The bot check exists only in browsers. */
export const TurnstileWidget = (_props: TurnstileProps) => null;
