import {StyleSheet} from 'react-native';

import {ShortsPromoBanner} from '#/features/discovery/explore/promo/ShortsPromoBanner';

import {useHomeLook} from '../frame/useHomeLook';

export const ShortsRow = () => <ShortsPromoBanner addStyles={useHomeLook().isRefresh && styles.refresh} />;

const styles = StyleSheet.create({refresh: {marginTop: 16, marginBottom: 0}});
