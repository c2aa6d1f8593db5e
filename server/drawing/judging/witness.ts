import type { CompositionType } from '@/types/media';
import { kindsOf } from '../../language/ancestry';
import { meaningsOf } from '../../language/meanings';
import { type Act, acts } from '../acts/acts';
import { fineries, skullOf } from '../dressing';
import { movers, seats, tallOf, whereOf, winged } from '../habits';
import { trees } from '../kinds/plants';
import { shownOf } from '../land';
import { landShows } from '../land/parts';
import { togetherIn } from '../meeting';
import { isCompound } from '../nouns';
import { whereabouts } from '../planning';
import { belongings, blank, drawnAs, read, type Sketch, type Somebody, type Thing } from '../reading';
import { isFootwear } from '../reading/faces';
import { lookUp } from '../reading/naming';
import { EMBLEMS } from '../reading/scenery';
import { KNOWN } from '../reading/towns';
import { mannerOf } from '../retouch';
import { together as deeds, type Together } from '../together';
import { isTown } from '../towns';
import { isPassingWord } from '../unknown';
import {
  colours,
  dresses,
  feelings,
  gaits,
  hats,
  moodWords,
  numbers,
  places,
  deeds as poses,
  skins,
  wears,
  weathers,
} from '../words';
import { isWrap } from '../wrapped';
import { countOf } from './company';
import { eventIn, showsEvent } from './events';
import { type Happening, happeningOf, sortOf } from './happenings';
import type { Part } from './parts';
import {
  BODY,
  DISHES,
  FITTINGS,
  FLAVOURED,
  isAlike,
  KINDS,
  MADE,
  MATERIAL,
  nameOf,
  PARTS,
  PICTURES,
  SERVING,
  SIGHTS,
  SOLID,
  STILL,
  TOOLS,
  TOPPINGS,
  UNSEEN,
} from './sights';
import { SEED, stateOf, traceOf } from './traces';

/** What a picture shows of a wish: asked part by part, of its plan. */
export class Witness {
  readonly sketch: Sketch;
  readonly place: string;
  private readonly trace: string;
  private readonly names: Set<string>;

  constructor(
    private readonly text: string,
    private readonly parts: readonly Part[],
    readonly composition: CompositionType,
  ) {
    this.sketch = read(text, blank(), SEED, true);
    this.trace = traceOf(text);
    const { things, act, meanwhile, together, field, swarm, crowd, seat, station, isStormy } = this.sketch;
    this.place = this.sketch.sheet ? '' : whereabouts(this.sketch, { composition, seed: SEED }).place;
    const { prop, tool, usually }: Partial<Act> = act ? acts[act.name] : {};
    const also: Partial<Act> = meanwhile ? acts[meanwhile.name] : {};
    const { tools = [], couch, isAbed }: Partial<Together> = together ? deeds[together] : {};
    this.names = new Set(
      [
        ...[
          ...things,
          ...(act?.things ?? []),
          ...(meanwhile?.things ?? []),
          act?.vessel,
          act?.slung,
          act?.settle,
          act?.spare,
          field,
          swarm,
          ...(crowd?.map(one => one.with) ?? []),
        ].flatMap(one => one?.name ?? []),
        seat,
        station,
        tool,
        act && (!act.things.length || (acts[act.name] as Act).isAlways) ? usually : undefined,
        prop,
        ...(meanwhile
          ? [also.tool, also.prop, TOOLS[also.prop ?? ''], meanwhile.things.length ? undefined : also.usually]
          : []),
        act?.isRocking ? 'rockingchair' : undefined,
        ...tools,
        couch,
        isAbed ? 'bed' : undefined,
        TOOLS[prop ?? ''],
        ...(belongings[this.place as keyof typeof belongings] ?? []),
        ...(isStormy ? ['lightning'] : []),
        ...(this.sketch.land ? shownOf(this.sketch.land) : []),
        ...Object.entries(KNOWN).flatMap(([name, town]) => (town === this.sketch.town ? name : [])),
        ...(things.some(({ coils }) => coils) ? ['snake'] : []),
      ].flatMap(name => (name ? nameOf(name) : [])),
    );
  }

  /** Whether it makes a difference that this was said. */
  changes({ from, to }: Pick<Part, 'from' | 'to'>): boolean {
    return traceOf(`${this.text.slice(0, from)} ${this.text.slice(to)}`.replace(/ {2,}/g, ' ')) !== this.trace;
  }

  /** Whether another word in its place would make one. */
  differs({ from, to }: Pick<Part, 'from' | 'to'>, other: string): boolean {
    return traceOf(`${this.text.slice(0, from)}${other}${this.text.slice(to)}`) !== this.trace;
  }

  private hasThing(name: string) {
    const own = nameOf(name);
    return [...this.names].some(one => one === own || one.startsWith(own) || own.startsWith(one) || one.endsWith(own));
  }

  private hasPerson(wanted: Somebody) {
    const { people, crowd = [] } = this.sketch;
    const is = (one: Somebody, kind: (typeof KINDS)[number]) =>
      kind === 'beast' ? one.beast === wanted.beast : Boolean(one[kind] || (kind === 'isGhost' && one.isSpectral));
    return [...people, ...crowd].some(one => KINDS.every(kind => !wanted[kind] || is(one, kind)));
  }

