/*
 * Keeps the legal texts of the app, each as a pair of an English and a German page. The three
 * constants are independent of one another and come together only in the object exported at the
 * end, from which a reader takes first the text and then the language. Nothing here chooses a
 * language or falls back to another one: that is left to the caller. All of it is plain text, so
 * dates, periods and ages are typed by hand in both languages and have to be changed in both.
 */
import {type Page} from './Page';

/**
 * Both languages are required, so a text that lacks one doesn't compile. The type goes no further:
 * it can't tell whether the two pages have the same sections, or whether one has a `note` and the
 * other none. Keeping them parallel is up to the author. A third language added here has to be
 * written for all three texts at once, or made optional, and then the callers have to cope with
 * its absence.
 */
type Translated = {en: Page; de: Page};

/**
 * The seven sections stand in the same order in both languages, with the same number of paragraphs
 * in each, which makes it easy to compare them side by side. Some sentences lean on the app: the
 * way to the privacy choices is spelled out by its labels in each language, and the first section
 * says that nothing reaches a server, which is true only of a build that sends nothing. The 30
 * days for deletion and the month for an answer are promises, so a change to either belongs in
 * both pages. The month is for requests about one's data, not for everyday support.
 */
const privacyPolicy: Translated = {
  en: {
    title: 'Privacy Policy',
    note: 'In force since 1 June 2026',
    sections: [
      {
        heading: 'What this is about',
        paragraphs: [
          'Lumvexa plays short series. To do that well we need a few things about you and your device. This page says which, why, and what you can do about it.',
          'This build runs entirely on your device. Nothing that you do in it reaches a server of ours.',
        ],
      },
      {
        heading: 'What we keep',
        paragraphs: [
          'Your account: an id, and your name, picture and e-mail address if you give them to us.',
          'What you watch: the series, the episode and the second where you stopped, so that you can go on there on any device.',
          'How the app is used: which screens open, how fast an episode starts, and what goes wrong.',
        ],
      },
      {
        heading: 'Why we keep it',
        paragraphs: [
          'To play your series, to suggest others that you may like, to answer you when you write to our support, and to find and mend faults.',
        ],
      },
      {
        heading: 'Who else sees it',
        paragraphs: [
          'Companies that host our services, measure our campaigns or run our support chat, each only as much as that task needs.',
          'If you live in the United States you can tell us not to sell or share your data: in your account, under Settings, Privacy choices.',
        ],
      },
      {
        heading: 'How long',
        paragraphs: [
          'As long as you have an account. Delete it in the app and your data goes with it within 30 days, except for what the law tells us to keep.',
        ],
      },
      {
        heading: 'Your rights',
        paragraphs: [
          'You can see, correct, take along and delete your data, and object to its use. Write to support@lumvexa.invalid; we answer within a month. You may also complain to the authority where you live.',
        ],
      },
      {
        heading: 'Changes',
        paragraphs: ['When this text changes in a way that matters, the app asks you before you go on.'],
      },
    ],
  },
  de: {
    title: 'Datenschutzerklärung',
    note: 'Gültig seit dem 1. Juni 2026',
    sections: [
      {
        heading: 'Worum es geht',
        paragraphs: [
          'Lumvexa spielt kurze Serien. Damit das gut gelingt, brauchen wir einige Angaben über dich und dein Gerät. Hier steht, welche das sind, wozu wir sie brauchen und was du tun kannst.',
          'Diese Fassung der App läuft vollständig auf deinem Gerät. Nichts, was du darin tust, erreicht einen unserer Server.',
        ],
      },
      {
        heading: 'Was wir speichern',
        paragraphs: [
          'Dein Konto: eine Kennung und, wenn du sie uns gibst, Name, Bild und E-Mail-Adresse.',
          'Was du ansiehst: Serie, Folge und die Sekunde, bei der du aufgehört hast, damit du auf jedem Gerät dort weitermachen kannst.',
          'Wie die App genutzt wird: welche Seiten du öffnest, wie schnell eine Folge startet und was schiefgeht.',
        ],
      },
      {
        heading: 'Wozu wir es speichern',
        paragraphs: [
          'Um deine Serien zu spielen, dir passende vorzuschlagen, dir zu antworten, wenn du unserem Support schreibst, und um Fehler zu finden und zu beheben.',
        ],
      },
      {
        heading: 'Wer es noch sieht',
        paragraphs: [
          'Unternehmen, die unsere Dienste betreiben, unsere Kampagnen messen oder unseren Support-Chat bereitstellen – jeweils nur so viel, wie sie dafür brauchen.',
          'Wenn du in den USA lebst, kannst du dem Verkauf und der Weitergabe deiner Daten widersprechen: in deinem Konto unter „Einstellungen“, „Datenschutzoptionen“.',
        ],
      },
      {
        heading: 'Wie lange',
        paragraphs: [
          'Solange du ein Konto hast. Löschst du es in der App, werden deine Daten innerhalb von 30 Tagen gelöscht, ausgenommen das, was wir gesetzlich aufbewahren müssen.',
        ],
      },
      {
        heading: 'Deine Rechte',
        paragraphs: [
          'Du kannst deine Daten einsehen, berichtigen, mitnehmen und löschen lassen und ihrer Nutzung widersprechen. Schreib an support@lumvexa.invalid; wir antworten innerhalb eines Monats. Du kannst dich auch bei der Aufsichtsbehörde an deinem Wohnort beschweren.',
        ],
      },
      {
        heading: 'Änderungen',
        paragraphs: ['Wenn sich dieser Text wesentlich ändert, fragt dich die App, bevor du weitermachst.'],
      },
    ],
  },
};

