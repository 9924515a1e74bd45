export const ENavLayout = {
  Bar: 'bar',
  Rail: 'rail',
  RailExpanded: 'railExpanded',
} as const;
export type ENavLayout = (typeof ENavLayout)[keyof typeof ENavLayout];
