import { rowsIn } from '../rows';

/** What happens by itself: to things, to places, and by magic. */
export const events = rowsIn(`
cast conjure summon                              by:person                   > cast to=at/what
turn transform change morph                      what:drawn in:drawn         > become by=what to=in
turn transform change morph become               in:drawn                    > become to=in
become                                           what:drawn                  > become to=what
burn blaze                                       by:drawn what:none          > burn
explode burst erupt                              by:drawn                    > burst
break shatter crack split snap rip               by:thing/place              > break by=none to=by
collapse crumble fall come crash                 +down by:built/place        > crumble by=none to=by
collapse crumble                                 by:built/place              > crumble by=none to=by
melt                                             by:drawn                    > vanish pose=melt
grow bloom sprout blossom                        by:drawn                    > grow
shrink                                           by:drawn                    > vanish
shine glow gleam glitter sparkle flash blink     by:drawn                    > glow
flicker                                          by:drawn                    > flicker
go                                               +out by:light/drawn         > snuff by=none to=by
go come start                                    +on by:light                > kindle by=none to=by
smoke steam                                      by:drawn                    > fume
shake tremble rattle creak rock wobble sway tick move  by:thing              > shake
howl roar growl bark meow hiss screech neigh squawk  by:alive                > howl
sneeze cough                                     by:alive                    > howl
breathe spit                                     by:animal                   > blaze to=at/on
hatch                                            > break by=none to=by
thunder                                          > struck
strike hit                                       "lightning"                 > struck to=what
drip drop fall                                   by:thing                    > fall
flood                                            > engulf
blow flutter wave flap                           by:thing/worn               > shake
hang dangle                                      by:person                   > dangle to=off/on
hang dangle                                      by:drawn                    > stay
wink                                             by:alive                    > look
swing                                            by:thing                    > shake
`);