  /** Whether fewer of them are there than were asked for. */
  lacksCount(said: string, head: string): boolean {
    const [first = ''] = said.toLowerCase().split(' ');
    const wanted = COUNTED.test(first) ? (numbers.get(first) ?? 1) : 1;
    if (wanted < 2 || BODY.test(head) || YOUNG.test(head) || SIGHTS[this.place]?.test(head)) return false;
    const { people, things, act, crowd, swarm, field } = this.sketch;
    if (/^candles?$/.test(head) && things.some(({ count }) => count === wanted)) return false;
    const name = drawnAs(head);
    if (!name || crowd || swarm || field || act?.name === 'juggle') return false;
    const all = [
      ...[...things, ...(act?.things ?? [])].map(one => one.name),
      // Two cats that drink tea do so as people.
      ...people.flatMap(({ beast }) => beast ?? []),
    ].filter(one => nameOf(one) === nameOf(name)).length;
    return name === 'person' ? people.length < wanted : all < wanted;
  }

  /** Nothing, where there is nothing that somebody could see or miss. */
  shows(part: Part): boolean | undefined {
    return part.kind === 'deed' ? this.showsDeed(part) : this.showsNoun(part);
  }

  private showsNoun(part: Part): boolean | undefined {
    const { head, text, from, to, isLess, isForeign } = part;
    if (isForeign) return false;
    // "Beside a body": that is somebody else's.
    if (/^(?:body|bodies|corpses?)$/.test(head) && /^(?:an?|two|three) /i.test(this.text.slice(from, to)))
      return this.sketch.people.length > 1;
    // In Spanish that is a cake.
    if (/^pastels?$/.test(head)) return true;
    // A sewing machine is no machine that one would know it by.
    const [which = ''] = /[\p{L}-]{2,24}(?= [\p{L}-]{2,24}$)/u.exec(text.toLowerCase()) ?? [];
    if (
      VARIED.test(head) &&
      which &&
      meaningsOf(`${which} ${head}`).length &&
      !isCompound(text) &&
      !drawnAs(which + head)
    )
      return false;
    const event = isLess ? undefined : eventIn(part);
    if (event) return showsEvent(event, this.sketch, this.place, part.lead === '');
    const { people, things, sights = [], lines, weather, hour } = this.sketch;
    if (
      /^(?:fire|flames|fireballs?)$/.test(head) &&
      (this.sketch.act?.name === 'hurlFire' ||
        this.sketch.together === 'burn' ||
        things.some(({ isBurning }) => isBurning))
    )
      return true;
    if (/^flowers?$/.test(head) && (this.names.has('daisy') || this.names.has('tulip'))) return true;
    if (/^(?:bread|crumbs|seeds?|corn|grain|food)$/.test(head) && /^feed/.test(this.sketch.act?.name ?? ''))
      return true;
    if (
      /^(?:dinner|lunch|supper|breakfast|meals?|food)$/.test(head) &&
      /^(?:prepare|dine|serve|picnic)$/.test(this.sketch.act?.name ?? '')
    )
      return true;
    if (/^(?:soup|stew|porridge|rice|broth)$/.test(head) && this.sketch.together === 'spoon') return true;
    if (/^(?:statue|sculpture|monument|marble|bronze|stone)s?$/.test(head) && people.some(one => one.hewn)) return true;
    if (head === 'blood') return DRINKS.some(name => this.names.has(name));
    // What happens to a thing is seen in it.
    if (/^(?:launch(?:es)?|lift-?off|take-?off|landing)$/.test(head))
      return things.some(({ isLaunched, isAloft, name }) => isLaunched || isAloft || whereOf(name) === 'space');
    if (/^(?:sun)?(?:beams?|rays?|light)$/.test(head) && this.sketch.state?.hasBeams) return true;
    if (/^(?:ship)?wrecks?$/.test(head) && things.some(({ turn, isBuried }) => turn !== undefined || isBuried))
      return true;
    if (/^(?:candles?|lamps?|fires?|lanterns?)$/.test(head) && things.some(({ isLit }) => isLit)) return true;
    if (/^(?:fairy|string)? ?lights?$/.test(head) && this.sketch.state?.isFestive) return true;
    const tone = colours.get(head);
    if (tone && things.some(({ colour }) => colour === tone)) return true;
    if (/^(?:roofs?|rooftops?)$/.test(head) && things.some(({ on }) => on && tallOf(on) >= 1.7)) return true;
    if (/^lit$/.test(head) && things.some(({ isLit, hasLamp }) => isLit || hasLamp)) return true;
    if (UNSEEN.test(head) || (part.lead === 'in' && MATERIAL.test(head))) return undefined;
    if (head === 'blur' || (/^reflections?$/.test(head) && /^(?:at|to|in)$/.test(part.lead))) return false;
    if (
      /^(?:coins?|gold|jewels?|gems?|chests?)$/.test(head) &&
      (this.names.has('treasure') || this.names.has('goldpile'))
    )
      return true;
    if (SIGHTS[this.place]?.test(head)) return true;
    if (this.sketch.town && isTown(this.sketch.town, text)) return true;
    if (
      /^(?:glass(?:es)?|tankards?|mugs?|goblets?|flagons?|chalices?|steins?|cups?|beers?|ale|poison|rum|mead)$/.test(
        head,
      ) &&
      DRINKS.some(name => this.names.has(name))
    )
      return true;
    if (/^(?:cit(?:y|ies)|towns?|colony|base)$/.test(head) && this.names.has('dome')) return true;
    if (/^(?:waterfalls?|houses?|cottages?|trees?)$/.test(head) && this.names.has('skyisland')) return true;
    // Its mother is the larger one.
    if (/^(?:mother|father|parents?|mom|mum|dad)$/.test(head) && things.some(({ size = 1 }) => size < 1)) return true;
    if (YOUNG.test(head) && things.some(({ size = 1 }) => size < 1)) return true;
    if (this.sketch.hasPond && /^(?:lakes?|ponds?|water|pools?|springs?|rivers?|streams?|brooks?|creeks?)$/.test(head))
      return true;
    if (/^(?:soup|stew|broth|brew|potion)$/.test(head) && this.names.has('cauldron')) return true;
    if (head === 'temple' && ['temple', 'parthenon', 'ziggurat'].some(name => this.names.has(name))) return true;
    // What something is made of is seen in it, or not.
    if (part.lead === 'of') return this.hasThing(drawnAs(head) ?? 'nothing') || this.changes(part);
    if (skins.has(head) && people.length) return true;
    const { style, look } = mannerOf(text);
    if (style || look) return true;
    if (PICTURES.test(head) && drawnAs(head) === undefined) return undefined;
    const said = this.text.slice(from, to);
    const own = read(said, blank(), SEED);
    if (isLess && PARTS.test(head)) return !things.length;
    if (isLess && BODY.test(head)) return /^(?:hair|beard|mou?stache|mane)$/.test(head) && this.changes(part);
    if (isLess) return !own.things.some(({ name }) => this.names.has(nameOf(name)) && !things.some(one => one.less));
    if (/^werewol(?:f|ves)$/.test(head) && this.names.has('wolf')) return true;
    if (/^armou?r$/.test(head) && people.some(({ dress, wear }) => dress === 'armour' || wear?.includes('lamellar')))
      return true;
    if (/^snakes?$/.test(head) && people.some(one => one.wear?.includes('snakes'))) return true;
    if (/^(?:smoke|mist|fog|clouds?)$/.test(head) && this.names.has('crystalball')) return true;
    if (/^(?:face|smile)$/.test(head) && (this.names.has('magicmirror') || things.some(({ face }) => face)))
      return true;
    if (/^candles?$/.test(head) && things.some(({ count }) => count)) return true;
    if (/^(?:asleep|sleep)$/.test(head) && people.some(({ mouth }) => mouth === 'asleep')) return true;
    if (things.some(({ emblem }) => emblem && emblem === drawnAs(head))) return true;
    // "A totem pole" is one word here.
    if (own.things.length && isCompound(text) && own.things.every(({ name }) => this.hasThing(name))) return true;
    if (/^(?:flower|rose|daisy|lily|tulip)s?$/.test(head) && people.some(one => one.wear?.includes('flower')))
      return true;
    if (/^(?:sun)?glasses|spectacles$/.test(head) && people.some(one => one.glasses)) return true;
    if (/^earrings?$/.test(head) && people.some(one => one.earrings)) return true;
    if (/^(?:dots|stripes|checks)$/.test(head) && people.some(one => one.pattern === head)) return true;
    if (head === 'monocle') return people.some(one => one.look?.glasses === 'monocle');
    // "Trench coat", "top hat"
    const joined = text.toLowerCase().split(' ').slice(-2).join('');
    const wear = lookUp(wears, joined) ?? lookUp(wears, head);
    const dress = lookUp(dresses, joined) ?? lookUp(dresses, head.replace('-', ''));
    if (people.some(one => (wear && one.wear?.includes(wear)) || (dress && one.dress === dress))) return true;
    // The dress of a princess is a gown.
    if (dress === 'dress' && people.some(one => one.dress === 'gown')) return true;
    if (
      /^hats?$/.test(head) &&
      (people.some(one => one.wear?.some(worn => hats.has(worn))) ||
        things.some(one => one.wear?.some(worn => worn === 'cap' || worn === 'pointedHat')))
    )
      return true;
    if (/^(?:gloves?|mittens)$/.test(head) && people.some(({ gloves }) => gloves)) return true;
    if (isFootwear(head) && people.some(({ footwear }) => footwear)) return true;
    if (isWrap(head) && people.some(one => one.wear?.includes('shawl'))) return true;
    const mood = feelings.get(head) ?? moodWords.get(head);
    if (mood && people.some(({ mouth }) => mouth === mood)) return true;
    if ([...this.names].some(name => FITTINGS[name]?.test(head))) return true;
    const fine = fineries.get(head);
    if (things.some(one => (fine && one.wear?.includes(fine)) || (part.lead === 'as' && one.wear?.length))) return true;
    if (
      PARTS.test(head) &&
      things.some(({ name }) => tallOf(name) >= 0.72 && (!(name in trees) || /^branch/.test(head)) && !skullOf(name))
    )
      return true;
    if (TOPPINGS.test(head) && [...this.names].some(name => DISHES.has(name))) return true;
    if (
      /^(?:plants?|ivy|weeds?|vines|greenery|moss|overgrown)$/.test(head) &&
      (this.names.has('bush') ||
        this.sketch.state?.isOvergrown ||
        things.some(({ isOvergrown, isMossy }) => isOvergrown || isMossy))
    )
      return true;
    if (/^eyes?$/.test(head) && this.sketch.state?.isWatched) return true;
    if (BODY.test(head))
      return people.length + things.filter(({ name }) => skullOf(name) || movers.has(name)).length > 0;
    if (/^(?:rooms?|house|interior|home)$/.test(head) && belongings[this.place as keyof typeof belongings]) return true;
    if (/^(?:duel|fight|battle)s?$/.test(head) && /^(?:fight|duel)$/.test(this.sketch.together ?? '')) return true;
    if (/^(?:blossoms?|sakura|petals)$/.test(head) && this.names.has('blossomtree')) return true;
    if (/^(?:clouds?|skies)$/.test(head) && this.sketch.place !== 'clouds') return true;
    if (lines?.some(line => line.toLowerCase().includes(head))) return true;
    if (/^(?:climb|straddle)$/.test(this.sketch.act?.name ?? '') && CLIMBED.test(head)) return true;
    if (this.isDoneTo(part) || this.sketch.act?.name === head) return true;
    if (drawnAs(head) === 'person' && own.people.length) return this.hasPerson(own.people[0]!);
    // "A robot dog" is drawn as a dog.
    if (own.things.some(({ name }) => skullOf(name) || movers.has(name)) && MADE.test(text) && part.lead !== 'with')
      return things.some(({ isSmoky, isMechanical }) => isSmoky || isMechanical);
    // "At the foot of a volcano"
    const landmark = /^(?:foot|base|edge|top|end|bottom|side|middle|shores?|banks?)$/.test(head)
      ? text.toLowerCase().split(' ').at(-1)!
      : head;
    const inLand = this.sketch.land && landShows(this.sketch.land, landmark);
    if (inLand || (!isLess && places.get(head) === this.place)) return true;
    if (own.things.length) {
      // "Car headlights" are no car.
      if (!this.isHead(own, part)) return false;
      // Ice cream tastes of strawberries, and is pink.
      if ([...this.names].some(name => FLAVOURED.has(name)) && /^(?:of|at|with)$/.test(part.lead) && this.changes(part))
        return true;
      const isBeast = people.some(
        ({ beast }) => beast && own.things.some(({ name }) => nameOf(name) === nameOf(beast)),
      );
      return isBeast || own.things.every(({ name }) => this.hasThing(name));
    }
    if (own.people.length) return this.hasPerson(own.people[0]!);
    if (own.place)
      return (
        // "An abandoned spaceship" is a place, and in a jungle a thing.
        (own.place === 'starship' && things.some(one => /^(?:sky|space)$/.test(whereOf(one.name)))) ||
        isAlike(own.place, this.place) ||
        sights.includes(own.place) ||
        things.some(one => one.name === EMBLEMS[own.place!])
      );
    if (own.hour || own.weather) return own.weather ? own.weather === weather : !hour || own.hour === hour;
    // The reader has said so itself.
    if (this.sketch.missing.includes(head) && drawnAs(head) === undefined && !places.has(head)) {
      const at = from + this.text.slice(from, to).toLowerCase().lastIndexOf(head);
      // Without it nobody would be "in a" either.
      const [lead] = /(?:\b(?:in|with|on|at|by|wearing) )?(?:(?:an?|the) )?$/i.exec(this.text.slice(0, at))!;
      const isAlone = text.toLowerCase() === head;
      return at >= from && this.changes({ from: at - (isAlone ? lead.length : 0), to: at + head.length });
    }
    if (this.changes(part)) return true;
    // "A dragon with a cold"
    const isIll =
      part.lead === 'with' && /^an? /i.test(said) && meaningsOf(head).some(({ field }) => field === 'state');
    return isPassingWord(head) && !SOLID.test(head) && !isIll ? undefined : false;
  }

