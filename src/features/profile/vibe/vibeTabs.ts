import {EFindYourVibeTab} from '#/core/constants/enumerations/EFindYourVibeTab';

/** Moods, each with the catalogue's tags that make it. */
export const VIBE_TABS = [
  {
    id: EFindYourVibeTab.CinderellaStories,
    analyticsLabel: 'Cinderella Stories',
    tagIds: ['4facb4b1-ac6b-4f72-a385-1d02b00652dd'],
  },
  {
    id: EFindYourVibeTab.BackToSchool,
    analyticsLabel: 'Back to School',
    tagIds: ['ed940764-7943-4c81-8ec5-2c9a71d6799f'],
  },
  {
    id: EFindYourVibeTab.SportRomance,
    analyticsLabel: 'Sport Romance',
    tagIds: ['bde32836-77b1-4c39-821b-e1f6e998b6cc'],
  },
  {
    id: EFindYourVibeTab.PassionAndPeril,
    analyticsLabel: 'Passion & Peril',
    tagIds: ['22d59352-d6a2-4b12-b0e5-0f9e033b2f8c', '195ba5e1-feee-4a45-a78d-6886e2ef16e1'],
  },
  {
    id: EFindYourVibeTab.ForbiddenLove,
    analyticsLabel: 'Forbidden Love',
    tagIds: ['3665d9ff-9b9f-4253-ab01-bc9cc6939e67'],
  },
  {
    id: EFindYourVibeTab.DarkLove,
    analyticsLabel: 'Dark Love',
    tagIds: ['ffa8b207-e199-4155-8368-f0f986e595d3', 'fd217d68-ff07-426e-92ca-6ce8092c2e32'],
  },
] as const;

export type VibeTab = (typeof VIBE_TABS)[number];
