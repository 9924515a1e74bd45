type DemoAccount = {
  uid: string;
  email: string;
  displayName: string | null;
  /** Absent for accounts of another sign-in provider. */
  password?: string;
  /** Identity at each sign-in provider. */
  providers: Record<string, string>;
  createdDaysAgo: number;
  isEmailConfirmationModalShown: boolean;
};

const account = (uid: string, displayName: string, fields: Partial<DemoAccount> = {}): DemoAccount => {
  const email = `${uid}@example.com`;
  return {
    uid,
    email,
    displayName,
    password: 'popcorn-please',
    providers: {password: email},
    createdDaysAgo: 2,
    isEmailConfirmationModalShown: true,
    ...fields,
  };
};

const social = (uid: string, displayName: string, providerId: string) =>
  account(uid, displayName, {password: undefined, providers: {[providerId]: uid}});

/** Accounts that exist on the local services; nobody else can reach them. */
export const demoAccounts = {
  /** 41 series watched, 16 saved, 3 liked, signed in on the web site as well. */
  regular: account('rosa', 'Rosa', {createdDaysAgo: 420}),
  /** One series watched. */
  beginner: account('ben', 'Ben', {isEmailConfirmationModalShown: false}),
  newcomer: account('nina', 'Nina', {createdDaysAgo: 0}),
  google: social('gustav', 'Gustav', 'google.com'),
  facebook: social('frida', 'Frida', 'facebook.com'),
  apple: social('anton', 'Anton', 'apple.com'),
  emailLink: account('elin', 'Elin', {password: undefined, providers: {emailLink: 'elin@example.com'}}),
};
