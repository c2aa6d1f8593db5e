import { rowsIn } from '../rows';

/** What people do with no more than themselves: faces, voices, and how they stand, sit and lie. */
export const bodies = rowsIn(`
hold stay linger                                 on:head what:none           > feel by=on feel=calm
smile grin beam                                  by:alive                    > feel feel=smile to=at
laugh giggle chuckle cackle                      by:alive                    > feel feel=laugh
cry weep sob                                     by:alive                    > feel feel=crying
tear                                             +up what:none               > feel feel=crying
shout yell scream shriek                         by:alive                    > feel feel=shout
gasp startle wince sneeze cough                  by:person                   > feel feel=surprise
surprise amaze shock                             by:none what:alive          > feel by=what feel=surprise
frown scowl glare sulk                           by:alive                    > feel feel=anger to=at
blush                                            > feel feel=smile
yawn                                             by:alive                    > feel feel=tired
wink                                             by:alive                    > feel feel=wink
sigh                                             by:alive                    > feel feel=sorrow
think wonder remember imagine dream              by:alive                    > feel feel=thinking to=about
worry                                            by:alive                    > feel feel=worry
panic freak                                      by:alive                    > feel feel=fear
fear                                             by:alive                    > feel feel=fear
breathe                                          by:alive                    > feel feel=calm
nod                                              by:alive                    > pose pose=nod
feel be become get go look seem turn fall        "silent|quiet|still"        > feel feel=calm
feel be become get look seem                     "sad|lonely|unhappy"        > feel feel=sorrow
feel be become get look seem                     "angry|furious|mad"         > feel feel=anger to=at
feel be become get look seem                     "scared|afraid|frightened|terrified" > feel feel=fear to=at
feel be become get look seem                     "surprised|amazed|shocked|astonished" > feel feel=surprise to=at
feel be become get look seem                     "happy|glad|delighted|proud" > feel feel=smile
feel be become get look seem                     "worried|nervous|anxious"   > feel feel=worry
feel be become get look seem                     "tired|exhausted|sleepy"    > feel feel=tired
freeze pause                                     by:person                   > feel feel=surprise

say tell speak talk explain announce ask answer whisper  "ear|ears|whisper\\w*" by:person > speak pose=whisper to=to/at/in/what
say read                                         by:paper                    > look
say                                              "grace|prayer"              > pose pose=pray
say tell speak talk explain announce ask answer reply call mutter argue chat promise beg order shout whisper practise practice  by:alive > speak to=to/what/at/with
sing rock                                        by:person what:baby         > cradle what=what
whistle                                          by:person                   > feel feel=sing
sing hum                                         by:person                   > feel feel=sing
cheer applaud celebrate                          by:alive                    > pose pose=up
go get                                           "wild|crazy|nuts" by:alive > pose pose=up
clap                                             by:alive                    > pose pose=clap
get receive take                                 by:hero what:drawn          > feel feel=smile to=what
wave greet nod bow                               by:hero by:thing            > feel feel=smile
wave                                             by:person                   > pose pose=wave to=at
salute                                           by:alive                    > pose pose=salute to=what/at
bow curtsey curtsy                               by:alive                    > pose pose=bow to=at
bow lower hang bend                              what:head                   > pose pose=bow
shake                                            what:head by:person         > pose pose=deny
turn tilt move raise lift                        what:head                   > look to=at
snap                                             by:person what:hand         > pose pose=point
kneel                                            by:alive                    > pose pose=kneel to=at
pray                                             > pose pose=pray
point gesture reach                              by:person                   > pose pose=point to=at/what
stretch                                          by:alive                    > pose pose=up
shrug                                            > pose pose=explain
touch hold rub cover hide                        by:person what:own          > feel feel=surprise
wipe dry                                         by:person what:part         > feel feel=crying

sit                                              +down                       > pose pose=sit to=on
sit lean rest slump perch                        by:alive                    > stay
lie                                              +down                       > pose pose=lie
lie                                              by:alive                    > stay
stand get rise                                   +up by:alive                > stand
stand wait linger live stay remain exist pose    by:drawn                    > stay
stick                                            by:drawn what:none          > stay
stop halt pause                                  by:drawn                    > stay
die                                              by:vehicle                  > fume
die                                              by:alive                    > feel feel=asleep
sleep                                            "to_sleep"                  > -
sleep snooze doze nap snore                      by:alive                    > feel feel=asleep
ring knock                                       by:person what:none         > arrive
fall drop nod                                    +asleep/off "asleep"        > feel feel=asleep
wake awaken                                      by:alive                    > wake
hide                                             by:crowd what:none near:none in:none > leave fast
hide                                             by:person what:none near:none in:none > hide to=+barrel
hide                                             by:person what:none near:none in:room  > hide to=+curtain
hide                                             by:person what:none near:none in:place > hide to=+barrel
hide                                             by:alive what:none          > hide to=near/in
hide                                             by:alive what:part          > feel feel=worry
crouch duck bend                                 by:person                   > pose pose=kneel
peek peer                                        by:alive                    > hide to=near
shiver tremble                                   by:person                   > feel feel=fear
meditate                                         > pose pose=lotus
dance waltz twirl tango                          by:alive                    > dance to=with
dance waltz twirl tango                          by:alive with:thing         > dance
perform                                          by:person                   > dance
train exercise                                   by:person                   > pose pose=up
stare look watch turn gape                       by:crowd at/what:alive      > look; feel by=at/what feel=worry
face                                             by:alive what:alive         > look to=what
watch see look stare gaze glance observe regard eye study notice behold inspect  at:us by:alive > look pose=camera
look stare gaze glance                           +up by:alive                > look to=at/in way=up
look stare gaze glance                           +down by:alive              > look to=at/in way=down
watch see look stare gaze glance observe regard eye study spot notice behold inspect examine  by:alive  > look to=what/at/in/through
listen hear                                      by:alive at:drawn           > look to=at
listen hear                                      by:alive                    > feel feel=thinking
smell sniff                                      by:alive                    > look to=what/at
search hunt                                      by:alive                    > look to=what/at
recognise recognize realise realize understand find notice by:alive          > feel feel=surprise to=what
`);