  /** "Playing chess", "breathing fire": it was understood as a whole. */
  private isDoneTo(part: Part): boolean {
    const deed = part.lead === 'to' ? this.parts[this.parts.indexOf(part) - 1] : undefined;
    if (deed?.kind !== 'deed' || SOLID.test(part.head) || !this.showsDeed(deed)) return false;
    const { act, together } = this.sketch;
    const name = drawnAs(part.head);
    const isOwn =
      isFootwear(part.head) || lookUp(wears, part.head) || DRINKS.includes(name ?? '') || DISHES.has(name ?? '');
    if (name && name !== 'person' && !isOwn && !this.hasThing(name)) return false;
    // Whoever throws flour throws no ball.
    if (together === 'pelt' && !name) return false;
    if (act && /^(?:throw|kick|juggle|push|pull)$/.test(act.name)) return false;
    return Boolean(together ?? (act && !act.things.length));
  }

  private isHead({ things: [first] }: Sketch, { text, head }: Part): boolean {
    const words = text.toLowerCase().split(/[^\p{L}-]+/u);
    const isOther =
      drawnAs(head) === undefined &&
      !places.has(head) &&
      words.some(word => word !== head && drawnAs(word) === first!.name);
    return !isOther || !(isPassingWord(head) || read(`a ${head}`, blank(), SEED).missing.length);
  }

