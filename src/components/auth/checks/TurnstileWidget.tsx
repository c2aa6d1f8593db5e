import type { Ref } from 'react';

export interface TurnstileHandle {
  reset: () => void;
}

export interface TurnstileProps {
  ref?: Ref<TurnstileHandle>;
  /** null: there is no good token now. */
  onToken: (token: string | null) => void;
  onError?: (code: string) => void;
}

/** Whether forms of this build have to show that a person is there. */
export const needsTurnstile = false;

/** Phones are not asked: the check is one of the browser. */
export const TurnstileWidget = (_props: TurnstileProps) => null;
