/*
 * Builds the text that a language model gets for a turn: the standing instructions, put together
 * from storyline, settings and player, and the conversation as role and content pairs. The fixed
 * sentences sit in lookup tables keyed by setting, turn mode or message type. Both results go
 * through the same placeholder step at the end, so stored texts may name the player or the first
 * character indirectly. No state is kept between calls.
 */
import type { Message } from '@/types/message';
import { type Turn, textOf } from './turn';

const style = `You are the storyteller of an interactive story. Write the next passage in vivid, concrete prose: what happens, what people say and do. Take up exactly what the player wrote and let it matter. Give every character their own voice. Never speak of yourself, of rules or of a game. End where the player will want to act.`;

const lengths = {
  short: 'Write one or two short paragraphs.',
  medium: 'Write three to five paragraphs.',
  long: 'Write six to nine paragraphs.',
};
const persons = {
  '1st': 'Tell the story in the first person, as the player’s character.',
  '2nd': 'Speak to the player as "you".',
  '3rd': 'Tell the story in the third person.',
};

/**
 * A mode without an entry yields undefined, which drops out when the prompt is joined.
 */
const directions: Partial<Record<Turn['mode'], string>> = {
  continue: 'Continue the story from where it stands.',
  improvise: 'The player left notes for what their character does next. Write it out as a scene, then go on.',
  steer: 'The player asks for this direction. Follow it within the story, without mentioning it.',
  skip: 'Let time pass, then go on.',
  cut: 'Cut to another scene.',
  end: 'Bring the story to its ending in this passage.',
  ooc: 'The player speaks to you outside the story. Answer briefly, in brackets, and write no story.',
};

/** What a model is told before the messages. */
export function systemPrompt(turn: Turn): string {
  const { storyline, settings, player } = turn;
  // An empty promptDescription falls back to description, and a missing example leaves no stray
  // heading.
  const cast = (storyline.characterSnapshots ?? []).map(({ name, promptDescription, description, exampleDialogue }) =>
    [`## ${name}`, promptDescription || description, exampleDialogue && `Speaks like this:\n${exampleDialogue}`]
      .filter(Boolean)
      .join('\n'),
  );
  // The order here is the order in the prompt. Optional parts may be undefined, an empty string or
  // the 0 of an empty cast, since falsy entries are filtered out before joining.
  const parts = [
    storyline.storytellerPrompt || style,
    `# ${storyline.title ?? 'The story'}\n${storyline.promptPlot || storyline.plot || storyline.plotSummary || ''}`,
    cast.length && `# Characters\n${cast.join('\n\n')}`,
    `# The player’s character\n${player.name}. ${player.description ?? ''}`,
    storyline.promptGuideline,
    persons[settings.perspective ?? '2nd'],
    lengths[settings.responseLength ?? 'medium'],
    settings.aiControlBehavior === 'control'
      ? 'You may act and speak for the player’s character.'
      : 'Never decide what the player’s character says or does.',
    storyline.languageCode &&
      `Write in the language with the code "${storyline.languageCode}" unless the player writes in another.`,
    storyline.reminder,
    directions[turn.mode],
    turn.instruction && `This time: ${turn.instruction}`,
  ];
  // Filling comes after joining, so placeholders in plots, character descriptions and the
  // instruction are replaced too.
  return fill(parts.filter(Boolean).join('\n\n'), turn);
}

const marks: Partial<Record<NonNullable<Message['type']>, string>> = {
  ooc: 'Outside the story',
  steer: 'Direction',
  improvise: 'Notes',
  skip: 'Time passes',
  cut: 'New scene',
  end: 'Ending',
};

export const promptMessages = (messages: Message[], turn: Turn) =>
  messages
    .map(message => {
      const mark = message.role === 'user' && message.type ? marks[message.type] : undefined;
      const text = textOf(message);
      // A marked message without text still says something, as "(Time passes: …)" for a skip,
      // while an unmarked empty one is filtered out below.
      return { role: message.role, content: fill(mark ? `(${mark}: ${text || '…'})` : text, turn) };
    })
    .filter(({ content }) => content);

/**
 * With no characters, {{char}} becomes an empty string.
 */
const fill = (text: string, { player, storyline }: Turn) =>
  text.replaceAll('{{user}}', player.name).replaceAll('{{char}}', storyline.characterSnapshots?.[0]?.name ?? '');