/**
 * Six sections, again in the same order in both languages. The age of 13, the notice before series
 * for adults and the rule that a download lasts as long as its series describe what the app does,
 * so a change of that behaviour has to reach this text. Deleting the account is mentioned in the
 * privacy policy and in the help pages as well, and all of them say that it is done in the app. In
 * the section on liability the wording carries the meaning: "gross carelessness" and "grob
 * fahrlässig" set the same limit, and a milder word in one language would promise something else
 * than the other.
 */
const termsOfUse: Translated = {
  en: {
    title: 'Terms of Use',
    note: 'In force since 1 June 2026',
    sections: [
      {
        heading: 'The service',
        paragraphs: [
          'Lumvexa lets you watch short series and films on your own devices, for yourself and the people in your home. By using the app you agree to these terms.',
        ],
      },
      {
        heading: 'Your account',
        paragraphs: [
          'You can watch without signing in. If you sign in, keep your password to yourself and tell us when somebody else has used your account.',
          'You must be at least 13 years old. Some series are for adults; the app says so before they start.',
        ],
      },
      {
        heading: 'What you may do',
        paragraphs: [
          'Watch, save and share links to our series.',
          'You may not copy them, show them in public, take out their protection or use them to train a machine.',
        ],
      },
      {
        heading: 'What may change',
        paragraphs: [
          'Series come and go, as the agreements with their makers do. A download stays playable for as long as the series is available in the app.',
        ],
      },
      {
        heading: 'If something goes wrong',
        paragraphs: [
          'We do our best to keep the app running and answer for damage that we cause on purpose or by gross carelessness. Your rights as a consumer stay as they are.',
        ],
      },
      {
        heading: 'Ending it',
        paragraphs: [
          'You can delete your account at any time, in the app. We may close an account that breaks these terms, after a warning where that makes sense.',
        ],
      },
    ],
  },
  de: {
    title: 'Nutzungsbedingungen',
    note: 'Gültig seit dem 1. Juni 2026',
    sections: [
      {
        heading: 'Der Dienst',
        paragraphs: [
          'Mit Lumvexa siehst du kurze Serien und Filme auf deinen eigenen Geräten, für dich und die Menschen in deinem Haushalt. Wenn du die App nutzt, stimmst du diesen Bedingungen zu.',
        ],
      },
      {
        heading: 'Dein Konto',
        paragraphs: [
          'Du kannst auch ohne Anmeldung zusehen. Wenn du dich anmeldest, behalte dein Passwort für dich und sag uns Bescheid, wenn jemand anderes dein Konto benutzt hat.',
          'Du musst mindestens 13 Jahre alt sein. Einige Serien sind nur für Erwachsene; die App weist vorher darauf hin.',
        ],
      },
      {
        heading: 'Was du darfst',
        paragraphs: [
          'Unsere Serien ansehen, merken und Links dazu teilen.',
          'Du darfst sie nicht kopieren, öffentlich vorführen, ihren Schutz entfernen oder Maschinen damit trainieren.',
        ],
      },
      {
        heading: 'Was sich ändern kann',
        paragraphs: [
          'Serien kommen und gehen, so wie die Verträge mit denen, die sie machen. Ein Download bleibt abspielbar, solange es die Serie in der App gibt.',
        ],
      },
      {
        heading: 'Wenn etwas schiefgeht',
        paragraphs: [
          'Wir tun unser Bestes, damit die App läuft, und haften für Schäden, die wir vorsätzlich oder grob fahrlässig verursachen. Deine Rechte als Verbraucherin oder Verbraucher bleiben unberührt.',
        ],
      },
      {
        heading: 'Wie es endet',
        paragraphs: [
          'Du kannst dein Konto jederzeit in der App löschen. Wir können ein Konto schließen, das gegen diese Bedingungen verstößt, wo es sinnvoll ist nach einer Warnung.',
        ],
      },
    ],
  },
};

