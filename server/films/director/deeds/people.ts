import { rowsIn } from '../rows';

/** What somebody does to somebody. */
export const people = rowsIn(`
hug embrace cuddle hold                          what:alive                  > hug to=what
hug embrace cuddle                               by:many                     > hug
hug embrace                                      what:drawn                  > hug to=what
kiss                                             what:alive/head             > hug to=what pose=kiss
kiss                                             by:many                     > hug pose=kiss
hold                                             what:hand "hands"           > greet to=what
comfort console                                  what:alive                  > hug to=what
propose                                          > open to=what
marry                                            > hug to=what pose=kiss
greet welcome                                    what:alive                  > greet to=what
dance                                            what:alive                  > dance to=what
teach show train help guide                      what:alive                  > work to=what
tickle tie bandage arrest                        what:alive                  > work to=what
push pull drag shove                             what:alive                  > push to=what
rescue save carry lift pull                      what:alive                  > rescue to=what
fight battle duel attack spar wrestle box        what:drawn                  > fight to=what
fight battle duel spar wrestle box clash         by:alive                    > fight to=with/at
attack ambush                                    by:alive                    > fight to=at/what
hit punch strike slap kick stab smack beat knock what:drawn                  > strike to=what
kick                                             what:ball                   > kick what=what to=at
kill slay defeat murder                          what:alive                  > strike to=what; fall by=what way=down
shoot fire aim                                   by:alive                    > shoot to=what/at
fire                                             by:vehicle                  > shoot to=at
threaten                                         what:alive                  > shoot to=what slight
scare frighten startle surprise                  what:alive                  > feel by=what feel=fear to=by
bite                                             what:alive                  > hug to=what way=into
toast clink                                      by:many                     > toast
wrap cover tuck                                  what:alive                  > place to=what
crown                                            what:person                 > pair pose=crowned to=what
lick nuzzle                                      what:alive                  > hug to=what
play                                             by:animal                   > dance
play                                             by:alive                    > go fast
wake                                             what:alive                  > wake by=what
`);
