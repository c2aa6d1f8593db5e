/**
 * Says why a provider dialog is opened, which decides how it is used.
 */
export type ProviderDialogPurpose = 'signIn' | 'link' | 'reauthenticate';
