import { table } from '../../../kit/table';
import type { Event, Named, Told } from '../../../models/language/grammar/told';
import { eventOf } from './nominal';

/** "Gives him a kiss", "takes a deep breath", "waves goodbye": the noun tells what is done, and is nothing that anybody could see. */

/** What is done by whoever gives, takes, has or makes that. */
const DEEDS = table<Readonly<Record<string, readonly string[]>>>({
  kiss: ['kiss'],
  smooch: ['kiss'],
  hug: ['hug'],
  cuddle: ['hug'],
  embrace: ['hug'],
  smile: ['smile'],
  grin: ['smile'],
  wink: ['wink'],
  nod: ['nod'],
  wave: ['wave'],
  salute: ['salute'],
  bow: ['bow'],
  curtsy: ['bow'],
  curtsey: ['bow'],
  shrug: ['shrug'],
  breath: ['breathe'],
  sigh: ['sigh'],
  yawn: ['yawn'],
  laugh: ['laugh'],
  giggle: ['laugh'],
  chuckle: ['laugh'],
  scream: ['scream'],
  shout: ['shout'],
  cry: ['cry'],
  speech: ['speak'],
  look: ['look'],
  glance: ['look'],
  peek: ['look'],
  nap: ['sleep'],
  snooze: ['sleep'],
  seat: ['sit down'],
  break: ['sit down'],
  rest: ['sit down'],
  photo: ['photograph'],
  photograph: ['photograph'],
  picture: ['photograph'],
  selfie: ['photograph'],
  dinner: ['eat'],
  lunch: ['eat'],
  breakfast: ['eat'],
  supper: ['eat'],
  fright: ['startle'],
  scare: ['startle'],
  idea: ['realize'],
  wish: ['pray'],
  nightmare: ['sleep', 'startle'],
  walk: ['walk'],
  step: ['walk'],
  steps: ['walk'],
  stroll: ['walk'],
  jump: ['jump'],
  leap: ['jump'],
  swim: ['swim'],
  dance: ['dance'],
});
/** These are only meant by "takes": whoever makes or has one does something else. */
const TAKEN = /^(?:seat|break|rest|photo|photograph|picture|selfie|bow)$/;
const LIGHT = /^(?:give|take|have|make|do|let|draw|get|hold|share|exchange)$/;

/** Nobody holds a "hello" in their hand. */
const GREETINGS =
  /^(?:hello|hi|hey|goodbye|good-bye|bye|bye-bye|farewell|welcome|goodnight|night|morning|evening|thanks|thank|yes|no|sorry|please|cheers|congratulations|greetings?|adieu|ciao|secrets?)$/;
const GREETING = /^(?:wave|nod|say|tell|whisper|shout|call|smile|bid|wish|kiss|mouth|murmur|mutter|yell|cry|sing|bow)$/;

/** "Goodnight" may be taken for somebody's name. */
const isGreeting = ({ noun, called = '' }: Named) => GREETINGS.test(noun) || GREETINGS.test(called.toLowerCase());

/** Whoever takes a bow and an arrow shoots. */
const ARCHERY =
  /\barrows?\b|\bquiver\b|\barch(?:er|ery)\b|\b(?:the|his|her|their|wooden|golden|long) bow\b|\bbow from\b/i;

export function withSayings(told: Told): Told {
  const unseen = new Set<number>();
  const isArmed = told.named.some(one => ARCHERY.test(one.told)) || told.events.some(one => ARCHERY.test(one.told));
  const deedsOf = ({ noun, kind }: Named, verb: string) =>
    kind === 'person' || kind === 'animal' || (noun === 'bow' && isArmed) || (TAKEN.test(noun) && verb !== 'take')
      ? undefined
      : DEEDS[noun];

  const events = told.events.flatMap((event): Event[] => {
    if (GREETING.test(event.verb)) {
      const greetings = event.what.filter(id => isGreeting(told.named[id]!));
      for (const id of greetings) unseen.add(id);
      if (greetings.length)
        return [
          {
            ...event,
            verb: /^(?:bid|wish|mouth)$/.test(event.verb) ? 'say' : event.verb,
            what: event.what.filter(id => !greetings.includes(id)),
          },
        ];
    }
    // Whoever takes a picture off the wall has it then.
    const isMoved = event.where.some(({ how }) => /^(?:from|off|out of)$/.test(how));
    const isSaying = (id: number) => !isMoved && deedsOf(told.named[id]!, event.verb) !== undefined;
    const done = LIGHT.test(event.verb) ? event.what.find(isSaying) : undefined;
    if (done === undefined) return [event];
    unseen.add(done);
    const saying = told.named[done]!;
    const others = event.what.filter(id => id !== done);
    const isAlive = (id: number) => /^(?:person|animal)$/.test(told.named[id]!.kind);
    // "A flower and a kiss": both.
    const given = others.filter(id => !isAlive(id));
    const of = saying.bonds.flatMap(({ how, id }) => (how === 'of' ? id : []));
    // Her first steps are her own.
    const whose = saying.of === undefined || event.by.includes(saying.of) ? [] : [saying.of];
    const what = [...others.filter(isAlive), ...event.to, ...of, ...whose];
    return [
      ...(given.length ? [{ ...event, what: event.what.filter(id => id !== done) }] : []),
      ...deedsOf(saying, event.verb)!.map(does => {
        const [verb = '', particle] = does.split(' ');
        return { ...event, verb, particle, what, to: [] };
      }),
    ];
  });
  // "He has a nightmare": that happens as well.
  const had = told.sights.flatMap(({ ids, told: words }): Event[] => {
    const [who, what] = ids.map(id => told.named[id]!);
    const verbs =
      ids.length === 2 && /\b(?:has|have|had|having)\b/.test(words) ? what && deedsOf(what, 'have') : undefined;
    if (!who || !what || !verbs || !/^(?:person|animal)$/.test(who.kind)) return [];
    unseen.add(what.id);
    return verbs.map(verb => eventOf(verb, [who.id], [], { told: words, bonds: [] }));
  });
  // "Kisses him goodbye"
  for (const id of told.sights.flatMap(({ ids }) => ids))
    if (told.named[id]!.kind === 'thing' && isGreeting(told.named[id]!)) unseen.add(id);
  if (!unseen.size) return told;
  return {
    named: told.named.map(one => ({
      ...one,
      ...(unseen.has(one.id) && { kind: 'idea' as const, noun: 'saying', name: 'saying' }),
      bonds: one.bonds.filter(({ id }) => !unseen.has(id)),
    })),
    events: [...had, ...events],
    sights: told.sights.filter(({ ids }) => !ids.some(id => unseen.has(id))),
  };
}
