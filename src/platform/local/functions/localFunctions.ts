import {accountFunctions} from './accountFunctions';
import {catalogueFunctions} from './catalogueFunctions';
import {deviceFunctions} from './deviceFunctions';
import {startFunctionServer} from './functionServer';
import {legalDocFunctions} from './legalDocFunctions';

startFunctionServer({
  ...deviceFunctions,
  ...catalogueFunctions,
  ...accountFunctions,
  ...legalDocFunctions,
});
