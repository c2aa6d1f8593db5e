/** Purpose of a provider's sign-in dialog. */
export type ProviderUse = 'signIn' | 'link' | 'reauthenticate';
