/*
 * Sends whole wishes through reviewed and checks what comes out at the far end. The first table
 * squeezes the first take into one line of craft, crew, last play and its doers. The second looks
 * only at what the review says is lacking.
 */
import { reviewed } from '..';

/** Which boat it is, who is in it, and what happens there in the end. */
const seenOf = (wish: string) => {
  const { takes, refusal } = reviewed(wish);
  // With no takes at all the default steps in, and the wish counts as 'elsewhere'.
  const [{ voyage, cast } = { voyage: undefined, cast: [] }] = takes;
  if (!voyage || refusal) return refusal ?? 'elsewhere';
  const named = (ids: readonly number[]) => ids.map(id => cast[id]!.noun).join('+');
  // Only the last turn is compared, so a row says nothing of the turns before it.
  const last = voyage.turns.at(-1);
  // An empty crew still leaves its brackets, as with the saucer, and trim drops the blank after a
  // play that nobody does.
  return `${voyage.craft} [${named(voyage.crew)}] ${last?.play ?? 'nothing'} ${named(last?.by ?? [])}`.trim();
};

describe('Who is on the water, on a road or in the air', () => {
  it.each([
    ['he proposes to her on a rowing boat and drops the ring in the lake', 'rowboat [man+woman] drop man'],
    ['my uncle catches a fish so big it pulls him right out of the boat', 'rowboat [uncle] pulled fish'],
    ['A couple argues in a canoe and neither of them notices the waterfall.', 'canoe [couple+couple] plunge'],
    ['two sisters stand on a cliff, a ship burns out at sea', 'cliff [sister+sister] burn ship'],
    ['the captain jumps overboard', 'elsewhere'],
    ['T-rex chasing a jeep through the jungle!!!', 'jeep [driver] chase tyrannosaurus'],
    ['spaceship lands in a cornfield, door opens, and a cow walks out', 'saucer [] exit cow'],
    ['my grandma drives her car into the swimming pool', 'convertible [grandma] ditch grandma'],
    ['two friends in a hot air balloon fly over the mountains', 'basket [friend+friend] go friend+friend'],
    // Nobody is under way there.
    ['girl looks under her car and sees two bare feet on the other side', 'elsewhere'],
    ['the captain stands on the bridge of the ship', 'elsewhere'],
  ])('%s', (wish, seen) => expect(seenOf(wish)).toBe(seen));

  // The whole list has to match, so an empty one means that nothing may be reported.
  it.each([
    ['a boy with a fishing rod stands on the pier and waves', ['a fishing rod']],
    ['pirates cheer on a pirate ship with a fire on deck', ['a fire']],
    ['a moon over a lake, two lovers kiss in a rowing boat', []],
  ])('%s: says what nobody sees of it', (wish, lacks) => expect(reviewed(wish).lacks).toEqual(lacks));
});
