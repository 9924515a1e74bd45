import {useEffect, useRef, useState} from 'react';

import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {useAppSelector} from '#/core/store/hooks';
import {resolveSubtitleLanguage} from '#/features/playback/rules/resolveSubtitleLanguage';
import {Subtitles} from '#/platform/video/Subtitles';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorSubtitlesLang} from '#/state/playback/playerSelectors';

/** The line to draw over a clip, in the language that the viewer reads in the player. */
export function useClipSubtitles(clip: Pick<EpisodeRecord, 'subs'>) {
  const setting = useAppSelector(selectorSubtitlesLang);
  const language = resolveSubtitleLanguage(clip, setting, useAppSelector(selectorLanguage));
  const url = (language && clip.subs?.[language]) || null;
  const [text, setText] = useState('');
  const playhead = useRef({position: 0, rate: 0});
  const subtitles = useRef<Subtitles>(null);
  useEffect(() => {
    const current = new Subtitles(() => playhead.current, setText);
    subtitles.current = current;
    current.choose(url);
    return () => {
      current.close();
      setText('');
    };
  }, [url]);
  return {
    text,
    /** To be called as the clip moves. */
    follow(position: number) {
      playhead.current = {position, rate: 1};
      subtitles.current?.follow();
    },
  };
}
