import {type PlaybackSourceKind} from '#/core/records/PlaybackSourceKind';
import {dispatch, getState} from '#/core/store/appStore';
import {type RootState} from '#/core/store/RootState';
import {selectorPlayerFailHost, selectorPlayerFailSilent} from '#/state/qa/cheatsSelectors';
import {setPlayerFailHost, setPlayerFailSilent} from '#/state/qa/cheatsSlice';

import {type CheatsRow} from '../rows/CheatsRow';
import {CheatsRows} from '../rows/CheatsRows';
import {CheatsSection} from '../rows/CheatsSection';

const isFailing = (kind: PlaybackSourceKind) => (state: RootState) => {
  const host = selectorPlayerFailHost(state);
  return host === kind || host === 'both';
};

function createHostRow(label: string, kind: PlaybackSourceKind, other: PlaybackSourceKind): CheatsRow {
  return {
    id: `fail_${kind}`,
    kind: 'switch',
    label,
    value: isFailing(kind),
    action(isOn) {
      const isOtherOn = isFailing(other)(getState());
      if (isOn) dispatch(setPlayerFailHost(isOtherOn ? 'both' : kind));
      else dispatch(setPlayerFailHost(isOtherOn ? other : null));
    },
  };
}

const rows: readonly CheatsRow[] = [
  {
    id: 'fail_note',
    kind: 'text',
    label:
      'Needs player_load_fallback on. Works for episodes that start after the switch, until the app restarts.',
  },
  createHostRow('ByteCDN fails', 'byte', 'aws'),
  createHostRow('AWS fails', 'aws', 'byte'),
  {
    id: 'fail_silent',
    kind: 'switch',
    label: "Failing host doesn't answer (open timeout)",
    value: selectorPlayerFailSilent,
    action: isOn => dispatch(setPlayerFailSilent(isOn)),
  },
];

export const PlayerLoadErrorCheatsSection = () => (
  <CheatsSection title="Player load errors">
    <CheatsRows rows={rows} />
  </CheatsSection>
);
