import {accountFunctions} from './accountFunctions';
import {attributionFunctions} from './attributionFunctions';
import {deviceFunctions} from './deviceFunctions';
import {startFunctionServer} from './functionServer';
import {legalDocFunctions} from './legalDocFunctions';
import {offerFunctions} from './offerFunctions';
import {supportFunctions} from './supportFunctions';

startFunctionServer({
  ...deviceFunctions,
  ...attributionFunctions,
  ...offerFunctions,
  ...accountFunctions,
  ...legalDocFunctions,
  ...supportFunctions,
});
