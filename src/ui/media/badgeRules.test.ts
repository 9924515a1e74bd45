import {type BadgeFacts, getPosterBadges} from './badgeRules';

test.each<[BadgeFacts, string[]]>([
  [{}, []],
  [{isNew: true, isTrending: true, isExclusive: true}, ['new', 'trending']],
  [{isDubbed: true, isPrePremiere: true, isGoldExclusive: true}, ['dubbed', 'earlyAccess']],
  [{isNew: true, isTrending: true, isExclusive: true, surface: 'topChart'}, ['new', 'exclusive']],
  [{isTrending: true, isExclusive: true, surface: 'exclusives'}, ['trending']],
  [{isNew: true, isDubbed: true, surface: 'newTab'}, []],
  [{isPrePremiere: true, isKelvoran: true, surface: 'earlyAccessSection'}, ['kelvoran']],
  [{isKelvoran: true, surface: 'earlyAccessSection'}, []],
  [{isPrePremiere: true, isExclusive: true, surface: 'earlyAccessSection'}, ['earlyAccess']],
  [{isPrePremiere: true, isKelvoran: true}, ['earlyAccess']],
])('%j shows %j', (facts, badges) => expect(getPosterBadges(facts)).toEqual(badges));
