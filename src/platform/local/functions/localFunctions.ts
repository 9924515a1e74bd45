import {accountFunctions} from './accountFunctions';
import {aiFunctions} from './aiFunctions';
import {attributionFunctions} from './attributionFunctions';
import {deviceFunctions} from './deviceFunctions';
import {exploreFunctions} from './exploreFunctions';
import {startFunctionServer} from './functionServer';
import {legalDocFunctions} from './legalDocFunctions';
import {recommendationFunctions} from './recommendationFunctions';
import {supportFunctions} from './supportFunctions';

startFunctionServer({
  ...deviceFunctions,
  ...attributionFunctions,
  ...aiFunctions,
  ...recommendationFunctions,
  ...exploreFunctions,
  ...accountFunctions,
  ...legalDocFunctions,
  ...supportFunctions,
});
