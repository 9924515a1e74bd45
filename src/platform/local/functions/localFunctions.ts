import {accountFunctions} from './accountFunctions';
import {catalogueFunctions} from './catalogueFunctions';
import {deviceFunctions} from './deviceFunctions';
import {exploreFunctions} from './exploreFunctions';
import {startFunctionServer} from './functionServer';
import {legalDocFunctions} from './legalDocFunctions';
import {recommendationFunctions} from './recommendationFunctions';

startFunctionServer({
  ...deviceFunctions,
  ...catalogueFunctions,
  ...recommendationFunctions,
  ...exploreFunctions,
  ...accountFunctions,
  ...legalDocFunctions,
});
