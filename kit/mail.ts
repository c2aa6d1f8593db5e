export interface Letter {
  to: string;
  subject: string;
  /** What the reader needs from the letter: a code to type in or a link to open. */
  content: string;
}

/** This server sends no e-mail: it prints what would have been sent, for the person at the keyboard. */
export function createMail(print: (line: string) => void) {
  const sent: Letter[] = [];
  return {
    send: (letter: Letter) => {
      sent.push(letter);
      if (sent.length > 100) sent.shift();
      print(`E-mail to ${letter.to}: ${letter.subject}: ${letter.content}`);
    },
    /** Newest first. */
    sentTo: (to: string) => sent.filter(letter => letter.to === to.toLowerCase()).reverse(),
  };
}

export type Mail = ReturnType<typeof createMail>;