  private showsDeed(part: Part): boolean | undefined {
    if (/^(?:fall|shin|stream|pour|com)/.test(part.head) && this.sketch.state?.hasBeams) return true;
    const { head, from } = part;
    const at = this.parts.indexOf(part);
    const next = this.parts[at + 1];
    const before = this.parts[at - 1];
    // Sparks fly, and rain falls.
    if (
      before &&
      (weathers.has(before.head) || /^(?:steam|smoke)$/.test(before.head)) &&
      /^(?:fly|fall|swirl|drift|ris|shin|glow)/.test(head)
    )
      return undefined;
    const end = this.parts.findLast(one => one.clause === part.clause)?.to ?? part.to;
    const { act, together, people, things, pose } = this.sketch;
    // Whoever is pulled by huskies sits on the sled behind them.
    if (/^(?:pulled|drawn)$/.test(head) && next?.lead === 'on' && things.some(one => one.on)) return true;
    // An easel is no ceiling.
    const ground = this.parts.slice(at + 1).find(one => one.clause === part.clause && one.lead === 'on');
    if (act?.name === 'paint' && ground && !places.has(ground.head) && !/^(?:canvas|easel|paper)$/.test(ground.head))
      return false;
    if (this.isDoneByAll(part)) return false;
    // "Painting their fence" makes no picture of it.
    const isTheirs = next && /^(?:his|her|their|the) /i.test(this.text.slice(next.from, next.to));
    if (act?.name === 'paint' && isTheirs && sortOf(next) === 'thing' && drawnAs(next.head)) return false;
    // Whoever carries a bicycle doesn't ride it.
    const { seat: mount } = this.sketch;
    if (mount && next?.lead === 'to' && /^(?:carry|push|drag|lift)/.test(head) && drawnAs(next.head) === mount)
      return false;
    if (RIDING.test(head) && next?.lead === 'to' && this.isAfoot(next)) return false;
    if (!STILL.test(head) && this.isLeftUndone(happeningOf(this.parts, part))) return false;
    // Nobody here bears another in their arms.
    const isLifted = /^(?:carry|lift|sav|rescu)/.test(head) && next?.lead === 'to' && drawnAs(next.head) === 'person';
    if (isLifted) return together !== undefined || things.some(one => one.name === 'baby' || one.hasPrey);
    const said = /^[^,.;]*/.exec(this.text.slice(from))![0];
    if (together && (togetherIn(said) === together || togetherIn(this.text.slice(from, end)) === together)) return true;
    if (/^(?:lock|trap|imprison|chain)/.test(head) && /^(?:chamber|dungeon|prison)$/.test(this.place)) return true;
    if (
      /^(?:wrapp|huddl|bundl|swaddl|drap|throw|hung|hang|slung)/.test(head) &&
      people.some(one => one.wear?.includes('shawl'))
    )
      return true;
    if (/^(?:aim|draw|shoot|bend)/.test(head) && next?.head === 'bow' && this.names.has(nameOf('bowandarrow')))
      return true;
    // Whoever hides has an eye on what is out there.
    if (/^(?:peek|peer|look|watch|spy)/.test(head) && /^(?:inside|lurk|underBed|peek|behind)$/.test(act?.name ?? ''))
      return undefined;
    // Ships lie where they are tied up.
    if (/^(?:tied|moored|anchored|docked)$/.test(head) && things.some(one => whereOf(one.name) === 'water'))
      return undefined;
    if (/^(?:stuck|trapped|caught|tied|chained)$/.test(head) && drawnAs(before?.head ?? '') === 'person') return false;
    // Whoever is on a bridge crosses it.
    if (
      /^(?:cross|travers|pass)/.test(head) &&
      (this.sketch.land?.ground === 'bridge' || things.some(({ on }) => on && nameOf(on) === 'bridge'))
    )
      return true;
    // A path leads there, and a stair.
    if (
      /^lead(?:s|ing)?$/.test(head) &&
      next?.lead === 'to' &&
      /\bto\s+(?:\w+\s+)?$/.test(`${this.text.slice(part.to, next.from)} `)
    )
      return undefined;
    // "Teaching him to ride": one sees the ride.
    const isTaught =
      /^(?:teach|show|help|learn|try)/.test(head) && /\bto \w|\w{3}ing\b/.test(this.text.slice(part.to, end));
    const isSeenDone = () =>
      this.parts
        .slice(at + 1)
        .some(one => one.kind === 'deed' && one.clause === part.clause && this.showsDeed(one) !== false);
    // The moon rises where it stands.
    if (/^(?:ris|sett|shin)/.test(head) && /^(?:sun|moon)$/.test(before?.head ?? '')) return undefined;
    if (/^(?:grow|cover|climb|creep|bloom|spread)/.test(head) && before && things.some(one => one.isOvergrown))
      return true;
    if (/^flood/.test(head) && (this.sketch.state?.isFlooded || things.some(one => one.isFlooded))) return true;
    if (/^(?:carv|cut|hewn|hew)/.test(head) && this.place === 'dwarfgate') return true;
    if (/^overlook/.test(head)) return undefined;
    if (this.sketch.outlook && /^(?:look|gaz|star|watch|fac)/.test(head)) return undefined;
    if (STILL.test(head) || (isTaught && (act || together || isSeenDone()))) return undefined;
    if (/^(?:crash|wreck|toppl|strand|sunk|sink|bur+ied)/.test(head) && things.length)
      return things.some(({ turn, isBuried }) => turn !== undefined || isBuried) || undefined;
    if (/^(?:ris|emerg|surfac|loom|tower)/.test(head) && things.some(one => one.isSwimming || one.behind)) return true;
    if (/^(?:turn|transform|chang|morph|shape)/.test(head) && act?.name === 'morph') return true;
    if (/^(?:deliver|bring)/.test(head) && things.some(({ how, isHeld }) => how === 'held' || isHeld)) return true;
    if (/^(?:coil|wind|wound|wrap|curl|twin)/.test(head) && things.some(one => one.coils || one.gait === 'sleep'))
      return true;
    if (
      /^burn/.test(head) &&
      (this.place === 'burningvillage' || this.sketch.weather === 'embers' || things.some(({ isBurning }) => isBurning))
    )
      return true;
    // A dragon beside somebody who drinks tea has none.
    const others = this.parts
      .slice(0, at)
      .filter(one => one.kind === 'noun' && one.lead === '' && one.clause === part.clause);
    // "A boy and his dog fishing": nobody expects it of the dog.
    const isKept = /\band (?:his|her|their) (?:[\w-]+ )?(?:dog|cat|puppy|kitten|horse|parrot|falcon)\b/i.test(
      this.text,
    );
    const isJoint =
      !isKept &&
      others.length > 1 &&
      !people.some(({ beast }) => beast) &&
      others.some(one => skullOf(drawnAs(one.head) ?? ''));
    if (isJoint && (act || IN_HAND.test(head)) && !MOVING.test(head)) return false;
    if (/^play/.test(head) && next?.lead !== 'to' && things.some(one => one.isHeld && PLAYED.test(one.name)))
      return true;
    // Whoever picks flowers picks no nose.
    if (act?.name === 'pick' && next?.lead === 'to' && BODY.test(next.head)) return false;
    if ([act, this.sketch.meanwhile].some(one => one?.verb && stemOf(one.verb) === stemOf(head))) return true;
    if (/^(?:ly|lie|sleep|rest|nap|snor)/.test(head) && /^(?:entomb|sleep|nap|lie|doze)$/.test(act?.name ?? ''))
      return true;
    // Whoever writes or dines sits there.
    if (/^sit/.test(head) && act && /^(?:write|dine|lap|slump)$/.test((acts[act.name] as Act).pose)) return true;
    const stance = poses.get(head);
    if (stance && (pose === stance || people.some(one => one.pose === stance))) return true;
    const feeling = feelings.get(head) ?? moodWords.get(head);
    if (feeling && people.length) return true;
    // Whoever leads a horse or carries a lamp walks with it.
    if (act && people.length && /^(?:walk|wander|march|stroll|hik|travel)/.test(head)) return undefined;
    const gait = gaits.get(head);
    // An animal before what it is after looks as if.
    if (
      /^(?:circl|approach|threaten|attack|stalk|hunt|guard|protect|fac|follow)/.test(head) &&
      !people.length &&
      things.length > 1 &&
      next?.lead === 'to'
    )
      return this.hasThing(drawnAs(next.head) ?? 'nothing');
    // Animals that stand there have one foot before the other.
    if (
      /^(?:walk|wander|stroll|roam|prowl|trot|march|waddl|stalk)/.test(head) &&
      !people.length &&
      things.some(({ name }) => skullOf(name))
    )
      return true;
    const isPerson = drawnAs(before?.head ?? '') === 'person';
    const { seat, isFlying } = this.sketch;
    if (
      isPerson &&
      /^(?:fl(?:y|ies)|float|soar|hover)/.test(head) &&
      (isFlying || things.some(one => one.name === seat && (one.isAloft || whereOf(one.name) === 'sky')))
    )
      return true;
    if (gait && !isPerson && things.some(one => one.gait === gait)) return true;
    // A story that is read is in a book.
    if (/^read(?:s|ing)$/.test(head) && this.names.has('logbook')) return true;
    // Whoever has a book in their hands reads it.
    if (IN_HAND.test(head) && next?.lead === 'to' && people.length)
      return read(this.text.slice(next.from, next.to), blank(), SEED).things.some(one =>
        [...things, ...(act?.things ?? [])].some(
          ({ name, on, how, isBeside }) =>
            name === one.name && !isBeside && (!on || how === 'held' || on === this.sketch.station),
        ),
      );
    const { doers } = happeningOf(this.parts, part);
    const name = doers.every(one => sortOf(one) === 'thing') && drawnAs(doers[0]?.head ?? '');
    const isIt = (one: Thing) => name && nameOf(one.name) === nameOf(name);
    // A bridge that collapses looks like that.
    if (things.some(isIt) && act?.verb && stemOf(act.verb) === stemOf(head)) return false;
    if (things.some(isIt))
      return JSON.stringify(things.find(isIt)) !== JSON.stringify(this.lessThan(part).things.find(isIt));
    return this.isEnacted(part, next);
  }

