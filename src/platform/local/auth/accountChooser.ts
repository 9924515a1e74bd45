import {createSignal} from '../../signal';

export type Person = {id: string; email: string; givenName: string; familyName: string | null};

type Question = {provider: string; people: readonly Person[]; answer: (person?: Person) => void};

let question: Question | undefined;
const changed = createSignal();

/** A sign-in provider's window, in which viewers say who they are. */
export const accountChooser = {
  current: () => question,
  subscribe: changed.subscribe,
  /** Nothing when the viewer leaves it. */
  ask: (provider: string, people: readonly Person[]) =>
    new Promise<Person | undefined>(resolve => {
      question?.answer();
      question = {
        provider,
        people,
        answer(person) {
          question = undefined;
          changed.emit();
          resolve(person);
        },
      };
      changed.emit();
    }),
};

export const fullName = ({givenName, familyName}: Person) =>
  [givenName, familyName].filter(Boolean).join(' ');
