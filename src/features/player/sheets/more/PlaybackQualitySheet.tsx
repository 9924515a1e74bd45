import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorPlaybackQuality} from '#/state/playback/playerSelectors';
import {setPlaybackQuality} from '#/state/playback/playerSlice';

import {type ChoiceSheetProps} from '../options/ChoiceSheet';
import {QualityBottomSheet} from '../options/QualityBottomSheet';
import {logMoreAnswer} from './moreMenuEvents';

type Props = Omit<ChoiceSheetProps<string>, 'selectedKey' | 'onSelect' | 'onUserClose'> & {
  onChosen: () => void;
};

/** In which quality the app's videos play. */
export function PlaybackQualitySheet({onChosen, ...sheet}: Props) {
  const dispatch = useAppDispatch();
  return (
    <QualityBottomSheet
      {...sheet}
      selectedQuality={useAppSelector(selectorPlaybackQuality)}
      onSelectQuality={quality => {
        onChosen();
        logMoreAnswer('quality', {option: quality});
        dispatch(setPlaybackQuality(quality));
      }}
      onUserClose={() => logMoreAnswer('quality', {option: 'close'})}
    />
  );
}
