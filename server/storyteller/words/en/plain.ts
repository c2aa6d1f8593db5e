import type { Common } from '../../../world/story';

/** What is told of a moment where the story has nothing left to say to it: as little as is true. */
export const plain: Record<Common, string[]> = {
  given: ['“Thank you,” says {who}.'],
  held: ['{Who} lets you.', '{Who} stays close.'],
  hurt: ['“Don’t,” says {who}.', '{Who} moves out of your reach.'],
  taken: [],
  broken: [],
  made: [],
  looked: [],
  eaten: [],
  gone: [],
  played: [],
  rested: [],
  left: ['You get a little way. Then you turn round.', 'You do not get far. {Who} is still there when you come back.'],
  needed: ['“Not that,” says {who}. “We need it.”', '{Who} gets there first, and holds on to it.'],
  kind: ['“Thank you,” says {who}.', '“That’s kind,” says {who}.'],
  rude: ['{Who} does not answer that.', '“That’s enough,” says {who}.'],
  refused: ['“All right,” says {who}. “You don’t have to.”', '“No, then,” says {who}.'],
  told: ['“I see,” says {who}.', '“I didn’t know that,” says {who}.', '{Who} listens.'],
  bidden: ['“All right,” says {who}, and does.', '{Who} does as you ask.'],
  whether: [
    '“Yes,” says {who}.',
    '“No,” says {who}.',
    '“Yes,” says {who}. “I think so.”',
    '“No,” says {who}. “Not that I know of.”',
  ],
  asked: ['“I don’t know,” says {who}.', '“I’m not sure,” says {who}.', '{Who} has no answer to that.'],
};