  /** An animal that only stands there does nothing, whatever people beside it are doing. */
  private isLeftUndone({ deed, doers, aim }: Happening): boolean {
    const { people, things, together } = this.sketch;
    const animals = doers.filter(one => sortOf(one) === 'animal');
    if (!animals.length || (doers.length > animals.length && this.isKept(animals))) return false;
    return animals.some(({ head }) => {
      const name = nameOf(drawnAs(head)!);
      if (people.some(({ beast }) => beast && nameOf(beast) === name)) return false;
      const own = things.filter(one => nameOf(one.name) === name);
      if (!own.length) return true;
      if (BESIDE.test(deed.head) && things.length + people.length > 1) return false;
      if (/^(?:walk|wander|stroll|roam|prowl|trot|march|waddl|stalk)/.test(deed.head)) return false;
      const without = this.lessThan(deed).things.filter(one => nameOf(one.name) === name);
      // Birds over the sea fly, whether that is said or not.
      const isInAir = /^(?:fl|soar|glid|hover|circl)/.test(deed.head) && winged.has(own[0]!.name);
      const isMoved = isInAir || own.some((one, i) => bearingOf(one) !== bearingOf(without[i]));
      const isOnThem = things.some(({ on, how }) => on && nameOf(on) === name && how);
      if (isOnThem || own.some(({ hasPrey, coils, isAround }) => hasPrey || coils || isAround)) return false;
      return !isMoved || Boolean(aim && together === undefined && !this.isNextTo(aim));
    });
  }

