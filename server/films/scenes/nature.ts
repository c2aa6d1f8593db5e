import { places } from '../../drawing/words';
import { isAlive } from '../doers';
import { SMOKES } from './script';
import { upheaval } from './upheavals';
import type { Doing, Told } from './verbs/told';

/** What the land and the weather do: some of it is seen anyway. */
export function happening({ verb, rest, nature = '', who = [], named, roles }: Told): readonly Doing[] | undefined {
  const slipping = upheaval({ verb, rest, nature, who, named, roles, by: [] });
  if (slipping) return slipping;
  const [shone] = named.flatMap(({ meant }) => meant.roles);
  const hit = named.find(
    ({ lead, meant }) => /^(?:|out|over|away|down|off|open|shut)$/.test(lead) && meant.roles.length && !meant.part,
  )?.meant.roles;
  // "A wave tips the boat over"
  if (
    hit &&
    /^(?:waves?|storm|sea|whirlpool)$/.test(nature) &&
    /^(?:tip|flip|turn|capsize|overturn|knock|topple|roll)$/.test(verb)
  )
    return [{ deed: 'surge', by: [] }, { deed: 'sink', by: hit, pose: 'capsize', isMeanwhile: true } as Doing];
  if (hit && roles[hit[0]!]!.name === 'writing' && /^(?:waves?|sea|tide|water|rain|wind)$/.test(nature))
    return [{ deed: 'surge', pose: 'tide', by: [], to: hit }];
  // "The tide comes in and takes it away"
  if (
    /^(?:tide|floods?|floodwater)$/.test(nature) &&
    hit &&
    /^(?:take|carry|wash|sweep|destroy|reach|cover)$/.test(verb)
  )
    return [{ deed: 'surge', pose: 'rising', by: [], to: hit }];
  const isRising = /^(?:tide|floods?|floodwater)$/.test(nature)
    ? !/ (?:out|away)\b/.test(rest) && /^(?:come|rise|roll|go|creep|return|flow|rush|turn|wash|swell)$/.test(verb)
    : /^(?:water|sea)$/.test(nature) && /^(?:rise|come|creep)$/.test(verb) && !/ (?:from|out|down)\b/.test(rest);
  if (isRising) return [{ deed: 'surge', pose: 'rising', by: [] }];
  // "A wave destroys a sandcastle"
  if (
    hit &&
    /^waves?$/.test(nature) &&
    /^(?:destroy|break|smash|crush|hit|sweep|wash)$/.test(verb) &&
    roles[hit[0]!]!.name !== 'person' &&
    roles[hit[0]!]!.high < 1
  )
    return [{ deed: 'surge', by: [] }, { deed: 'break', by: [], to: hit, isMeanwhile: true } as Doing];
  // A fire that is seen has them.
  if (/^(?:sparks?|embers?)$/.test(nature)) return [];
  const isWet = /^(?:spray|splash|squirt|gush|drench|soak)$/.test(verb);
  if (hit && !isWet && /^(?:wind|storm|breeze|gust|hurricane|tornado|rain|water)$/.test(nature))
    return blown(verb, rest, hit, roles);
  if (
    /^waves?$/.test(nature) &&
    // Others only roll in, as they do behind everybody.
    (who.some(word => /^(?:huge|big|giant|monster|high|massive|tidal|enormous|tall|large)$/.test(word)) ||
      /\b(?:him|her|them|over|into|onto|away)\b/.test(rest)) &&
    /^(?:crash|hit|break|rise|roll|sweep|tower|wash)$/.test(verb) &&
    roles.some(({ name }) => name === 'person')
  )
    return /^wash|^sweep/.test(verb) && shone !== undefined
      ? [{ deed: 'surge', by: [] }, { deed: 'vanish', by: [shone], isMeanwhile: true } as Doing]
      : [{ deed: 'surge', by: [] }];
  if (/^(?:spot|head)?lights?$/.test(nature) && /^go$/.test(verb) && /^ (?:out|off)\b/.test(rest))
    return [{ deed: 'snuff', by: [], to: [] }];
  if (/^(?:spot|head)?lights?$/.test(nature) && /^ on\b/.test(rest)) return [{ deed: 'kindle', by: [], to: [] }];
  if (/^lights?$/.test(nature) && /^(?:flicker|blink|flash)$/.test(verb)) return [{ deed: 'flicker', by: [] }];
  const pane = shone ?? roles.findIndex(({ name }) => /^(?:curtain|window)$/.test(name));
  if (/^(?:lights?|sunlight|moonlight)$/.test(nature)) return pane < 0 ? [] : [{ deed: 'glow', by: [pane] }];
  // Nobody is there but the sea, and what it breaks on.
  const isSurf =
    /^(?:waves?|surf|sea|ocean)$/.test(nature) && /^(?:crash|hit|break|beat|roll|pound|smash|wash|splash)$/.test(verb);
  if (isSurf && shone !== undefined && roles.every(({ name }) => !isAlive(name)))
    return [{ deed: 'surge', pose: 'breakers', by: [], to: roles.flatMap(({ isHidden }, id) => (isHidden ? [] : id)) }];
  if (/^(?:water|waves?|mud|blood)$/.test(nature) && /^(?:spray|splash|squirt|gush|crash|hit|break)$/.test(verb)) {
    const wet = named.find(({ meant }) => meant.roles.length)?.meant.roles ?? [];
    const others = roles.flatMap(({ isHidden }, id) => (isHidden || wet.includes(id) ? [] : id));
    if (!wet.length || roles.every(({ name }) => name !== 'person'))
      return [{ deed: 'spray', by: [], to: [...wet, ...others] }];
    return [{ deed: 'spray', by: [], to: wet }];
  }
  if (nature === 'lightning') return [{ deed: 'struck', by: [] }];
  if (POWDER.test(nature) && /^(?:fall|rain|drop|pour|come|drift|land|spill|trickle|settle|fly)$/.test(verb)) {
    const below = named.flatMap(({ meant }) => meant.roles).find(id => roles[id]!.name === 'person');
    // "Dust flies out": of what was opened.
    const isOut = / out\b/.test(rest) && roles.some(({ name }) => !isAlive(name));
    const anybody =
      below ?? roles.findLastIndex(({ name }) => (isOut ? !isAlive(name) && name !== 'table' : name === 'person'));
    return anybody < 0 ? [] : [{ deed: 'spray', pose: 'powder', by: [], to: [anybody] }];
  }
  // "Leaves fall from a tree"
  const isLeafy =
    /^(?:leaves|leaf|petals?|blossoms?)$/.test(nature) && /^(?:fall|drop|come|blow|fly|drift|float)$/.test(verb);
  if (isLeafy && shone !== undefined && roles[shone]!.high > 1) {
    if (nature !== 'petals') roles[shone]!.told = 'an autumn tree';
    return [{ deed: 'shed', pose: 'petals', by: [], to: [shone], at: [0, 0, 1, 0.5] }];
  }
  if (/^(?:smoke|steam|vapou?r)$/.test(nature)) {
    const smoking = shone ?? roles.findLastIndex(({ name }) => SMOKING.test(name));
    // "She drops a test tube and smoke rises": out of that.
    const source = smoking < 0 ? roles.findLastIndex(({ name, isHidden }) => !isAlive(name) && !isHidden) : smoking;
    const isEverywhere = named.some(({ lead, meant }) => lead === 'in' && meant.land !== undefined);
    return source < 0
      ? // The whole place is hazy with it.
        who.some(word => word in SMOKES)
        ? undefined
        : []
      : [
          {
            deed: 'fume',
            by: [source],
            colour: who.find(word => word in SMOKES),
            ...(isEverywhere && { way: 'air' as const }),
          },
        ];
  }
  if (
    /^shadows?$/.test(nature) &&
    /^(?:fall|pass|walk|run|go|come|sneak|flit|glide|cross|sweep|spread|grow|cover|creep|move|appear|rise|loom)$/.test(
      verb,
    )
  )
    return [{ deed: 'loom', by: [] }];
  if (places.has(nature) && verb === 'burn') return [{ deed: 'burn', by: [], way: 'ground' }];
  // A whole place that falls would have to be seen.
  if (places.has(nature) && /^(?:explode|collapse|crumble|break|fall|sink)$/.test(verb)) return undefined;
  // Its land does nothing else.
  if (nature === 'volcano' && verb === 'erupt') return [];
  // It gets light by that, or dark.
  if (nature === 'sun' && /^(?:rise|set|sink)$/.test(verb)) return [];
  if (/^(?:moon|earth|stars?)$/.test(nature) && /^(?:rise|set|fall)$/.test(verb)) return undefined;
  return /^(?:fire|flames|darkness|shadows?)$/.test(nature) || !USUAL.test(verb) ? undefined : [];
}

