import {createMemoryBackedStore} from '../../keyValueStore/createMemoryBackedStore';

/** What app analytics knows of this device. The configuration service chooses by it. */
export const deviceProperties = createMemoryBackedStore('local-device.appAnalytics');

/** What the server publishes for testers in place of the other values. */
const testerValues = {tab_bar_liquid_glass_variant: 'B'};

export const getTesterValues = () =>
  deviceProperties.getString('is_tester') === '1' ? testerValues : undefined;