  /** Whoever runs to somebody meets them: where all run, or fight, nobody sees who does. */
  private isDoneByAll(part: Part) {
    const { people, pose, act, together, seat, station } = this.sketch;
    const stance = poses.get(part.head);
    if (!stance || act || together || seat || station || people.length < 2) return false;
    // Where one runs, whoever only walks does, too.
    if (pose && MOVED.has(pose) && pose !== stance && people.some(one => !one.pose)) return true;
    if (!MOVED.has(stance)) return false;
    const doing = people.filter(one => (one.pose ?? pose) === stance).length;
    const { doers } = happeningOf(this.parts, part);
    const others = this.parts.filter(one => one.clause === part.clause && one.lead === 'with');
    const asked = [...doers, ...others]
      .filter(one => sortOf(one) === 'person')
      .reduce((sum, one) => sum + countOf(one, this.text), 0);
    return asked > 0 && asked < doing;
  }

  /** Whoever races a scooter is on it. */
  private isAfoot({ head }: Part) {
    const { people, things, seat, act } = this.sketch;
    const name = drawnAs(head);
    if (!people.length || !name || name === 'person' || !movers.has(name)) return false;
    const on = [seat, act?.vessel?.name, ...(act?.things ?? []).map(one => one.name)];
    return !on.some(one => one && nameOf(one) === nameOf(name)) && !things.some(one => one.hasPrey);
  }

