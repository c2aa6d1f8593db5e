import type { Named } from '../../../language/grammar/told';
import type { Craft } from '../../takes/voyages/voyage';

/** Which boat somebody means, by what they call it. */

const CRAFTS: readonly (readonly [RegExp, Craft])[] = [
  [/\b(?:paper|toy|gravy|model) (?:boat|ship)\b|^(?:air|space|star)ship$|^(?:lego|bottle) /, 'none'],
  [/\b(?:hot[- ]?)?air ?balloons?$|\bballoon (?:basket|gondola)\b/, 'basket'],
  [/\bgondolas?\b/, 'gondola'],
  [/\b(?:canoes?|kayaks?)\b/, 'canoe'],
  [/\brafts?\b/, 'raft'],
  [/\b(?:longships?|longboats?|viking (?:ship|boat)|drakkar)\b/, 'longship'],
  [/\bbarges?\b/, 'barge'],
  [/\b(?:sail(?:ing)?[- ]?boats?|yachts?|catamarans?|dinghy with a sail)\b/, 'sailboat'],
  [/\b(?:fishing (?:boat|ship|vessel|cutter)|trawlers?|cutters?|tugs?|tugboats?)\b/, 'trawler'],
  [/\b(?:ferr(?:y|ies)|ferryboats?|cruise ships?|ocean liners?|liners?|steamers?|steamships?|cruise|titanic)\b/, 'ferry'],
  [/\b(?:pirate ships?|galleons?|sailing ships?|frigates?|tall ships?|ships?)\b/, 'galleon'],
  [/\b(?:boats?|rowboats?|dinghy|dinghies|lifeboats?|punts?|skiffs?)\b/, 'rowboat'],
  [/\b(?:piers?|jett(?:y|ies)|docks?|quays?|wharf|landing stage)\b/, 'pier'],
];

export const craftOf = ({ name, noun, qualities, kind }: Named): Craft | undefined => {
  if (!/^(?:thing|place|person)$/.test(kind)) return undefined;
  const found = (words: string) => CRAFTS.find(([word]) => word.test(words))?.[1];
  const craft = found([...qualities, name].join(' ').toLowerCase()) ?? found(noun);
  return craft === 'none' ? undefined : craft;
};
