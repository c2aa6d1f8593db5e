export interface EmailMessage {
  to: string;
  subject: string;
  /** The code or link that the e-mail contains. */
  content: string;
}

/** This server sends no e-mails: it prints them to the console. */
export function createMailService(print: (line: string) => void) {
  const sent: EmailMessage[] = [];
  return {
    send: (email: EmailMessage) => {
      sent.push(email);
      if (sent.length > 100) sent.shift();
      print(`E-mail to ${email.to}: ${email.subject}: ${email.content}`);
    },
    sentTo: (to: string) => sent.filter(email => email.to === to.toLowerCase()).reverse(),
  };
}

export type MailService = ReturnType<typeof createMailService>;
