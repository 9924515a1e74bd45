const base = require('../jest.config.js');

module.exports = {
  ...base,
  rootDir: '..',
  testMatch: ['<rootDir>/bench/*.bench.ts'],
  reporters: ['<rootDir>/bench/quietReporter.js'],
};
