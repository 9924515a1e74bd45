import {classifyPlayerError} from './VideoFailure';

test.each([
  [-499900, 'unknown'],
  [-499899, 'cdn'],
  [-499893, 'cdn'],
  [-499892, 'unknown'],
  [-499960, 'cdn'],
  [-499982, 'network'],
  [-499977, 'decoder'],
  [-9960, 'offline'],
  [0, 'unknown'],
  [undefined, 'unknown'],
])('code %s means %s', (code, type) => expect(classifyPlayerError(code)).toBe(type));
