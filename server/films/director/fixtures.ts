/*
 * Turns a compact shorthand into the structure of people, things, events and sights that the
 * grammar's types describe, and keeps a set of wishes written that way. Names are the only links
 * in the shorthand: each becomes the position of its key in the cast, and possessions, bonds,
 * events and sights all point to one another by that number. The cast is therefore read first,
 * then the events and sights are resolved against it. A name that isn't in the cast stops
 * everything with an error instead of leaving a loose end.
 */
import type { Bond, Event, Kind, Named, Told } from '../../language/grammar/told';

/** What some wishes tell, written by hand. */

/** "animal 3 a black dragon @on:cliff": its kind, how many, how it is told, and where it is. */
type Who = Readonly<Record<string, string>>;
/** "girl,boy ride/up dragon >king @over:clouds !" and the words of it. */
type Done = readonly [done: string, told: string];

export function tell(who: Who, events: readonly Done[], sights: readonly (readonly [string, string])[] = []): Told {
  // All names are gathered before any entry is read, so an entry may point to one that comes
  // later: the baker's door belongs to a bakery listed after it. The order of the keys is the
  // numbering, so somebody put in the middle shifts the ids of all who follow.
  const names = Object.keys(who);
  // Looks for the key exactly as it is written, underscores included: "train_station" is found,
  // "train station" is not.
  const id = (name: string) => {
    const at = names.indexOf(name);
    // Without this, a misspelt name would become the id -1 and point to nobody.
    if (at < 0) throw new Error(`Nobody is called ${name}`);
    return at;
  };
  // An empty list, a missing one and "-" all give no ids. The dash keeps the first place filled
  // where a deed has no doer, as words there are told apart by position. Names are parted by
  // commas without spaces, since a space already ends the word.
  const ids = (list = '') => (list && list !== '-' ? list.split(',').map(id) : []);
  const bond = (word: string): Bond => {
    const [how = '', name = ''] = word.slice(1).split(':');
    return { how: how.replaceAll('_', ' '), id: id(name) };
  };
  const named = names.map((name, own): Named => {
    // The words are eaten from the front, so their order is fixed: kind, then he or she, then the
    // number, then the telling. Each step below sees only what the one before has left.
    const words = who[name]!.split(' ');
    // The cast checks nothing when it runs: a misspelt kind goes through as it stands.
    const kind = words.shift() as Kind;
    // Taken off only if it is there; otherwise the word stays for the count or the telling.
    const sex = /^(?:he|she)$/.test(words[0]!) ? (words.shift() as 'he' | 'she') : undefined;
    // Only digits or "many" count, and whoever has neither is one. "person 2 two survivors" gives
    // 2, while "two" stays in what is told.
    const count = /^(?:\d+|many)$/.test(words[0]!) ? words.shift()! : '1';
    // Bonds and owners may stand anywhere after the front words, as they are sifted out here and
    // never reach the telling.
    const plain = words.filter(word => !/^[@*]/.test(word));
    // The noun is the last word of the name, so "train_station" is a "station" named "train
    // station". Qualities are what stands between the first and last word of the telling: "an old
    // lady" has "old", and "Kael" has none. Of several owners marked with "*" the first counts,
    // and without one it is undefined.
    return {
      id: own,
      kind,
      noun: name.replaceAll('_', ' ').split(' ').at(-1)!,
      name: name.replaceAll('_', ' '),
      told: plain.join(' '),
      qualities: plain.slice(1, -1),
      count: count === 'many' ? 'many' : Number(count),
      sex,
      of: words.flatMap(word => (word.startsWith('*') ? id(word.slice(1)) : []))[0],
      bonds: words.filter(word => word.startsWith('@')).map(bond),
    };
  });
  // Events and sights keep the order in which they were written.
  return {
    named,
    events: events.map(([done, told]): Event => {
      const words = done.split(' ');
      // Doer and deed are known by their place, the rest by their first character, so the rest may
      // come in any order.
      const [by, deed = '', ...rest] = words;
      // "fall/asleep" is the verb "fall" with the particle "asleep"; "cry" leaves the particle
      // undefined.
      const [verb = '', particle] = deed.split('/');
      return {
        verb,
        particle,
        by: ids(by),
        what: ids(rest.find(word => !/^[@>~!:&%]/.test(word))),
        to: ids(rest.find(word => word.startsWith('>'))?.slice(1)),
        where: rest.filter(word => word.startsWith('@')).map(bond),
        how: rest.filter(word => word.startsWith('%')).map(word => word.slice(1)),
        says: rest.includes(':') ? /["“](.+)["”]/.exec(told)?.[1] : undefined,
        phase: /^~(start|stop|try)$/.exec(rest.find(word => word.startsWith('~')) ?? '')?.[1] as Event['phase'],
        isNot: rest.includes('!'),
        isMeanwhile: rest.includes('&'),
        told,
      };
    }),
    sights: sights.map(([of, told]) => ({ ids: ids(of), told })),
  };
}

