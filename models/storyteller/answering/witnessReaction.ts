/*
 * Gives a bystander something to say or do after the player's action. The kind of deed is narrowed
 * to a pool of lines by what the object is, whom the deed is aimed at and how it was worded. Lines
 * that don't suit the witness or the object are then filtered out, and a seeded shuffle picks the
 * first fresh one. Finally the object is written into the line, while {who} stays for a later
 * step. The patterns at the end are constants that are read only when a function runs, so they may
 * stand below their users.
 */
import { table } from '../../../kit/table';
import type { PlayerActionKind } from '../../../world/story';
import { upperFirst } from '../../language/pronouns';
import { shuffleBySeed } from '../inventedAnswers';
import { narrationNameOf } from '../names';
import { isImmovableThing } from '../plainNarration';
import { isAnimal } from '../reading';
import type { ReplyInProgress } from '../replyInProgress';

/** Kinds of actions, by how witnesses react to them. */
type Kind = keyof typeof lines;

/**
 * Deeds that are missing here get the pool 'any'. The pools 'offered', 'them', 'worked' and
 * 'beast' don't occur as values, because they depend on the object or the wording and are chosen
 * in findWitnessReaction.
 */
const kinds: Partial<Record<PlayerActionKind, Kind>> = {
  phone: 'rung',
  open: 'opened',
  look: 'opened',
  close: 'shut',
  cover: 'shut',
  tie: 'shut',
  put: 'moved',
  move: 'moved',
  fill: 'moved',
  touch: 'touched',
  embrace: 'touched',
  help: 'touched',
  fight: 'struck',
  tease: 'touched',
  break: 'struck',
  knock: 'sounded',
  shout: 'sounded',
  music: 'sounded',
  perform: 'sounded',
  wear: 'worn',
};

/** `{who}` is the witness, `{thing}` the object of the action. The lines must not assume anything else. */
const lines = {
  offered: [
    '“For *that*?” says {who}. It is not a no.',
    '“Say it again, a little higher,” says {who}.',
    '“I’d not thought of parting with it,” says {who}, and asks to see the money once more.',
    '{Who} looks at the money for as long as one looks at money.',
  ],
  them: [
    '“I’ll need a moment with that,” says {who}.',
    '{Who} goes quite still, and then a little pink.',
    '“Was that for *me?*” says {who}.',
    '“You might have warned me,” says {who}, not very crossly.',
    '{Who} looks down, to see whether it shows.',
    '“Well,” says {who}, and leaves it at that.',
    '{Who} had not expected that.',
    '“What was that for?” says {who}.',
    '{Who} looks at you as if you might do it again.',
    '“Right,” says {who}, and takes a moment.',
  ],
  rung: [
    'It rings nine times. Then somebody says yes to everything, so as to be let back to bed.',
    '“Who’s that?” says a very small voice in it. You say. There is a pause. “*Still?*” it says; and that it will be seen to.',
    'It rings, and goes on ringing. Nobody answers.',
    '{Who} waits while it rings. It only rings.',
    'It rings for a long time, in a room that you can’t see. Then it stops.',
  ],
  opened: [
    '{Who} leans over, to see what you see.',
    '“Tell me,” says {who}. “I can’t look.”',
    '{Who} has come a step nearer.',
    '{Who} would like to see too, and does not say so.',
    '“Anything?” says {who}.',
    '{Who} waits to hear what you have found.',
    '“Well?” says {who}, when it has been quiet for a bit.',
  ],
  shut: [
    '{Who} looks at {thing}, and then at you, and does not ask what you are expecting.',
    '“Just in case?” says {who}.',
    '{Who} looks at {thing} as if it had been told something.',
    '“That’s that, then,” says {who}.',
  ],
  moved: [
    '{Who} moves up, to make room for {thing}.',
    '“That’s where it goes, is it?” says {who}.',
    '{Who} tilts a whole head at {thing}, and then leaves it there.',
    '{Who} looks at {thing}, and at where it was before.',
    '“It looks different there,” says {who}.',
    '{Who} follows {thing} all the way, and then looks back at you.',
    '“I’ll know where to find it,” says {who}.',
  ],
  worked: [
    '{Who} takes a small step back, to be on the safe side.',
    '“Do it once more,” says {who}. “I blinked.”',
    'You both wait, you and {who}, to see whether that was all.',
    '“Was it supposed to do something?” says {who}.',
    '{Who} seems to have expected a louder noise.',
    '“Has it helped?” says {who}.',
  ],
  touched: [
    '“Is it soft?” says {who}.',
    '{Who} would have liked to go first.',
    '“Careful,” says {who}. “It might like that.”',
    '{Thing} has nothing to say to that. {Who} very nearly has.',
    '{Who} sees you do it, and looks somewhere else, out of politeness.',
    '“You’ve made a friend,” says {who}.',
  ],
  struck: [
    '{Who} gets out of the way of the next one.',
    '“I felt that from here,” says {who}.',
    '“What has it ever done to you?” says {who}.',
    '{Who} looks at {thing}, and then, with more interest, at you.',
    '“Better?” says {who}.',
    'It was louder than you had thought. {Who} has heard it too.',
  ],
  beast: [
    '{Thing} looks at you for some time. Nobody has tried that before.',
    '{Thing} looks round at {who}, as if to ask whether that was allowed.',
    '“I don’t think that anybody has ever done that to {thing},” says {who}.',
    'There is a silence. {Thing} will remember this.',
  ],
  sounded: [
    '{Who} waits for somebody to complain. Nobody does.',
    '“Who were you hoping for?” says {who}.',
    '{Who} turns round to see who that was. It was you.',
    '“They’ll have heard that,” says {who}.',
    '{Who} listens to it until it has quite gone.',
  ],
  worn: [
    '{Who} walks once round you.',
    '“I’d not have known you,” says {who}.',
    '{Who} looks you up and down, and comes to no conclusion.',
    '“It suits you,” says {who}, after a moment.',
    '{Who} takes a moment to get used to it.',
  ],
  any: [
    '{Who} makes a small noise, and passes it off as a cough.',
    '“Now *I* want to,” says {who}.',
    '“I’ll tell people about that,” says {who}. “They’ll say that I made it up.”',
    '{Who} opens a mouth to speak, and thinks better of it.',
    '“Does it always go like that?” says {who}.',
    '{Who} takes half a step back, to get all of it in.',
    '“Well, that’s done,” says {who}.',
    '{Who} laughs, once, and is surprised at it.',
    '“I’ve seen it done worse,” says {who}.',
    '“Who taught you that?” says {who}.',
    '{Who} counts to three under a held breath, and nothing falls down.',
    '“And *that’s* the plan?” says {who}.',
    '{Who} looks round, in case anybody else saw.',
    '“I’m not even going to ask,” says {who}, and very nearly does.',
    '{Who} tries to look as if people did that every day.',
    '“It can’t make things worse,” says {who}, and listens for a bit.',
    '{Who} has to bite on a smile.',
    '“You’re full of surprises,” says {who}. “I’m going to stand over here.”',
    '{Who} has seen you do it, from beginning to end.',
    '“Do you do that often?” says {who}.',
    '{Who} looks as if there might be a reason, and waits for it.',
    '“I was wondering when somebody would,” says {who}.',
    '{Who} watches you, and then makes a point of not having watched.',
    '“Go on,” says {who}. “I’m not stopping you.”',
    '{Who} thinks about that, and about you.',
    '“Right,” says {who}, slowly, as one says it to a person who is holding something.',
    '{Who} has stopped in the middle of something else to look.',
    '“I’d not have thought of that,” says {who}.',
    '{Who} raises nothing but an eyebrow.',
    '{Who} lets a moment go by, in case there is more.',
    'Nobody had expected that. {Who} had expected it least.',
    '{Who} looks, and looks away, and has to look again.',
    '“I won’t tell anybody,” says {who}.',
    '{Who} gives it the kind of nod that one gives to weather.',
    '“You’ve done that before,” says {who}.',
    'You can see {who} wondering whether to join in.',
    '“Is that for luck?” says {who}.',
  ],
} satisfies Record<string, readonly string[]>;

