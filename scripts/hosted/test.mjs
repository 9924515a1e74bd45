import {hasFirestoreEmulator} from '../tasks/firestoreEmulator.js';
import {run} from '../tasks/run.mjs';
import {sayFailure} from '../tasks/sayFailure.mjs';

if (hasFirestoreEmulator()) await run('npx', ['playwright', 'test', '-c', 'tests/hosted']).catch(sayFailure);
else
  console.log("The hosted database's emulator isn't installed: the tests on hosted services are left out.");
