// Every table and number in one place, for looking around. The bundler keeps a whole module or nothing, so code that
// the first page needs imports from the topic (`@/constants/layout`), not from here.
export * from './account';
export * from './chatText';
export * from './comments';
export * from './content';
export * from './explore';
export * from './galleries';
export * from './languages';
export * from './layers';
export * from './layout';
export * from './ledger';
export * from './lists';
export * from './measures';
export * from './media';
export * from './money';
export * from './options';
export * from './platform';
export * from './referral';
export * from './routes';
export * from './search';
export * from './statistics';
export * from './time';
export * from './voices';
export * from './window';
