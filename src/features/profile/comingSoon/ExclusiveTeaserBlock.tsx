/*
 * Shows a teaser release in the same card that upcoming series use. The series gives the label and
 * the picture, the release gives the day and the reminder state, and a press goes to the remind
 * function of the teaser hook.
 */
import {useTranslation} from 'react-i18next';
import {type FocusEvent} from 'react-native';

import {type ExclusiveTeaserRelease} from '#/core/records/ExclusiveTeaserRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {describeTeaser} from '#/features/catalogue/teaser/describeTeaser';
import {formatTeaserDay} from '#/features/catalogue/teaser/formatTeaserDay';
import {TeaserTypeTag} from '#/features/postplay/teaser/TeaserTypeTag';
import {useExclusiveTeaserRemind} from '#/features/postplay/teaser/useExclusiveTeaserRemind';

import {ComingSoonCard} from './ComingSoonCard';

type Props = {
  item: SeriesCard;
  series: SeriesRecord;
  release: ExclusiveTeaserRelease;
  width: number;
  onRemindFocus?: (event: FocusEvent) => void;
};

/** The continuation of a series that the viewer has finished. */
export function ExclusiveTeaserBlock({item, series, release, width, onRemindFocus}: Props) {
  const {t, i18n} = useTranslation();
  // labelKey is used twice: translated for the reminder hook, and as a bare key for the tag.
  // coverUrl is needed only when the series has no square cover.
  const {labelKey, coverUrl} = describeTeaser(series);
  const {remind} = useExclusiveTeaserRemind({series, release, typeLabel: t(labelKey)});
  // The word "teaser" stands where a plain series passes its number in the list.
  return (
    <ComingSoonCard
      item={item}
      place="teaser"
      width={width}
      pictureUri={series.squareCover ?? coverUrl}
      day={formatTeaserDay(release.releaseAt, i18n.language)}
      isReminded={release.remindedAt !== undefined}
      tag={<TeaserTypeTag labelKey={labelKey} />}
      onRemind={() => void remind()}
      onRemindFocus={onRemindFocus}
    />
  );
}