/** "The wind blows it over": what is done to it happens to it, though nobody does it. */
function blown(verb: string, rest: string, hit: readonly number[], roles: Told['roles']): readonly Doing[] | undefined {
  const { name, high } = roles[hit[0]!]!;
  if (/ out\b/.test(rest) || /^(?:extinguish|snuff|douse)$/.test(verb)) return [{ deed: 'snuff', by: [], to: hit }];
  if (/ open\b/.test(rest) || verb === 'open') return [{ deed: 'open', by: [], to: hit }];
  if (/ shut\b/.test(rest) || /^(?:close|shut|slam)$/.test(verb)) return [{ deed: 'close', by: [], to: hit }];
  if (/^(?:blow|knock|throw|push|topple|tip|pull)$/.test(verb) && / (?:over|down)\b/.test(rest))
    return high < 0.5 && name !== 'flag'
      ? [{ deed: 'tip', by: [], to: hit }]
      : [{ deed: 'fall', by: hit, way: 'down' }];
  if (/^(?:blow|carry|take|lift|steal|snatch|sweep|pull)$/.test(verb)) return [{ deed: 'soar', by: hit }];
  if (/^(?:break|destroy|shatter|smash|tear|rip)$/.test(verb)) return [{ deed: 'break', by: [], to: hit }];
  return /^(?:shake|rattle|move|rock|turn)$/.test(verb) ? [{ deed: 'shake', by: hit }] : undefined;
}

/** What is so fine that it is only seen while it falls. */
export const POWDER = /^(?:flour|glitter|sugar|powder|confetti|dust|ash|ashes)$/;

/** The weather and the land do so anyway. */
const USUAL =
  /^(?:fall|fly|blow|rage|swirl|be|run|roll|glow|light|follow|circle|rise|howl|whistle|drift|flow|shine|twinkle|sparkle|dance|whip|beat|patter|drip|come|pass|move|float|set|take|gather|cover|surround|hang|stand|stay|begin|start|stop|lie|fill|stream|rush|break|crash|wash|hit|wind|rock|shake|sway|whirl|descend|approach|stretch|reflect|drop|settle|close|storm|rain|snow)$/;

/** Smoke comes from these, if nothing else is said. */
const SMOKING =
  /^(?:cauldron|campfire|train|steamship|house|cottage|cabin|volcano|candle|fireplace|pot|potion|dragon|rocket|spaceship|ufo|airplane|helicopter|truck|bus|car|factory|teapot|cup)$/;
