import { rowsIn } from '../rows';

/** What people do with no more than themselves: faces, voices, and how they stand, sit and lie. */
export const bodies = rowsIn(`
smile grin beam                                  > feel feel=smile to=at
laugh giggle chuckle cackle                      > feel feel=laugh to=at/with
cry weep sob                                     > feel feel=crying
shout yell scream shriek                         by:person                   > feel feel=shout
gasp start startle wince                         > feel feel=surprise
frown scowl glare sulk                           > feel feel=anger to=at
blush                                            > feel feel=smile
yawn                                             > feel feel=tired
wink                                             > feel feel=wink
sigh                                             > feel feel=sorrow
think wonder remember imagine dream              by:person                   > feel feel=thinking to=about
worry                                            > feel feel=worry
fear                                             > feel feel=fear
breathe                                          +in/out                     > feel feel=calm
breathe blow                                     by:person what:window       > work to=what
blink nod                                        > pose pose=nod
feel be become get go look seem turn             "silent|quiet|still"        > feel feel=calm
feel be become get look seem                     "sad|lonely|unhappy"        > feel feel=sorrow
feel be become get look seem                     "angry|furious|mad"         > feel feel=anger to=at
feel be become get look seem                     "scared|afraid|frightened|terrified"  > feel feel=fear to=at
feel be become get look seem                     "surprised|amazed|shocked|astonished" > feel feel=surprise to=at
feel be become get look seem                     "happy|glad|delighted|proud" > feel feel=smile
feel be become get look seem                     "worried|nervous|anxious"   > feel feel=worry
feel be become get look seem                     "tired|exhausted|sleepy"    > feel feel=tired
freeze pause                                     by:person                   > feel feel=surprise

say tell speak talk whisper explain announce ask answer reply call mutter  "whisper\\w*" what:person  > speak pose=whisper to=what
whisper                                          > speak pose=whisper to=to/at/in
say tell speak talk explain announce ask answer reply call mutter argue chat promise beg order greet  by:alive > speak to=to/what/at/with
sing hum                                         by:person                   > feel feel=sing
read                                             +out                        > speak to=to
cheer applaud celebrate                          > pose pose=up
clap                                             > pose pose=clap
wave                                             by:person what:none         > pose pose=wave to=at
salute                                           > pose pose=salute to=what/at
bow curtsey curtsy                               by:person                   > pose pose=bow to=at
bow lower hang bend                              what:head                   > pose pose=bow
shake                                            what:head by:person         > pose pose=deny
turn tilt move raise lift                        what:head                   > look to=at
kneel                                            > pose pose=kneel to=at
pray                                             > pose pose=pray
point gesture reach                              by:person                   > pose pose=point to=at
stretch                                          > pose pose=up
shrug                                            > pose pose=explain
cover hide                                       what:head/eyes              > feel feel=surprise
wipe dry                                         what:eyes/head              > feel feel=crying

sit                                              +down                       > pose pose=sit to=on
sit lean rest slump perch                        by:alive                    > stay
lie                                              +down                       > pose pose=lie
lie                                              by:alive                    > stay
stand get rise                                   +up                         > stand
stand wait linger live stay remain exist pose    by:drawn                    > stay
stop halt pause                                  > stay
sleep snooze doze nap                            > feel feel=asleep
fall drop nod                                    +asleep/off "asleep"        > feel feel=asleep
fall                                             by:person "asleep"          > feel feel=asleep
wake awaken                                      > wake
get                                              +up                         > stand
hide                                             by:alive what:none          > hide to=near/in
hide                                             by:person what:small        > hide to=what
crouch duck bend                                 by:person                   > pose pose=kneel
peek peer                                        by:alive                    > hide to=near
shiver tremble                                   by:person                   > feel feel=fear
meditate                                         > pose pose=lotus
dance waltz twirl tango                          by:alive                    > dance to=with
perform                                          by:person                   > dance
train exercise practise practice                 by:person                   > pose pose=up
watch see look stare gaze glance observe regard eye study spot notice behold inspect  by:alive  > look to=what/at/in/through
listen hear                                      by:alive                    > feel feel=thinking to=at/what
smell sniff                                      by:alive                    > look to=what/at
search hunt look                                 by:alive                    > look to=what/at
recognise recognize realise realize understand   by:alive                    > feel feel=surprise to=what
`);
