import {HeartFilledIcon} from '#/assets/icons/HeartFilledIcon';
import {HeartIcon} from '#/assets/icons/HeartIcon';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {formatNumber} from '#/ui/format/formatNumber';

import {ActionButton} from './ActionButton';
import {useSeriesLikes} from './useSeriesLikes';

export function LikeAction({series: {videoId, name, likes}}: {series: SeriesRecord}) {
  const {isSeriesLikedLocal, onLikeAction} = useSeriesLikes(videoId, name);
  return (
    <ActionButton
      testID={isSeriesLikedLocal ? 'player_action_like_active' : 'player_action_like'}
      Icon={isSeriesLikedLocal ? HeartFilledIcon : HeartIcon}
      label={formatNumber(likes)}
      onPress={onLikeAction}
    />
  );
}
