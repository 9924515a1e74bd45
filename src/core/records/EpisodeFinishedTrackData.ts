/** Parameters of an "episode_finished" held back while the app is in the background. */
export type EpisodeFinishedTrackData = {
  series_name: string;
  episode_number: string;
  series_id: string;
  subtitle_lang: string;
  video_lang: string;
  millisecond_id: string;
  millisecond_default: string;
  action: 'exit';
  series_type: string;
  is_live_action: boolean;
  screen_orientation: 'horizontal' | 'vertical';
};
