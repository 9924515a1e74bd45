/** Where the question about e-mails is asked this time. A sign-in says so before the sheet opens. */
export type ConsentPlace = 'Home' | 'SignInSuccess' | 'SignUpSuccess';

let asked: ConsentPlace | undefined;

export const consentPlace = {
  set(place: ConsentPlace) {
    asked = place;
  },
  /** For one showing. */
  take(): ConsentPlace {
    const place = asked ?? 'Home';
    asked = undefined;
    return place;
  },
};
