import { isProper, kindsOf, lineageOf } from '../../../../models/language/ancestry';
import { type Field, type Meaning, meaningsOf } from '../../../../models/language/meanings';

/**
 * The nearest of those that something is a kind of, or another word for it: "dog" for a spaniel. Steps that only say that it is
 * made, or of use, lead nowhere.
 */
export function kinOf(noun: string, isKnown: (word: string) => boolean): string | undefined {
  for (const meaning of likelyOf(noun)) {
    const found = nearestOf(noun, meaning, isKnown);
    if (found) return found;
  }
  return undefined;
}

const SEEN = new Set<Field>(['animal', 'thing', 'food', 'plant', 'nature']);

/** What the word mostly means, of all that can be seen; of those that no text has, it may be any. */
function likelyOf(noun: string): Meaning[] {
  const nouns = meaningsOf(noun).filter(({ kind, at }) => kind === 'noun' && !isProper(noun, at));
  const most = Math.max(0, ...nouns.map(({ count }) => count));
  // A queen is somebody first, and a bee only then.
  if (nouns.some(({ count, field }) => field === 'person' && count === most && most > 0)) return [];
  return nouns.filter(({ count, field }) => count * 2 >= most && field && SEEN.has(field));
}

const STEPS = 5;
function nearestOf(noun: string, { at }: Meaning, isKnown: (word: string) => boolean) {
  if (kindsOf(noun).includes('wildcat')) return undefined;
  for (const { names } of lineageOf(noun, at).slice(0, STEPS)) {
    if (names.some(name => WIDE.has(name))) return undefined;
    const found = names.find(name => name !== noun && !OTHERWISE.has(name) && isKnown(name));
    if (found) return found;
  }
  return undefined;
}

/** As a kind these aren't what one thinks of first. */
const OTHERWISE = new Set(
  'organ,pike,viola,bones,quarters,frame,pot,plant,weeds,trunk,foil,corduroys,cord,organs'.split(','),
);

/** Their members have nothing in common that one could draw. */
const WIDE = new Set(
  'artifact,instrumentality,device,equipment,object,thing,whole,structure,implement,covering,material,substance,matter,container,furnishing,commodity,creation,product,facility,area,way,decoration,mechanism,instrument,machine,gear,fabric,cloth,material,solid,food,foodstuff,nutriment,organism,animal,plant,mammal,vertebrate,invertebrate,appliance,apparatus,surface,line,part,piece,representation,section,support,supporting structure,obstruction,barrier,partition,consumer goods,plaything,toy,vascular plant,herb,woody plant,carnivore,placental,chordate,ungulate,conveyance,transport,sheet,layer,strip,fastener,restraint,system,tool,geological formation,natural object,body of water,land'.split(
    ',',
  ),
);
