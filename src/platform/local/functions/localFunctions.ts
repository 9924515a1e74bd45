import {accountFunctions} from './accountFunctions';
import {catalogueFunctions} from './catalogueFunctions';
import {deviceFunctions} from './deviceFunctions';
import {exploreFunctions} from './exploreFunctions';
import {startFunctionServer} from './functionServer';
import {legalDocFunctions} from './legalDocFunctions';

startFunctionServer({
  ...deviceFunctions,
  ...catalogueFunctions,
  ...exploreFunctions,
  ...accountFunctions,
  ...legalDocFunctions,
});