/**
 * Each entry is built as soon as the module is loaded, so one wrong name in any of them makes the
 * import itself fail.
 */
export const fixtures: Readonly<Record<string, Told>> = {
  dragonride: tell(
    { girl: 'person she a girl', dragon: 'animal a black dragon', clouds: 'place the clouds', sunset: 'time sunset' },
    [['girl ride dragon @over:clouds @at:sunset', 'a girl riding a black dragon over the clouds at sunset']],
  ),
  knitting: tell(
    {
      lady: 'person she an old lady',
      fire: 'thing the fire',
      grandson: 'person he her grandson *lady',
      shoulder: 'part her shoulder *lady',
    },
    [
      ['lady knit @by:fire', 'An old lady is knitting by the fire'],
      ['grandson fall/asleep @against:shoulder', 'her grandson falls asleep against her shoulder'],
    ],
  ),
  hedgehog: tell(
    {
      hedgehog: 'animal a little hedgehog',
      lantern: 'thing a lantern',
      leaves: 'place the autumn leaves',
    },
    [['hedgehog carry lantern @through:leaves', 'a little hedgehog carrying a lantern through the autumn leaves']],
  ),
  baker: tell(
    {
      baker: 'person he a kind baker',
      loaf: 'thing a warm loaf',
      boy: 'person he a hungry boy',
      door: 'place the back door *bakery',
      bakery: 'place the bakery',
      snow: 'weather snow',
    },
    [
      ['baker hand loaf >boy @at:door', 'A kind baker hands a warm loaf to a hungry boy'],
      ['snow fall', 'Snow is falling'],
    ],
  ),
  detective: tell(
    {
      detective: 'person he a detective in a wet trench coat',
      match: 'thing a match',
      streetlamp: 'thing a streetlamp',
      window: 'thing a lit window',
      light: 'thing the light @in:window',
    },
    [
      ['detective light match @under:streetlamp', 'A detective lights a match under a streetlamp'],
      ['detective look/up @at:window', 'looks up at a lit window'],
      ['light go/out', 'the light in the window goes out'],
    ],
  ),
  knight: tell({ knight: 'person a knight', spider: 'animal a giant spider' }, [
    ['knight fight spider', 'knight fights giant spider'],
  ]),
  wolf: tell({ wolf: 'animal a wolf', cliff: 'place a cliff' }, [['wolf howl @on:cliff', 'wolf howling on a cliff']]),
  haunted: tell(
    { house: 'place a haunted house', night: 'time night' },
    [],
    [['house,night', 'haunted house at night']],
  ),
  crash: tell({ spaceship: 'thing a spaceship', desert: 'place a desert' }, [
    ['spaceship crash @in:desert', 'spaceship crash in desert'],
  ]),
  pirate: tell({ pirate: 'person he a pirate', treasure: 'thing a treasure' }, [
    ['pirate find treasure', 'pirate finds treasure'],
  ]),
  wizard: tell(
    {
      wizard: 'person he a very serious wizard',
      spell: 'idea a spell',
      hat: 'thing his own hat *wizard',
      duck: 'animal a duck',
    },
    [
      ['wizard cast spell', 'A very serious wizard casts a spell'],
      ['wizard turn hat @into:duck', 'turns his own hat into a duck'],
    ],
  ),
  sword: tell({ kael: 'person he Kael', sword: 'thing his sword *kael', queen: 'person she the queen' }, [
    ['kael drop sword @in_front_of:queen', 'Kael drops his sword in front of the queen'],
    ['kael kneel', 'kneels'],
    ['queen cry', 'She is crying'],
  ]),
  lever: tell({ tamsin: 'person she Tamsin', lever: 'thing the lever', bridge: 'place the whole bridge' }, [
    ['tamsin pull lever', 'Tamsin pulling the lever'],
    ['bridge come/down @behind:tamsin', 'the whole bridge comes down behind her'],
  ]),
  mug: tell(
    {
      tavern: 'place the tavern',
      brakk: 'person he Brakk the half orc',
      mug: 'thing his mug *brakk',
      table: 'thing the table',
      everyone: 'person many everyone',
    },
    [
      ['brakk slam mug @on:table', 'Brakk the half orc slams his mug on the table'],
      ['everyone go/silent', 'everyone goes silent'],
      ['brakk laugh ~start', 'then he starts laughing'],
    ],
    [['tavern', 'The tavern scene.']],
  ),
  station: tell(
    {
      man: 'person he the man',
      train_station: 'place the train station',
      flowers: 'thing flowers',
      train: 'thing the train',
      nobody: 'idea nobody',
    },
    [
      ['man wait @in:train_station @with:flowers', 'The man is waiting in the train station with flowers'],
      ['train go/away', 'the train go away'],
      ['nobody come !', 'nobody came'],
    ],
  ),
  cup: tell({ cat: 'animal a cat', cup: 'thing a cup', table: 'thing the table', owner: 'person its owner *cat' }, [
    ['cat push cup @off:table', 'A cat pushes a cup off the table'],
    ['cat look @at:owner &', 'looking straight at its owner'],
  ]),
  sheriff: tell({ sheriff: 'person he the sheriff', badge: 'thing his badge *sheriff', bar: 'thing the saloon bar' }, [
    ['sheriff take/off badge', 'The sheriff takes off his badge'],
    ['sheriff lay badge @on:bar', 'lays it on the saloon bar'],
    ['sheriff walk/out', 'walks out'],
  ]),
  rooftop: tell(
    {
      girl: 'person she a girl with a huge sword @with:sword',
      sword: 'thing a huge sword',
      rooftop: 'place a rooftop',
      scarf: 'thing her scarf *girl',
      lights: 'place city lights',
    },
    [
      ['girl stand @on:rooftop', 'a girl with a huge sword stands on a rooftop'],
      ['scarf blow', 'her scarf is blowing'],
    ],
    [['lights', 'city lights behind her']],
  ),
  survivors: tell(
    {
      survivors: 'person 2 two survivors',
      can: 'thing the last can of peaches',
      roof: 'place the roof *bus',
      bus: 'thing a bus',
      sky: 'place big orange sky',
    },
    [['survivors share can @on:roof', 'Two survivors share the last can of peaches on the roof of a bus']],
    [['sky', 'Big orange sky.']],
  ),
  ferryman: tell(
    {
      ferryman: 'person he the ferryman',
      hand: 'part his bony hand *ferryman',
      coin: 'thing a coin',
      girl: 'person she a small girl',
      button: 'thing a button',
    },
    [
      ['ferryman hold/out hand @for:coin', 'The ferryman holds out his bony hand for a coin'],
      ['girl put button @in:hand', 'A small girl puts a button in it'],
    ],
  ),
  queen: tell(
    {
      king: 'person he the king',
      cup: 'thing his cup *king',
      queen: 'person she the queen',
      cupbearer: 'person the cupbearer',
    },
    [
      ['king lift cup', 'The king lifts his cup'],
      ['queen watch cup', 'The queen watches his cup'],
      ['cupbearer watch queen', 'The cupbearer watches the queen'],
    ],
  ),
  firefighter: tell(
    {
      firefighter: 'person a firefighter',
      smoke: 'weather the smoke',
      dog: 'animal a little dog',
      arms: 'part his arms *firefighter',
      family: 'person many the family',
    },
    [
      [
        'firefighter walk/out @out_of:smoke @with:dog',
        'Firefighter walks out of the smoke with a little dog in his arms',
      ],
      ['family run/up', 'the family runs up'],
    ],
  ),
  teddy: tell(
    {
      bear: 'thing an old teddy bear @in:box',
      box: 'thing a box marked GIVE AWAY',
      teenager: 'person the teenager',
    },
    [
      ['teenager come/back', 'The teenager comes back'],
      ['teenager take/out bear', 'takes him out again'],
    ],
    [['bear', 'Old teddy bear in a box marked GIVE AWAY.']],
  ),
  horse: tell({ horse: 'animal a white horse', beach: 'place the beach', waves: 'weather the waves' }, [
    ['horse gallop @on:beach @through:waves', 'a white horse galloping on the beach through the waves'],
  ]),
  officer: tell(
    {
      woman: 'person she a woman',
      passport: 'thing a passport',
      sink: 'thing a hotel sink',
      other: 'thing another one with a different name',
    },
    [
      ['woman burn passport @in:sink', 'Woman burns a passport in a hotel sink'],
      ['woman open other', 'opens another one with a different name'],
    ],
  ),
};
