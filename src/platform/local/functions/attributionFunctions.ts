import {forUsers, type FunctionHandler} from './functionServer';

type Answer = Record<string, unknown> | null;

let click: Answer = null;
let campaign: Answer = null;

/** What the product's attribution service knows of this device. `http.hold` lets it come later. */
export const campaignControls = {
  /** The viewer tapped an advertisement's link: `{deep_link_value, media_source, campaign, timestamp, …}`. */
  findClick(event: Answer) {
    click = event;
  },
  /** A campaign turns out late to have brought the viewer. */
  attributeLate(record: Answer) {
    campaign = record;
  },
  reset() {
    click = null;
    campaign = null;
  },
};

export const attributionFunctions = {
  appsflyerFetcher: () => ({body: click ? {found: true, click_event: click} : {found: false}}),
  lateAttribution: forUsers(() => ({body: {data: campaign}})),
} satisfies Record<string, FunctionHandler>;
