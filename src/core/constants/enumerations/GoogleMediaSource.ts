export const GoogleMediaSource = {
  youtube: 'youtube',
} as const;
export type GoogleMediaSource = (typeof GoogleMediaSource)[keyof typeof GoogleMediaSource];
