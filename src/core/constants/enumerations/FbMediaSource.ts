export const FbMediaSource = {
  FacebookAds: 'Facebook Ads',
  instagram: 'instagram',
  FB_w2a: 'FB_w2a',
  fb: 'fb',
} as const;
export type FbMediaSource = (typeof FbMediaSource)[keyof typeof FbMediaSource];
