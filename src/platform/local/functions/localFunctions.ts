import {accountFunctions} from './accountFunctions';
import {aiFunctions} from './aiFunctions';
import {attributionFunctions} from './attributionFunctions';
import {deviceFunctions} from './deviceFunctions';
import {exploreFunctions} from './exploreFunctions';
import {startFunctionServer} from './functionServer';
import {legalDocFunctions} from './legalDocFunctions';
import {recommendationFunctions} from './recommendationFunctions';

startFunctionServer({
  ...deviceFunctions,
  ...attributionFunctions,
  ...aiFunctions,
  ...recommendationFunctions,
  ...exploreFunctions,
  ...accountFunctions,
  ...legalDocFunctions,
});
