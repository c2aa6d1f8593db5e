/** Purpose of a provider's sign-in dialog. */
export type ProviderDialogPurpose = 'signIn' | 'link' | 'reauthenticate';
