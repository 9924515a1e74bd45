const en = {
  title: 'Lumvexa Support',
  subtitle: 'We usually answer within a day',
  greeting: 'Hi! What can we do for you?',
  placeholder: 'Write a message',
  send: 'Send',
  close: 'Close',
  isTyping: 'Support is typing …',
  /** In their order; the last one repeats. */
  answers: [
    'Thank you for telling us. Somebody from our team will read this and write back to you here.',
    "Got it, we've added that. Is there anything else we should know?",
    "Thank you. We'll be in touch.",
  ],
};

const de: typeof en = {
  title: 'Lumvexa Support',
  subtitle: 'Wir antworten meist innerhalb eines Tages',
  greeting: 'Hallo! Was können wir für dich tun?',
  placeholder: 'Nachricht schreiben',
  send: 'Senden',
  close: 'Schließen',
  isTyping: 'Der Support schreibt …',
  answers: [
    'Danke, dass du uns schreibst. Jemand aus unserem Team liest das und antwortet dir hier.',
    'Verstanden, das haben wir ergänzt. Sollten wir sonst noch etwas wissen?',
    'Danke dir. Wir melden uns.',
  ],
};

/** The messenger speaks for itself: the app's own texts end at its edge. */
export const getMessengerTexts = (language: string) => (language === 'de' ? de : en);
