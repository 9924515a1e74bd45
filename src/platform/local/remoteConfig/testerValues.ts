import {createMemoryBackedStore} from '../../keyValueStore/createMemoryBackedStore';

/** What app analytics knows of this device. The configuration service chooses by it. */
export const deviceProperties = createMemoryBackedStore('local-device.appAnalytics');

/** What the server publishes for testers in place of the other values. */
const testerValues = {main_screen_abc_variant: 'C'};

export const getTesterValues = () =>
  deviceProperties.getString('is_tester') === '1' ? testerValues : undefined;
