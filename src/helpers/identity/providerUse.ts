/** Why a provider is asked who somebody is. */
export type ProviderUse = 'signIn' | 'link' | 'reauthenticate';
