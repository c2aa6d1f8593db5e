import { rowsIn } from '../rows';

/** What hands do with things, and what becomes of these. */
export const hands = rowsIn(`
open                                             by:eyes what:none           > wake pose=eye
open                                             what:eyes                   > wake pose=eye
open                                             by:person what:eyes         > reveal pose=eyes
hover reach hang stop move float rest            by:hand any:drawn           > work to=any
open unlock unfold unroll unwrap uncork pry unseal unbolt spread  by:alive what:drawn  > open to=what
open unfold fly swing burst slide creak spring   +open by:drawn what:none    > open by=none to=by
open unfold                                      by:drawn what:none          > open by=none to=by
open unlock                                      what:drawn                  > open by=none to=what
close shut                                       by:alive what:eyes          > feel feel=asleep
close shut slam lock fold                        by:alive what:openable      > close to=what
close shut slam bang                             by:openable                 > close by=none to=by
close shut                                       by:drawn what:none          > close by=none to=by
flip overturn upend tip                          by:none what:drawn          > tip by=none to=what
flip turn leaf                                   what:paper                  > leaf to=what
flip press push hit switch pull flick turn       "button|buttons|switch|switches|dial|key|knob" by:alive > work to=what
pull yank throw                                  "lever"                     > open to=what
turn switch                                      +off/out by:alive           > snuff to=what
turn switch                                      +on by:alive                > kindle to=what
turn twist move tilt                             by:alive what:small         > work to=what

take pull kick slip strip                        +off by:alive what:worn     > doff what=what
remove doff                                      by:alive what:worn          > doff what=what
put pull slip tie fasten strap throw             +on by:drawn what:worn      > don what=what
put slip place lower fasten pin                  by:alive what:worn on:alive/head > place what=what to=on
lower put place                                  by:none what:hat on:person  > don by=on what=what
try                                              +on what:worn               > don what=what
try                                              on:worn                     > don what=on
don wear                                         by:person what:worn         > don what=what
don wear                                         by:animal what:worn         > don what=what
snap flick flip                                  "shut|closed" by:alive what:drawn > close to=what
snap flick flip                                  "open" by:alive what:drawn > open to=what
adjust straighten                                by:person                   > feel feel=calm

take hold grab clasp squeeze shake               by:person what:hand         > greet to=what
put lift take carry                              what:alive "shoulder|shoulders"     > haul to=what pose=shoulders
hold lift raise                                  +up by:alive what:alive     > haul to=what pose=aloft
pick scoop lift swing hold carry take put        by:alive what:alive         > haul to=what
hold rock cradle                                 what:baby                   > cradle what=what
take steal pick grab snatch seize collect fetch pluck draw retrieve find discover pull slip buy get  by:person what:small  > take what=what to=off/in
dig                                              by:animal                   > dig what=what
pull                                             +out by:animal what:small   > dig what=what
steal snatch take grab catch get find fetch  by:animal what:drawn  > take what=what to=off/in
carry bring hold                                 by:animal what:small        > wield what=what
find discover notice spot                        what:drawn                  > approach to=what; look to=what
search rummage                                   what:openable               > open to=what
search look hunt                                 by:alive what:drawn         > look to=what
catch                                            by:person what:small        > catch what=what
catch save grab                                  by:alive what:alive         > hug to=what pose=catch
save rescue catch                                by:person what:small        > catch what=what
lift catch hold put carry                        by:alive what:large         > haul to=what

swap exchange trade                              by:many what:small          > give what=what
give hand pass offer return bring lend sell swap hand throw  what:small to:alive > give what=what to=to
give hand pass offer return bring hold           what:small at:alive         > give what=what to=at
give hand pass offer return                      what:small                  > give what=what to=at
feed                                             by:alive to/at:alive        > work to=to/at pose=offer
feed                                             what:food to/at:alive       > give what=what to=to/at
draw paint write scribble doodle                 by:alive on:head            > pair pose=soothed to=on
feed                                             what:alive                  > work to=what pose=offer
slide push                                       what:small on:surface       > slide what=what to=on
slide                                            "headphone|headphones|earphone|earphones"    > pair pose=wired to=to
put place lay set drop slip hide tuck leave plant stab stick  by:alive what:small any:drawn > place what=what to=on/in/near
put place lay set stab stick                     by:alive what:small         > place what=what
put lay place rest press                         what:hand on:alive/head     > work to=on
put lay place rest press                         what:hand any:drawn         > work to=any
take get                                         by:alive "slice|piece|bite|sip" > eat what=what/with
drop lose release                                by:alive what:loose         > soar by=what to=by
release free let send                            by:alive what:loose "sky|air|free|fly|go|goes" > soar by=what to=by
drop spill lose release                          by:alive what:drawn         > drop what=what
throw toss hurl fling cast                       +up by:alive what:small     > throw what=what
throw toss hurl fling cast                       by:alive what:drawn         > throw what=what to=at/in/on
throw toss                                       by:alive what:none          > throw what=+ball
slam bang thump                                  by:alive what:small         > place what=what to=on
shake                                            by:person what:small        > shake to=what
shake                                            "hands"                     > greet to=with/what

hold raise lift wave show swing wield brandish turn  +up/over by:alive what:small > wield what=what
hold reach stretch                               +out by:alive what:hand     > pose pose=offer to=at
lift raise show wield brandish wave unsheathe shine point press  by:alive what:small > wield what=what
hold carry have clutch                           by:alive what:small         > wield what=what slight
walk lead                                        by:person what:animal       > follow by=what to=by
walk lead                                        by:person what:person       > go by=by+what
slip pull take draw                              by:alive what:small off:alive/hand > take what=what to=off
carry bring                                      by:person what:thing up/through/into:any > go holds=what
carry bring                                      +in/up/home by:person what:thing > arrive holds=what
hold raise                                       by:person what:umbrella     > wield what=what to=over
drag haul pull tow carry bring                   by:alive what:large         > haul to=what
pull push drag shove haul roll move              by:alive what:large         > push to=what
push knock tip shove sweep bat                   by:animal what:small        > tip to=what
push shove                                       by:person what:vehicle      > push to=what
push knock tip                                   by:alive what:small         > tip to=what
push knock tip pull throw run bump crash         +over/down by:alive what:drawn      > tip to=what
knock push tip pull throw run bump crash         over:large by:alive         > tip to=over
burn char overcook scorch                        by:person what:food         > burn by=what; feel feel=surprise to=what
load pack stuff fill                             by:person what:drawn        > work to=what

light kindle ignite                              by:alive "cigarette|pipe"   > kindle to=what
light kindle ignite                              by:alive what:light/fire/small > kindle to=what
light                                            +up by:drawn                > glow
light                                            by:light what:none          > kindle by=none to=by
set                                              on:fire what:drawn          > burn by=none to=what
extinguish snuff douse                           what:drawn                  > snuff to=what
blow                                             by:alive off:drawn          > work to=off
play                                             by:alive "note|notes|song|tune|melody|waltz" > perform what=+piano
blow                                             +out what/any:light         > snuff to=what/any
blow                                             +out what:light on:food     > snuff to=what+on
blow                                             by:alive what:phone/music/whistle > perform what=what
blow breathe                                     by:alive on:drawn "frost|ice|snow" > freeze by=none to=on
blow breathe                                     by:alive on:drawn           > work to=on
start                                            by:alive what:drawn         > work to=what
burn                                             by:person what:small        > wield what=what
burn                                             by:person what:drawn        > burn by=none to=what
release free let send                            by:alive what:drawn "sky|air|free|fly|go" > hover by=what
pull take lift draw                              by:person what:animal off:worn/vessel > take what=what to=off
pull take lift draw                              what:alive off:vessel/worn  > within by=what to=off

share                                            by:alive with:alive what:small > give what=what to=with
bite                                             by:alive in/into:any        > eat what=in/into
share                                            by:many what:food/drink/vessel > eat what=what
share                                            by:many what:drawn          > stay holds=what
eat bite taste sip drink swallow munch chew share devour lick gulp nibble try  by:alive what:food/drink/vessel > eat what=what
eat devour                                       by:animal what:person "them|them_all" > eat
eat drink feast dine lunch                       by:alive                    > eat what=what/with
turn flip                                        +over by:alive what:small   > turn to=what
pour                                             by:alive off:vessel         > pour what=off to=in/on
pour tip                                         by:alive what:drink/vessel  > pour what=what to=in/on/to
pour                                             by:none what:drink          > pour by=none what=what to=on/in
cook stir fry boil bake roast mix prepare brew   by:person                   > work to=what/in tool=spoon
smoke                                            by:person                   > work to=what tool=cigarette
type hack code                                   by:alive                    > work to=on
write sign scribble                              by:alive                    > write to=on/what
sign write                                       what:paper                  > write to=what
read study examine inspect                       by:alive what:paper         > perform what=what to=to/at
read                                             by:person                   > perform to=to/at what=what tool=logbook
draw sketch                                      by:person what:drawn "pictures?|portraits?|drawings?|sketch|map|maps|faces?|hearts?|circles?" > work to=what/on tool=pencil
draw sketch paint                                by:person what:own          > feel feel=calm
draw sketch paint                                by:person                   > work to=what/on tool=paintbrush
play strum practise practice drum                by:alive what:music         > perform what=what
play strum drum                                  by:person on:drawn          > work to=on
play                                             by:music                    > perform
play                                             by:alive what:game          > work to=what
knit sew embroider                               by:person                   > work to=what tool=knitting
clean wash wipe polish scrub dust oil rinse mend by:alive what:drawn         > work to=what
peel                                         by:alive what:drawn         > work to=what tool=knife
wipe wash brush                                  by:alive off:drawn          > work to=off
brush scrub clean                                by:person "teeth"           > work tool=toothbrush
brush comb                                       by:person                   > work to=what tool=hairbrush
sweep mop rake                                   by:person                   > work to=what tool=broom
fish angle                                       by:alive                    > work tool=fishingrod
dig bury                                         by:person                   > work to=in/what tool=shovel
water                                            by:alive what:drawn         > work to=what tool=wateringcan
chop hew                                         by:person                   > work to=what tool=axe
tip lift raise                                   by:alive what:hat           > doff what=what
press put lean                                   what:own any:window/glass   > look to=any
ring press push                                  "doorbell|bell" by:person   > work to=what
kiss hug                                         by:person what:small        > wield what=what
switch turn go                                   +on by:thing                > kindle by=none to=by
braid plait                                      by:many                     > pair pose=plaited
braid plait                                      by:person what:alive/locks  > pair pose=plaited to=what
cut snip trim chop shave hack crop slice         by:person what:locks        > work to=what pose=haircut
shave                                            by:person what:none         > work pose=haircut
break cut bump hurt burn hit stub prick sprain twist bite scratch  by:person what:own  > feel feel=shout pose=hurt
share                                            by:many what:umbrella       > wield what=what to=by
put pitch set build                              by:alive "tents?"           > handle to=what pose=making
cut slice carve snip                             by:person what:small        > break to=what tool=knife
cut hack                                         by:person                   > work to=what/through tool=axe
hammer forge                                     by:person                   > work to=what tool=hammer
repair fix build make craft assemble wind fold bake by:person what:drawn     > work to=what
photograph film                                  by:person                   > work to=what tool=camera
touch stroke pat caress                          by:person what:head         > pair pose=soothed to=what
touch stroke pat pet poke                        by:alive what:alive         > work to=what
touch poke                                       by:alive                    > work to=what/on
tear rip                                         by:person what:small        > tear what=what
break smash shatter crush destroy split crack rip by:alive what:drawn        > break to=what
untie unfasten                                   by:person                   > untie to=what
tie lace                                         by:person "shoe|shoes|lace|laces|boot|boots" > pose pose=lace
juggle                                           by:person                   > juggle
ring                                             by:person what:phone        > work to=what
ring buzz vibrate                                by:thing                    > shake
stop park                                        by:person what:mount/vehicle > arrive mount=what
pull push                                        by:person what:none         > feel feel=worry
answer                                           what:phone                  > take what=what
open                                             by:beast what:door          > open by=none to=what; look to=what
hang                                             by:person what:drawn        > place what=what to=on
hang                                             +up by:person               > work to=what
use work operate steer handle fasten hold        by:person what:drawn        > work to=what
`);
