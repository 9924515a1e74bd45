export const EFindYourVibeTab = {
  BackToSchool: 'backToSchool',
  CinderellaStories: 'cinderellaStories',
  DarkLove: 'darkLove',
  ForbiddenLove: 'forbiddenLove',
  PassionAndPeril: 'passionAndPeril',
  SportRomance: 'sportRomance',
} as const;
export type EFindYourVibeTab = (typeof EFindYourVibeTab)[keyof typeof EFindYourVibeTab];
