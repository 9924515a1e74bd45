import {accountFunctions} from './accountFunctions';
import {catalogueFunctions} from './catalogueFunctions';
import {deviceFunctions} from './deviceFunctions';
import {startFunctionServer} from './functionServer';

startFunctionServer({...deviceFunctions, ...catalogueFunctions, ...accountFunctions});