/**
 * Only the first section speaks of the present: everything is free. The second is conditional
 * throughout, "would" in English and "begänne" or "könntest" in German, because there is no
 * subscription that it could describe. Once there is one, the first section is untrue and the
 * second needs another mood, in both languages. The 24 hours before the next period appear in each
 * of them.
 */
const subscriptionTerms: Translated = {
  en: {
    title: 'Subscription Terms',
    note: 'In force since 1 June 2026',
    sections: [
      {
        heading: 'At present',
        paragraphs: [
          'Everything in Lumvexa is free to watch. There is nothing to subscribe to in this version.',
        ],
      },
      {
        heading: 'If that changes',
        paragraphs: [
          'A subscription would start only after you have seen its price and confirmed it in your app store, and it would renew until you cancel.',
          'You could cancel there at any time, up to 24 hours before the next period, and would keep what you paid for until its end.',
        ],
      },
      {
        heading: 'Money back',
        paragraphs: [
          'Refunds follow the rules of the store where you paid. Your right to withdraw from a contract made at a distance stays as it is.',
        ],
      },
    ],
  },
  de: {
    title: 'Abo-Bedingungen',
    note: 'Gültig seit dem 1. Juni 2026',
    sections: [
      {
        heading: 'Zurzeit',
        paragraphs: ['Alles in Lumvexa ist kostenlos. In dieser Version gibt es kein Abo.'],
      },
      {
        heading: 'Falls sich das ändert',
        paragraphs: [
          'Ein Abo begänne erst, nachdem du den Preis gesehen und in deinem App-Store bestätigt hast, und verlängerte sich, bis du kündigst.',
          'Kündigen könntest du dort jederzeit, spätestens 24 Stunden vor dem nächsten Zeitraum. Bis zu seinem Ende behieltest du, wofür du bezahlt hast.',
        ],
      },
      {
        heading: 'Geld zurück',
        paragraphs: [
          'Für Erstattungen gelten die Regeln des Stores, in dem du bezahlt hast. Dein gesetzliches Widerrufsrecht bleibt unberührt.',
        ],
      },
    ],
  },
};

/**
 * The names of the constants are also the keys, so renaming a constant renames what callers ask
 * for: `legalPages.termsOfUse.de` is the German page of the terms. The keys are exact here, unlike
 * those of the partial tables of prizes and films, so a misspelt name fails to compile and a known
 * one needs no check for `undefined`.
 */
export const legalPages = {privacyPolicy, termsOfUse, subscriptionTerms};
