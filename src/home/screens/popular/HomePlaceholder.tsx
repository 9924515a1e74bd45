/*
 * Fills Home until its document is there. It shows skeletons laid out for the test variant, and
 * switches to `HomeUnavailable` when the network is missing or the wait gets too long.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {selectorNetworkAvailable} from '#/app/state/appSelectors';
import {EMainScreenAbcVariant} from '#/core/constants/enumerations/EMainScreenAbcVariant';
import {useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {useStyles} from '#/ui/styles/useStyles';

import {getHomeContentTop} from '../../components/frame/homeFrame';
import {CarouselSkeleton} from '../../components/hero/CarouselSkeleton';
import {HomeUnavailable} from '../../components/list/HomeUnavailable';
import {SectionsSkeleton} from '../../components/list/SectionsSkeleton';

type Props = {abcVariant: EMainScreenAbcVariant; isRefresh: boolean};

/**
 * How long the skeletons may stand before the load counts as late.
 */
const PATIENCE = 10_000;

/** Home before its first document is there: its shape at first, then why it doesn't come. */
export function HomePlaceholder({abcVariant, isRefresh}: Props) {
  const isOnline = useAppSelector(selectorNetworkAvailable);
  const [isLate, setIsLate] = useState(false);
  const contentTop = useStyles(getHomeContentTop, useSafeAreaInsets().top);
  const isFull = abcVariant === EMainScreenAbcVariant.A;
  // One timer per mount; what `clock.after` returns serves as the effect's cleanup.
  useEffect(() => clock.after(PATIENCE, () => setIsLate(true)), []);

  // Being offline shows at once and passes when the network returns. Being late stays until the
  // next mount, even when online.
  if (!isOnline || isLate) return <HomeUnavailable isOnline={isOnline} />;
  return (
    <View style={[styles.skeleton, {paddingTop: isFull ? 0 : contentTop}]}>
      <CarouselSkeleton squareMode={!isFull} />
      <SectionsSkeleton isRefresh={isRefresh} />
    </View>
  );
}

const styles = StyleSheet.create({skeleton: {flex: 1, overflow: 'hidden'}});
