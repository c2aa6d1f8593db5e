/**
 * What a phrase may take up, where it was surely understood.
 *
 * Of a deed: {thing} is what was handled, and {it}, {its}, {them}, {s}, {es}, {is}, {was} and {has} agree with it; {place}
 * is "the table", {there} "on the table" and {where} "onto the table"; {tool} is what it was done with; {do}, {doing} and
 * {done} are "iron the map", "ironing the map" and "ironed".
 *
 * Of what was said, as whoever heard it says it again: {asked} is "why it rains", {mine} the same of themselves, "why I’m
 * sad"; {about} "my worst night"; {favour} "open the door"; {heard} "your cat ate it"; {other} the last of two things to choose from; {echo} "did it";
 * {yes} and {no} "it is" and "it isn’t"; {more} and {less} "older" and "younger".
 */
export type Slot =
  | ('thing' | 'said' | 'it' | 'its' | 'them' | 's' | 'es' | 'is' | 'was' | 'has')
  | ('place' | 'there' | 'where' | 'tool' | 'do' | 'doing' | 'done')
  | ('asked' | 'mine' | 'about' | 'favour' | 'heard' | 'other' | 'echo' | 'yes' | 'no' | 'more' | 'less');
