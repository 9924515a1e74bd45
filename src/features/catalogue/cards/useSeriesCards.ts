import {createSelector} from '@reduxjs/toolkit';

import {useAppSelector} from '#/core/store/hooks';

import {selectTagTitles} from '../tags/tagTitles';
import {type CardSource, type SeriesCard, toSeriesCard} from './SeriesCard';

/** The same series gives the same card: a list that grows draws only what is new. */
const selectToCard = createSelector(selectTagTitles, titles => {
  const cards = new WeakMap<CardSource, SeriesCard>();
  return (series: CardSource) => {
    const card = cards.get(series) ?? toSeriesCard(series, titles);
    cards.set(series, card);
    return card;
  };
});

/** Series from anywhere as the cards of a list. There are none as long as there is no list. */
export function useSeriesCards(series: readonly CardSource[]): SeriesCard[];
export function useSeriesCards(series: readonly CardSource[] | undefined): SeriesCard[] | undefined;
export function useSeriesCards(series: readonly CardSource[] | undefined) {
  const toCard = useAppSelector(selectToCard);
  return series?.map(toCard);
}
