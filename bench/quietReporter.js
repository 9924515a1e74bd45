/** The measurements print themselves; only failures are left to tell. */
module.exports = class {
  onTestResult(_test, {failureMessage}) {
    if (failureMessage) console.error(failureMessage);
  }
};
