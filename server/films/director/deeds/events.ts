import { rowsIn } from '../rows';

/** What happens by itself: to things, to places, and by magic. The weather is seen anyway. */
export const events = rowsIn(`
rain snow pour drizzle storm happen be have want seem mean  > -
fall blow howl shine stop come move rise pass    by:weather                  > -
cast conjure summon                              by:person                   > cast to=at/what
turn transform change morph                      what:drawn in:drawn         > become by=what to=in
turn transform change morph become               by:drawn in:drawn           > become to=in
become                                           what:drawn                  > become to=what
turn change                                      by:place/plant "gold|golden|green|white|ice|black" > alter
turn change                                      by:drawn "red|green|pink|blue|gold|white|black|yellow|purple" > turn
burn blaze                                       by:drawn what:none          > burn
burn                                             by:none what:drawn          > burn by=none to=what
explode burst erupt                              by:thing                    > burst
break shatter crack split snap rip               by:thing                    > break by=none to=by
break shatter crack split                        by:place                    > quake by=none
break brake fall                                 "pieces"                    > break by=none to=by
collapse crumble fall come crash fold            +down/up by:large           > crumble by=none to=by
collapse crumble fall come crash                 +down by:place              > crumble by=none to=by
collapse crumble                                 by:thing/place              > crumble by=none to=by
melt                                             by:drawn                    > vanish pose=melt
grow bloom sprout blossom                        by:drawn                    > grow
shrink                                           by:drawn                    > vanish
shine glow gleam glitter sparkle flash blink reflect  by:drawn               > glow
come fall stream go sweep pass                   by:light                    > glow
come shine fall                                  +out by:light               > glow
flicker                                          by:drawn                    > flicker
go                                               +out by:light/thing         > snuff by=none to=by
go come start light                              +on/up by:light             > kindle by=none to=by
smoke steam                                      by:drawn                    > fume
blow                                             by:phone/music              > perform
shake tremble rattle creak rock wobble sway tick move swing bang knock beat  by:thing > shake
howl roar growl bark meow hiss screech neigh squawk chirp  by:alive          > howl
sneeze cough                                     by:animal                   > howl
breathe spit                                     by:animal                   > blaze to=at/on
hatch                                            > break by=none to=by
thunder                                          > struck
strike hit                                       "lightning"                 > struck to=what
come                                             +loose by:thing             > fall
drip drop fall slip                              by:thing                    > fall
flood                                            > engulf
blow flutter wave flap                           by:thing                    > shake
hang dangle                                      by:person                   > dangle to=off/on
hang dangle                                      by:drawn                    > stay
brush move smile stare wink keep                 by:reflection               > feel feel=calm
fill swarm                                       by:animal                   > hover
face peel                                        by:drawn                    > appear
`);
