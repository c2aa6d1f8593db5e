import { rowsIn } from '../rows';

/** What somebody does to somebody. */
export const people = rowsIn(`
fall                                             "in_love" by:alive       > feel feel=smile
lift carry heave raise drag push                 by:many what:thing           > handle pose=motion to=what
tie bind chain strap lash                        by:alive at:thing            > handle to=at
fight battle fling throw                         "snowball_fight|snowball_battle" by:alive > pelt what=+snowball to=what/with
fight battle                                     "pillow_fight" by:alive     > pelt what=+pillow to=what/with
fight battle                                     "food_fight|cake_fight|pie_fight|tomato_fight|dough_fight" by:alive > pelt what=+pie to=what/with
fight battle                                     "water_fight|water_balloon_fight|water_battle" by:alive > pelt what=+balloon to=what/with
throw toss hurl fling                            by:many what:drawn "each_other|one_another" > pelt what=what
throw toss hurl fling                            by:many "each_other|one_another" > pelt what=+pie
touch stroke pat pet poke put lay place rest     by:person what:beast        > hug to=what
put lay place rest                               by:person what:hand on:beast > hug to=on
fall                                             +asleep "asleep" "shoulder|shoulders" on:alive/body > pair pose=leaning to=on
fall sleep lean rest doze nod                    on:alive/body "shoulder|shoulders"      > pair pose=leaning to=on
put lay rest lean                                what:head on:alive/body "shoulder|shoulders" > pair pose=leaning to=on
put place set lower                              by:alive what:worn on:own          > don what=what
hug embrace cuddle hold                          what:alive                  > hug to=what
hug embrace cuddle                               by:many                     > hug
forgive thank                                    by:person what:person       > hug to=what
hug embrace                                      what:drawn                  > hug to=what
kiss                                             what:alive/head             > hug to=what pose=kiss
kiss                                             by:many                     > hug pose=kiss
hold press touch                                 by:many "hands|fingers"     > greet
meet touch                                       by:hand                     > greet
comfort console soothe                           what:alive                  > pair pose=soothed to=what
shoot                                            what:small off:alive        > shoot to=off
shoot fire aim hit                               by:archer                   > shoot to=what/at tool=bowandarrow
propose                                          > pose pose=kneel to=what/at
marry                                            > hug to=what pose=kiss
greet welcome                                    what:alive                  > greet to=what
dance waltz                                      what:alive                  > dance to=what
teach show train help guide                      by:alive what:alive         > work to=what
tickle tie bandage arrest                        what:alive                  > work to=what
push pull drag shove                             what:alive                  > push to=what
rescue save carry lift pull                      what:alive                  > rescue to=what
fight battle duel attack spar box                what:alive                  > fight to=what
fight battle attack                              by:dragon what:thing        > blaze to=what
fight battle attack                              by:alive what:thing         > fight to=what
collide clash smash crash run charge             by:many "each_other|eachother|collide|clash" > fight
fight battle duel spar box clash                 by:alive                    > fight to=with/at
arm wrestle                                      by:many "arm_wrestl\\w+"    > pair pose=armpress
wrestle                                          by:many on:surface          > pair pose=armpress
wrestle                                          by:alive                    > fight to=with/what
attack ambush                                    by:alive                    > fight to=at/what
hit punch strike slap kick smack beat knock smash  by:alive what:alive/large > strike to=what
hit punch strike kick                            by:alive what:ball          > kick what=what to=at
hit punch strike kick                            by:alive what:drawn         > strike to=what
steal take abduct kidnap grab                    "ufo|ufos|flying_saucer" what:alive > stay by=by+what
practise practice train                          by:many "swords?|fencing|fight\\w*" > fight
play                                             by:alive "football|soccer"  > kick what=+ball
beat win defeat                                  "game|games|chess|cards|race|poker|match|contest|tournament" by:alive > pose pose=up
win                                              by:alive                    > pose pose=up
score shoot                                      by:player                   > kick what=+ball
stab slay kill defeat murder                     by:alive what:alive         > strike to=what; fall by=what way=down
shoot fire aim                                   by:alive                    > shoot to=what/at
fire shoot                                       by:vehicle                  > shoot to=at
threaten                                         what:alive                  > shoot to=what slight
scare frighten spook startle                     "try_to|tries_to|tried_to|trying_to" by:alive what:alive > pose pose=up to=what
scare frighten startle surprise                  by:alive what:alive         > feel by=what feel=fear to=by
bite                                             what:alive                  > hug to=what way=into
toast clink                                      by:many                     > toast
tuck                                             by:alive what:alive         > place to=what
put                                              by:alive what:alive "to_bed|to_sleep" > place to=what
wrap cover tuck                                  what:alive                  > place to=what
crown                                            what:person                 > pair pose=crowned to=what
lick nuzzle                                      what:alive                  > hug to=what
play                                             by:musician what:none       > perform what=+instrument
play                                             by:animal                   > dance
carry lift pull fly take                         by:flyer what:alive         > hoist to=what what=over
pull drag attack grab take sink crush destroy wrap hold embrace by:kraken what:boat > haul to=what
pull drag haul take                              +down/under by:kraken what:boat > haul to=what
kiss cuddle nuzzle                               by:animal                   > hug to=what/with
party feast dine celebrate                       by:animal                   > toast
party feast celebrate                            by:many                     > toast
play                                             by:alive                    > go fast
wake                                             what:alive                  > wake by=what
`);