/**
 * Returns a witness's reaction to an action without a line in the story. If the action was not narrated (`isTold`), the
 * reaction doesn't mention its object.
 */
export function findWitnessReaction(page: ReplyInProgress, deed: PlayerActionKind, isTold = true): string | undefined {
  const { who, memory, isDoneToThem } = page;
  const thing = page.reading.clause?.object;
  // The irregular plural is looked up as its singular, so that geese can count as animals too.
  const isBeast = thing !== undefined && isAnimal(thing.head.replace(/^geese$/, 'goose'));
  // A reaction names the object only if it is a definite thing, unlike "a hug".
  const isNamed = thing?.isSure === true && (!thing.isSomebody || isBeast) && !unnamed.test(thing.told);
  // Putting a glass on one's head is more than moving it.
  const isOnOneself = ownBody.test(page.reading.clause?.place?.told ?? '');
  // The player's own things get the neutral pool, since lines such as making room for {thing}
  // don't suit "your hat". Wearing is the exception: "your hat" still gets a 'worn' line, unless a
  // part of the player's body is given as the place.
  const isOwn = (/^your\b/.test(thing?.told ?? '') && deed !== 'wear') || isOnOneself;
  // An action on the whole company includes the witness, so it is treated like one aimed at the
  // witness.
  const isToAll = /^(?:them|everybody)$/.test(thing?.told ?? '');
  // Pressing or winding something operates it and doesn't carry it elsewhere. With the verb
  // "push", a 'move' deed therefore gets lines about whether anything happened, and not “That’s
  // where it goes, is it?”
  const isSwitched = /^(?:work|move)$/.test(deed) && switching.test(page.reading.verb ?? '');
  // "I rub it out" erases; it doesn't stroke.
  const isUndone = /^(?:out|off|away)$/.test(page.reading.clause?.particle ?? '') && deed === 'touch';
  // Shaking a hand doesn't move it elsewhere.
  const isShaken = kinds[deed] === 'moved' && isImmovableThing(thing?.head ?? '');
  // The earlier tests outrank the table. Touching a goose gives 'beast' and not 'touched'; rubbing
  // something out gives 'any'; pressing a button as a 'work' deed gives 'worked', which the table
  // alone would turn into 'any'.
  const seen = isBeast ? 'beast' : isUndone || isShaken ? 'any' : isSwitched ? 'worked' : (kinds[deed] ?? 'any');
  // A price offer comes first, even if it is made to the witness, because nothing has been done to
  // anybody yet. The pools 'offered', 'them' and 'any' contain no {thing}, which is how an action
  // that wasn't narrated stays free of its object. Adding {thing} to one of them would break that.
  const kind = isPriceOffer(page) ? 'offered' : isDoneToThem || isToAll ? 'them' : !isTold || isOwn ? 'any' : seen;
  // A character who has not spoken yet may be too far away.
  const isHeard = !who.isSilent && memory.all.includes(`says ${narrationNameOf(who)}`);
  // A line must pass three tests. Quoted speech needs a witness who has already spoken in the
  // story. A line with {thing} needs an object that can be named. With a plural object, lines that
  // call it "it" are dropped, so “Is it soft?” isn't said of apples. Lines such as "{Thing} looks
  // at you" remain, because their verb is corrected below.
  const isTellable = (line: string) =>
    (isHeard || !line.includes('“')) &&
    (isNamed || !/\{thing\}/i.test(line)) &&
    !(
      thing?.isMany &&
      /\bit (?:looks|was before|had been|goes|ever done)\b|\bIt looks\b|\bfind it\b|\bIs it\b|\bhas it\b/.test(line)
    );
  // Phone calls need a story in which telephones exist.
  if (kind === 'rung' && !page.knowsOf(['telephone', 'phone', 'police', 'switchboard']))
    return isHeard ? '“The *what?*” says {who}.' : 'Nothing here rings.';
  // The story's own lines for silly actions come first; each story uses only a few of the generic ones.
  const own = kind === 'any' && isTold && !plainly.test(deed) ? page.lineFor('played', isTellable) : undefined;
  // Unsuitable lines are removed before the shuffle, so the search returns only a line that can be
  // told as it stands, or undefined if none of them is fresh.
  const few = (pool: readonly string[]) =>
    shuffleBySeed(pool.filter(isTellable), page.turn.storylineId).find(one => page.fresh([one]) !== undefined);
  // A special pool can run dry, for instance when the witness hasn't spoken and the narrated lines
  // are used up. The neutral pool then steps in, and if that is empty too, the result stays
  // undefined.
  const line = own ?? few(lines[kind]) ?? few(lines.any);
  const told = thing?.told ?? '';
  // Makes the verb agree with a plural object: "{Thing} looks at you" becomes "The geese look at
  // you". This has to happen before the placeholder is filled, because the pattern recognizes the
  // verb by the literal "{Thing} " in front of it. Other verbs, as in "anybody has ever done that
  // to {thing}", are left alone.
  const agreed = thing?.isMany ? line?.replace(/(?<=\{Thing\} )(?:looks|has)/, verb => many[verb]!) : line;
  // The replacements are functions so that a "$" in the object's wording is inserted literally and
  // not read as a replacement pattern.
  return agreed?.replace(/\{thing\}/g, () => told).replace(/\{Thing\}/g, () => upperFirst(told));
}

