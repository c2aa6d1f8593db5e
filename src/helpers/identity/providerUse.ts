/** Purpose of a provider's sign-in dialog. */
export type ProviderPurpose = 'signIn' | 'link' | 'reauthenticate';
