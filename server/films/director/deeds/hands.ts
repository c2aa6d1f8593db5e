import { rowsIn } from '../rows';

/** What hands do with things, and what becomes of these. */
export const hands = rowsIn(`
open                                             what:eyes                   > wake
open unlock unfold unroll unwrap uncork pry unseal unbolt  by:alive what:drawn  > open to=what
open unfold fly swing burst slide creak spring   by:openable what:none       > open by=none to=by
open                                             what:drawn                  > open by=none to=what
close shut                                       what:eyes                   > feel feel=asleep
close shut slam lock fold                        by:alive what:openable      > close to=what
close shut slam bang                             by:openable                 > close by=none to=by
flip turn leaf                                   what:paper                  > leaf to=what
flip press push hit switch pull flick            "button|buttons|switch|switches"  > work to=what
pull yank throw                                  "lever"                     > open to=what

take pull kick slip strip                        +off what:worn              > doff what=what
remove doff                                      what:worn                   > doff what=what
put pull slip tie fasten strap throw             +on what:worn               > don what=what
put slip place lower fasten pin                  what:worn on:alive/head     > place what=what to=on
don wear                                         by:person what:worn         > don what=what
adjust straighten                                by:person                   > pose pose=hips slight

take hold grab clasp squeeze                     by:person what:hand         > greet to=what
pick scoop lift swing hold carry take            what:alive                  > haul to=what
take pick grab snatch seize collect fetch pluck draw retrieve find discover  by:person what:small  > take what=what to=off/in
steal snatch take grab pocket swipe              by:person what:small        > take what=what to=off/in
steal snatch take grab catch get carry           by:animal what:drawn        > take what=what to=off/in
find discover notice spot                        what:drawn                  > approach to=what; look to=what
search rummage dig                               in:openable                 > open to=in; look to=in
search look                                      what:openable               > open to=what; look to=what
catch                                            by:person what:small        > catch what=what
catch save grab                                  what:alive                  > hug to=what pose=catch

give hand pass offer return bring lend sell swap hand     what:small to:alive > give what=what to=to
give hand pass offer return bring hold           what:small at:alive         > give what=what to=at
give pass slide hand offer                       what:small                  > give what=what to=at/on
feed                                             what:alive                  > work to=what pose=offer
slide push                                       what:small on:surface       > slide what=what to=on
put place lay set drop slip hide tuck leave      what:small any:drawn        > place what=what to=on/in/near
put place lay set                                +down what:small            > place what=what
put lay place rest                               what:hand on:alive/head     > work to=on
put lay place rest press                         what:hand any:drawn         > work to=any
drop spill lose release                          by:alive what:drawn         > drop what=what
throw toss hurl fling cast                       by:alive what:drawn         > throw what=what to=at/in/on
slam bang thump                                  what:small                  > place what=what to=on
shake                                            by:person what:small        > shake to=what
shake                                            "hands"                     > greet to=what/with

hold raise lift wave show swing wield brandish   +up what:small              > wield what=what
hold                                             +out what:hand              > pose pose=offer to=at
lift raise show wield brandish wave unsheathe    what:small                  > wield what=what
hold carry have clutch                           by:alive what:small         > wield what=what slight
carry bring drag haul pull tow push              what:large                  > haul to=what
pull push drag shove haul roll                   what:large                  > push to=what
push knock tip shove sweep bat                   by:animal what:small        > tip to=what
push knock tip                                   what:small                  > tip to=what
load pack stuff fill                             what:drawn                  > work to=what

light kindle ignite                              what:light/fire/small       > kindle to=what
light                                            +up by:drawn                > glow by=none to=by
set                                              on:fire "on_fire|alight"    > burn by=none to=what
extinguish snuff douse                           what:drawn                  > snuff to=what
blow                                             +out what:light             > snuff to=what
burn                                             by:person what:drawn        > burn by=none to=what

eat bite taste sip drink swallow munch chew share devour lick gulp nibble try  what:food/drink/vessel/small  > eat what=what
eat drink feast dine lunch                       by:alive                    > eat what=with
pour stir tip                                    what:drink/vessel           > pour what=what to=in/on/to
cook stir fry boil bake roast mix prepare toss   by:person                   > work to=what/in tool=spoon
smoke                                            by:person                   > work to=what tool=cigarette
write sign scribble type                         by:person                   > write to=what/on
type                                             by:person                   > write to=what
read study examine inspect                       what:paper                  > perform what=what
read                                             by:person                   > perform what=what tool=logbook
draw sketch paint                                by:person                   > work to=what/on tool=paintbrush
play strum practise practice                     by:person what:music        > perform what=what
play                                             by:music                    > perform
play                                             what:game                   > work to=what
knit sew embroider mend                          by:person                   > work to=what tool=knitting
clean wash wipe polish scrub dust oil rinse      by:alive                    > work to=what/off
brush comb                                       by:person                   > work to=what tool=hairbrush
sweep mop rake                                   by:person                   > work to=what tool=broom
dig bury                                         by:alive                    > work to=in/what tool=shovel
water                                            what:plant                  > work to=what tool=wateringcan
plant                                            by:person what:drawn        > place what=what to=in
chop hew                                         by:person                   > work to=what tool=axe
cut slice carve snip                             by:person what:drawn        > break to=what tool=knife
hammer forge                                     by:person                   > work to=what tool=hammer
repair fix build make craft assemble wind        by:person                   > work to=what
photograph film                                  by:person                   > work to=what tool=camera
touch stroke pat pet poke                        by:person what:alive/head   > work to=what
touch poke                                       by:person                   > work to=what/on
feed                                             by:person                   > work to=what pose=offer
tear rip                                         by:person what:small        > tear what=what
break smash shatter crush destroy split crack rip by:alive what:drawn        > break to=what
untie unfasten loosen                            by:person                   > untie to=what
tie lace                                         by:person "shoes?|laces?|boots?"  > pose pose=lace
juggle                                           by:person                   > juggle
ring                                             by:person what:phone        > work to=what
ring buzz vibrate                                by:drawn                    > shake
answer                                           what:phone                  > take what=what
hang                                             by:person what:drawn        > place what=what to=on
use work operate steer handle                    by:person what:drawn        > work to=what
`);
