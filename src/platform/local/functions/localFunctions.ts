import {accountFunctions} from './accountFunctions';
import {attributionFunctions} from './attributionFunctions';
import {catalogueFunctions} from './catalogueFunctions';
import {deviceFunctions} from './deviceFunctions';
import {exploreFunctions} from './exploreFunctions';
import {startFunctionServer} from './functionServer';
import {legalDocFunctions} from './legalDocFunctions';
import {recommendationFunctions} from './recommendationFunctions';

startFunctionServer({
  ...deviceFunctions,
  ...attributionFunctions,
  ...catalogueFunctions,
  ...recommendationFunctions,
  ...exploreFunctions,
  ...accountFunctions,
  ...legalDocFunctions,
});
