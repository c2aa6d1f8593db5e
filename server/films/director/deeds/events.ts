import { rowsIn } from '../rows';

/** What happens by itself: to things, to places, and by magic. The weather is seen anyway. */
export const events = rowsIn(`
rain snow pour drizzle storm happen be have want seem mean use live soak drench care matter  > -
wash sweep destroy hit swallow carry take crash  by:wall what:drawn          > surge by=none to=what
rise come sweep swallow roll hit crash           by:wall                     > surge by=none to=near
dress disguise name call                         what:none                   > -
stick trap                                       by:none what:alive          > stay by=what
look stare watch whisper breathe growl hiss move wait laugh call answer  by:unknown > lurk by=none
open shine glow blink appear                     by:eyes "dark|darkness|night" > lurk
fall blow howl shine stop come move rise pass    by:weather                  > -
come shine fall pour stream                      +in by:sun/light            > -
come rise                                        +up by:sun                  > soar by=+sun
rise                                             by:sun                      > soar by=+sun
set sink go                                      by:sun                      > sink by=+sun
rise                                             by:moon                     > soar by=+moon
cast conjure summon                              by:person                   > cast to=at/what
turn transform change morph                      by:place in:place           > stay by=none
turn transform change morph                      what:drawn in:drawn         > become by=what to=in
turn transform change morph become               by:drawn in:drawn           > become to=in
become                                           what:drawn                  > become to=what
turn change                                      by:place/plant "gold|golden|green|white|ice|black" > alter
turn change go become                            by:water "silver|gold|golden|red|green|pink|blue|white|black|yellow|purple|orange|clear|dark" > turn by=+puddle
turn change go become                            by:drawn "silver|golden|orange|grey|red|green|pink|blue|gold|white|black|yellow|purple" > turn
burn blaze                                       by:light what:none          > glow
crackle                                          by:fire                     > stay
burn blaze                                       by:drawn what:none          > burn
burst go come                                    by:alive "flames?|fire"     > burn
burn turn crumble fall                           by:animal "ash|ashes"       > burn pose=ashes
burn ignite                                      by:animal                   > burn
die perish                                       by:animal                   > fall pose=dying
die perish                                       by:person                   > fall way=down
burn                                             by:none what:drawn          > burn by=none to=what
shoot spit spew throw launch eject pop           +out by:thing what:drawn    > within by=what to=by
explode burst erupt                              by:thing                    > burst
break snap crack fall                            by:plank                    > crumble by=none to=+ropebridge
break shatter crack split pierce                 by:thing what:drawn         > break by=none to=what
break shatter crack split snap rip               by:thing                    > break by=none to=by
break shatter crack split                        by:place                    > quake by=none
break brake fall                                 "pieces"                    > break by=none to=by
collapse crumble fall come crash fold            +down/up by:large           > crumble by=none to=by
collapse crumble fall come crash                 +down by:place              > crumble by=none to=by
collapse crumble                                 by:thing/place              > crumble by=none to=by
erupt explode awaken spit wake                   by:place "volcano"          > quake by=none
open                                             by:room                     > stay by=none
open split                                       by:place                    > quake by=none
melt                                             by:drawn                    > vanish pose=melt
freeze                                           by:drawn what:none          > freeze by=none to=by
freeze                                           by:person what:drawn        > cast to=what; freeze by=none to=what
freeze                                           what:drawn                  > freeze by=none to=what
grow bloom sprout blossom                        by:plant                    > grow
bloom sprout blossom                             > grow by=+flower
grow                                             by:drawn                    > grow
shrink                                           by:drawn                    > vanish
come rise emerge appear climb pop                off:small by:person         > reveal pose=inside to=off
come climb jump fly fall pour spill crawl tumble swarm rise  off:vessel/openable by:thing/animal > within to=off
fall tumble slide roll drop slip                 "off" off:drawn by:thing    > fall
jump leap burst                                  +out off:water by:animal     > hop
come climb jump fly fall pour spill crawl tumble swarm  +out by:small/animal > within to=off
rise climb come sit get                          off:openable by:alive       > within to=off
fill                                             by:animal/thing             > within
spin turn live float glow dance swim             inside:drawn by:drawn       > within to=inside
shine glow gleam glitter sparkle flash blink     by:drawn                    > glow
reflect                                          in:drawn by:drawn           > reflect to=in
reflect                                          by:drawn                    > glow
come go move                                     by:light "camera|towards_us|closer" > -
run roll fall drip                               by:tear any:body/person      > feel by=any feel=crying
run roll fall drip                               by:tear any:drawn           > go to=any
knock bang rattle scratch thump move             inside:drawn                > shake by=inside
go turn switch                                   +out/off by:light "one_after|one_by_one|all_the|every" > snuff pose=row
go come start light                              +on/up by:light/thing "one_after|one_by_one|all_the|every" > kindle pose=row
come fall stream go sweep pass                   by:light                    > glow
come shine fall                                  +out by:light               > glow
flicker                                          by:drawn                    > flicker
go                                               +out by:light/thing         > snuff by=none to=by
go                                               +off by:light               > snuff by=none to=by
go come start light                              +on/up by:light             > kindle by=none to=by
smoke steam                                      by:drawn                    > fume
blow                                             by:phone/music/whistle      > perform
sound whistle honk hoot toll chime beep blare    by:thing                    > -
tick                                             by:thing                    > tick
count                                            +down by:thing              > tick
run spread grow race appear creep                by:crack                    > quake by=none
reveal                                           by:alive what:none          > -
transform                                        by:person in:none           > cast
transform                                        by:person in:worn           > cast
blow flutter wave flap move                      by:worn/hair "wind|blow\\w*|flutter\\w*|mov\\w*|wav\\w*" > stay by=owner
blow flutter wave flap move                      by:worn                     > stay by=owner
shake tremble rattle creak rock wobble sway move swing bang knock beat  by:thing > shake
howl roar growl bark meow hiss screech neigh squawk chirp  by:alive          > howl
sneeze cough                                     by:animal                   > howl
spit                                             by:animal                   > blaze to=at/on
breathe                                          by:animal "fire|flame\\w*|smoke|ice|dragon" > blaze to=at/on
hatch                                            > reveal pose=hatched to=off
thunder                                          > struck
strike hit                                       "lightning"                 > struck to=what
turn change become melt dissolve                 by:hero "rain|snow"         > feel feel=smile pose=rain
grow rise come spring burst pop fly jump climb emerge appear pour  off:book by:drawn > reveal pose=storybook to=off
poke stick pop                                   +out what:head by:animal    > emerge
loom tower rise                                  near:alive by:drawn         > loom to=near
come                                             +loose by:thing             > fall
drip drop fall slip                              by:thing                    > fall to=on
flood                                            > engulf
blow flutter wave flap lean tilt topple wobble   by:thing                    > shake
hang dangle                                      by:person off/on:any        > dangle to=off/on
hang dangle                                      by:drawn                    > stay
brush move smile stare wink keep turn look wave laugh stay blink grin by:reflection > reflect by=owner to=+mirror
face peel                                        by:drawn                    > appear
`);