/** "I offer him three quid for the dragon" is an offer: nothing changes hands yet. */
export const isPriceOffer = ({ reading }: ReplyInProgress) => bidding.test(reading.text);
/**
 * Between the verb and the money there must be one to five words: in "offer him three quid for the
 * dragon" they are "him three". A pronoun such as "her" after "for" rules the offer out, since the
 * money is then meant for a person and doesn't buy a thing.
 */
const bidding =
  /\b(?:offer|bid|give|pay) (?:\S+ ){1,5}?(?:quid|pounds?|pence|euros?|dollars?|bucks|coins?|gold|silver|money|crowns?) for (?!him\b|her\b|them\b|me\b)\p{L}/u;

/**
 * The pattern is anchored at both ends, so the place must be the body part itself: "your own head"
 * matches, but "your head teacher" doesn't.
 */
const ownBody = /^your (?:own )?(?:head|face|nose|lap|hair|ears?|neck|shoulders?|knees?|feet|mouth)$/;

/** The story's lines for silly actions don't fit these ordinary ones. */
const plainly = /^(?:look|take|go|follow|count|leave|wait|think|listen|work|make|write)$/;
const switching = /^(?:press|push|pull|switch|turn|flick|flip|wind|crank|pump|start|use|try|plug)$/;
/**
 * The first half matches a bare pronoun, the second the last word of a longer object. Both "it"
 * and "the red one" make the object unnamed, and the lines with {thing} are then skipped.
 */
const unnamed = /^(?:it|them|him|her|yourself)$|\b(?:ones?|hug|kiss|cuddle|pat|squeeze|nudge|push|wave)$/;
/**
 * The keys must cover the verbs in the agreement pattern above. A verb without an entry would be
 * printed as "undefined", and the non-null assertion there hides this from the type checker.
 */
const many: Record<string, string> = table({ looks: 'look', has: 'have' });
