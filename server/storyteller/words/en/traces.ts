import type { Done } from '../../../world/story';

/** What is still to be seen, a turn or two later, of what was done to {thing}. */
export const traces: Partial<Record<Done, string[]>> = {
  put: [
    '{Thing} {is} still {there}. Everybody has got used to it by now, except {thing}.',
    'Nobody has moved {thing}. You have seen two people think of it.',
  ],
  tie: ['{Thing} {has} not come undone. You look, now and then, and try not to be seen looking.'],
  clean: [
    'You can tell {thing} from everything else here, at a glance, by how clean {it} {is}.',
    '{who} has been looking at {thing}, and has quietly begun to polish something.',
  ],
  plant: ['You look across to where you put {thing}. It is far too early. You look all the same.'],
  write: [
    'Out of the corner of your eye you can still see {thing}. It has not got any worse. It may even be *growing* on people.',
  ],
  make: ['{who} has picked up {thing} again, when nobody was looking, and is turning {them} over.'],
  break: [
    'Somebody has swept what is left of {thing} into a neat little heap.',
    'There is still a bit of {thing} in your shoe.',
  ],
  throw: ['Once in a while somebody glances over to where {thing} went.'],
  wear: ['You had forgotten that you still have {thing} on. Nobody else has.'],
  take: ['You can feel {thing} on you, every time you move. It is not uncomfortable. It is only *there*.'],
  steal: ['You have not dared to look at {thing} yet. You only know, all the time, which pocket.'],
  cover: ['Nobody has found {thing}. Nobody, it must be said, has looked.'],
  wet: ['{Thing} {is} dripping still, more and more slowly, like somebody winning an argument.'],
  move: ['There is a mark on the floor where {thing} used to be.'],
  open: ['Nobody has thought of shutting {thing} again.'],
  close: ['{Thing} {is} still shut. It has made a surprising difference to the draught.'],
  give: ['{who} has still got {thing}, and is holding on with both hands.'],
  eat: ['You can still taste {thing}. It is not the worst thing that has happened today.'],
  warm: ['You can still feel the warmth of {thing} from here.'],
  christen: ['“And how is {said}?” says {who}. {said} is very well.'],
  touch: ['Your fingers still know what {thing} felt like.'],
  fill: ['{Thing} {is} just as you left {them}. Nobody dares to go near, in case it should spill.'],
};