  /** "A boy and his dog fishing": nobody expects it of the dog. */
  private isKept(animals: readonly Part[]) {
    return animals.every(({ from, to }) => /^(?:his|her|their|my) /i.test(this.text.slice(from, to)));
  }

  private isNextTo({ head }: Part) {
    const name = drawnAs(head);
    return name === 'person' ? this.sketch.people.length > 0 : name !== undefined && this.hasThing(name);
  }

  private lessThan({ from, to }: Part) {
    return read(`${this.text.slice(0, from)} ${this.text.slice(to)}`, blank(), SEED, true);
  }

  /** With this word something is done that else would not be, and nothing is gone. */
  private isEnacted({ from, to }: Part, next?: Part): boolean {
    const own = stateOf(this.sketch);
    const without = (end: number) =>
      stateOf(read(`${this.text.slice(0, from)} ${this.text.slice(end)}`, blank(), SEED, true));
    const less = without(to);
    const isNew = [...own].some(one => !less.has(one) && !one.startsWith('name '));
    if (isNew && [...less].every(one => own.has(one) || !one.startsWith('name '))) return true;
    // "Burying treasure" is understood as a whole.
    if (next?.lead !== 'to') return false;
    const rest = without(next.to);
    return [...own].some(one => !rest.has(one) && /^(?:act|together|pose|station|isHeld|how|gait) /.test(one));
  }

  /** What is in something is seen in it, or the two are one drawing. */
  private isInside(part: Part): boolean {
    const { things } = this.sketch;
    const own = read(this.text.slice(part.from, part.to), blank(), SEED);
    const name = own.things[0]?.name;
    const found = name && things.find(one => nameOf(one.name) === nameOf(name));
    if (!found) return name !== undefined && !own.weather && !own.isStormy;
    return Boolean(found.isIn) || found.on !== undefined;
  }

