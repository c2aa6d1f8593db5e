import { rowsIn } from '../rows';

/** Whoever or whatever gets from one place to another. */
export const ways = rowsIn(`
ride gallop race drive cycle steer fly           by:person what:mount/vehicle > go mount=what fast
ride gallop race sit travel                      by:person on:mount          > go mount=on fast
ride drive travel                                by:person in:vehicle        > go mount=in fast
ride gallop race drive cycle                     by:alive                    > go fast
mount                                            what:mount                  > mount to=what
dismount                                         > alight to=from/off
chase follow pursue hunt stalk                   what:alive                  > chase to=what fast
chase follow pursue                              what:drawn                  > chase to=what fast
escape flee                                      by:alive                    > leave fast
leave depart                                     by:alive                    > leave
arrive return come                               by:alive at:none            > arrive
enter                                            what:drawn                  > enter to=what
approach                                         what:drawn                  > approach to=what
meet                                             by:many                     > greet
meet                                             what:person                 > greet to=what

climb walk run step go come                      +out by:alive               > exit to=off
run rush hurry dash sprint charge storm          at:alive                    > approach to=at fast
run rush hurry dash sprint                       +up by:alive                > approach to=at fast
run rush hurry dash sprint jog race charge       by:alive                    > go fast
walk go come stroll step                         at:alive                    > approach to=at
walk go come step                                +in by:alive                > arrive
walk go drive sail fly ride run                  +away/off by:drawn          > leave
walk march stroll wander tiptoe creep sneak crawl limp hike pace stride step wade shuffle trudge go move patrol by:alive > go
swim                                             by:alive                    > go way=water
dive                                             by:alive                    > dive
jump leap hop                                    on:mount                    > mount to=on
jump leap                                        in:water                    > dive
jump leap hop skip vault spring bounce           by:alive                    > hop to=over way=over
climb                                            by:alive                    > climb to=what/up way=up
fall trip stumble tumble slip collapse faint     by:alive                    > fall way=down
fall drop tumble rain                            by:thing                    > fall
fly soar glide                                   by:alive                    > soar
fly                                              by:drawn                    > go way=air
float drift hover levitate                       by:drawn                    > hover
land alight settle                               by:drawn                    > land to=on
swoop                                            by:animal                   > swoop to=at/what
circle orbit                                     by:drawn                    > hover to=what
spin turn rotate                                 by:thing                    > turn pose=circle
turn                                             +round/around by:alive      > turn to=at
turn                                             by:alive what:none          > turn to=at
swing                                            by:person                   > pair pose=swing
sail row paddle cruise drift steam               by:drawn                    > go
drive speed race roll pull pass stop             by:vehicle                  > go
roll                                             by:thing                    > go
crash smash collide                              by:drawn                    > crash to=in/on/with
park stop                                        by:vehicle                  > arrive
take lift launch blast                           +off by:vehicle             > soar
disembark                                        > alight
board                                            what:vehicle                > board to=what
lead                                             by:alive                    > go
emerge appear surface arise                      by:alive                    > appear
emerge appear                                    by:drawn                    > appear
rise                                             by:drawn                    > soar
disappear vanish fade dissolve                   by:drawn                    > vanish
sink                                             by:drawn                    > sink
cross                                            by:drawn                    > go
`);
