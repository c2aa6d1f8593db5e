import { rowsIn } from '../rows';

/** Whoever or whatever gets from one place to another. */
export const ways = rowsIn(`
ride fly sit                                     by:alive what:winged        > go mount=what way=air fast
ride fly sit                                     by:alive on:winged          > go mount=on way=air fast
ride drive sail steer fly                        by:alive what:mount/vehicle "cloud|clouds|sky|air" > go mount=what way=air fast
ride gallop race drive cycle steam fly           by:person what:mount/vehicle > go mount=what fast
drive ride steer pilot                           by:alive what:vehicle/mount  > go mount=what fast
ride                                             by:person what:beast         > go mount=what fast
ride gallop                                      by:person on:beast           > go mount=on fast
catch reach                                      by:alive what:vehicle       > chase to=what fast
ride gallop race sit travel                      by:person on:mount          > go mount=on fast
ride drive travel sail row                       by:alive in:vehicle/vessel  > go mount=in fast
ride surf catch                                  by:alive "waves?|surf\\w*" > go mount=+surfboard fast
surf                                             by:alive                    > go mount=+surfboard fast
ski snowboard                                    by:alive                    > go mount=+snowboard fast
skateboard                                       by:alive                    > go mount=+skateboard fast
sled sledge toboggan                             by:alive                    > go mount=+sled fast
ride go race crash come pass                     by:cyclist                  > go mount=+bicycle fast
ride go race crash come pass                     by:biker                    > go mount=+motorcycle fast
ride gallop                                      by:person                   > go mount=+horse fast
come go race run arrive leave cross pass travel wander trot wait  by:rider                    > go mount=+horse fast
cycle pedal bike bicycle                         by:person what:none          > go mount=+bicycle fast
ride gallop race drive cycle                     by:alive                    > go fast
pull draw roll                                   +up by:vehicle              > arrive
look stare gaze watch peer peek glance           off/through:window by:alive  > look to=off/through
fly                                              by:person what:kite         > perform what=what
take make                                         by:alive "first_steps"    > stand
take make                                        by:alive "step|steps"          > go
row paddle                                       by:alive what:boat          > go mount=what
row paddle                                       by:alive                    > go mount=+rowboat
crash                                            by:person                   > fall way=down
mount                                            what:mount                  > mount to=what
get climb clamber hop jump leap step swing scramble  on:mount/vehicle/seat by:alive  > mount to=on
get climb clamber hop jump leap step squeeze pile slip  into:vehicle/boat/seat/vessel by:alive > board to=into
get climb clamber hop jump leap step slip         in:vehicle/boat/seat by:alive > board to=in
get climb clamber hop jump leap step slip slide tumble  off:vehicle/boat/mount/seat by:alive > alight to=off
get climb clamber crawl hop jump pop             off:vessel/openable by:person > within to=off
dismount                                         > alight to=off
miss                                             by:alive what:vehicle       > leave by=what to=by
meet                                             by:thing what:drawn         > approach to=what
follow                                           by:animal what:alive        > follow to=what
follow trot                                      by:animal after:alive       > follow to=after
chase follow pursue hunt stalk                   what:alive/vehicle          > chase to=what fast
escape flee                                      by:alive                    > leave fast
back shrink step                                 away:any by:alive           > feel feel=fear to=away
get climb                                        on:mount by:alive           > mount to=on
land fall drop splat                             on:alive/body by:thing      > fall to=on
leave depart                                     by:drawn                    > leave
come return get go                               +home/back/in by:drawn      > arrive
show turn                                        +up by:drawn                > appear
arrive return come                               by:drawn at:none            > arrive
stop halt                                        by:alive at:place           > arrive
enter                                            what:drawn                  > enter to=what
approach                                         what:drawn                  > approach to=what
meet                                             what:person                 > greet to=what
meet                                             by:many                     > greet

walk step go storm run                           +out off:none by:alive      > leave
walk run rush step come go burst stroll          into:room by:alive          > arrive
walk run rush step come burst stroll stride      +in by:alive                > arrive
walk run rush ride drive swim flee go            away:any by:alive           > go fast
come reach                                       +out by:hand                > -
climb walk run step go come burst                +out by:alive               > exit to=off
walk run step go come burst                      off:built                   > exit to=off
walk run step go come burst emerge appear        off:any by:alive            > arrive
walk run step go come burst emerge               off:any by:drawn            > appear
emerge appear show turn                          +up by:person               > arrive
jump leap pop spring burst step come emerge appear rise storm pounce "from_behind" by:alive > arrive
jump leap pop spring burst                       +up/out near:drawn "behind" by:alive > arrive
run rush hurry dash sprint charge storm          at:alive                    > approach to=at fast
run rush hurry dash sprint                       +up by:alive                > approach to=at fast
run rush hurry dash sprint jog race charge       by:alive                    > go fast
walk go come stroll step                         at:alive                    > approach to=at
fly float soar                                   +away/off by:alive          > soar
fly jump climb leap hop go run escape slip       +out what:window by:alive   > leave
fly jump climb leap hop go run escape slip       off:window by:alive         > leave
fly float soar drift go sail                     +up/away/off by:loose       > soar
jump leap burst breach hop spring splash rise    off:water by:swimmer        > leap to=near/over
jump leap hop vault                              "over" over:any by:swimmer  > leap to=over way=over
jump leap breach hop                             by:swimmer                  > leap to=over/near way=over
drive fall roll plunge crash go skid fly swerve  +off by:vehicle what:edge   > dive
drive fall roll plunge crash go skid fly swerve  off/over:edge by:vehicle    > dive
walk go drive sail fly ride run                  +away/off by:drawn          > leave
walk march stroll wander tiptoe creep sneak crawl limp hike pace stride step wade shuffle trudge go come move patrol pass cross travel by:alive > go
swim                                             by:alive                    > go way=water
dive jump                                        by:player                   > catch what=+ball
dive                                             by:alive                    > dive
jump leap hop climb                              on:mount by:alive           > mount to=on
jump bounce hop                                  "jumping|bouncing|jumps?_up_and_down|bounces?|jumps?_around" on:seat by:alive > hop to=on pose=bounce
jump leap hop land fly                           on:hand by:animal           > land to=on
jump leap hop climb                              on:body by:alive            > hop to=on
fall slip tumble trip                            in:water by:person          > dive to=in
jump leap hop splash stomp                       in:water "puddles" by:person > hop
jump leap hop splash dive                        in:water by:person          > dive to=in what=off
jump leap dive                                   +in by:person               > dive to=in what=off
jump leap hop                                    on:drawn by:alive           > hop to=on
jump leap hop vault                              "over" over:any by:alive    > hop to=over way=over
jump leap hop skip vault spring bounce clear     by:alive                    > hop to=over/through way=over
climb                                            by:alive                    > climb to=what/up way=up
slide                                            by:person "wall|floor"      > pose pose=rest
slide drop fall                                  by:person "knee|knees"          > pose pose=kneel
fall trip stumble tumble slip collapse faint slide by:alive                  > fall way=down
fall drop tumble rain                            by:drawn                    > fall
fly soar glide                                   by:alive                    > soar
fly                                              by:drawn                    > go way=air
float drift hover levitate                       by:drawn                    > hover
land alight settle                               by:drawn                    > land to=on
swoop                                            by:animal                   > swoop to=at/what
circle orbit                                     by:drawn                    > hover to=what
turn                                             +round/around/back by:alive > turn to=at
turn                                             by:alive what:none          > turn to=at
run turn                                         +backwards by:thing         > turn pose=circle
spin turn rotate                                 by:thing                    > turn pose=circle
swing                                            by:person                   > pair pose=swing
sail row paddle cruise drift steam               by:drawn                    > go
pull roll drive come                             +in/up/over by:vehicle      > arrive
drive speed race roll pull pass go come move cross travel push rush  by:vehicle/boat what:none > go
drive speed race roll pass cross                 by:vehicle/boat             > go
roll                                             by:thing                    > go
crash smash collide                              by:drawn                    > crash to=in/on/with
park stop                                        by:vehicle                  > arrive
take lift launch blast                           +off by:vehicle             > soar
board                                            what:vehicle                > board to=what
lead                                             by:alive what:alive         > go by=by+what
lead                                             by:alive                    > go
emerge appear surface arise                      by:drawn                    > appear
come go rise                                     +up by:thing                > appear
rise                                             by:drawn                    > soar
disappear vanish fade dissolve                   by:drawn                    > vanish
sink                                             by:drawn                    > sink
`);
