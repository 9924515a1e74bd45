import {documentControls} from '../documents/localDocuments';
import {accountFunctions} from './accountFunctions';
import {catalogueFunctions} from './catalogueFunctions';
import {deviceFunctions} from './deviceFunctions';
import {startFunctionServer} from './functionServer';

startFunctionServer({
  ...deviceFunctions,
  ...catalogueFunctions,
  ...accountFunctions(async uid => {
    await documentControls.removeUnder(`users/${uid}`);
    await documentControls.removeUnder(`continueWatching/${uid}`);
    await documentControls.removeUnder(`finishedSeries/${uid}`);
  }),
});