  /** Whether something is where it was said to be, and not only beside it. */
  isPlaced(lead: string, part: Part): boolean | undefined {
    const strong = /^(?:in|inside|within|on|atop|upon|under|underneath|beneath|behind|around|between)$/;
    // "A bottle with a storm in it"
    const isWithin = lead === 'with' && /^ (?:in|inside|within) (?:it|them)\b/.test(this.text.slice(part.to));
    if (isWithin) return this.isInside(part);
    const isAshore = /^(?:beach|shore|coast)$/.test(this.place) && !this.sketch.people.length;
    if (lead === 'in' && isAshore && /^(?:sea|ocean|lake)$/.test(part.head)) return false;
    // "A bus full of penguins"
    const isFull = lead === 'of' && /\bfull of\s*$/.test(this.text.slice(0, part.from));
    if (!strong.test(lead) && !isFull) return undefined;
    if (SIGHTS[this.place]?.test(part.head) || (isFull && this.sketch.place)) return undefined;
    if (isFull && [...this.names].some(one => FITTINGS[one]?.test(part.head))) return undefined;
    const own = read(this.text.slice(part.from, part.to), blank(), SEED);
    const [thing] = own.things;
    if (!thing || own.place || own.people.length) return undefined;
    const name = nameOf(thing.name);
    // A wave is a part of the sea.
    if (this.sketch.isRough && /\bwaves?\b/i.test(this.text.slice(0, part.from))) return undefined;
    // Whoever looks into a mirror stands before it.
    if (name === 'mirror' && /\b(?:look|gaz|star|admir|smil)\w+ (?:at )?(?:\w+ )?in(?:to)? /i.test(this.text))
      return undefined;
    // Fire is breathed on what stands beside it.
    if (lead === 'on' && this.sketch.things.some(one => one.name === 'firebreath')) return undefined;
    // What stands under a lamp stands beside it.
    const isUnder = /^(?:under|underneath|beneath)$/.test(lead);
    if (isUnder && tallOf(thing.name) >= 1.3 && !skullOf(thing.name)) return undefined;
    const { things, seat, station, act, between, people, pose } = this.sketch;
    if (lead === 'between' && between !== undefined) return true;
    if (pose === 'lean') return undefined;
    if (!things.some(one => nameOf(one.name) === name)) return undefined;
    if (whereOf(thing.name) === 'heaven' || SERVING.has(thing.name)) return undefined;
    const is = (other?: string) => other !== undefined && nameOf(other) === name;
    const isIn = /^(?:in|inside|within)$/.test(lead);
    // Before a haunted house one takes a ghost for its own.
    if (isIn && kindsOf(part.head).includes('building')) return undefined;
    const isSolid = /^(?:inside|within)$/.test(lead) && !seats[thing.name]?.within;
    if (isSolid && !things.some(one => is(one.on) && one.isIn)) return false;
    const isBorne =
      things.some(one => is(one.name) && one.behind && !isIn) ||
      things.some(one => is(one.on) || is(one.behind)) ||
      is(seat) ||
      is(station) ||
      is(act?.vessel?.name);
    if (isBorne || is(between)) return true;
    if (things.some(one => is(one.name) && (one.isOver || one.isHeld || one.on || one.coils || one.isStage)))
      return true;
    if (isUnder && people.length) return Boolean(act?.things.length);
    if (/^(?:behind|around)$/.test(lead) && people.length) return act !== undefined || undefined;
    return false;
  }
}

/** What they are called says little of how they look. */
const VARIED = /^(?:machine|instrument|engine|device|equipment|gear)s?$/;
const MOVED = new Set(['run', 'guard', 'dance', 'dive', 'reach']);
const RIDING = /^(?:rid|driv|rac|steer|pilot|sail|row|cycl)(?:e|es|ing|s)?$/;
/** What two animals do is seen where one stands before the other. */
const BESIDE =
  /^(?:circl|approach|threaten|attack|stalk|hunt|guard|protect|fac|follow|chas|fight|battl|wrestl|kiss|cuddl|hugg|nuzzl|greet|meet|talk|argu)/;
/** How an animal is there: "sitting on a branch". */
const bearingOf = ({ gait, on, how, behind, isAloft, isSwimming, isIn, isThirsty, isTurned }: Partial<Thing> = {}) =>
  JSON.stringify([gait, on, how, behind, isAloft, isSwimming, isIn, isThirsty, isTurned]);
const PLAYED = /^(?:guitar|electricguitar|violin|cello|flute|trumpet|saxophone|accordion|harp|drum|harmonica)$/;
const CLIMBED = /^(?:walls?|cliffs?|rocks?|mountains?|towers?|fences?|gates?|hedges?|railings?)$/;
const YOUNG = /^(?:cubs?|pups?|kits?|young|babies|calves|calf|chicks?|foals?|hatchlings?)$/;
const COUNTED = /^(?:two|three|four|five|six|seven|eight|nine|ten)$/;
const DRINKS = ['wine', 'whisky', 'goblet', 'beer', 'mugtray', 'juice', 'glass', 'potion'];
/** Animals do this, too. */
const MOVING = /^(?:walk|run|sleep|napp|ly|sit|swim|watch|look|chas|fly)/;
const IN_HAND = /^(?:read|drink|eat|sipp?|play|lick|study|examin|inspect)(?:ing|s)?$/;

/** "Playing", "plays", "play" */
const stemOf = (verb: string) => verb.replace(/(?:(.)\1)?ing$|e?s$|ed$/, '$1').replace(/e$/, '');
